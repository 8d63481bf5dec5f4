/*
 * Maps the names of the details and of the finished upgrade to their controllers and to loaders
 * that import the window classes on demand, and takes the declared arguments from the controllers'
 * onShow, so that both stay in step.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIDishDetailsController } from './ui-dish-details-controller';
import { UIDishUpgradeFinishController } from './ui-dish-upgrade-finish-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.DISH_DETAILS]: Parameters<UIDishDetailsController['onShow']>;
    [UIName.DISH_UPGRADE_FINISH]: Parameters<UIDishUpgradeFinishController['onShow']>;
  }
}

export default {
  [UIName.DISH_DETAILS]: [
    UIDishDetailsController,
    async () => (await import('./ui-dish-details-window')).UIDishDetailsWindow,
  ],
  [UIName.DISH_UPGRADE_FINISH]: [
    UIDishUpgradeFinishController,
    async () => (await import('./ui-dish-upgrade-finish-window')).UIDishUpgradeFinishWindow,
  ],
};
