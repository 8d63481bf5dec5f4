/*
 * Fills one cell of an event shop from its goods model and answers a tap on the icon with details
 * of the reward. The texts, pages and pictures are set anew each time onShow runs, so that a cell
 * shown again for other goods doesn't keep the old ones. The model itself is kept as well, because
 * the tap comes later than the show.
 */
import type { PageController, UIButton, UILoader, UIObject, UIPanel, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { I18n } from '@/game/common/i18n';
import { ShopBuyType } from '@/game/common/vocabulary';
import { isSingle, rewardIcon, tellAboutReward } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import type { ActivityShopItemModel } from '@/models/events/activity-shop-item-model';
import { PaymentUtility } from '@/services/payment-utility';
import { buyLookOf } from '@/ui/widgets/buy-look';
import { showGoodsTag } from '@/ui/widgets/goods-tag';

/** Something that an event sells for coins of its own, for real money, or gives. */
export class UISeasonGoodsItem extends UIBaseSubView {
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbNums') private lbNums!: UIText;
  @uiChild('lbLimitNum') protected lbLimitNum!: UIText;
  @uiChild({ name: 'icon', onClick: (item: UISeasonGoodsItem) => item.tellMore }) private icon!: UILoader;
  @uiChild({ name: 'btnBuy', tells: 'buy_goods' }) private btnBuy!: UIButton;
  @uiChild('btnBuy.paymentTitle') private paymentTitle!: UIText;
  @uiChild('BuyCtrl') private buyCtrl!: PageController;
  @uiChild('LimitCtrl') private limitCtrl!: PageController;
  @uiChild('discount') private discount!: UIPanel;
  @uiChild('redDot') private redDot!: UIObject;
  /**
   * Set by onShow; tellMore reads the reward from it, so it always tells of the goods shown last.
   */
  private goods!: ActivityShopItemModel;

  override onShow(goods: ActivityShopItemModel) {
    this.goods = goods;
    const { boughtCount, coin, config, rechargeCfg, rewardsInfo, isPurchasable } = goods;
    this.icon.url = rewardIcon(rewardsInfo);
    this.lbName.text = Utils.getItemNameByType(rewardsInfo.id, rewardsInfo.rewardType, rewardsInfo.nums);
    // A single reward reads x1 whatever its nums holds, any other shows nums: 50 reads x50.
    this.lbNums.text = `x${isSingle(rewardsInfo) ? 1 : rewardsInfo.nums}`;
    this.limitCtrl.page = 1;
    this.lbLimitNum.text = I18n.t('KEY_BUYUPTO_02', boughtCount, config.NumMax);
    this.redDot.visible = goods.getRedDot();
    this.buyCtrl.page = buyLookOf(config.BuyType, isPurchasable);
    // With a Price of 30 the button reads 30 until isPurchasable is false; then a text takes the
    // place of the price.
    this.btnBuy.title = isPurchasable ? String(config.Price) : I18n.t('KEY_UI_013');
    // Assigned in both cases, so that goods paid for in another way don't keep the coin of goods
    // shown before them.
    this.btnBuy.icon = config.BuyType === ShopBuyType.ACTIVITY_COIN ? Utils.getItemMiniIconById(coin) : '';
    if (config.BuyType === ShopBuyType.PAYMENT) this.paymentTitle.text = PaymentUtility.toPriceString(rechargeCfg);
    showGoodsTag(this.discount, goods);
  }

  private tellMore() {
    tellAboutReward(this.goods.rewardsInfo);
  }
}
