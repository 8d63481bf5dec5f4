import { UIName } from '@/game/common/vocabulary';
import { UIDailyTaskController } from './ui-daily-task-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.DAILY_TASK]: Parameters<UIDailyTaskController['onShow']>;
  }
}

export default {
  [UIName.DAILY_TASK]: [UIDailyTaskController, async () => (await import('./ui-daily-task-window')).UIDailyTaskWindow],
};
