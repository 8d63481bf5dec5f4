/*
 * Fills the flower's version of the timed gift window. UITimedOfferWindow does the common work
 * with the children named here and calls back for the bonus text and the frames. The buy button
 * sends time_limit_buy_clicked, on which the controller starts the payment.
 */
import type { UIButton, UILoader, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { RewardsTypeItem } from '@/game/common/vocabulary';
import type { RewardRecord } from '@/game/items/reward-record';
import { Utils } from '@/game/items/utils';
import type { TimeLimitGiftData } from '@/models/time-limit-gift/time-limit-gift-data';
import { plainFrameOf } from './reward-quality';
import { UITimedOfferWindow } from './ui-timed-offer-window';

export class UIFlowerTimeLimitGiftWindow extends UITimedOfferWindow {
  @uiChild('compFlower.lbName') protected lbName!: UIText;
  @uiChild('compFlower.icon') protected rewardIcon!: UILoader;
  @uiChild('lbDiscount') private lbDiscount!: UIText;
  @uiChild({ name: 'BtnPayment', tells: 'time_limit_buy_clicked' }) protected btnBuy!: UIButton;
  @uiChild('slogenIcon') private slogenIcon!: UILoader;

  protected override _assetConfig = { pkgName: 'UIGarden', resName: 'SpecFlowerGift' };

  protected override showGift(gift: TimeLimitGiftData) {
    super.showGift(gift);
    const banner = gift.config?.SlogenIcon;
    // A gift without a banner leaves the loader as it is.
    if (banner) this.slogenIcon.url = Utils.getIconURL(banner, 'UIGarden');
  }

  protected showBonus(nums: number) {
    this.lbDiscount.fill({ nums });
  }

  protected override frameOf(reward: RewardRecord) {
    // Only plain items get a frame, by their quality; the base class would also frame dishes,
    // outfits and staff.
    return reward.rewardType === RewardsTypeItem.ITEM ? plainFrameOf(reward) : 0;
  }
}
