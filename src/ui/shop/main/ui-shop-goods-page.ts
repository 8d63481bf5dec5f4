/*
 * Shows today's goods, the time until they change, and the button that replaces them sooner. The
 * goods come in through `onShow`, while times and counts are read from `ShopModel` at each show,
 * so the page has to be shown again when those counts change. Free refreshes go before videos, and
 * videos before paid ones. Both buttons send the same `refresh_goods` message.
 */
import type { PageController, UIButton, UIList, UIPanel, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { GameConfigUtil } from '@/game/common/game-config';
import { Utils } from '@/game/items/utils';
import type { ShopGoodsInfo } from '@/models/shop/shop-goods-info';
import { ShopModel } from '@/models/shop/shop-model';
import { TweenUtil } from '@/services/tween-util';
import { showPrice } from '@/ui/widgets/show-price';
import { turnButton } from '@/ui/widgets/turn-button';
import { UIShopGoodsItem } from './ui-shop-goods-item';

/** Which button refreshes the goods. */
enum Way {
  /**
   * These numbers are passed to `showPrice` together with `TypeCtrl`, so their order must not
   * change on its own.
   */
  FREE_OR_VIDEO,
  PAID,
  NONE,
}

const HOUR = 3600;

/** The goods of today, and how the player gets others. */
export class UIShopGoodsPage extends UIBaseSubView {
  @uiChild('lbLeftTime') private lbLeftTime!: UIText;
  @uiChild('lbLeftNums') private lbLeftNums!: UIText;
  @uiChild('lbFreeTimesToday') private lbFreeTimesToday!: UIText;
  @uiChild('RefreshCtrl') private refreshCtrl!: PageController;
  @uiChild('TypeCtrl') private typeCtrl!: PageController;
  @uiChild({ name: 'btnRefresh', tells: 'refresh_goods' }) private btnRefresh!: UIButton;
  @uiChild({ name: 'btnGemRefresh', tells: 'refresh_goods' }) private btnGemRefresh!: UIButton;
  @uiChild('redDot') private redDot!: UIPanel;
  @uiChild({
    name: 'list',
    classType: UIShopGoodsItem,
    onRender: (page: UIShopGoodsPage) => (goods: ShopGoodsInfo, cell: UIShopGoodsItem) =>
      cell.show(goods, page.isOpening),
  })
  private list!: UIList<ShopGoodsInfo>;

  /**
   * True until the first `onShow` has handed over its goods. It is cleared after `items` is set,
   * because the cells read it when they are rendered.
   */
  private isOpening = true;

  override onShow(goods: readonly ShopGoodsInfo[]) {
    const shop = Zorv.modelManager.getModel(ShopModel)!;
    this.showNextRefresh(shop);
    this.showRefreshes(shop);
    this.list.items = goods;
    this.isOpening = false;
  }

  private showNextRefresh({ goodsRefreshTime, obtainedFreeRefreshCountToday }: ShopModel) {
    // 3600 seconds still count in hours; 3599 show as minutes and seconds.
    const format = goodsRefreshTime >= HOUR ? 'hh:mm:ss' : 'mm:ss';
    if (goodsRefreshTime > 0) TweenUtil.guiCountdown(this.lbLeftTime, goodsRefreshTime, undefined, format);
    // Only a negative time turns the page. At exactly 0 no countdown starts, but page 0 stays.
    this.refreshCtrl.page = goodsRefreshTime < 0 ? 1 : 0;
    this.lbFreeTimesToday.fill({ num: obtainedFreeRefreshCountToday, allnum: GameConfigUtil.shopFreeNumLimit });
  }

  private showRefreshes({ goodsListCount, goodsRefreshCountToday, goodsRefreshTime }: ShopModel) {
    const [free, videos, paid] = goodsRefreshCountToday;
    // One entry of list 1 stands for one video: 3 entries with 1 used leave 2. A missing list
    // counts as empty.
    const videosLeft = (goodsListCount.get(1)?.length ?? 0) - videos;
    const prices = goodsListCount.get(2) ?? [];
    const isCheap = free > 0 || videosLeft > 0;
    // Paid refreshes are used up while the time still runs. The page then goes back to the first
    // button, which stays disabled as long as `isCheap` is false.
    const isWaiting = goodsRefreshTime > 0 && prices.length > 0 && paid >= prices.length;
    const way = isCheap || isWaiting ? Way.FREE_OR_VIDEO : prices.length ? Way.PAID : Way.NONE;
    showPrice(this.typeCtrl, way, Way.PAID, this.btnGemRefresh);
    // With no free refresh, no video left and 2 of 5 paid ones used, this shows 3.
    this.lbLeftNums.fill({ count: free > 0 ? free : videosLeft > 0 ? videosLeft : Math.max(0, prices.length - paid) });
    turnButton(this.btnRefresh.controller('StateCtrl')!, free > 0 ? 1 : 0, this.btnRefresh);
    this.redDot.visible = free > 0;
    this.btnRefresh.enabled = isCheap;
    this.btnGemRefresh.enabled = paid < prices.length;
    // The index stops at the last price, so after 5 of 5 the fifth stays on the button. Without
    // prices the index is -1, which finds nothing and leaves item and price at 0.
    const [item = 0, price = 0] = prices[Math.min(paid, prices.length - 1)] ?? [];
    this.btnGemRefresh.title = String(price);
    this.btnGemRefresh.icon = Utils.getItemMiniIconById(item);
  }
}
