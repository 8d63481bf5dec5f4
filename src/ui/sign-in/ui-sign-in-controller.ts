/*
 * Fetches the week and claims its rewards. The buttons of the days send events here, each claim
 * goes through once, and after the reply showDays takes the list anew from SignInModel for the
 * window. The controller keeps no record of its own of what is taken, so a claim shows on the
 * cards when the model knows of it.
 */
import { GameSystem } from '@/framework/game-system';
import { guardTaps } from '@/framework/tap-guard';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { ReportLogger } from '@/game/channel/report-logger';
import { GameConfigUtil } from '@/game/common/game-config';
import { AdConfigId, EventType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import type { SignInData } from '@/models/sign-in/sign-in-data';
import { SignInModel } from '@/models/sign-in/sign-in-model';
import { AdsUtility } from '@/services/ads-utility';
import { canPayGems } from '@/services/can-pay-gems';
import { oneAtATime } from '@/services/one-at-a-time';

/** `rewardType` of a claim. */
enum Claim {
  /**
   * The values go to the server as 0, 1 and 2, so their order must stay.
   */
  DAY,
  VIDEO,
  MISSED,
}

/** A week of rewards: each day has one for coming, and one for a video. */
export class UISignInController extends UIViewModel {
  signRewardsList: readonly SignInData[] = [];
  /**
   * Shared by the three kinds of claim, so that one of them under way holds back the others too.
   */
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'get', handler: (day: SignInData) => this.once(() => this.claim(day, Claim.DAY)) },
      { eventType: 'get_for_video', handler: (day: SignInData) => this.once(() => this.claimForVideo(day)) },
      { eventType: 'make_up', handler: this.onMakeUpClicked },
    ];
  }

  override onShow() {
    // The cards mark whether a missed day can be paid for, so a change of gems has to redraw them.
    this.on(EventType.BAG_UPDATE, this.showDays, this);
    this.showDays();
    // The days already known are shown first and the server's answer replaces them later; without
    // an answer they stay.
    void this.refresh();
  }

  private async refresh() {
    if (await NetRequest.getInstance().req7SignInfo()) this.showDays();
  }

  private showDays() {
    this.signRewardsList = GameSystem.get(SignInModel).getSignInfoList();
  }

  private async claimForVideo(day: SignInData) {
    const costType = await AdsUtility.watch({ reportName: 'ADSignIn', adsId: AdConfigId.SIGNIN });
    // Without a cost type nothing is claimed; otherwise it goes to the server with the claim. The
    // whole wait for the video lies inside once.
    if (costType) await this.claim(day, Claim.VIDEO, costType);
  }

  private onMakeUpClicked(day: SignInData) {
    // Checked before the claim starts: with 19 gems against a price of 20 no request is sent.
    if (canPayGems(GameConfigUtil.gemSignConsume)) void this.once(() => this.claim(day, Claim.MISSED));
  }

  private async claim({ id }: SignInData, claim: Claim, costType = 0) {
    // Day 3 sends (3, 0, false, 0) for coming and (3, 1, false, 1) for a video of cost type 1; a
    // missed day 1 sends (1, 2, true, 0).
    const reply = await NetRequest.getInstance().req7Sign(id, claim, claim === Claim.MISSED, costType);
    ReportLogger.count('SignInClaim');
    // The button of the day now offers a video.
    guardTaps('dearer');
    // Not waited for, so the days are brought up to date while the rewards are still being shown.
    if (reply) void Utils.showRewards(reply.rewardChangeInfo);
    // The next week follows at once. Without an answer nobody knows whether the day is taken.
    if (!reply || GameSystem.get(SignInModel).isFinished()) await NetRequest.getInstance().req7SignInfo();
    this.showDays();
  }
}
