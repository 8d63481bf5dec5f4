import { BaseModel } from '@/framework/base-model';
import { notify } from '@/framework/ui/binding-markers';
import { NetHttpApi, RedDotNames, RewardsTypeItem } from '@/game/common/vocabulary';
import type { RewardRecord } from '@/game/items/reward-record';
import type { Answer, ReplyHandlers } from '@/game/net/api';
import { NetRequest } from '@/game/net/net-request';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';

export enum TravelStatus {
  /** The player is at home. */
  NONE = 0,
  TRAVELING = 1,
  /** Back, with rewards. */
  ARRIVE = 2,
}

const SECONDS_UNTIL_INFO = 0.5;
const SECONDS_UNTIL_RETRY = 30;

/** The trip that the player is on. */
export class TravelModel extends BaseModel {
  @notify() status = TravelStatus.NONE;
  /** Seconds until the arrival. */
  @notify() leftTime = 0;
  /** Id in the table `Travel`. */
  @notify() destination = 0;
  /** What the trip brings. */
  rewards: RewardRecord[] | null = null;
  /** On the device's clock. */
  private _arrivesAt = 0;

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: () => Zorv.timerManager.scheduleOnce(this.askForInfo, SECONDS_UNTIL_INFO, this),
    [NetHttpApi.TRAVEL_GET_INFO]: (reply) => {
      this.stopAsking();
      this.destination = reply.destination;
      this.rewards = rewardsOf(reply);
      this.update(reply.status, reply.leftTime);
    },
    [NetHttpApi.TRAVEL_START]: ({ destination, leftTime }) => {
      this.destination = destination;
      this.update(TravelStatus.TRAVELING, leftTime);
    },
    [NetHttpApi.TRAVEL_SPEED_UP]: (reply) => {
      this.rewards = rewardsOf(reply);
      this.update(reply.status, reply.leftTime);
    },
    [NetHttpApi.TRAVEL_REWARD]: ({ status }) => {
      this.rewards = null;
      this.update(status, this.leftTime);
      // It may have brought the card that a reward of the journal was waiting for.
      void NetRequest.getInstance().reqGetRedDots();
    },
  };

  override onDestroy() {
    super.onDestroy();
    this.stopAsking();
    Zorv.timerManager.unschedule(this.countDown, this);
  }

  private update(status: TravelStatus, leftTime: number) {
    this.status = status;
    this.leftTime = leftTime;
    this._arrivesAt = Zorv.timeSync.now() + leftTime;
    if (leftTime <= 0) Zorv.timerManager.unschedule(this.countDown, this);
    else if (!Zorv.timerManager.checkExists(this.countDown, this)) Zorv.timerManager.schedule(this.countDown, 1, this);
    RedDotManager.getInstance().setStatus(RedDotNames.TRAVEL, status === TravelStatus.ARRIVE);
  }

  /** The trip goes on while the phone shows something else. A question that fails is asked again after a while. */
  private countDown() {
    this.leftTime = Math.max(0, Math.min(this.leftTime - 1, this._arrivesAt - Zorv.timeSync.now()));
    if (this.leftTime > 0) return;
    Zorv.timerManager.unschedule(this.countDown, this);
    this.askForInfo();
    Zorv.timerManager.schedule(this.askForInfo, SECONDS_UNTIL_RETRY, this);
  }

  private askForInfo() {
    void NetRequest.getInstance().reqGetTravelInfo();
  }

  private stopAsking() {
    Zorv.timerManager.unschedule(this.askForInfo, this);
  }
}

function rewardsOf({ rewardItems = [], rewardItemsWithType = [] }: Answer<NetHttpApi.TRAVEL_SPEED_UP>) {
  const items = rewardItems.map(({ id, nums }) => ({ id, nums, rewardType: RewardsTypeItem.ITEM }));
  const others = rewardItemsWithType.map(({ id, nums, type }) => ({ id, nums, rewardType: type }));
  return items.length + others.length ? [...items, ...others] : null;
}
