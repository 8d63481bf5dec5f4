/*
 * Registers the hiring windows: what arguments each takes and which controller and view belong to
 * it. The controllers are imported at once, while the views come through dynamic imports and load
 * when their function is called.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIStaffHrController } from './ui-staff-hr-controller';
import { UIStaffNewController } from './ui-staff-new-controller';
import { UIStaffQualityDetailsController } from './ui-staff-quality-details-controller';
import { UIStaffResumeController } from './ui-staff-resume-controller';
import { UIStaffResumeDetailsController } from './ui-staff-resume-details-controller';

/**
 * Merged into the manager's own interface. Where arguments exist, they are read off the
 * controller's onShow, so changing that signature also changes what callers have to pass.
 */
declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.STAFF_RESUME]: [];
    [UIName.STAFF_RESUME_DETAILS]: Parameters<UIStaffResumeDetailsController['onShow']>;
    [UIName.STAFF_NEW]: Parameters<UIStaffNewController['onShow']>;
    [UIName.STAFF_HR_LVL]: [];
    [UIName.STAFF_QUALITY_DETAILS]: [];
  }
}

/**
 * Each entry holds the controller class first and the loader of its window second; code that reads
 * the pair depends on this order.
 */
export default {
  [UIName.STAFF_RESUME]: [
    UIStaffResumeController,
    async () => (await import('./ui-staff-resume-window')).UIStaffResumeWindow,
  ],
  [UIName.STAFF_RESUME_DETAILS]: [
    UIStaffResumeDetailsController,
    async () => (await import('./ui-staff-resume-details-window')).UIStaffResumeDetailsWindow,
  ],
  [UIName.STAFF_NEW]: [UIStaffNewController, async () => (await import('./ui-staff-new-window')).UIStaffNewWindow],
  [UIName.STAFF_HR_LVL]: [UIStaffHrController, async () => (await import('./ui-staff-hr-window')).UIStaffHrWindow],
  [UIName.STAFF_QUALITY_DETAILS]: [
    UIStaffQualityDetailsController,
    async () => (await import('./ui-staff-quality-details-window')).UIStaffQualityDetailsWindow,
  ],
};
