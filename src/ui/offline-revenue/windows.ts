/*
 * Pairs the name of the offline revenue window, opened without arguments, with its controller and
 * a view imported on demand.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIOfflineRevenueController } from './ui-offline-revenue-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.OFFLINE_REVENUE]: [];
  }
}

export default {
  [UIName.OFFLINE_REVENUE]: [
    UIOfflineRevenueController,
    async () => (await import('./ui-offline-revenue-window')).UIOfflineRevenueWindow,
  ],
};
