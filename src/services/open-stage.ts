import { GameSystem } from '@/framework/game-system';
import { UIName } from '@/game/common/vocabulary';
import { PerformModel } from '@/models/stage/perform-model';
import { openWindow } from './open-window';

/** The stage, unless its shows are over and want to be collected, or a new day has a theme to present. */
export function openStage() {
  const stage = GameSystem.get(PerformModel);
  if (stage.isPerformEnd()) return openWindow(UIName.PERFORM_END_OF_SHOW);
  return openWindow(stage.isPopupThemePage ? UIName.PERFORM_DAILY_OPENING : UIName.PERFORM);
}
