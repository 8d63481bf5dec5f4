/*
 * Presents one applicant with stats and price, and carries out the offer. A tap goes through the
 * obstacles in order, a full team, too few coins, then doubts about the use, before hire sends the
 * request. The reply marks the applicant as hired, and the new member of staff is welcomed in a
 * group of windows. What follows, a toast and perhaps the closing of this window, waits for the
 * callback given to welcome.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import { ItemId, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { StatType } from '@/models/skills/stat-type';
import type { StaffData } from '@/models/staff/staff-data';
import { StaffModel } from '@/models/staff/staff-model';
import type { StaffResumeData } from '@/models/staff/staff-resume-data';
import { oneAtATime } from '@/services/one-at-a-time';
import { PromptUtil } from '@/services/prompt-util';
import { showMoreOf } from '@/services/show-more-of';
import { postsFor, welcome } from '@/services/staff-posts';
import { noSteps, type StatSteps, shownStats } from '@/ui/staff/stat-steps';

/** Somebody who asks for work, in full, and the offer. */
export class UIStaffResumeDetailsController extends UIViewModel {
  staffResumeData: StaffResumeData | null = null;
  /** Stats when hired, and with all stars. */
  statWrapper: StatSteps = noSteps;
  hireCost = 0;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [{ eventType: 'hire', handler: this.onBtnOfferClicked }];
  }

  override onShow(resume: StaffResumeData) {
    const staff = resume.staff!;
    this.staffResumeData = resume;
    this.statWrapper = {
      current: shownStats(staff, staff.baseStats.values()),
      next: shownStats(staff, staff.getMaxStats()),
    };
    this.hireCost = this.priceOf(staff);
  }

  override onClose() {
    this.staffResumeData = null;
    this.statWrapper = noSteps;
  }

  private priceOf({ qualityCfg }: StaffData) {
    // The last entry of HireCost is the amount; without a config for the quality the price is 0.
    const price = qualityCfg?.HireCost.at(-1) ?? 0;
    const { HireDiscount } = this.getSystem(StaffModel).hr.levelCfg;
    // A price of 1000 at a HireDiscount of 90 goes into globalStat as 900. Rounding down comes
    // last, so that fractions from either step are dropped once.
    return Math.floor(player.globalStat(StatType.HirePrice, (price * HireDiscount) / 100));
  }

  private onBtnOfferClicked() {
    const resume = this.staffResumeData;
    if (!resume || resume.isHired) return;
    // The applicant is held here, so a prompt answered later still concerns the one who was
    // tapped. Going through once keeps a second confirmation from hiring twice.
    const hire = () => void this.once(() => this.hire(resume));
    // This comes before the coins, because a player without room shouldn't be sent to buy any.
    if (this.isTeamFull()) {
      messages.toast(I18n.t('KEY_STAFF_FULL'));
      void Zorv.uiManager.show(UIName.STAFF_POOLS);
    } else if (!Utils.checkCoinEnough(this.hireCost)) showMoreOf(ItemId.COIN);
    else if (isOfUse(resume.staff!)) hire();
    else PromptUtil.showPrompt(I18n.t(postsFor(resume.staff!).length ? 'KEY_STAFF_BUY001' : 'KEY_STAFF_BUY002'), hire);
  }

  private isTeamFull() {
    const { hr } = this.getSystem(StaffModel);
    // A team of exactly HeadCountMax is already full.
    return this.getSystem(StaffModel).getStaffs().length >= hr.levelCfg.HeadCountMax;
  }

  private async hire(resume: StaffResumeData) {
    // Remembered before waiting, so that the window closed in the end is the one the offer came
    // from.
    const { view } = this;
    const reply = await NetRequest.getInstance().reqHireStaff(resume.staff!.objectId);
    if (!reply) return;
    // The board holds the same record, so it knows of the hire as well.
    resume.isHired = true;
    // Setting the same object again makes the window draw the hired state. If another applicant is
    // shown by now, that one stays.
    if (this.staffResumeData === resume) this.staffResumeData = resume;
    const staff = this.getSystem(StaffModel).getStaffByObjectId(reply.employeeInfo.uniqueId)!;
    // Read before the welcome, during which a post may still change hands; the toast is meant for
    // a post found by the hire itself.
    const hasFoundPost = staff.isWorking;
    const onEmployed = (gain: number) => {
      if (hasFoundPost) messages.toast(I18n.t('KEY_STAFF_CHANGE003'));
      // With a gain of 0 the details stay open.
      if (gain > 0) this.closeUI(view);
    };
    await Zorv.uiManager.showGroup(welcome(staff, onEmployed));
  }
}

/** Whether there is a place for somebody like that, or somebody weaker in it. */
function isOfUse(candidate: StaffData) {
  // Either is enough: a holder of quality 3 counts as weaker than a candidate of quality 4, even
  // with the higher score.
  const isWeaker = ({ quality, baseServiceScore }: StaffData) =>
    quality < candidate.quality || baseServiceScore < candidate.baseServiceScore;
  // Without any posts this gives false, and the offer then asks with a text of its own.
  return postsFor(candidate).some(({ staff }) => !staff || isWeaker(staff));
}
