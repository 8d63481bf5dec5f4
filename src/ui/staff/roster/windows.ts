/*
 * Registers the roster, which opens without arguments, with its controller and a function that
 * imports the window class when called.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIStaffRosterController } from './ui-staff-roster-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.STAFF_ROSTER]: [];
  }
}

export default {
  [UIName.STAFF_ROSTER]: [
    UIStaffRosterController,
    async () => (await import('./ui-staff-roster-window')).UIStaffRosterWindow,
  ],
};
