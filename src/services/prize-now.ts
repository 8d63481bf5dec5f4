/*
 * Exchanges a prize that would be of no use to this player just before he gets it. Tickets are
 * looked at first, then what he may own already; whatever neither check catches is returned as the
 * same record.
 */
import { GameSystem } from '@/framework/game-system';
import { player } from '@/game/common/player';
import { ItemId, RewardsTypeItem } from '@/game/common/vocabulary';
import { inPlaceOfDouble, inPlaceOfTickets } from '@/game/items/in-place-of-double';
import { plainRewardOf, type RewardRecord } from '@/game/items/reward-record';
import { FurnitureModel } from '@/models/furniture/furniture-model';
import { StaffModel } from '@/models/staff/staff-model';

/** The prize as this player will get it: nobody gets people, clothes or furniture twice, or tickets that a card makes useless. */
export function prizeNow(prize: RewardRecord): RewardRecord {
  const isTicket = prize.rewardType === RewardsTypeItem.ITEM && prize.id === ItemId.AD_FREE;
  if (isTicket && player.rewardedVideos.hasCard()) return plainRewardOf(inPlaceOfTickets(prize.nums));
  // A type without an entry in OWNS, or a prize without a type, counts as not owned. The
  // replacement depends on the type alone, not on the number.
  return OWNS[prize.rewardType!]?.(prize) ? plainRewardOf(inPlaceOfDouble(prize.rewardType)) : prize;
}

const OWNS: Partial<Record<RewardsTypeItem, (prize: RewardRecord) => boolean>> = {
  [RewardsTypeItem.FURNITURE]: ({ id, nums }) => Zorv.modelManager.getModel(FurnitureModel)!.isPurchased(id, nums),
  [RewardsTypeItem.SKIN]: ({ id }) => GameSystem.get(StaffModel).hasOutfit(id),
  // Staff he has count as a double only if they are special; someone he does not have gives false.
  [RewardsTypeItem.STAFF]: ({ id }) => GameSystem.get(StaffModel).getStaffById(id)?.isSpecialStaff() ?? false,
};
