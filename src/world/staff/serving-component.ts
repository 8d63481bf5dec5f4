/*
 * Drives a waiter from Idle to an order that is ready to be served or, failing that, to one whose
 * table needs cleaning, and back to Idle when the work is done. The states share the order in
 * `_order`, which has to be set before a working state is entered. Passing the order on is left to
 * the exit handlers, so finishing the work and being overtaken by the player take the same path,
 * told apart by the extra argument of `changeState`.
 */
import type { Sprite } from '@engine/sprite';
import type { IEventHandler } from '@/framework/event-manager';
import { EventType, FuncId, RoomType } from '@/game/common/vocabulary';
import { FuncModel } from '@/models/functions/func-model';
import { StatType } from '@/models/skills/stat-type';
import { Plate } from '@/world/furniture/plate';
import { type Order, OrderState, StaffType } from '@/world/orders/order';
import { StaffComponentBase } from './staff-component-base';
import { ServingState } from './staff-states';

/**
 * Adds the arguments of these events to the shared event map, so that `emit` and the listeners are
 * checked against them.
 */
declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.SERVING_FOOD]: [order: Order];
    [EventType.SERVING_EATING]: [order: Order];
    [EventType.SHOW_CLEAN_EFFECT_START]: [tableId: number, firstSeat: number];
    [EventType.SHOW_CLEAN_EFFECT_END]: [tableId: number, cleaned: number[], firstSeat: number];
  }
}

/**
 * Both times count from the moment the waiter has arrived, not from the start of the walk.
 */
const SECONDS_TO_PICK_UP = 0.2;
const SECONDS_TO_SERVE = 0.5;

/** A waiter: brings what is cooked, and clears tables when nothing waits to be brought. */
export class ServingComponent extends StaffComponentBase {
  /** The dish in the waiter's hand. */
  dish!: Sprite;
  private _order: Order | null = null;
  private plate!: Plate;

  override listEventInterests(): IEventHandler[] {
    return [
      { eventType: EventType.QUICK_SERVING, callback: this.onServedByPlayer },
      { eventType: EventType.QUICK_CLEAN, callback: this.onCleanedByPlayer },
      { eventType: EventType.DINER_FLEE, callback: this.onDinerFlee },
    ];
  }

  override start() {
    this.plate = new Plate(this.dish.node);
    const { Idle, TakeFood, Serving, Cleaning } = ServingState;
    this.fsm.add(Idle, this.enterIdle.bind(this), this.lookForWork.bind(this));
    this.fsm.add(TakeFood, this.enterTakeFood.bind(this), this.takeFood.bind(this), this.exitTakeFood.bind(this));
    this.fsm.add(Serving, this.enterServing.bind(this), this.serve.bind(this), this.exitServing.bind(this));
    this.fsm.add(Cleaning, this.enterCleaning.bind(this), this.clean.bind(this), this.exitCleaning.bind(this));
    this.changeState(Idle);
  }

  // Idle

  private enterIdle() {
    this.owner.removeBubble();
    this._order = null;
    this.moveTowards(this.owner.staffData.getIdlePosition());
  }

  /**
   * Looks for work once per interval. Food comes before cleaning, and the waiter talks only when
   * neither was found. Until the function is unlocked it does nothing here, not even talk.
   */
  private lookForWork(seconds: number) {
    if (!this.isDue(seconds)) return;
    if (!this.getSystem(FuncModel).isUnlockFunc(FuncId.STAFF_WORKING)) return;
    if (this.takeOn(OrderState.Serving, ServingState.TakeFood)) return;
    if (this.takeOn(OrderState.Clean, ServingState.Cleaning)) return;
    this.owner.talkIdle();
  }

  /** Whether there was an order to take on. */
  private takeOn(orders: OrderState, work: ServingState): boolean {
    const order = this.board.findOrderByState(this.gameMapType, orders);
    if (!order) return false;
    // Has to come before `changeState`, because the enter handlers read `_order` without checking
    // for null.
    this._order = order;
    order.occupied(this.owner, StaffType.Waiter);
    this.changeState(work);
    return true;
  }

  // TakeFood

  private enterTakeFood() {
    const places = this.owner.staffData.slotCfg?.WorkPoints ?? [];
    // Without work points both coordinates are undefined and no walk begins. The check compares
    // with undefined and not for truth, so a cell with a coordinate of 0 is still valid.
    const [x, y] = Zorv.Utility.oneOf(places) ?? [];
    if (x === undefined || y === undefined) {
      console.error('WorkPoints is empty');
      return;
    }
    // The plate is filled and SERVING_FOOD sent on arrival, not at the start. Until then the food
    // still stands on the counter, which is why `onDinerFlee` asks whether the waiter is moving.
    this.moveTowards({ x, y }, () => {
      const order = this._order!;
      this.owner.setDirection(-1);
      this.plate.show(order.getFristDish().config.Pic);
      this.emit(EventType.SERVING_FOOD, order);
    });
  }

  private takeFood(seconds: number) {
    if (this.owner.isMoving) return;
    if (this.isDue(seconds, SECONDS_TO_PICK_UP)) this.changeState(ServingState.Serving);
  }

  /**
   * On the normal way to Serving the waiter keeps the order, so nothing is passed on here. If the
   * player serves it first, the order leaves from this state and needs the same handover as from
   * Serving.
   */
  private exitTakeFood(isQuick = false) {
    if (isQuick) this.exitServing(true);
  }

  // Serving

  private enterServing() {
    const { owner } = this;
    this.moveTowards(this._order!.defaultSeat.workingPosition, () => this.emit(EventType.SHOW_FOOD, this._order!));
    owner.setAnimation('work', true);
  }

  private serve(seconds: number) {
    if (this.owner.isMoving) return;
    // True on the first update after arrival, before any serving time has been counted, so the
    // plate is emptied and the waiter turned once and not on each update.
    if (this._elapsed === 0) {
      this.plate.clear();
      this.owner.setDirection(this._order!.defaultSeat.standDirection);
    }
    if (this.isDue(seconds, SECONDS_TO_SERVE)) this.changeState(ServingState.Idle);
  }

  /** `isQuick`: the player was faster, and the diner knows. */
  private exitServing(isQuick = false) {
    this.plate.clear();
    const order = this._order;
    // Empty when the diner has fled: `onDinerFlee` clears the order first, so that it is not put
    // back on the board as being eaten.
    if (!order) return;
    // The order gets its next state and loses its waiter before it returns to the board, so
    // whoever finds it there sees it as Eating and free.
    order.free(OrderState.Eating);
    this.board.addOrder(this.gameMapType, order);
    if (!isQuick) this.emit(EventType.SERVING_EATING, order);
  }

  // Cleaning

  private enterCleaning() {
    const { position, workingPosition, standDirection, gourmetTableId, id } = this._order!.defaultSeat;
    // At the barbecue the waiter cleans from the seat's own position, in other rooms from the
    // working position beside it.
    this.moveTowards(this.gameMapType === RoomType.BBQ ? position : workingPosition, () => {
      this.owner.playCleanAnimation(standDirection);
      this.emit(EventType.SHOW_CLEAN_EFFECT_START, gourmetTableId, id);
    });
  }

  private clean(seconds: number) {
    if (this.owner.isMoving) return;
    if (this.isDue(seconds, this.getStatValue(StatType.CleanTime))) this.changeState(ServingState.Idle);
  }

  private exitCleaning(isQuick = false) {
    // When the player has cleaned the table, the waiter neither takes the order off the board nor
    // reports the end of the effect.
    if (isQuick) return;
    const order = this._order!;
    const { gourmetTableId, id } = order.defaultSeat;
    // The board answers with the numbers of what it cleared, and the event passes them on together
    // with the first seat.
    const cleaned = this.board.removeDiningOrder(order);
    this.emit(EventType.SHOW_CLEAN_EFFECT_END, gourmetTableId, cleaned, id);
  }

  // What others do meanwhile

  private onServedByPlayer({ id }: Order) {
    const { currentState } = this.fsm;
    // Both states count, since the player may serve the dish while the waiter is still fetching
    // it.
    const isServing = currentState === ServingState.TakeFood || currentState === ServingState.Serving;
    if (isServing && id === this._order?.id) this.changeState(ServingState.Idle, true);
  }

  private onCleanedByPlayer(tableId: number) {
    const isCleaning = this.fsm.currentState === ServingState.Cleaning;
    // Compares tables and not orders, as the event names only the table that was cleaned.
    if (isCleaning && this._order?.defaultSeat.gourmetTableId === tableId) this.changeState(ServingState.Idle, true);
  }

  private onDinerFlee(order: Order) {
    if (order.id !== this._order?.id) return;
    // A plate that is still on the counter goes with its diner.
    if (this.fsm.currentState === ServingState.TakeFood && this.owner.isMoving)
      this.emit(EventType.SERVING_FOOD, order);
    // Has to be cleared before the change of state, or `exitServing` would hand over an order
    // whose diner is gone.
    this._order = null;
    this.plate.clear();
    this.changeState(ServingState.Idle);
  }
}
