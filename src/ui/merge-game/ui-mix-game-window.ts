/*
 * Draws the merge game and turns taps and drags into events for its view model. _props holds the
 * views by cell; a drop changes it first and then notifies, while new props arrive through the
 * agentProp binding or a gem callback. Places come from the slots of propList, where the child's
 * index is the cell. hintTask compares the grid with the cards and sets the marks on both.
 * Claiming a task starts a chain of timed flights that ends with the next card sliding in.
 */
import type { Point } from '@engine/geometry';
import type { Node } from '@engine/node';
import { scheduler } from '@engine/scheduler';
import { ease, stopTweens, tween } from '@engine/tween';
import { createObject, itemAddress, setClass, type UIButton, type UIObject, type UIPanel, type UIText } from '@uikit';
import { guardTaps } from '@/framework/tap-guard';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import type { MixProp } from '@/game/common/records';
import { UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { messages } from '@/game/widgets/messages';
import { TweenUtil } from '@/services/tween-util';
import { isUnderFinger } from '@/ui/widgets/turn-button';
import { isTopLevel } from './grid';
import { OperateType, PropType } from './merge-vocabulary';
import { type OnClaimed, type OnGem, type TaskInfo, UIMixGameController } from './ui-mix-game-controller';
import { UIMixGameElemItem } from './ui-mix-game-elem-item';
import { UIMixGamePropItem } from './ui-mix-game-prop-item';
import { UIMixGameTaskItem } from './ui-mix-game-task-item';

const HINT_SECONDS = 5;
const CARD_GAP = 20;
const OPEN_CARDS = 3;
/** How much larger a prop is under the finger. */
const CARRIED = 1.12;
const BACK_SECONDS = 0.18;
/**
 * Also the delay before the reward and the card leave, so that they wait for the props to land.
 */
const TO_CARD_SECONDS = 0.7;
const TO_JAR_SECONDS = 0.8;

const gives = (type: PropType) => (window: UIMixGameWindow) => () => window.onGeneratorClicked(type);

export class UIMixGameWindow extends UIBaseWindow {
  @uiChild({ name: 'BtnFarm', onClick: gives(PropType.FARM) }) btnFarm!: UIButton;
  @uiChild({ name: 'BtnVegetable', onClick: gives(PropType.VEGETABLE) }) protected btnVegetable!: UIButton;
  @uiChild({ name: 'BtnFisher', onClick: gives(PropType.FISHER) }) protected btnFisher!: UIButton;
  @uiChild({ name: 'BtnOrchard', onClick: gives(PropType.ORCHARD) }) protected btnOrchard!: UIButton;
  @uiChild({ name: 'BtnDetails', onClick: (window: UIMixGameWindow) => window.onBtnDetailsClicked })
  btnDetails!: UIButton;
  @uiChild({ name: 'BtnStamina', tells: 'buy_stamina' }) protected btnStamina!: UIButton;
  @uiChild('BtnStamina.lbStamina') private lbStamina!: UIText;
  @uiChild('BtnStamina.lbTime') private lbTime!: UIText;
  @uiChild('PropList') private propList!: UIPanel;
  @uiChild('TaskList') private taskList!: UIPanel;

  /**
   * Follows the view model's lock and is tested before a generator, a card's button or a drag may
   * act.
   */
  @bindable(UIMixGameController, 'canOperate') protected _canOperate = false;
  /** Hears of each condition that is met, with the button that finishes the card. */
  onGuideTaskDone: ((button: Node, place: Point) => void) | null = null;

  protected override _assetConfig = { pkgName: 'UIResearch', resName: 'MixGame' };
  /** By cell. */
  private _props: (UIMixGamePropItem | undefined)[] = [];
  private _elemList: UIMixGameElemItem[] = [];
  private tasks: readonly TaskInfo[] = [];
  /** Seconds without a move. */
  private _hintTime = 0;

  constructor() {
    super();
    setClass('ui://UIResearch/ItemElem', UIMixGameElemItem);
    setClass('ui://UIResearch/ItemMixProp', UIMixGamePropItem);
    setClass('ui://UIResearch/ItemMixTask', UIMixGameTaskItem);
  }

  override onShow() {
    this._elemList = [0, 1, 2, 3].map((index) => this.view.child<UIMixGameElemItem>(`ItemElem${index}`)!);
    for (const jar of this._elemList) jar.on('tap', () => this.close());
    scheduler.every(1, () => this.countIdleTime(), this.view);
  }

  getGridNodeWorldPosition(cell: number) {
    const slot = this.propList.children[cell];
    return slot && Utils.toWorldPosition(slot);
  }

  // What the view model knows

  @bindable(UIMixGameController, 'stamina')
  protected showStamina({ stamina }: UIMixGameController) {
    this.lbStamina.text = String(Math.max(0, stamina));
    for (const generator of this.generators()) generator.child('n6')!.visible = stamina > 0;
  }

  @bindable(UIMixGameController, 'staminaRecoverElapsed')
  protected showRecovery({ staminaRecoverElapsed }: UIMixGameController) {
    this.lbTime.text = staminaRecoverElapsed > 0 ? Zorv.Utility.secondFormat(staminaRecoverElapsed) : '';
  }

  @bindable(UIMixGameController, 'tasks')
  protected showTasks({ tasks }: UIMixGameController) {
    // The same array as the view model's, which claims change in place; hintTask knows a finished
    // card by its absence here.
    this.tasks = tasks;
    for (const [index, task] of tasks.entries()) this.createTaskOne(task, index);
  }

  @bindable(UIMixGameController, 'props')
  protected showProps({ props }: UIMixGameController) {
    for (const prop of props) if (prop) this.createProp(prop);
    this.hintTask();
  }

  @bindable(UIMixGameController, 'elemList')
  protected showJars({ elemList }: UIMixGameController) {
    for (const [index, info] of elemList.entries()) this._elemList[index]?.show(info);
  }

  @bindable(UIMixGameController, 'agentProp')
  protected showNewProp({ agentProp }: UIMixGameController) {
    if (!agentProp) return;
    const prop = this.createProp(agentProp);
    const generator = this.generatorOf(prop.config.Type);
    if (generator) bob(generator);
    prop.bron(this.placeOf(generator ?? this.slotAt(agentProp.index)));
    this.clearHint();
    this.hintTask();
  }

  private readonly genGemProp: OnGem = (from, gem) => {
    // The gem starts at the cell of the merge, not at a generator, which is why it does not come
    // through agentProp.
    this.createProp(gem).bron(this.placeOf(this.slotAt(from)));
  };

  private createProp(info: MixProp) {
    const prop = createObject<UIMixGamePropItem>(itemAddress('UIResearch', 'ItemMixProp'))!;
    // Placed before it can be sent flying, as bron takes the position at hand for its goal.
    Object.assign(prop, this.placeOf(this.slotAt(info.index)), { pinX: 'center', pinY: 'center' });
    this.view.add(prop);
    prop.show(info);
    prop.on('tap', () => this.onPropClick(prop));
    prop.on('dragstart', () => this.onPropDragStart(prop));
    prop.on('dragmove', (point) => this.onPropDragMove(prop, point));
    prop.on('dragend', (point) => this.onPropDragEnd(prop, point));
    this._props[info.index] = prop;
    return prop;
  }

  // Taps

  onGeneratorClicked(type: PropType) {
    playClick();
    // A full grid still sends the event, so that the view model can tell the player; the hint
    // shows how to make room.
    const isFull = this.props().length === this.propList.children.length;
    if (isFull) this.showPair();
    if (this._canOperate) this.notify('gen_prop', type);
  }

  protected onBtnDetailsClicked() {
    playClick();
    this.openUI(UIName.MIX_GAM_DETAILS);
  }

  private onPropClick(prop: UIMixGamePropItem) {
    playClick();
    TweenUtil.guiClick(prop);
    // The first tap selects and the second opens, so this must come before unselect, which would
    // wipe the selection.
    if (prop.isSelect) {
      if (prop.config.Reward.length) this.notify('operate', OperateType.CLICK, prop.propInfo.index, -1, this.onOpened);
      return;
    }
    this.unselect();
    prop.setSelect(true);
  }

  private readonly onOpened = (cell: number) => {
    const isChest = this._props[cell]?.config.Type === PropType.TREASURE_CHEST;
    this._props[cell]?.destroy();
    delete this._props[cell];
    if (isChest) for (const jar of this._elemList) jar.playUpdateElemAnim();
  };

  // Dragging

  private onPropDragStart(prop: UIMixGamePropItem) {
    this.unselect();
    if (!this._canOperate) {
      prop.stopDrag();
      return;
    }
    // Points out the props with the same id, except those still in flight.
    for (const other of this.props()) {
      if (other !== prop && other.touchable && other.propInfo.id === prop.propInfo.id) {
        TweenUtil.guiEmerge(other, this.placeOf(this.slotAt(other.propInfo.index)));
      }
    }
    // A tween that puts the prop back or makes it breathe would pull against the finger.
    stopTweens(prop);
    this.view.add(prop);
    Object.assign(prop, { scaleX: CARRIED, scaleY: CARRIED });
  }

  private onPropDragMove(prop: UIMixGamePropItem, point: Point) {
    // Outside the slots cellAt gives -1, which holds no prop.
    const target = this._props[this.cellAt(point)];
    if (target && target !== prop && prop.isComposable(target)) prop.hitComposable();
    else prop.clearEffect();
    const { x, y } = this.view.toLocal(point);
    // The middle follows the finger: a width of 100 at x 300 gives 250.
    Object.assign(prop, { x: x - prop.width / 2, y: y - prop.height / 2 });
  }

  private onPropDragEnd(prop: UIMixGamePropItem, point: Point) {
    prop.clearEffect();
    Object.assign(prop, { scaleX: 1, scaleY: 1 });
    const { index } = prop.propInfo;
    const cell = this.cellAt(point);
    const target = this._props[cell];
    // The lock may have come during the drag, so it is tested again. An empty cell takes the prop,
    // a fitting target merges and another that is at rest swaps; a target in flight sends it back.
    if (!this._canOperate || cell < 0 || cell === index) this.putBack(prop);
    else if (!target) this.move(prop, cell);
    else if (prop.isComposable(target)) this.compose(prop, target);
    else if (target.touchable) this.swap(prop, target);
    else this.putBack(prop);
    this.clearHint();
    this.hintTask();
  }

  /** A little too far, then to rest. */
  private putBack(prop: UIMixGamePropItem) {
    const { x, y } = this.placeOf(this.slotAt(prop.propInfo.index));
    // From x 100 to a home at 200 it goes on to 205 first, 5 percent of the way too far.
    const beyond = { x: x + (x - prop.x) * 0.05, y: y + (y - prop.y) * 0.05 };
    tween(prop).to(BACK_SECONDS, beyond, ease.quadOut).to(0.06, { x, y });
  }

  private move(prop: UIMixGamePropItem, cell: number) {
    // Taken before notify, in which the view model moves the shared record.
    const from = prop.propInfo.index;
    delete this._props[from];
    this._props[cell] = prop;
    this.notify('operate', OperateType.MOVE, from, cell);
    Object.assign(prop, this.placeOf(this.slotAt(cell)));
  }

  private swap(prop: UIMixGamePropItem, other: UIMixGamePropItem) {
    const [from, to] = [prop.propInfo.index, other.propInfo.index];
    this._props[from] = other;
    this._props[to] = prop;
    this.notify('operate', OperateType.SWAP, from, to);
    Object.assign(prop, this.placeOf(this.slotAt(to)));
    stopTweens(other);
    tween(other).to(BACK_SECONDS, this.placeOf(this.slotAt(from)), ease.quadOut);
    // Neither has a next level, so trading places is all that the drop can do; the toast answers
    // that.
    if (isTopLevel(prop.config) && isTopLevel(other.config)) messages.toast(I18n.t('KEY_ERRORCODE_104'));
  }

  private compose(prop: UIMixGamePropItem, other: UIMixGamePropItem) {
    const [from, to] = [prop.propInfo.index, other.propInfo.index];
    other.destroy();
    // The dragged view lives on in the target's cell. The old cell must be cleared before notify:
    // a gem may drop into it at once, and a later delete would lose the gem's view.
    delete this._props[from];
    this._props[to] = prop;
    Object.assign(prop, this.placeOf(this.slotAt(to)));
    prop.composable();
    this.notify('operate', OperateType.COMPOSABLE, from, to, this.genGemProp);
  }

  // Hints

  private countIdleTime() {
    // Reaching 5 shows a pair and starts again from 0; a finished drag resets it through
    // clearHint.
    this._hintTime++;
    if (this._hintTime >= HINT_SECONDS) this.showPair();
  }

  /** Two that make room by merging. */
  private showPair() {
    this._hintTime = 0;
    const props = this.props().filter(({ config }) => !isTopLevel(config));
    // Ids 7, 9, 7 give the groups 7 and 7, 9 alone, 7 and 7; the first with two is taken. Top
    // levels were left out as they cannot merge, and without a pair nothing is shown.
    const pair = props
      .map((prop) => props.filter(({ propInfo }) => propInfo.id === prop.propInfo.id))
      .find(({ length }) => length > 1);
    for (const prop of pair?.slice(0, 2) ?? []) prop.hint(true);
  }

  private clearHint() {
    this._hintTime = 0;
    this.unselect();
    for (const prop of this.props()) prop.hint(false);
  }

  private unselect() {
    for (const prop of this.props()) prop.setSelect(false);
  }

  /** Marks what the cards ask for, here and on the cards. */
  private hintTask() {
    // Old marks go first, since a prop may have been used or a card replaced; this also ends a
    // selection.
    for (const prop of this.props()) prop.resetState();
    for (const card of this.cards()) {
      // Compared by identity: a claimed task has left the array, so its card turns to the claimed
      // page.
      if (this.tasks.includes(card.taskInfo)) card.setTaskConditionState((propId) => this.markForTask(card, propId));
      else card.setTaskSubmitState();
    }
  }

  /**
   * Answers whether the prop is there and marks it on the way. If several match, the first gets
   * the mark.
   */
  private markForTask(card: UIMixGameTaskItem, propId: number) {
    const prop = this.props().find(({ propInfo }) => propInfo.id === propId);
    prop?.markForTask();
    if (prop) this.onGuideTaskDone?.(card.btnFinish.node, Utils.toWorldPosition(card.btnFinish));
    return prop !== undefined;
  }

  // Cards

  private createTaskOne(task: TaskInfo, place: number) {
    const card = createObject<UIMixGameTaskItem>(itemAddress('UIResearch', 'ItemMixTask'))!;
    card.x = place * (card.width + CARD_GAP);
    this.taskList.add(card);
    card.show(task, this.onFinishClicked, this.onComposeClicked);
  }

  private readonly onFinishClicked = ({ taskInfo }: UIMixGameTaskItem) => {
    if (this._canOperate) this.notify('task', taskInfo.id, this.onClaimed);
  };

  private readonly onComposeClicked = (card: UIMixGameTaskItem) => {
    if (this._canOperate) this.notify('one_key_componse', card.taskInfo.id, card.getTaskProps(), this.genGemProp);
  };

  /** The props fly to the card, its reward to the jar, and the next card takes its turn. */
  private readonly onClaimed: OnClaimed = (taskId, next, deleted) => {
    const card = this.cards().find(({ taskInfo }) => taskInfo.id === taskId);
    // The window may have closed during the request.
    if (!this.isValid || !card) return;
    // The props leave _props before hintTask runs, so they no longer count for the other cards.
    for (const { index, id } of deleted) this.handOver(card, index, id);
    this.hintTask();

    const { rewardItem, rewardPercent } = card;
    const jar = this._elemList.find(({ elemInfo }) => elemInfo?.id === rewardItem);
    const reward = card.cloneRewards(this.view);
    // Without a jar for the item the goal is the picture's own place.
    const goal = jar ? this.placeOf(jar, reward) : reward;
    const onStart = () => void Zorv.audioManager.playOneShot('mine@fly');
    const onDone = () => jar?.playGetAnim(rewardPercent);
    TweenUtil.guiMoveDestroyDelay(reward, { x: goal.x, y: goal.y }, TO_JAR_SECONDS, TO_CARD_SECONDS, onStart, onDone);
    // The card sets off with the reward, after 0.7 seconds; half a second after it is gone the
    // next one comes.
    card.energyFly(TO_CARD_SECONDS, () => this.waitAsync(0.5, () => this.bringNextCard(next)));
  };

  private handOver(card: UIMixGameTaskItem, index: number, propId: number) {
    const prop = this._props[index];
    // The cell is given up at once, since a chest may be put there while the old view still flies.
    delete this._props[index];
    prop?.resetState();
    const condition = card.playConditionAnim(propId, TO_CARD_SECONDS);
    if (prop && condition) {
      prop.stopDrag();
      prop.touchable = false;
      this.view.add(prop);
      TweenUtil.guiMoveDestroy(prop, this.placeOf(condition, prop), TO_CARD_SECONDS);
    } else prop?.destroy();
  }

  private bringNextCard(task: TaskInfo) {
    // A card comes under the finger, with a button that may offer something to buy.
    if (isUnderFinger(this.taskList)) guardTaps('replaced');
    // Starts at index 3, to the right of the three open places, and slides to its own: with two
    // cards left that is index 2.
    this.createTaskOne(task, OPEN_CARDS);
    for (const [place, card] of this.cards().entries()) {
      tween(card)
        .to(0.6, { x: place * (card.width + CARD_GAP) })
        .call(() => this.hintTask());
    }
  }

  // Places

  private cards() {
    return this.taskList.children as readonly UIMixGameTaskItem[];
  }

  private props() {
    // Also passes over the holes that delete leaves.
    return this._props.filter((prop) => prop !== undefined);
  }

  private generators() {
    // The order follows PropType from FARM, 1, to ORCHARD, 4, since generatorOf takes the type
    // less 1 as the index: FISHER, 2, gives index 1.
    return [this.btnFarm, this.btnFisher, this.btnVegetable, this.btnOrchard];
  }

  /** Gems and chests have none. */
  private generatorOf(type: PropType): UIButton | undefined {
    return this.generators()[type - 1];
  }

  private slotAt(cell: number) {
    return this.propList.children[cell]!;
  }

  private cellAt(point: Point) {
    return this.propList.children.findIndex((slot) => slot.covers(point));
  }

  /** Position of an object in the window. For something smaller, the position in its middle. */
  private placeOf(object: UIObject, { width, height } = object) {
    // With an object 100 wide and another 60 wide the corner lies 20 in. Without a second size it
    // is 0, the object's own corner.
    const corner = { x: (object.width - width) / 2, y: (object.height - height) / 2 };
    return this.view.toLocal(object.toGlobal(corner));
  }
}

function bob(generator: UIButton) {
  // Quick taps start the motion over instead of running two on one scale.
  stopTweens(generator);
  const motion = tween(generator as UIObject);
  for (const scale of [0.92, 1.04, 1]) motion.to(0.067, { scaleX: scale, scaleY: scale });
}
