/*
 * Takes a dining table from served dish to cleaned seat. Order events put food and leftovers on
 * the seats. Cleaning comes in two ways: the player's tap on the bubble, which takes the orders
 * off the board and ends by timer, or a pair of start and end events. Both meet in startCleaning
 * and endCleaning, which share the _cleaning flag. Handlers first check that the order or table id
 * is this table's own.
 */
import type { NotificationInterest } from '@/framework/world/entity';
import { GameConfigUtil } from '@/game/common/game-config';
import { EventType } from '@/game/common/vocabulary';
import { hideEffect, showEffect } from '@/world/effects/part-effect';
import type { Order } from '@/world/orders/order';
import { SeatState } from '@/world/orders/seat';
import { Table } from './table';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.QUICK_CLEAN]: [tableId: number];
  }
}

/** A table of the dining car. Everybody there orders alone; whoever cleans, cleans the whole table. */
export class DiningTable extends Table {
  /**
   * True from startCleaning to endCleaning. It blocks a second forceClean and keeps onShowDirty
   * from raising a bubble meanwhile.
   */
  private _cleaning = false;

  constructor(...piece: ConstructorParameters<typeof Table>) {
    super(...piece);
    this.registerSeats();
  }

  override listNotificationInterests(): NotificationInterest[] {
    return [
      { eventType: EventType.SHOW_FOOD, handler: this.onShowFood },
      { eventType: EventType.SHOW_DIRTY, handler: this.onShowDirty },
      { eventType: EventType.SHOW_CLEAN_EFFECT_START, handler: this.onCleaningStart },
      { eventType: EventType.SHOW_CLEAN_EFFECT_END, handler: this.onCleaningEnd },
      { eventType: EventType.DINER_FLEE, handler: this.onDinerFlee },
    ];
  }

  override onBubbleTouchEnd() {
    this.forceClean();
  }

  /** Cleans the table by the player's hand, without staff. */
  forceClean() {
    if (this._cleaning) return;
    this.removeBubble();
    this.startCleaning();
    // The seats are kept from this call because the orders leave the board now, while the
    // leftovers go only when the timer fires.
    const seats = this.board.removeOrderByDiningTableId(this.id);
    this.emit(EventType.QUICK_CLEAN, this.id);
    Zorv.timerManager.scheduleOnce(() => this.endCleaning(seats), GameConfigUtil.playerCleanDuration, this);
  }

  private onShowFood(order: Order) {
    if (this.isHere(order)) this.putFood(order.defaultSeat.id, order.getFristDish().id);
  }

  private onShowDirty(order: Order) {
    if (!this.isHere(order)) return;
    this.leftovers(order.defaultSeat.id);
    // A seat that gets dirty during cleaning shows its leftovers but no bubble; endCleaning looks
    // at the board again and raises it then.
    if (!this._cleaning) this.cleanBubble();
  }

  private onDinerFlee(order: Order) {
    if (this.isHere(order)) this.cleanLeftovers([order.defaultSeat.id]);
  }

  private onCleaningStart(tableId: number) {
    if (tableId !== this.id) return;
    this.removeBubble();
    this.startCleaning();
  }

  private onCleaningEnd(tableId: number, seats: readonly number[]) {
    if (tableId !== this.id) return;
    this.removeBubble();
    this.endCleaning(seats);
  }

  private startCleaning() {
    this._cleaning = true;
    showEffect(this.node.find('Body/CleanEffect'), 'yanwu');
    Zorv.audioManager.playOneShot('dasao');
  }

  /** Somebody else may have finished meanwhile. */
  private endCleaning(seats: readonly number[]) {
    this._cleaning = false;
    this.cleanLeftovers(seats);
    hideEffect(this.node.find('Body/CleanEffect'));
    const table = this.board.getTableById(this.node.GameMapType!, this.id);
    if (table?.seats.some(({ state }) => state === SeatState.Dirty)) this.cleanBubble();
  }

  private isHere({ defaultSeat }: Order): boolean {
    return defaultSeat.gourmetTableId === this.id;
  }
}
