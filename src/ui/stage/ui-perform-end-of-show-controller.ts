/*
 * Copies the earned rewards, the cast and their comments from the stage model when the window
 * opens, and collects the rewards through the server. The two reward events, plain and for a
 * video, share one guard and end in the same collect method. The window closes only once the
 * rewards are known to be collected.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { CostType } from '@/game/common/cost-type';
import type { StagePlan } from '@/game/common/records';
import { AdConfigId } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import type { StaffData } from '@/models/staff/staff-data';
import { PerformModel } from '@/models/stage/perform-model';
import { AdsUtility } from '@/services/ads-utility';
import { oneAtATime } from '@/services/one-at-a-time';

export interface ClosingComment {
  /** Text key; the actor's name may stand in it. */
  comment: string;
  actor: StaffData;
}

/** What the finished shows have earned, to be collected once. */
export class UIPerformEndOfShowController extends UIViewModel {
  settlementRewardsInfo: StagePlan['settlementRewardsInfo'] | null = null;
  cast: readonly StaffData[] = [];
  closingComments: readonly ClosingComment[] = [];
  /**
   * Shared by both buttons, so that plain and doubled collection cannot overlap. Closing puts in a
   * new guard, so a request still pending from the last opening does not block the next one.
   */
  private once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'get_rewards', handler: () => void this.once(() => this.collect(CostType.FREE)) },
      { eventType: 'get_double_rewards', handler: () => void this.once(() => this.collectForVideo()) },
    ];
  }

  override onShow() {
    const stage = this.getSystem(PerformModel);
    if (!stage.settlementRewardsInfo) return;
    void Zorv.audioManager.playOneShot('Guide@Begin');
    this.settlementRewardsInfo = stage.settlementRewardsInfo;
    // Some have played more than once.
    this.cast = [...new Set(stage.getEndedShows().map(({ staffData }) => staffData))];
    this.closingComments = stage.getClosingComment();
  }

  override onClose() {
    this.settlementRewardsInfo = null;
    this.cast = [];
    this.closingComments = [];
    this.once = oneAtATime();
  }

  private async collectForVideo() {
    // Taken before the video, because another view, or none, may be current when it ends.
    const { view } = this;
    const place = { reportName: 'ADPerformEndOfShow', adsId: AdConfigId.PERFORM_AD_DOUBLE };
    const costType = await AdsUtility.watch(place);
    // Without a cost type the window stays open and both ways of collecting remain.
    if (costType) await this.collect(costType, view);
  }

  private async collect(costType: number, view = this.view) {
    const reply = await NetRequest.getInstance().reqPerformCollectV3(costType);
    // A missing reply alone does not decide: the window stays open only if the second question
    // cannot confirm the collection either.
    if (!reply && !(await this.isCollected())) return;
    // First: what follows a window that closes opens at once.
    this.closeUI(view);
    void Utils.showRewards(reply?.rewardChangeInfo);
  }

  /** The answer may have been lost on its way. */
  private async isCollected() {
    const isTold = await NetRequest.getInstance().reqPerformListV3();
    // Null means this request failed too. The model would then still hold its old state, which
    // says nothing about the collection.
    return isTold !== null && !this.getSystem(PerformModel).isPerformEnd();
  }
}
