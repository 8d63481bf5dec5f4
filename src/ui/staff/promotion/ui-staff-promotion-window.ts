/*
 * Draws the promotion window from the fields of its controller. Each bound method redraws the part
 * that belongs to one field: the employee now, the outfit to come, the stats, and the row of
 * outfits with skills. Taps go the other way, as the events 'btn_promotion' and 'skill' that the
 * controller listens for.
 */
import type { PageController, UIButton, UIList, UILoader, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { frameQuality } from '@/game/items/frame-quality';
import { Utils } from '@/game/items/utils';
import type { StatData } from '@/models/skills/stat-data';
import { StatType } from '@/models/skills/stat-type';
import { type StaffSkinData, StaffSkinState } from '@/models/staff/staff-skin-data';
import { isActivated, renderSkillSkin } from '@/ui/staff/skill-skins';
import { showSteps } from '@/ui/staff/stat-steps';
import { UIStaffPromotionController } from './ui-staff-promotion-controller';

export class UIStaffPromotionWindow extends UIBaseWindow {
  @uiChild('QualityCtrl') private qualityCtrl!: PageController;
  @uiChild('quality.QualityCtrl') private medal!: PageController;
  @uiChild('SkillCtrl') private skillCtrl!: PageController;
  @uiChild('TypeCtrl') private typeCtrl!: PageController;
  @uiChild('currentStaff.icon') private currentIcon!: UILoader;
  @uiChild('currentStaffQuality.QualityCtrl') private currentQuality!: PageController;
  @uiChild('advancedStaff.icon') private nextIcon!: UILoader;
  @uiChild('advancedStaffQuality.QualityCtrl') private nextQuality!: PageController;
  @uiChild('AttrList') private attrList!: UIList<StatData>;
  @uiChild({ name: 'SkillsList', tells: 'skill' }) private skillsList!: UIList<StaffSkinData>;
  @uiChild({ name: 'BtnPromotion', tells: 'btn_promotion' }) private btnPromotion!: UIButton;
  @uiChild('BtnPromotion.EnoughCtrl') private enoughCtrl!: PageController;
  @uiChild('BtnPromotion.NumberOfAdFree') private outfit!: UILoader;
  @uiChild('BtnPromotion.nums') private lbNums!: UIText;

  protected override _assetConfig = { pkgName: 'UIEmployee', resName: 'EmployeePromotion' };

  @bindable(UIStaffPromotionController, 'staffData')
  protected showEmployee({ staffData }: UIStaffPromotionController) {
    const { quality, picture } = staffData!;
    this.qualityCtrl.page = frameQuality(quality) - 1;
    // Qualities count from 1 and pages from 0, so quality 3 turns to page 2.
    this.medal.page = quality - 1;
    this.currentQuality.page = quality - 1;
    this.currentIcon.url = Utils.getIconURL(picture, 'Icons');
  }

  @bindable(UIStaffPromotionController, 'nextStaff')
  protected showNext({ nextStaff }: UIStaffPromotionController) {
    const { baseCfg, state } = nextStaff!;
    // Inactive means that the player has the outfit but has not activated it. This one flag sets
    // the button, its red dot, the counter and the type page, so they cannot disagree.
    const isReady = state === StaffSkinState.Inactive;
    this.typeCtrl.page = isReady ? 0 : 1;
    this.nextIcon.url = Utils.getIconURL(baseCfg.Skinpicture, 'Icons');
    this.nextQuality.page = baseCfg.Quality - 1;
    this.outfit.url = Utils.getIconURL(baseCfg.SkinIcon, 'Icons');
    this.enoughCtrl.page = isReady ? 0 : 1;
    // One outfit is needed, so the counter reads 1 of 1 when it is there and 0 of 1 when it is
    // not.
    this.lbNums.fill({ num1: isReady ? 1 : 0, num2: 1 });
    // Grey is more than decoration for an outfit in state None: the controller answers that tap by
    // leading to where the outfit can be had.
    this.btnPromotion.greyed = !isReady;
    this.btnPromotion.child('redDot')!.visible = isReady;
  }

  @bindable(UIStaffPromotionController, 'staffAttrList')
  protected showStats({ staffAttrList }: UIStaffPromotionController) {
    // With isTop, a stat that grows gets the row for all stars, while one that stays the same
    // keeps its usual row. The service stat takes its name from another text key here.
    showSteps(this.attrList, staffAttrList, { isTop: true, names: { [StatType.Service]: 'Key_StaffNewUE06' } });
  }

  @bindable(UIStaffPromotionController, 'staffSkillsSkin')
  protected showSkills({ staffSkillsSkin, nextStaff }: UIStaffPromotionController) {
    this.skillsList.renderer = (skin, cell: UIPanel) => {
      // Compared by identity, so nextStaff has to be the same object as the one in the list. The
      // controller sets nextStaff before staffSkillsSkin, so the new one is in place when the list
      // changes.
      const isNext = skin === nextStaff;
      // The next outfit is never drawn as locked, and it is tagged as new while the player lacks
      // it. Say it is in state None: locked is false and new is true. Once it is Inactive, both
      // are false.
      renderSkillSkin(skin, cell, !isActivated(skin) && !isNext, isNext && skin.state === StaffSkinState.None);
    };
    // Set after the renderer, so the items are drawn with the nextStaff of this call.
    this.skillsList.items = staffSkillsSkin;
    this.skillCtrl.page = staffSkillsSkin.length ? 0 : 1;
  }
}
