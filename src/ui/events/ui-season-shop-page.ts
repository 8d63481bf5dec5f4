/*
 * Shows the goods of an event's shop as a list, with the date on which the shop closes.
 */
import { setClass, type UIList, type UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { I18n } from '@/game/common/i18n';
import { ActivityShopInfo } from '@/models/events/activity-shop-info';
import type { ActivityShopItemModel } from '@/models/events/activity-shop-item-model';
import { UISeasonGoodsItem } from './ui-season-goods-item';

/** Where the coins of an event are spent. */
export class UISeasonShopPage extends UIBaseSubView {
  @uiChild('lbDate') private lbDate!: UIText;
  @uiChild({ name: 'list', classType: UISeasonGoodsItem }) private list!: UIList<ActivityShopItemModel>;

  /**
   * Tied to the map of goods, so a change of it fills the list again with the shop's current
   * goods.
   */
  @bindable(ActivityShopInfo, 'shopItemMap')
  protected showGoods(shop: ActivityShopInfo) {
    this.lbDate.text = I18n.t('KEY_UI_015', Zorv.Utility.timestampToDate(shop.endTime));
    this.list.items = shop.getShopList();
  }
}

// Loading the module is enough to register the page for both events.
for (const event of ['Summer', 'Sakura']) setClass(`ui://UIActivity/UI${event}ShopPage`, UISeasonShopPage);
