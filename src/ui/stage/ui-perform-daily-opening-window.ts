/*
 * Shows the theme of the day once the controller has it: its translated name, a fixed line of text
 * and its list of styles. The window keeps no state of its own and redraws when themeData changes.
 */
import type { UIList, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { I18n } from '@/game/common/i18n';
import type { ShowTitleRow } from '@/game/common/rows';
import { UIMomentWindow } from '@/game/widgets/ui-moment-window';
import { showStyles } from './show-program';
import { UIPerformDailyOpeningController } from './ui-perform-daily-opening-controller';

export class UIPerformDailyOpeningWindow extends UIMomentWindow {
  @uiChild('compTheme.lbTitle') private lbTitle!: UIText;
  @uiChild('compThemeDesc.lbText') private lbText!: UIText;
  @uiChild('styleList') private styleList!: UIList<ShowTitleRow>;

  protected override _assetConfig = { pkgName: 'UIPerform', resName: 'DailyOpening' };
  protected override _delayTime = 4.5;

  @bindable(UIPerformDailyOpeningController, 'themeData')
  protected showTheme({ themeData }: UIPerformDailyOpeningController) {
    // The theme is null until the reply comes and again after closing; the texts then simply stay
    // as they are.
    if (!themeData) return;
    this.lbTitle.text = I18n.t(themeData.baseCfg.ThemeName);
    this.lbText.text = I18n.t('ShowText09');
    showStyles(this.styleList, themeData.styleCfgs);
  }
}
