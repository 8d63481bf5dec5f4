/*
 * Drives the cookbook through the real main screen: each test changes the player's data, opens the
 * window, turns pages or taps cells, and reads back lists, pages, texts and requests. Time moves
 * by game.run, so a step that waits for drawing or for a reply needs a run before its result is
 * checked. The helpers look up views and cells anew at each call, since a list may have been
 * filled again in between.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { ItemId, NetHttpApi, UIName } from '@/game/common/vocabulary';
import type { DishData } from '@/models/dishes/dish-data';
import { FuncModel } from '@/models/functions/func-model';
import { EffectManager } from '@/services/effect-manager';

type Player = Awaited<ReturnType<typeof openMainScreen>>['player'];

const LOVE_COIN_DISH = 34;
const TRIP_DISH = 33;
/**
 * Sales grow with the id, which makes the orders by sales predictable. An unlockReward of true
 * means that the gems were already taken.
 */
const dish = (id: number, level: number, unlockReward = true) => ({ id, level, exp: 0, sales: 10 * id, unlockReward });
const top = () => Zorv.uiManager.getTop()?.uiname;
const list = (name: string) => viewOf(UIName.DISH).child<UIList<DishData>>(name)!;
const ids = () => list('cookbookList').items.map(({ id }) => id);
/**
 * Finds the cell by dish and not by position, as sorting moves it. A cell that is scrolled out of
 * sight may not exist, so scroll to it first.
 */
const cell = (name: string, id: number) => list(name).cellAt(list(name).items.findIndex((one) => one.id === id))!;
const turn = async (controller: string, page: number) => {
  viewOf(UIName.DISH).controller(controller)!.page = page;
  await game.run(0.3);
};

async function openCookbook(dishes: Player['dishes'], change: (player: Player) => void = () => {}, ...page: number[]) {
  const session = await openMainScreen({
    change: (player) => {
      Object.assign(player, { level: 4, dishes, mainTask: { id: 50, progress: 0, status: 0 } });
      // Comes after the defaults, so a test can overwrite them, as the one about the wishing pool
      // does with mainTask.id.
      change(player);
    },
  });
  await game.run(2);
  await Zorv.uiManager.show(UIName.DISH, ...(page as []));
  await game.run(1.5);
  // The spy starts once the window is open, so requests made while opening are not counted.
  return { session, post: vi.spyOn(session.net, 'post') };
}

test('what waits for the player stands first, and the sort menu puts the list in order', async () => {
  await openCookbook([dish(56, 3), dish(1, 1, false), dish(2, 5)], ({ bag }) => {
    bag[ItemId.INSPIRATION] = 0;
  });
  // Dish 1 leads in spite of its low level, because a reward that waits adds 100 to its key.
  expect(ids().slice(0, 3)).toEqual([1, 56, 2]);
  await turn('SortCtrl', 1);
  await turn('CompSortFunc.SortCtrl', 2);
  // Order 2 puts high levels first: 5, 3, 1. Choosing an order also sets the menu's page back to
  // 0.
  expect([ids().slice(0, 3), viewOf(UIName.DISH).controller('SortCtrl')!.page]).toEqual([[2, 56, 1], 0]);
  await turn('CompSortFunc.SortCtrl', 7);
  // Order 7 subtracts sales from a large number, so few sales come first: 10, 20, 560.
  expect(ids().slice(0, 3)).toEqual([1, 2, 56]);
  await turn('QualityCtrl', 2);
  expect(list('cookbookList').items.every(({ config }) => config.Rank === 2)).toBe(true);
});

test('a list that is scrolled for the first time has no empty cells', async () => {
  await openCookbook([dish(1, 1)]);
  // Indexes without a cell give an empty array, which flatMap drops; what remains are the cells
  // that exist now.
  const drawn = () => ids().flatMap((_, index) => list('cookbookList').cellAt(index) ?? []);
  const before = drawn().length;
  list('cookbookList').scrolled = 200;
  expect(drawn().length).toBeGreaterThan(before);
  expect(drawn().every(({ alpha }) => alpha === 1)).toBe(true);
});

test('each new dish gives its gems once, however quickly they are tapped, then shows its details', async () => {
  const { session, post } = await openCookbook([dish(1, 1, false), dish(2, 1, false)]);
  const gems = session.player.bag[ItemId.GEM]!;
  const fly = vi.spyOn(EffectManager.getInstance(), 'itemFlyInTarget');
  tapOn(cell('cookbookList', 1).node);
  // The second tap comes while the first request is still under way, and must not send another.
  tapOn(cell('cookbookList', 1).node);
  await game.run(0.1);
  tapOn(cell('cookbookList', 2).node);
  tapOn(cell('cookbookList', 1).node);
  await game.run(0.5);
  expect(top()).toBe(UIName.DISH);
  // One request for each dish, although dish 1 was tapped three times.
  expect(post.mock.calls.map(([path]) => path)).toEqual([
    NetHttpApi.COOKBOOK_UNLOCK_REWARD,
    NetHttpApi.COOKBOOK_UNLOCK_REWARD,
  ]);
  // Two dishes at 5 gems each make 10, while each flight carries the gems of its own dish.
  expect([session.player.bag[ItemId.GEM]! - gems, fly.mock.calls[0]!.slice(0, 2)]).toEqual([10, [ItemId.GEM, 5]]);
  expect(cell('cookbookList', 1).controller('UnlockReward')!.page).toBe(1);
  tapOn(cell('cookbookList', 1).node);
  await game.run(0.5);
  expect(top()).toBe(UIName.DISH_DETAILS);
});

test.each([
  [12, false],
  [50, true],
])('at main task %i the counters of the wishing pool show: %s', async (id, shown) => {
  await openCookbook([dish(1, 1)], ({ mainTask }) => {
    mainTask.id = id;
  });
  expect(['btnRes', 'btnJinChaZi'].map((name) => viewOf(UIName.DISH).child(name)!.visible)).toEqual([shown, shown]);
});

test('a tab that is closed names what opens it', async () => {
  await openCookbook([dish(1, 1)]);
  await turn('TabCtrl', 1);
  const tips = viewOf(UIName.DISH).child<UIText>('lbTips')!.text;
  // Page 0 is the locked state: the list is empty and the tip quotes the name of the furniture
  // that is needed.
  expect([viewOf(UIName.DISH).controller('UnlockCtrl')!.page, ids(), tips]).toEqual([
    0,
    [],
    expect.stringContaining('“'),
  ]);
});

test('a dish that only trips bring can be looked at first', async () => {
  await openCookbook([dish(1, 1)]);
  // Lets the way to the travel window open whatever the player's progress is.
  vi.spyOn(GameSystem.get(FuncModel), 'isUnlockFuncTips').mockReturnValue(true);
  list('cookbookList').scrollTo(ids().indexOf(TRIP_DISH));
  await game.run(0.5);
  tapOn(cell('cookbookList', TRIP_DISH).node);
  await game.run(1);
  expect(top()).toBe(UIName.DISH_DETAILS);
  await tap(UIName.DISH_DETAILS, 'BtnTravel');
  await game.run(1);
  expect(top()).toBe(UIName.TRAVEL);
});

test('a dish for love coins is bought after a question, and is there at once', async () => {
  const { session } = await openCookbook(
    [dish(1, 1)],
    ({ bag }) => {
      bag[ItemId.LOVE_COIN] = 45;
    },
    2,
  );
  expect(cell('mysteryList', LOVE_COIN_DISH).child<UIText>('btnUnlock.title')!.text).toBe('40');
  tapOn(cell('mysteryList', LOVE_COIN_DISH).node);
  await game.run(0.5);
  await tap(UIName.PROMPT, 'btnConfirm');
  await game.run(0.5);
  // 45 love coins less the price of 40 leave 5.
  expect([top(), session.player.bag[ItemId.LOVE_COIN]]).toEqual([UIName.RESEARCH_FINISH, 5]);
  await tap(UIName.RESEARCH_FINISH, 'BtnConfirm');
  // The cell turns to its owned page without the window being opened again.
  expect(cell('mysteryList', LOVE_COIN_DISH).controller('StateCtrl')!.page).toBe(1);
});

test('a set of dishes pays its rung, and a refused claim can be tried again', async () => {
  // Tab 0 and menu 1, which opens the window on the sets.
  const { post } = await openCookbook([dish(56, 3), dish(1, 2)], () => {}, 0, 1);
  const row = list('putList').cellAt(0)!;
  const reward = () => row.controller('compReward.StateCtrl')!.page;
  // The first claim gets null for an answer and so counts as failed; later calls reach the usual
  // fake server.
  post.mockResolvedValueOnce(null);
  tapOn(row.child('compReward')!.node);
  await game.run(0.1);
  expect([reward(), row.child<UIText>('lbCondition')!.text]).toEqual([1, '需要2颗星']);
  tapOn(row.child('compReward')!.node);
  await game.run(0.5);
  // Once paid, the row moves on from the rung of 2 stars to that of 6, which is not reached yet.
  expect([top(), reward(), row.child<UIText>('lbCondition')!.text]).toEqual([UIName.REWARDS, 0, '需要6颗星']);
});
