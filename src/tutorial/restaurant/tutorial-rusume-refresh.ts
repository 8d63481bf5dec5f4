import { UIManager } from '@/framework/ui/ui-manager';
import { GuideStepId, UIName } from '@/game/common/vocabulary';
import { StaffModel } from '@/models/staff/staff-model';
import { TutorialStep, type WindowInterest } from '@/tutorial/tutorial-step';
import type { UIRestaurantWindow } from '@/ui/main-screen/ui-restaurant-window';
import type { UIStaffHrWindow } from '@/ui/staff/hiring/ui-staff-hr-window';
import type { UIStaffResumeWindow } from '@/ui/staff/hiring/ui-staff-resume-window';
import type { UIStaffRosterWindow } from '@/ui/staff/roster/ui-staff-roster-window';

/** Other people apply when they are asked to, and better ones when the head hunter has learnt something. */
export class TutorialRusumeRefresh extends TutorialStep {
  constructor() {
    super(GuideStepId.RESUME_REFRESH);
  }

  override listUIEventHandler(): WindowInterest[] {
    return [
      { eventType: UIManager.EVENT_SHOW, uiName: UIName.STAFF_ROSTER, handler: this.pointAtRecruitment },
      { eventType: UIManager.EVENT_SHOW, uiName: UIName.STAFF_RESUME, handler: this.pointAtRefresh },
      { eventType: UIManager.EVENT_SHOW, uiName: UIName.STAFF_HR_LVL, handler: this.pointAtUpgrade },
    ];
  }

  async execute() {
    await this.talk(16050, true);
    const hint = { saves: 'GuideResumeRefresh' };
    await this.pointAt(UIName.RESTAURANT, (main: UIRestaurantWindow) => main.btnEmployee, hint);
  }

  private pointAtRecruitment() {
    void this.pointAt(UIName.STAFF_ROSTER, (roster: UIStaffRosterWindow) => roster.btnRecruitment);
  }

  private async pointAtRefresh() {
    await this.talk(16053);
    const board = Zorv.uiManager.get(UIName.STAFF_RESUME) as UIStaffResumeWindow | undefined;
    // What the board offers comes with its list.
    await this.until(() => !board?.isValid || board.getFirstStaffResumeItem());
    // Players who have used up today's free refreshes know them already, and so do those whose head hunter has learnt enough.
    if (board?.btnFreeRefresh.node.running !== false && !this.getSystem(StaffModel).hr?.canUpgrade()) {
      await this.pointAt(UIName.STAFF_RESUME, () => board?.btnFreeRefresh, { talk: 16061 });
      // Where somebody good would be lost, the board asks first.
      await this.until(() => !Zorv.uiManager.isOpen(UIName.PROMPT));
    }
    await this.talk(16055);
    await this.pointAt(UIName.STAFF_RESUME, (resumes: UIStaffResumeWindow) => resumes.hrTips, { talk: 16057 });
  }

  private async pointAtUpgrade() {
    await this.pointAt(UIName.STAFF_HR_LVL, (hunter: UIStaffHrWindow) => hunter.btnUpgrade, { talk: 16058 });
    await this.talk(16059);
    this.finish();
  }
}
