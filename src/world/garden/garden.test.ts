/*
 * Plays the garden as a player would, with taps and strokes on the real main screen, and compares
 * the screen, the models, the requests and the server's player record. enterGarden opens the
 * session, prepares the player and moves to the garden; the small helpers below find lands, beds
 * and records and move the finger. Time passes through game.run, so a flower's ten minutes can be
 * run through within a test. Where the moment of an answer matters, HttpUtility.post is replaced
 * for a single call, to delay the answer or withhold it.
 */
import { game } from '@engine/game';
import type { Point } from '@engine/geometry';
import { host } from '@engine/host';
import type { Node } from '@engine/node';
import { Sprite } from '@engine/sprite';
import { middleOf, tapOn } from '@engine/testing';
import { Label } from '@engine/text';
import type { GameServer } from '@server/game-server';
import { whileAway } from '@test/fixtures/logged-in';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import { type UIList, UIRoot, type UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { HttpUtility } from '@/framework/net/http-utility';
import { CameraController } from '@/framework/world/camera-controller';
import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import { EntityType, EventType, FurnitureId, ItemId, NetHttpApi, RoomType, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { messages } from '@/game/widgets/messages';
import { StickFlowerStatus } from '@/models/garden/orders/stick-flower-info';
import { StickModel } from '@/models/garden/orders/stick-model';
import { SecretGardenModel } from '@/models/garden/planting/secret-garden-model';
import { BubbleManager } from '@/world/bubbles/bubble-manager';
import { BuildingManager } from '@/world/buildings/building-manager';
import { GameMapManager } from '@/world/map/game-map-manager';
import { PathfindingManager } from '@/world/map/pathfinding-manager';
import type { Farmland } from './farmland';
import type { Vase } from './vase';

const { GARDEN_PLANT } = UIName;
const TULIP = 1;
/** Of the second gardening level. */
const ROSE = 3;
const RIPE_TULIP = 62001;
/** Seconds until a flower blooms. */
const GROWING_TIME = 600;

type Change = NonNullable<Parameters<typeof openMainScreen>[0]>['change'];

/** A player in the garden, with two open lands; with a server, one who comes back. */
async function enterGarden(change?: Change, server?: GameServer) {
  const session = await openMainScreen({
    server,
    // The defaults are set first and the test's own change runs last, so a test can override any
    // of them.
    change: (player) => {
      player.level = 8;
      player.mainTask.id = 120;
      for (const land of player.garden.lands.slice(0, 2)) Object.assign(land, { isOpen: true, level: 1 });
      change?.(player);
    },
  });
  GameSystem.get(PathfindingManager).setGameMapSize(RoomType.GARDEN, 20, 80, []);
  GameSystem.get(GameMapManager).switch(RoomType.GARDEN);
  await game.run(3);
  // The spy starts after the garden has been entered, so requests made while loading are not
  // counted.
  const posts = vi.spyOn(session.net, 'post');
  return { session, requests: (path: NetHttpApi) => posts.mock.calls.filter(([to]) => to === path) };
}

/**
 * Lands are counted from 0 here, plots from 1.
 */
const landAt = (index: number) =>
  GameSystem.get(BuildingManager).getBuilding(FurnitureId.FARMLAND_BEGIN + index) as Farmland;
/**
 * The skins of a land are numbered from 0, so plot 3 is found under Skin2.
 */
const bedAt = (land: number, plot: number) => landAt(land).renderer.find(`Skin${plot - 1}`)!;
const plotAt = (land: number, plot: number) =>
  GameSystem.get(SecretGardenModel).getSoilblockById(plot, landAt(land).farmlandData.id)!;

async function tapBed(land: number, plot: number) {
  tapOn(bedAt(land, plot));
  await game.run(0.6);
}

/** One stroke of the finger. */
async function stroke(...points: Point[]) {
  game.press(1, points[0]!);
  // The first point is moved to as well, and each stop lasts 0.05 seconds, which gives the game
  // time to notice the bed under the finger.
  for (const point of points) {
    game.move(1, point);
    await game.run(0.05);
  }
  game.release(1, points.at(-1)!);
  // Leaves time for the request that the end of the stroke sends, and for its answer.
  await game.run(0.6);
}

const beds = (...places: [land: number, plot: number][]) => places.map(([land, plot]) => middleOf(bedAt(land, plot)));

test('one stroke sows four beds, they bloom by the clock, whether the player stays or not, and another one brings their flowers home', async () => {
  let { session, requests } = await enterGarden();
  const row: [number, number][] = [
    [0, 3],
    [0, 4],
    [1, 3],
    [1, 4],
  ];
  await tapBed(0, 3);
  const seeds = viewOf(GARDEN_PLANT).child<UIList<{ id: number }>>('Planting.list')!;
  const tulip = seeds.cellAt(seeds.items.findIndex(({ id }) => id === TULIP))!;
  // The stroke returns to the first bed at the end; the expected request still lists each of the
  // four beds once.
  await stroke(middleOf(tulip.node), ...beds(...row), ...beds([0, 3]));
  const landPlotIdInfos = row.map(([land, plot]) => plotAt(land, plot).toServer());
  // Both lands go into a single request, though the stroke crosses from one to the other.
  expect(requests(NetHttpApi.GARDEN_PLANT).map(([, body]) => body)).toEqual([
    { flowerId: TULIP, landPlotIdInfos, operatorUniqueId: 0 },
  ]);
  expect([viewOf(GARDEN_PLANT), plotAt(1, 4).flowerId, landAt(1).canBeWatered(4)]).toEqual([undefined, TULIP, true]);

  await game.run(GROWING_TIME / 2);
  // The same server with a new session stands for a player who comes back. Both variables are
  // replaced, because the old spy belongs to the old connection.
  ({ session, requests } = await enterGarden(undefined, session.server));
  // 300 of 600 seconds have passed, so nothing may be ripe yet; the next 300 complete the time.
  expect(landAt(1).canBeHarvested(4)).toBe(false);
  await game.run(GROWING_TIME / 2);
  expect(landAt(0).canBeHarvested(3)).toBe(true);
  await tapBed(0, 3);
  await stroke(middleOf(viewOf(GARDEN_PLANT).child('Harvest.BtnHarvestOne')!.node), ...beds(...row));
  expect(requests(NetHttpApi.GARDEN_HARVEST)).toHaveLength(1);
  // Eight flowers from four beds, two from each.
  expect([session.player.bag[RIPE_TULIP], plotAt(1, 4).isPlanted(), landAt(1).canBePlanted(4)]).toEqual([
    8,
    false,
    true,
  ]);
});

test('flowers also grow while the phone shows something else', async () => {
  await enterGarden(({ garden }) => {
    // A blooming time far in the future keeps the flower from being ripe by itself; the time that
    // counts is set on the record below.
    Object.assign(garden.lands[0]!.plots[0]!, { flowerId: TULIP, bloomAt: 4e9 });
  });
  plotAt(0, 1).setLeftTime(GROWING_TIME);
  whileAway(GROWING_TIME / 2);
  // The time away is noticed by the running countdown, so the game needs a little more than a
  // second afterwards. In total 301.5 seconds have passed here, and 603 of the 600 needed at the
  // end.
  await game.run(1.5);
  expect(landAt(0).canBeHarvested(1)).toBe(false);
  whileAway(GROWING_TIME / 2);
  await game.run(1.5);
  expect(landAt(0).canBeHarvested(1)).toBe(true);
});

test('the last watering can ends the stroke: what it has reached is watered, and the shop offers more', async () => {
  const { session, requests } = await enterGarden((player) => {
    // Two cans for four planted beds, so the stroke must run dry halfway.
    player.bag[ItemId.GROWING_UP] = 2;
    for (const plot of player.garden.lands[0]!.plots) Object.assign(plot, { flowerId: TULIP, bloomAt: 4e9 });
  });
  const toast = vi.spyOn(messages, 'toast');
  await tapBed(0, 1);
  const can = middleOf(viewOf(GARDEN_PLANT).child('Watering.BtnWateringOne')!.node);
  // The order of the beds is deliberately not that of their numbers: the cans go to plots 3 and 4,
  // the first two reached, which are the last two entries in the list below.
  await stroke(can, ...beds([0, 3], [0, 4], [0, 2], [0, 1]));
  const plots = landAt(0).farmlandData.getSoilblocks();
  expect(plots.map((plot) => plot.isBloom())).toEqual([false, false, true, true]);
  expect([requests(NetHttpApi.GARDEN_WATERING).length, session.player.bag[ItemId.GROWING_UP]]).toEqual([1, 0]);
  // The finger passes two more beds after the last can, but the message appears just once.
  expect([toast.mock.calls, Zorv.uiManager.isOpen(UIName.QUICK_SHOP)]).toEqual([[[I18n.t('KEY_ERRORCODE_6')]], true]);
});

test('a full warehouse takes nothing, and leads to where there is room to be made', async () => {
  const { requests } = await enterGarden((player) => {
    player.bag[RIPE_TULIP] = 1e4;
    // A blooming time of 1 is long past, so the flower is ripe from the start.
    Object.assign(player.garden.lands[0]!.plots[0]!, { flowerId: TULIP, bloomAt: 1 });
  });
  await tapBed(0, 1);
  await tap(GARDEN_PLANT, 'Harvest.BtnHarvestOne');
  await game.run(0.6);
  // Nothing was sent, and the flower is still there to be picked later.
  expect([requests(NetHttpApi.GARDEN_HARVEST), plotAt(0, 1).isBloom()]).toEqual([[], true]);
  expect(viewOf(UIName.PROMPT).child<UIText>('lbContent')!.text).toBe(I18n.t('KEY_BOX_JUMP01'));
});

test('after a stroke with an easy flower, one answer counts for all beds that it has passed', async () => {
  const { requests } = await enterGarden(({ garden }) => {
    // The garden has to be on the second level with the rose known, so that the tulip counts as
    // the easier choice and a question comes up.
    Object.assign(garden, { level: 2, flowers: [TULIP, ROSE] });
  });
  const sow = async () => {
    await tapBed(0, 3);
    const seeds = viewOf(GARDEN_PLANT).child<UIList<{ id: number }>>('Planting.list')!;
    const tulip = seeds.cellAt(seeds.items.findIndex(({ id }) => id === TULIP))!;
    await stroke(middleOf(tulip.node), ...beds([0, 3], [0, 4], [1, 3]));
  };
  await sow();
  // While the question is open the beds already look sown, but the server has not been asked.
  expect([landAt(1).canBePlanted(3), requests(NetHttpApi.GARDEN_PLANT)]).toEqual([false, []]);
  await tap(UIName.PROMPT, 'BtnCancel2');
  // Cancelling frees the beds again, also without a request, so the same stroke can be repeated
  // below.
  expect([landAt(1).canBePlanted(3), requests(NetHttpApi.GARDEN_PLANT)]).toEqual([true, []]);

  await sow();
  await tap(UIName.PROMPT, 'btnConfirm');
  expect([plotAt(0, 3), plotAt(0, 4), plotAt(1, 3)].map(({ flowerId }) => flowerId)).toEqual([TULIP, TULIP, TULIP]);
});

test('what the server refuses to plant does not stay in the ground', async () => {
  const { session } = await enterGarden();
  await tapBed(0, 1);
  const seeds = viewOf(GARDEN_PLANT).child<UIList<{ id: number }>>('Planting.list')!;
  // Changed while the seeds are already on the screen: the player can still pick the tulip, but
  // the server no longer accepts it.
  session.server.change(session.player, ({ player }) => {
    player.garden.flowers = [];
  });
  await stroke(middleOf(seeds.cellAt(0)!.node), ...beds([0, 1], [0, 2]));
  expect([landAt(0).canBePlanted(1), landAt(0).canBePlanted(2)]).toEqual([true, true]);
});

test('whoever sows or picks by a stroke can go on at once: another bed offers what fits it, also when the answer comes', async () => {
  await enterGarden();
  await tapBed(0, 1);
  // Clears what earlier steps may have reported, since the full list of messages is compared
  // below.
  const toast = vi.spyOn(messages, 'toast').mockReset();
  // The real function is kept before it is replaced, so the delayed call can still go through to
  // the server.
  const { post } = HttpUtility;
  const page = () => viewOf(GARDEN_PLANT)?.controller('TypeCtrl')?.page;
  /** Taps a bed while the answer to the stroke is under way: what it offers then, and after the answer. */
  const strokeThenTap = async (tool: Node, plot: number) => {
    let answer = () => {};
    // The promise runs its callback at once, so answer is already the real resolve by the time it
    // is called.
    const answered = new Promise<void>((resolve) => (answer = resolve));
    // Holds back just the next request, the one that the stroke sends; later ones go through as
    // usual.
    vi.spyOn(HttpUtility, 'post').mockImplementationOnce((...call) => answered.then(() => post(...call)));
    await stroke(middleOf(tool), ...beds([0, 1], [0, 2]));
    await tapBed(0, plot);
    // Read before the answer is released; the returned pair compares what the bed offers then and
    // afterwards.
    const before = page();
    answer();
    await game.run(0.6);
    return [before, page()];
  };
  // A function rather than a value, because the planting window is closed and opened between the
  // steps and its cells have to be looked up anew.
  const seed = () => viewOf(GARDEN_PLANT).child<UIList>('Planting.list')!.cellAt(0)!.node;
  expect(await strokeThenTap(seed(), 1), 'a bed just sown').toEqual([undefined, undefined]);
  // The tap on a bed just sown opens no window and says once that the answer is still awaited.
  expect(toast.mock.calls).toEqual([[I18n.t('KEY_WINDOW_AWAITED')]]);
  await game.run(GROWING_TIME);
  await tapBed(0, 1);
  expect(await strokeThenTap(viewOf(GARDEN_PLANT).child('Harvest.BtnHarvestOne')!.node, 1), 'just picked').toEqual([
    0, 0,
  ]);
  // Beds 1 and 2 were picked in the step before, so they can be sown again; bed 3 was never
  // planted.
  expect(await strokeThenTap(seed(), 3), 'a free bed beside those just sown').toEqual([0, 0]);
});

test('what a tap has sown shows only when the server has answered: until then the player hears why', async () => {
  await enterGarden();
  await tapBed(0, 3);
  const toast = vi.spyOn(messages, 'toast').mockReset();
  // A promise that never settles, so the game stays in the state of waiting.
  vi.spyOn(HttpUtility, 'post').mockReturnValueOnce(new Promise(() => {}));
  tapOn(viewOf(GARDEN_PLANT).child<UIList>('Planting.list')!.cellAt(0)!.node);
  await game.run(2);
  expect(toast.mock.calls).toEqual([[I18n.t('KEY_WINDOW_AWAITED'), true]]);
});

test('a closed land says what opens it; once it can be had early, gems open it at once', async () => {
  const { session } = await enterGarden();
  const toast = vi.spyOn(messages, 'toast');
  const signs = () => landAt(2).node.parent!.children.filter(({ name }) => name === 'Locked');
  const textOf = (sign: Node, part: string) => sign.find(part)!.active && sign.find(part)!.get(Label)!.text;
  // The signs stand beside the lands and carry no number, so the one for a land is recognized by
  // having the same position.
  const signOf = (land: number) => signs().find(({ x, y }) => x === landAt(land).node.x && y === landAt(land).node.y)!;

  const LAST = 5;
  // Four signs remain because two of the six lands were opened on entering.
  expect([signs().length, textOf(signOf(LAST), 'UnlockLayout/Level')]).toEqual([
    4,
    Utils.getRestaurantStarLevelName(18),
  ]);
  tapOn(signOf(LAST));
  expect(toast).toHaveBeenLastCalledWith(I18n.t('KEY_TIPS_11', Utils.getRestaurantStarLevelName(18)));

  const EARLY = 3;
  expect(textOf(signOf(EARLY), 'UnlockLayout/Tip')).toBe(I18n.t('KEY_LANDUNLOCK_02'));
  const gems = session.player.bag[ItemId.GEM]!;
  tapOn(signOf(EARLY));
  const post = HttpUtility.post.bind(HttpUtility);
  // The answer is held for 2000 milliseconds, long enough for the message about waiting to appear.
  // The 2.6 seconds of game.run below outlast it.
  vi.spyOn(HttpUtility, 'post').mockImplementationOnce((...order) => host.clock.wait(2000).then(() => post(...order)));
  await tap(UIName.PROMPT, 'btnConfirm');
  await game.run(2.6);
  // Only the last two messages are compared, as the tap on the other sign has already caused one.
  expect(toast.mock.calls.slice(-2)).toEqual([[I18n.t('KEY_WINDOW_AWAITED'), true], [I18n.t('KEY_HUAPING_01')]]);
  expect([signs().length, landAt(EARLY).farmlandData.isUnlock(), gems - session.player.bag[ItemId.GEM]!]).toEqual([
    3,
    true,
    5,
  ]);
  // An opened land must also be usable, so a tap on one of its beds brings up the planting window.
  await tapBed(EARLY, 1);
  expect(viewOf(GARDEN_PLANT)).toBeDefined();
});

test('a plot that the seeds would hide moves up, and the garden comes back to its place afterwards', async () => {
  await enterGarden((player) => {
    // The last land has to be open, since it is the one whose bed would end up under the seeds.
    for (const land of player.garden.lands) Object.assign(land, { isOpen: true, level: 1 });
  });
  const { camera } = CameraController.getInstance()!;
  const before = camera.node.y;
  await tapBed(5, 3);
  const tray = viewOf(GARDEN_PLANT).child('Planting.safeArea')!;
  // The middle of the bed is translated into the tray's own coordinates, where a negative y lies
  // above its upper edge.
  expect(tray.toLocal(UIRoot.current!.fromStage(middleOf(bedAt(5, 3)))).y).toBeLessThan(0);
  await Zorv.uiManager.close(GARDEN_PLANT);
  // The camera glides back, so it is given time before its position is compared.
  await game.run(5);
  expect(camera.node.y).toBe(before);
});

test('the buildings of the garden stand there when the player first comes, though it was closed when the game began', async () => {
  // The garden is not entered through enterGarden here, because that would raise the player's
  // level before the buildings are made.
  await openMainScreen();
  GameSystem.get(GameMapManager).setup();
  await game.run(3);
  const bodies = () =>
    [FurnitureId.GROWING_ROOM, FurnitureId.GARDEN_HOUSE].map(
      (id) => Zorv.entityManager.getEntityByTypeAndId(EntityType.FURNITURE, id)!.node.find('Body')!.active,
    );
  expect(bodies()).toEqual([false, false]);
  // Raises the restaurant level without any unlock event; the buildings have to notice it on the
  // player's arrival.
  vi.spyOn(player, 'restaurantLevel').mockReturnValue(5);
  GameSystem.get(GameMapManager).switch(RoomType.GARDEN);
  await game.run(2);
  expect(bodies()).toEqual([true, true]);
});

test('a closed vase is opened early, calls for flowers, and shows those that were put in', async () => {
  const { session } = await enterGarden();
  GameSystem.get(GameMapManager).setup();
  await GameSystem.get(BubbleManager).setup();
  await game.run(3);
  const SECOND = FurnitureId.VASE_BEGIN + 1;
  const vase = Zorv.entityManager.getEntityByTypeAndId(EntityType.FURNITURE, SECOND) as Vase;
  const textOf = (part: string) => vase.node.find(part)?.get(Label)?.text;
  expect(textOf('LockedTip/LockedLayout/Tip')).toBe(I18n.t('KEY_LANDUNLOCK_02'));
  tapOn(vase.node);
  await tap(UIName.PROMPT, 'btnConfirm');
  await game.run(2);
  // Once the vase is open its sign is gone from the node, not merely hidden.
  expect([session.player.garden.vases[1]!.isUnlock, vase.level, vase.node.find('LockedTip')]).toEqual([
    true,
    1,
    undefined,
  ]);

  const order = GameSystem.get(StickModel).getStickFlower(SECOND)!;
  const flowers = () => [0, 1, 2].map((index) => vase.node.find(`flower${index}`)!.get(Sprite)!.picture?.name);
  // The order is changed directly in the model, so the event has to be sent by hand for the vase
  // to redraw itself.
  order.status = StickFlowerStatus.STICKED;
  Zorv.eventManager.emit(EventType.VASE_UPDATE);
  await game.run(0.5);
  const asked = order.getStickFlowerCondition().length;
  // As many places are filled as the order asks for, while the bubble is there too.
  expect([Boolean(vase.bubble), flowers().filter(Boolean).length]).toEqual([true, asked]);
  // With the day's number used up, the vase shows neither a bubble nor flowers.
  order.todayStickedNums = order.maxStickedNums;
  Zorv.eventManager.emit(EventType.VASE_UPDATE);
  expect([vase.bubble, flowers().filter(Boolean).length]).toEqual([null, 0]);

  // The server knows of a new day.
  tapOn(vase.node);
  await game.run(1);
  expect([Boolean(vase.bubble), Zorv.uiManager.isOpen(UIName.GARDEN_VASE)]).toEqual([true, true]);
});
