import { Configs } from '@/game/common/configs';
import type { LoginGiftRow } from '@/game/common/rows';
import { FuncId } from '@/game/common/vocabulary';
import { countedRewardOf, type RewardRecord } from '@/game/items/reward-record';
import { kept } from '@/models/kept';

export enum GiftDayStatus {
  NotYet = 0,
  Claimable = 1,
  Claimed = 2,
}

/** The days by their number as text. */
export type GiftDayStates = Readonly<Record<string, GiftDayStatus>>;

export interface GiftDay {
  day: number;
  status: GiftDayStatus;
  /** Rewards as they are shown. */
  readonly rewards: RewardRecord[];
  /** Rewards as the table lists them. */
  itemInfos: RewardRecord[];
}

const DAYS = { 1: 'LoginGifts', 2: 'Day2', 3: 'Day3' } as const;

/** A gift that is bought once and brings something on three days. */
export class ThreeDayGiftInfo {
  /** 0: not bought. */
  firstBuyTime = 0;
  readonly giftRewardsList = new Map<number, GiftDay>();

  constructor(readonly config: LoginGiftRow) {}

  get id() {
    return this.config.Id;
  }

  /** The price. */
  @kept get rechargeCfg() {
    return Configs.get('Recharge', this.config.Recharge);
  }

  /** The gift is offered after this main task. */
  get taskId() {
    return Configs.get('FuncConfig', FuncId.THREE_DAY_GIFT)?.UnlockTask ?? 0;
  }

  isPurchased() {
    return this.firstBuyTime > 0;
  }

  /** The first day whose rewards can be taken; 0 if there is none. */
  getDay() {
    if (!this.isPurchased()) return 0;
    return this.days.find(({ status }) => status === GiftDayStatus.Claimable)?.day ?? 0;
  }

  isFinished() {
    return this.isAllReward();
  }

  isAllReward() {
    return this.isPurchased() && this.days.every(({ status }) => status === GiftDayStatus.Claimed);
  }

  getDayRewards(day: keyof typeof DAYS) {
    const tuples = this.config[DAYS[day]];
    return {
      /** Coins are worth more with every level. */
      get rewards() {
        return tuples.map(countedRewardOf);
      },
      itemInfos: tuples.map(([rewardType, id, nums]): RewardRecord => ({ rewardType, id, nums })),
    };
  }

  update(states: GiftDayStates, firstBuyTime: number) {
    this.firstBuyTime = firstBuyTime;
    for (const day of [1, 2, 3] as const) {
      const known = this.giftRewardsList.get(day);
      const status = states[day] ?? GiftDayStatus.NotYet;
      if (known) known.status = status;
      else this.giftRewardsList.set(day, Object.assign(this.getDayRewards(day), { day, status }));
    }
  }

  private get days() {
    return [...this.giftRewardsList.values()];
  }
}
