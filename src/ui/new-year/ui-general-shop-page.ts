import type { PageController, UIButton, UIList, UILoader, UIObject, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { I18n } from '@/game/common/i18n';
import { ShopBuyType, ShopTagType } from '@/game/common/vocabulary';
import { isSingle, rewardIcon } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import { ActivityShopInfo } from '@/models/events/activity-shop-info';
import type { ActivityShopItemModel } from '@/models/events/activity-shop-item-model';
import { PaymentUtility } from '@/services/payment-utility';
import { buyLookOf } from '@/ui/widgets/buy-look';
import { isSparePiece } from './spare-piece';

/** Something that is sold for firecrackers or real money, or given. */
class UIGeneralShopItem extends UIBaseSubView {
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbNums') private lbNums!: UIText;
  @uiChild('lbLimitNum') private lbLimitNum!: UIText;
  @uiChild({ name: 'icon', onClick: (item: UIGeneralShopItem) => item.tellMore }) private icon!: UILoader;
  @uiChild({ name: 'btnBuy', tells: 'buy_goods' }) private btnBuy!: UIButton;
  @uiChild('btnBuy.paymentTitle') private paymentTitle!: UIText;
  @uiChild('BuyCtrl') private buyCtrl!: PageController;
  @uiChild('LimitCtrl') private limitCtrl!: PageController;
  @uiChild('discount') private discount!: UIPanel;
  @uiChild('redDot') private redDot!: UIObject;
  private goods!: ActivityShopItemModel;

  /** `coin`: the item that the shop takes. */
  override onShow(goods: ActivityShopItemModel, coin: number) {
    this.goods = goods;
    const { boughtCount, config, isPurchasable, rechargeCfg, rewardsInfo } = goods;
    const isSpare = isPurchasable && isSparePiece(rewardsInfo);
    this.icon.url = rewardIcon(rewardsInfo);
    this.lbName.text = Utils.getItemNameByType(rewardsInfo.id, rewardsInfo.rewardType, rewardsInfo.nums);
    this.lbNums.text = `x${isSingle(rewardsInfo) ? 1 : rewardsInfo.nums}`;
    this.limitCtrl.page = 1;
    this.lbLimitNum.text = isSpare
      ? I18n.t('KEY_NEW_YEAR_OWNED')
      : I18n.t('KEY_BUYUPTO_02', boughtCount, config.NumMax);
    this.redDot.visible = goods.getRedDot();
    this.buyCtrl.page = buyLookOf(config.BuyType, isPurchasable);
    this.btnBuy.title = isPurchasable ? String(config.Price) : I18n.t('KEY_UI_013');
    this.btnBuy.icon = config.BuyType === ShopBuyType.ACTIVITY_COIN ? Utils.getItemMiniIconById(coin) : '';
    this.paymentTitle.text = config.BuyType === ShopBuyType.PAYMENT ? PaymentUtility.toPriceString(rechargeCfg) : '';
    this.showTag();
  }

  private showTag() {
    const { TagType, TagDiscount, TagKey } = this.goods.config;
    const color = this.goods.tag2index();
    this.discount.visible = color >= 0;
    if (color < 0) return;
    this.discount.controller('ColorCtrl')!.page = color;
    this.discount.child<UIText>('n1')!.text = TagType === ShopTagType.Value ? `-${TagDiscount}%` : I18n.t(TagKey);
  }

  private tellMore() {
    playClick();
    void Utils.showItemDetails(this.goods.rewardsInfo);
  }
}

/** Where the firecrackers go. */
export class UIGeneralShopPage extends UIBaseSubView {
  @uiChild({
    name: 'list',
    classType: UIGeneralShopItem,
    onRender: (page: UIGeneralShopPage) => (goods: ActivityShopItemModel, cell: UIGeneralShopItem) =>
      cell.show(goods, page.coin),
  })
  private list!: UIList<ActivityShopItemModel>;
  private coin = 0;

  @bindable(ActivityShopInfo, 'shopItemMap')
  protected showGoods(shop: ActivityShopInfo) {
    this.coin = shop.config?.TokenId ?? 0;
    this.list.items = shop.getShopList();
  }
}
