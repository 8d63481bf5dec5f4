/*
 * Walks the player through four taps: the staff button, recruitment, a resume and its offer.
 * `execute` covers the first, and each window that opens brings the hint for the next. Since the
 * windows drive it, a player who closes one and opens it again is shown the way again.
 */
import { UIManager } from '@/framework/ui/ui-manager';
import { GuideStepId, UIName } from '@/game/common/vocabulary';
import { TutorialStep, type WindowInterest } from '@/tutorial/tutorial-step';
import type { UIRestaurantWindow } from '@/ui/main-screen/ui-restaurant-window';
import type { UIStaffResumeDetailsWindow } from '@/ui/staff/hiring/ui-staff-resume-details-window';
import type { UIStaffResumeWindow } from '@/ui/staff/hiring/ui-staff-resume-window';
import type { UIStaffRosterWindow } from '@/ui/staff/roster/ui-staff-roster-window';

/** Leads from the main screen to the first hiring. */
export class TutorialHireWaiter extends TutorialStep {
  constructor() {
    super(GuideStepId.HIRE_WAITER);
  }

  override listUIEventHandler(): WindowInterest[] {
    return [
      { eventType: UIManager.EVENT_SHOW, uiName: UIName.STAFF_ROSTER, handler: this.pointAtRecruitment },
      { eventType: UIManager.EVENT_SHOW, uiName: UIName.STAFF_RESUME, handler: this.pointAtResume },
      { eventType: UIManager.EVENT_SHOW, uiName: UIName.STAFF_RESUME_DETAILS, handler: this.pointAtOffer },
    ];
  }

  async execute() {
    await this.talk(15031, true);
    const hint = { saves: 'GuideHireWaiter' };
    await this.pointAt(UIName.RESTAURANT, (main: UIRestaurantWindow) => main.btnEmployee, hint);
  }

  private pointAtRecruitment() {
    void this.pointAt(UIName.STAFF_ROSTER, (roster: UIStaffRosterWindow) => roster.btnRecruitment);
  }

  private async pointAtResume() {
    // `talk` remembers what has been heard: on a second visit to the board it returns without a
    // word, and only the pointing is repeated.
    await this.talk(17001);
    // Without a first resume this gives undefined; `pointAt` then shows nothing, and the step
    // waits for the next window.
    const findButton = (resumes: UIStaffResumeWindow) => resumes.getFirstStaffResumeItem()?.btnResumeDetails;
    await this.pointAt(UIName.STAFF_RESUME, findButton);
  }

  private async pointAtOffer() {
    const findButton = (resume: UIStaffResumeDetailsWindow) => resume.btnOffer;
    await this.pointAt(UIName.STAFF_RESUME_DETAILS, findButton, { talk: 17002 });
    // Reached with the tap on the offer, not with its outcome.
    this.finish();
  }
}
