/*
 * Plays whole services in a restaurant and checks what becomes of diners, seats, orders, plates
 * and coins. Each test opens its own restaurant with the staff and diners it needs, sets the door,
 * and then lets game time pass, either for a fixed span or until a condition holds. State is read
 * between those steps, so their order matters. What the player does goes through taps on bubbles,
 * and sales are read from a spy on the network's post.
 */
import { game } from '@engine/game';
import type { Node } from '@engine/node';
import { scheduler } from '@engine/scheduler';
import { Sprite } from '@engine/sprite';
import { tapOn } from '@engine/testing';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { UIManager } from '@/framework/ui/ui-manager';
import { EventType, FurnitureId, ItemId, NetHttpApi, NpcId, RoomType, UIName } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { StatType } from '@/models/skills/stat-type';
import { NpcModel } from '@/models/visitors/npc-model';
import { EffectManager } from '@/services/effect-manager';
import { ActorType } from '@/world/actors/actor';
import { ActorManager } from '@/world/actors/actor-manager';
import { BubbleManager } from '@/world/bubbles/bubble-manager';
import { AIComponent } from '@/world/diners/ai-component';
import type { Diner } from '@/world/diners/diner';
import { DinerStateType } from '@/world/diners/diner-states';
import type { DiningTable } from '@/world/furniture/dining-table';
import { DoorFurniture } from '@/world/furniture/door-furniture';
import { PathfindingManager } from '@/world/map/pathfinding-manager';
import { OrderState } from '@/world/orders/order';
import { SeatState } from '@/world/orders/seat';
import { StaffCookingState } from '@/world/staff/staff-states';
import { StatsComponent } from '@/world/stats/stats-component';
import { BUSIEST } from './fixtures/furnish';
import { receive } from './fixtures/logged-in';
import { openRestaurant } from './fixtures/restaurant';

type Restaurant = Awaited<ReturnType<typeof openRestaurant>>;

const TABLE = FurnitureId.DINING_TABLE_BEGIN;
const PRICE = 40;
const SPECIAL_GUEST = 8;
/** Seconds. */
const LONGEST_STAY = 150;
/**
 * With no other staff, taking orders, serving and cleaning are left to the player's taps.
 */
const ONLY_A_CHEF = [[1001, 1]] as const;

/**
 * Names of events, not their values, so that they can be mixed with the names of diner states in
 * one readable story.
 */
const told = [
  'SERVING_TAKE_AN_ORDER',
  'CHEF_PREPARE_START',
  'CHEF_PREPARE_END',
  'CHEF_COOKING_END',
  'SERVING_FOOD',
  'SHOW_FOOD',
  'SERVING_EATING',
  'SHOW_DIRTY',
  'APPLY_SKILL',
  'SHOW_CLEAN_EFFECT_START',
  'SHOW_CLEAN_EFFECT_END',
] as const;

/**
 * Gives back a reader instead of a list, since the sales are made later. It has to be called
 * before the first sale, or the spy misses it.
 */
function salesOf() {
  const post = vi.spyOn(NetRequest.getInstance(), 'post');
  return () => post.mock.calls.filter(([path]) => path === NetHttpApi.DISH_SELL).map(([, body]) => body as object);
}

test('a diner is served from door to door without a tap', async () => {
  const restaurant = await openRestaurant();
  // Guests can still be invited while the door is closed, so the story below is about this one
  // diner.
  restaurant.isDoorOpen = false;
  const sales = salesOf();
  const fly = vi.spyOn(EffectManager.getInstance(), 'itemFlyInMainUI');
  const { coins } = restaurant;
  const story: string[] = [];
  for (const name of told) Zorv.eventManager.on(EventType[name], () => story.push(name));

  const diner = await restaurant.invite();
  // Taken now, because both are still needed after the diner has gone.
  const { node, objectId } = diner;
  let state: number | undefined;
  // The condition doubles as a recorder: whenever it is evaluated, it notes a state that differs
  // from the last one. Waiting for the node alone would stop too early, as the table is cleaned
  // after the diner has started to leave.
  await restaurant.until(() => {
    if (node.state !== state) story.push(DinerStateType[node.state!]!);
    state = node.state;
    return !node.alive && restaurant.orders.length === 0;
  });

  expect(story).toEqual([
    'Idle',
    'WaitingOrder',
    'SERVING_TAKE_AN_ORDER',
    'WaitingEat',
    'CHEF_PREPARE_START',
    'CHEF_PREPARE_END',
    'CHEF_COOKING_END',
    'SERVING_FOOD',
    'SHOW_FOOD',
    'SERVING_EATING',
    'Eating',
    'SHOW_DIRTY',
    'APPLY_SKILL',
    'Leave',
    'SHOW_CLEAN_EFFECT_START',
    'SHOW_CLEAN_EFFECT_END',
  ]);
  const [chef, cashier] = restaurant.staff;
  const sale = { cookbookId: 56, customerId: 20, customerUniqueId: String(objectId) };
  const by = { chefUniqueId: chef!.objectId, cashierUniqueId: cashier!.objectId };
  expect(sales()).toEqual([{ cookbookList: [{ ...sale, ...by }] }]);
  // Calls are cut to item and amount, so further arguments do not matter here.
  expect(fly.mock.calls.map(([item, amount]) => [item, amount])).toEqual([[ItemId.COIN, PRICE]]);
  expect(restaurant.coins).toBe(coins + PRICE);
  expect(restaurant.diners).toEqual([]);
});

test('a player with nobody but a chef does the rest by taps', async () => {
  const restaurant = await openRestaurant({ staff: ONLY_A_CHEF });
  restaurant.isDoorOpen = false;
  const sales = salesOf();
  const diner = await restaurant.invite();
  const [chef] = restaurant.staff;
  const table = restaurant.furniture<DiningTable>(TABLE);
  /** Waits until the bubble has that part, and has grown. */
  const tapBubbleOf = async (owner: { bubble: Node | null }, part = 'Icon') => {
    await restaurant.until(() => owner.bubble?.find(part));
    await game.run(0.4);
    tapOn(owner.bubble!);
  };

  await tapBubbleOf(diner);
  // No game time passes after the tap, so the tap itself must have changed both states.
  expect([diner.node.state, restaurant.orders[0]!.state]).toEqual([DinerStateType.WaitingEat, OrderState.Cooking]);
  await tapBubbleOf(chef!, 'Progress');
  expect(chef!.node.state).toBe(StaffCookingState.Cooking);
  // The ring has the same name while the chef prepares and while he cooks: the first tap starts
  // the cooking, this one ends it.
  await tapBubbleOf(chef!, 'Progress');
  await game.run(0.1);
  expect(restaurant.orders[0]!.state).toBe(OrderState.Serving);
  expect(restaurant.platesOnCounter).toHaveLength(1);

  await tapBubbleOf(diner, 'Finish');
  expect([diner.node.state, restaurant.orders[0]!.state]).toEqual([DinerStateType.Eating, OrderState.Eating]);
  expect(restaurant.platesOnCounter).toEqual([]);

  await restaurant.until(() => diner.node.state === DinerStateType.Leave);
  // Tapping the dirty table removes the order and frees the seat.
  await tapBubbleOf(table);
  expect([restaurant.orders.length, seatsOf(restaurant)[0]!.state]).toEqual([0, SeatState.Empty]);
  // Without a cashier the sale is still reported, with -1 in place of an id.
  expect(sales()).toEqual([{ cookbookList: [expect.objectContaining({ cashierUniqueId: -1 })] }]);
});

test('on a busy evening everything stays in its place, and nothing is left when the last guest has gone', async () => {
  const restaurant = await openRestaurant(BUSIEST);
  let [cooked, fetched] = [0, 0];
  Zorv.eventManager.on(EventType.CHEF_COOKING_END, () => cooked++);
  // A plate leaves the counter through either of these two events, so both are counted.
  for (const event of [EventType.SERVING_FOOD, EventType.QUICK_SERVING]) Zorv.eventManager.on(event, () => fetched++);

  // Runs in steps of one second, so that a broken rule shows up close to the moment it happens.
  const serve = async (seconds: number) => {
    for (let second = 0; second < seconds; second++) {
      await game.run(1);
      checkSeats(restaurant);
      // The counter shows at most four plates: with 7 cooked and 2 fetched, 5 are ready and 4 are
      // seen.
      expect(restaurant.platesOnCounter).toHaveLength(Math.min(4, cooked - fetched));
    }
  };
  /** What there is once everybody has gone home. */
  const evening = async () => {
    restaurant.isDoorOpen = true;
    await serve(120);
    restaurant.isDoorOpen = false;
    await restaurant.until(() => restaurant.diners.length + restaurant.orders.length === 0);
    // Effects of the last meal run out.
    await game.run(5);
    const { layer } = GameSystem.get(BubbleManager);
    const owners = [...restaurant.staff, ...Zorv.entityManager.getEntities(DoorFurniture)];
    // Staff and doors may keep their bubbles; those of anybody else must be gone before the nodes
    // are counted, or the count would depend on chance.
    await restaurant.until(() => layer!.children.every((bubble) => owners.some((owner) => owner.bubble === bubble)));
    return countNodes(game.scene.find('Canvas/GameMapLayer')!);
  };
  const { coins } = restaurant;
  // The entries are evaluated from left to right, so the timers are counted after the first
  // evening. That evening sets the measure: what is created once and kept is in both node counts,
  // and only what piles up with each evening makes them differ.
  const [nodes, timers] = [await evening(), scheduler.count];
  expect(restaurant.coins).toBeGreaterThan(coins + 20 * PRICE);
  expect(await evening()).toBe(nodes);
  // Some come and go even in an empty yard.
  await restaurant.until(() => scheduler.count <= timers);
}, 60_000);

test('while somebody talks to the player, nobody gives up waiting, and no ring runs out', async () => {
  const restaurant = await openRestaurant({ staff: ONLY_A_CHEF });
  restaurant.isDoorOpen = false;
  // Invites one guest more than there are seats, so that the last one has to queue.
  for (let guest = 0; guest <= seatsOf(restaurant).length; guest++) await restaurant.invite();
  await restaurant.until(() => restaurant.diners.filter(({ bubble }) => bubble).length === seatsOf(restaurant).length);
  // Diners without a ring add nothing, so the list holds only those who have one.
  const rings = () => restaurant.diners.flatMap(({ bubble }) => bubble?.find('Progress')?.get(Sprite)?.fill ?? []);
  const before = rings();
  // Reports the dialog as open and every other window as closed, without showing anything.
  const isOpen = vi.spyOn(Zorv.uiManager, 'isOpen').mockImplementation((name) => name === UIName.DIALOG);
  await game.run(90);
  expect(restaurant.diners.map(({ node }) => node.state)).toEqual([
    ...seatsOf(restaurant).map(() => DinerStateType.WaitingOrder),
    DinerStateType.Queue,
  ]);
  expect(rings()).toEqual(before);

  isOpen.mockRestore();
  await game.run(1);
  // Once the dialog is over, each ring must have shrunk within a second without being used up. The
  // comparison goes by index, so it relies on the same guests appearing in the same order.
  expect(rings().every((fill, seat) => fill > 0 && fill < before[seat]!)).toBe(true);
  // Nobody takes the orders, so this ends only if the guests can give up again.
  await restaurant.until(() => restaurant.diners.length === 0);
});

test('whoever chats falls silent as a story begins', async () => {
  const { staff } = await openRestaurant({ staff: ONLY_A_CHEF });
  staff[0]!.speak('KEY_STAFF_IDLE_1');
  await game.run(0.1);
  // The order matters: the chat has to survive the task window before the story ends it. The
  // bubble is read right after each event, so the silence must be immediate.
  const bubbles = [UIName.TASK, UIName.STORY].map((name) => {
    Zorv.eventManager.emit(UIManager.EVENT_OPENING, name);
    return staff[0]!.bubble;
  });
  expect(bubbles).toEqual([expect.anything(), null]);
});

test('who runs away takes the dish off the counter, and says so on the way', async () => {
  const restaurant = await openRestaurant({ staff: ONLY_A_CHEF });
  restaurant.isDoorOpen = false;
  const diner = await restaurant.invite();
  await restaurant.until(() => diner.bubble);
  await game.run(0.4);
  tapOn(diner.bubble!);
  await restaurant.until(() => restaurant.orders[0]!.state === OrderState.Serving);
  expect(restaurant.platesOnCounter).toHaveLength(1);

  // The key names the line that the diner says while leaving; its bubble is checked below.
  diner.node.get(AIComponent)!.flee('KEY_TALK_EAT_1');
  await game.run(0.1);
  expect([restaurant.orders.length, restaurant.platesOnCounter.length]).toEqual([0, 0]);
  expect(seatsOf(restaurant).every((seat) => seat.isEmpty())).toBe(true);
  expect([diner.node.state, diner.bubble]).toEqual([DinerStateType.Leave, expect.anything()]);
});

test('a special guest who is frightened on its last steps leaves, and nobody is thrown onto its chair', async () => {
  const restaurant = await openRestaurant({ diners: [20, SPECIAL_GUEST] });
  restaurant.isDoorOpen = false;
  const special = await restaurant.invite(SPECIAL_GUEST);
  // A seat has its actor as soon as it is assigned, while the guest is still walking to it.
  await restaurant.until(() => seatsOf(restaurant)[0]!.actor);
  const seat = seatsOf(restaurant)[0]!;
  const chair = GameSystem.get(PathfindingManager).gridToWorld(RoomType.KITCHEN, seat.position.x, seat.position.y);
  // Less than 20 units from the chair, the guest is on its last steps.
  await restaurant.until(() => Math.hypot(special.node.x - chair.x, special.node.y - chair.y) < 20);
  special.node.get(AIComponent)!.flee('KEY_TALK_EAT_1');

  const next = await restaurant.invite();
  await restaurant.until(() => seat.actor === next);
  await game.run(1);
  // The next guest has been given the same seat but is still on its way. If the arrival of the
  // frightened one still took effect, the seat would count as taken by somebody sitting.
  expect([next.isMoving, seat.isSitdown()]).toEqual([true, false]);
  await restaurant.until(() => !special.alive);
});

test('special guests of a room that nobody sees go home in time', async () => {
  const restaurant = await openRestaurant({ diners: [SPECIAL_GUEST] });
  restaurant.isDoorOpen = false;
  // Turns the view to another room, so that the guest invited next comes to one that is not seen.
  Zorv.eventManager.emit(EventType.CLOUDS_OPEN, RoomType.BBQ);
  const special = await restaurant.invite(SPECIAL_GUEST);
  await restaurant.until(() => !special.alive);
});

test('whatever frightens them, and whether or not they are seen, all guests find the way home', async () => {
  const restaurant = await openRestaurant({ ...BUSIEST, diners: [20, SPECIAL_GUEST] });
  const actors = GameSystem.get(ActorManager);
  const cameAt = new Map<Diner, number>();
  for (let second = 0; second < 600; second++) {
    if (second % 15 === 0) await restaurant.invite(SPECIAL_GUEST);
    if (second % 60 === 0) await letInSkunk();
    // The view changes every 100 seconds: the other room at 100, 300 and 500, the kitchen at 0,
    // 200 and 400. Skunks come every 60 seconds and so meet guests both seen and unseen.
    if (second % 200 === 100) Zorv.eventManager.emit(EventType.CLOUDS_OPEN, RoomType.BBQ);
    if (second % 200 === 0) Zorv.eventManager.emit(EventType.CLOUDS_OPEN, RoomType.KITCHEN);
    await game.run(1);
    for (const diner of restaurant.diners) {
      // The second in which a diner is first noticed counts as its arrival, and its stay is
      // measured from there.
      if (!cameAt.has(diner)) cameAt.set(diner, second);
      expect(second - cameAt.get(diner)!).toBeLessThan(LONGEST_STAY);
    }
  }

  async function letInSkunk() {
    for (const former of actors.getActorsByType(ActorType.Npc)) actors.remove(former);
    const skunk = GameSystem.get(NpcModel).getNpcById(NpcId.SKUNK)!;
    // Holds for one call only, so it must be set just before the visitor is created; later calls
    // get the real list.
    vi.spyOn(GameSystem.get(NpcModel), 'getCreateNpcList').mockReturnValueOnce([skunk]);
    await actors.createNpc(RoomType.KITCHEN, 'customers_bundle://Npc/Npc');
  }
}, 60_000);

test('a better table keeps its guests and their dishes', async () => {
  const restaurant = await openRestaurant();
  restaurant.isDoorOpen = false;
  const diner = await restaurant.invite();
  await restaurant.until(() => diner.node.state === DinerStateType.Eating);
  const table = restaurant.furniture<DiningTable>(TABLE);
  // The table object outlives the upgrade but its node is replaced, so the old node is kept to
  // check that it is gone.
  const old = table.node;
  await receive(NetHttpApi.FURNITURE_OF_PURCHASE, {
    furnitureList: [
      { id: TABLE, level: 2, inUse: true, unlock: true },
      { id: TABLE, level: 1, inUse: false, unlock: true },
    ],
  });
  await game.run(1);
  // The diner's node must have been moved to a seat of the new table, not destroyed along with the
  // old one.
  expect([old.alive, diner.node.alive, diner.node.parent!.name]).toEqual([false, true, 'Seat0']);
  expect(table.node.find('Food0')).toBeDefined();
  await restaurant.until(() => !diner.node.alive && restaurant.orders.length === 0);
});

/**
 * Seats come in the order of the tables, so index 0 is the first seat of the first table.
 */
const seatsOf = ({ board }: Restaurant) => board.getTables(RoomType.KITCHEN).flatMap(({ seats }) => seats);

function checkSeats(restaurant: Restaurant) {
  const sitting = seatsOf(restaurant).flatMap(({ actor }) => actor ?? []);
  // The set is smaller than the list if one guest holds two seats.
  expect(new Set(sitting).size).toBe(sitting.length);
  expect(sitting.every(({ alive }) => alive)).toBe(true);
  // An order may outlast its guest only while the table waits to be cleaned; in any other state
  // its guest must hold a seat.
  for (const { state, actor } of restaurant.orders)
    expect(state === OrderState.Clean || sitting.includes(actor)).toBe(true);
}

/**
 * Counts the node itself as well: one with two childless children gives 3.
 */
function countNodes(node: Node): number {
  return node.children.reduce((sum, child) => sum + countNodes(child), 1);
}

test('clothes whose skill works at once and for ever work from the start', async () => {
  const speedOf = async (skins: number[]) => {
    const { staff } = await openRestaurant({ staff: [[7, 3]], skins });
    return staff[0]!.node.get(StatsComponent)!.getStatValue(StatType.MoveSpeed);
  };
  // The same staff member is measured twice, with only the clothes differing, so the factor of
  // 1.15 comes from them alone. No game time is run in between, so the skill must count from the
  // start.
  const plain = await speedOf([]);
  expect(await speedOf([702])).toBeCloseTo(1.15 * plain);
});
