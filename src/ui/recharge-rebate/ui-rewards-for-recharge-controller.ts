/*
 * Feeds the window with two tracks, rewards for money spent and steps for ads watched, and claims
 * what the player taps. Showing it clears the old state, then asks the server for both lists side
 * by side. The recharge rows come straight from the reply in load, while ad steps and balances
 * arrive through the watched models. A claim waits for the server, then shows the rewards and
 * works out the red dot again.
 */
import { bridgeable } from '@/framework/ui/binding-markers';
import { UIManager } from '@/framework/ui/ui-manager';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { ItemId, QuickShopType, RedDotNames, RewardsTypeItem, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { BagModel } from '@/models/bag/bag-model';
import { AdsTaskStatus, type ShopAdsTaskInfo } from '@/models/shop/shop-ads-task-info';
import { ShopModel } from '@/models/shop/shop-model';
import { RewardsForRechargeInfo } from '@/models/time-limit-gift/rewards-for-recharge-info';
import { oneAtATime } from '@/services/one-at-a-time';
import { PromptUtil } from '@/services/prompt-util';

/**
 * Differs from 0, which would tell the window that the event is over before the server has
 * answered.
 */
const UNKNOWN = -1;

/** Thanks for money that was spent, while the event lasts, and for videos that were ever watched. */
export class UIRewardsForRechargeController extends UIViewModel {
  numberOfCoins = 0;
  numberOfGems = 0;
  totalNumberOfAds = 0;
  adsTaskList: readonly ShopAdsTaskInfo[] = [];
  rechargeRebateList: readonly RewardsForRechargeInfo[] = [];
  /** Seconds until the event ends; 0: it is over. */
  leftTime = UNKNOWN;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'get', handler: this.onGetClicked },
      { eventType: 'ended', handler: this.load },
      { eventType: 'ads_rewards', handler: this.onStepClicked },
      { eventType: 'coins', handler: () => PromptUtil.showQuickShop(QuickShopType.COIN) },
      { eventType: 'gems', handler: () => PromptUtil.showQuickShop(QuickShopType.GEM) },
    ];
  }

  override async onShow() {
    this.leftTime = UNKNOWN;
    this.adsTaskList = [];
    this.rechargeRebateList = [];
    this.watch(Zorv.modelManager.getModel(ShopModel), Zorv.modelManager.getModel(BagModel));
    this.on(UIManager.EVENT_CLOSE, this.onWindowClosed, this);
    await Promise.all([this.load(), NetRequest.getInstance().reqShopAdTaskList()]);
  }

  override onClose() {
    this.unwatchAll();
  }

  @bridgeable(BagModel, 'items')
  protected onBridgeableItems(bag: BagModel) {
    this.numberOfCoins = bag.getItemNumsById(ItemId.COIN);
    this.numberOfGems = bag.getItemNumsById(ItemId.GEM);
  }

  @bridgeable(ShopModel, 'totalNumberOfAds')
  protected onBridgeableTotalNumberOfAds({ totalNumberOfAds }: ShopModel) {
    this.totalNumberOfAds = totalNumberOfAds;
  }

  @bridgeable(ShopModel, 'adsTaskList')
  protected onBridgeableAdsTaskList({ adsTaskList }: ShopModel) {
    // Spreading the values gives a new array, so the sort leaves the model's own order alone.
    this.adsTaskList = [...adsTaskList.values()].sort((a, b) => a.config.Num - b.config.Num);
  }

  /** What was spent there counts here, too. */
  private onWindowClosed(name: string) {
    if (name === UIName.QUICK_SHOP) void this.load();
  }

  private async load() {
    const reply = await NetRequest.getInstance().reqGetRechargeRebateTaskPage();
    // Without a reply the former rows and time stay.
    if (!reply) return;
    // Both times come from the server, so the device clock plays no part. A deadline of 1000 read
    // at 1300 gives 0, not -300, which the window would not take for the end.
    const leftTime = Math.max(0, reply.deadline - reply.curTime);
    const tasks = reply.taskList.map((task) => {
      const info = new RewardsForRechargeInfo(task);
      info.setRewards(reply.taskIdAndRewardsMap[task.id]?.items);
      if (!leftTime) info.end();
      return info;
    });
    this.rechargeRebateList = tasks.sort((a, b) => a.id - b.id);
    this.leftTime = leftTime;
  }

  private async onGetClicked(task: RewardsForRechargeInfo) {
    if (!task.isFinished()) return;
    const reply = await this.once(() => NetRequest.getInstance().reqDrawRechargeRebateTaskReward(task.id), task);
    // A null answer loads the page anew; any other empty answer ends here with nothing changed.
    if (reply === null) void this.load();
    if (!reply) return;
    const { rebateTaskInfo, rewardChangeInfo } = reply;
    // Looked up by id because load may have replaced the list while the claim was under way; the
    // tapped object could then be an old one.
    this.rechargeRebateList.find(({ id }) => id === rebateTaskInfo.id)?.update(rebateTaskInfo);
    // update works on the entry in place, so it takes a new array for the field itself to change.
    this.rechargeRebateList = [...this.rechargeRebateList];
    void Utils.showRewards(rewardChangeInfo);
    this.updateRedDot();
  }

  /** The beginning of the track is no step. */
  private async onStepClicked(step: ShopAdsTaskInfo | null) {
    if (!step) return;
    if (step.status !== AdsTaskStatus.CLAIMABLE) {
      void Utils.showItemDetails({ ...step.rewards, rewardType: RewardsTypeItem.ITEM });
      return;
    }
    const reply = await this.once(() => NetRequest.getInstance().reqShopAdTaskRewards(step.id), step);
    if (reply === null) void NetRequest.getInstance().reqShopAdTaskList();
    if (!reply) return;
    void Utils.showRewards(reply.rewardChangeInfo);
    this.updateRedDot();
  }

  private updateRedDot() {
    // One dot stands for both tracks: after the last recharge claim it stays lit while an ad step
    // is claimable.
    const isDue =
      this.rechargeRebateList.some((task) => task.isFinished()) ||
      this.adsTaskList.some(({ status }) => status === AdsTaskStatus.CLAIMABLE);
    RedDotManager.getInstance().setStatus(RedDotNames.REWARDS_FOR_RECHARGE, isDue);
  }
}
