/*
 * Shows a timed gift and its rewards. When the controller's gift changes, showGift keeps it, fills
 * in name, icon, bonus, price and countdown, and hands the rewards to the list. The list draws its
 * cells through renderReward, which reads the kept gift, so the gift must be set before the items.
 * Subclasses supply the children and showBonus and may change frameOf.
 */
import type { UIButton, UIList, UILoader, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { textOf } from '@/game/common/text-of';
import type { RewardRecord } from '@/game/items/reward-record';
import { rewardIcon, tellAboutReward } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import type { TimeLimitGiftData } from '@/models/time-limit-gift/time-limit-gift-data';
import { PaymentUtility } from '@/services/payment-utility';
import { TweenUtil } from '@/services/tween-util';
import { frameOfReward } from './reward-quality';
import { UITimeLimitGiftController } from './ui-time-limit-gift-controller';

/** What all windows that sell a gift for a limited time have in common. */
export abstract class UITimedOfferWindow extends UIBaseWindow {
  /**
   * Left to the subclasses, because the children have other names in each layout: the button is
   * btnBuy in one and BtnPayment in another.
   */
  protected abstract lbName: UIText;
  protected abstract rewardIcon: UILoader;
  protected abstract btnBuy: UIButton;
  @uiChild('time') private lbTime!: UIText;
  @uiChild({
    name: 'rewardList',
    // A function of the window, since the marker is evaluated with the class, when there is no
    // window yet.
    onRender: (window: UITimedOfferWindow) => window.renderReward,
    onClick: (window: UITimedOfferWindow) => window.onRewardClicked,
  })
  private rewardList!: UIList<RewardRecord>;
  private gift!: TimeLimitGiftData;

  @bindable(UITimeLimitGiftController, 'gift')
  protected onBindableGift({ gift }: UITimeLimitGiftController) {
    // The controller sets its gift to null on closing; the window then keeps what it shows.
    if (gift) this.showGift(gift);
  }

  protected showGift(gift: TimeLimitGiftData) {
    this.gift = gift;
    this.lbName.text = textOf(gift.config?.Name);
    this.rewardIcon.url = Utils.iconOf(gift.config?.Icon, 'Icons');
    this.showBonus(gift.config?.Bonus ?? 0);
    this.btnBuy.title = PaymentUtility.toPriceString(gift.rechargeCfg);
    TweenUtil.guiCountdown(this.lbTime, gift.leftTime);
    this.rewardList.items = gift.rewards;
  }

  protected abstract showBonus(percent: number): void;

  protected frameOf(reward: RewardRecord) {
    return frameOfReward(reward);
  }

  /** Furniture shows a count of 1, but has the name and the looks of its level. */
  private renderReward({ nums }: RewardRecord, cell: UIPanel, index: number) {
    // rewards and itemInfos must have the same order, as the index in one picks the entry in the
    // other. A piece with nums 1 in rewards and 3 in itemInfos reads x1 but bears the name of
    // level 3.
    const item = this.gift.itemInfos[index]!;
    cell.child<UIText>('nums')!.text = `x${nums}`;
    cell.child<UIText>('name')!.text = Utils.getItemNameByType(item.id, item.rewardType, item.nums);
    cell.child<UILoader>('icon')!.url = rewardIcon(item);
    cell.controller('QualityCtrl')!.page = this.frameOf(item);
  }

  private onRewardClicked(_reward: RewardRecord, cell: UIPanel) {
    // Finds the entry by the cell's place in the list, so that the player hears about the same
    // item that was drawn there.
    tellAboutReward(this.gift.itemInfos[this.rewardList.indexOf(cell)]!);
  }
}
