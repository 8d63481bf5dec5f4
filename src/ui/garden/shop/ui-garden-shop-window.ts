/*
 * Shows the goods of the controller, but holds the first list back until a set of cells has been
 * prepared. Until then a new list is only remembered in goods; from then on it goes straight to
 * the view. The gift panel is visible only while there is a gift.
 */
import type { UIList } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import type { GardenShopGoodsInfo } from '@/models/garden/older-garden/garden-shop-goods-info';
import type { UIShopGiftItem } from '@/ui/shop/offers/ui-shop-gift-item';
import '@/ui/shop/offers/ui-shop-gift-item';
import { UIGardenShopController } from './ui-garden-shop-controller';
import { UIGardenShopItem } from './ui-garden-shop-item';

/** Cells are made one after the other while the window comes in, so that it comes in smoothly. */
const PREPARED_CELLS = 12;
const SECONDS_A_CELL = 0.02;
/**
 * Has to cover the cells: 12 at 0.02 seconds take 0.24. With more cells or a longer step this must
 * grow too.
 */
const SECONDS_TO_PREPARE = 0.25;

export class UIGardenShopWindow extends UIBaseWindow {
  @uiChild({ name: 'list', classType: UIGardenShopItem }) private list!: UIList<GardenShopGoodsInfo>;
  @uiChild('compGift') private compGift!: UIShopGiftItem;
  private goods: readonly GardenShopGoodsInfo[] = [];
  private isPrepared = false;

  protected override _assetConfig = { pkgName: 'UIGarden', resName: 'Shop' };

  @bindable(UIGardenShopController, 'goodsList')
  protected onBindableGoodsList({ goodsList }: UIGardenShopController) {
    this.goods = goodsList;
    if (this.isPrepared) this.list.items = goodsList;
    else this.prepare();
  }

  /** The goods tell how many of them the player has. */
  @bindable(UIGardenShopController, 'gardenCurrency')
  protected onBindableGardenCurrency() {
    // A purchase is paid in clover, so this change is the sign to fill the cells again.
    this.list.refresh();
  }

  @bindable(UIGardenShopController, 'gift')
  protected onBindableShopGift({ gift }: UIGardenShopController) {
    this.compGift.visible = gift !== null;
    if (gift) this.compGift.show(gift);
  }

  private prepare() {
    this.list.warm(PREPARED_CELLS, SECONDS_A_CELL);
    this.waitAsync(SECONDS_TO_PREPARE, () => {
      this.isPrepared = true;
      // Takes the field and not the list that started the wait, so goods that arrived in the
      // meantime are the ones shown.
      this.list.items = this.goods;
    });
  }
}
