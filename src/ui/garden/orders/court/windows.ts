/*
 * Pairs the names of the court's windows with their controllers and with loaders that import the
 * window code on demand.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIGardenCourtOrderController } from './ui-garden-court-order-controller';
import { UIGardenCourtOrderPreviewController } from './ui-garden-court-order-preview-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.COURT_ORDER]: [];
    /**
     * Taken from the controller's `onShow`, so a change to its parameters reaches the callers'
     * types too.
     */
    [UIName.COURT_ORDER_PREVIEW]: Parameters<UIGardenCourtOrderPreviewController['onShow']>;
  }
}

export default {
  [UIName.COURT_ORDER]: [
    UIGardenCourtOrderController,
    async () => (await import('./ui-garden-court-order-window')).UIGardenCourtOrderWindow,
  ],
  [UIName.COURT_ORDER_PREVIEW]: [
    UIGardenCourtOrderPreviewController,
    async () => (await import('./ui-garden-court-order-preview-window')).UIGardenCourtOrderPreviewWindow,
  ],
};
