/*
 * Keeps the pool's bubble and the animation of its ideas in step with whether the inspiration is
 * full. The model gives the state on construction, and INSPIRATION_BUBBLE events give it later. In
 * both cases the bubble is settled first and the animation then follows isCalling; a new skin just
 * has the animation set again.
 */
import type { Node } from '@engine/node';
import { GameSystem } from '@/framework/game-system';
import { playClick } from '@/framework/ui/play-click';
import type { NotificationInterest } from '@/framework/world/entity';
import { EventType, FuncId, UIName } from '@/game/common/vocabulary';
import { InspirationModel } from '@/models/dishes/inspiration-model';
import { NewInspirationPotModel } from '@/models/dishes/new-inspiration-pot-model';
import { FuncModel } from '@/models/functions/func-model';
import { showEffect } from '@/world/effects/part-effect';
import { DoorFurniture } from './door-furniture';
import type { Furniture } from './furniture';

/** Inspiration gathers in the pool. Its ideas drift, and jump once there is something to collect. */
export class WishPool extends DoorFurniture {
  protected readonly icon = 'Common/icon_jh_linggan';
  protected readonly window = UIName.DISH_INSPIRATION;

  constructor(...piece: ConstructorParameters<typeof Furniture>) {
    super(...piece);
    this.wantBubble(GameSystem.get(InspirationModel).isFull);
    this.moveIdeas();
  }

  override listNotificationInterests(): NotificationInterest[] {
    return [{ eventType: EventType.INSPIRATION_BUBBLE, handler: this.onInspiration }];
  }

  override changeSkin(node: Node) {
    super.changeSkin(node);
    this.moveIdeas();
  }

  protected open() {
    playClick();
    if (GameSystem.get(FuncModel).isUnlockFuncTips(FuncId.INSPIRATION)) this.openWindow();
  }

  private onInspiration(isFull: boolean) {
    this.wantBubble(isFull);
    // Not being full any more also restarts the pot model: it is reset first and then checks its
    // inspiration anew. The constructor leaves the pot alone.
    if (!isFull) {
      const pot = Zorv.modelManager.getModel(NewInspirationPotModel);
      pot?.reset();
      pot?.checkInspirationInfo();
    }
    this.moveIdeas();
  }

  private moveIdeas() {
    // Reads isCalling at this moment, so a call before wantBubble would choose the animation by
    // the former state.
    showEffect(this.node.find('Effect2'), this.isCalling ? 'man' : 'you');
  }
}
