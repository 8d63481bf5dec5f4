import { UIViewModel } from '@/framework/ui/ui-view-model';
import type { Count, Func } from '@/game/common/records';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { AdsUtility } from '@/services/ads-utility';
import { oneAtATime } from '@/services/one-at-a-time';
import { learnTasks } from '@/ui/events/learn-tasks';

const PLAIN = 0;

/** What a surf run has brought, to be taken once, or twice as much for a video. */
export class UISummerEndOfGameController extends UIViewModel {
  distance = 0;
  baseRewards: readonly Count[] = [];
  extraRewards: readonly Count[] = [];
  private _funcIdInfo: Func | null = null;
  /** What a refused claim was paid with: nobody watches two videos for one reward. */
  private payment = PLAIN;
  private isRefused = false;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'get_rewards', handler: this.onGetRewardsClicked },
      { eventType: 'double_rewards', handler: this.onDoubleRewardsClicked },
    ];
  }

  override onShow(funcIdInfo: Func, baseRewards: readonly Count[], extraRewards: readonly Count[], distance: number) {
    this._funcIdInfo = funcIdInfo;
    this.payment = PLAIN;
    this.isRefused = false;
    this.distance = distance;
    this.baseRewards = baseRewards;
    this.extraRewards = extraRewards;
  }

  override onClose() {
    this.baseRewards = [];
    this.extraRewards = [];
  }

  private onGetRewardsClicked() {
    void this.once(() => this.claim());
  }

  private onDoubleRewardsClicked() {
    void this.once(async () => {
      this.payment ||= (await AdsUtility.watch({ reportName: 'ADSummerEndOfGameDoubleRewards' })) ?? PLAIN;
      if (this.payment) await this.claim();
    });
  }

  /** A refused claim can be made once more; after that, nobody is kept waiting. */
  private async claim() {
    const reply = await NetRequest.getInstance().reqActivityExtraRewards(this._funcIdInfo!, this.payment);
    if (reply) {
      void Utils.showRewards(reply.rewardChangeInfo);
      void learnTasks(this._funcIdInfo!);
    }
    if (reply || this.isRefused) this.closeUI();
    this.isRefused = !reply;
  }
}
