import { Configs } from '@/game/common/configs';
import type { RewardRecord } from '@/game/items/reward-record';
import { countedRewardOf } from '@/game/items/reward-record';

export enum StageState {
  AHEAD = 0,
  READY = 1,
  TAKEN = 2,
}

export interface FavourLadder {
  max: number;
  /** Favour that each stage needs, and what it brings. */
  thresholds: readonly number[];
  rewards: readonly (readonly RewardRecord[])[];
}

/** The four stages of a level of favour; null if there is no such level. */
export function ladderOf(level: number): FavourLadder | null {
  const row = Configs.get('GardenV2CourtOrderGift', level);
  if (!row) return null;
  const gifts = [row.ExpAGift, row.ExpBGift, row.ExpCGift, row.ExpDGift];
  return {
    max: row.ExpMax,
    thresholds: [row.ExpA, row.ExpB, row.ExpC, row.ExpD],
    rewards: gifts.map((gift) => gift.map(countedRewardOf)),
  };
}
