/*
 * Ties the name of each travel window to its controller class and to a loader for its view. The
 * controllers are imported at once, the views by a dynamic import when their loader runs.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIBeTravelingController } from './ui-be-traveling-controller';
import { UITravelArriveController } from './ui-travel-arrive-controller';
import { UITravelController } from './ui-travel-controller';
import { UITravelShopController } from './ui-travel-shop-controller';

/**
 * Merges these names into the interface of the window manager; the empty tuples declare that the
 * windows take no arguments.
 */
declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.TRAVEL]: [];
    [UIName.BE_TRAVELING]: [];
    [UIName.TRAVEL_ARRIVE]: [];
    [UIName.TRAVEL_SHOP]: [];
  }
}

export default {
  [UIName.TRAVEL]: [UITravelController, async () => (await import('./ui-travel-window')).UITravelWindow],
  [UIName.BE_TRAVELING]: [
    UIBeTravelingController,
    async () => (await import('./ui-be-traveling-window')).UIBeTravelingWindow,
  ],
  [UIName.TRAVEL_ARRIVE]: [
    UITravelArriveController,
    async () => (await import('./ui-travel-arrive-window')).UITravelArriveWindow,
  ],
  [UIName.TRAVEL_SHOP]: [
    UITravelShopController,
    async () => (await import('./ui-travel-shop-window')).UITravelShopWindow,
  ],
};
