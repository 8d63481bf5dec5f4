import { GameSystem } from '@/framework/game-system';
import { RewardsTypeItem } from '@/game/common/vocabulary';
import { inPlaceOfDouble } from '@/game/items/in-place-of-double';
import { plainRewardOf, type RewardRecord } from '@/game/items/reward-record';
import { FurnitureModel } from '@/models/furniture/furniture-model';
import { StaffModel } from '@/models/staff/staff-model';

/** The prize as this player will get it: nobody gets people, clothes or furniture twice. */
export function prizeNow(prize: RewardRecord): RewardRecord {
  return OWNS[prize.rewardType!]?.(prize) ? plainRewardOf(inPlaceOfDouble(prize.rewardType)) : prize;
}

const OWNS: Partial<Record<RewardsTypeItem, (prize: RewardRecord) => boolean>> = {
  [RewardsTypeItem.FURNITURE]: ({ id, nums }) => Zorv.modelManager.getModel(FurnitureModel)!.isPurchased(id, nums),
  [RewardsTypeItem.SKIN]: ({ id }) => GameSystem.get(StaffModel).hasOutfit(id),
  [RewardsTypeItem.STAFF]: ({ id }) => GameSystem.get(StaffModel).getStaffById(id)?.isSpecialStaff() ?? false,
};
