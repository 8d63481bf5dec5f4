/*
 * Lists the three windows of this folder, each with its controller and a loader for its view.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIStaffDetailsController } from './ui-staff-details-controller';
import { UIStaffTrainingController } from './ui-staff-training-controller';
import { UIStaffUpgradeSuccessController } from './ui-staff-upgrade-success-controller';

/**
 * Takes the argument types from each `onShow`, so changing a signature there also changes what
 * callers must pass.
 */
declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.STAFF_DETAILS]: Parameters<UIStaffDetailsController['onShow']>;
    [UIName.STAFF_TRAINING]: Parameters<UIStaffTrainingController['onShow']>;
    [UIName.STAFF_UPGRADE_SUCCESS]: Parameters<UIStaffUpgradeSuccessController['onShow']>;
  }
}

/**
 * The controllers are imported at once, the views only when their loader is called.
 */
export default {
  [UIName.STAFF_DETAILS]: [
    UIStaffDetailsController,
    async () => (await import('./ui-staff-details-window')).UIStaffDetailsWindow,
  ],
  [UIName.STAFF_TRAINING]: [
    UIStaffTrainingController,
    async () => (await import('./ui-staff-training-window')).UIStaffTrainingWindow,
  ],
  [UIName.STAFF_UPGRADE_SUCCESS]: [
    UIStaffUpgradeSuccessController,
    async () => (await import('./ui-staff-upgrade-success-window')).UIStaffUpgradeSuccessWindow,
  ],
};
