/*
 * Fills the card of one phone order and answers taps on its flowers and rewards. `onShow` keeps
 * the order and sets up the whole card from it, including a countdown that reports when the time
 * is up. Delivering is left to the controller, which the confirm button notifies. What a tap on a
 * flower opens depends on whether the bag holds enough of it and on where more can be found.
 */
import type { NodeTouch } from '@engine/touch';
import type { PageController, UIButton, UIList, UILoader, UIPanel, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { ItemGetWayId } from '@/game/common/vocabulary';
import { showReward, tellAboutReward } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import type { GardenOrderInfo } from '@/models/garden/orders/garden-order-info';
import type { StickFlowerConditionInfo } from '@/models/garden/orders/stick-flower-condition-info';
import { showMoreOf } from '@/services/show-more-of';
import { TweenUtil } from '@/services/tween-util';
import { sources } from '@/ui/garden/growing-room/materials';
import { showWanted, WantedState } from '@/ui/garden/orders/wanted-flowers';
import { JumpUtil } from '@/ui/jump-util';

const KINDS_IN_WAREHOUSE = 'Warehouse.jump.2';
/** More flowers take the room of whoever has ordered them. */
const FLOWERS_BESIDE_GUEST = 2;

/** One order: the flowers, what they bring, and how long the guest waits. */
export class UIGardenOrderItem extends UIBaseSubView {
  @uiChild('LevelCtrl') private levelCtrl!: PageController;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('lbTime') private lbTime!: UIText;
  @uiChild('customerIcon') private customerIcon!: UILoader;
  @uiChild({
    name: 'list',
    onRender: () => showFlower,
    onClick: () => tellOfFlower,
  })
  private list!: UIList<StickFlowerConditionInfo>;
  @uiChild({ name: 'btnReward1', onClick: (card: UIGardenOrderItem) => card.tellOfReward(0) })
  private btnReward1!: UIButton;
  @uiChild({ name: 'btnReward2', onClick: (card: UIGardenOrderItem) => card.tellOfReward(1) })
  private btnReward2!: UIButton;
  @uiChild({ name: 'btnReward3', onClick: (card: UIGardenOrderItem) => card.tellOfReward(2) })
  private btnReward3!: UIButton;
  @uiChild({ name: 'btnConfirm', tells: 'confirm' }) btnConfirm!: UIButton;
  /**
   * Set by `onShow`, which therefore has to run before the rewards are drawn or tapped.
   */
  private order!: GardenOrderInfo;

  override onShow(order: GardenOrderInfo) {
    this.order = order;
    // Quality 1 is page 0 and quality 3 is page 2; a missing quality counts as 1, and 0 is kept
    // from giving page -1.
    this.levelCtrl.page = Math.max(0, (order.conf?.OrderQuality ?? 1) - 1);
    this.stateCtrl.page = order.canGetRewards() ? 0 : 1;
    // The controller answers 'expired' by loading the orders again, one load at a time even if
    // several cards run out together.
    TweenUtil.guiCountdown(this.lbTime, order.getLeftTime(), () => this.notify('expired'));
    const flowers = order.getFlowerCondition();
    this.list.items = flowers;
    this.customerIcon.url = Utils.iconOf(order.customer?.Icon);
    // With two flowers the guest is still shown; with three the picture is hidden.
    this.customerIcon.visible = flowers.length <= FLOWERS_BESIDE_GUEST;
    this.showRewards();
  }

  private showRewards() {
    const { rewards } = this.order;
    for (const [index, button] of [this.btnReward1, this.btnReward2, this.btnReward3].entries()) {
      const reward = rewards[index];
      // An order with fewer than three rewards leaves the remaining buttons hidden, so
      // `tellOfReward` isn't asked for one that doesn't exist.
      button.visible = reward !== undefined;
      if (reward) showReward(reward, button);
    }
  }

  private tellOfReward(index: number) {
    // Looks the reward up at the time of the tap, so a card that has been given another order
    // tells about the right one.
    return (_button: UIButton, touch: NodeTouch) => {
      touch.stop();
      tellAboutReward(this.order.rewards[index]!);
    };
  }
}

/** Shows a flower and how many the bag holds, whatever other flowers need. */
function showFlower(flower: StickFlowerConditionInfo, cell: UIPanel) {
  const held = Utils.getItemNums(flower.id);
  showWanted(cell, flower, held, held >= flower.nums ? WantedState.ENOUGH : WantedState.SHORT);
}

/** Shows what is missing: where to get more of it, or where its seeds are sold. */
function tellOfFlower(flower: StickFlowerConditionInfo, _cell: UIPanel, touch: NodeTouch) {
  touch.stop();
  playClick();
  const { id, nums, rewards } = flower;
  // The cases are tried in turn: enough in the bag, then for sale, then a known source, and last
  // the general offer. A flower that is for sale never gets as far as its other sources.
  if (Utils.checkItemEnough(id, nums)) void Utils.showItemDetails(rewards);
  else if (flower.isForSale()) JumpUtil.jump(KINDS_IN_WAREHOUSE);
  else if (flower.flowerConf || sources[id])
    void Utils.showItemGetWay(sources[id] ?? ItemGetWayId.FLOWER_NOT_ENOUGH, id);
  else showMoreOf(id);
}
