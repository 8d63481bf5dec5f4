/*
 * Registers the garden order window, which opens without arguments, and fetches its view code
 * through a dynamic import.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIGardenOrderController } from './ui-garden-order-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.GARDEN_ORDER]: [];
  }
}

export default {
  [UIName.GARDEN_ORDER]: [
    UIGardenOrderController,
    async () => (await import('./ui-garden-order-window')).UIGardenOrderWindow,
  ],
};
