/*
 * Plays the window that sells a whole furniture set, by tapping its rows and buttons as a player
 * would. `openSet` must run first: it prepares the player, opens the decoration and taps a theme.
 * The small helpers then read rows, pages and sums from the screen, and the spy on `post` shows
 * which orders reached the server.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { loadTables } from '@server/tables';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIButton, UIList, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { FurnitureId, ItemId, NetHttpApi, QuickShopType, UIName } from '@/game/common/vocabulary';
import { StatType } from '@/models/skills/stat-type';
import { PromptUtil } from '@/services/prompt-util';
import { JumpUtil } from '@/ui/jump-util';
import { CameraUtility } from '@/world/map/camera-utility';
import { StatModifier, StatModType } from '@/world/stats/stat';
import { StatManager } from '@/world/stats/stat-manager';
import { FurnitureSystem } from './furniture-system';

const PINEWOOD = 102;
const FOR_LATER = 107;
const SUMMER = 190;
/** Pieces of the pinewood set: one for coins, one for gems, and one for a larger restaurant. */
const [TABLE, SIGN, VIEW] = [14, 6, 18];
const piece = (id: number) => ({ id, level: 2, inUse: true, unlock: true });

/**
 * `missing` holds the `ClassId`s the player does not own; the rest of the pinewood set is his at
 * level 2, whichever theme is opened.
 */
interface Holdings {
  missing?: number[];
  coins?: number;
  gems?: number;
}

/** A restaurant of level 5 in which furniture costs a tenth less, and its pinewood set. */
async function openSet(theme: number, { missing = [TABLE, SIGN, VIEW], coins = 5000, gems = 500 }: Holdings = {}) {
  const tables = loadTables();
  // The key 1, 3, 1 matches the collectible given below: collection 1, quality 3, level 1. The
  // tables go to the session as its rules, so they have to be changed before it opens.
  tables.get('CollectionLevel', 1, 3, 1)!.Addition = [[StatType.FurniturePrice, 10]];
  const session = await openMainScreen({
    rules: { tables },
    change: (player) => {
      player.level = 5;
      player.collectibles.push({ collectionId: 1, quality: 3, level: 1 });
      const owned = tables
        .list('FurnitureLevel')
        .filter(({ Skin, ClassId }) => Skin === PINEWOOD && !missing.includes(ClassId));
      player.furniture.push(...owned.map(({ ClassId }) => piece(ClassId)));
      Object.assign(player.bag, { [ItemId.COIN]: coins, [ItemId.GEM]: gems });
    },
  });
  // `furniturePrice` asks `StatManager`, so the tenth off has to be added here too, or the shown
  // price would not carry it.
  GameSystem.get(StatManager).addModifier(StatType.FurniturePrice, new StatModifier(-10, StatModType.Percent, {}));
  // Turns the purchase and use events into the requests that the tests look for.
  Zorv.controllerManager.addController(FurnitureSystem);
  // The stub never calls back, so the camera neither leaves nor returns.
  vi.spyOn(CameraUtility, 'toBuilding').mockImplementation(() => {});
  await Zorv.uiManager.show(UIName.DECORATION);
  const themes = viewOf(UIName.DECORATION).child<UIList<{ ID: number }>>('skinList')!;
  const index = themes.items.findIndex(({ ID }) => ID === theme);
  themes.scrollTo(index);
  await game.run(0.6);
  tapOn(themes.cellAt(index)!.node);
  await game.run(0.6);
  // The spy comes last, so `post` holds no calls made while opening.
  return { session, post: vi.spyOn(session.net, 'post') };
}

/**
 * Looked up anew each time, because a test may call `openSet` twice and get another window.
 */
const view = () => viewOf(UIName.BUILDING_SKIN);
const list = () => view().child<UIList<{ level: { ClassId: number }; state: number }>>('skinList')!;
/**
 * The first page is 0 for a set that comes later, 1 while pieces can be bought and 2 once all are
 * owned. The second turns from 1 to 0 when something is ticked.
 */
const pages = () => ['StateCtrl', 'BuyStateCtrl'].map((name) => view().controller(name)!.page);
const rows = () => list().items.map(({ level, state }) => [level.ClassId, state]);
/**
 * Coins, gems and garden currency, in this order; a cost that is not on the screen counts as an
 * empty text.
 */
const sums = () =>
  ['ItemCoinCost', 'ItemGemCost', 'ItemGardenCurrencyCost'].map((name) => {
    const cost = view().child(name)!;
    return cost.node.running ? view().child<UIText>(`${name}.NeedNums`)!.text : '';
  });

/**
 * A second tap on the same row takes the tick away again.
 */
async function tick(id: number) {
  const index = list().items.findIndex(({ level }) => level.ClassId === id);
  list().scrollTo(index);
  tapOn(list().cellAt(index)!.node);
  await game.run(0.1);
}

test('what is missing of a set is ticked and bought in one go, for the price that is shown', async () => {
  const { session, post } = await openSet(PINEWOOD);
  expect(rows()).toEqual([
    [TABLE, 1],
    [VIEW, 0],
    [SIGN, 1],
  ]);
  expect([pages(), sums()]).toEqual([
    [1, 1],
    ['', '', ''],
  ]);
  expect(list().cellAt(0)!.child<UIText>('cost')!.text).toBe('522');

  await tick(VIEW);
  expect([pages(), sums()]).toEqual([
    [1, 1],
    ['', '', ''],
  ]);
  // Only the table (522 coins) and the sign (52 gems) add up; the view stays out, as its state 0
  // keeps it from being ticked.
  await tap(UIName.BUILDING_SKIN, 'BtnAllSelect');
  expect([pages(), sums()]).toEqual([
    [1, 0],
    ['/522', '/52', ''],
  ]);
  const isAllTicked = () => view().child<UIButton>('BtnAllSelect')!.selected;
  await tick(VIEW);
  expect(isAllTicked()).toBe(true);
  await tick(TABLE);
  expect([sums(), isAllTicked()]).toEqual([['', '/52', ''], false]);
  await tick(TABLE);

  await tap(UIName.BUILDING_SKIN, 'BtnBuy');
  // `toEqual` compares the order too: the table was ticked again after the sign and comes last.
  expect(post.mock.calls.filter(([path]) => path === NetHttpApi.FURNITURE_OF_PURCHASE)).toEqual([
    [NetHttpApi.FURNITURE_OF_PURCHASE, { furnitureList: [piece(SIGN), piece(TABLE)] }],
  ]);
  const { bag } = session.player;
  expect([bag[ItemId.COIN], bag[ItemId.GEM]]).toEqual([5000 - 522, 500 - 52]);
  expect(Zorv.uiManager.getTop()).toBeNull();
});

test('of a set that is owned, several pieces are put in use together, for nothing', async () => {
  const { post } = await openSet(PINEWOOD, { missing: [] });
  expect([pages(), new Set(rows().map(([, state]) => state))]).toEqual([[2, 1], new Set([2])]);
  for (const id of [SIGN, TABLE]) await tick(id);
  expect(sums()).toEqual(['', '', '']);
  await tap(UIName.BUILDING_SKIN, 'btnUse');
  expect(post.mock.calls.filter(([path]) => path === NetHttpApi.FURNITURE_USE)).toEqual([
    [NetHttpApi.FURNITURE_USE, { furnitureList: [piece(SIGN), piece(TABLE)] }],
  ]);
});

// 521 coins are one short of 522, and 51 gems one short of 52. The first player lacks gems as
// well, yet is sent for coins.
test.each([
  ['coins', { coins: 521, gems: 0 }, QuickShopType.COIN],
  ['gems', { gems: 51 }, QuickShopType.GEM],
])('who lacks %s is shown where there are more, and keeps his choice', async (_, holdings, type) => {
  const { post } = await openSet(PINEWOOD, holdings);
  const offer = vi.spyOn(PromptUtil, 'showQuickShop').mockResolvedValue();
  await tap(UIName.BUILDING_SKIN, 'BtnAllSelect');
  await tap(UIName.BUILDING_SKIN, 'BtnBuy');
  expect(offer).toHaveBeenLastCalledWith(type);
  // Nothing was ordered, and page 0 of `BuyStateCtrl` shows that the ticks are still there.
  expect([post.mock.calls, pages()]).toEqual([[], [1, 0]]);
});

test('a set for later tells when, and one of an event leads there, or between its seasons to packs with its pieces', async () => {
  await openSet(FOR_LATER);
  expect([pages()[0], new Set(rows().map(([, state]) => state))]).toEqual([0, new Set([1])]);
  expect(view().child<UIText>('UnlockRestaurantLv.lbLv')!.text).toBe('达到“二星庆典食府”解锁');

  await openSet(SUMMER);
  const jump = vi.spyOn(JumpUtil, 'jump').mockImplementation(() => {});
  expect(view().child<UIButton>('BtnBuy')!.title).toBe('前往');
  const go = () => tap(UIName.BUILDING_SKIN, 'BtnBuy');
  await tick(FurnitureId.DINING_TABLE_BEGIN);
  await go();
  await tap(UIName.BUILDING_SKIN, 'BtnAllSelect');
  await go();
  vi.spyOn(JumpUtil, 'isOpen').mockReturnValue(true);
  await go();
  // Follows `seekFurniture`: the first table is in no open pack, so the event's link is used; with
  // all ticked, piece 14 is in one; once `isOpen` is true, the packs are not searched.
  expect(jump.mock.calls.map(([link]) => link)).toEqual(['SummerActivity', 'Wardrobe.jump.14', 'SummerActivity']);
});
