/*
 * Draws one offer of the quick shop and names the event that each of its buttons sends. onShow
 * takes all it needs from the offer, from icon and count to the way of payment, and keeps no copy,
 * so a changed offer has to be shown again.
 */
import type { PageController, UIButton, UILoader, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { RewardsTypeItem } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import type { ShopQuickInfo } from '@/models/shop/shop-quick-info';
import { PaymentUtility } from '@/services/payment-utility';
import { TweenUtil } from '@/services/tween-util';

/**
 * The numbers are pages of BuyType, so the order must stay as the pages are.
 */
enum Payment {
  VIDEO,
  MONEY,
  GEMS,
}

/** One offer, for a video, for gems or for real money. */
export class UIQuickShopItem extends UIBaseSubView {
  @uiChild('icon') private icon!: UILoader;
  @uiChild('nums') private nums!: UIText;
  @uiChild('lbFreeRefreshTime') private lbFreeRefreshTime!: UIText;
  @uiChild('lbFirstPurchase') private lbFirstPurchase!: UIText;
  @uiChild('GoodsType') private goodsType!: PageController;
  @uiChild('BuyType') private buyType!: PageController;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('FirstPurchase') private firstPurchase!: PageController;
  @uiChild({ name: 'btnVideo', tells: 'video' }) protected btnVideo!: UIButton;
  @uiChild({ name: 'btnGem', tells: 'gems' }) private btnGem!: UIButton;
  @uiChild({ name: 'btnPay', tells: 'money' }) private btnPay!: UIButton;

  override onShow(offer: ShopQuickInfo) {
    const { config, isPurchasable, rechargeCfg, refreshTime } = offer;
    this.icon.url = Utils.getIconURL(config.Icon);
    this.nums.text = `x${countOf(offer)}`;
    TweenUtil.guiCountdown(this.lbFreeRefreshTime, refreshTime);
    this.goodsType.page = config.Type;
    // Money is asked for first and wins if both prices are set. Recharge 0 with Price 30 gives the
    // page for gems; 0 and 0 give the one for a video.
    this.buyType.page = config.Recharge > 0 ? Payment.MONEY : config.Price > 0 ? Payment.GEMS : Payment.VIDEO;
    // A used-up offer stays in the list and changes to page 1.
    this.stateCtrl.page = isPurchasable ? 0 : 1;
    this.btnGem.title = String(config.Price);
    // Offers without a recharge entry have no price in money, and the title stays as it is.
    if (rechargeCfg) this.btnPay.title = PaymentUtility.toPriceString(rechargeCfg);
    this.showFirstPurchase(offer);
  }

  private showFirstPurchase({ config: { Extra }, isFirstPurchase }: ShopQuickInfo) {
    const [bonus] = Extra;
    // Page 0 needs both: a bonus in the config and a first purchase still to be made.
    this.firstPurchase.page = bonus && isFirstPurchase ? 0 : 1;
    // Takes the bonus to be as large as the goods themselves: an entry with 60 promises 120 in
    // all.
    if (bonus) this.lbFirstPurchase.fill({ nums: 2 * bonus[1]! });
  }
}

/** Coins are a percentage of what the restaurant's level earns. */
function countOf({ rewards: [first] }: ShopQuickInfo) {
  // An offer without rewards reads x0.
  if (!first) return 0;
  // Only the first reward is counted. For coins its nums is not the amount itself but goes through
  // calcAdCoins; 60 gems simply read x60.
  return first.rewardType === RewardsTypeItem.COIN ? Utils.calcAdCoins(first.nums) : first.nums;
}
