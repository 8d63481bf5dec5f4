/*
 * Registers the pool and dismissal windows with their arguments and controllers, and loads each
 * view only when its function is called.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIStaffDismissalController } from './ui-staff-dismissal-controller';
import { UIStaffPoolsController } from './ui-staff-pools-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.STAFF_POOLS]: [];
    /**
     * Taken from onShow, so callers have to pass the list of employees.
     */
    [UIName.STAFF_DISMISSAL]: Parameters<UIStaffDismissalController['onShow']>;
  }
}

export default {
  [UIName.STAFF_POOLS]: [
    UIStaffPoolsController,
    async () => (await import('./ui-staff-pools-window')).UIStaffPoolsWindow,
  ],
  [UIName.STAFF_DISMISSAL]: [
    UIStaffDismissalController,
    async () => (await import('./ui-staff-dismissal-window')).UIStaffDismissalWindow,
  ],
};
