/*
 * Registers a window as a pair of controller and lazily imported view, and types its show
 * arguments after the controller's own onShow.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIStaffWardrobeController } from './ui-staff-wardrobe-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.STAFF_WARDROBE]: Parameters<UIStaffWardrobeController['onShow']>;
  }
}

export default {
  [UIName.STAFF_WARDROBE]: [
    UIStaffWardrobeController,
    async () => (await import('./ui-staff-wardrobe-window')).UIStaffWardrobeWindow,
  ],
};
