import { GameSystem } from '@/framework/game-system';
import type { NotificationInterest } from '@/framework/world/entity';
import { EventType, FuncId } from '@/game/common/vocabulary';
import { FuncModel } from '@/models/functions/func-model';
import { Furniture } from '@/world/furniture/furniture';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.GARDEN_UPDATE_UNLOCK]: [];
  }
}

/** Stands there once the garden is open. */
export class GardenHouse extends Furniture {
  constructor(...piece: ConstructorParameters<typeof Furniture>) {
    super(...piece);
    this.node.off('tap', this.onTouchEnd, this);
    this.showBody();
  }

  override listNotificationInterests(): NotificationInterest[] {
    return [{ eventType: EventType.GARDEN_UPDATE_UNLOCK, handler: this.showBody }];
  }

  private showBody() {
    const body = this.node.find('Body');
    if (body) body.active = GameSystem.get(FuncModel).isUnlockFunc(FuncId.GARDEN);
  }
}
