/*
 * Registers the shop under its window name; the window's own module is loaded only when the
 * function is called.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIShopController } from './ui-shop-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.SHOP]: Parameters<UIShopController['onShow']>;
  }
}

export default {
  [UIName.SHOP]: [UIShopController, async () => (await import('./ui-shop-window')).UIShopWindow],
};
