import { UIViewModel } from '@/framework/ui/ui-view-model';
import { AdConfigId } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { RestaurantModel } from '@/models/restaurant/restaurant-model';
import { RichRewardsModel } from '@/models/rich-guest/rich-rewards-model';
import { AdsUtility } from '@/services/ads-utility';
import { oneAtATime } from '@/services/one-at-a-time';

/** A rich guest offers coins for a video. Turned away, he comes back with a larger offer. */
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
    // In this order, as the server does: other ones round differently.
    const base = current ? Math.floor((current.rate / 100) * guest.getRejectBonus() * adCoins) : 0;
    this.numberOfRewards = Math.floor((base * (100 + guest.giftCoinBonus)) / 100);
    this.nextBonus = current && next ? Math.floor(((next.rate - current.rate) * adCoins) / 100) : 0;
  }

  private async accept() {
    const costType = await AdsUtility.watch({ reportName: 'ADGiftGiving', adsId: AdConfigId.RICH_REWARD });
    if (!costType) return;
    this.closeUI();
    const reply = await NetRequest.getInstance().reqRichReward(costType);
    // Whether he still waits is not known then: nobody is to watch a video for nothing.
    if (!reply) void NetRequest.getInstance().reqGetRichInfo();
    else if (reply.rewardItem) void Utils.showItemRewards(reply.rewardItem);
  }

  private async reject() {
    await NetRequest.getInstance().reqRichReject();
    this.closeUI();
  }
}
