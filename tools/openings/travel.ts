import { ItemId, UIName } from '@/game/common/vocabulary';
import { TravelModel } from '@/models/travel/travel-model';
import type { Openings } from '../windows';

const A_POSTCARD = 72001;

/** What a trip brings, seen before the truck is back. */
function home(): [] {
  Zorv.modelManager.getModel(TravelModel)!.rewards = [
    { id: ItemId.LOVE_COIN, nums: 14 },
    { id: ItemId.INSPIRATION, nums: 30 },
    { id: A_POSTCARD, nums: 1 },
  ];
  return [];
}

export default { [UIName.TRAVEL_ARRIVE]: home } satisfies Openings;
