import { UIViewModel } from '@/framework/ui/ui-view-model';
import { GameUtil } from '@/game/channel/game-util';
import { UIName } from '@/game/common/vocabulary';

/** The end of a game that nobody plays: only a new start leads on. */
export class UISleepController extends UIViewModel {
  override listNotificationInterests() {
    return [{ eventType: 'restart', handler: GameUtil.restart }];
  }

  /** What still waits must not open while time stands still: its opening would never end. */
  override onShow() {
    Zorv.uiManager.clearWaiting();
    Zorv.uiManager.closeExclude([UIName.RESTAURANT, UIName.SLEEP]);
  }
}
