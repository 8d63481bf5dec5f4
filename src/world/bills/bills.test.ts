/*
 * Drives the bill systems of both rooms through `BillManager`, with a queue of three places from a
 * made-up config. The tests follow bills through their states, then check what the step methods
 * return, which bills a cleaning takes, and how queue places are given out and freed.
 */
import { JsonFile } from '@engine/assets';
import { addBundle } from '@engine/testing';
import { beforeEach, expect, test } from 'vitest';
import { freshFramework } from '@/framework/testing';
import { Configs } from '@/game/common/configs';
import { BBQBill } from './bbq-bill';
import { BillState, SimpleCookBook } from './bill';
import { BillManager } from './bill-manager';
import { DiningCarBill } from './dining-car-bill';

const [TABLE, OTHER_TABLE] = [13, 14];
const PLACE = { x: 1, y: 1 };
const [COOK, WAITER] = [100, 200];

const dish = (diner: number) => new SimpleCookBook(37, 20, diner);
/**
 * The diner's number serves as the seat too, which is why cleaning later returns numbers of
 * diners.
 */
const single = (diner: number, table = TABLE) => DiningCarBill.createBill(table, dish(diner), diner, 1, PLACE);

beforeEach(async () => {
  freshFramework();
  const queue = { ParamNum: 0, ParamNumArr: [], ParamNumArrs: [4, 5, 6].map((x) => [x, 4]) };
  addBundle('configs_bundle', {
    GameConfig: new JsonFile(['Line_up_point', 'BBQLine_up_point'].map((Key) => ({ Key, ...queue }))),
  });
  await Configs.initialize();
  // A system lays out its queue places once, on first use, so the new systems come after the
  // configs are loaded.
  BillManager.getInstance().clear();
});

test('the bill of a diner goes from hand to hand', () => {
  const { main } = BillManager.getInstance();
  const bill = single(1);
  main.newBill(bill);
  // Cooking for the other table finds no bill and changes nothing, hence WAIT_TO_COOK twice in the
  // expected list.
  const steps = [
    () => main.ordering(WAITER),
    () => main.endOfOrder(1),
    () => main.cooking(COOK, OTHER_TABLE),
    () => main.cooking(COOK, TABLE),
    () => bill.endOfCooking(),
    () => main.duringDinner(WAITER),
    () => main.endOfMeal(1),
    () => main.eatUp(1),
    () => main.charge(WAITER),
    () => main.endOfCharge(1),
    () => main.cleanByTableId(TABLE),
  ];
  const states = steps.map((step) => {
    step();
    return BillState[bill.state];
  });
  expect(states).toEqual([
    'ORDERING',
    'WAIT_TO_COOK',
    'WAIT_TO_COOK',
    'COOKING',
    'WAIT_FOR_DINNER',
    'DURING_DINNER',
    'EATING',
    'WAITING_CHARGE',
    'CHARGEING',
    'WAITING_FOR_CLEANING',
    'CLEANING',
  ]);
  // The first call finishes and removes the bill, so the second finds nothing to clean and the
  // lookup gives null.
  expect([main.endOfClean(TABLE), main.endOfClean(TABLE), main.getBillByObjectId(1)]).toEqual([[1], null, null]);
});

test('a step tells the player from staff', () => {
  const { main } = BillManager.getInstance();
  for (const diner of [1, 2]) main.newBill(single(diner));
  main.ordering(WAITER);
  // The waiter has bill 1 in hand, so ending its order gives null; bill 2 was in nobody's hand and
  // comes back.
  expect([main.endOfOrder(1), main.endOfOrder(2)?.ownerObjectId]).toEqual([null, 2]);
  // Ending the order released bill 1, hence true; diner 3 has no bill at all, hence false.
  expect([main.endOfCharge(1), main.endOfCharge(3)]).toEqual([true, false]);
});

test('whoever cleans a table cleans what is left there, but not under those who still eat', () => {
  const { main } = BillManager.getInstance();
  for (const [diner, table] of [
    [1, TABLE],
    [2, TABLE],
    [3, TABLE],
    [4, OTHER_TABLE],
  ] as const) {
    main.newBill(single(diner, table));
    // `endOfCharge` doesn't ask for the former state, so it is a short cut to a bill that waits
    // for cleaning. Diner 2 skips it and must keep the bill.
    if (diner !== 2) main.endOfCharge(diner);
  }
  expect(main.clean(WAITER)?.ownerObjectId).toBe(1);
  // Despite the null, the first call takes up the bill of diner 3: the next bill waiting is that
  // of diner 4.
  expect([main.cleanByTableId(TABLE), main.clean(WAITER)?.ownerObjectId]).toEqual([null, 4]);
  // Bills 1 and 3 end together, the later bill first.
  expect(main.endOfClean(TABLE)).toEqual([3, 1]);
  expect(main.getBillByObjectId(2)).not.toBeNull();
});

test('a team is cooked for in turn, pays together and leaves all its seats', () => {
  const { bbq } = BillManager.getInstance();
  const bill = BBQBill.createBBQBill(TABLE, dish(1), 5, 1, PLACE);
  bbq.newBill(bill);
  for (const diner of [2, 3]) bbq.addCookbook(1, dish(diner), diner);
  // Nothing is handed out before the bill is in COOKING.
  expect(bill.getNextCooking()).toBeNull();
  bill.cooking(COOK);
  // The fourth call gets null, which the optional chaining turns into undefined.
  expect([1, 2, 3, 4].map(() => bill.getNextCooking()?.ownerObjectId)).toEqual([1, 2, 3, undefined]);
  expect(bill.isCookingEnd()).toBe(true);
  bill.endOfCooking();
  // Diner 1 owns the bill but eats up last; the state changes only when all three dishes are
  // eaten.
  const states = [2, 3, 1].map((diner) => {
    bbq.eatUp(1, diner);
    return bill.state;
  });
  expect(states).toEqual([BillState.EATING, BillState.EATING, BillState.WAITING_CHARGE]);
  bbq.endOfCharge(1);
  // Seat 4 is not on the bill; seat 3 is, and it clears the whole team's seats, in the order they
  // were added.
  expect([bbq.cleanByTableSeat(TABLE, 4), bbq.cleanByTableSeat(TABLE, 3)]).toEqual([null, [5, 2, 3]]);
});

test('the queue has room for a team or not', () => {
  const { bbq } = BillManager.getInstance();
  // The elements run in order: once diner 1 has the first place, two are left, too few for three
  // but enough for two.
  expect([bbq.isIdleQueueUp(3), bbq.setQueueUp(1), bbq.isIdleQueueUp(3), bbq.isIdleQueueUp(2)]).toEqual([
    true,
    { x: 4, y: 4 },
    false,
    true,
  ]);
  bbq.setQueueUp(2);
  bbq.setQueueUp(3);
  // A full queue refuses even a count of 0, since at least one place must be free.
  expect([bbq.isIdleQueueUp(0), bbq.setQueueUp(4)]).toEqual([false, null]);
  bbq.deleteQueueUp(2);
  // The gap in the middle is filled; those behind it don't move up.
  expect(bbq.setQueueUp(4)).toEqual({ x: 5, y: 4 });
});
