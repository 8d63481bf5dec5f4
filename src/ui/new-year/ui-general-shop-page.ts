/*
 * Lists the goods of the shop and sets the list anew when `shopItemMap` changes. The cells leave
 * their drawing to `UISeasonGoodsItem` and change just the limit label of spare pieces.
 */
import type { UIList } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { I18n } from '@/game/common/i18n';
import { ActivityShopInfo } from '@/models/events/activity-shop-info';
import type { ActivityShopItemModel } from '@/models/events/activity-shop-item-model';
import { UISeasonGoodsItem } from '@/ui/events/ui-season-goods-item';
import { isSparePiece } from './spare-piece';

/** Says of a piece when the player has it already. */
class UIGeneralShopItem extends UISeasonGoodsItem {
  override onShow(goods: ActivityShopItemModel) {
    super.onShow(goods);
    // Comes after `super.onShow`, so that this text is the one that stays. Goods that cannot be
    // bought keep the label of the base class.
    if (goods.isPurchasable && isSparePiece(goods.rewardsInfo)) this.lbLimitNum.text = I18n.t('KEY_NEW_YEAR_OWNED');
  }
}

/** Where the festival points go. */
export class UIGeneralShopPage extends UIBaseSubView {
  @uiChild({ name: 'list', classType: UIGeneralShopItem }) private list!: UIList<ActivityShopItemModel>;

  @bindable(ActivityShopInfo, 'shopItemMap')
  protected showGoods(shop: ActivityShopInfo) {
    this.list.items = shop.getShopList();
  }
}
