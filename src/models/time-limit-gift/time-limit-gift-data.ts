import { Configs } from '@/game/common/configs';
import type { TimedGifts } from '@/game/common/records';
import { UIName } from '@/game/common/vocabulary';
import { countedRewardOf, flowerOf, type RewardRecord } from '@/game/items/reward-record';
import { kept } from '@/models/kept';

export enum TimeLimitGiftType {
  COMMON = 0,
  STAFF = 1,
  DISH = 2,
  DINER = 3,
  FURNITURE = 4,
  FLOWER = 5,
}

const windows: Partial<Record<TimeLimitGiftType, UIName>> = {
  [TimeLimitGiftType.COMMON]: UIName.TIME_LIMIT_GIFT,
  [TimeLimitGiftType.FLOWER]: UIName.FLOWER_TIME_LIMIT_GIFT,
};

/** A gift on sale for a limited time. Times are server seconds. */
export class TimeLimitGiftData {
  buyNum = 0;
  endTime = 0;
  /** 0: its window has never been opened. */
  lastOpenGiftTime = 0;
  triggerTime = 0;

  constructor(readonly id: number) {}

  @kept get config() {
    return Configs.get('TimeLimitedGift', this.id);
  }

  /** The price. */
  @kept get rechargeCfg() {
    return Configs.get('Recharge', this.config?.Recharge ?? 0);
  }

  /** Rewards as they are shown. */
  get rewards() {
    return (this.config?.Rewards ?? []).map(countedRewardOf);
  }

  /** Rewards as the table lists them. */
  get itemInfos(): RewardRecord[] {
    return (this.config?.Rewards ?? []).map(([rewardType, id, nums]) => ({ id, nums, rewardType }));
  }

  /** The flower that it is mainly about; null if it is about something else. */
  @kept get flowerCfg() {
    const [first] = this.itemInfos;
    return first ? flowerOf(first) : null;
  }

  /** The window that offers gifts of its kind. */
  get window() {
    return windows[this.config?.GiftType as TimeLimitGiftType] ?? UIName.SPECIAL_TIME_LIMIT_GIFT;
  }

  /** Seconds. */
  get leftTime() {
    return Math.max(0, this.endTime - Zorv.timeSync.getServerTime());
  }

  /** Whether it has not been opened yet. */
  get isOpen() {
    return this.lastOpenGiftTime === 0;
  }

  setLastOpenTime(time: number) {
    this.lastOpenGiftTime = time;
  }

  update({ buyNum, endTime, lastOpenGiftTime, triggerTime }: TimedGifts['itemMap'][string]) {
    Object.assign(this, { buyNum, endTime, lastOpenGiftTime, triggerTime });
  }
}
