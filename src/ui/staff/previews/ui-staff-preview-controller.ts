/*
 * Lets the player leaf through employees they do not own and look at each one in successive
 * outfits. `display` loads a person, and `showAs` then sets a quality together with the stats and
 * picture that belong to it. The arrows go back through `display` and so start with the first
 * look, while the promotion button only calls `showAs` with the next outfit. The list fetched in
 * `onShow` is what the arrows move through.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { I18n } from '@/game/common/i18n';
import { UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import type { StaffData } from '@/models/staff/staff-data';
import { StaffModel } from '@/models/staff/staff-model';
import type { StaffNotHavingData } from '@/models/staff/staff-not-having-data';
import type { StaffSkinData } from '@/models/staff/staff-skin-data';
import { JumpUtil } from '@/ui/jump-util';
import { type AttributeRow, attributeRows } from '@/ui/staff/attribute-rows';
import { neighbour } from '@/ui/staff/neighbour';
import { promisedStats } from '@/ui/staff/promised-stats';
import { openSkill } from '@/ui/staff/skill-skins';

/** A special employee whom the player does not have yet, shown with all the stars they will have. */
export class UIStaffPreviewController extends UIViewModel {
  staffNum = 0;
  staffData: StaffNotHavingData | null = null;
  /** Picture of the selected outfit. */
  skinpicture = '';
  staffAttrList: readonly AttributeRow[] = [];
  staffSkillsSkin: readonly StaffSkinData[] = [];
  private staffs: readonly StaffData[] = [];

  override listNotificationInterests() {
    return [
      { eventType: 'btn_leftArrorw', handler: () => this.turn(-1) },
      { eventType: 'btn_rightArrorw', handler: () => this.turn(1) },
      { eventType: 'btn_skin', handler: () => void Zorv.uiManager.show(UIName.STAFF_WARDROBE, this.current) },
      { eventType: 'btn_gain', handler: this.onBtnGainClicked },
      { eventType: 'btn_promotion', handler: this.onBtnPromotionClicked },
      { eventType: 'skill', handler: (skin: StaffSkinData) => openSkill(skin) },
    ];
  }

  override onShow(staffId: number) {
    // Without a list the count is 0 and the window hides its arrows.
    this.staffs = this.getSystem(StaffModel).staffHaveList?.[1] ?? [];
    this.staffNum = this.staffs.length;
    this.display(staffId);
  }

  override onClose() {
    this.staffData = null;
    this.staffs = [];
    this.staffAttrList = [];
    this.staffSkillsSkin = [];
  }

  /**
   * `staffData` and the entries of `staffs` are different kinds of objects for the same person,
   * matched by id; the arrows and the wardrobe need the entry from the list.
   */
  private get current() {
    return this.staffs.find(({ id }) => id === this.staffData!.id)!;
  }

  private display(staffId: number) {
    const staff = this.getSystem(StaffModel).getNotHavingStaff(staffId);
    // For an id that the model does not find, the previous person stays on display.
    if (!staff) return;
    this.staffData = staff;
    this.staffSkillsSkin = staff.calculateStaffSkillsSkin();
    this.showAs(staff.baseCfg.ShowQuality, this.staffSkillsSkin[0]);
  }

  private showAs(quality: number, skin: StaffSkinData | undefined) {
    const staff = this.staffData!;
    // Changes the object in place, so `staffData` itself is not assigned again; the window reads
    // the new quality when the picture changes.
    staff.updateQuality(quality);
    this.staffAttrList = attributeRows(quality, staff.baseCfg, promisedStats(staff.id, quality));
    this.skinpicture = skin?.baseCfg.Skinpicture ?? '';
  }

  private turn(step: 1 | -1) {
    this.display(neighbour(this.staffs, this.current, step)!.id);
  }

  private onBtnGainClicked() {
    const { Jump_Get, Unlock_Text } = this.staffData!.baseCfg;
    // An employee can have both: the hint is then displayed and the jump follows.
    if (Unlock_Text) messages.toast(I18n.t(Unlock_Text));
    if (Jump_Get) JumpUtil.jump(Jump_Get);
  }

  private onBtnPromotionClicked() {
    const skins = this.staffSkillsSkin;
    // No index is kept, so the outfit on display is recognised by its picture.
    const shown = skins.find(({ baseCfg }) => baseCfg.Skinpicture === this.skinpicture);
    const next = neighbour(skins, shown, 1);
    if (!next) return;
    // The outfit brings its own quality, so the stats move along with the picture.
    this.showAs(next.baseCfg.Quality, next);
    // Compares the objects themselves: of three outfits, only arriving at the third brings the
    // message.
    if (next === skins.at(-1)) messages.toast(I18n.t('Key_StaffNewUE05'));
  }
}
