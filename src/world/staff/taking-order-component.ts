/*
 * Drives a cashier between two states: in Idle it looks for an order that waits to be taken, in
 * TakingOrder it walks to the diner and stays for the collecting time. `_order` links the two and
 * has to be set before TakingOrder is entered. The exit handler passes the order on to the kitchen
 * however the state ends, unless `_order` was cleared before, which is how an order is dropped.
 */
import type { IEventHandler } from '@/framework/event-manager';
import { EventType, FuncId, RoomType } from '@/game/common/vocabulary';
import { FuncModel } from '@/models/functions/func-model';
import { StatType } from '@/models/skills/stat-type';
import { type Order, OrderState, StaffType } from '@/world/orders/order';
import { StaffComponentBase } from './staff-component-base';
import { StaffTakingOrderState } from './staff-states';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.SERVING_TAKE_AN_ORDER]: [order: Order];
  }
}

/** A cashier: goes to those who want to order, and passes their orders on to the kitchen. */
export class TakingOrderComponent extends StaffComponentBase {
  private _order: Order | null = null;

  override listEventInterests(): IEventHandler[] {
    return [
      { eventType: EventType.DINER_REMOVE_ORDER, callback: this.onOrderRemoved },
      { eventType: EventType.QUICK_TAKE_AN_ORDER, callback: this.onTakenByPlayer },
      { eventType: EventType.DINER_FLEE, callback: this.onDinerFlee },
    ];
  }

  override start() {
    const { Idle, TakingOrder } = StaffTakingOrderState;
    this.fsm.add(Idle, this.enterIdle.bind(this), this.lookForWork.bind(this));
    this.fsm.add(TakingOrder, this.enterTaking.bind(this), this.take.bind(this), this.exitTaking.bind(this));
    this.changeState(Idle);
  }

  private enterIdle() {
    // The exit handler of TakingOrder still needs the order, so it has to run before this.
    this._order = null;
    this.owner.pathfinding(this.owner.staffData.getIdlePosition());
  }

  private lookForWork(seconds: number) {
    this._elapsed += seconds;
    if (this._elapsed < this._interval) {
      // Talk fills the updates between two looks at the board. `talkIdle` keeps its own pause, so
      // calling it this often does no harm.
      this.owner.talkIdle();
      return;
    }
    // Comes before the reset of the elapsed time. While the function is closed it is asked for
    // again at each update, and work begins as soon as it opens.
    if (!this.getSystem(FuncModel).isUnlockFunc(FuncId.STAFF_WORKING)) return;
    this._elapsed = 0;
    const order = this.board.findOrderByState(this.gameMapType, OrderState.TakingOrder);
    if (!order) return;
    this._order = order;
    order.occupied(this.owner, StaffType.Cashier);
    this.changeState(StaffTakingOrderState.TakingOrder);
  }

  private enterTaking() {
    const { position, workingPosition, standDirection } = this._order!.defaultSeat;
    const place = this.gameMapType === RoomType.BBQ ? position : workingPosition;
    this.owner.pathfinding(place, () => this.owner.playOrderAnimation(standDirection));
  }

  private take(seconds: number) {
    // The collecting time starts on arrival, however long the walk was.
    if (this.owner.isMoving) return;
    if (this.isDue(seconds, this.getStatValue(StatType.CollectTime))) this.changeState(StaffTakingOrderState.Idle);
  }

  /** `isQuick`: the player was faster, and the diner knows. */
  private exitTaking(isQuick = false) {
    const order = this._order;
    if (!order) return;
    // The order becomes free and ready for cooking before it is back on the board, where a cook
    // may find it.
    order.free(OrderState.Cooking);
    this.board.addOrder(this.gameMapType, order);
    if (!isQuick) this.emit(EventType.SERVING_TAKE_AN_ORDER, order);
  }

  private onOrderRemoved(order: Order) {
    if (this.isTaking(order)) this.giveUp();
  }

  private onTakenByPlayer(order: Order) {
    if (this.isTaking(order)) this.changeState(StaffTakingOrderState.Idle, true);
  }

  private onDinerFlee(order: Order) {
    // Asks only for the id, whereas the other two handlers also want the cashier to be in
    // TakingOrder.
    if (order.id === this._order?.id) this.giveUp();
  }

  /** The diner takes the order off the board. */
  private giveUp() {
    // Cleared before the change of state, or `exitTaking` would send the order of a diner who has
    // left to the kitchen.
    this._order = null;
    this.changeState(StaffTakingOrderState.Idle);
  }

  private isTaking({ id }: Order): boolean {
    return id === this._order?.id && this.fsm.currentState === StaffTakingOrderState.TakingOrder;
  }
}
