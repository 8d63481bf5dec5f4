/*
 * Lists the packs of gems, giving each cell its pack and the common time left.
 */
import type { UIList } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import type { ShopCurrencyInfo } from '@/models/shop/shop-currency-info';
import { UIShopCurrencyItem } from './ui-shop-currency-item';

/** Gems, for nothing and for real money. */
export class UIShopCurrencyPage extends UIBaseSubView {
  @uiChild({ name: 'list', classType: UIShopCurrencyItem }) private list!: UIList<ShopCurrencyInfo>;

  /** `seconds`: until the packs count anew. */
  override onShow(packs: readonly ShopCurrencyInfo[], seconds: number) {
    // The renderer holds on to `seconds`, so it is set anew at each showing, and before the items
    // it has to draw.
    this.list.renderer = (pack, cell: UIShopCurrencyItem) => cell.show(pack, seconds);
    this.list.items = packs;
  }
}
