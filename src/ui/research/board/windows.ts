/*
 * Pairs both window names with their controller and a loader that imports the window when it is
 * called.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIChessboardGuideController } from './ui-chessboard-guide-controller';
import { UIResearchChessboardController } from './ui-research-chessboard-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.RESEARCH_CHESSBOARD]: [];
    /**
     * Taken from onShow, so the arguments follow its signature: an optional flag and an optional
     * number of seconds.
     */
    [UIName.RESEARCH_GUIDE]: Parameters<UIChessboardGuideController['onShow']>;
  }
}

export default {
  [UIName.RESEARCH_CHESSBOARD]: [
    UIResearchChessboardController,
    async () => (await import('./ui-research-chessboard-window')).UIResearchChessboardWindow,
  ],
  [UIName.RESEARCH_GUIDE]: [
    UIChessboardGuideController,
    async () => (await import('./ui-research-guide-window')).UIResearchGuideWindow,
  ],
};
