/*
 * Swaps a prize for a plain reward when the player owns it already, and hands it back as the same
 * object otherwise; only furniture and skins are checked, so other kinds pass through unchanged.
 */
import { GameSystem } from '@/framework/game-system';
import { RewardsTypeItem } from '@/game/common/vocabulary';
import { plainRewardOf, type RewardRecord } from '@/game/items/reward-record';
import { IN_PLACE_OF_DOUBLE } from '@/models/events/in-place-of-double';
import { FurnitureModel } from '@/models/furniture/furniture-model';
import { StaffModel } from '@/models/staff/staff-model';
import { StaffSkinState } from '@/models/staff/staff-skin-data';

/** The prize as this player will get it: nobody gets clothes or furniture twice. */
export function prizeNow(prize: RewardRecord): RewardRecord {
  return isOwned(prize) ? plainRewardOf(IN_PLACE_OF_DOUBLE) : prize;
}

function isOwned({ id, nums, rewardType }: RewardRecord) {
  if (rewardType === RewardsTypeItem.FURNITURE)
    return Zorv.modelManager.getModel(FurnitureModel)!.isPurchased(id, nums);
  if (rewardType !== RewardsTypeItem.SKIN) return false;
  const outfits = GameSystem.get(StaffModel)
    .getStaffs()
    .flatMap(({ skins }) => skins);
  // A skin listed with state None does not count as owned; one staff member who has it is enough.
  return outfits.some((outfit) => outfit.id === id && outfit.state !== StaffSkinState.None);
}
