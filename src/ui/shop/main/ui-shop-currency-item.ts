import type { PageController, UIButton, UILoader, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { ItemId, ShopType } from '@/game/common/vocabulary';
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
  @uiChild({ name: 'btnFreeGet', onClick: (item: UIShopCurrencyItem) => item.take }) protected btnFreeGet!: UIButton;
  @uiChild({ name: 'btnBuy', onClick: (item: UIShopCurrencyItem) => item.buy }) private btnBuy!: UIButton;

  private pack!: ShopCurrencyInfo;

  override onShow(pack: ShopCurrencyInfo, seconds: number) {
    this.pack = pack;
    const { config, isFirstPurchase, isGetForFree, rechargeCfg, rewards } = pack;
    const [bonus] = config.Extra;
    this.icon.url = Utils.getIconURL(config.Icon);
    this.buyType.page = config.recharge > 0 ? 1 : 0;
    this.stateCtrl.page = isGetForFree ? 0 : 1;
    this.firstPurchase.page = isFirstPurchase && bonus ? 0 : 1;
    if (bonus) this.lbFirstPurchase.fill({ nums: 2 * bonus[1]! });
    this.lbNums.fill({ nums: rewards.findLast(({ id }) => id === ItemId.GEM)?.nums ?? 0 });
    TweenUtil.guiCountdown(this.lbLeftTime, seconds);
    if (rechargeCfg) this.btnBuy.title = PaymentUtility.toPriceString(rechargeCfg);
  }

  private take() {
    playClick();
    if (this.pack.isGetForFree) void PaymentUtility.requestPurchase(ShopType.GEM, this.pack.id);
  }

  private buy() {
    playClick();
    void PaymentUtility.requestGamePayment(ShopType.GEM, this.pack.id, this.pack.rechargeCfg);
  }
}
