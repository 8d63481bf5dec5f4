/*
 * Draws one pack of gems, free or paid, from its data and the seconds left. Pages of three
 * controllers choose the look, and the two buttons send their own names to the shop's controller,
 * which does the claiming or paying.
 */
import type { PageController, UIButton, UILoader, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { ItemId } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import type { ShopCurrencyInfo } from '@/models/shop/shop-currency-info';
import { PaymentUtility } from '@/services/payment-utility';
import { TweenUtil } from '@/services/tween-util';

/** A pack of gems. */
export class UIShopCurrencyItem extends UIBaseSubView {
  @uiChild('icon') private icon!: UILoader;
  @uiChild('lbNums') private lbNums!: UIText;
  @uiChild('lbLeftTime') private lbLeftTime!: UIText;
  @uiChild('lbFirstPurchase') private lbFirstPurchase!: UIText;
  @uiChild('BuyType') private buyType!: PageController;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('FirstPurchase') private firstPurchase!: PageController;
  @uiChild({ name: 'btnFreeGet', tells: 'take_free_pack' }) protected btnFreeGet!: UIButton;
  @uiChild({ name: 'btnBuy', tells: 'buy_pack' }) private btnBuy!: UIButton;

  override onShow(pack: ShopCurrencyInfo, seconds: number) {
    const { config, isFirstPurchase, isGetForFree, rechargeCfg, rewards } = pack;
    // Undefined when the pack has no extra; the first-purchase mark then stays off.
    const [bonus] = config.Extra;
    this.icon.url = Utils.getIconURL(config.Icon);
    this.buyType.page = config.recharge > 0 ? 1 : 0;
    this.stateCtrl.page = isGetForFree ? 0 : 1;
    this.firstPurchase.page = isFirstPurchase && bonus ? 0 : 1;
    // The amount is shown doubled: an extra of 60 reads 120.
    if (bonus) this.lbFirstPurchase.fill({ nums: 2 * bonus[1]! });
    // Takes the last gem entry among the rewards, or 0 if there is none.
    this.lbNums.fill({ nums: rewards.findLast(({ id }) => id === ItemId.GEM)?.nums ?? 0 });
    TweenUtil.guiCountdown(this.lbLeftTime, seconds);
    // Without a recharge entry the title stays as it was.
    if (rechargeCfg) this.btnBuy.title = PaymentUtility.toPriceString(rechargeCfg);
  }
}
