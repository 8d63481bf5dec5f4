/*
 * Lets whole restaurants run for five minutes of game time and measures them against the seconds
 * that prices assume. Meals are counted by the event that follows them, dirty seats by looking at
 * the orders once a second. The tests cover the pace of seat, chef and waiter, the tidiness of a
 * full house, and the gain from tapping.
 */
import { game } from '@engine/game';
import { expect, test } from 'vitest';
import { EventType, RoomType } from '@/game/common/vocabulary';
import { OrderState } from '@/world/orders/order';
import { CHEF_SECONDS, SEAT_SECONDS, WAITER_SECONDS } from '../tools/economy';
import { LARGE_TEAM, type Restaurant } from './fixtures/furnish';
import { openRestaurant } from './fixtures/restaurant';
import { Tapper } from './fixtures/tapper';

const SECONDS = 300;
/**
 * Takes the staff in the given slots out of the large team, which makes the remaining kind of work
 * the bottleneck.
 */
const without = (...slots: number[]) => LARGE_TEAM.filter(([, slot]) => !slots.includes(slot));

/** Prices are made for this pace: see the tables' README. Each restaurant lacks only what is measured. */
const limits: [limit: string, restaurant: Restaurant, count: number, seconds: number][] = [
  ['seat', { tables: 1, staff: LARGE_TEAM }, 4, SEAT_SECONDS],
  ['chef', { tables: 6, staff: without(4, 7) }, 1, CHEF_SECONDS],
  ['waiter', { tables: 6, staff: without(5, 8) }, 1, WAITER_SECONDS],
];

test.each(limits)(
  'a meal takes a %s about as long as prices assume',
  async (_, restaurant, count, seconds) => {
    await openRestaurant({ ...restaurant, dishes: [56, 1, 2, 3, 4] });
    // The first minute fills the restaurant and is not counted, since the listener is added after
    // it.
    await game.run(60);
    let meals = 0;
    Zorv.eventManager.on(EventType.SHOW_DIRTY, () => meals++);
    await game.run(SECONDS);
    // Working seconds per meal, divided by the assumed ones. If 4 seats see 24 meals in 300
    // seconds, each took 4 * 300 / 24 = 50 seat seconds. Without any meal the ratio is infinite
    // and fails the upper limit.
    const ratio = (count * SECONDS) / meals / seconds;
    expect(ratio).toBeGreaterThan(0.75);
    expect(ratio).toBeLessThan(1.25);
  },
  60_000,
);

test.each([1, 3, 8, 18])(
  'at level %d a full house is tidy although nobody taps',
  async (level) => {
    const { board } = await openRestaurant({ level });
    const seats = board.getTables(RoomType.KITCHEN).flatMap((table) => table.seats).length;
    await game.run(60);
    let dirty = 0;
    for (let second = 0; second < SECONDS; second++) {
      await game.run(1);
      // Adds up the dirty seats of each second, so the sum divided by the seconds is their
      // average. With 20 seats it must stay below 4.
      dirty += board.getOrders(RoomType.KITCHEN).filter(({ state }) => state === OrderState.Clean).length;
    }
    expect(dirty / SECONDS).toBeLessThan(seats / 5);
  },
  60_000,
);

test('whoever taps along sells half as much again in a small restaurant', async () => {
  const hand = new Tapper();
  const mealsWith = async (tap: () => void) => {
    // Each run opens a restaurant of its own and counts from the first second, so both include the
    // same slow beginning.
    await openRestaurant({ tables: 3, dishes: [56, 1, 2] });
    let meals = 0;
    Zorv.eventManager.on(EventType.SHOW_DIRTY, () => meals++);
    for (let second = 0; second < SECONDS; second++) {
      await game.run(1);
      tap();
    }
    return meals;
  };
  // The run with taps ends before the one without begins. If the latter sells 20 meals, the former
  // must sell more than 30.
  expect(await mealsWith(() => hand.tap())).toBeGreaterThan(1.5 * (await mealsWith(() => {})));
}, 60_000);
