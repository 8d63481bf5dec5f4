/*
 * Shows one record of the grid as a draggable icon, with a countdown and a tag for a chest that is
 * not ready. The window handles the gestures and calls in here for merging, marks, hints and
 * flight; touchable is false during a flight, which keeps the prop out of merges. The page of
 * StateCtrl holds whether it is selected or wanted by a card.
 */
import { stopTweens } from '@engine/tween';
import type { PageController, UILoader, UIObject, UISkeleton, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { Configs } from '@/game/common/configs';
import type { MixProp } from '@/game/common/records';
import { Utils } from '@/game/items/utils';
import { TweenUtil } from '@/services/tween-util';
import { canMerge, nextLevel, type PropRow } from './grid';
import { PropType, propRow } from './merge-vocabulary';

enum PropItemState {
  NONE = 0,
  SELECT = 1,
  /** A card asks for it. */
  TASK = 2,
}

const FLIGHT_SECONDS = 0.7;
const HOUR = 3600;
const SOUNDS = 5;

/** A prop on the grid. Its record is the view model's. */
export class UIMixGamePropItem extends UIBaseSubView {
  propInfo!: MixProp;
  /**
   * The row of the level on show; composable moves it on without touching propInfo.
   */
  config!: PropRow;

  @uiChild('icon') private icon!: UILoader;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('Effect') private effect!: UISkeleton;
  @uiChild('lbCountdown') private lbCountdown!: UIText;
  @uiChild('n6') private adTag!: UIObject;
  private isHinting = false;

  override onShow(info: MixProp) {
    this.propInfo = info;
    this.config = propRow(info.id)!;
    this.draggable = true;
    this.icon.url = Utils.getMixGameIconById(info.id);
    if (this.config.Type === PropType.TREASURE_CHEST) this.waitToOpen();
  }

  private waitToOpen() {
    TweenUtil.spring(this.icon.node);
    const left = Zorv.timeSync.getLeftTime(this.propInfo.time, this.config.Countdown);
    this.adTag.visible = left > 0;
    if (left <= 0) return;
    const onOpen = () => {
      this.adTag.visible = false;
      this.lbCountdown.text = '';
    };
    // 3599 seconds left are shown as mm:ss, 3600 as hh:mm:ss.
    TweenUtil.guiCountdown(this.lbCountdown, left, onOpen, left < HOUR ? 'mm:ss' : 'hh:mm:ss');
  }

  // Merging

  isComposable({ config, touchable }: UIMixGamePropItem) {
    return this.touchable && touchable && canMerge(this.config, config);
  }

  /** Shows the next level. */
  composable() {
    // To be called only after isComposable, as a prop at the top has no next row. It starts from
    // config, so it can run before the record changes.
    this.config = nextLevel(Configs.get('MixGame')!, this.config)!;
    this.icon.url = Utils.getMixGameIconById(this.config.ID);
    this.resetState();
    TweenUtil.guiPopup(this);
    this.effect.visible = true;
    this.effect.setAnimation('he', false, () => this.clearEffect());
    // Level 2 plays merge_1; from level 6 on it is merge_5.
    void Zorv.audioManager.playOneShot(`Touch@merge_${Math.min(SOUNDS, this.config.Level - 1)}`);
  }

  /** What is dragged over it fits. */
  hitComposable() {
    // Dragging calls this again and again; the animation must not start afresh each time.
    if (this.effect.visible) return;
    this.effect.visible = true;
    this.effect.setAnimation('buhe', true);
  }

  clearEffect() {
    this.effect.visible = false;
    this.effect.setAnimation('');
  }

  // States

  get isSelect() {
    return this.stateCtrl.page === PropItemState.SELECT;
  }

  setSelect(isSelected: boolean) {
    // A card's mark outranks selection, so isSelect stays false for such a prop until resetState.
    if (this.stateCtrl.page === PropItemState.TASK) return;
    this.stateCtrl.page = isSelected ? PropItemState.SELECT : PropItemState.NONE;
  }

  markForTask() {
    this.stateCtrl.page = PropItemState.TASK;
  }

  resetState() {
    if (this.alive) this.stateCtrl.page = PropItemState.NONE;
  }

  hint(isOn: boolean) {
    // clearHint also calls this for props that do not breathe; their tweens and scale must be left
    // alone.
    if (isOn === this.isHinting) return;
    this.isHinting = isOn;
    if (isOn) {
      TweenUtil.guiBreathe(this.icon);
      return;
    }
    stopTweens(this.icon);
    Object.assign(this.icon, { scaleX: 1, scaleY: 1 });
  }

  /** Flies to its place; nothing can be done with it before it is there. */
  bron(start: { x: number; y: number }) {
    // The goal is the present position, so the prop must be placed first.
    this.touchable = false;
    TweenUtil.guiMove(this, start, { x: this.x, y: this.y }, FLIGHT_SECONDS, () => {
      this.touchable = true;
    });
    const isChest = this.config.Type === PropType.TREASURE_CHEST;
    void Zorv.audioManager.playOneShot(isChest ? 'chses@tap' : 'Merge@fly');
  }
}
