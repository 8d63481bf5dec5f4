/*
 * Draws the prizes and the spin button, and turns the wheel to the prize it is told. A tap on the
 * button sets `isSpinning` and sends `spinToTarget` along with `spin`; whoever hears it calls back
 * with an index. Updates that arrive during the spin are held back until `stop` lifts the lock and
 * draws them.
 */
import type { UIButton, UILoader, UIObject, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { rewardIcon } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import { ActivityGachaInfo } from '@/models/events/activity-gacha-info';
import type { ActivityGachaItemModel } from '@/models/events/activity-gacha-item-model';
import { SEGMENTS, type SpinToTarget, showSpins, turnWheel } from '@/ui/widgets/lucky-wheel';

/** The wheel of good wishes. It stops at what the server has drawn, and says only then what is left. */
export class UIGeneralLuckyWheelPage extends UIBaseSubView {
  @uiChild('wheel') private wheel!: UIPanel;
  @uiChild({ name: 'btnSpin', onClick: (page: UIGeneralLuckyWheelPage) => page.onSpinClicked })
  private btnSpin!: UIButton;
  @uiChild('redDot') private redDot!: UIObject;
  private prizes: readonly ActivityGachaItemModel[] = [];
  private isSpinning = false;

  override onConstruct() {
    super.onConstruct();
    // The handlers keep the index, not the prize, so a tap tells about the prize of the latest
    // update.
    for (let index = 0; index < SEGMENTS; index++) {
      this.cellAt(index)
        .child('icon')!
        .on('tap', () => this.tellMore(index), this);
    }
  }

  @bindable(ActivityGachaInfo, 'gachaItemMap')
  protected showWheel() {
    // What is skipped here is drawn later: `stop` calls this method again without an argument, so
    // the data is read from `subject`.
    if (this.isSpinning) return;
    const wheel = this.subject as ActivityGachaInfo;
    const { gachaDayCount, luckyWheel } = wheel;
    // There are cells for `SEGMENTS` prizes. A longer list is cut, and a shorter one leaves the
    // remaining cells as they were.
    this.prizes = wheel.getGachaList().slice(0, SEGMENTS);
    for (const [index, prize] of this.prizes.entries()) showPrize(this.cellAt(index), prize);
    showSpins(this.btnSpin, this.redDot, luckyWheel, { ...gachaDayCount, gems: gachaDayCount.costGem });
  }

  private cellAt(index: number) {
    return this.wheel.child<UIPanel>(`goods${index}`)!;
  }

  private tellMore(index: number) {
    const prize = this.prizes[index];
    playClick();
    if (prize) void Utils.showItemDetails(prize.rewards);
  }

  private onSpinClicked() {
    playClick();
    if (this.isSpinning) return;
    this.isSpinning = true;
    this.notify('spin', this.spinToTarget);
  }

  /**
   * Has to be called after each `spin`, with a negative index if there is nothing to turn to, or
   * the button stays locked.
   */
  private readonly spinToTarget: SpinToTarget = (index, onDone) => {
    const stop = () => {
      this.isSpinning = false;
      // The page may be gone by the time the wheel rests.
      if (this.alive) this.showWheel();
    };
    if (index < 0) {
      stop();
      return;
    }
    // `onDone` comes after `stop`, so a living page already shows the new state when the caller
    // goes on.
    turnWheel(this.wheel, index, () => {
      stop();
      onDone?.();
    });
  };
}

function showPrize(cell: UIPanel, { config, isLimit, isUpLimit, rewards }: ActivityGachaItemModel) {
  const limit = cell.child<UIText>('lbNums')!;
  limit.visible = isLimit;
  limit.fill({ nums: config.Num });
  cell.child<UILoader>('icon')!.url = rewardIcon(rewards);
  cell.child<UIText>('lbNums2')!.text = `x${rewards.nums}`;
  cell.controller('TypeCtrl')!.page = isUpLimit ? 1 : 0;
}
