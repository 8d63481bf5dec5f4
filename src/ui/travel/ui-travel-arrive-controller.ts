/*
 * Takes the rewards from the travel model for display and claims them when the window sends
 * 'get_rewards'. The window hands over showPostcard with that event, so the controller can wait
 * for the picture before it closes the view and shows the rewards.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import { ItemType } from '@/game/common/vocabulary';
import type { RewardRecord } from '@/game/items/reward-record';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { TravelModel } from '@/models/travel/travel-model';
import { oneAtATime } from '@/services/one-at-a-time';

/** Resolves once the one with that picture has arrived. */
type ShowPostcard = (icon: string) => Promise<void>;

/** Home again, with presents. */
export class UITravelArriveController extends UIViewModel {
  rewards: readonly RewardRecord[] = [];
  private once = oneAtATime();

  override listNotificationInterests() {
    return [{ eventType: 'get_rewards', handler: this.onBtnGetClicked }];
  }

  override onShow() {
    this.rewards = Zorv.modelManager.getModel(TravelModel)!.rewards ?? [];
  }

  override onClose() {
    // A fresh guard, so that a claim still pending from this opening does not hold up the next.
    this.once = oneAtATime();
  }

  private onBtnGetClicked(showPostcard: ShowPostcard) {
    void this.once(() => this.collect(showPostcard));
  }

  /** A postcard is seen arriving before the player gets everything. */
  private async collect(showPostcard: ShowPostcard) {
    // Taken before the waiting starts, so that the view closed later is the one in which the
    // player tapped.
    const { view } = this;
    const reply = await NetRequest.getInstance().reqTravelReward();
    const info = reply?.rewardChangeInfo;
    // Without a reply the window stays open and the player can claim again.
    if (!info) return;
    const postcard = info.rewards
      ?.map(({ id }) => Configs.get('Item', id))
      .find((item) => item?.Type === ItemType.POSTCARD);
    if (postcard) await showPostcard(postcard.Icon);
    this.closeUI(view);
    void Utils.showRewards(info);
  }
}
