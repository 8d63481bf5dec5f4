/*
 * Shows one order of the court in full: the item, the rewards and the flowers it asks for. The
 * order is kept from onShow because a later tap on the item needs its row. The cells of both lists
 * are drawn and answered by plain functions below the class, which work from the list entry alone.
 * A tapped flower leads to the warehouse, to its details or to the ways of getting it.
 */
import type { NodeTouch } from '@engine/touch';
import {
  type PageController,
  setClass,
  type UIButton,
  type UIList,
  type UILoader,
  type UIPanel,
  type UISkeleton,
  type UIText,
} from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { textOf } from '@/game/common/text-of';
import { ItemGetWayId, UIName } from '@/game/common/vocabulary';
import type { RewardRecord } from '@/game/items/reward-record';
import { showReward, tellAboutReward } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import type { GardenCourtOrderInfo } from '@/models/garden/orders/garden-court-order-info';
import {
  givenFlowers,
  isEnough,
  shareFlowers,
  showWanted,
  type WantedFlower,
  WantedState,
} from '@/ui/garden/orders/wanted-flowers';

/** One order of the court: what it gives for which flowers. */
export class UIGardenCourtOrderDetails extends UIBaseSubView {
  @uiChild('QualityCtrl') private qualityCtrl!: PageController;
  @uiChild({ name: 'item', onClick: (panel: UIGardenCourtOrderDetails) => panel.onItemClicked })
  protected item!: UIButton;
  @uiChild('item.QualityCtrl') private itemQualityCtrl!: PageController;
  @uiChild('item.icon') private icon!: UILoader;
  @uiChild('item.rewardSpine') private rewardSpine!: UISkeleton;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild({ name: 'rewardList', onRender: () => showPrize, onClick: () => tellOfReward })
  private rewardList!: UIList<RewardRecord>;
  @uiChild({ name: 'flowerList', onRender: () => showFlower, onClick: () => tellOfFlower })
  private flowerList!: UIList<WantedFlower>;
  private order!: GardenCourtOrderInfo;

  override onShow(order: GardenCourtOrderInfo) {
    this.order = order;
    // Qualities count from 1 and pages from 0; an order without a level row is shown as quality 1.
    const quality = (order.levelConf?.OrderQuality ?? 1) - 1;
    this.qualityCtrl.page = quality;
    this.itemQualityCtrl.page = quality;
    this.icon.url = Utils.iconOf(order.itemConf?.Icon, 'Icons');
    this.lbName.text = textOf(order.itemConf?.Name);
    this.rewardSpine.setAnimation('idle_1', true);
    // Sorted as a copy, finest first, so that the order's own list of rewards keeps its sequence.
    this.rewardList.items = order.rewards.toSorted((a, b) => qualityOf(b) - qualityOf(a));
    const flowers = order.getGoodsCondition();
    // An order already handed in takes its amounts from givenFlowers, an open one from
    // shareFlowers; both give entries with a flower and the amount held, which the cell functions
    // rely on.
    this.flowerList.items = order.isCompleted ? givenFlowers(flowers) : shareFlowers(flowers);
  }

  private onItemClicked(_item: UIButton, touch: NodeTouch) {
    touch.stop();
    playClick();
    const { itemConf } = this.order;
    if (itemConf) void Utils.showItemDetails({ id: itemConf.ID, nums: itemConf.Quality });
  }
}

const qualityOf = ({ id }: RewardRecord) => Utils.getItemQualityById(id);

function showPrize(reward: RewardRecord, cell: UIPanel) {
  showReward(reward, cell);
  // Kept within pages 0 to 3: quality 2 gives page 1, quality 6 is held at 3 and quality 0 at 0.
  cell.controller('QualityCtrl')!.page = Math.min(3, Math.max(0, qualityOf(reward) - 1));
}

function tellOfReward(reward: RewardRecord, _cell: UIPanel, touch: NodeTouch) {
  touch.stop();
  tellAboutReward(reward);
}

function showFlower(wanted: WantedFlower, cell: UIPanel) {
  const { flower, held } = wanted;
  const state = isEnough(wanted) ? WantedState.ENOUGH : WantedState.SHORT;
  // The amount shown stops at what is asked for: 12 held of 5 wanted is shown as 5. A flower that
  // is for sale is marked UNKNOWN whatever is held, which matches the tap that leads to the
  // warehouse.
  showWanted(cell, flower, Math.min(held, flower.nums), flower.isForSale() ? WantedState.UNKNOWN : state);
}

/** Shows a flower that is missing: where to get more of it, or where its seeds are sold. */
function tellOfFlower(wanted: WantedFlower, _cell: UIPanel, touch: NodeTouch) {
  touch.stop();
  playClick();
  const { flower } = wanted;
  // Tested first, so a flower that is for sale leads to the warehouse even if there is enough of
  // it. The court window is closed for this, while the other two cases leave it open.
  if (flower.isForSale()) {
    void Zorv.uiManager.close(UIName.COURT_ORDER);
    void Zorv.uiManager.show(UIName.GARDEN_WAREHOUSE);
  } else if (isEnough(wanted)) void Utils.showItemDetails(flower.rewards);
  else void Utils.showItemGetWay(ItemGetWayId.FLOWER_NOT_ENOUGH, flower.id);
}

// Runs when this module is loaded and ties the class to the OrderDetails component, so the module
// has to be imported before that component is created.
setClass('ui://UIGarden/OrderDetails', UIGardenCourtOrderDetails);
