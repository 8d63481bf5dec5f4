/*
 * Asks the server for the performance list, then hands the day's theme to the window. Closing
 * drops the theme and always goes on to the stage screen, even if no theme ever arrived.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { UIName } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { PerformModel } from '@/models/stage/perform-model';
import type { PerformThemeData } from '@/models/stage/perform-theme-data';

const PRESENTED = 1;

/** A new day, a new theme. The stage follows. */
export class UIPerformDailyOpeningController extends UIViewModel {
  themeData: PerformThemeData | null = null;

  override async onShow() {
    const isTold = await NetRequest.getInstance().reqPerformListV3(PRESENTED);
    // The view may have closed during the request; setting the theme then would bring back what
    // onClose had cleared.
    if (isTold && this.view) this.themeData = this.getSystem(PerformModel).dailyTheme;
  }

  override onClose() {
    this.themeData = null;
    void Zorv.uiManager.show(UIName.PERFORM);
  }
}
