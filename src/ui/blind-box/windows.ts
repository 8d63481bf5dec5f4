/*
 * Registers the three console windows: a name leads to its controller and to a function that
 * imports the window class when called, so the window code can load later than the controllers.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIGameConsoleController } from './ui-game-console-controller';
import { UIGameConsoleDetailsController } from './ui-game-console-details-controller';
import { UIGameConsoleRewardsController } from './ui-game-console-rewards-controller';

/**
 * Merged into the manager's interface to type the arguments by window; those of the rewards window
 * follow its controller's onShow.
 */
declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.GAME_CONSOLE]: [];
    [UIName.GAME_CONSOLE_DETAILS]: [];
    [UIName.GAME_CONSOLE_REWARDS]: Parameters<UIGameConsoleRewardsController['onShow']>;
  }
}

export default {
  [UIName.GAME_CONSOLE]: [
    UIGameConsoleController,
    async () => (await import('./ui-game-console-window')).UIGameConsoleWindow,
  ],
  [UIName.GAME_CONSOLE_DETAILS]: [
    UIGameConsoleDetailsController,
    async () => (await import('./ui-game-console-details-window')).UIGameConsoleDetailsWindow,
  ],
  [UIName.GAME_CONSOLE_REWARDS]: [
    UIGameConsoleRewardsController,
    async () => (await import('./ui-game-console-rewards-window')).UIGameConsoleRewardsWindow,
  ],
};
