import { ItemId, RewardsTypeItem } from '@/game/common/vocabulary';

const GEMS = 100;
const GEMS_FOR_PEOPLE = 300;

/** What comes in place of a reward that the player has already and can have only once. */
export const inPlaceOfDouble = (kind?: RewardsTypeItem) =>
  [RewardsTypeItem.ITEM, ItemId.GEM, kind === RewardsTypeItem.STAFF ? GEMS_FOR_PEOPLE : GEMS] as const;
