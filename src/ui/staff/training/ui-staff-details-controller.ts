/*
 * Prepares the card of one employee and answers the taps on it. `onShow` looks the employee up and
 * hands over to the inherited `open`, which runs `display`; turning the page and news about the
 * staff run `display` again, so the attribute rows, the skill outfits and the way forward are
 * derived together from the same staff data. The taps read `staffData` at that moment and so
 * concern whoever is shown then.
 */
import { I18n } from '@/game/common/i18n';
import { UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import type { StaffData } from '@/models/staff/staff-data';
import { StaffModel } from '@/models/staff/staff-model';
import { type StaffSkinData, StaffSkinState } from '@/models/staff/staff-skin-data';
import { type AttributeRow, attributeRows } from '@/ui/staff/attribute-rows';
import { openSkill } from '@/ui/staff/skill-skins';
import { shownStats } from '@/ui/staff/stat-steps';
import { UIStaffPageController } from '@/ui/staff/ui-staff-page-controller';

/** What somebody can do next. */
enum Way {
  TRAINING,
  PROMOTION,
  BOTH,
  NONE,
}

/** The card of somebody the player has. */
export class UIStaffDetailsController extends UIStaffPageController {
  staffAttrList: readonly AttributeRow[] = [];
  promotionController = Way.TRAINING;
  staffSkillsSkin: readonly StaffSkinData[] = [];

  override listNotificationInterests() {
    return [
      ...super.listNotificationInterests(),
      { eventType: 'btn_training', handler: () => void Zorv.uiManager.show(UIName.STAFF_TRAINING, this.staffData!) },
      { eventType: 'btn_promotion', handler: this.onBtnPromotionClicked },
      { eventType: 'skill', handler: this.onSkillClicked },
    ];
  }

  /**
   * This window is opened with an object id, while the training page takes the staff object
   * itself.
   */
  override onShow(objectId: number) {
    this.open(this.getSystem(StaffModel).getStaffByObjectId(objectId)!);
  }

  protected override display(staff: StaffData) {
    super.display(staff);
    this.staffAttrList = attributeRows(staff.quality, staff.baseCfg, shownStats(staff, staff.baseStats.values()));
    this.staffSkillsSkin = staff.calculateStaffSkillsSkin();
    this.promotionController = wayOf(staff);
  }

  private onBtnPromotionClicked() {
    const staff = this.staffData!;
    // Without such an outfit the quality counts as 0, which leads to the toast. An outfit of
    // quality 4 opens the promotion for somebody of quality 3, but not for somebody of quality 4.
    if ((staff.getMaxQualitySkin()?.baseCfg.Quality ?? 0) > staff.quality)
      void Zorv.uiManager.show(UIName.STAFF_PROMOTION, staff);
    else messages.toast(I18n.t('Key_StaffNewUE04'));
  }

  private onSkillClicked(skin: StaffSkinData) {
    skin.isNewSkin(false);
    // The copy holds the same skins, but gives the bound field a new array.
    this.staffSkillsSkin = [...this.staffSkillsSkin];
    if (skin.state === StaffSkinState.None) messages.toast(I18n.t('Key_StaffNewUE03'));
    openSkill(skin);
  }
}

/**
 * Below the top level training is possible in either case, so a promotion only adds to it: level 2
 * of 3 gives `BOTH` or `TRAINING`. At level 3 of 3 the next skill outfit decides first, and
 * without one the answer is `NONE`.
 */
function wayOf(staff: StaffData) {
  if (staff.level < staff.maxLevel) return staff.hasPromotion() ? Way.BOTH : Way.TRAINING;
  if (!staff.getNextSkillSkin()) return Way.NONE;
  return staff.hasPromotion() ? Way.PROMOTION : Way.TRAINING;
}
