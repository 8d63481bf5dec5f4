/*
 * Links the names of the surf windows with what is needed to open them: the arguments that show
 * accepts, for the type checker, and the pair of controller and window loader, for the running
 * program. A new window here needs an entry in both places.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIGameInstructionsController } from './ui-game-instructions-controller';
import { UIMingamePromptController } from './ui-mingame-prompt-controller';
import { UIMingameSummerController } from './ui-mingame-summer-controller';
import { UISummerEndOfGameController } from './ui-summer-end-of-game-controller';
import { UISummerGiftController } from './ui-summer-gift-controller';
import { UISummerMingameRankController } from './ui-summer-mingame-rank-controller';

/**
 * Merges into the interface of the window manager's module and leaves nothing at run time. As the
 * arguments are taken from each controller's onShow, a change to its parameters reaches the
 * callers of show as type errors.
 */
declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.MINGAME_SUMMER]: Parameters<UIMingameSummerController['onShow']>;
    [UIName.MINGAME_PROMPT]: Parameters<UIMingamePromptController['onShow']>;
    [UIName.SUMMER_END_OF_GAME]: Parameters<UISummerEndOfGameController['onShow']>;
    /**
     * An empty tuple: this window is opened by its name alone.
     */
    [UIName.SUMMER_GAME_INSTRUCTIONS]: [];
    [UIName.SUMMER_GIFT]: Parameters<UISummerGiftController['onShow']>;
    [UIName.MINGAME_RANK_SUMMER]: Parameters<UISummerMingameRankController['onShow']>;
  }
}

/**
 * The controllers are imported with this module, while a window's code is loaded when its function
 * is called. A static import of a window class here would undo that.
 */
export default {
  [UIName.MINGAME_SUMMER]: [
    UIMingameSummerController,
    async () => (await import('./ui-mingame-summer-window')).UIMingameSummerWindow,
  ],
  [UIName.MINGAME_PROMPT]: [
    UIMingamePromptController,
    async () => (await import('./ui-mingame-prompt-window')).UIMingamePromptWindow,
  ],
  [UIName.SUMMER_END_OF_GAME]: [
    UISummerEndOfGameController,
    async () => (await import('./ui-summer-end-of-game-window')).UISummerEndOfGameWindow,
  ],
  [UIName.SUMMER_GAME_INSTRUCTIONS]: [
    UIGameInstructionsController,
    async () => (await import('./ui-game-instructions-window')).UIGameInstructionsWindow,
  ],
  [UIName.SUMMER_GIFT]: [
    UISummerGiftController,
    async () => (await import('./ui-summer-gift-window')).UISummerGiftWindow,
  ],
  [UIName.MINGAME_RANK_SUMMER]: [
    UISummerMingameRankController,
    async () => (await import('./ui-summer-mingame-rank-window')).UISummerMingameRankWindow,
  ],
};
