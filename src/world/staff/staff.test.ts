/*
 * Plays scenes from the life of the staff: cooking at the barbecue, waiting for a function to
 * open, being replaced or trained, buffs and idle talk. Each test opens a restaurant with its own
 * employees and the door closed, moves it on with `game.run` or by sending events, and then reads
 * node states, stats and spies.
 */
import { game } from '@engine/game';
import { host } from '@engine/host';
import { openRestaurant } from '@test/fixtures/restaurant';
import { expect, test, vi } from 'vitest';
import { EventType, FuncId, FurnitureId, RoomType } from '@/game/common/vocabulary';
import { DishData } from '@/models/dishes/dish-data';
import { FuncModel } from '@/models/functions/func-model';
import { SkillBuffData } from '@/models/skills/skill-buff-data';
import { StatType } from '@/models/skills/stat-type';
import { StaffData } from '@/models/staff/staff-data';
import type { Actor } from '@/world/actors/actor';
import { OrderState, StaffType } from '@/world/orders/order';
import type { Seat } from '@/world/orders/seat';
import { StatModifier, StatModType } from '@/world/stats/stat';
import { StatsComponent } from '@/world/stats/stats-component';
import { CookingComponent } from './cooking-component';
import { ServingState, StaffCookingState, StaffTakingOrderState } from './staff-states';

const { BBQ } = RoomType;
const SIDE_TABLE = FurnitureId.BARBECUE_TABLE_BEGIN;

/**
 * Each pair names an employee and the slot it works in. The door is closed so that diners come
 * only where a test invites them.
 */
const open = async (...staff: [staffId: number, slotId: number][]) => {
  const restaurant = await openRestaurant({ staff });
  restaurant.isDoorOpen = false;
  return restaurant;
};

test('a cook at the barbecue cooks for its own table, dish by dish, and the team eats at once', async () => {
  const { board, staff } = await open([1005, 11], [1005, 12]);
  const cooked = vi.fn();
  Zorv.eventManager.on(EventType.CHEF_COOKING_END, cooked);
  // Dish 37 is ordered twice and has to be cooked twice: three dishes, three CHEF_COOKING_END
  // events.
  const dishes = [37, 38, 37].map((id) => new DishData(id));
  const order = board.createOrder(BBQ, {} as Actor, [{} as Seat], dishes);
  // The table decides who cooks. Both cooks have the same staff id, yet only the one in slot 12
  // takes the order while the one in slot 11 stays free.
  order.tableId = SIDE_TABLE;
  board.addOrder(BBQ, order, OrderState.Cooking);
  await game.run(1);
  const isBusy = staff.map(({ node }) => node.state === StaffCookingState.Cooking);
  expect([isBusy, order.getStaffObjectId(StaffType.Chef)]).toEqual([[false, true], staff[1]!.objectId]);
  await game.run(30);
  // There is no waiter on this staff, so the order can only have reached Eating straight from the
  // cook.
  expect([cooked.mock.calls.length, order.state, order.isOccupied()]).toEqual([3, OrderState.Eating, false]);
});

test('until their function opens, cashiers and waiters leave the work to the player', async () => {
  const restaurant = await open([1004, 2], [1003, 3]);
  let isOpen = false;
  // The real method is kept and called with the model as `this`, so that all other functions
  // answer as usual and only STAFF_WORKING follows `isOpen`.
  const isUnlocked = FuncModel.prototype.isUnlockFunc;
  vi.spyOn(FuncModel.prototype, 'isUnlockFunc').mockImplementation(function (this: FuncModel, id) {
    return id === FuncId.STAFF_WORKING ? isOpen : isUnlocked.call(this, id);
  });
  await restaurant.invite();
  await restaurant.until(() => restaurant.orders.length === 1);
  await game.run(2);
  const states = () => restaurant.staff.map(({ node }) => node.state);
  expect(states()).toEqual([StaffTakingOrderState.Idle, ServingState.Idle]);
  isOpen = true;
  // A tenth of a second is enough because the cashier does not reset its elapsed time while the
  // function is closed. Its interval has long passed, so it looks for an order at the next update.
  await game.run(0.1);
  // Only the cashier is checked, as the order still has to be taken and there is nothing to serve
  // yet.
  expect(states()[0]).toBe(StaffTakingOrderState.TakingOrder);
});

test('a successor takes over on the spot; others stay who they are', async () => {
  const { staff } = await open([1001, 1], [1003, 3]);
  const [chef, waiter] = staff;
  const former = chef!.staffData;
  const { position } = chef!.node;
  // The same staff id with another object id, 77, which has to show up on the actor. The waiter
  // gets the event too and must ignore it.
  const successor = new StaffData(1001, 77);
  Zorv.eventManager.emit(EventType.REPLACE_STAFF, former, successor);
  expect([chef!.objectId, chef!.staffData, chef!.node.position]).toEqual([77, successor, position]);
  expect(waiter!.staffData.id).toBe(1003);
});

test('who has been trained works faster at once, and keeps what others add', async () => {
  const [chef] = (await open([1001, 1])).staff;
  const cooking = chef!.node.get(CookingComponent)!;
  chef!.addStatModifier(StatType.CookTime, new StatModifier(100, StatModType.Percent, chef!));
  const { staffData } = chef!;
  const before = cooking.getStatValue(StatType.CookTime);
  const { value } = staffData.baseStats.get(StatType.CookTime)!;
  // Changes the staff data only; the actor's stats follow with UPDATE_STAFFS. The cooking time
  // must then be half of what it was with the modifier, which fails if training removes the
  // modifier.
  staffData.setBaseStatValue(StatType.CookTime, value + 100 + value);
  Zorv.eventManager.emit(EventType.UPDATE_STAFFS);
  expect(cooking.getStatValue(StatType.CookTime)).toBeCloseTo(before / 2);
});

const FASTER_WALK = 187;
const speedOf = (staff: Actor) => staff.node.get(StatsComponent)!.getStatValue(StatType.MoveSpeed);
const glowsOf = (staff: Actor) => Zorv.Utility.findNodeByName(staff.node, 'BuffEffect');

test('a successor brings buffs of its own, and neither those nor the glow of the former one', async () => {
  const { staff } = await open([1003, 3]);
  const [waiter] = staff;
  const plain = speedOf(waiter!);
  const apply = () => Zorv.eventManager.emit(EventType.APPLY_BUFF, new SkillBuffData(FASTER_WALK));
  apply();
  expect([speedOf(waiter!) / plain, glowsOf(waiter!)]).toEqual([1.2, expect.anything()]);
  const { staffData } = waiter!;
  // Former and successor are the same data, so a difference in speed can only come from the buffs
  // and not from other base stats.
  Zorv.eventManager.emit(EventType.REPLACE_STAFF, staffData, staffData);
  expect([speedOf(waiter!), glowsOf(waiter!)]).toEqual([plain, null]);
  apply();
  // The buff counts once again. Had the first one stayed, the factor would not be 1.2.
  expect(speedOf(waiter!) / plain).toBe(1.2);
});

test('nobody chatters without a pause', async () => {
  const [cashier] = (await open([1004, 2])).staff;
  const speak = vi.spyOn(cashier!, 'speak').mockImplementation(() => {});
  // Fixes the outcome of chance, so that only the pause decides when the cashier speaks.
  vi.spyOn(host, 'random').mockReturnValue(0);
  // The pause is 20 seconds: after 19 only the first remark has been made, after 21 the second as
  // well.
  await game.run(19);
  expect(speak).toHaveBeenCalledTimes(1);
  await game.run(2);
  expect(speak).toHaveBeenCalledTimes(2);
});
