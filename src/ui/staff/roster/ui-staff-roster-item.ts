/*
 * Draws one cell of the roster and tells of a tap on it with the event 'staff', which the roster's
 * controller handles. The list uses its cells again for other employees, so onShow replaces the
 * staff kept here and sets the lock and rest pages in either case.
 */
import type { NodeTouch } from '@engine/touch';
import type { PageController, UIObject } from '@uikit';
import type { IEventHandler } from '@/framework/event-manager';
import { uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseButtonView } from '@/framework/ui/ui-base-button-view';
import { EventType } from '@/game/common/vocabulary';
import type { StaffData } from '@/models/staff/staff-data';
import { hasUnreadStory } from '@/ui/staff/staff-news';
import { showStaff } from '@/ui/staff/ui-staff-cell';

/** An employee in the roster. Those not found yet are shown with all the stars they will have. */
export class UIStaffRosterItem extends UIBaseButtonView {
  @uiChild('LockCtrl') private lockCtrl!: PageController;
  @uiChild('RestCtrl') private restCtrl!: PageController;
  @uiChild('ItemStarLv.Lv') private stars!: PageController;
  @uiChild('redDot') private redDot!: UIObject;
  private staff: StaffData | null = null;

  override listEventInterests(): IEventHandler[] {
    // A story that has been read redraws just the dot of the cell, so the list is not rebuilt and
    // keeps its place.
    return [{ eventType: EventType.STORY_UPDATE, callback: this.showNews }];
  }

  override onConstruct() {
    super.onConstruct();
    this.on('tap', this.onTap, this);
  }

  override onShow(staff: StaffData) {
    const { isUnlock } = staff;
    this.staff = staff;
    showStaff(this, staff);
    // Comes after showStaff, so this page is the one that stays. Pages count from 0: a maxLevel of
    // 5 gives page 4.
    if (!isUnlock) this.stars.page = staff.maxLevel - 1;
    this.lockCtrl.page = isUnlock ? 0 : 1;
    // Somebody not yet found does not work either, but is not shown as resting.
    this.restCtrl.page = isUnlock && !staff.isWorking ? 1 : 0;
    this.showNews();
  }

  private showNews() {
    const { staff } = this;
    // The event can come before any staff is set; the comparison with true then gives false, and
    // the dot stays hidden.
    this.redDot.visible = staff?.isUnlock === true && (hasUnreadStory(staff) || staff.hasInactiveSkin());
  }

  private onTap(_cell: this, touch: NodeTouch) {
    touch.stop();
    playClick();
    this.notify('staff');
  }
}
