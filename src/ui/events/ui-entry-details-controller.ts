/*
 * Finds out whether the player owns the pass of an event, and leads on to the pass window. On show
 * it takes the pass from the event, watches it and asks the server only if its item map is empty.
 * The filled map then lets the bridged handler set isPurchase, which the windows draw.
 */
import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { ActivityFuncId } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import type { ActivityInfo } from '@/models/events/activity-info';
import { ActivityPassInfo } from '@/models/events/activity-pass-info';
import { PaymentUtility } from '@/services/payment-utility';
import { type Season, seasons } from './season';

/** What an event is about, and whether the player has its pass. */
export class UIEntryDetailsController extends UIViewModel {
  isPurchase = false;
  private pass: ActivityPassInfo | null = null;

  override listNotificationInterests() {
    return [{ eventType: 'on_btn_pass_details', handler: this.onPassClicked }];
  }

  override async onShow(event: ActivityInfo) {
    this.pass = event.getFuncActivityByFuncId(ActivityFuncId.Pass);
    if (!this.pass) return;
    this.watch(this.pass);
    if (!this.pass.passItemListMap.size) await NetRequest.getInstance().reqGetActivityPassInfo(this.pass.funcIdInfo);
  }

  override onClose() {
    this.unwatchAll();
  }

  @bridgeable(ActivityPassInfo, 'passItemListMap')
  protected onBridgeablePassItemListMap(pass: ActivityPassInfo) {
    // An empty map means that nothing is known yet, so isPurchase keeps its value.
    if (!pass.passItemListMap.size) return;
    // With payment closed this is false even for a player who has the pass.
    this.isPurchase = !PaymentUtility.isPaymentClosed() && pass.isPurchase(pass.config?.ItemId[0] ?? 0);
  }

  private onPassClicked() {
    if (!this.pass) return;
    void Zorv.uiManager.show(seasons[this.pass.id as Season].pass, this.pass);
    this.closeUI();
  }
}
