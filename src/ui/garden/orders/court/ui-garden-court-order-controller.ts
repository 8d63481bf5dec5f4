/*
 * Shows the court's orders of the day together with the ladder of favour, and sends off finished
 * orders and claims for stage rewards. Its data comes from GardenCourtOrderModel, which load has
 * the server bring up to date on opening and on each new day; the show methods then copy it into
 * the public fields. After a successful request the fields are read from the model again, not
 * changed by hand. Claims and commits share one oneAtATime guard.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import type { RewardChangeInfo } from '@/game/common/records';
import { EventType, UIName } from '@/game/common/vocabulary';
import type { RewardRecord } from '@/game/items/reward-record';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import type { GardenCourtOrderInfo } from '@/models/garden/orders/garden-court-order-info';
import { GardenCourtOrderModel } from '@/models/garden/orders/garden-court-order-model';
import { oneAtATime } from '@/services/one-at-a-time';
import { ladderOf, StageState } from './favour-ladder';
import { tomorrowsOrder } from './tomorrows-order';

/** The window seals the order, then shows what it has brought. */
export type Seal = (rewards?: RewardChangeInfo) => void;

/** The flowers that the court wishes for today, and the favour that they earn. */
export class UIGardenCourtOrderController extends UIViewModel {
  favorability = 0;
  /** Favour at the end of the bar. */
  allFavorability = 0;
  /** Favour that each of the four stages needs, and how it stands. */
  stageFavorability: readonly number[] = [];
  /**
   * Runs parallel to stageFavorability: index 0 is stage 1.
   */
  favorabilityReceived: readonly StageState[] = [];
  /** The finest first. */
  allCourtOrders: readonly GardenCourtOrderInfo[] = [];
  /** The one that is shown whole. */
  courtOrderInfo: GardenCourtOrderInfo | null = null;
  private stageRewards: readonly (readonly RewardRecord[])[] = [];
  private readonly once = oneAtATime();

  private get court() {
    return this.getSystem(GardenCourtOrderModel);
  }

  override listNotificationInterests() {
    return [
      { eventType: 'tab_changed', handler: this.onBtnChangedTabClicked },
      { eventType: 'btn_orderPreview', handler: this.onBtnPreviewOrderClicked },
      { eventType: 'btn_stageReward', handler: this.onBtnStageRewardClicked },
      { eventType: 'btn_confirm', handler: this.onBtnConfirmClicked },
    ];
  }

  override onShow() {
    this.on(EventType.NEW_DAY, this.load, this);
    return this.load();
  }

  /** Shows what the game knows if no answer comes. */
  private async load() {
    await NetRequest.getInstance().reqGardenV2GetCourtOrderDataReq();
    this.court.markSeen();
    // The ladder has to come before showFavour, which compares the favour with its thresholds; the
    // first order is picked only after showOrders has sorted them.
    this.showLadder();
    this.showOrders();
    this.showFavour();
    this.courtOrderInfo = this.allCourtOrders[0] ?? null;
  }

  override onClose() {
    this.allCourtOrders = [];
    this.courtOrderInfo = null;
    this.stageFavorability = [];
    this.stageRewards = [];
    this.favorabilityReceived = [];
  }

  private showLadder() {
    const ladder = ladderOf(this.court.gardeningValue);
    // For a level without a row the ladder stays as it was, which is empty on a first opening.
    if (!ladder) return;
    this.stageFavorability = ladder.thresholds;
    this.allFavorability = ladder.max;
    this.stageRewards = ladder.rewards;
  }

  private showOrders() {
    // An order without a level row counts as quality 0 and so goes to the end.
    const qualityOf = ({ levelConf }: GardenCourtOrderInfo) => levelConf?.OrderQuality ?? 0;
    this.allCourtOrders = this.court.getCourtOrderInfo().sort((a, b) => qualityOf(b) - qualityOf(a));
  }

  private showFavour() {
    const { favorability, rewardStageListOfDrawn } = this.court;
    this.favorability = favorability;
    this.favorabilityReceived = this.stageFavorability.map((needed, index) => {
      // Favour equal to the threshold is enough. With thresholds 10, 20, 30 and 40, favour 25 and
      // stage 1 drawn, the result is TAKEN, READY, AHEAD, AHEAD.
      if (needed > favorability) return StageState.AHEAD;
      return rewardStageListOfDrawn.includes(index + 1) ? StageState.TAKEN : StageState.READY;
    });
  }

  private onBtnChangedTabClicked(order: GardenCourtOrderInfo) {
    this.courtOrderInfo = order;
  }

  private onBtnPreviewOrderClicked() {
    const row = this.courtOrderInfo?.levelConf;
    // Uses the level of tomorrow, since the favour earned today may lead to another one by then.
    const next = row && tomorrowsOrder(row, this.court.gardeningValueTomorrow);
    if (next) void Zorv.uiManager.show(UIName.COURT_ORDER_PREVIEW, next.ID);
  }

  private async onBtnConfirmClicked(seal: Seal) {
    // Remembered across the wait, during which the player may turn to another tab.
    const order = this.courtOrderInfo;
    if (!order) return;
    const reply = await this.once(() => NetRequest.getInstance().reqGardenV2CommitCourtOrderReq(order.orderUniqueId));
    if (!reply) return;
    this.showFavour();
    this.showOrders();
    // Puts the committed order back on show, so that the window seals that one and not whichever
    // tab was opened meanwhile.
    this.courtOrderInfo = order;
    seal(reply.rewardChangeInfo);
  }

  /** What a stage brings, from 1; or a look at it. */
  private async onBtnStageRewardClicked(stage: number) {
    // Stages count from 1 and the arrays from 0. A stage that is ahead or already taken only opens
    // a window listing its rewards, and no request is sent.
    if (this.favorabilityReceived[stage - 1] !== StageState.READY) {
      void Zorv.uiManager.show(UIName.MULTIPLE_REWARDS, {
        itemInfo: this.stageRewards[stage - 1] ?? [],
        favorability: 1,
      });
      return;
    }
    const reply = await this.once(() => NetRequest.getInstance().reqGardenV2DrawFavorabilityRewardReq());
    if (!reply) return;
    // The request names no stage, so all stages are worked out again from what the model now holds
    // as drawn.
    this.showFavour();
    void Utils.showRewards(reply.rewardChangeInfo);
  }
}
