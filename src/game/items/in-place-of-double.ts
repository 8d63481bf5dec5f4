import { ItemId, RewardsTypeItem } from '@/game/common/vocabulary';

const GEMS = 100;
const GEMS_FOR_PEOPLE = 300;

/** What comes in place of a reward that the player has already and can have only once. */
export const inPlaceOfDouble = (kind?: RewardsTypeItem) =>
  [RewardsTypeItem.ITEM, ItemId.GEM, kind === RewardsTypeItem.STAFF ? GEMS_FOR_PEOPLE : GEMS] as const;

/** What a spin of the wheel costs once there are no more videos for it. */
const GEMS_FOR_A_TICKET = 20;

/** What comes in place of tickets for whoever has a card that spares all videos. */
export const inPlaceOfTickets = (nums = 1) => [RewardsTypeItem.ITEM, ItemId.GEM, nums * GEMS_FOR_A_TICKET] as const;
