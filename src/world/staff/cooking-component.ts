/*
 * Takes one order at a time from the board and cooks its dishes in turn. Idle looks for an order,
 * preparing comes in between for chefs who need it, and cooking goes on until the order has no
 * next dish and is passed on. The order, the present dish and the cooking flag hold the progress
 * across updates, while the walks report back by callback. A fleeing diner takes the chef back to
 * idle from any state.
 */
import type { IEventHandler } from '@/framework/event-manager';
import { EventType, RoomType } from '@/game/common/vocabulary';
import type { DishData } from '@/models/dishes/dish-data';
import { StatType } from '@/models/skills/stat-type';
import { type Order, OrderState, StaffType } from '@/world/orders/order';
import { StaffComponentBase } from './staff-component-base';
import { StaffCookingState } from './staff-states';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.CHEF_PREPARE_START]: [staffId: number];
    [EventType.CHEF_PREPARE_END]: [staffId: number];
    /**
     * Sent after each dish, so an order of three dishes sends it three times.
     */
    [EventType.CHEF_COOKING_END]: [order: Order];
  }
}

export { StaffCookingState as CookingState } from './staff-states';

/** A chef: cooks what has been ordered, dish by dish. A tap on its bubble finishes the step. */
export class CookingComponent extends StaffComponentBase {
  /**
   * Held from the moment an order is found until it is finished or its diner flees.
   */
  private _order: Order | null = null;
  /**
   * Empty once the order has no dish left, which is how `cook` knows that it is time to finish.
   */
  private _dishData: DishData | null = null;
  /** The time of the present dish runs. */
  private _cooking = false;

  override listEventInterests(): IEventHandler[] {
    return [{ eventType: EventType.DINER_FLEE, callback: this.onDinerFlee }];
  }

  override start() {
    this.fsm.add(StaffCookingState.Idle, this.enterIdle.bind(this), this.lookForWork.bind(this));
    this.fsm.add(StaffCookingState.Preparing, this.enterPreparing.bind(this), this.prepare.bind(this));
    this.fsm.add(StaffCookingState.Cooking, this.enterCooking.bind(this), this.cook.bind(this));
    this.changeState(StaffCookingState.Idle);
  }

  // Idle

  private enterIdle() {
    // A diner may have fled in the middle of a dish, so what is left of it is cleared here.
    this._dishData = null;
    this._cooking = false;
    this.moveTowards(this.owner.staffData.getIdlePosition());
  }

  private lookForWork(seconds: number) {
    if (this.owner.isMoving) return;
    if (!this.isDue(seconds)) return;
    const order = this.board.findOrderByState(this.gameMapType, OrderState.Cooking, this.tableId);
    if (!order) {
      this.owner.talkIdle();
      return;
    }
    this._order = order;
    this._dishData = order.getNextDish();
    // Claims the order for this chef; `finish` gives it back with `free`.
    order.occupied(this.owner, StaffType.Chef);
    this.changeState(this.needsPreparing ? StaffCookingState.Preparing : StaffCookingState.Cooking);
  }

  /** The chef's table at the barbecue; 0 stands for all tables. */
  private get tableId(): number {
    // Only the first building of the slot is used. Without a slot the result is 0 as well.
    return this.gameMapType === RoomType.BBQ ? (this.owner.staffData.slotCfg?.UnlockBuildingId[0] ?? 0) : 0;
  }

  private get needsPreparing(): boolean {
    return this.owner.staffData.isNeedPreparing();
  }

  // Preparing

  private enterPreparing() {
    // The bubble and its listener appear on arrival, and `prepare` counts no time before that
    // either.
    this.moveTowards(this.owner.staffData.getPreparingPosition(), () => {
      const { owner } = this;
      owner.playPreparingAnimation();
      owner.progress('Common/icon_jh_beicai', this.dishSeconds(StatType.PreparingTime));
      // A tap goes on to cooking at once, however much time is left.
      owner.setBubbleListener(() => this.changeState(StaffCookingState.Cooking));
      this.emit(EventType.CHEF_PREPARE_START, owner.staffData.id);
    });
  }

  private prepare(seconds: number) {
    if (this.owner.isMoving) return;
    if (!this.isDue(seconds, this.dishSeconds(StatType.PreparingTime))) return;
    this.owner.removeBubble();
    this.emit(EventType.CHEF_PREPARE_END, this.owner.staffData.id);
    this.changeState(StaffCookingState.Cooking);
  }

  // Cooking

  private enterCooking() {
    // After a tap the state changes without `prepare` having removed the bubble, so it is done
    // here.
    this.owner.removeBubble();
    // A chef who prepares has to walk over from the preparing place first; others start where they
    // are.
    if (this.needsPreparing) this.moveTowards(this.owner.staffData.getWorkPosition(), () => this.startDish());
    else this.startDish();
  }

  private startDish() {
    const { owner, _dishData: dish } = this;
    if (!dish) return;
    owner.progress(dish.config.Pic, this.dishSeconds(StatType.CookTime));
    owner.setBubbleListener(() => {
      // A tap only fills up the time. The next update then finds the dish due, so a tapped dish
      // ends by the same steps as one that took its full time.
      this._elapsed = this.dishSeconds(StatType.CookTime);
    });
    owner.playCookingAnimation();
    this._cooking = true;
  }

  /**
   * One step for each update: no dish left ends the order, a dish not yet begun is started, and a
   * running one goes on. The flag keeps a dish that the arrival callback has started from being
   * started again.
   */
  private cook(seconds: number) {
    if (this.owner.isMoving) return;
    if (!this._dishData) this.finish();
    else if (!this._cooking) this.startDish();
    else this.cookOn(this._dishData, seconds);
  }

  private cookOn(dish: DishData, seconds: number) {
    // The time needed is worked out on each update, so a change of the stat halfway through a dish
    // still counts.
    if (!this.isDue(seconds, this.dishSeconds(StatType.CookTime))) return;
    const order = this._order!;
    // Marked as done before the next dish is asked for, so that the same dish is not handed out
    // again.
    order.setDishOver(dish.id);
    this.emit(EventType.CHEF_COOKING_END, order);
    this._cooking = false;
    this._dishData = order.getNextDish();
  }

  /** A team eats as soon as everything is cooked; a single dish has to be brought. */
  private finish() {
    const order = this._order!;
    this._order = null;
    this.owner.removeBubble();
    order.free();
    // The player may have served the last dish already.
    if (order.state === OrderState.Cooking) {
      this.board.addOrder(this.gameMapType, order, order.isDishOnly() ? OrderState.Serving : OrderState.Eating);
    }
    this.changeState(StaffCookingState.Idle);
  }

  private onDinerFlee(order: Order) {
    // The event reaches all chefs, and only the one who holds this order may drop it. A chef
    // without an order matches no id.
    if (order.id !== this._order?.id) return;
    this.owner.removeBubble();
    this._order = null;
    this.changeState(StaffCookingState.Idle);
  }

  /**
   * A stat of 10 seconds and a dish factor of 1.5 give 15 seconds; without a dish the factor is 1.
   */
  private dishSeconds(stat: StatType): number {
    return this.getStatValue(stat) * (this._dishData?.getCookTimeFactor() ?? 1);
  }
}
