/*
 * Keeps the board of applicants and replaces them for nothing, for coins or for a video. Each way
 * first checks that it is possible, then lets isSure ask about losses and upgrades, and ends in
 * reqStaffResumeList, which also loads the board on opening, on a new day and on staff changes.
 * That method alone turns a reply into counts and places. Two guards work together: once admits a
 * single refresh including its questions, and requests counts what the server hasn't answered yet.
 */
import { GameSystem } from '@/framework/game-system';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import { CostType } from '@/game/common/cost-type';
import { I18n } from '@/game/common/i18n';
import { isQuiet, keepQuiet, Quiet } from '@/game/common/quiet';
import { EventType, FuncId, ItemId, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { FuncModel } from '@/models/functions/func-model';
import type { StaffHrData } from '@/models/staff/staff-hr-data';
import { StaffModel } from '@/models/staff/staff-model';
import { type Resume, StaffResumeData } from '@/models/staff/staff-resume-data';
import { AdsUtility } from '@/services/ads-utility';
import { oneAtATime } from '@/services/one-at-a-time';
import { PromptUtil } from '@/services/prompt-util';
import { showMoreOf } from '@/services/show-more-of';
import { postsFor } from '@/services/staff-posts';

/** Somebody who asks for work, or the level of the head hunter that brings one more. */
export type BoardPlace = StaffResumeData | number;

/**
 * Stands until the first reply; being below 0, it keeps refreshForVideo from starting.
 */
const UNKNOWN = -1;

/** The board of today's applicants. */
export class UIStaffResumeController extends UIViewModel {
  coinRefreshNums = 0;
  leftAdRefreshCount = UNKNOWN;
  leftFreeRefreshCount = 0;
  staffResumeList: readonly BoardPlace[] = [];
  hr: StaffHrData | null = null;
  /**
   * A number and not a flag, because a reload caused by an event can overlap with another request.
   */
  private requests = 0;
  private once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'free_refresh', handler: () => void this.once(() => this.refreshFree()) },
      { eventType: 'coin_refresh', handler: () => void this.once(() => this.refreshForCoins()) },
      { eventType: 'ad_refresh', handler: () => void this.once(() => this.refreshForVideo()) },
      { eventType: 'resume', handler: this.onResumeClicked },
      { eventType: 'hr', handler: () => void Zorv.uiManager.show(UIName.STAFF_HR_LVL) },
    ];
  }

  override onShow() {
    // A question or a video that went away with the last window gives no answer any more.
    this.once = oneAtATime();
    this.leftAdRefreshCount = UNKNOWN;
    this.hr = this.getSystem(StaffModel).hr;
    this.on(EventType.UPDATE_STAFFS, this.showResumes, this);
    this.on(EventType.NEW_DAY, this.showResumes, this);
    return this.showResumes();
  }

  override onClose() {
    this.hr = null;
    this.staffResumeList = [];
  }

  /**
   * Loads without replacing anybody, and goes past canRefresh because events may call for it at
   * any time.
   */
  private showResumes() {
    return this.reqStaffResumeList(false, CostType.FREE);
  }

  /**
   * Sends the request and spreads the reply over the bound fields. A failed request or a window
   * closed meanwhile leaves them as they are.
   */
  private async reqStaffResumeList(isRefresh: boolean, costType: number, costItemId = 0) {
    this.requests++;
    // The count must fall on failure too, or refreshing and opening applicants would stay blocked.
    const reply = await NetRequest.getInstance()
      .reqStaffResumeList(isRefresh, costType, costItemId)
      .finally(() => this.requests--);
    // onClose sets hr to null, so a late reply can't fill a closed board.
    if (!reply || !this.hr) return;
    const { hr } = this;
    this.coinRefreshNums = hr.getCoinRefreshNums(reply.goldRefreshCount);
    this.leftAdRefreshCount = hr.getLeftAdRefreshCount(reply.adRefreshCount);
    this.leftFreeRefreshCount = hr.getLeftFreeRefreshCount(reply.freeRefreshCount);
    this.staffResumeList = this.placesFor(reply.resumeList);
    // It is the same record, set again so that what is bound to hr follows the changes inside it.
    this.hr = hr;
  }

  /** Applicants who stay on the board keep their record, because other windows may show it. */
  private placesFor(resumes: readonly Resume[]): BoardPlace[] {
    // Level numbers are left out, since they have no record to keep.
    const known = this.staffResumeList.filter((place) => typeof place !== 'number');
    const levels = Configs.get('StaffPoolLevel')!;
    // The last level sets the number of places, so the board has the same length however many
    // applicants come.
    return Array.from({ length: levels.at(-1)!.Resumes }, (_, index) => {
      const resume = resumes[index];
      // An empty place shows the first level that reaches it: at index 1 that is the first with
      // Resumes of 2. Each count up to the last must therefore occur in the config.
      if (!resume) return levels.find(({ Resumes }) => Resumes === index + 1)!.Level;
      const record = known.find(({ staff }) => staff?.objectId === resume.baseInfo.uniqueId);
      // Updating in place carries changes such as a hire to whoever else holds the record.
      record?.update(resume);
      return record ?? new StaffResumeData(resume);
    });
  }

  // Others in their place

  private async refreshFree() {
    // The quick checks come first, so that nobody is asked about a refresh that can't happen.
    if (!this.canRefresh() || this.leftFreeRefreshCount === 0 || !(await this.isSure())) return;
    await this.reqStaffResumeList(true, CostType.FREE);
  }

  private async refreshForCoins() {
    if (!this.canRefresh()) return;
    // Coins are checked before the questions, so nobody agrees to a loss that can't be paid for.
    if (!Utils.checkCoinEnough(this.coinRefreshNums)) showMoreOf(ItemId.COIN);
    else if (await this.isSure()) await this.reqStaffResumeList(true, CostType.COINS, ItemId.COIN);
  }

  private async refreshForVideo() {
    // The video starts only after the questions, so nobody watches one and then decides against
    // the refresh.
    if (!this.canRefresh() || this.leftAdRefreshCount <= 0 || !(await this.isSure())) return;
    const payment = await AdsUtility.watch({ reportName: 'ADStaffResumeRefresh' });
    // What watch returns serves as the cost type; without a payment no request goes out.
    if (payment) await this.reqStaffResumeList(true, payment);
  }

  private canRefresh() {
    // The load on opening counts as well, so refreshing has to wait for the first reply.
    return GameSystem.get(FuncModel).isUnlockFuncTips(FuncId.RESUME_REFRESH) && this.requests === 0;
  }

  /** Asks before good applicants are lost, and suggests a better head hunter, who finds better people. */
  private async isSure() {
    // The loss is asked about first, and a refusal ends the matter without a word about the
    // upgrade.
    if (this.hasHighQualityStaff() && !isQuiet(Quiet.LOST_RESUMES) && !(await askAboutLoss())) return false;
    // Declining the upgrade still lets the refresh go on; only accepting it stops the refresh.
    if (!this.hr?.canUpgrade() || !(await askAboutUpgrade())) return true;
    void Zorv.uiManager.show(UIName.STAFF_HR_LVL);
    return false;
  }

  /** Whether somebody on the board would be the best at a job. */
  private hasHighQualityStaff() {
    return this.staffResumeList.some((place) => {
      // Neither a closed place nor somebody already hired would be a loss.
      if (typeof place === 'number' || place.isHired) return false;
      const slots = postsFor(place.staff!);
      // Without the 0, a job with no posts would give -Infinity as the best score.
      const best = Math.max(0, ...slots.map(({ staff }) => staff?.initialScore ?? 0));
      // One free post is enough. Otherwise the best holder must be beaten: against 40 and 60, a
      // score of 50 or 60 doesn't count, but 61 does.
      return slots.some((slot) => slot.isEmpty()) || place.staff!.initialScore > best;
    });
  }

  /** While others are on their way, nobody knows who stays. */
  private onResumeClicked(place: BoardPlace) {
    if (typeof place !== 'number' && this.requests === 0) void Zorv.uiManager.show(UIName.STAFF_RESUME_DETAILS, place);
  }
}

/**
 * The tick is stored under the same key that isSure reads before asking.
 */
const askAboutLoss = () =>
  PromptUtil.confirm(
    { content: I18n.t('KEY_UI_033'), confirmText: I18n.t('KEY_UI_035'), cancelText: I18n.t('KEY_UI_034') },
    (isTicked) => keepQuiet(Quiet.LOST_RESUMES, isTicked),
  );

/**
 * This question has no tick, so it can return with the next refresh for as long as an upgrade is
 * possible.
 */
const askAboutUpgrade = () =>
  PromptUtil.confirm({
    content: I18n.t('KEY_UI_030'),
    confirmText: I18n.t('KEY_UI_031'),
    cancelText: I18n.t('KEY_UI_032'),
  });
