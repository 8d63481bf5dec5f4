/*
 * Plays through the seasonal events from the main screen: tasks, shop, pass, the end of an event
 * and the announcement of the next. The tests tap real views and check the models, the open
 * windows, the toasts and the number of requests. openEvents builds a player with known amounts,
 * openSakura goes on to the event window, and press taps inside a list cell; the expected sums all
 * start from those amounts.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { eventTally } from '@server/rules/event-state';
import { grant } from '@server/rules/rewards';
import { openFunctions, receive } from '@test/fixtures/logged-in';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UILoader, UIPanel, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { I18n } from '@/game/common/i18n';
import {
  ActivityFuncId,
  ActivityId,
  EventType,
  ItemId,
  NetHttpApi,
  RewardsTypeItem,
  UIName,
} from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { BagModel } from '@/models/bag/bag-model';
import { ActivityModel } from '@/models/events/activity-model';

const { SAKURA, SAKURA_PASS_BUY_EXP, SAKURA_PASS_DETAIL, ENTRY_SUMMER, REWARDS } = UIName;

const held = (item: ItemId) => Zorv.modelManager.getModel(BagModel)!.getItemNumsById(item);
/**
 * A window counts as open only if the manager knows it and its view is still alive.
 */
const isOpen = (window: UIName) => Zorv.uiManager.get(window) !== undefined && viewOf(window)?.alive === true;
const pass = () =>
  Zorv.modelManager.getModel(ActivityModel)!.getActivityByFuncId(ActivityId.Sakura, ActivityFuncId.Pass)!;

/** Opens the event on the last day of the blossoms, when summer is announced. */
async function openEvents() {
  const session = await openMainScreen({
    change: (player) => {
      openFunctions(player);
      // Later sums rest on these amounts: 100 coins become 130 after one task, and 1000 gems
      // become 940 after two pass levels.
      Object.assign(player.bag, { [ItemId.GEM]: 1000, [ItemId.SAKURA_ACTIVITY_COIN]: 100 });
      player.sinceMidnight.served = 50;
    },
  });
  // Toasts are silenced but recorded. Clearing drops calls left from an earlier test or from
  // opening the screen, which the exact call lists below would otherwise include.
  vi.spyOn(messages, 'toast').mockClear().mockReturnValue();
  await game.run(1);
  return session;
}

async function openSakura() {
  const session = await openEvents();
  await tap(UIName.RESTAURANT, 'btnSakura');
  await game.run(0.6);
  return session;
}

const cell = (page: string, index: number) => viewOf(SAKURA).child<UIList>(`${page}.list`)!.cellAt<UIPanel>(index)!;

async function press(page: string, index: number, button: string, taps = 1) {
  await game.run(0.6);
  // No time runs between the taps, so the second arrives while the first is still being handled.
  // That is how the tests check that a double tap asks only once.
  for (let count = 0; count < taps; count++) tapOn(cell(page, index).child(button)!.node);
  await game.run(0.6);
}

test('a task is paid once, and the others lead to where they are done', async () => {
  const { net } = await openSakura();
  await Zorv.uiManager.close(SAKURA_PASS_DETAIL);
  await tap(SAKURA, 'btnTask');
  // Only the first claim is answered with null; later calls go through to the real method.
  const claim = vi.spyOn(net, 'reqGetActivityTaskRewards').mockResolvedValueOnce(null);
  await press('UISakuraTaskPage', 0, 'btnReceive');
  await press('UISakuraTaskPage', 0, 'btnReceive', 2);
  // One lost claim and one for the double tap make 2 calls, and the reward is paid once: 100 + 30
  // = 130.
  expect([claim.mock.calls.length, held(ItemId.SAKURA_ACTIVITY_COIN)], 'a lost answer, then two taps').toEqual([
    2, 130,
  ]);
  await Zorv.uiManager.close(REWARDS);
  expect(cell('UISakuraTaskPage', 5).controller('StateCtrl')!.page, 'it has sunk to the end').toBe(2);
  // The claimed task has left the top, so index 0 is now another task, whose button leads to the
  // research window.
  await press('UISakuraTaskPage', 0, 'btnGo');
  expect([isOpen(SAKURA), isOpen(UIName.RESEARCH)]).toEqual([false, true]);
});

test('the shop sells up to its limit, and says what is missing', async () => {
  await openSakura();
  await Zorv.uiManager.close(SAKURA_PASS_DETAIL);
  // The shop page is brought up by the event itself instead of a tap on its tab.
  Zorv.eventManager.emit(EventType.SWITCH_SAKURA_MIN_GAME, 3);
  const look = (index: number) => cell('UISakuraShopPage', index).controller('BuyCtrl')!.page;
  await press('UISakuraShopPage', 0, 'btnBuy');
  // One toast with one argument, saying the coins do not suffice, and no coin has been taken.
  expect([held(ItemId.SAKURA_ACTIVITY_COIN), vi.mocked(messages.toast).mock.calls]).toEqual([100, [['代币不足']]]);
  for (const index of [1, 2]) {
    // Each item is tapped twice but bought once; together the two bring 120 gems, 1000 + 120 =
    // 1120.
    await press('UISakuraShopPage', index, 'btnBuy', 2);
    await Zorv.uiManager.close(REWARDS);
  }
  expect([held(ItemId.GEM), look(1), look(2)], 'one for money, one free').toEqual([1120, 5, 4]);
  // The free item is at its limit by now, so another tap must not change the gems.
  await press('UISakuraShopPage', 2, 'btnBuy');
  expect(held(ItemId.GEM)).toBe(1120);
});

test('the pass is offered once a day; what it brings is taken at once', async () => {
  const { net } = await openSakura();
  expect(isOpen(SAKURA_PASS_DETAIL)).toBe(true);
  await Zorv.uiManager.close(SAKURA_PASS_DETAIL);
  await tap(SAKURA, 'btnTask');
  // Coming back to the pass page on the same day must not bring the offer up again.
  await tap(SAKURA, 'btnPass');
  await game.run(0.6);
  expect(isOpen(SAKURA_PASS_DETAIL)).toBe(false);

  await tap(SAKURA, 'UISakuraPassPage.btnUpgradePass1');
  // btnMin has to return to 1 and btnSub has to stop there, or the last btnAdd would not end at 2.
  for (const button of ['btnMax', 'btnAdd', 'btnMin', 'btnSub', 'btnAdd'])
    await tap(SAKURA_PASS_BUY_EXP, `compNums.${button}`);
  expect(viewOf(SAKURA_PASS_BUY_EXP).child<UIText>('compNums.nums')!.text).toBe('2');
  await tap(SAKURA_PASS_BUY_EXP, 'btnBuy');
  await game.run(0.6);
  // Two levels cost 60 gems: 1000 - 60 = 940.
  expect([pass().level, held(ItemId.GEM), isOpen(SAKURA_PASS_BUY_EXP)]).toEqual([2, 940, false]);

  for (const card of ['btnBuyBasicPass1', 'btnBuyAdvancedPass1']) {
    await tap(SAKURA, 'UISakuraPassPage.btnBuyPass1');
    await game.run(0.5);
    await tap(SAKURA_PASS_DETAIL, `${card}.btnBuy`);
    await game.run(1);
    await Zorv.uiManager.close(REWARDS);
  }
  // The two purchases together lift the pass from level 2 to 12.
  expect([pass().isBuyAdvancedPass, pass().level, isOpen(SAKURA_PASS_DETAIL)]).toEqual([true, 12, false]);
  await Zorv.uiManager.closeAll();
  // Spied on only after the purchases above, so that just the taps on the cards already owned
  // would count.
  const buy = vi.spyOn(net, 'reqShopBuy');
  await Zorv.uiManager.show(SAKURA_PASS_DETAIL, pass());
  for (const card of ['btnBuyAdvancedPass1', 'btnBuyBasicPass1']) await tap(SAKURA_PASS_DETAIL, card);
  expect(buy, 'the finer pass counts as both').not.toHaveBeenCalled();
  await Zorv.uiManager.closeAll();
  await Zorv.uiManager.show(SAKURA);
  await game.run(1);
  const claim = vi.spyOn(net, 'reqGetActivityPassRewards');
  await press('UISakuraPassPage', 0, 'moneyPass1.btnReward', 2);
  // One claim takes everything up to level 12, although the button was tapped twice: 940 + 210 =
  // 1150 gems.
  expect([claim.mock.calls.length, pass().getStatusByLevel(12), held(ItemId.GEM)]).toEqual([1, 2, 940 + 3 * 70]);
});

test('an event ends at its minute, with a word, and takes its windows along', async () => {
  await openSakura();
  const now = Zorv.timeSync.getServerTime();
  // The event is made to end three seconds from now, so the run of 4 below passes its end.
  const times = { startTime: now - 60, endTime: now + 3 };
  await receive(NetHttpApi.NEW_ACTIVITY_GET_BASE_INFO, {
    activityBaseInfoList: [{ activityId: ActivityId.Sakura, ...times, funcBaseInfoList: [] }],
  });
  expect([isOpen(SAKURA), isOpen(SAKURA_PASS_DETAIL)]).toEqual([true, true]);
  await game.run(4);
  expect([isOpen(SAKURA), isOpen(SAKURA_PASS_DETAIL)]).toEqual([false, false]);
  // Two windows close, yet the player is told only once.
  expect(messages.toast).toHaveBeenCalledExactlyOnceWith('活动已结束');
});

test('an event that is announced says when it begins', async () => {
  await openEvents();
  await tap(UIName.RESTAURANT, 'btnSummer');
  expect(viewOf(ENTRY_SUMMER).child<UIText>('lbDate')!.text).toBe('2027.06.03至2027.06.17');
  await tap(ENTRY_SUMMER, 'btnGo');
  // Before the event begins, the button gives a toast and leaves the window open.
  expect([isOpen(ENTRY_SUMMER), vi.mocked(messages.toast).mock.lastCall]).toEqual([true, ['还没有开放']]);
  await tap(ENTRY_SUMMER, 'compTodayNoTip.btnNoTip');
  await Zorv.uiManager.close(ENTRY_SUMMER);
  // Ticking the box stores the next 3 AM as the moment until which the tip stays away.
  expect(Zorv.storage.get('Tomorrow3AMTimestamp')).toBe(Zorv.Utility.getTomorrow3AM().getTime());

  // The argument is evaluated while the spy still calls through, so the clock is fixed at the
  // present time plus one day.
  vi.spyOn(Zorv.timeSync, 'getServerTime').mockReturnValue(Zorv.timeSync.getServerTime() + 86400);
  await Zorv.uiManager.show(
    ENTRY_SUMMER,
    Zorv.modelManager.getModel(ActivityModel)!.getActivityById(ActivityId.Summer)!,
  );
  await tap(ENTRY_SUMMER, 'btnSummerDetails');
  expect([isOpen(ENTRY_SUMMER), isOpen(UIName.ENTRY_DETAILS)]).toEqual([false, true]);
  expect(Zorv.storage.get('Tomorrow3AMTimestamp')).toBeUndefined();
});

test('the surf page of the summer event is alive', async () => {
  await openEvents();
  await Zorv.uiManager.show(UIName.MAIN_SUMMER);
  // If the page were missing, `in` would throw on undefined, so that fails the test too.
  const isAlive = 'init' in viewOf(UIName.MAIN_SUMMER).child('UISummerMingamePage')!;
  expect(isAlive, 'ui-season-windows.ts imports it').toBe(true);
});

test('whoever has the outfit of the grand pass is told what comes in its place', async () => {
  const { server, player } = await openEvents();
  // The outfit is granted on the server, and opening the main screen again with that server lets
  // the client load it.
  server.change(player, (turn) => {
    grant(turn, [
      [RewardsTypeItem.STAFF, 8, 3],
      [RewardsTypeItem.SKIN, 804, 1],
    ]);
  });
  await openMainScreen({ server });
  await game.run(1);
  await tap(UIName.RESTAURANT, 'btnSakura');
  await game.run(1);
  const grandPass = viewOf(SAKURA_PASS_DETAIL).child<UIPanel>('btnBuyAdvancedPass1')!;
  const point = grandPass.child<UIList>('descList')!.cellAt<UIPanel>(1)!;
  expect(grandPass.child<UILoader>('bonus.icon')!.url).toContain('zuanshi');
  // Splitting makes the check exact: the second point has to equal one whole line of the text.
  expect(I18n.t('KEY_ACTIVITY_PASS_DESC_3').split('\n')).toContain(point.child<UIText>('lbDesc')!.text);
});

test('the grand pass promises only levels that are left, and says afterwards what it has brought', async () => {
  const { net, server, player } = await openEvents();
  server.change(player, (turn) => eventTally(turn, ActivityId.Sakura).add(1300, 'passExp'));
  // The experience was added on the server only, so the client has to fetch the pass before pass()
  // knows of it.
  await net.reqGetActivityPassInfo(pass().funcIdInfo);
  const points = async () => {
    await Zorv.uiManager.show(SAKURA_PASS_DETAIL, pass());
    // The window is shown anew on each call, and the items are copied into a plain array for
    // toEqual.
    return [...viewOf(SAKURA_PASS_DETAIL).child<UIList>('btnBuyAdvancedPass1.descList')!.items];
  };
  const gains = I18n.t('KEY_ACTIVITY_PASS_DESC_1').split('\n');
  // Seven levels are promised, and the pass stands at 20 afterwards, so 13 were there before. With
  // none left, the line about levels is gone.
  expect(await points()).toEqual([...gains, I18n.t('KEY_PASS_LEVELS', 7)]);
  await tap(SAKURA_PASS_DETAIL, 'btnBuyAdvancedPass1.btnBuy');
  await game.run(1);
  await Zorv.uiManager.closeAll();
  expect([pass().level, await points()]).toEqual([20, gains]);
});
