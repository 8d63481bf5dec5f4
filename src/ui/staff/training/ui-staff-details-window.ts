/*
 * Draws the card of one employee. What the controller derives, such as attribute rows, skill
 * outfits and the way forward, arrives through bindings on the parts, while `showEmployee` fills
 * in the rest straight from the staff data. Taps go back to the controller as the notifications
 * named in `tells`.
 */
import type { PageController, UIButton, UIList, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { I18n } from '@/game/common/i18n';
import { type StaffSkinData, StaffSkinState } from '@/models/staff/staff-skin-data';
import { type AttributeRow, renderAttribute } from '@/ui/staff/attribute-rows';
import { isActivated, renderSkillSkin } from '@/ui/staff/skill-skins';
import { showNews } from '@/ui/staff/staff-news';
import type { UIStaffPageController } from '@/ui/staff/ui-staff-page-controller';
import { UIStaffPageWindow } from '@/ui/staff/ui-staff-page-window';
import { UIStaffDetailsController } from './ui-staff-details-controller';

export class UIStaffDetailsWindow extends UIStaffPageWindow {
  @uiChild('TypeCtrl') private typeCtrl!: PageController;
  @uiChild('SkillsCtrl') private skillsCtrl!: PageController;
  @uiChild('lbDecs') private lbDecs!: UIText;
  @uiChild('RestCtrl') private restCtrl!: PageController;
  @bindable(UIStaffDetailsController, 'promotionController')
  @uiChild('PromoteCtrl')
  protected promoteCtrl!: PageController;
  @uiChild({ name: 'BtnStory', tells: 'btn_story' }) private btnStory!: UIButton;
  @uiChild({ name: 'BtnTraining', tells: 'btn_training' }) protected btnTraining!: UIButton;
  @uiChild({ name: 'BtnPromotion', tells: 'btn_promotion' }) private btnPromotion!: UIButton;
  @bindable(UIStaffDetailsController, 'staffAttrList')
  @uiChild({ name: 'AttrList', onRender: () => renderAttribute })
  protected attrList!: UIList<AttributeRow>;
  /**
   * `onRender` hands back the function that draws a cell; it draws nothing itself. The tap on a
   * cell reaches the controller as `skill`.
   */
  @bindable(UIStaffDetailsController, 'staffSkillsSkin')
  @uiChild({ name: 'SkillsList', onRender: () => renderSkin, tells: 'skill' })
  protected skillsList!: UIList<StaffSkinData>;

  protected override _assetConfig = { pkgName: 'UIEmployee', resName: 'EmployeeDetails' };

  /**
   * The parameter has the type of the base controller, so only `staffData` is read here; the
   * fields of the details controller come in through the bindings above. The base part runs first
   * and fills portrait, name and quality.
   */
  protected override showEmployee(card: UIStaffPageController) {
    super.showEmployee(card);
    const staff = card.staffData!;
    this.typeCtrl.page = staff.isSpecialStaff() ? 1 : 0;
    this.restCtrl.page = staff.isWorking ? 0 : 1;
    this.lbDecs.text = I18n.t(staff.baseCfg.Illustrate);
    // Page 0 is for at least one skill outfit, page 1 for an empty list.
    this.skillsCtrl.page = staff.calculateStaffSkillsSkin().length ? 0 : 1;
    // An outfit that promotes nobody any more is put on in the wardrobe, whose button has a dot of its own.
    this.btnPromotion.child('redDot')!.visible = staff.getNextSkillSkin()?.state === StaffSkinState.Inactive;
    showNews(staff, this.btnStory, this.btnSkin);
  }
}

/**
 * Both flags are worked out when the cell is drawn, so a cell keeps its look until the list is
 * drawn again.
 */
function renderSkin(skin: StaffSkinData, cell: UIPanel) {
  renderSkillSkin(skin, cell, !isActivated(skin), skin.isNewActive);
}
