/*
 * Registers the two preview windows with their controllers and the argument types taken from
 * `onShow`.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIStaffPreviewController } from './ui-staff-preview-controller';
import { UIStaffSimplePreviewController } from './ui-staff-simple-preview-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.STAFF_PREVIEW]: Parameters<UIStaffPreviewController['onShow']>;
    [UIName.STAFF_SIMPLE_PREWIEW]: Parameters<UIStaffSimplePreviewController['onShow']>;
  }
}

/**
 * Each entry is a controller and a function that imports the view's module when called, so the
 * views are not loaded with this table.
 */
export default {
  [UIName.STAFF_PREVIEW]: [
    UIStaffPreviewController,
    async () => (await import('./ui-staff-preview-window')).UIStaffPreviewWindow,
  ],
  [UIName.STAFF_SIMPLE_PREWIEW]: [
    UIStaffSimplePreviewController,
    async () => (await import('./ui-staff-simple-preview-window')).UIStaffSimplePreviewWindow,
  ],
};
