/*
 * Registers the growing window with its controller: the arguments for opening it are typed after
 * the controller's onShow, and the window class is imported only when its loader function is
 * called.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIGardenGrowingController } from './ui-garden-growing-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.GARDEN_GROWING]: Parameters<UIGardenGrowingController['onShow']>;
  }
}

export default {
  [UIName.GARDEN_GROWING]: [
    UIGardenGrowingController,
    async () => (await import('./ui-garden-growing-window')).UIGardenGrowingWindow,
  ],
};
