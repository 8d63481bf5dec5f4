/*
 * Plays the barbecue room in simulated time: teams are invited, seated, served and sent home,
 * while the tests compare seats, orders, bubbles and node states along the way. Each test starts
 * with `open`, which furnishes a restaurant and shuts its door; teams then come through
 * `inviteTeam`, or a test opens the door itself. What a check sees depends on how far `game.run`
 * or `restaurant.until` has carried the game, so the order of the steps within a test matters.
 */
import { game } from '@engine/game';
import { host } from '@engine/host';
import type { Node } from '@engine/node';
import { scheduler } from '@engine/scheduler';
import { Sprite } from '@engine/sprite';
import { type SteppedClock, tapOn } from '@engine/testing';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { DinerType, EventType, FurnitureId, NetHttpApi, RoomType } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { DinerModel } from '@/models/diners/diner-model';
import { BubbleManager } from '@/world/bubbles/bubble-manager';
import type { Diner } from '@/world/diners/diner';
import { DinerTeamStateType } from '@/world/diners/diner-states';
import { DoorFurniture } from '@/world/furniture/door-furniture';
import type { TeamTable } from '@/world/furniture/team-table';
import { type Order, OrderState } from '@/world/orders/order';
import CustomerPools from '../assets/configs_bundle/CustomerPools.json';
import { BARBECUE_TEAM, BUSIEST, type Restaurant } from './fixtures/furnish';
import { receive } from './fixtures/logged-in';
import { openRestaurant } from './fixtures/restaurant';

const { BBQ } = RoomType;
const { BBQ_MAIN_TABLE, BARBECUE_TABLE_BEGIN, BARBECUE_TABLE_END } = FurnitureId;
/**
 * Teams are picked by their size, so the tests do not depend on particular ids. Without a list of
 * four in the JSON, reading `CustomerId` here throws while the module loads, and no test runs.
 */
const FOUR = CustomerPools.find(({ CustomerId }) => CustomerId.length === 4)!.CustomerId;
const PAIR = CustomerPools.find(({ CustomerId }) => CustomerId.length === 2)!.CustomerId;
/**
 * One id can belong to several teams; the set keeps it once.
 */
const EVERYBODY = [...new Set(CustomerPools.flatMap(({ CustomerId }) => CustomerId))];
/** Seconds. */
const EVENING = 240;
/** The largest team waits for twelve dishes. */
const LONGEST_STAY = 400;
/** Milliseconds. */
const HALF_AN_HOUR = 30 * 60_000;
/**
 * With this staff a finished table stays in `Clean`, which the first test needs in order to clear
 * it by a tap.
 */
const WITHOUT_WAITER = BARBECUE_TEAM.filter(([id]) => id !== 1006);

/**
 * The settings are spread last, so a test can override the defaults, as `barbecue: false` does.
 * `seats` and `orders` are functions because the board has to be read afresh at each check; an
 * array taken once would not follow orders that come and go.
 */
async function open(settings: Restaurant) {
  const restaurant = await openRestaurant({ barbecue: true, dishes: [37, 38, 39, 56], ...settings });
  restaurant.isDoorOpen = false;
  const seats = () => restaurant.board.getTables(BBQ).flatMap((table) => table.seats);
  const orders = () => restaurant.board.getOrders(BBQ);
  return { restaurant, seats, orders };
}

test('a team comes one by one, eats what everybody chose, and leaves together; one tap clears its table', async () => {
  const { restaurant, seats, orders } = await open({ diners: FOUR, staff: WITHOUT_WAITER });
  // The spy still calls the real `post`, so the game gets its replies. It has to be in place
  // before the team orders, or the sale would not be recorded.
  const post = vi.spyOn(NetRequest.getInstance(), 'post');
  const team = await restaurant.inviteTeam();
  // The leader is the last of the array.
  const leader = team.at(-1)!;

  const setOut = new Set<Diner>();
  await restaurant.until(() => {
    // At most one diner may be added between two looks. Two who start together make the difference
    // 2 and fail the test.
    const before = setOut.size;
    for (const diner of team) if (diner.isMoving) setOut.add(diner);
    expect(setOut.size - before).toBeLessThan(2);
    return setOut.size === team.length;
  });
  // A set keeps the order of insertion, so this is the order of setting out: the leader first,
  // then backwards through the array.
  expect([...setOut]).toEqual([...team].reverse());

  await restaurant.until(() => leader.node.state === DinerTeamStateType.WaitingEat);
  // The order can be read only now: the leader waits for the meal once it has been placed.
  const [order] = orders() as [Order];
  const places = order.seats.map(({ id }) => id);
  // Four guests make four dishes, on the seats 0 to 3 of one table.
  expect([order.tableId, order.dishs.length, places]).toEqual([BARBECUE_TABLE_BEGIN, 4, [0, 1, 2, 3]]);
  // Takes the body of the first sale. `toEqual` also compares the lengths, so a dish sold twice or
  // left out fails, while further fields of an entry are allowed.
  const [[, sale]] = post.mock.calls.filter(([path]) => path === NetHttpApi.DISH_SELL) as [[string, object]];
  expect(sale).toEqual({ cookbookList: order.dishs.map(({ id }) => expect.objectContaining({ cookbookId: id })) });

  const table = restaurant.furniture<TeamTable>(BARBECUE_TABLE_BEGIN);
  // The sprites are looked up once and kept, because the same ones have to be empty after the
  // table is cleared.
  const plates = places.map((seat) => table.node.find(`Food${seat}`)!.get(Sprite)!);
  const served = places.map(() => '');
  await restaurant.until(() => {
    // `||=` keeps the first picture seen on a plate. A plate that is empty again before the team
    // leaves therefore still counts as served.
    for (const [seat, { picture }] of plates.entries()) served[seat] ||= picture?.name ?? '';
    return team.every(({ node }) => node.state === DinerTeamStateType.Leave);
  });
  expect(served.every(Boolean)).toBe(true);

  const { layer } = GameSystem.get(BubbleManager);
  const others = () => [...restaurant.diners, ...Zorv.entityManager.getEntities(DoorFurniture)];
  const isOfOther = (bubble: Node) => others().some((owner) => owner.bubble === bubble);
  // Diners and doors have bubbles on the same layer. Leaving theirs out keeps the bubble of the
  // table, and the owners are read at each call because diners go away.
  const bubbles = () => layer!.children.filter((bubble) => bubble.find('Icon') && !isOfOther(bubble));
  await game.run(0.5);
  expect([order.state, bubbles().length]).toEqual([OrderState.Clean, 1]);
  tapOn(bubbles()[0]!);
  // No time runs between the tap and this check: the order has to be gone and the seats free at
  // once.
  expect([orders(), seats().every((seat) => seat.isEmpty())]).toEqual([[], true]);
  expect(plates.map(({ picture }) => picture)).toEqual([null, null, null, null]);
  await restaurant.until(() => restaurant.diners.length === 0);
});

test('four sit down at a side table, others at the long one, while there is room; then a team queues, or turns back', async () => {
  const { restaurant, seats } = await open({ diners: [...PAIR, ...FOUR], staff: BARBECUE_TEAM });
  const tables = new Map<number, number[]>();
  for (let teams = 0; teams < 6; teams++) {
    const team = await restaurant.inviteTeam();
    await game.run(0.5);
    // The leader's seat stands for the whole team. A team without a seat is entered as table 0, so
    // it shows up in the comparison.
    const seat = seats().find(({ actor }) => actor === team.at(-1));
    tables.set(team.length, [...(tables.get(team.length) ?? []), seat?.gourmetTableId ?? 0]);
  }
  expect(tables.get(2)).toEqual([BBQ_MAIN_TABLE, BBQ_MAIN_TABLE, BBQ_MAIN_TABLE]);
  // The first two teams of four take the side tables, and the third has to go to the long one.
  expect(tables.get(4)).toEqual([BARBECUE_TABLE_BEGIN, BARBECUE_TABLE_END, BBQ_MAIN_TABLE]);

  // An empty object is enough as a guest, since the seat only has to count as taken. With the
  // seats full but rally points left, the next team queues; once those are taken too, it leaves.
  for (const seat of seats()) if (seat.isEmpty()) seat.occupied({} as Diner);
  expect(await stateOfNext()).toBe(DinerTeamStateType.Queue);
  for (const place of restaurant.board.findEmptyRallyPoints(BBQ)) place.occupied({} as Diner);
  expect(await stateOfNext()).toBe(DinerTeamStateType.Leave);

  async function stateOfNext() {
    const leader = (await restaurant.inviteTeam()).at(-1)!;
    await game.run(0.5);
    return leader.node.state;
  }
});

test('a team whose order nobody takes goes home and leaves its seats clean', async () => {
  const { restaurant, seats, orders } = await open({
    diners: FOUR,
    staff: [
      [1001, 1],
      [1005, 12],
    ],
  });
  const team = await restaurant.inviteTeam();
  // Waits for the order to appear first. Otherwise the next condition would hold at once, before
  // anyone has ordered.
  await restaurant.until(() => orders().length === 1);
  await restaurant.until(() => orders().length === 0);
  expect(team.every(({ node }) => node.state === DinerTeamStateType.Leave)).toBe(true);
  expect(seats().every((seat) => seat.isEmpty())).toBe(true);
  await restaurant.until(() => restaurant.diners.length === 0);
});

test('nobody comes to a barbecue that is still to be bought; with a side table, those come who can sit there', async () => {
  const { restaurant } = await open({ barbecue: false, diners: EVERYBODY, staff: [[1001, 1]] });
  expect(restaurant.furniture(BBQ_MAIN_TABLE).level).toBe(0);
  restaurant.isDoorOpen = true;
  await game.run(20);
  // Guests of the other room may have come meanwhile; only those of the barbecue are ruled out.
  expect(restaurant.diners.filter(({ gameMapType }) => gameMapType === BBQ)).toEqual([]);

  const sideTable = await open({ barbecue: false, diners: EVERYBODY, staff: [[1005, 12]] });
  const sizes: number[] = [];
  // Each team is awaited before the next is invited, so the sizes stand in order of arrival. None
  // is larger than four.
  for (let teams = 0; teams < 7; teams++) sizes.push((await sideTable.restaurant.inviteTeam()).length);
  expect(sizes).toEqual([2, 4, 3, 4, 2, 3, 4]);
});

test('the long table that is bought has its grill where it is after the next start, too', async () => {
  const { restaurant } = await open({ barbecue: false });
  const table = restaurant.furniture(BBQ_MAIN_TABLE);
  const grill = () => table.node.parent!.find('Grill')!.position;
  const place = grill();
  // The reply names the same piece twice: level 0 goes out of use, and level 1 takes its place.
  const level = (level: number, inUse: boolean) => ({ id: BBQ_MAIN_TABLE, level, inUse, unlock: true });
  await receive(NetHttpApi.FURNITURE_OF_PURCHASE, { furnitureList: [level(0, false), level(1, true)] });
  await game.run(1);
  expect([table.level, grill()]).toEqual([1, place]);
});

test('special guests are announced, but not again and again while they come all evening uninvited', async () => {
  const stars = CustomerPools.find(({ CustomerId }) => CustomerId.includes(44))!.CustomerId;
  const { restaurant } = await open({ diners: stars, staff: WITHOUT_WAITER });
  const announce = vi.fn();
  Zorv.eventManager.on(EventType.BANNER_POP_EFFECT, announce);
  // The same guests come twice, but each is announced once: three stars would make 3 calls, not 6.
  for (let teams = 0; teams < 2; teams++) expect(await restaurant.inviteTeam()).toHaveLength(stars.length);
  expect(announce).toHaveBeenCalledTimes(stars.length);

  const [invited] = GameSystem.get(DinerModel).getDinersByType(DinerType.ADVANCED);
  Zorv.eventManager.emit(EventType.DAILY_SOLICIT_ADVANCED_DINER, invited!);
  await restaurant.until(() => announce.mock.calls.length > stars.length);

  // After half an hour they count as new again. With three stars the calls go from 3 to 4 through
  // the invitation, then to 7.
  (host.clock as SteppedClock).advance(HALF_AN_HOUR);
  await restaurant.inviteTeam();
  expect(announce).toHaveBeenCalledTimes(1 + 2 * stars.length);
});

test('after a long evening in both rooms nothing is left, and nobody was stuck', async () => {
  const staff = [...BUSIEST.staff!.filter(([, slot]) => slot < 10), ...BARBECUE_TEAM.slice(1)];
  const { restaurant, seats, orders } = await open({ ...BUSIEST, diners: EVERYBODY, staff });
  const cameAt = new Map<Diner, number>();
  let second = 0;
  const pass = async () => {
    await game.run(1);
    second++;
    for (const diner of restaurant.diners) {
      if (!cameAt.has(diner)) cameAt.set(diner, second);
      // This also bounds the loop in `evening` that waits for an empty restaurant: a guest who is
      // stuck fails here instead of keeping it running.
      expect(second - cameAt.get(diner)!).toBeLessThan(LONGEST_STAY);
    }
    const sitting = seats().flatMap(({ actor }) => actor ?? []);
    // A set smaller than the list would mean one diner on two seats; a diner who is not alive
    // would mean a seat that was never given back.
    expect([new Set(sitting).size, sitting.every(({ alive }) => alive)]).toEqual([sitting.length, true]);
  };
  // Reads `timers`, which is declared further down, so it must not be called before that line has
  // run.
  const evening = async () => {
    restaurant.isDoorOpen = true;
    for (let seconds = 0; seconds < EVENING; seconds++) await pass();
    restaurant.isDoorOpen = false;
    while (restaurant.diners.length > 0) await pass();
    await restaurant.until(() => restaurant.orders.length + orders().length === 0);
    expect(seats().every((seat) => seat.isEmpty())).toBe(true);
    // Effects of the last meal, and small talk, run out.
    await restaurant.until(() => scheduler.count <= timers);
    return countNodes(game.scene.find('Canvas/GameMapLayer')!);
  };
  await restaurant.until(() => restaurant.staff.length === staff.length);
  await game.run(1);
  // Taken when the whole staff is there and has settled, as the level to which the timers must
  // fall back after each evening.
  const timers = scheduler.count;
  const nodes = await evening();
  // The first evening is the measure, so nodes that are made once and kept do no harm; only growth
  // from one evening to the next fails.
  expect(await evening()).toBe(nodes);
}, 60_000);

/**
 * Counts the node itself as well: one with two childless children gives 3.
 */
function countNodes(node: Node): number {
  return node.children.reduce((sum, child) => sum + countNodes(child), 1);
}
