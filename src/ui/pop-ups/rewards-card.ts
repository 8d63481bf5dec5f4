import { game } from '@engine/game';
import type { Point } from '@engine/geometry';
import { scheduler } from '@engine/scheduler';
import { type Finger, takersAt } from '@engine/touch';
import { type UIList, type UIObject, UIPanel, UIRoot } from '@uikit';
import { isTapGuard, keepTaps } from '@/framework/tap-guard';
import { UIName } from '@/game/common/vocabulary';
import type { RewardRecord } from '@/game/items/reward-record';
import { Utils } from '@/game/items/utils';
import { EffectManager } from '@/services/effect-manager';
import { TutorialManager } from '@/services/tutorial-manager';
import type { UIRestaurantWindow } from '@/ui/main-screen/ui-restaurant-window';
import { UICounter } from '@/ui/widgets/ui-counter';
import { type Touched, touchedAt } from './ui-rewards-controller';

/** Seconds for which a second tap in the same place is a hasty one. Later, the player has seen what lies there now. */
const HASTE = 1;
/** Height of the screen for which the card is described; on longer ones it lies as far from the lower edge. */
const SHORT_PHONE = 1920;
const HALF_A_ROW = 110;

/**
 * Everyday rewards, which stand in nobody's way: the tap that ends them also does what it was meant for. Only where the player has
 * just tapped, and something else lies by now, a hasty one does nothing, and leaves the card to be read.
 */
export class RewardsCard {
  /** Came down while the card was there. */
  private finger: Finger | undefined;
  private hasHeardHaste = false;

  constructor(
    private readonly view: UIPanel,
    private readonly touched: Touched | undefined,
    private readonly close: () => void,
  ) {
    this.move((view.height - SHORT_PHONE) / 2);
    this.move(-this.overlap);
    const { fingerprint } = this;
    keepTaps(fingerprint.node);
    fingerprint.node.on('touchstart', () => {
      this.hasHeardHaste = true;
      fingerprint.visible = false;
    });
    if (touched) this.coverTouched(touched.point);
  }

  /** The card has come: until now, taps were meant for what was there before. */
  begin(rewards: readonly RewardRecord[]) {
    const { fingerprint, touched, hasHeardHaste } = this;
    fingerprint.visible = false;
    fingerprint.visible = !hasHeardHaste && !!touched && touchedAt(touched.point).name !== touched.name;
    scheduler.after(HASTE, () => (fingerprint.visible = false), fingerprint.node);
    game.on('touchstart', this.onFingerDown, this);
    game.on('touchend', this.onFingerUp, this);
    this.fillCounters(rewards);
  }

  /** For the rewards that came while it was there. */
  makeRoom() {
    if (Zorv.uiManager.isFollowed(UIName.REWARDS) && !TutorialManager.getInstance().isShowingTutorial()) this.close();
  }

  /** It has been read, and makes room for what lies below. In a lesson it stays: the next words come when it ends. */
  leave() {
    if (TutorialManager.getInstance().isShowingTutorial()) return;
    const { view } = this;
    view.transition('leave').play({
      onEnd: () => {
        view.visible = false;
        Zorv.uiManager.tellIfClear();
      },
    });
  }

  destroy() {
    game.off('touchstart', this.onFingerDown, this);
    game.off('touchend', this.onFingerUp, this);
  }

  private get fingerprint() {
    return this.view.child('fingerprint')!;
  }

  private move(y: number) {
    for (const part of ['card', 'list', 'BtnClose']) this.view.child(part)!.y += y;
  }

  /** How far the card would lie over the row that the player has just tapped, or the main task: he may want the next thing there. */
  private get overlap() {
    const { y, height } = this.view.child('BtnClose')!.area;
    const covered = [this.touchedRow, this.taskRow].filter((row) => row > y && row < y + height);
    return Math.max(0, ...covered.map((row) => y + height + HALF_A_ROW - row));
  }

  /** Nobody wants the next thing where another window has opened since. */
  private get touchedRow() {
    const { touched, behind } = this;
    const root = UIRoot.current!;
    if (!touched) return 0;
    const isBuried = touched.window && touched.window !== behind && root.children.includes(touched.window);
    return isBuried ? 0 : root.fromStage(touched.point).y;
  }

  private get taskRow() {
    const main = Zorv.uiManager.get(UIName.RESTAURANT) as UIRestaurantWindow | undefined;
    if (!main || this.behind?.data !== main || !main.btnTask.node.running) return 0;
    const { y, height } = main.btnTask.area;
    return y + height / 2;
  }

  private get behind() {
    return UIRoot.current!.children.findLast((view) => view !== this.view && !isRemark(view));
  }

  private coverTouched(point: Readonly<Point>) {
    const { fingerprint } = this;
    const { x, y } = this.view.toLocal(UIRoot.current!.fromStage(point));
    fingerprint.x = x - fingerprint.width / 2;
    fingerprint.y = y - fingerprint.height / 2;
  }

  /** Things fly to the counters of the window behind; where it has none, the card brings those of the main screen. */
  private fillCounters(rewards: readonly RewardRecord[]) {
    const shown = countersIn(this.behind);
    const counters = shown.length ? shown : countersIn(this.view);
    const list = this.view.child<UIList<RewardRecord>>('list')!;
    for (const [index, { id, nums }] of rewards.entries()) {
      const counter = counters.find(({ item }) => item === id);
      if (!counter) continue;
      if (!shown.length) this.view.controller('PurseCtrl')!.page = 1;
      const start = Utils.toWorldPosition(list.cellAt(index)?.child('icon'));
      EffectManager.getInstance().itemFlyToCounter(id, nums, start, counter.child('icon')!.node);
    }
  }

  private onFingerDown(finger: Finger) {
    const [taker] = takersAt(game.stage, finger.point);
    const isHasty = taker && (isTapGuard(taker) || taker === this.fingerprint.node);
    if (!isHasty) this.finger = finger;
  }

  private onFingerUp(finger: Finger) {
    if (finger === this.finger && finger.tap) this.close();
  }
}

/** Somebody speaks in front of a window. */
const isRemark = ({ data }: UIObject) =>
  [UIName.DIALOG, UIName.GUIDE_MASK].some((name) => Zorv.uiManager.get(name) === data);

function countersIn(object?: UIObject): UICounter[] {
  if (object instanceof UICounter) return object.item ? [object] : [];
  return object instanceof UIPanel ? object.children.flatMap(countersIn) : [];
}
