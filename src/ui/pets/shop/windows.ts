/*
 * Registers the pet shop, which opens without arguments and imports its window class on demand.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIPetShopController } from './ui-pet-shop-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.PET_SHOP]: [];
  }
}

export default {
  [UIName.PET_SHOP]: [UIPetShopController, async () => (await import('./ui-pet-shop-window')).UIPetShopWindow],
};
