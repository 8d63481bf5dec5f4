/*
 * Fills one cell of the shop from its goods: what is sold, how many the player owns and what it
 * costs. The cell keeps the goods so that a tap can tell about the reward, while the button sends
 * buy_goods to the controller.
 */
import type { NodeTouch } from '@engine/touch';
import type { PageController, UIButton, UILoader, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { ItemId } from '@/game/common/vocabulary';
import { tellAboutReward } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import type { GardenShopGoodsInfo } from '@/models/garden/older-garden/garden-shop-goods-info';

/** `BuyCtrl`: there is a price, and it can be paid. */
const PRICED = 0;
/** `LimitCtrl`: a line stands below the name. */
const TWO_LINES = 1;

/** Something for the garden. */
export class UIGardenShopItem extends UIBaseSubView {
  @uiChild('icon') private icon!: UILoader;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbNums') private lbNums!: UIText;
  @uiChild('lbOwned') private lbOwned!: UIText;
  @uiChild('QualityCtrl') private qualityCtrl!: PageController;
  @uiChild('BuyCtrl') private buyCtrl!: PageController;
  @uiChild('LimitCtrl') private limitCtrl!: PageController;
  @uiChild({ name: 'btnBuy', tells: 'buy_goods' }) private btnBuy!: UIButton;
  /**
   * Unset until the first onShow, since a cell can be built before it has goods.
   */
  private goods!: GardenShopGoodsInfo;

  override onConstruct() {
    super.onConstruct();
    // Belongs to the building of the cell and not to onShow, which runs again whenever the cell is
    // filled.
    this.on('tap', this.onTap, this);
  }

  override onShow(goods: GardenShopGoodsInfo) {
    this.goods = goods;
    const { id, nums } = goods.rewards;
    this.icon.url = Utils.getItemIconById(id);
    this.lbName.text = Utils.getItemNameById(id);
    this.lbNums.text = `x${nums}`;
    // Counted at this moment only; a later change of the bag shows once the list is refreshed.
    this.lbOwned.fill({ nums: Utils.getItemNums(id) });
    // Qualities count from 1 and pages from 0: quality 3 turns to page 2.
    this.qualityCtrl.page = Utils.getItemQualityById(id) - 1;
    this.buyCtrl.page = PRICED;
    this.limitCtrl.page = TWO_LINES;
    this.btnBuy.icon = Utils.getItemMiniIconById(ItemId.GARDEN_CURRENCY);
    // The controller lets no goods without a conf onto the list, so the price is there.
    this.btnBuy.title = `x${goods.conf!.Price}`;
  }

  private onTap(_cell: this, touch: NodeTouch) {
    touch.stop();
    // Read at the time of the tap, so a cell that has been filled anew tells about its present
    // goods.
    tellAboutReward(this.goods.rewards);
  }
}
