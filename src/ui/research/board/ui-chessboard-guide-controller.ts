import { UIViewModel } from '@/framework/ui/ui-view-model';

const READING_SECONDS = 3;

/** The rules of the board, or of the merge game. */
export class UIChessboardGuideController extends UIViewModel {
  gameType = 0;
  /** Seconds before they can be closed. */
  delayTime = READING_SECONDS;

  override onShow(isMergeGame = false, delayTime = 0) {
    this.gameType = isMergeGame ? 1 : 0;
    this.delayTime = delayTime || READING_SECONDS;
  }
}
