import { scheduler } from '@engine/scheduler';
import type { PageController, UIList } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { playPage } from '@/framework/ui/play-click';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { RedDotNames } from '@/game/common/vocabulary';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { type ShopGiftData, ShopGiftGroupType } from '@/models/shop/shop-gift-data';
import { UIShopGiftItem } from '@/ui/shop/offers/ui-shop-gift-item';

const SUPER = 0;
const HELP = 1;
const dots = [RedDotNames.SHOP_GIFT_SUPER, RedDotNames.SHOP_GIFT_HELP];

/** Gifts are large: their cells are made one after another, so that the page opens smoothly. */
const CELLS_MADE_BEFORE = 6;
const SECONDS_FOR_CELL = 0.03;
const SECONDS_UNTIL_GIFTS = 0.19;

/** Gifts for real money, on two shelves. */
export class UIShopGiftPage extends UIBaseSubView {
  @uiChild({ name: 'TabCtrl', onChanged: (page: UIShopGiftPage) => page.onTabChanged })
  private tabCtrl!: PageController;
  @uiChild({ name: 'list', classType: UIShopGiftItem, onRender: () => renderGift })
  private list!: UIList<ShopGiftData>;

  private gifts: readonly ShopGiftData[] = [];
  private isPreparing = false;

  override onShow(gifts: readonly ShopGiftData[], shelf = SUPER) {
    this.gifts = gifts;
    this.tabCtrl.page = Math.min(shelf, HELP);
    this.markSeen();
    if (!this.isPreparing) this.prepare();
  }

  private prepare() {
    this.isPreparing = true;
    this.list.warm(CELLS_MADE_BEFORE, SECONDS_FOR_CELL);
    scheduler.after(
      SECONDS_UNTIL_GIFTS,
      () => {
        this.isPreparing = false;
        this.fill();
      },
      this,
    );
  }

  private fill() {
    const isSuper = this.tabCtrl.page === SUPER;
    this.list.items = this.gifts.filter(({ config }) => (config.GroupType === ShopGiftGroupType.SUPER) === isSuper);
    this.list.scrolled = 0;
  }

  protected onTabChanged() {
    playPage();
    this.markSeen();
    this.fill();
  }

  private markSeen() {
    RedDotManager.getInstance().setStatus(dots[this.tabCtrl.page]!, false);
  }
}

/** A gift that was shown here is no longer new. */
function renderGift(gift: ShopGiftData, cell: UIShopGiftItem) {
  gift.isNew = false;
  cell.show(gift, false, true);
}
