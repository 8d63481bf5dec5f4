/*
 * Shows a bubble when a COURTORDER event asks for it, and opens the order window once the garden
 * function COURT_ORDER is unlocked.
 */
import { GameSystem } from '@/framework/game-system';
import { playClick } from '@/framework/ui/play-click';
import type { NotificationInterest } from '@/framework/world/entity';
import { EventType, FuncId, UIName } from '@/game/common/vocabulary';
import { FuncModel } from '@/models/functions/func-model';
import { DoorFurniture } from '@/world/furniture/door-furniture';

/** The letter box for orders from the castle. */
export class CourtOrder extends DoorFurniture {
  protected readonly icon = 'Common/icon_order';
  protected readonly window = UIName.COURT_ORDER;

  override listNotificationInterests(): NotificationInterest[] {
    // wantBubble is the handler itself, so the argument of the event decides directly whether the
    // bubble is shown.
    return [{ eventType: EventType.COURTORDER, handler: this.wantBubble }];
  }

  protected open() {
    playClick();
    if (GameSystem.get(FuncModel).isUnlockFuncTipsGarden(FuncId.COURT_ORDER)) this.openWindow();
  }
}
