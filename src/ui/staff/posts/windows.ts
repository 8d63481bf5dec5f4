import { UIName } from '@/game/common/vocabulary';
import { UIStaffMainController } from './ui-staff-main-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.STAFF]: Parameters<UIStaffMainController['onShow']>;
  }
}

export default {
  [UIName.STAFF]: [UIStaffMainController, async () => (await import('./ui-staff-main-window')).UIStaffMainWindow],
};
