/*
 * Introduces a newcomer with a sound, sends a working one into the world, and calls back once the
 * window has closed.
 */
import { EventType, ShareId } from '@/game/common/vocabulary';
import type { StaffData } from '@/models/staff/staff-data';
import { UISharedMomentController } from '@/ui/widgets/ui-shared-moment-controller';

/** Somebody has joined the staff. */
export class UIStaffNewController extends UISharedMomentController {
  override readonly shareId = ShareId.EMPLOYEE;
  staffData: StaffData | null = null;
  private onDone: (() => void) | null = null;

  /** `onDone`: hears of the window's end. `entersWorld`: whoever has work walks in now. */
  override onShow(staff: StaffData, onDone?: (() => void) | null, entersWorld = true) {
    void Zorv.audioManager.playOneShot('Revelopment@Success');
    super.onShow();
    this.staffData = staff;
    this.onDone = onDone ?? null;
    // Somebody without a post isn't announced, whatever entersWorld says.
    if (entersWorld && staff.isWorking) this.emit(EventType.CREATE_STAFF_ONE, staff);
  }

  override onClose() {
    super.onClose();
    this.staffData = null;
    // The callback is taken out before it runs, so if it shows this window again, the new onDone
    // isn't wiped.
    const { onDone } = this;
    this.onDone = null;
    onDone?.();
  }
}
