import { UIViewModel } from '@/framework/ui/ui-view-model';
import { GameConfigUtil } from '@/game/common/game-config';
import type { PerformThemeData } from '@/models/stage/perform-theme-data';

/** The theme of the day, and what it brings to those who suit it. */
export class UIPerformHelpController extends UIViewModel {
  /** Percent. */
  actorMatchAddition = '0';
  programMatchAddition = '0';
  // The window reads the numbers when the theme arrives: the theme stands last.
  themeData: PerformThemeData | null = null;

  override onShow(theme: PerformThemeData | null) {
    this.actorMatchAddition = percent(GameConfigUtil.performActorMatchAdditional);
    this.programMatchAddition = percent(GameConfigUtil.performProgramMatchAdditional);
    this.themeData = theme;
  }

  override onClose() {
    this.themeData = null;
  }
}

const percent = (tenThousandths: number) => String(Math.floor(tenThousandths / 100));
