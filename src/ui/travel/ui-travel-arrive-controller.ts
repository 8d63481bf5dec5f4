import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import { ItemType } from '@/game/common/vocabulary';
import type { RewardRecord } from '@/game/items/reward-record';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { TravelModel } from '@/models/travel/travel-model';
import { oneAtATime } from '@/services/one-at-a-time';

/** Home again, with presents. */
export class UITravelArriveController extends UIViewModel {
  rewards: readonly RewardRecord[] = [];
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [{ eventType: 'get_rewards', handler: this.onBtnGetClicked }];
  }

  override onShow() {
    this.rewards = Zorv.modelManager.getModel(TravelModel)!.rewards ?? [];
  }

  /** A postcard is seen arriving before the player gets everything. */
  private async onBtnGetClicked(showPostcard: (onDone: () => void) => void) {
    const reply = await this.once(() => NetRequest.getInstance().reqTravelReward());
    const info = reply?.rewardChangeInfo;
    if (!info) return;
    const finish = () => {
      this.closeUI();
      void Utils.showRewards(info);
    };
    if (info.rewards?.some(isPostcard)) showPostcard(finish);
    else finish();
  }
}

const isPostcard = ({ id }: RewardRecord) => Configs.get('Item', id)?.Type === ItemType.POSTCARD;
