/*
 * Lists the windows of the stage for the window manager. The interface tells the compiler which
 * arguments each window name takes, and the default export pairs the name with a controller class
 * and a loader for its window class. A new window needs an entry in both, under the same name.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIPerformController } from './ui-perform-controller';
import { UIPerformDailyOpeningController } from './ui-perform-daily-opening-controller';
import { UIPerformEndOfShowController } from './ui-perform-end-of-show-controller';
import { UIPerformHelpController } from './ui-perform-help-controller';
import { UIPerformInstructionsController } from './ui-perform-instructions-controller';
import { UIPerformLotteryController } from './ui-perform-lottery-controller';
import { UIPerformProgramListController } from './ui-perform-program-list-controller';
import { UIProgramDetailController } from './ui-program-detail-controller';
import { UIProgramUpgradeController } from './ui-program-upgrade-controller';
import { UIProgramUpgradeUpController } from './ui-program-upgrade-up-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    /**
     * An empty tuple means that the window is opened by its name alone.
     */
    [UIName.PERFORM]: [];
    [UIName.PERFORM_DAILY_OPENING]: [];
    [UIName.PERFORM_END_OF_SHOW]: [];
    [UIName.PERFORM_HELP]: Parameters<UIPerformHelpController['onShow']>;
    [UIName.PERFORM_INSTRUCTIONS]: Parameters<UIPerformInstructionsController['onShow']>;
    [UIName.PERFORM_LOTTERY]: [];
    /**
     * Taken from onShow, so that a changed signature shows up at the callers as a type error.
     * Optional parameters stay optional: a program alone opens the details for upgrading, a
     * program with actor and slot for choosing.
     */
    [UIName.PERFORM_PROGRAM_DETAILS]: Parameters<UIProgramDetailController['onShow']>;
    [UIName.PERFORM_PROGRAM_LIST]: Parameters<UIPerformProgramListController['onShow']>;
    [UIName.PERFORM_PROGRAM_UPGRADE]: Parameters<UIProgramUpgradeController['onShow']>;
    /**
     * The upgrade passes just the program here, and isNew falls back to false.
     */
    [UIName.PERFORM_PROGRAM_UPGRADE_UP]: Parameters<UIProgramUpgradeUpController['onShow']>;
  }
}

/**
 * Controllers are imported above and load together with this module. Each window class sits behind
 * a dynamic import that runs when its function is called; a static import of a window would load
 * it at once as well.
 */
export default {
  [UIName.PERFORM]: [UIPerformController, async () => (await import('./ui-perform-window')).UIPerformWindow],
  [UIName.PERFORM_DAILY_OPENING]: [
    UIPerformDailyOpeningController,
    async () => (await import('./ui-perform-daily-opening-window')).UIPerformDailyOpeningWindow,
  ],
  [UIName.PERFORM_END_OF_SHOW]: [
    UIPerformEndOfShowController,
    async () => (await import('./ui-perform-end-of-show-window')).UIPerformEndOfShowWindow,
  ],
  [UIName.PERFORM_HELP]: [
    UIPerformHelpController,
    async () => (await import('./ui-perform-help-window')).UIPerformHelpWindow,
  ],
  [UIName.PERFORM_INSTRUCTIONS]: [
    UIPerformInstructionsController,
    async () => (await import('./ui-perform-instructions-window')).UIPerformInstructionsWindow,
  ],
  [UIName.PERFORM_LOTTERY]: [
    UIPerformLotteryController,
    async () => (await import('./ui-perform-lottery-window')).UIPerformLotteryWindow,
  ],
  [UIName.PERFORM_PROGRAM_DETAILS]: [
    UIProgramDetailController,
    async () => (await import('./ui-program-detail-window')).UIProgramDetailWindow,
  ],
  [UIName.PERFORM_PROGRAM_LIST]: [
    UIPerformProgramListController,
    async () => (await import('./ui-perform-program-list-window')).UIPerformProgramListWindow,
  ],
  [UIName.PERFORM_PROGRAM_UPGRADE]: [
    UIProgramUpgradeController,
    async () => (await import('./ui-program-upgrade-window')).UIProgramUpgradeWindow,
  ],
  [UIName.PERFORM_PROGRAM_UPGRADE_UP]: [
    UIProgramUpgradeUpController,
    async () => (await import('./ui-program-upgrade-up-window')).UIProgramUpgradeUpWindow,
  ],
};
