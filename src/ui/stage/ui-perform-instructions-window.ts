/*
 * Shows a single translated text, whose key the opener hands over through the controller.
 */
import type { UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import { UIPerformInstructionsController } from './ui-perform-instructions-controller';

export class UIPerformInstructionsWindow extends UIBaseWindow {
  @uiChild('n5.lbContent') private lbContent!: UIText;

  protected override _assetConfig = { pkgName: 'UIPerform', resName: 'Instructions' };

  @bindable(UIPerformInstructionsController, 'str')
  protected showRules({ str }: UIPerformInstructionsController) {
    // An empty key, the default when the opener gives none, is not looked up and leaves the text
    // as it was.
    if (str) this.lbContent.text = I18n.t(str);
  }
}
