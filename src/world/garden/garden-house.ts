/*
 * Furniture whose Body part stands only while the garden is open, checked when it is built and
 * again on two events.
 */
import type { NotificationInterest } from '@/framework/world/entity';
import { EventType } from '@/game/common/vocabulary';
import { Furniture } from '@/world/furniture/furniture';
import { showBody } from './garden-body';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.GARDEN_UPDATE_UNLOCK]: [];
  }
}

export class GardenHouse extends Furniture {
  constructor(...piece: ConstructorParameters<typeof Furniture>) {
    super(...piece);
    // The base constructor has to run first; afterwards a tap on the house's node no longer calls
    // onTouchEnd.
    this.node.off('tap', this.onTouchEnd, this);
    showBody(this.node);
  }

  override listNotificationInterests(): NotificationInterest[] {
    return [
      { eventType: EventType.GARDEN_UPDATE_UNLOCK, handler: this.onPlayerCame },
      { eventType: EventType.CLOUDS_OPEN, handler: this.onPlayerCame },
    ];
  }

  private onPlayerCame() {
    showBody(this.node);
  }
}
