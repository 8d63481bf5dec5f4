/*
 * Holds what the gardening window shows and carries out the rise to the next level. onShow reads
 * the levels and the experience from the models and starts to watch the bag; onClose ends the
 * watch and empties the list. A tap on the button arrives as a notification, and after a
 * successful request the same data are read once more.
 */
import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { FuncId, GuideKey, ItemGetWayId, ItemId } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { BagModel } from '@/models/bag/bag-model';
import { FuncModel } from '@/models/functions/func-model';
import type { WishingBottleInfo } from '@/models/garden/gardening-level/wishing-bottle-info';
import { WishingBottleModel } from '@/models/garden/gardening-level/wishing-bottle-model';
import { oneAtATime } from '@/services/one-at-a-time';
import { TutorialManager } from '@/services/tutorial-manager';

/** The levels of the gardener: what each brings, and the way to the next one. */
export class UIGardenWishController extends UIViewModel {
  currentGardeningLevel = 0;
  gardeningList: readonly WishingBottleInfo[] = [];
  currentGardeningValue = 0;
  /** The player has risen a moment ago. */
  upgradeSuccessTips = false;
  /**
   * Lets one request run at a time, so a double tap can't pay for two levels.
   */
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [{ eventType: 'upgrade_gardening', handler: this.GardeningleveUpClicked }];
  }

  override onShow() {
    // Cleared on each opening, or the window would celebrate a rise from the last time.
    this.upgradeSuccessTips = false;
    this.updataPageData();
    this.watch(Zorv.modelManager.getModel(BagModel));
  }

  override onClose() {
    this.unwatchAll();
    this.gardeningList = [];
  }

  /**
   * Follows the bag while the window is open, so experience gained meanwhile moves the bar.
   */
  @bridgeable(BagModel, 'items')
  protected onBridgeableItems() {
    this.currentGardeningValue = Utils.getItemNums(ItemId.GARDEN_VALUE);
  }

  /** The player's gardening level. */
  get currentLevel() {
    // Undefined while the list is empty, as it is after onClose; callers have to allow for that.
    return this.gardeningList.find((level) => level.isCurrentLevel());
  }

  private get model() {
    return this.getSystem(WishingBottleModel);
  }

  private updataPageData() {
    this.currentGardeningLevel = this.model.getCurrentGardeningLevel();
    this.gardeningList = this.model.getGardeningList();
    this.currentGardeningValue = Utils.getItemNums(ItemId.GARDEN_VALUE);
    this.model.getRedPoint();
  }

  /**
   * Checks from the cheapest to the last: a missing or highest level ends quietly, too little
   * experience opens the ways to get it, and then the model decides whether the level is unlocked.
   * Nothing changes before the server has answered.
   */
  private async GardeningleveUpClicked() {
    const level = this.currentLevel;
    if (!level?.conf || !level.nextconf) return;
    // The current level's own number is the price of leaving it, the same one that the window uses
    // as the end of its bar.
    if (!Utils.checkItemEnough(ItemId.GARDEN_VALUE, level.conf.GradenGrade)) {
      void Utils.showItemGetWay(ItemGetWayId.GARDEN_VALUE_NOT_ENOUGH);
      return;
    }
    if (!this.model.isUnlock()) return;
    const reply = await this.once(() => NetRequest.getInstance().reqGardenPlantUpgrade());
    // Without a reply, or with one that has no rewards, the window stays as it was.
    if (!reply?.rewardChangeInfo) return;
    // Comes before the flag: a new list makes the window hide its cheer, and the flag makes it
    // show.
    this.updataPageData();
    this.upgradeSuccessTips = true;
    // Waits for the rewards, so that the tutorial doesn't start on top of them.
    await Utils.showRewards(reply.rewardChangeInfo);
    if (this.getSystem(FuncModel).isUnlockFuncGarden(FuncId.COURT_ORDER)) {
      TutorialManager.getInstance().onTutorialStart(GuideKey.GARDEN_COURT_ORDER);
    }
  }
}
