/*
 * Registers the two promotion windows, each with its controller class and a function that imports
 * the window class when called, so the views are not loaded along with this table.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIStaffPromotionController } from './ui-staff-promotion-controller';
import { UIStaffQualityUpgradeController } from './ui-staff-quality-upgrade-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    /**
     * Taken from onShow itself, so the declared arguments follow any change to its parameters.
     */
    [UIName.STAFF_PROMOTION]: Parameters<UIStaffPromotionController['onShow']>;
    [UIName.STAFF_QUALITY_UPGRADE]: Parameters<UIStaffQualityUpgradeController['onShow']>;
  }
}

export default {
  [UIName.STAFF_PROMOTION]: [
    UIStaffPromotionController,
    async () => (await import('./ui-staff-promotion-window')).UIStaffPromotionWindow,
  ],
  [UIName.STAFF_QUALITY_UPGRADE]: [
    UIStaffQualityUpgradeController,
    async () => (await import('./ui-staff-quality-upgrade-window')).UIStaffQualityUpgradeWindow,
  ],
};
