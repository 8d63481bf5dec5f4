/*
 * Registers the three inspiration windows, pairing each name with its controller and a loader for
 * its view, and gives the window manager the types of their arguments.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIDishInspirationController } from './ui-dish-inspiration-controller';
import { UIDishInspirationUpgradeController } from './ui-dish-inspiration-upgrade-controller';
import { UIDishQuickReturnsController } from './ui-dish-quick-returns-controller';

/**
 * Merged into the manager's interface and derived from onShow, so changing a controller's onShow
 * parameters changes these argument types with it.
 */
declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.DISH_INSPIRATION]: Parameters<UIDishInspirationController['onShow']>;
    [UIName.DISH_INSPIRATION_UPGRADE]: Parameters<UIDishInspirationUpgradeController['onShow']>;
    [UIName.DISH_INSPIRATION_QUICKRETURNS]: Parameters<UIDishQuickReturnsController['onShow']>;
  }
}

/**
 * Controllers are imported at once, but each view module only when its loader is called.
 */
export default {
  [UIName.DISH_INSPIRATION]: [
    UIDishInspirationController,
    async () => (await import('./ui-dish-inspiration-window')).UIDishInspirationWindow,
  ],
  [UIName.DISH_INSPIRATION_UPGRADE]: [
    UIDishInspirationUpgradeController,
    async () => (await import('./ui-dish-inspiration-upgrade-window')).UIDishInspirationUpgradeWindow,
  ],
  [UIName.DISH_INSPIRATION_QUICKRETURNS]: [
    UIDishQuickReturnsController,
    async () => (await import('./ui-dish-quick-returns-window')).UIDishQuickReturnsWindow,
  ],
};
