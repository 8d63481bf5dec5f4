import { ItemId, RewardsTypeItem } from '@/game/common/vocabulary';

/** What an event gives in place of clothes or furniture that the player has from an earlier year. */
export const IN_PLACE_OF_DOUBLE = [RewardsTypeItem.ITEM, ItemId.GEM, 100] as const;
