/*
 * Turns a reward into the page number of the frame around it, with a rule for each kind that has
 * frames of its own. A kind without a rule gives 0, as does a missing type.
 */
import { Configs } from '@/game/common/configs';
import { RewardsTypeItem } from '@/game/common/vocabulary';
import { frameQuality } from '@/game/items/frame-quality';
import type { RewardRecord } from '@/game/items/reward-record';
import { Utils } from '@/game/items/utils';

/**
 * A missing quality and quality 0 both give page 0; the others start from 3.
 */
const frameOf = (quality = 0) => (quality ? 3 + frameQuality(quality) : 0);

const frames: Partial<Record<RewardsTypeItem, (id: number) => number>> = {
  // Ranks count from 1 and pages from 0: rank 3 gives page 2, and a dish without a rank gives 0.
  [RewardsTypeItem.DISH]: (id) => (Configs.get('Cookbook', id)?.Rank ?? 1) - 1,
  [RewardsTypeItem.SKIN]: (id) => frameOf(Configs.get('EmployeeSkin', id)?.Quality),
  [RewardsTypeItem.STAFF]: (id) => frameOf(Configs.get('Staff', id)?.ShowQuality),
  [RewardsTypeItem.PET_SKIN]: (id) => (Configs.get('PetSkin', id)?.Quality ?? 1) - 1,
  [RewardsTypeItem.DINER]: () => 3,
};

/** The page of the frame around a reward; 0 for plain items. */
export const frameOfReward = ({ id, rewardType }: RewardRecord) => frames[rewardType!]?.(id) ?? 0;

/** Plain items keep to the quieter frames. */
const BEST_PLAIN_FRAME = 3;

/**
 * Quality 3 gives page 2, quality 6 is held at 3, and quality 0 would give -1 but is raised to 0.
 */
export const plainFrameOf = ({ id }: RewardRecord) =>
  Math.max(0, Math.min(BEST_PLAIN_FRAME, Utils.getItemQualityById(id) - 1));
