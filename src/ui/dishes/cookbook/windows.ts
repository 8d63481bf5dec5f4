/*
 * Ties two window names to a controller and a loader for the window class. The controllers come
 * with this module, while a window's code is imported when its loader is called. The declared
 * arguments follow onShow, so changing its parameters changes them too.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIDishController } from './ui-dish-controller';
import { UIMysteryDishPreViewController } from './ui-mystery-dish-pre-view-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.DISH]: Parameters<UIDishController['onShow']>;
    [UIName.DISH_MYSTERY_PREVIEW]: Parameters<UIMysteryDishPreViewController['onShow']>;
  }
}

export default {
  [UIName.DISH]: [UIDishController, async () => (await import('./ui-dish-window')).UIDishWindow],
  [UIName.DISH_MYSTERY_PREVIEW]: [
    UIMysteryDishPreViewController,
    async () => (await import('./ui-mystery-dish-pre-view-window')).UIMysteryDishPreViewWindow,
  ],
};
