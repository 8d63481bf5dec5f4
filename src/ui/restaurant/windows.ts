/*
 * Registers the two restaurant windows by name, each with its controller and a loader for its
 * window class. The controllers are imported at once, the window classes only when their loader
 * runs.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIRestaurantDetailsController } from './ui-restaurant-details-controller';
import { UIRestaurantUpgradeController } from './ui-restaurant-upgrade-controller';

/**
 * The empty tuples declare that both windows are opened without arguments.
 */
declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.RESTAURANT_DETAILS]: [];
    [UIName.RESTAURANT_UPGRADE]: [];
  }
}

export default {
  [UIName.RESTAURANT_DETAILS]: [
    UIRestaurantDetailsController,
    async () => (await import('./ui-restaurant-details-window')).UIRestaurantDetailsWindow,
  ],
  [UIName.RESTAURANT_UPGRADE]: [
    UIRestaurantUpgradeController,
    async () => (await import('./ui-restaurant-upgrade-window')).UIRestaurantUpgradeWindow,
  ],
};
