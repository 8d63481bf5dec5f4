/*
 * Lets the player invite special guests, raise the level and draw the rewards of the daily steps.
 * On opening it asks the server, and the event DALY_SCALE_UPDATE then leads to update, which hands
 * the model and the steps to the window. Until that has happened solicitModel is null and request
 * sends nothing, so no action rests on old data. The three actions share one guard.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { I18n } from '@/game/common/i18n';
import { DinerType, EventType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { DinerModel } from '@/models/diners/diner-model';
import type { AdvancedDinerSolicitDailyData } from '@/models/solicit/advanced-diner-solicit-daily-data';
import { AdvancedDinerSolicitModel, type SolicitRecord } from '@/models/solicit/advanced-diner-solicit-model';
import { oneAtATime } from '@/services/one-at-a-time';

/** Special guests are invited to come at once. */
export class UIDailySaleController extends UIViewModel {
  /** Null until the server has told how things stand. */
  solicitModel: AdvancedDinerSolicitModel | null = null;
  solicitTaskList: readonly AdvancedDinerSolicitDailyData[] = [];
  /** The last answer that the window has shown. */
  private answer: SolicitRecord | null = null;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'btn_solicit_recruit', handler: this.onBtnRecruitClicked },
      { eventType: 'btn_solicit_upgrade', handler: this.onBtnUpgradeClicked },
      { eventType: 'btn_solicit_task_reward', handler: this.onTaskClicked },
    ];
  }

  /** What is known from earlier is out of date. */
  override async onShow() {
    // The data held at opening counts as shown already, so update passes it over until the model
    // has another object.
    this.answer = this.getSystem(AdvancedDinerSolicitModel).data;
    // Listened for before the request goes out, or an update that comes with the answer would be
    // missed.
    this.on(EventType.DALY_SCALE_UPDATE, this.update, this);
    await NetRequest.getInstance().reqNewCustomerGetSolicitData();
  }

  /**
   * Back to the state before the first answer, so that the next opening waits for the server
   * again.
   */
  override onClose() {
    this.solicitModel = null;
    this.solicitTaskList = [];
  }

  /** The model asks by itself when a wait is over. */
  private update() {
    const solicit = this.getSystem(AdvancedDinerSolicitModel);
    // Compared by identity, so an event that comes with the same data object changes nothing.
    if (solicit.data === this.answer) return;
    this.answer = solicit.data;
    this.solicitModel = solicit;
    this.solicitTaskList = solicit.getSolicitDailyTaskList();
  }

  private async onBtnRecruitClicked() {
    // Taken before the wait, so that the view closed below is the one in which the button was
    // tapped.
    const { view } = this;
    const guests = this.getSystem(DinerModel).getDinersByType(DinerType.ADVANCED);
    if (!guests.length) messages.toast(I18n.t('达人顾客未到店'));
    else if (await this.request(() => NetRequest.getInstance().reqNewCustomerSolicit())) {
      // Not empty, as checked above. The request names no guest; one is picked here after it has
      // gone well, and the event passes that guest on.
      const guest = Zorv.Utility.oneOf(guests)!;
      this.emit(EventType.DAILY_SOLICIT_ADVANCED_DINER, guest);
      this.closeUI(view);
    }
  }

  private onBtnUpgradeClicked() {
    void this.request(() => NetRequest.getInstance().reqNewCustomerSolicitUpgrade());
  }

  private async onTaskClicked() {
    // Which step was tapped makes no difference: one request serves the whole row, and it is not
    // sent when there is nothing to draw.
    if (!this.solicitModel?.isDrawSolicitDailyTaskRewards()) return;
    const reply = await this.request(() => NetRequest.getInstance().reqNewCustomerSolicitDrawRewards());
    if (reply) void Utils.showRewards(reply.rewardChangeInfo);
  }

  private async request<T>(work: () => Promise<T>) {
    // Callers that need a reply test it first, so null before the first answer ends the action
    // quietly.
    return this.solicitModel ? this.once(work) : null;
  }
}
