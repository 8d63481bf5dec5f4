import { UIViewModel } from '@/framework/ui/ui-view-model';
import { AdConfigId } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { RestaurantModel } from '@/models/restaurant/restaurant-model';
import { RichRewardsModel } from '@/models/rich-guest/rich-rewards-model';
import { AdsUtility } from '@/services/ads-utility';
import { oneAtATime } from '@/services/one-at-a-time';

/** A rich guest offers coins for a video. After a refusal, the guest returns with a larger offer. */
export class UIRichRewardController extends UIViewModel {
  numberOfRewards = 0;
  /** How much more the next gift brings. */
  nextBonus = 0;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'getReward', handler: () => this.once(() => this.accept()) },
      { eventType: 'reject', handler: () => this.once(() => this.reject()) },
    ];
  }

  override onShow() {
    const guest = Zorv.modelManager.getModel(RichRewardsModel)!;
    const { adCoins } = Zorv.modelManager.getModel(RestaurantModel)!;
    const [current, next] = [guest.getCurrentRewardsById(), guest.getNextRewardsById()];
    // Computes in the same order as the server: any other would round differently.
    const base = current ? Math.floor((current.rate / 100) * guest.getRejectBonus() * adCoins) : 0;
    this.numberOfRewards = Math.floor((base * (100 + guest.giftCoinBonus)) / 100);
    this.nextBonus = current && next ? Math.floor(((next.rate - current.rate) * adCoins) / 100) : 0;
  }

  private async accept() {
    const { view } = this;
    const costType = await AdsUtility.watch({ reportName: 'ADGiftGiving', adsId: AdConfigId.RICH_REWARD });
    if (!costType) return;
    this.closeUI(view);
    const reply = await NetRequest.getInstance().reqRichReward(costType);
    // If the answer was lost, the guest may be gone: asks again, so that no video is watched for nothing.
    if (!reply) void NetRequest.getInstance().reqGetRichInfo();
    else if (reply.rewardItem) void Utils.showItemRewards(reply.rewardItem);
  }

  private async reject() {
    const { view } = this;
    await NetRequest.getInstance().reqRichReject();
    this.closeUI(view);
  }
}
