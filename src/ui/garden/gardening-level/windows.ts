/*
 * Ties the gardening window's name to its view model, and imports the window's class only when the
 * loader is called.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIGardenWishController } from './ui-garden-wish-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.GARDEN_WISH]: Parameters<UIGardenWishController['onShow']>;
  }
}

export default {
  [UIName.GARDEN_WISH]: [
    UIGardenWishController,
    async () => (await import('./ui-garden-wish-window')).UIGardenWishWindow,
  ],
};
