/*
 * Pairs three window names with their controllers and view loaders, and gives each name the
 * arguments of its controller's onShow.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIDinerAndStaffDetailsController } from './ui-diner-and-staff-details-controller';
import { UIDinerController } from './ui-diner-controller';
import { UINewDinerController } from './ui-new-diner-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.DINER]: Parameters<UIDinerController['onShow']>;
    [UIName.DINER_AND_STAFF_DETAILS]: Parameters<UIDinerAndStaffDetailsController['onShow']>;
    [UIName.NEW_DINER]: Parameters<UINewDinerController['onShow']>;
  }
}

/**
 * The controllers are imported at once, but each view sits behind an import() in a function, so
 * loading this table does not load the views.
 */
export default {
  [UIName.DINER]: [UIDinerController, async () => (await import('./ui-diner-window')).UIDinerWindow],
  [UIName.DINER_AND_STAFF_DETAILS]: [
    UIDinerAndStaffDetailsController,
    async () => (await import('./ui-diner-and-staff-details-window')).UIDinerAndStaffDetailsWindow,
  ],
  [UIName.NEW_DINER]: [UINewDinerController, async () => (await import('./ui-new-diner-window')).UINewDinerWindow],
};
