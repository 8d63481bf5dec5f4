/*
 * Opens the wish window if the check for GARDEN_VALUE passes, and lets skill level notifications
 * drive the bubble directly.
 */
import { GameSystem } from '@/framework/game-system';
import { playClick } from '@/framework/ui/play-click';
import type { NotificationInterest } from '@/framework/world/entity';
import { EventType, FuncId, UIName } from '@/game/common/vocabulary';
import { FuncModel } from '@/models/functions/func-model';
import { DoorFurniture } from '@/world/furniture/door-furniture';

/** Here the player's gardening level rises. */
export class WishingBottle extends DoorFurniture {
  protected readonly icon = 'Common/icon_jh_yanchujieshu';
  protected readonly window = UIName.GARDEN_WISH;

  override listNotificationInterests(): NotificationInterest[] {
    // The inherited wantBubble is itself the handler, so it receives whatever the notification
    // passes.
    return [{ eventType: EventType.GARDEN_SKILL_LEVEL_UPDATE, handler: this.wantBubble }];
  }

  protected open() {
    playClick();
    // The click has sounded by now, even if the check refuses.
    if (GameSystem.get(FuncModel).isUnlockFuncTips(FuncId.GARDEN_VALUE)) this.openWindow();
  }
}
