/*
 * Ties the restaurant screen, opened without arguments, to its controller, and loads the window's
 * code on demand.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIRestaurantController } from './ui-restaurant-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.RESTAURANT]: [];
  }
}

export default {
  [UIName.RESTAURANT]: [
    UIRestaurantController,
    async () => (await import('./ui-restaurant-window')).UIRestaurantWindow,
  ],
};
