/*
 * Finds somebody for one post, whether taken or free. Opening settles the slot, the purpose and
 * the idle candidates; a selection then fills a field that depends on the purpose, and the buttons
 * act on it. Both ways of filling the post end in the same employ step, which closes the window on
 * success.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { I18n } from '@/game/common/i18n';
import { messages } from '@/game/widgets/messages';
import { StaffData } from '@/models/staff/staff-data';
import { StaffModel } from '@/models/staff/staff-model';
import type { StaffSlotData } from '@/models/staff/staff-slot-data';
import { PromptUtil } from '@/services/prompt-util';
import { employ } from '@/services/staff-posts';
import { JumpUtil } from '@/ui/jump-util';

/**
 * Settled once at opening by whether the slot has staff; it decides which field a selection goes
 * into.
 */
enum Purpose {
  REPLACE,
  FILL,
}

/** Somebody for a post: in place of who has it, or for a free one. */
export class UIStaffReplaceController extends UIViewModel {
  /** The employee who has the post or, if it is free, the selected candidate. */
  currentStaff: StaffData | null = null;
  /**
   * Stays null when a free post is filled, since the selection then goes into currentStaff.
   */
  replaceStaff: StaffData | null = null;
  staffs: readonly StaffData[] = [];
  typeCtrl = Purpose.REPLACE;
  private slot: StaffSlotData | null = null;

  override listNotificationInterests() {
    return [
      { eventType: 'select', handler: this.onStaffSelected },
      { eventType: 'replace', handler: this.onBtnReplaceClicked },
      { eventType: 'working', handler: this.onBtnWorkingClicked },
      { eventType: 'hire', handler: this.onBtnHireClicked },
    ];
  }

  override onShow(post: StaffData | StaffSlotData) {
    // An employee is traced back to the slot, so the rest deals with slots only.
    const slot = post instanceof StaffData ? this.slotOf(post) : post;
    this.slot = slot;
    this.typeCtrl = slot.staff ? Purpose.REPLACE : Purpose.FILL;
    this.currentStaff = slot.staff ?? null;
    this.replaceStaff = null;
    const worth = ({ serviceScore, quality }: StaffData) => serviceScore - quality;
    this.staffs = this.getSystem(StaffModel)
      .getIdleStaffs(slot.baseCfg.Room)
      .filter(({ id }) => slot.checkStaffExist(id))
      .sort((a, b) => worth(b) - worth(a));
  }

  override onClose() {
    this.slot = null;
    this.currentStaff = null;
    this.replaceStaff = null;
    this.staffs = [];
  }

  /**
   * Expects somebody who has a post in the room of their own config; for an idle employee no slot
   * would be found.
   */
  private slotOf({ baseCfg, slotId }: StaffData) {
    return this.getSystem(StaffModel)
      .getStaffSlots(baseCfg.Room)
      .find(({ id }) => id === slotId)!;
  }

  private onStaffSelected(staff: StaffData) {
    if (this.typeCtrl === Purpose.FILL) this.currentStaff = staff;
    else this.replaceStaff = staff;
  }

  private onBtnReplaceClicked() {
    // Taken out of the fields now, because the window may close and clear them while the prompt is
    // open.
    const { currentStaff, replaceStaff, slot } = this;
    // Only a strictly higher score goes through at once: against 20, a 21 takes over directly,
    // while another 20 has to be confirmed.
    if (!replaceStaff) messages.toast(I18n.t('KEY_UI_038'));
    else if (currentStaff!.initialScore < replaceStaff.initialScore) void this.employ(replaceStaff, slot!);
    else PromptUtil.showPrompt(I18n.t('KEY_UI_037'), () => void this.employ(replaceStaff, slot!));
  }

  private async onBtnWorkingClicked() {
    // Without a selection for the free post nothing is sent.
    if (this.currentStaff) await this.employ(this.currentStaff, this.slot!);
  }

  /** After a refusal the window stays open, also for a free post: the player can choose somebody else. */
  private async employ(staff: StaffData, slot: StaffSlotData) {
    // Noted before the wait, so that a late reply closes this opening of the window and not a
    // later one.
    const { view } = this;
    // Calls the imported function, not this method; closing is passed along as a callback.
    await employ(staff, slot, () => this.closeUI(view));
  }

  private onBtnHireClicked() {
    JumpUtil.jump('StaffResume');
    this.closeUI();
  }
}
