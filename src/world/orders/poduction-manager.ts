import type { Node } from '@engine/node';
import { SystemBase } from '@/framework/system-base';
import type { Cell } from '@/framework/world/pathfinding';
import { GameConfigUtil } from '@/game/common/game-config';
import { RoomType } from '@/game/common/vocabulary';
import type { DishData } from '@/models/dishes/dish-data';
import { StaffModel } from '@/models/staff/staff-model';
import type { Actor } from '@/world/actors/actor';
import { GourmetTable } from './gourmet-table';
import { Order, OrderState } from './order';
import { RallyPoint } from './rally-point';
import type { Seat } from './seat';

/** The order board: where diners queue and sit, and what they wait for. Diners, staff and tables meet here only. */
export class PoductionManager extends SystemBase {
  private readonly rallyPoints = new Map<RoomType, RallyPoint[]>();
  private readonly gourmetTables = new Map<RoomType, GourmetTable[]>();
  /** By their last hand-on, the oldest first: so everybody serves first come, first served. */
  private readonly orders = new Map<RoomType, Order[]>();

  override onInitialize() {
    const { customerQueueUpPoints, bbqCustomerQueueUpPoints } = GameConfigUtil;
    const pointsAt = (cells: readonly Cell[]) => cells.map((cell) => new RallyPoint(cell));
    this.rallyPoints.set(RoomType.KITCHEN, pointsAt(customerQueueUpPoints));
    this.rallyPoints.set(RoomType.BBQ, pointsAt(bbqCustomerQueueUpPoints));
  }

  // The queue

  findEmptyRallyPoint(room: RoomType): RallyPoint | null {
    return this.findEmptyRallyPoints(room)[0] ?? null;
  }

  findEmptyRallyPoints(room: RoomType): RallyPoint[] {
    return (this.rallyPoints.get(room) ?? []).filter((point) => point.isEmpty());
  }

  // Tables

  addGourmetTable(
    room: RoomType,
    tableId: number,
    seatMarkers: readonly Node[],
    seatCells: readonly Cell[],
    workingCells: readonly Cell[],
  ) {
    this.gourmetTables.set(room, [
      ...this.getTables(room),
      new GourmetTable(tableId, seatMarkers, seatCells, workingCells),
    ]);
  }

  setGourmetTableSeatMarkers(room: RoomType, tableId: number, markers: readonly Node[]) {
    this.getTableById(room, tableId)?.setSeatMarkers(markers);
  }

  getTables(room: RoomType): readonly GourmetTable[] {
    return this.gourmetTables.get(room) ?? [];
  }

  /** The tables of the barbecue at which a team gets something to eat. */
  getTablesWithCook(): readonly GourmetTable[] {
    return this.getTables(RoomType.BBQ).filter(({ id }) => this.getSystem(StaffModel).getCookOfTable(id));
  }

  getTableById(room: RoomType, tableId: number): GourmetTable | null {
    return this.getTables(room).find(({ id }) => id === tableId) ?? null;
  }

  /** The first free seat of any table that has one. */
  findEmptySeat(room: RoomType): Seat | null {
    const tables = this.getTables(room).filter((table) => table.isEmptySeat());
    return tables.length ? Zorv.Utility.oneOf(tables)!.findEmptySeat() : null;
  }

  // Orders

  getOrders(room: RoomType): readonly Order[] {
    return this.orders.get(room) ?? [];
  }

  createOrder(room: RoomType, diner: Actor, seats: Seat[], dishes: DishData[]): Order {
    const order = new Order(room, diner, seats, dishes);
    this.addOrder(room, order);
    return order;
  }

  /** Hands the order on: it goes to the end of the list. */
  addOrder(room: RoomType, order: Order | null, state = order?.state) {
    if (!order) {
      console.error('PoductionManager addOrder error, order is null');
      return;
    }
    order.setState(state!);
    this.orders.set(room, [...this.getOrders(room).filter(({ id }) => id !== order.id), order]);
  }

  /** The next one that nobody works on. A table's own staff name their table. */
  findOrderByState(room: RoomType, state: OrderState, tableId = 0): Order | null {
    const isWanted = (order: Order) =>
      order.state === state && !order.isOccupied() && (tableId === 0 || order.tableId === tableId);
    return this.getOrders(room).find(isWanted) ?? null;
  }

  removeOrder({ id, roomType }: Order) {
    this.orders.set(
      roomType,
      this.getOrders(roomType).filter((order) => order.id !== id),
    );
  }

  // Cleaning

  /** After a waiter has cleaned: in the dining car that is the whole table. Gives the seats cleaned there. */
  removeDiningOrder(order: Order): number[] {
    if (order.roomType === RoomType.KITCHEN) {
      return this.removeOrderByDiningTableId(order.defaultSeat.gourmetTableId);
    }
    // If the player was faster, others may sit there by now.
    if (this.getOrders(order.roomType).includes(order)) this.clearAway(order);
    return [];
  }

  /** Gives the seats that are clean now, the last order first. */
  removeOrderByDiningTableId(tableId: number): number[] {
    const isLeftThere = ({ state, defaultSeat }: Order) =>
      state === OrderState.Clean && defaultSeat.gourmetTableId === tableId;
    const left = this.getOrders(RoomType.KITCHEN).filter(isLeftThere).reverse();
    for (const order of left) this.clearAway(order);
    return left.map(({ defaultSeat }) => defaultSeat.id);
  }

  removeBarbecueOrder(tableId: number, seatId: number) {
    const isOfSeat = (seat: Seat) => seat.gourmetTableId === tableId && seat.id === seatId;
    const order = this.getOrders(RoomType.BBQ).find(({ seats }) => seats.some(isOfSeat));
    if (order) this.clearAway(order);
  }

  private clearAway(order: Order) {
    this.removeOrder(order);
    for (const seat of order.seats) seat.clean();
  }
}
