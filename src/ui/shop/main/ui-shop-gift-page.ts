/*
 * Shows the gifts on two shelves and marks those on the open shelf as seen. The first showing for
 * a shelf warms up cells and fills the list a moment later; after that, new data replaces the
 * items at once and leaves tab and scroll position alone. Changing the tab fills the list from its
 * top.
 */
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
/**
 * In the order of the shelves: the page of `tabCtrl` is the index.
 */
const dots = [RedDotNames.SHOP_GIFT_SUPER, RedDotNames.SHOP_GIFT_HELP];

/** Gifts are large: their cells are made one after another, so that the page opens smoothly. */
const CELLS_MADE_BEFORE = 6;
const SECONDS_FOR_CELL = 0.03;
/**
 * Six cells at 0.03 seconds take 0.18, so the list is filled just after the last; change the three
 * numbers together.
 */
const SECONDS_UNTIL_GIFTS = 0.19;

/** Gifts for real money, on two shelves. */
export class UIShopGiftPage extends UIBaseSubView {
  @uiChild({ name: 'TabCtrl', onChanged: (page: UIShopGiftPage) => page.onTabChanged })
  private tabCtrl!: PageController;
  @uiChild({ name: 'list', classType: UIShopGiftItem, onRender: () => showGift })
  private list!: UIList<ShopGiftData>;

  private gifts: readonly ShopGiftData[] = [];
  /** The shelf for which the shop was opened. */
  private wanted?: number;
  private isPreparing = false;

  /** Whoever buys something stays where he is. */
  override onShow(gifts: readonly ShopGiftData[], shelf = SUPER) {
    // `wanted` is undefined at first, so the first call counts as new.
    const isNew = this.wanted !== shelf;
    this.gifts = gifts;
    this.wanted = shelf;
    // Larger numbers end on the second shelf.
    if (isNew) this.tabCtrl.page = Math.min(shelf, HELP);
    this.markSeen();
    // The gifts are already stored, and the waiting `fill` will pick them up.
    if (this.isPreparing) return;
    if (isNew) this.prepare();
    else this.list.items = this.shelf;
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
    this.list.items = this.shelf;
    this.list.scrolled = 0;
  }

  private get shelf() {
    // A gift of any other group goes on the second shelf.
    const isSuper = this.tabCtrl.page === SUPER;
    return this.gifts.filter(({ config }) => (config.GroupType === ShopGiftGroupType.SUPER) === isSuper);
  }

  protected onTabChanged() {
    playPage();
    this.markSeen();
    this.fill();
  }

  /** What was shown here is no longer new. */
  private markSeen() {
    for (const gift of this.shelf) gift.isNew = false;
    RedDotManager.getInstance().setStatus(dots[this.tabCtrl.page]!, false);
  }
}

const showGift = (gift: ShopGiftData, cell: UIShopGiftItem) => cell.show(gift, false, true);
