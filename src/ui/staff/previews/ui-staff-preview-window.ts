/*
 * Draws the preview of an employee not yet owned, with the look, the attributes, the skills and
 * the ways to get them. What depends on the person alone is set when `staffData` changes; what
 * changes with an outfit is set when `skinpicture` does. The two lists are bound straight to their
 * controller properties. Buttons report by the names in `tells`, which are the event types that
 * `UIStaffPreviewController` handles.
 */
import type { PageController, UIButton, UIList, UILoader, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import { frameQuality } from '@/game/items/frame-quality';
import { Utils } from '@/game/items/utils';
import { SPECIAL } from '@/models/staff/staff-rows';
import type { StaffSkinData } from '@/models/staff/staff-skin-data';
import { JumpUtil } from '@/ui/jump-util';
import { type AttributeRow, renderAttribute } from '@/ui/staff/attribute-rows';
import { renderSkillSkin } from '@/ui/staff/skill-skins';
import { UIStaffPreviewController } from './ui-staff-preview-controller';

export class UIStaffPreviewWindow extends UIBaseWindow {
  @uiChild('QualityCtrl') private qualityCtrl!: PageController;
  /**
   * The dotted path reaches into the child `quality`; this controller has the same name as the
   * window's own but is a separate one.
   */
  @uiChild('quality.QualityCtrl') private medal!: PageController;
  @uiChild('TypeCtrl') private typeCtrl!: PageController;
  @uiChild('BtnCtrl') private btnCtrl!: PageController;
  @uiChild('StaffIcon.icon') private icon!: UILoader;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('ItemStarLv.Lv') private stars!: PageController;
  @uiChild('ItemStarLv.MaxLv') private maxStars!: PageController;
  @bindable(UIStaffPreviewController, 'staffAttrList')
  @uiChild({ name: 'AttrList', onRender: () => renderAttribute })
  protected attrList!: UIList<AttributeRow>;
  @bindable(UIStaffPreviewController, 'staffSkillsSkin')
  @uiChild({ name: 'SkillsList', onRender: () => renderSkin, tells: 'skill' })
  protected skillsList!: UIList<StaffSkinData>;
  @uiChild({ name: 'BtnSkin', tells: 'btn_skin' }) private btnSkin!: UIButton;
  @uiChild({ name: 'BtnLeftArrorw', tells: 'btn_leftArrorw' }) private btnLeftArrorw!: UIButton;
  @uiChild({ name: 'BtnRightArrorw', tells: 'btn_rightArrorw' }) private btnRightArrorw!: UIButton;
  @uiChild({ name: 'BtnGain', tells: 'btn_gain' }) protected btnGain!: UIButton;
  /**
   * Sends the same name as `BtnGain`, so both end in one handler; this one is visible only if
   * there is an unlock text.
   */
  @uiChild({ name: 'BtnTextGain', tells: 'btn_gain' }) private btnTextGain!: UIButton;
  @uiChild({ name: 'BtnPromotion', tells: 'btn_promotion' }) private btnPromotion!: UIButton;

  protected override _assetConfig = { pkgName: 'UIEmployee', resName: 'EmployeePreview' };

  @bindable(UIStaffPreviewController, 'staffNum')
  protected showArrows({ staffNum }: UIStaffPreviewController) {
    // With one person there is nobody to turn to: a count of 1 hides both arrows, 2 shows them.
    this.btnLeftArrorw.visible = staffNum > 1;
    this.btnRightArrorw.visible = staffNum > 1;
  }

  @bindable(UIStaffPreviewController, 'staffData')
  protected showEmployee({ staffData }: UIStaffPreviewController) {
    const { baseCfg, skins } = staffData!;
    const { Jump_Get, Unlock_Text, Name } = baseCfg;
    this.lbName.text = I18n.t(Name);
    this.typeCtrl.page = baseCfg.QualityType === SPECIAL ? 1 : 0;
    // Page 0 requires a jump target that is also on offer at present; a missing target and one not
    // offered look the same.
    this.btnCtrl.page = Jump_Get && JumpUtil.isOffered(Jump_Get) ? 0 : 1;
    this.btnTextGain.visible = Boolean(Unlock_Text);
    if (Unlock_Text) this.btnTextGain.title = I18n.t(Unlock_Text);
    // With a single outfit there is nothing to choose between and no next one to be promoted to,
    // so both buttons go.
    this.btnSkin.visible = skins.length > 1;
    this.btnPromotion.visible = skins.length > 1;
  }

  @bindable(UIStaffPreviewController, 'skinpicture')
  protected showLook({ staffData, skinpicture }: UIStaffPreviewController) {
    this.icon.url = Utils.getIconURL(skinpicture, 'Icons');
    this.qualityCtrl.page = frameQuality(staffData!.quality) - 1;
    // Qualities count from one and pages from zero, so quality 3 is page 2. The frame first maps
    // the quality through `frameQuality`.
    this.medal.page = staffData!.quality - 1;
    // Star pages are not shifted: the page number equals the level. Reached and possible stars get
    // the same value, which makes the row full.
    this.stars.page = staffData!.getMaxLevel();
    this.maxStars.page = staffData!.getMaxLevel();
  }
}

/**
 * Fixes both flags at false for every cell of this list.
 */
function renderSkin(skin: StaffSkinData, cell: UIPanel) {
  renderSkillSkin(skin, cell, false, false);
}
