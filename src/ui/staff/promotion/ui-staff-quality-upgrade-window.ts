/*
 * Shows two outfits side by side, the one worn before and the one worn after a promotion, and
 * below them the skill that the new one brings. The controller supplies both outfits and the
 * quality reached.
 */
import type { UILoader, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { I18n } from '@/game/common/i18n';
import { Utils } from '@/game/items/utils';
import { UIMomentWindow } from '@/game/widgets/ui-moment-window';
import type { StaffSkinData } from '@/models/staff/staff-skin-data';
import { UIStaffQualityUpgradeController } from './ui-staff-quality-upgrade-controller';

export class UIStaffQualityUpgradeWindow extends UIMomentWindow {
  @uiChild('prevSkin') private prevSkin!: UIPanel;
  @uiChild('activeSkin') private activeSkin!: UIPanel;
  @uiChild('skll') private skill!: UIPanel;
  @uiChild('skll.lbName') private lbName!: UIText;
  @uiChild('lbSkill') private lbSkill!: UIText;

  protected override _assetConfig = { pkgName: 'UIEmployee', resName: 'QualityUpgrade' };

  @bindable(UIStaffQualityUpgradeController, 'currentlySkinData')
  protected showBefore({ currentlySkinData }: UIStaffQualityUpgradeController) {
    // The old outfit is framed with the quality from its own config, as the employee's own quality
    // has already moved on.
    showSkin(this.prevSkin, currentlySkinData!, currentlySkinData!.baseCfg.Quality);
  }

  @bindable(UIStaffQualityUpgradeController, 'activeSkinData')
  protected showAfter({ activeSkinData, prevQuality }: UIStaffQualityUpgradeController) {
    const { skillCfg, baseCfg } = activeSkinData!;
    // Despite its name, prevQuality is the quality after the promotion, so it belongs to the new
    // outfit.
    showSkin(this.activeSkin, activeSkinData!, prevQuality);
    this.skill.visible = skillCfg !== null;
    // An outfit without a skill leaves the panel hidden and its name and text untouched.
    if (!skillCfg) return;
    this.skill.child<UILoader>('Icon')!.url = Utils.getIconURL(baseCfg.Skinpicture, 'Icons');
    this.lbName.text = I18n.t(skillCfg.Name);
    this.lbSkill.text = I18n.t(skillCfg.Desc);
  }
}

function showSkin(view: UIPanel, { baseCfg }: StaffSkinData, quality: number) {
  view.child<UILoader>('Icon')!.url = Utils.getIconURL(baseCfg.Skinpicture, 'Icons');
  // Pages count from 0, so quality 1 shows page 0.
  view.controller('Quality.QualityCtrl')!.page = quality - 1;
}
