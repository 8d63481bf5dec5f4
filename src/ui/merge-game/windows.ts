/*
 * Ties two window names to their controllers and to loaders that import the window classes on
 * demand, so their code loads when it is needed. The type declaration takes the details window's
 * arguments from its controller's `onShow`.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIMixGamDetailsController } from './ui-mix-gam-details-controller';
import { UIMixGameController } from './ui-mix-game-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.MIX_GAME]: [];
    [UIName.MIX_GAM_DETAILS]: Parameters<UIMixGamDetailsController['onShow']>;
  }
}

export default {
  [UIName.MIX_GAME]: [UIMixGameController, async () => (await import('./ui-mix-game-window')).UIMixGameWindow],
  [UIName.MIX_GAM_DETAILS]: [
    UIMixGamDetailsController,
    async () => (await import('./ui-mix-gam-details-window')).UIMixGamDetailsWindow,
  ],
};
