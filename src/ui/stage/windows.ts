import { UIName } from '@/game/common/vocabulary';
import { UIPerformController } from './ui-perform-controller';
import { UIPerformProgramListController } from './ui-perform-program-list-controller';
import { UIProgramDetailController } from './ui-program-detail-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.PERFORM]: [];
    [UIName.PERFORM_PROGRAM_LIST]: Parameters<UIPerformProgramListController['onShow']>;
    [UIName.PERFORM_PROGRAM_DETAILS]: Parameters<UIProgramDetailController['onShow']>;
  }
}

export default {
  [UIName.PERFORM]: [UIPerformController, async () => (await import('./ui-perform-window')).UIPerformWindow],
  [UIName.PERFORM_PROGRAM_LIST]: [
    UIPerformProgramListController,
    async () => (await import('./ui-perform-program-list-window')).UIPerformProgramListWindow,
  ],
  [UIName.PERFORM_PROGRAM_DETAILS]: [
    UIProgramDetailController,
    async () => (await import('./ui-program-detail-window')).UIProgramDetailWindow,
  ],
};
