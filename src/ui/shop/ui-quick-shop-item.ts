import type { PageController, UIButton, UILoader, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { QuickShopType, RewardsTypeItem, ShopType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import type { ShopQuickInfo } from '@/models/shop/shop-quick-info';
import { PaymentUtility } from '@/services/payment-utility';
import { TweenUtil } from '@/services/tween-util';

enum Payment {
  VIDEO,
  MONEY,
  GEMS,
}

const reportNames: Partial<Record<QuickShopType, string>> = {
  [QuickShopType.COIN]: 'ADGold',
  [QuickShopType.GEM]: 'ADDiamond',
  [QuickShopType.STAMINA]: 'ADMineGameEnergy',
  [QuickShopType.MIX_GAME_STAMINA]: 'ADMixGameEnergy',
  [QuickShopType.INSPIRATION]: 'ADInspiration',
  [QuickShopType.CLOVER]: 'ADClover',
};

const pays = (pay: (offer: ShopQuickInfo) => unknown) => (item: UIQuickShopItem) => () => item.buy(pay);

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
  @uiChild({
    name: 'btnVideo',
    onClick: pays(({ id, config }) => {
      const reportName = reportNames[config.Type as QuickShopType] ?? '';
      return PaymentUtility.requestRewardedVideo(ShopType.QUICK, id, reportName, id);
    }),
  })
  private btnVideo!: UIButton;
  @uiChild({ name: 'btnGem', onClick: pays(({ id }) => PaymentUtility.requestPurchase(ShopType.QUICK, id)) })
  private btnGem!: UIButton;
  @uiChild({
    name: 'btnPay',
    onClick: pays(({ id, rechargeCfg }) => PaymentUtility.requestGamePayment(ShopType.QUICK, id, rechargeCfg)),
  })
  private btnPay!: UIButton;
  private offer: ShopQuickInfo | undefined;

  override onShow(offer: ShopQuickInfo) {
    this.offer = offer;
    const { config, isPurchasable, rechargeCfg, refreshTime } = offer;
    this.icon.url = Utils.getIconURL(config.Icon);
    TweenUtil.guiCountdown(this.lbFreeRefreshTime, refreshTime);
    this.goodsType.page = config.Type;
    this.buyType.page = config.Recharge > 0 ? Payment.MONEY : config.Price > 0 ? Payment.GEMS : Payment.VIDEO;
    this.stateCtrl.page = isPurchasable ? 0 : 1;
    this.btnVideo.greyed = !isPurchasable;
    this.btnVideo.touchable = isPurchasable;
    this.showFirstPurchase(offer);
    this.nums.text = `x${countOf(offer)}`;
    if (rechargeCfg) this.btnPay.title = PaymentUtility.toPriceString(rechargeCfg);
    else if (config.Price > 0) this.btnGem.title = String(config.Price);
  }

  buy(pay: (offer: ShopQuickInfo) => unknown) {
    playClick();
    if (this.offer) void pay(this.offer);
  }

  private showFirstPurchase({ config: { Extra }, isFirstPurchase }: ShopQuickInfo) {
    const [bonus] = Extra;
    this.firstPurchase.page = bonus && isFirstPurchase ? 0 : 1;
    if (bonus) this.lbFirstPurchase.fill({ nums: 2 * bonus[1]! });
  }
}

/** Coins are a percentage of what the restaurant's level earns. */
function countOf({ rewards: [first] }: ShopQuickInfo) {
  if (!first) return 0;
  return first.rewardType === RewardsTypeItem.COIN ? Utils.calcAdCoins(first.nums) : first.nums;
}
