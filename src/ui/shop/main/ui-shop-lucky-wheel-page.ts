/*
 * Puts the prizes on the wheel and takes a spin from the tap to the standstill. A tap locks the
 * button and hands `spinToTarget` to the `onSpin` of the latest show. Whoever receives it has to
 * call it, with the index that was won or a negative one if there is none, since nothing else
 * unlocks the button.
 */
import type { UIButton, UILoader, UIPanel, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { GameConfigUtil } from '@/game/common/game-config';
import { RewardsTypeItem } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import type { ShopLuckyWheelInfo } from '@/models/shop/shop-lucky-wheel-info';
import { prizeNow } from '@/services/prize-now';
import { DouyinFeedType, PromptUtil } from '@/services/prompt-util';
import type { UIShopVipItem } from '@/ui/shop/offers/ui-shop-vip-item';
import '@/ui/shop/offers/ui-shop-vip-item';
import { SEGMENTS, type SpinToTarget, showSpins, turnWheel } from '@/ui/widgets/lucky-wheel';

type OnSpin = (spinToTarget: SpinToTarget) => void;

/**
 * Stands in when the config has no limits for the wheel.
 */
const noSpins = { free: 0, ads: 0, total: 0, gems: 0 };

/** The wheel of fortune. It stops at what the server has drawn. */
export class UIShopLuckyWheelPage extends UIBaseSubView {
  @uiChild('wheel') private wheel!: UIPanel;
  @uiChild({ name: 'btnLottery', onClick: (page: UIShopLuckyWheelPage) => page.onBtnLotteryClicked })
  private btnLottery!: UIButton;
  @uiChild('redDot') private redDot!: UIPanel;
  @uiChild('VipDoubleWeeklyCard') readonly card!: UIShopVipItem;

  private canClick = true;
  private onSpin!: OnSpin;

  /** `spins`: had today. `onSpin` pays for another and answers with what it has won. */
  override onShow(segments: readonly ShopLuckyWheelInfo[], spins: number, onSpin: OnSpin) {
    this.onSpin = onSpin;
    // The index makes up the child's name, so segments must come in the order of their places on
    // the wheel; those past `SEGMENTS` are dropped.
    for (const [index, { rewards }] of segments.slice(0, SEGMENTS).entries()) {
      const { id, nums } = prizeNow({ ...rewards, rewardType: RewardsTypeItem.ITEM });
      this.wheel.child<UILoader>(`Item${index}.icon`)!.url = Utils.getItemIconById(id);
      this.wheel.child<UIText>(`Item${index}.lbNums`)!.text = `x${nums}`;
    }
    showSpins(this.btnLottery, this.redDot, spins, GameConfigUtil.turntableMaxTimes ?? noSpins);
  }

  protected onBtnLotteryClicked() {
    playClick();
    // Runs before the lock is checked, so taps during a spin get here too.
    PromptUtil.showFeedSubscribe(DouyinFeedType.LUCKY_WHEEL);
    if (!this.canClick) return;
    // Locked before `onSpin` is called: an answer that comes at once would otherwise unlock first
    // and be locked for good afterwards.
    this.canClick = false;
    this.onSpin(this.spinToTarget);
  }

  /**
   * An arrow function in a field, because it is passed on by itself and must keep its `this`.
   */
  private readonly spinToTarget: SpinToTarget = (index, onDone) => {
    if (index < 0) {
      onDone?.();
      this.canClick = true;
      return;
    }
    turnWheel(this.wheel, index, () => {
      onDone?.();
      this.canClick = true;
    });
  };
}
