/*
 * Ties the daily sale's name to its controller and to a window class that is imported only when
 * needed.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIDailySaleController } from './ui-daily-sale-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.DAILY_SALE]: [];
  }
}

export default {
  [UIName.DAILY_SALE]: [UIDailySaleController, async () => (await import('./ui-daily-sale-window')).UIDailySaleWindow],
};
