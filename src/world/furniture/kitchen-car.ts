import type { Node } from '@engine/node';
import { tween } from '@engine/tween';
import type { NotificationInterest } from '@/framework/world/entity';
import { EventType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { hideEffect, showEffect } from '@/world/effects/part-effect';
import { unveil } from '@/world/effects/unveil';
import { type Order, OrderState } from '@/world/orders/order';
import { Furniture } from './furniture';
import { Plate } from './plate';

const FOOD_POINTS = 4;
const TRASH = 10;

interface FoodPoint {
  plate: Plate;
  /** 0: empty. */
  dishId: number;
}

/** The food truck. On its counter stands what the chefs have finished, until somebody brings it to the diner. */
export class KitchenCar extends Furniture {
  private foodPoints: FoodPoint[] = [];
  /** Finished dishes for which the counter has no room, the oldest first. */
  private readonly waiting: number[] = [];
  /** Resolves once the player has seen the new truck; null while there was none. */
  renewal: Promise<void> | null = null;

  constructor(...piece: ConstructorParameters<typeof Furniture>) {
    super(...piece);
    this.findParts();
  }

  override listNotificationInterests(): NotificationInterest[] {
    return [
      { eventType: EventType.CHEF_COOKING_END, handler: this.onCooked },
      { eventType: EventType.SERVING_FOOD, handler: this.onFetched },
      { eventType: EventType.QUICK_SERVING, handler: this.onFetched },
      { eventType: EventType.DINER_FLEE, handler: this.onDinerFlee },
    ];
  }

  /** What the player has worked for is not there from one picture to the next. */
  override changeSkin(node: Node) {
    node.active = false;
    this.renewal = unveil(this.node, () => {
      if (!node.alive) return;
      node.active = true;
      super.changeSkin(node);
      this.findParts();
    });
  }

  private findParts() {
    this.foodPoints = Array.from({ length: FOOD_POINTS }, (_, index) =>
      this.node.find(`DiningCar3/FoodPoint${index}`),
    ).flatMap((node) => (node ? [{ plate: new Plate(node), dishId: 0 }] : []));
    // Only a truck that is still to be repaired takes taps.
    if (this.level > 0) this.node.off('tap', this.onTouchEnd, this);
  }

  // The counter

  private onCooked(order: Order) {
    if (!this.isOwnRoom(order)) return;
    this.waiting.push(order.getFristDish().id);
    const empty = this.foodPoints.find(({ dishId }) => dishId === 0);
    if (empty) this.putNextDish(empty);
  }

  /** Removes a plate of that dish, whichever it is. */
  private onFetched(order: Order) {
    if (!this.isOwnRoom(order)) return;
    const dishId = order.getFristDish().id;
    const point = this.foodPoints.find((point) => point.dishId === dishId);
    if (point) {
      this.putNextDish(point);
      return;
    }
    const place = this.waiting.indexOf(dishId);
    if (place >= 0) this.waiting.splice(place, 1);
  }

  /** Nobody will fetch the dish. A waiter on its way sees to that itself. */
  private onDinerFlee(order: Order) {
    const { state } = order;
    const isReady =
      state === OrderState.Serving ? !order.isOccupied() : state === OrderState.Cooking && order.isDishOver();
    if (isReady) this.onFetched(order);
  }

  private putNextDish(point: FoodPoint) {
    point.dishId = this.waiting.shift() ?? 0;
    if (point.dishId === 0) {
      point.plate.clear();
      return;
    }
    point.plate.show(Utils.getCookbookIconById(point.dishId));
    this.setFoodBornEffect(point.plate.node, 0.4);
  }

  private isOwnRoom({ roomType }: Order): boolean {
    return roomType === this.node.GameMapType;
  }

  // Its repair, in the opening tutorial

  playCleanEffect() {
    this.removeBubble();
    showEffect(this.node.find('CleanerEffect'), 'yanwu');
    for (let number = 1; number <= TRASH; number++) {
      const trash = this.node.find(`Trash_${number}`);
      if (!trash) continue;
      tween(trash)
        .wait(0.3 * number)
        .to(0.3, { opacity: 0, y: trash.y + 50 });
    }
  }

  stopCleanEffect() {
    hideEffect(this.node.find('CleanerEffect'));
  }

  playDecorationEffect() {
    this.removeBubble();
    showEffect(this.node.find('CleanerEffect'), 'yanwu');
    showEffect(this.node.find('DecorationEffect'), 'chuizi');
  }

  stopDecorationEffect() {
    hideEffect(this.node.find('DecorationEffect'));
  }

  override playBornEffect(onDone?: () => void) {
    super.playBornEffect(onDone);
    const effect = this.node.find('BornEffect');
    showEffect(effect, 'chuizi');
    Zorv.timerManager.scheduleOnce(() => hideEffect(effect), 1);
  }
}
