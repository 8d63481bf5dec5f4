/*
 * Registers the staff, replacement and upgrade windows, pairing each name with its controller and
 * a loader for its view.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIStaffMainController } from './ui-staff-main-controller';
import { UIStaffReplaceController } from './ui-staff-replace-controller';
import { UIStaffUpgradeController } from './ui-staff-upgrade-controller';

/**
 * Deriving the arguments from `onShow` makes a changed signature surface as a type error at the
 * callers.
 */
declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.STAFF]: Parameters<UIStaffMainController['onShow']>;
    [UIName.STAFF_REPLACE]: Parameters<UIStaffReplaceController['onShow']>;
    [UIName.STAFF_UPGRADE]: Parameters<UIStaffUpgradeController['onShow']>;
  }
}

/**
 * The views are imported inside the functions, so this table does not load their modules until a
 * loader is called.
 */
export default {
  [UIName.STAFF]: [UIStaffMainController, async () => (await import('./ui-staff-main-window')).UIStaffMainWindow],
  [UIName.STAFF_REPLACE]: [
    UIStaffReplaceController,
    async () => (await import('./ui-staff-replace-window')).UIStaffReplaceWindow,
  ],
  [UIName.STAFF_UPGRADE]: [
    UIStaffUpgradeController,
    async () => (await import('./ui-staff-upgrade-window')).UIStaffUpgradeWindow,
  ],
};
