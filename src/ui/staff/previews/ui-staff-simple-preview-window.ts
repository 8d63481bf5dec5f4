/*
 * Explains a single reward, drawn either as a person with stats or as an outfit with its skill.
 * Each subject has its own bound method, set off by its own configuration row, and both write to
 * the same icon, name and quality. The stats list is bound directly and is filled only for people.
 */
import type { PageController, UIList, UILoader, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import { Utils } from '@/game/items/utils';
import type { StatData } from '@/models/skills/stat-data';
import { UIStaffSimplePreviewController } from './ui-staff-simple-preview-controller';

/**
 * Pages of `PreCtrl`, in page order.
 */
enum Subject {
  PERSON,
  OUTFIT,
}

export class UIStaffSimplePreviewWindow extends UIBaseWindow {
  @uiChild('PreCtrl') private preCtrl!: PageController;
  @uiChild('SkillCtrl') private skillCtrl!: PageController;
  @uiChild('quality.QualityCtrl') private qualityCtrl!: PageController;
  @uiChild('icon') private icon!: UILoader;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbDes') private lbDes!: UIText;
  @bindable(UIStaffSimplePreviewController, 'upgradeStats')
  @uiChild({ name: 'Stats', onRender: () => renderStat })
  protected stats!: UIList<StatData>;
  @uiChild('compSkill.Icon') private skillIcon!: UILoader;
  @uiChild('compSkill.lbName') private lbSkill!: UIText;
  @uiChild('lbSkillDesc') private lbSkillDesc!: UIText;

  protected override _assetConfig = { pkgName: 'UIEmployee', resName: 'Preview' };

  @bindable(UIStaffSimplePreviewController, 'staffCfg')
  protected showPerson({ staffCfg, quality }: UIStaffSimplePreviewController) {
    const { Icon, Name, Illustrate } = staffCfg!;
    this.preCtrl.page = Subject.PERSON;
    // Qualities start at one, pages at zero: quality 3 selects page 2.
    this.qualityCtrl.page = quality - 1;
    this.icon.url = Utils.getIconURL(Icon, 'Icons');
    this.lbName.text = I18n.t(Name);
    this.lbDes.text = I18n.t(Illustrate);
  }

  @bindable(UIStaffSimplePreviewController, 'staffSkinCfg')
  protected showOutfit({ staffSkinCfg, skillData }: UIStaffSimplePreviewController) {
    // An outfit's quality comes from its own row; the controller does not store the one passed to
    // `onShow` in that case.
    const { Skinpicture, Name, Quality } = staffSkinCfg!;
    this.preCtrl.page = Subject.OUTFIT;
    this.qualityCtrl.page = Quality - 1;
    this.icon.url = Utils.getIconURL(Skinpicture, 'Icons');
    this.lbName.text = I18n.t(Name);
    // Page 0 stands for an outfit without a skill; the method then ends early and leaves the
    // skill's fields as they were.
    this.skillCtrl.page = skillData ? 1 : 0;
    if (!skillData) return;
    // The skill is illustrated with the outfit's picture, already set above, and not with one of
    // its own.
    this.skillIcon.url = this.icon.url;
    this.lbSkill.text = I18n.t(skillData.baseCfg.Name);
    this.lbSkillDesc.text = I18n.t(skillData.baseCfg.Desc);
  }
}

/** The cell's places for a next value stay hidden. */
function renderStat({ baseCfg, string }: StatData, cell: UIPanel) {
  // `baseCfg!` means that each stat in the list needs a configuration row.
  cell.child<UILoader>('icon')!.url = Utils.getIconURL(baseCfg!.IconName);
  cell.child<UIText>('lbName')!.text = I18n.t(baseCfg!.Name);
  cell.child<UIText>('lbCurrentValue')!.text = string;
}
