/*
 * Draws one post as locked, empty or staffed, with its job name and a red dot. `onShow` stores the
 * slot and chooses the page, then fills in either the employee or the condition that still keeps
 * the post closed. The stored slot lets a story update recompute the dot alone, without drawing
 * the rest again.
 */
import type { PageController, UIObject, UIText } from '@uikit';
import type { IEventHandler } from '@/framework/event-manager';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { I18n } from '@/game/common/i18n';
import { EventType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { StaffModel } from '@/models/staff/staff-model';
import type { StaffSlotData } from '@/models/staff/staff-slot-data';
import { StaffUtility } from '@/models/staff/staff-utility';
import { hasUnreadStory } from '@/ui/staff/staff-news';
import { showStaff } from '@/ui/staff/ui-staff-cell';

/**
 * Pages of `StateCtrl`, in page order.
 */
enum State {
  LOCKED,
  EMPTY,
  STAFFED,
}

/**
 * Pages of `UnlockCtrl`, in page order: which condition is named on a locked post.
 */
enum Lack {
  LEVEL,
  FURNITURE,
  STAFF,
}

/** A post: who has it, or what opens it. */
export class UIStaffSlotItem extends UIBaseSubView {
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('UnlockCtrl') private unlockCtrl!: PageController;
  @uiChild('UnlockRestaurantLv.lbLv') private lbLv!: UIText;
  @uiChild('n69') private lbLack!: UIText;
  @uiChild('lbJob') private lbJob!: UIText;
  @uiChild('JobName') private jobName!: UIText;
  @uiChild('redDot') private redDot!: UIObject;
  /**
   * Null until the first `onShow`; `showNews` checks for that, as it is also an event callback.
   */
  private slot: StaffSlotData | null = null;

  override listEventInterests(): IEventHandler[] {
    return [{ eventType: EventType.STORY_UPDATE, callback: this.showNews }];
  }

  override onShow(slot: StaffSlotData) {
    const { Job, UnlockLv } = slot.baseCfg;
    const isUnlock = slot.isUnlock();
    // Must precede `showNews`, which reads the field and not the argument.
    this.slot = slot;
    // An occupant outranks the lock: a post with staff is drawn as staffed even if `isUnlock` is
    // false.
    this.stateCtrl.page = slot.staff ? State.STAFFED : isUnlock ? State.EMPTY : State.LOCKED;
    this.showNews();
    // The keys have two digits: job 3 gives `KEY_JOB_03`, job 12 gives `KEY_JOB_12`.
    this.lbJob.text = I18n.t(`KEY_JOB_${String(Job).padStart(2, '0')}`);
    this.jobName.text = this.lbJob.text;
    // Filled in every state, because the level branch of `showLack` only turns the page and relies
    // on this text.
    this.lbLv.fill({ lvl: Utils.getRestaurantStarLevelName(UnlockLv) });
    if (slot.staff) showStaff(this, slot.staff);
    else if (!isUnlock) this.showLack(slot);
  }

  private showNews() {
    this.redDot.visible = this.slot !== null && this.isCalling(this.slot);
  }

  /** Whether the slot needs attention, by the same rules as the red dot of the room's tab. */
  private isCalling(slot: StaffSlotData) {
    const { staff } = slot;
    // News about the occupant is enough by itself; otherwise the model decides, and a post that is
    // both locked and empty never calls.
    if (staff && (hasUnreadStory(staff) || staff.hasInactiveSkin())) return true;
    return (slot.isUnlock() || !slot.isEmpty()) && this.getSystem(StaffModel).isStaffSlotUnlockOrReplace(slot);
  }

  /**
   * Names one condition only, in the order furniture, staff, level. Level is what remains when no
   * building is needed and `UnlockStaff` has no first id.
   */
  private showLack(slot: StaffSlotData) {
    const [furnitureId, level] = slot.baseCfg.UnlockBuildingId;
    const [staffId] = slot.baseCfg.UnlockStaff;
    if (slot.isNeedBuildingUnlock()) this.tell(Lack.FURNITURE, Utils.getFurnitureName(furnitureId!, level!));
    else if (staffId) this.tell(Lack.STAFF, StaffUtility.getNameById(staffId));
    else this.unlockCtrl.page = Lack.LEVEL;
  }

  private tell(lack: Lack, name: string) {
    this.unlockCtrl.page = lack;
    this.lbLack.fill({ name });
  }
}
