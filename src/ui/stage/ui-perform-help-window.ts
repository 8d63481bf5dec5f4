/*
 * Explains the theme that the opener passed to the controller: its name, its styles and the two
 * bonuses for a match. One binding on themeData redraws everything.
 */
import type { UIList, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import type { ShowTitleRow } from '@/game/common/rows';
import { showStyles } from './show-program';
import { UIPerformHelpController } from './ui-perform-help-controller';

export class UIPerformHelpWindow extends UIBaseWindow {
  @uiChild('lbTheme') private lbTheme!: UIText;
  @uiChild('compDetail.lbText') private lbText!: UIText;
  @uiChild('styleList') private styleList!: UIList<ShowTitleRow>;

  protected override _assetConfig = { pkgName: 'UIPerform', resName: 'Help' };

  @bindable(UIPerformHelpController, 'themeData')
  protected showTheme({ themeData, actorMatchAddition, programMatchAddition }: UIPerformHelpController) {
    // Null, whether passed by the opener or set on closing, leaves the old content alone.
    if (!themeData) return;
    this.lbTheme.text = I18n.t(themeData.baseCfg.ThemeName);
    // Both numbers come as strings of whole percents, rounded down: 1550 ten-thousandths arrive
    // here as '15'.
    this.lbText.fill({ num1: actorMatchAddition, num2: programMatchAddition });
    showStyles(this.styleList, themeData.styleCfgs);
  }
}
