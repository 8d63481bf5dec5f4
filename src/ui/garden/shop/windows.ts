/*
 * Registers the garden shop, which takes no arguments, with its controller and a loader that
 * imports the window class when called.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIGardenShopController } from './ui-garden-shop-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.GARDEN_SHOP]: [];
  }
}

export default {
  [UIName.GARDEN_SHOP]: [
    UIGardenShopController,
    async () => (await import('./ui-garden-shop-window')).UIGardenShopWindow,
  ],
};
