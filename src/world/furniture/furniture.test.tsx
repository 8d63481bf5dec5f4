/*
 * Tests furniture through what a player would see and do: events go in through the event manager,
 * taps through the engine, and the checks read nodes, bubbles, opened windows and the order board.
 * Before each test a fresh game is set up with unlocks, windows and sound replaced by mocks. The
 * node and build helpers make a body with just the parts a test needs and register the piece, so
 * that it receives events. Since loading and animation take time, many checks come after game.run
 * has moved the game clock on.
 */
import { type Description, game, Label, type Node, Picture, Prefab, Skeleton, SkeletonData, Sprite } from '@engine';
import { addBundle, tapOn } from '@engine/testing';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { GameSystem } from '@/framework/game-system';
import { SafeSpine } from '@/framework/safe-spine';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import { EventType, FuncId, FurnitureId, GuideStepId, ItemId, RoomType, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import type { DishData } from '@/models/dishes/dish-data';
import { FuncModel } from '@/models/functions/func-model';
import { GuideModel } from '@/models/guide/guide-model';
import { OfflineRevenueModel } from '@/models/offline-revenue/offline-revenue-model';
import type { StaffData } from '@/models/staff/staff-data';
import { StaffModel } from '@/models/staff/staff-model';
import type { Actor } from '@/world/actors/actor';
import { BubbleManager } from '@/world/bubbles/bubble-manager';
import type { Order } from '@/world/orders/order';
import { PoductionManager } from '@/world/orders/poduction-manager';
import { openWorld } from '@/world/testing';
import { BarbecueTable } from './barbecue-table';
import { BBQMainTable } from './bbq-main-table';
import type { FurnitureClass } from './entity-factory';
import { Furniture } from './furniture';
import { GameConsole } from './game-console';
import { KitchenCar } from './kitchen-car';
import { TipJar } from './tip-jar';
import { WishPool } from './wish-pool';
import { Workspace } from './workspace';

const { KITCHEN, BBQ } = RoomType;

/**
 * The features that count as unlocked. It starts empty, so a test has to add an id before the
 * matching furniture reacts.
 */
let open: Set<FuncId>;
/**
 * The argument list of each uiManager.show call, in order; one opened window without further
 * arguments reads [[name]].
 */
let shown: unknown[][];

beforeEach(async () => {
  freshGame();
  await Configs.initialize();
  addBundle('common_bundle', {
    'Bubbles/IconBubble': new Prefab(
      <node width={110} height={110}>
        <node name="Icon">
          <Sprite />
        </node>
      </node>,
    ),
  });
  Zorv.modelManager.addModel(GuideModel);
  open = new Set();
  shown = [];
  // Both unlock checks read the same set, and read it at call time, so a test can unlock a feature
  // after the piece has been built.
  vi.spyOn(GameSystem.get(FuncModel), 'isUnlockFunc').mockImplementation((id) => open.has(id));
  vi.spyOn(GameSystem.get(FuncModel), 'isUnlockFuncTips').mockImplementation((id) => open.has(id));
  vi.spyOn(Zorv.uiManager, 'has').mockReturnValue(true);
  // The void drops the new length that push returns, so the mocked show resolves to undefined.
  vi.spyOn(Zorv.uiManager, 'show').mockImplementation(async (...args) => void shown.push(args));
  vi.spyOn(Zorv.audioManager, 'playOneShot').mockReturnValue(undefined as never);
  vi.spyOn(console, 'error').mockImplementation(() => {});
  openWorld();
  GameSystem.get(BubbleManager);
});

/**
 * Gives the body its room by hand, because these tests do not go through EntityFactory, which
 * would otherwise set it.
 */
const node = (description: Description, room = KITCHEN): Node =>
  Object.assign(new Prefab(description).instantiate(), { GameMapType: room });

/**
 * Builds a piece, puts its body on the map layer and registers it as an entity. The twelve points
 * have x from 0 to 11, so a seat's x equals its index, which later checks rely on. Level 0 stands
 * for a piece that is still to be had.
 */
function build<F>(type: FurnitureClass, id: FurnitureId, body: Node, level = 1): F {
  const seats = Array.from({ length: 12 }, (_, x) => ({ x, y: 0 }));
  const piece = new type(body, id, { x: 0, y: 0 }, level, seats, seats);
  game.scene.find('Canvas/GameMapLayer')!.add(body);
  Zorv.entityManager.addEntity(piece);
  return piece as F;
}

const picture = (name: string) => new Picture(name, 1, 1);
const emit = (event: EventType, ...args: unknown[]) => Zorv.eventManager.emit(event, ...args);
const effect = new SkeletonData({ motions: { yanwu: { seconds: 1 } } });
/**
 * Starts inactive, so a test can read from the active flag whether the effect has been switched
 * on.
 */
const Effect = ({ name }: { name: string }) => (
  <node name={name} active={false}>
    <Skeleton data={effect} />
    <SafeSpine />
  </node>
);
/**
 * Names the nodes from 0 upwards: plates('Seat', 4) gives Seat0 to Seat3.
 */
const plates = (name: string, count: number) =>
  Array.from({ length: count }, (_, index) => (
    <node name={name + index}>
      <Sprite />
    </node>
  ));

describe('the truck', () => {
  const truck = () => node(<node>{<node name="DiningCar3">{plates('FoodPoint', 4)}</node>}</node>);
  // A stub with just the two members that the truck reads for these events: the room and the first
  // dish.
  const order = (id: number, roomType = KITCHEN) => ({ roomType, getFristDish: () => ({ id }) }) as unknown as Order;
  let car: KitchenCar;
  // Looks the plates up through car.node on each call, so after a change of skin it reads the new
  // truck. A plate without a picture reads as an empty string.
  const onCounter = () =>
    [0, 1, 2, 3].map((point) => car.node.find(`DiningCar3/FoodPoint${point}`)!.get(Sprite)!.picture?.name ?? '');
  // The expected counter from left to right, with 0 for an empty plate: dishes(0, 5) gives an
  // empty string and 'dish_5'.
  const dishes = (...ids: number[]) => ids.map((id) => (id ? `dish_${id}` : ''));

  beforeEach(() => {
    const pictures = [1, 2, 3, 4, 5].map((id) => [`Textures/Dishes/dish_${id}`, picture(`dish_${id}`)]);
    addBundle('common_bundle', Object.fromEntries(pictures));
    car = build<KitchenCar>(KitchenCar, FurnitureId.KITCHEN_CAR, truck());
  });

  test('shows four dishes and keeps the others back', async () => {
    // Dishes 1 to 4 fill the four plates and 5 has to wait. The barbecue order that follows is for
    // another room and must change nothing.
    for (const id of [1, 2, 3, 4, 5]) emit(EventType.CHEF_COOKING_END, order(id));
    emit(EventType.CHEF_COOKING_END, order(1, BBQ));
    await game.run(0.1);
    expect(onCounter()).toEqual(dishes(1, 2, 3, 4));
    // Fetching 2 frees the second plate, and the waiting 5 moves into that very place instead of
    // the row closing up.
    emit(EventType.SERVING_FOOD, order(2));
    await game.run(0.1);
    expect(onCounter()).toEqual(dishes(1, 5, 3, 4));
    // Nothing waits any more, so the plate of dish 1 is cleared. That happens at once, which is
    // why no game time passes before the check.
    emit(EventType.QUICK_SERVING, order(1));
    expect(onCounter()).toEqual(dishes(0, 5, 3, 4));
  });

  test('forgets a dish that is fetched before there was room for it', async () => {
    for (const id of [1, 1, 1, 1, 2]) emit(EventType.CHEF_COOKING_END, order(id));
    // Four plates of dish 1 leave 2 in the queue. Serving 2 finds no plate and takes it out of the
    // queue; serving 1 then empties the first plate with nothing to move up. Had 2 stayed queued,
    // it would appear there.
    emit(EventType.SERVING_FOOD, order(2));
    emit(EventType.SERVING_FOOD, order(1));
    await game.run(0.1);
    expect(onCounter()).toEqual(dishes(0, 1, 1, 1));
  });

  test('with another look has an empty counter', async () => {
    emit(EventType.CHEF_COOKING_END, order(1));
    const next = truck();
    game.scene.add(next);
    car.changeSkin(next);
    // The new node is put on inside the unveiling, so the counter must not be used before this
    // promise resolves.
    await car.renewal;
    // Dish 1 was lost with the old counter, so this finds neither a plate nor a queued dish and
    // must do no harm. Dish 2 then lands on the first plate.
    emit(EventType.SERVING_FOOD, order(1));
    emit(EventType.CHEF_COOKING_END, order(2));
    await game.run(0.1);
    expect(onCounter()).toEqual(dishes(2, 0, 0, 0));
  });
});

test('the counter lights up for one of the chefs', () => {
  const { node: counter } = build<Workspace>(
    Workspace,
    FurnitureId.WORKSPACE,
    node(<node>{<Effect name="Effect" />}</node>),
  );
  const isLit = () => counter.find('Effect')!.active;
  // The start and end of chef 2 are mixed in to show that they neither light the effect nor put it
  // out; only chef 1 does.
  emit(EventType.CHEF_PREPARE_START, 2);
  expect(isLit()).toBe(false);
  emit(EventType.CHEF_PREPARE_START, 1);
  emit(EventType.CHEF_PREPARE_END, 2);
  expect(isLit()).toBe(true);
  emit(EventType.CHEF_PREPARE_END, 1);
  expect(isLit()).toBe(false);
});

describe('things that open a feature', () => {
  test('the tip jar asks once to be emptied, and takes taps on its body', async () => {
    const jar = build<TipJar>(
      TipJar,
      FurnitureId.TIP_JAR,
      node(
        <node width={400} height={400}>
          <node name="Body" width={90} height={90} />
        </node>,
      ),
    );
    emit(EventType.OFFLINE_REVENUE_BUBBLE_UPDATE, true);
    tapOn(jar.node.find('Body')!);
    // With the feature locked, neither the event nor the tap has any effect.
    expect([jar.bubble, shown]).toEqual([null, []]);

    open.add(FuncId.LUCKY_CAT);
    // Sent twice because repeated news must not disturb the bubble that is already there.
    for (let i = 0; i < 2; i++) emit(EventType.OFFLINE_REVENUE_BUBBLE_UPDATE, true);
    await game.run(0.5);
    expect(jar.bubble!.y).toBe(290);
    tapOn(jar.bubble!);
    tapOn(jar.node.find('Body')!);
    expect(shown).toEqual([[UIName.OFFLINE_REVENUE], [UIName.OFFLINE_REVENUE]]);
    emit(EventType.OFFLINE_REVENUE_BUBBLE_UPDATE, false);
    expect(jar.bubble).toBeNull();
  });

  test('a tip jar that is there only after the news of its coins asks all the same', async () => {
    open.add(FuncId.LUCKY_CAT);
    // The model is filled before the jar exists, so no event of this test tells the jar about it.
    // The bubble has to come from the state the jar finds when it is built.
    GameSystem.get(OfflineRevenueModel).update(900, 7200);
    const jar = build<TipJar>(TipJar, FurnitureId.TIP_JAR, node(<node />));
    await game.run(0.5);
    expect(jar.bubble).not.toBeNull();
  });

  test('ideas jump in the wishing pool, and its bubble calls, while there is something to collect', async () => {
    const water = () => (
      <node width={190} height={90}>
        <node name="Effect2">
          <Skeleton data={new SkeletonData({ motions: { you: { seconds: 1 }, man: { seconds: 1 } } })} />
          <SafeSpine />
        </node>
      </node>
    );
    const pool = build<WishPool>(WishPool, FurnitureId.WISH_POOL, node(water()));
    const ideas = () => pool.node.find('Effect2')!.get(Skeleton)!.motion;
    tapOn(pool.node);
    // While the feature is locked, the motion is 'you' and a tap opens nothing.
    expect([ideas(), shown]).toEqual(['you', []]);

    open.add(FuncId.INSPIRATION);
    emit(EventType.INSPIRATION_BUBBLE, true);
    await game.run(0.5);
    expect([ideas(), pool.bubble!.y]).toEqual(['man', 220]);
    tapOn(pool.node);
    tapOn(pool.bubble!);
    expect(shown).toEqual([[UIName.DISH_INSPIRATION], [UIName.DISH_INSPIRATION]]);
    // A new level brings a new skeleton without a new event, so the pool itself must carry the
    // motion 'man' over to it.
    const better = node(water());
    game.scene.find('Canvas/GameMapLayer')!.add(better);
    pool.changeSkin(better);
    expect(ideas()).toBe('man');
    emit(EventType.INSPIRATION_BUBBLE, false);
    expect([ideas(), pool.bubble]).toEqual(['you', null]);
  });

  test('the toy machine waits for coins, and for the end of the tutorial', async () => {
    open.add(FuncId.LUCKY_GAME);
    const toys = build<GameConsole>(GameConsole, FurnitureId.GAME_CONSOLE, node(<node width={90} height={90} />));
    // One lucky coin is enough for the bubble; for other items the player has none.
    player.item = (id) => (id === ItemId.LUCKY_COIN ? { id, nums: 1 } : undefined);
    emit(EventType.BAG_UPDATE, []);
    await game.run(0.1);
    expect(toys.bubble).not.toBeNull();
    tapOn(toys.node);
    // The bubble shows, yet the tap opens nothing, since the tutorial is not done. Moving the
    // guide to the step below lets the same tap through.
    expect(shown).toEqual([]);
    Zorv.modelManager.getModel(GuideModel)!.newbieGuideStep = GuideStepId.START_GAME_2;
    tapOn(toys.node);
    expect(shown).toEqual([[UIName.GAME_CONSOLE]]);
  });
});

test('the sign of a piece that is still to be had says which level opens it, then where it is bought', () => {
  const level = vi.spyOn(player, 'restaurantLevel').mockReturnValue(1);
  // Nests the names from the inside out: the label goes into LbLevel, that into Unlock, and that
  // into Body, which is the path where Furniture looks for its sign.
  const sign = ['Body', 'Unlock', 'LbLevel'].reduceRight((child, name) => <node name={name}>{child}</node>, <Label />);
  const stage = build<Furniture>(Furniture, FurnitureId.STAGE, node(<node>{sign}</node>), 0);
  const text = () => stage.node.find('Body/Unlock/LbLevel')!.get(Label)!.text;
  expect(text()).toBe(Utils.furnitureUnlockLevelName(FurnitureId.STAGE));
  // A higher level alone does not rewrite the text; the sign is written again on the
  // RESTAURANT_UPGRADE event.
  level.mockReturnValue(30);
  emit(EventType.RESTAURANT_UPGRADE);
  expect(text()).toBe(I18n.t('KEY_LANDUNLOCK_03'));
});

describe('barbecue tables', () => {
  const grillTable = () =>
    node(
      <node>
        {plates('Seat', 12)}
        {plates('Food', 12)}
        {Array.from({ length: 12 }, (_, index) => (
          <Effect name={`CleanEffect${index}`} />
        ))}
        <node name="Grill" x={30} />
      </node>,
      BBQ,
    );
  const tables = () => GameSystem.get(PoductionManager).getTables(BBQ);

  const cook = { slotId: 11 } as StaffData;

  test('a team leaves its plates under its first seat; one tap cleans them all', async () => {
    vi.spyOn(GameSystem.get(StaffModel), 'getCookOfTable').mockReturnValue(cook);
    const table = build<BBQMainTable>(BBQMainTable, FurnitureId.BBQ_MAIN_TABLE, grillTable());
    // The grill is expected beside the table, under the same parent, and still at x 30.
    expect([tables().length, table.node.parent!.find('Grill')!.x]).toEqual([1, 30]);
    // Takes the seats at indexes 2, 3 and 4, so three places get dirty and three cleaning effects
    // are expected after the tap.
    const seats = tables()[0]!.seats.slice(2, 5);
    const board = GameSystem.get(PoductionManager);
    const order = board.createOrder(BBQ, { node: {} } as Actor, seats, [{ id: 1 } as DishData]);
    for (const { id } of seats) emit(EventType.SHOW_DIRTY, order, id, 2);
    emit(EventType.SHOW_CLEAN_BUBBLE, FurnitureId.BBQ_MAIN_TABLE, 2);
    await game.run(0.5);
    const smoking = () => table.node.children.filter(({ name, active }) => name.startsWith('Clean') && active).length;
    tapOn(GameSystem.get(BubbleManager).layer!.children[0]!);
    // The order is off the board as soon as the tap is handled, while the smoke goes on until its
    // time is over.
    expect([smoking(), board.getOrders(BBQ)]).toEqual([3, []]);
    await game.run(3.1);
    expect([smoking(), GameSystem.get(BubbleManager).layer!.children]).toEqual([0, []]);
  });

  test('a table still to be had lets nobody in; bought, it opens once, with its cook', () => {
    const working = vi.spyOn(GameSystem.get(StaffModel), 'getCookOfTable').mockReturnValue(undefined);
    const table = build<BBQMainTable>(BBQMainTable, FurnitureId.BBQ_MAIN_TABLE, grillTable(), 0);
    // The level alone is not enough: without a cook, the new look registers no table and gives out
    // no seat points.
    table.level = 1;
    table.changeSkin(grillTable());
    expect([tables(), table.getSeatPoint(4)]).toEqual([[], undefined]);
    working.mockReturnValue(cook);
    const next = grillTable();
    game.scene.add(next);
    table.changeSkin(next);
    // A second change of look with the cook still there must not register the table again.
    table.changeSkin(grillTable());
    expect(tables()).toHaveLength(1);
    // Seat 4 has x 4 because build places its points by index.
    expect([table.getSeatPoint(4)?.x, table.getSeatDirection(4), table.getStandDirection(4)]).toEqual([4, 2, 1]);
  });

  test('a side table opens with the first cook who works there', async () => {
    const staff = { slotId: 12 } as StaffData;
    const working = vi.spyOn(GameSystem.get(StaffModel), 'getStaffBySlotId').mockReturnValue(undefined);
    const body = node(<node>{[plates('Seat', 4), plates('Food', 4)]}</node>, BBQ);
    const table = build<BarbecueTable>(BarbecueTable, FurnitureId.BARBECUE_TABLE_BEGIN, body);
    await game.run(0.5);
    tapOn(table.bubble!);
    // Without a cook, the bubble leads to the staff window and the table stays closed.
    expect([shown, tables()]).toEqual([[[UIName.STAFF, 1]], []]);
    working.mockReturnValue(staff);
    // The second event for the same cook must not open the table twice.
    for (let i = 0; i < 2; i++) emit(EventType.CREATE_STAFF_ONE, staff);
    expect([table.bubble, tables().length]).toEqual([null, 1]);
  });
});
