/*
 * Plays through the order board without a scene: guests queue, take seats, order, and leave dirty
 * seats that are cleaned. Each test gets a new board with two places in the kitchen's queue and
 * adds the tables it needs. Orders and seats are changed directly, in the way diners and staff
 * would do it, and the board is then asked what it offers next.
 */
import { JsonFile } from '@engine/assets';
import { Node } from '@engine/node';
import { addBundle } from '@engine/testing';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { freshFramework } from '@/framework/testing';
import { Configs } from '@/game/common/configs';
import { FurnitureId, RoomType } from '@/game/common/vocabulary';
import type { DishData } from '@/models/dishes/dish-data';
import { Actor } from '@/world/actors/actor';
import { OrderState, StaffType } from './order';
import { PoductionManager } from './poduction-manager';
import { SeatState } from './seat';

const { KITCHEN, BBQ } = RoomType;
const { TakingOrder, Cooking, Clean } = OrderState;
const TABLE = FurnitureId.DINING_TABLE_BEGIN;

let board: PoductionManager;

beforeEach(async () => {
  freshFramework();
  const queue = [
    [5, 5],
    [6, 5],
  ];
  addBundle('configs_bundle', {
    GameConfig: new JsonFile([{ Key: 'Line_up_point', ParamNum: 0, ParamNumArr: [], ParamNumArrs: queue }]),
  });
  // The queue is read from the configs when the board initializes, so the bundle has to be added
  // and loaded first. The board is made by hand here, hence the call of `onInitialize`.
  await Configs.initialize();
  board = new PoductionManager();
  board.onInitialize();
});

const cells = (count: number) => Array.from({ length: count }, (_, x) => ({ x, y: 0 }));
/**
 * Cells are numbered along x, so the x of a working position tells which of the cells a seat was
 * given.
 */
function addTable(room: RoomType, id: number, seats: number, workCells = 2) {
  const markers = cells(seats).map(() => new Node());
  board.addGourmetTable(room, id, markers, cells(seats), cells(workCells));
  return board.getTableById(room, id)!.seats;
}
/**
 * The node gets a parent so that a guest who stands up has a layer to return to.
 */
function guest(): Actor {
  const layer = new Node();
  const node = new Node();
  layer.add(node);
  return node.attach(Actor, { renderer: new Node() });
}
const dish = (id: number, Price = 10) => ({ id, levelCfg: { Price } }) as DishData;

test('the queue fills from the front', () => {
  const first = board.findEmptyRallyPoint(KITCHEN)!;
  expect([first.id, first.position]).toEqual([5_000_005, { x: 5, y: 5 }]);
  first.occupied(guest());
  board.findEmptyRallyPoint(KITCHEN)!.occupied(guest());
  expect(board.findEmptyRallyPoint(KITCHEN)).toBeNull();
  first.free();
  expect(board.findEmptyRallyPoint(KITCHEN)).toBe(first);
  expect(board.findEmptyRallyPoints(RoomType.GARDEN)).toEqual([]);
});

describe('seats', () => {
  test.each([
    [4, 2, [1, 1, 2, 2], [-1, 1, -1, 1], [0, 1, 0, 1]],
    [4, 4, [1, 1, 2, 2], [-1, 1, -1, 1], [0, 1, 2, 3]],
    [
      12,
      12,
      [1, 1, 1, 2, 2, 2, 2, 2, 2, 1, 1, 1],
      [1, 1, 1, 1, 1, 1, -1, -1, -1, -1, -1, -1],
      [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11],
    ],
  ])('of %d with %d places for staff', (count, workCells, directions, standDirections, columns) => {
    const seats = addTable(KITCHEN, TABLE, count, workCells);
    expect(seats.map(({ direction }) => direction)).toEqual(directions);
    expect(seats.map(({ standDirection }) => standDirection)).toEqual(standDirections);
    // Four seats with two cells take turns: seat 2 gets cell 2 % 2 = 0. With as many cells as
    // seats, each seat has the cell of its own index.
    expect(seats.map(({ workingPosition }) => workingPosition.x)).toEqual(columns);
  });

  test('are given away table by table, the first free one at each', () => {
    const [first, second] = addTable(KITCHEN, TABLE, 2);
    const [other] = addTable(KITCHEN, TABLE + 1, 1);
    // The table is drawn at random; taking the last of the list makes the outcome certain. Once no
    // table has a free seat nothing is drawn, which is why two calls are expected for three
    // searches.
    const pick = vi.spyOn(Zorv.Utility, 'oneOf').mockImplementation((list) => list.at(-1));
    expect(board.findEmptySeat(KITCHEN)).toBe(other);
    other!.occupied(guest());
    first!.occupied(guest());
    expect(board.findEmptySeat(KITCHEN)).toBe(second);
    second!.occupied(guest());
    expect(board.findEmptySeat(KITCHEN)).toBeNull();
    expect(pick).toHaveBeenCalledTimes(2);
  });

  test('put a guest who stands up back to where it came from', () => {
    const [seat] = addTable(KITCHEN, TABLE, 1);
    const actor = guestAt(seat!);
    const { node } = actor;
    const layer = node.parent;
    node.position = { x: 7, y: 8 };
    node.scaleX = -1;
    // Somebody who does not hold the seat cannot make its guest sit down, so the guest's node
    // stays in its layer.
    seat!.sitdown(guest());
    expect(node.parent).toBe(layer);
    seat!.sitdown(actor);
    expect([node.parent === layer, node.position, node.scaleX]).toEqual([false, { x: 0, y: 0 }, 1]);
    seat!.dirty();
    expect([node.parent, node.position, seat!.state]).toEqual([layer, { x: 7, y: 8 }, SeatState.Dirty]);
  });
});

function guestAt(seat: { occupied(actor: Actor): void }): Actor {
  const actor = guest();
  seat.occupied(actor);
  return actor;
}

describe('orders', () => {
  test('are served by their last hand-on; those in work are passed over', () => {
    const [seat] = addTable(KITCHEN, TABLE, 1);
    const [a, b, c] = [1, 2, 3].map((id) => board.createOrder(KITCHEN, guest(), [seat!], [dish(id)]));
    // Adding an order again moves it to the end instead of listing it twice.
    board.addOrder(KITCHEN, a!);
    expect(board.getOrders(KITCHEN)).toEqual([b, c, a]);
    b!.occupied(guest(), StaffType.Cashier);
    expect(board.findOrderByState(KITCHEN, TakingOrder)).toBe(c);
    b!.free(Cooking);
    expect(board.findOrderByState(KITCHEN, Cooking)).toBe(b);
    // This order names no table, so its `tableId` is 0 and a search for one table passes it over.
    expect(board.findOrderByState(KITCHEN, Cooking, TABLE)).toBeNull();
    board.removeOrder(c!);
    board.removeOrder(c!);
    expect(board.getOrders(KITCHEN)).toEqual([b, a]);
  });

  test('count equal dishes one by one', () => {
    const [seat] = addTable(BBQ, FurnitureId.BBQ_MAIN_TABLE, 1);
    const order = board.createOrder(BBQ, guest(), [seat!], [dish(1), dish(2, 5), dish(1)]);
    expect(order.getTotalPrice()).toBe(25);
    // The first 1 marks place 0 and the second marks place 2, since place 0 is done. Dish 9 is not
    // in the order and changes nothing. Dish 2 at place 1 therefore stays next throughout, and the
    // order is not over.
    const cooked = [1, 1, 9].map((id) => {
      order.setDishOver(id);
      return order.getNextDish()?.id;
    });
    expect([cooked, order.isDishOver()]).toEqual([[2, 2, 2], false]);
  });

  test('whoever cleans a dining table cleans all that is left there', () => {
    const seats = addTable(KITCHEN, TABLE, 3);
    const orders = seats.map((seat) => board.createOrder(KITCHEN, guestAt(seat), [seat], [dish(1)]));
    for (const [index, seat] of seats.entries()) {
      // The guest in the middle is still sitting there, so neither the seat nor its order may be
      // touched by the cleaning.
      if (index === 1) continue;
      seat.dirty();
      board.addOrder(KITCHEN, orders[index]!, Clean);
    }
    // Handing on orders 0 and 2 left the list as 1, 0, 2. The two to be cleaned are taken from the
    // end, which gives seat 2 before seat 0.
    expect(board.removeDiningOrder(orders[0]!)).toEqual([2, 0]);
    expect(seats.map(({ state }) => state)).toEqual([SeatState.Empty, SeatState.Occupied, SeatState.Empty]);
    expect(board.getOrders(KITCHEN)).toEqual([orders[1]]);
  });

  test('a waiter who comes too late does not chase the next team from its seats', () => {
    const [seat] = addTable(BBQ, FurnitureId.BBQ_MAIN_TABLE, 1);
    const order = board.createOrder(BBQ, guestAt(seat!), [seat!], [dish(1)]);
    board.removeBarbecueOrder(FurnitureId.BBQ_MAIN_TABLE, 0);
    guestAt(seat!);
    // The order has already left the board, so its seats are not cleaned a second time. The result
    // is empty for the barbecue in either case; the state of the seat is what shows the
    // difference.
    expect(board.removeDiningOrder(order)).toEqual([]);
    expect(seat!.state).toBe(SeatState.Occupied);
  });
});
