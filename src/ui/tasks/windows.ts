/*
 * Ties the two task windows to their controllers, loads the code of each window on demand, and
 * declares what each accepts when shown: nothing, or an optional kind of task.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIDailyTaskController } from './ui-daily-task-controller';
import { UITaskController } from './ui-task-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.TASK]: [];
    [UIName.DAILY_TASK]: Parameters<UIDailyTaskController['onShow']>;
  }
}

export default {
  [UIName.TASK]: [UITaskController, async () => (await import('./ui-task-window')).UITaskWindow],
  [UIName.DAILY_TASK]: [UIDailyTaskController, async () => (await import('./ui-daily-task-window')).UIDailyTaskWindow],
};
