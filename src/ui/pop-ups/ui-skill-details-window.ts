/*
 * Shows one skill: the icon comes straight from the controller's skillIcon, name and description
 * from its skillData.
 */
import type { UILoader, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import { UISkillDetailsController } from './ui-skill-details-controller';

export class UISkillDetailsWindow extends UIBaseWindow {
  @bindable(UISkillDetailsController, 'skillIcon') @uiChild('icon.Icon') protected icon!: UILoader;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbDesc') private lbDesc!: UIText;

  protected override _assetConfig = { pkgName: 'UIPrompt', resName: 'SkillDetails' };

  @bindable(UISkillDetailsController, 'skillData')
  protected showSkill({ skillData }: UISkillDetailsController) {
    // Needs skillData, which is null until the controller's onShow. Name and Desc are keys for
    // I18n.t, not texts for the player.
    const { Name, Desc } = skillData!.baseCfg;
    this.lbName.text = I18n.t(Name);
    this.lbDesc.text = I18n.t(Desc);
  }
}
