/*
 * Leads from the open roster through the staff window to the training button of an employee. If
 * the model finds no trainee, the step records itself as done and ends without a hint. Otherwise
 * `execute` points at the management button, and the two windows that open later bring the
 * remaining hints.
 */
import { UIManager } from '@/framework/ui/ui-manager';
import { GuideStepId, UIName } from '@/game/common/vocabulary';
import { StaffModel } from '@/models/staff/staff-model';
import { TutorialStep, type WindowInterest } from '@/tutorial/tutorial-step';
import type { UIStaffMainWindow } from '@/ui/staff/posts/ui-staff-main-window';
import type { UIStaffUpgradeWindow } from '@/ui/staff/posts/ui-staff-upgrade-window';
import type { UIStaffRosterWindow } from '@/ui/staff/roster/ui-staff-roster-window';

/**
 * One key for both ways through `execute`, so that a skipped step leaves the same record as one
 * that was shown.
 */
const RECORD = 'GuideStaffUpgrade';

/** Shows how to train an employee who has a post. Begins in the roster. */
export class TutorialStaffUpgrade extends TutorialStep {
  constructor() {
    super(GuideStepId.STAFF_UPGRADE);
  }

  override listUIEventHandler(): WindowInterest[] {
    return [
      { eventType: UIManager.EVENT_SHOW, uiName: UIName.STAFF, handler: this.pointAtPost },
      { eventType: UIManager.EVENT_SHOW, uiName: UIName.STAFF_UPGRADE, handler: this.pointAtTraining },
    ];
  }

  async execute() {
    if (!this.getSystem(StaffModel).getFirstTrainee()) {
      this.forceNextStep(RECORD);
      return;
    }
    const hint = { pause: 0.35, saves: RECORD };
    await this.pointAt(UIName.STAFF_ROSTER, (roster: UIStaffRosterWindow) => roster.btnManagement, hint);
  }

  private pointAtPost() {
    const posts = Zorv.uiManager.get(UIName.STAFF) as UIStaffMainWindow;
    const post = posts.getSlotItem();
    if (post) void this.pointAt(UIName.STAFF, () => post, { talk: 16062 });
    else this.finish();
  }

  /** Points at the training button of an employee who has a post and can still be trained. */
  private async pointAtTraining() {
    // Both pages must match: state 0 with duty 1 gives the button, state 0 with duty 0 gives null.
    // On null `pointAt` never resolves, so `finish` is not reached and the step waits until the
    // window opens again.
    const findButton = ({ stateCtrl, onDutyCtrl, btnUpgrade }: UIStaffUpgradeWindow) =>
      stateCtrl.page === 0 && onDutyCtrl.page === 1 ? btnUpgrade : null;
    await this.pointAt(UIName.STAFF_UPGRADE, findButton);
    this.finish();
  }
}
