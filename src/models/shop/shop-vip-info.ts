import { Configs } from '@/game/common/configs';
import type { Count, Vip } from '@/game/common/records';
import type { ShopVipRow } from '@/game/common/rows';
import { RewardsTypeItem, ShopVipIds } from '@/game/common/vocabulary';
import { calcAdCoins, checkTargetUnlock } from '@/game/items/bag-checks';
import { type RewardRecord, rewardOf } from '@/game/items/reward-record';
import { kept } from '@/models/kept';

const FOR_EVER = -1;

/** Where a card is offered. */
export enum VipShowType {
  SHOP = 1,
  PRIVILEGE = 2,
}

const samples: readonly ShopVipIds[] = [
  ShopVipIds.VIP_FREE_AD_AND_MIX_SAMPLE_CARD,
  ShopVipIds.VIP_GARDEN_FLOWER_SPEED_SAMPLE_CARD,
];

const privileges: readonly ShopVipIds[] = [
  ShopVipIds.VIP_DOUBLE_WEEKLY_CARD,
  ShopVipIds.VIP_MONTHLY_CARD,
  ShopVipIds.VIP_NEW_DOUBLE_WEEKLY_CARD,
  ShopVipIds.VIP_NEW_DOUBLE_WEEKLY_AD_COUNT_CARD,
  ShopVipIds.VIP_NEW_LONG_AD_CARD,
  ShopVipIds.VIP_NEW_MONTHLY_CARD,
];

/** A card that gives its owner something as long as it lasts. Times are server seconds. */
export class ShopVipInfo {
  /** 0: not owned; -1: for ever. */
  expireTime = 0;
  nextDayRewardTime = 0;
  /** The server sells it now. */
  isSell = false;
  /** What the day's reward brings on top of the table. */
  extraRewards: readonly Count[] = [];

  constructor(readonly config: ShopVipRow) {}

  get id() {
    return this.config.ID;
  }

  /** Seconds. 0 for a card that lasts for ever, too. */
  get leftTime() {
    return Math.max(0, this.expireTime - Zorv.timeSync.getServerTime());
  }

  /** Seconds. */
  get todayRewardLeftTime() {
    return Math.max(0, this.nextDayRewardTime - Zorv.timeSync.getServerTime());
  }

  @kept get rechargeCfg() {
    return Configs.get('Recharge', this.config.Recharge);
  }

  /** The lower price for owners of the card before it; null if there is none. */
  @kept get upgradeRechargeCfg() {
    const { PrefaceID, UpgradeRechargeID } = this.config;
    return PrefaceID > 0 ? Configs.get('Recharge', UpgradeRechargeID) : null;
  }

  get rewards() {
    return this.config.Rewards.map(rewardOf);
  }

  get dailyRewards(): RewardRecord[] {
    const { DayRewards, DayRewardsType: rewardType } = this.config;
    return DayRewards.map(([id, n]) => {
      const nums = rewardType === RewardsTypeItem.COIN ? calcAdCoins(n) : n;
      const extra = this.extraRewards.find((reward) => reward.id === id)?.nums ?? 0;
      return { id, nums: nums + extra, rewardType };
    });
  }

  get isPurchase() {
    return this.expireTime > 0 || this.expireTime === FOR_EVER;
  }

  get isDayRewardDue() {
    const isRunning = this.leftTime > 0 || this.expireTime === FOR_EVER;
    return isRunning && this.todayRewardLeftTime <= 0 && this.config.DayRewards.length > 0;
  }

  /** A taste of a card. */
  get isSample() {
    return samples.includes(this.id);
  }

  get isShow() {
    const isKnown = Boolean(this.config.IsSold) || this.isPurchase;
    return isKnown && this.id !== ShopVipIds.VIP_NEW_DOUBLE_WEEKLY_AD_COUNT_CARD;
  }

  get isUnlock() {
    return checkTargetUnlock(this.config.UnlockLevel);
  }

  getShowType() {
    return privileges.includes(this.id) ? VipShowType.PRIVILEGE : VipShowType.SHOP;
  }

  /** Without a record, the player does not own it. */
  update(owned: Vip['items'][string] | undefined, isSell: boolean, extraRewards: readonly Count[] = []) {
    this.expireTime = owned?.expireTime ?? 0;
    this.nextDayRewardTime = owned?.nextDayRewardTime ?? 0;
    this.isSell = isSell;
    this.extraRewards = extraRewards;
  }
}
