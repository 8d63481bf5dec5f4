/*
 * Ties the board to the invitation feature. Building it sends a request for the invitation data; a
 * DALY_SCALE_UPDATE event then makes it ask the models whether its bubble is due, and a tap goes
 * through the unlock check to the window or to a toast. Both the bubble and the window need at
 * least one diner of type ADVANCED, while DoorFurniture does the actual showing.
 */
import { GameSystem } from '@/framework/game-system';
import { playClick } from '@/framework/ui/play-click';
import type { NotificationInterest } from '@/framework/world/entity';
import { I18n } from '@/game/common/i18n';
import { DinerType, EventType, FuncId, UIName } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { DinerModel } from '@/models/diners/diner-model';
import { FuncModel } from '@/models/functions/func-model';
import { AdvancedDinerSolicitModel } from '@/models/solicit/advanced-diner-solicit-model';
import { DoorFurniture } from './door-furniture';
import type { Furniture } from './furniture';

/** The board from which special guests are invited. */
export class DailySale extends DoorFurniture {
  protected readonly icon = 'Common/icon_meirizhaopin';
  protected readonly window = UIName.DAILY_SALE;

  constructor(...piece: ConstructorParameters<typeof Furniture>) {
    super(...piece);
    void NetRequest.getInstance().reqNewCustomerGetSolicitData();
  }

  override listNotificationInterests(): NotificationInterest[] {
    return [{ eventType: EventType.DALY_SCALE_UPDATE, handler: this.onUpdate }];
  }

  protected open() {
    playClick();
    if (!GameSystem.get(FuncModel).isUnlockFuncTips(FuncId.DAILY_SALE)) return;
    if (this.knowsSpecialGuests) this.openWindow();
    else messages.toast(I18n.t('KEY_CUSTOMER_UNLOCK_01'));
  }

  private onUpdate() {
    // Leaves the bubble as it stands while the feature is locked or no ADVANCED diner is known.
    if (!GameSystem.get(FuncModel).isUnlockFunc(FuncId.DAILY_SALE) || !this.knowsSpecialGuests) return;
    const solicit = GameSystem.get(AdvancedDinerSolicitModel);
    this.wantBubble(solicit.isSolicit() || solicit.isDrawSolicitDailyTaskRewards());
  }

  private get knowsSpecialGuests(): boolean {
    return GameSystem.get(DinerModel).getDinersByType(DinerType.ADVANCED).length > 0;
  }
}
