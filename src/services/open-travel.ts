import { UIName } from '@/game/common/vocabulary';
import { TravelStatus } from '@/models/travel/travel-model';

const windows: Record<TravelStatus, UIName> = {
  [TravelStatus.NONE]: UIName.TRAVEL,
  [TravelStatus.TRAVELING]: UIName.BE_TRAVELING,
  [TravelStatus.ARRIVE]: UIName.TRAVEL_ARRIVE,
};

/** The window of the player's trip, as far as it is. */
export const openTravel = (status: TravelStatus) => Zorv.uiManager.show(windows[status]);
