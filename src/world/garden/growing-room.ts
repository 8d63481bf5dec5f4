/*
 * Opens the growing window from a tap, provided the check for the garden function passes. The look
 * of the body is set through showBody during construction and again on CLOUDS_OPEN, while
 * GROWING_FLOWER_UPDATE_RED turns the bubble on or off.
 */
import { GameSystem } from '@/framework/game-system';
import { playClick } from '@/framework/ui/play-click';
import type { NotificationInterest } from '@/framework/world/entity';
import { EventType, FuncId, UIName } from '@/game/common/vocabulary';
import { FuncModel } from '@/models/functions/func-model';
import { DoorFurniture } from '@/world/furniture/door-furniture';
import type { Furniture } from '@/world/furniture/furniture';
import { isGardenOpen, showBody } from './garden-body';

/** The glasshouse in which new flowers are grown. */
export class GrowingRoom extends DoorFurniture {
  protected readonly icon = 'Common/icon_youmiao';
  protected readonly window = UIName.GARDEN_GROWING;

  constructor(...piece: ConstructorParameters<typeof Furniture>) {
    super(...piece);
    const button = this.node.find('Button');
    if (button) {
      // The tap handler moves from the whole piece to its button; a piece without a Button child
      // keeps the listeners it has.
      this.node.off('tap', this.onTouchEnd, this);
      button.on('tap', this.onTouchEnd, this);
    }
    showBody(this.node);
  }

  override listNotificationInterests(): NotificationInterest[] {
    return [
      { eventType: EventType.GROWING_FLOWER_UPDATE_RED, handler: this.onUpdate },
      { eventType: EventType.CLOUDS_OPEN, handler: this.onPlayerCame },
    ];
  }

  protected open() {
    playClick();
    if (GameSystem.get(FuncModel).isUnlockFuncTips(FuncId.GARDEN)) this.openWindow();
  }

  private onPlayerCame() {
    showBody(this.node);
  }

  private onUpdate(hasWork: boolean) {
    // A notification that arrives while the garden is closed is dropped, not stored, so the bubble
    // stays as it was until the next one.
    if (isGardenOpen()) this.wantBubble(hasWork);
  }
}
