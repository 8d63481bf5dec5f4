/*
 * Shows a task as a card: its reward, the props it asks for and two buttons that hand the card to
 * the window's callbacks. What it shows is read from the config row of taskInfo. When the task is
 * claimed, the window makes the conditions hop, takes the reward's picture away and lets the card
 * fly off and destroy itself.
 */
import type { PageController, UIButton, UIList, UILoader, UIPanel, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { Configs } from '@/game/common/configs';
import { Utils } from '@/game/items/utils';
import { PaymentUtility } from '@/services/payment-utility';
import { propRow } from './merge-vocabulary';
import type { TaskInfo } from './ui-mix-game-controller';

type OnCard = (card: UIMixGameTaskItem) => void;

enum CardState {
  OPEN = 0,
  MET = 1,
  CLAIMED = 2,
}

/** The card of somebody who waits for some props. */
export class UIMixGameTaskItem extends UIBaseSubView {
  taskInfo!: TaskInfo;

  @uiChild('btnFinish') btnFinish!: UIButton;
  @uiChild('btnComponse') private btnComponse!: UIButton;
  @uiChild('icon') private icon!: UILoader;
  @uiChild('lbNums') private lbNums!: UIText;
  @uiChild({
    name: 'List',
    onRender: () => (id: number, cell: UIButton) => {
      cell.icon = Utils.getMixGameIconById(id);
    },
  })
  private list!: UIList<number>;
  @uiChild('StateCtrl') private stateCtrl!: PageController;

  get config() {
    return Configs.get('MixGameTask', this.taskInfo.id)!;
  }

  override onShow(task: TaskInfo, onFinish: OnCard, onCompose: OnCard) {
    this.taskInfo = task;
    this.icon.url = Utils.getItemMiniIconById(this.rewardItem);
    this.lbNums.text = `${this.rewardPercent}%`;
    this.list.items = this.config.Condition;
    this.btnComponse.visible = !PaymentUtility.isPaymentClosed();
    for (const [button, act] of [
      [this.btnFinish, onFinish],
      [this.btnComponse, onCompose],
    ] as const) {
      // Each show adds handlers, so a card is to be shown once.
      button.on('tap', () => {
        playClick();
        act(this);
      });
    }
  }

  get rewardItem() {
    return this.config.Rewards[0]!;
  }

  get rewardPercent() {
    // The second entry is the amount: 12.7 gives 12.
    return Math.floor(this.config.Rewards[1]!);
  }

  getTaskProps() {
    return this.config.Condition.map((id) => propRow(id)!);
  }

  /** Shows which of its props lie on the grid. */
  setTaskConditionState(isMet: (propId: number) => boolean) {
    // Every condition is asked about before anything is judged: isMet also marks props in the
    // window, so stopping at the first unmet one would leave marks out.
    const states = this.config.Condition.map(isMet);
    for (const [index, state] of states.entries()) this.conditionAt(index).selected = state;
    this.stateCtrl.page = states.every(Boolean) ? CardState.MET : CardState.OPEN;
  }

  setTaskSubmitState() {
    this.stateCtrl.page = CardState.CLAIMED;
  }

  /** The condition for that prop, which hops when the prop arrives. */
  playConditionAnim(propId: number, delay: number) {
    // A prop listed twice finds the first place; null tells the caller that there is nothing to
    // fly to.
    const index = this.config.Condition.indexOf(propId);
    if (index < 0) return null;
    const condition = this.conditionAt(index);
    condition.transition('t0').play({ delay });
    return condition;
  }

  /** Takes the picture of the reward off the card, to the same place in that view. */
  cloneRewards(view: UIPanel) {
    // Measured before the icon changes its parent, as its global position depends on that.
    const place = view.toLocal(this.icon.toGlobal());
    view.add(this.icon);
    return Object.assign(this.icon, place);
  }

  energyFly(delay: number, onGone: () => void) {
    const onEnd = () => {
      void Zorv.audioManager.playOneShot('Fly@star');
      // Destroyed before onGone, so that the next card is placed without counting this one.
      this.destroy();
      onGone();
    };
    this.transition('t1').play({ delay, onEnd });
  }

  private conditionAt(index: number) {
    return this.list.cellAt<UIButton>(index)!;
  }
}
