/*
 * Plays through the window of the restaurant's level and the news that follows a rise. `openLevel`
 * prepares most cases: it starts the main screen at a level, grants a share of the scores needed,
 * and opens the details. The tests then tap buttons and read the pages of controllers, which stand
 * for what the player sees.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIPanel, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { NetHttpApi, UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { RestaurantModel } from '@/models/restaurant/restaurant-model';
import { TimeLimitGiftModel } from '@/models/time-limit-gift/time-limit-gift-model';
import { noveltiesAt } from '@/ui/main-screen/opened-functions';

const pageOf = (view: UIPanel, controller: string) => view.controller(controller)!.page;
const restaurant = () => Zorv.modelManager.getModel(RestaurantModel)!;

/**
 * A `share` of 0 leaves the player without scores, 1 gives what the level asks for.
 */
async function openLevel(level: number, share = 0) {
  const session = await openMainScreen({
    change: (player) => {
      player.level = level;
    },
  });
  const { EnvironmentScore, ServiceScore, TasteScore } = Configs.get('Restaurant', level)!;
  // Rounded up, so that a full share never falls short; half of 25 becomes 13.
  const scores = [EnvironmentScore, ServiceScore, TasteScore].map((score) => Math.ceil(score * share));
  restaurant().update(undefined, ...scores);
  // Which button leads to the details depends on the scores: the level itself while they fall
  // short, the one for rising once they suffice.
  await tap(UIName.RESTAURANT, share < 1 ? 'Lv' : 'btnLevelUp');
  await game.run(0.5);
  return { ...session, view: viewOf(UIName.RESTAURANT_DETAILS) };
}

test('a level tells what it lacks, and sends nothing before', async () => {
  const { net, view } = await openLevel(1);
  // Spied on only now, so that requests made while opening do not count.
  const post = vi.spyOn(net, 'post');
  const toast = vi.spyOn(messages, 'toast');
  await tap(UIName.RESTAURANT_DETAILS, 'btnUpgrade');
  expect([pageOf(view, 'UpgradeCtrl'), post.mock.calls, toast.mock.calls.length]).toEqual([1, [], 1]);
  expect(pageOf(view, 'EnvironmentScore.Color')).toBe(1);

  await tap(UIName.RESTAURANT_DETAILS, 'EnvironmentScore.btnEnvironment');
  expect(viewOf(UIName.RESTAURANT_DETAILS)).toBeUndefined();
  expect(viewOf(UIName.DECORATION)).toBeDefined();
});

test('the player leafs through the levels, from the first to the last', async () => {
  const { view } = await openLevel(2, 1);
  const arrows = () => ['btnLeftArrows', 'btnRightArrows'].map((name) => view.child(name)!.visible);
  // A function, since the pages have to be read anew after each tap.
  const shown = () => [
    pageOf(view, 'CurrentItemLv.Lv'),
    pageOf(view, 'CurrentItemLv.StarLv'),
    pageOf(view, 'UpgradeCtrl'),
    view.child('NextItemLv')!.greyed,
  ];
  // Three stars make one page: level 2 is page 0 with two stars. `UpgradeCtrl` is 0 at the
  // player's own level, 2 at one already passed and 1 at one still ahead.
  expect([shown(), arrows()]).toEqual([
    [0, 2, 0, false],
    [true, true],
  ]);
  await tap(UIName.RESTAURANT_DETAILS, 'btnLeftArrows');
  expect([shown(), arrows()]).toEqual([
    [0, 1, 2, false],
    [false, true],
  ]);
  const top = Configs.getLength('Restaurant');
  // From level 1 it takes one tap fewer than there are levels.
  for (let level = 1; level < top; level++) await tap(UIName.RESTAURANT_DETAILS, 'btnRightArrows');
  // If there were 15 levels, the last would be page 4 with three stars.
  expect([shown(), arrows()]).toEqual([
    [top / 3 - 1, 3, 1, true],
    [true, false],
  ]);
  expect([pageOf(view, 'maxLevelCtrl'), view.child<UIList>('funcLIst')!.count]).toEqual([1, 0]);
  expect(view.child('OfflineProfitDurationAddNum')!.visible).toBe(false);
});

test('a level promises no dish that comes from trips or shops', async () => {
  await openLevel(2);
  // A row without `LimitedType` yields an empty array, which `flatMap` drops.
  const elsewhere = Configs.get('Cookbook')!.flatMap(({ LimitedType, Pic }) => (LimitedType ? Pic : []));
  const promised = Configs.get('Restaurant')!.flatMap(({ Level }) => noveltiesAt(Level));
  expect(promised.filter((picture) => elsewhere.includes(picture))).toEqual([]);
});

test('a new level closes the windows, and its news comes before all that waits and the offers that it brings', async () => {
  const { net } = await openLevel(3, 1);
  // Stands in for the server: the offer arrives before the new level, so the news can only come
  // first if the window manager's order puts it there.
  const post = vi.spyOn(net, 'post').mockImplementation(async () => {
    // The end lies so far off that the offer cannot run out during the test.
    const offer = { id: 1, buyNum: 0, endTime: Number.MAX_SAFE_INTEGER, lastOpenGiftTime: 0, triggerTime: 0 };
    GameSystem.get(TimeLimitGiftModel).update({ itemMap: { 1: offer } }, true);
    restaurant().update(4);
    return {} as never;
  });
  // Two windows that are already waiting when the level rises.
  void Zorv.uiManager.push(UIName.THREE_DAY_GIFT);
  void Zorv.uiManager.push(UIName.NOTICE);
  await tap(UIName.RESTAURANT_DETAILS, 'btnUpgrade');
  await game.run(1);
  // Only the first three requests are fixed, in this order; others may follow.
  expect(post.mock.calls.slice(0, 3).map(([path]) => path)).toEqual([
    NetHttpApi.UPGRADE_RESTAURANT,
    NetHttpApi.GET_BAG,
    NetHttpApi.SHOP_SYNC,
  ]);
  expect(Zorv.uiManager.getTop()!.uiname).toBe(UIName.RESTAURANT_UPGRADE);
  const view = viewOf(UIName.RESTAURANT_UPGRADE);
  // Functions that are closed do not appear among the news, so they must not be counted here
  // either.
  const opened = Configs.get('Restaurant', 4)!.UnlockFunc.filter((id) => !restaurant().funcIdsCloseds.includes(id));
  const list = view.child<UIList>('list')!;
  // Level 4 begins the second group of three: page 1, one star.
  expect([pageOf(view, 'Lv'), pageOf(view, 'StarLv'), pageOf(view, 'StateCtrl')]).toEqual([1, 1, 0]);
  expect([list.count, list.cellAt(0)!.child<UIText>('lbName')!.text]).toEqual([opened.length, '地图']);
});

test('no hasty tap sends the news of a level away before they are to be seen', async () => {
  await openLevel(3);
  await Zorv.uiManager.show(UIName.RESTAURANT_UPGRADE);
  const { node } = viewOf(UIName.RESTAURANT_UPGRADE).child('BtnClose')!;
  const isStillThere = [];
  // The taps fall about 0.9 and 1.9 seconds after the window was shown; the first must be ignored,
  // the second closes it.
  for (const _ of [1, 2]) {
    await game.run(0.9);
    tapOn(node);
    await game.run(0.1);
    isStillThere.push(Zorv.uiManager.getTop()?.uiname === UIName.RESTAURANT_UPGRADE);
  }
  expect(isStillThere).toEqual([true, false]);
});
