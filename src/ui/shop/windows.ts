/*
 * Registers the quick shop window with its controller, types its arguments from onShow, and
 * imports the window's code on demand.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIQuickShopController } from './ui-quick-shop-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.QUICK_SHOP]: Parameters<UIQuickShopController['onShow']>;
  }
}

export default {
  [UIName.QUICK_SHOP]: [UIQuickShopController, async () => (await import('./ui-quick-shop-window')).UIQuickShopWindow],
};
