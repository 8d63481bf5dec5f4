import { UIName } from '@/game/common/vocabulary';
import { UIStaffDetailsController } from './ui-staff-details-controller';
import { UIStaffTrainingController } from './ui-staff-training-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.STAFF_DETAILS]: Parameters<UIStaffDetailsController['onShow']>;
    [UIName.STAFF_TRAINING]: Parameters<UIStaffTrainingController['onShow']>;
  }
}

export default {
  [UIName.STAFF_DETAILS]: [
    UIStaffDetailsController,
    async () => (await import('./ui-staff-details-window')).UIStaffDetailsWindow,
  ],
  [UIName.STAFF_TRAINING]: [
    UIStaffTrainingController,
    async () => (await import('./ui-staff-training-window')).UIStaffTrainingWindow,
  ],
};
