import { GameSystem } from '@/framework/game-system';
import { UIName } from '@/game/common/vocabulary';
import { PerformModel } from '@/models/stage/perform-model';

/** The stage, unless its shows are over and want to be collected, or a new day has a theme to present. */
export function openStage() {
  const stage = GameSystem.get(PerformModel);
  if (stage.isPerformEnd()) return Zorv.uiManager.show(UIName.PERFORM_END_OF_SHOW);
  return Zorv.uiManager.show(stage.isPopupThemePage ? UIName.PERFORM_DAILY_OPENING : UIName.PERFORM);
}
