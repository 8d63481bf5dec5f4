/*
 * Plays the New Year window by tapping it on a stepped clock, then compares row states, counters
 * and request counts. `openEvent` sets the date and the bag before the window opens; `cell` and
 * `stateOf` find and read rows, and `press` taps and lets time pass. The spies on `net` let
 * requests through unless a test gives them another answer, so the pages react to real replies.
 * Time moves on by `game.run` or by a jump of the clock, and a check made too early sees an
 * animation half done.
 */
import { game } from '@engine/game';
import { host } from '@engine/host';
import { middleOf, type SteppedClock, tapOn } from '@engine/testing';
import { openFunctions } from '@test/fixtures/logged-in';
import { loseNextAnswer } from '@test/fixtures/lose-answer';
import { openMainScreen, viewOf } from '@test/fixtures/main-screen';
import type { UIButton, UIList, UIObject, UIPanel, UIProgressBar, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { HttpUtility } from '@/framework/net/http-utility';
import { UIManager } from '@/framework/ui/ui-manager';
import { Configs } from '@/game/common/configs';
import { CostType } from '@/game/common/cost-type';
import { I18n } from '@/game/common/i18n';
import { ActivityId, ItemId, NewYearActivityTabType, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { messages } from '@/game/widgets/messages';
import { BagModel } from '@/models/bag/bag-model';
import { ActivityModel } from '@/models/events/activity-model';
import type { ActivityTaskItemModel } from '@/models/events/activity-task-item-model';
import { FuncModel } from '@/models/functions/func-model';
import { AdsUtility } from '@/services/ads-utility';

const { SIGN, TASK, GACHA, JIGSAWS, SHOP } = NewYearActivityTabType;
/**
 * In seconds, as the event's own times are; the clock counts milliseconds, so it is multiplied by
 * 1000 there.
 */
const DAY = 86_400;

/**
 * Taken from the options of `openMainScreen`, both layers of which are optional, so that a
 * callback here follows its signature.
 */
type Change = NonNullable<NonNullable<Parameters<typeof openMainScreen>[0]>['change']>;

/**
 * Reads the bag at the moment of the call, so one call before and one after a claim give the
 * difference.
 */
const held = (item: ItemId) => Zorv.modelManager.getModel(BagModel)!.getItemNumsById(item);
const child = <T extends UIObject = UIPanel>(path: string) => viewOf(UIName.NEW_YEAR).child<T>(path)!;
const listOf = (page: string) => child<UIList<object>>(`${page}.list`);
/**
 * Scrolls to the row before asking for its cell, because the `!` relies on the cell being there.
 */
const cell = (page: string, index: number) => {
  listOf(page).scrollTo(index);
  return listOf(page).cellAt<UIPanel>(index)!;
};
const stateOf = (row: UIPanel) => row.controller('StateCtrl')!.page;

/** Opens the event on that day of the season. */
async function openEvent({
  tab,
  day = 1,
  change,
}: {
  tab?: NewYearActivityTabType;
  day?: number;
  change?: Change;
} = {}) {
  // The rules get the same clock as the device, so that both agree on which day of the event it
  // is.
  const rules = { clock: () => host.clock.now() };
  const session = await openMainScreen({
    rules,
    change: (player) => {
      // Month 11 is December and days beyond 31 roll over: day 1 is noon on 31 December, day 3 is
      // 33 December and so 2 January, day 14 is 13 January.
      (host.clock as SteppedClock).advance(new Date(2026, 11, 30 + day, 12).getTime() - host.clock.now());
      openFunctions(player);
      player.bag[ItemId.GEM] = 100;
      // Runs last, so a test can replace the 100 gems with its own number.
      change?.(player);
    },
  });
  // Stands for a video watched to its end: payment succeeds at once with the cost type for videos.
  vi.spyOn(AdsUtility, 'watch').mockResolvedValue(CostType.VIDEO);
  // An undefined `tab` leaves the choice to the default of the controller, the calendar.
  await Zorv.uiManager.show(UIName.NEW_YEAR, tab);
  await game.run(0.6);
  return session;
}

/** Later than the second tap of a double tap, which nobody hears right after a window has closed. */
async function press(object: UIObject, seconds = 0.6) {
  await game.run(0.5);
  tapOn(object.node);
  await game.run(seconds);
}

const closeRewards = () => Zorv.uiManager.close(UIName.REWARDS);

test('the calendar pays once, the second half for a video, and missed days for gems', async () => {
  const { net } = await openEvent({
    day: 3,
    change: ({ bag }) => {
      bag[ItemId.GEM] = 20;
    },
  });
  // The spy has no answer of its own, so claims still reach the server while they are counted.
  const claim = vi.spyOn(net, 'reqGetActivitySignRewards');
  const days = () => [0, 1, 2, 3].map((day) => stateOf(cell('PageSign', day)));
  // On the third day two days have been missed (5), today can be claimed (4) and tomorrow is still
  // closed (0).
  expect(days()).toEqual([5, 5, 4, 0]);
  const makeUp = cell('PageSign', 0).child('btnGemReplenish')!;
  // This tap and the one in `press` hit the same button. One claim and a drop from 20 gems to 0
  // show that the second was not paid for.
  tapOn(makeUp.node);
  await press(makeUp);
  await closeRewards();
  expect([claim.mock.calls.length, days(), held(ItemId.GEM), held(ItemId.NEW_YEAR_SCORE)]).toEqual([
    1,
    [1, 5, 4, 0],
    0,
    50,
  ]);
  // With no gems left the shop for gems opens instead, and the count of claims stays at 1.
  await press(cell('PageSign', 1).child('btnGemReplenish')!);
  expect([claim.mock.calls.length, Zorv.uiManager.isOpen(UIName.QUICK_SHOP)]).toEqual([1, true]);
  await Zorv.uiManager.close(UIName.QUICK_SHOP);

  // Today's first half brings 30 gems and leaves state 2, in which the video is offered. The video
  // brings 30 more, 60 together, and state 1.
  await press(cell('PageSign', 2).child('btnSingleSign')!);
  await closeRewards();
  expect([days(), held(ItemId.GEM)]).toEqual([[1, 5, 2, 0], 30]);
  await press(cell('PageSign', 2).child('btnAdReplenish')!);
  await closeRewards();
  expect([days(), held(ItemId.GEM)]).toEqual([[1, 5, 1, 0], 60]);
});

test('the calendar of the second week opens at today', async () => {
  await openEvent({ day: 10 });
  // Uses `cellAt` without scrolling, since `cell` would bring the row into view itself and prove
  // nothing. Index 9 is the tenth day.
  expect(stateOf(listOf('PageSign').cellAt<UIPanel>(9)!)).toBe(4);
});

test('a page that was open at midnight learns which day it is when a claim is refused', async () => {
  await openEvent({ day: 1 });
  vi.spyOn(messages, 'toast').mockReturnValue();
  // A whole day passes with the page open, so its first row still offers a day that is over.
  (host.clock as SteppedClock).advance(DAY * 1000);
  await press(cell('PageSign', 0).child('btnNormalSign')!);
  // The refused claim makes the page ask again: the first day now counts as missed (5) and the
  // second can be claimed (3).
  expect([stateOf(cell('PageSign', 0)), stateOf(cell('PageSign', 1))]).toEqual([5, 3]);
});

test('who taps on after "Collect" uses nothing that has come in its place before he can have seen it', async () => {
  const { server, player } = await openEvent({ day: 3 });
  const tapOften = async (object: UIObject) => {
    // The place is measured once, before the first tap. Later taps therefore land on whatever has
    // moved there, not on the button they began with.
    const place = middleOf(object.node);
    // Eight taps 0.2 seconds apart last 1.6 seconds, long enough for the row to change under the
    // finger.
    for (let time = 0; time < 8; time++) {
      game.press(0, place);
      game.release(0, place);
      await game.run(0.2);
    }
  };
  await tapOften(cell('PageSign', 2).child('btnSingleSign')!);
  // State 1 here would mean that one of the later taps had already started the video.
  expect(stateOf(cell('PageSign', 2)), 'the button for a video').toBe(2);
  await press(cell('PageSign', 2).child('btnAdReplenish')!);
  expect(stateOf(cell('PageSign', 2))).toBe(1);

  // A thousand guests served today is enough to complete the task in the first row.
  server.change(player, (turn) => turn.sinceMidnight.add(1000, 'served'));
  await press(child('btnTask'));
  await tapOften(cell('PageTask', 0).child('btnGetRewards')!);
  // The claimed task has sunk and one not yet done (0) stands there. Its `btnGo` would have led
  // away, so the window must still be open on the event.
  expect([stateOf(cell('PageTask', 0)), Zorv.uiManager.isOpen(UIName.NEW_YEAR)]).toEqual([0, true]);
});

test('who taps his way down the tasks that are done is not led away when they move up', async () => {
  const { server, player } = await openEvent();
  server.change(player, (turn) => {
    turn.sinceMidnight.add(1000, 'served');
    turn.sinceMidnight.add(1000, 'dishUpgrade');
  });
  await press(child('btnTask'));
  // The buttons are fetched before the first claim, as a player aims at what he saw before the
  // rows moved.
  const places = [0, 1].map((row) => cell('PageTask', row).child('btnGetRewards')!.node);
  // Two tasks are done (1) and the third is not (0), so after one claim the second row holds a
  // task with `btnGo`.
  expect([0, 1, 2].map((row) => stateOf(cell('PageTask', row)))).toEqual([1, 1, 0]);
  for (const place of places) {
    tapOn(place);
    await game.run(0.7);
  }
  // The first tap was paid and the second done task moved up to row 0. The second tap met row 1,
  // now a task not done, and had no effect.
  expect([0, 1].map((row) => stateOf(cell('PageTask', row)))).toEqual([1, 0]);
  expect(child('btnTask').controller('selected')!.page).toBe(1);

  // `press` waits half a second first, after which the same kind of button works and the task tab
  // is left.
  await press(cell('PageTask', 1).child('btnGo')!);
  expect(child('btnTask').controller('selected')!.page, 'after a pause').toBe(0);
});

test('a task that is done stands first, pays once and sinks; the others lead to where they are done', async () => {
  const { net, server, player } = await openEvent();
  const claim = vi.spyOn(net, 'reqGetActivityTaskRewards');
  server.change(player, (turn) => {
    // Both counts are raised, the lifetime one and the one that starts anew at midnight.
    turn.ever.add(1000, 'served');
    turn.sinceMidnight.add(1000, 'served');
  });
  await press(child('btnTask'));
  const first = () => cell('PageTask', 0);
  expect([stateOf(first()), first().child<UIText>('lbNums')!.text]).toEqual([1, 'x30']);
  const button = first().child('btnGetRewards')!;
  // A second tap follows at once in `press`; one claim and 30 coins show that it paid nothing
  // more.
  tapOn(button.node);
  await press(button);
  await closeRewards();
  expect([claim.mock.calls.length, held(ItemId.NEW_YEAR_SCORE), stateOf(first())]).toEqual([1, 30, 0]);
  // The claimed task (2) is now the last row, and a task still to be done has taken the first.
  expect(stateOf(cell('PageTask', listOf('PageTask').items.length - 1))).toBe(2);
  await press(first().child('btnGo')!);
  expect(child<UIObject>('PageLuckyWheel').visible, 'the first one is done in the event itself').toBe(true);
  await press(child('btnTask'));
  const toast = vi.spyOn(messages, 'toast').mockReturnValue();
  // Empties the record, so that the count below holds just what the next tap causes.
  toast.mockClear();
  // Makes the player one who has not unlocked the function that the task leads to.
  const isUnlocked = vi.spyOn(GameSystem.get(FuncModel), 'isUnlockFunc').mockReturnValue(false);
  // Looked up by its jump because the order of the rows depends on which tasks are done.
  const videos = listOf('PageTask').items.findIndex((task) => (task as ActivityTaskItemModel).config.Jump === 'Buff');
  await press(cell('PageTask', videos).child('btnGo')!);
  expect([Zorv.uiManager.isOpen(UIName.NEW_YEAR), toast.mock.calls.length], 'who has no boosts yet stays').toEqual([
    true,
    1,
  ]);
  // With the real answer back, the same button closes the event and leads on.
  isUnlocked.mockRestore();
  await press(cell('PageTask', videos).child('btnGo')!);
  expect(Zorv.uiManager.isOpen(UIName.NEW_YEAR)).toBe(false);
});

test('the wheel stops on what was won, and no counter, button or tick tells before', async () => {
  const { net } = await openEvent({ tab: GACHA });
  const spin = vi.spyOn(net, 'reqGetActivityGachaRewards');
  const button = child<UIButton>('PageLuckyWheel.btnSpin');
  const shown = () => [button.title, child<UIButton>('ItemResNums2').title, child<UIButton>('ItemResNums').title];
  // The state of the ten fields on the wheel, which would give away the prize if it changed early.
  const ticks = () =>
    Array.from({ length: 10 }, (_, index) => child(`PageLuckyWheel.wheel.goods${index}`).controller('TypeCtrl')!.page);
  const isTaskDone = () => child('btnTask.redDot').visible;
  expect([button.title, button.controller('FreeCtrl')!.page, isTaskDone()]).toEqual(['30/30', 0, false]);
  for (let spins = 1; spins <= 6; spins++) {
    // Taken before the spin, to be compared with the same values while the wheel still turns.
    const before = [...shown(), ...ticks()];
    tapOn(button.node);
    // Two seconds after the tap the reply is in, but the wheel has not stopped. The unchanged
    // values prove that the window holds the result back.
    await press(button, 2);
    const during = [...shown(), ...ticks()];
    expect([spin.mock.calls.length, during, Zorv.uiManager.isOpen(UIName.REWARDS)]).toEqual([spins, before, false]);
    await game.run(2);
    // The recorded result is a promise, so it is awaited to learn which prize the server chose.
    const { index } = (await spin.mock.results.at(-1)!.value)!;
    const won = Configs.get('NewEventGacha')!.findIndex(({ ID }) => ID === index);
    // Ten fields take 36 degrees each. If the prize is number 3, the wheel must stand at 252
    // degrees, or a full turn away from it, as 252 + 108 = 360.
    expect((child('PageLuckyWheel.wheel').angle + 36 * won) % 360).toBeCloseTo(0);
    await Zorv.uiManager.close(UIName.REWARDS);
    await game.run(0.5);
    const counts = [ItemId.GEM, ItemId.NEW_YEAR_SCORE].map((item) => String(held(item)));
    // Once the wheel stands and the rewards are closed, the button has counted down, the counters
    // match the bag and the red dot of the tasks shows.
    expect([...shown(), isTaskDone()]).toEqual([`${30 - spins}/30`, ...counts, true]);
  }
  // The second argument of the request is its cost type; in six spins it changes after the first
  // and again after the fourth.
  expect(spin.mock.calls.map(([, costType]) => costType)).toEqual([0, 1, 1, 1, 99, 99]);
});

test('a spin whose answer is lost, or whose window closes, leaves a wheel that turns again', async () => {
  const { net } = await openEvent({ tab: GACHA });
  const spin = vi.spyOn(net, 'reqGetActivityGachaRewards');
  // The server carries out the spin but its reply does not arrive, which is why one spin is gone
  // below.
  loseNextAnswer();
  await press(child('PageLuckyWheel.btnSpin'), 1);
  expect(child<UIButton>('PageLuckyWheel.btnSpin').title).toBe('29/30');
  await press(child('PageLuckyWheel.btnSpin'));
  // Closes the window 0.6 seconds after the tap, while the wheel is still turning.
  await Zorv.uiManager.close(UIName.NEW_YEAR);
  // Long enough for the wheel to have come to rest had the window stayed open.
  await game.run(4);
  expect(Zorv.uiManager.isOpen(UIName.REWARDS), 'who has left is told all the same').toBe(true);
  await Zorv.uiManager.close(UIName.REWARDS);
  await Zorv.uiManager.show(UIName.NEW_YEAR, GACHA);
  await game.run(0.6);
  expect(child<UIButton>('PageLuckyWheel.btnSpin').title).toBe('28/30');
  // The counter must not be stuck at the number it held when the window closed in the middle of a
  // spin.
  expect(child<UIButton>('ItemResNums2').title).toBe(String(held(ItemId.GEM)));
  await press(child('PageLuckyWheel.btnSpin'));
  // The third request proves that neither the lost reply nor the closing has left the wheel
  // locked.
  expect(spin).toHaveBeenCalledTimes(3);
});

test('a page seen before can be used while the server is asked anew; a new one has to wait for it', async () => {
  await openEvent({ tab: TASK });
  // Now the tasks and the wheel have both been loaded once; the pictures have not.
  await press(child('btnGacha'));
  const wait = vi.fn();
  Zorv.eventManager.on(UIManager.EVENT_WAIT, wait);
  const post = vi.spyOn(HttpUtility, 'post');
  // The calls add up over both rounds: none for the tasks, which are known, then one for the
  // pictures, which are not.
  for (const [tab, waits] of [
    ['btnTask', []],
    ['btnJigsaw', [['awaited']]],
  ] as const) {
    // This promise stays pending, as if the server did not answer, and it applies to one request.
    post.mockReturnValueOnce(new Promise(() => {}));
    await press(child(tab), 1);
    expect(wait.mock.calls, tab).toEqual(waits);
  }
});

test('a wheel that waits long for the server says so', async () => {
  await openEvent({ tab: GACHA });
  const toast = vi.spyOn(messages, 'toast');
  vi.spyOn(HttpUtility, 'post').mockReturnValueOnce(new Promise(() => {}));
  // Two seconds without a reply are enough for the notice to appear.
  await press(child('PageLuckyWheel.btnSpin'), 2);
  expect(toast).toHaveBeenCalledWith(I18n.t('KEY_WINDOW_AWAITED'), true);
});

test('the last piece puts a picture together; it pays once and tells its story', async () => {
  const picture = Configs.get('NewEventPic', 1)!;
  const { net } = await openEvent({
    tab: JIGSAWS,
    change: ({ bag }) => {
      // Puts every piece but the first into the bag, so a single one is missing.
      for (const piece of picture.Fragment.slice(1)) bag[piece] = 1;
      bag[ItemId.NEW_YEAR_SCORE] = 150;
    },
  });
  // Counts the covers that still hide part of the picture; with one piece missing, one is left.
  const covers = () => picture.Fragment.filter((_, index) => child(`PageJigsaw.fragment${index}`).visible).length;
  const page = (name: string) => child('PageJigsaw').controller(name)!.page;
  expect([covers(), page('StateCtrl'), child<UIProgressBar>('PageJigsaw.barCollect').max]).toEqual([1, 0, 9]);
  // While the picture is incomplete a tap on the reward shows what it is and claims nothing.
  await press(child('PageJigsaw.barRewards'));
  expect(Zorv.uiManager.isOpen(UIName.ITEM_DETAILS)).toBe(true);
  await Zorv.uiManager.close(UIName.ITEM_DETAILS);

  await press(child('btnShop'));
  // Found by its id, since the place of goods in the list is not fixed here.
  const piece = listOf('PageShop').items.findIndex((goods) => (goods as { commodityId: number }).commodityId === 250);
  await press(cell('PageShop', piece).child('btnBuy')!);
  await closeRewards();
  // Just 0.2 seconds, to see the page before its animation has run.
  await press(child('btnJigsaw'), 0.2);
  // The picture already counts as complete (1), yet all nine covers are back, so that they can be
  // lifted before the player's eyes.
  expect([covers(), page('StateCtrl')]).toEqual([9, 1]);
  await game.run(2);
  expect(child('PageJigsaw.gleam').node.running).toBe(true);
  await game.run(1);
  // The animation has ended: no cover is left and the gleam is hidden again.
  expect([covers(), child('PageJigsaw.gleam').visible]).toEqual([0, false]);

  const claim = vi.spyOn(net, 'reqGetActivityPicRewards');
  const gems = held(ItemId.GEM);
  // Another double tap: the picture must pay its 100 gems once.
  tapOn(child('PageJigsaw.barRewards').node);
  await press(child('PageJigsaw.barRewards'));
  // Closes the rewards and whatever else has opened on top, leaving the event and the restaurant
  // below it.
  await Zorv.uiManager.closeExclude([UIName.RESTAURANT, UIName.NEW_YEAR]);
  expect([claim.mock.calls.length, held(ItemId.GEM) - gems, page('StateCtrl')]).toEqual([1, 100, 2]);

  // The light burns until the story has been opened, then goes out.
  expect(page('LightCtrl')).toBe(1);
  await press(child('PageJigsaw.btnDetails'));
  expect(page('LightCtrl')).toBe(0);
  const story = viewOf(UIName.XMAS_COLLECT_DETAILS);
  // The hint for closing stays hidden while the story is being written.
  expect([story.child('lbClose')!.visible, story.child<UIText>('lbName')!.text]).toEqual([false, '河上花灯']);
  // The first tap writes the rest at once and brings the hint; the next one closes.
  await press(story.child('Mask')!);
  expect(story.child('lbClose')!.visible).toBe(true);
  await press(story.child('Mask')!);
  expect(Zorv.uiManager.isOpen(UIName.XMAS_COLLECT_DETAILS)).toBe(false);
});

test('the market sells up to its limit, says where coins come from, and asks before it sells what is of no use', async () => {
  const { net } = await openEvent({
    change: ({ bag }) => {
      // Covers what is bought below and leaves 5 coins, too few for goods 205.
      bag[ItemId.NEW_YEAR_SCORE] = 205;
      // A piece of a picture that is already owned, which makes goods 250 of no use.
      bag[66011] = 1;
    },
  });
  // Who taps what he has saved sees what it buys.
  await press(child('ItemResNums'));
  const buy = vi.spyOn(net, 'reqGetActivityShopRewards');
  const goods = (id: number) => {
    const items = listOf('PageShop').items as { commodityId: number }[];
    return cell(
      'PageShop',
      items.findIndex(({ commodityId }) => commodityId === id),
    );
  };
  // The state of the buy button together with the red dot, which goes out when the goods are sold
  // out.
  const look = (id: number) => [goods(id).controller('BuyCtrl')!.page, goods(id).child('redDot')!.visible];
  expect([look(203), look(204), look(202)]).toEqual([
    [2, true],
    [0, false],
    [5, false],
  ]);
  const price = goods(204).child<UIButton>('btnBuy')!;
  expect(price.icon).toBe(Utils.getItemMiniIconById(ItemId.NEW_YEAR_SCORE));
  await press(goods(203).child('btnBuy')!);
  const purse = viewOf(UIName.REWARDS).controller('PurseCtrl')!;
  expect(purse.page, 'gems fly to the counter of the market').toBe(0);
  await closeRewards();
  // The limit of goods 203 is reached after one purchase, so this tap sends no request.
  await press(goods(203).child('btnBuy')!);
  expect([buy.mock.calls.length, look(203)]).toEqual([1, [4, false]]);

  await press(goods(250).child('btnBuy')!);
  expect([buy.mock.calls.length, Zorv.uiManager.isOpen(UIName.PROMPT)]).toEqual([1, true]);
  // Closing the question without agreeing buys nothing; the counts further down would show it.
  await Zorv.uiManager.close(UIName.PROMPT);

  for (let times = 0; times < 5; times++) {
    await press(goods(204).child('btnBuy')!);
    await closeRewards();
  }
  // Five purchases use up the limit (4) and bring the coins from 205 to 5.
  expect([look(204), held(ItemId.NEW_YEAR_SCORE)]).toEqual([[4, false], 5]);
  vi.spyOn(messages, 'toast').mockReturnValue();
  await press(goods(205).child('btnBuy')!);
  const tasks = viewOf(UIName.ITEM_GET_WAY).child<UIList<object>>('list')!.cellAt<UIPanel>(0)!;
  await press(tasks.child('btnGo')!, 1);
  // One purchase of goods 203 and five of goods 204 make six; goods 205 sent nothing and led to
  // the tasks, where coins are earned.
  expect([buy.mock.calls.length, viewOf(UIName.NEW_YEAR).controller('TabCtrl')!.page]).toEqual([6, TASK]);
});

test('whoever still taps for what he has just bought at the market hears that it is his, and pays once', async () => {
  const { net } = await openEvent({ change: ({ bag }) => (bag[ItemId.NEW_YEAR_SCORE] = 205) });
  await press(child('btnShop'));
  const buy = vi.spyOn(net, 'reqGetActivityShopRewards');
  const toast = vi.spyOn(messages, 'toast').mockReset();
  const items = listOf('PageShop').items as { commodityId: number }[];
  const ideas = cell(
    'PageShop',
    items.findIndex(({ commodityId }) => commodityId === 204),
  );
  // The taps come 0.3 seconds apart. The first one buys, and the last is answered with the word
  // that the purchase succeeded.
  for (let time = 0; time < 4; time++) {
    tapOn(ideas.child('btnBuy')!.node);
    await game.run(0.3);
  }
  expect([buy.mock.calls.length, toast.mock.lastCall]).toEqual([1, [I18n.t('购买成功')]]);
  // After the pause in `press` a tap counts as a new wish and buys a second time.
  await press(ideas.child('btnBuy')!);
  expect(buy).toHaveBeenCalledTimes(2);
});

test('who has not heard whether he has paid at the market cannot pay again before the page knows', async () => {
  const { net } = await openEvent({ tab: SHOP, change: ({ bag }) => (bag[ItemId.NEW_YEAR_SCORE] = 205) });
  const buy = vi.spyOn(net, 'reqGetActivityShopRewards');
  // Set after the page has loaded, so it holds up just the reading that follows the lost reply.
  const look = vi.spyOn(net, 'reqGetActivityShopInfo').mockReturnValue(new Promise(() => {}));
  const items = listOf('PageShop').items as { commodityId: number }[];
  const ideas = cell(
    'PageShop',
    items.findIndex(({ commodityId }) => commodityId === 204),
  );
  loseNextAnswer();
  for (const _ of [1, 2]) await press(ideas.child('btnBuy')!);
  // The claim is not over until the page has been read again, and that reading does not end, so
  // the second tap pays nothing.
  expect([buy.mock.calls.length, look.mock.calls.length]).toEqual([1, 1]);
});

test('the event ends at its minute, also for a device that slept, with one word to the player', async () => {
  await openEvent({ day: 14, tab: TASK });
  const toast = vi.spyOn(messages, 'toast').mockReturnValue();
  toast.mockClear();
  const { endTime } = Zorv.modelManager.getModel(ActivityModel)!.getActivityById(ActivityId.NewYear)!;
  // `endTime` is in seconds and the clock in milliseconds.
  const left = endTime * 1000 - host.clock.now();
  (host.clock as SteppedClock).advance(left - 5000);
  await game.run(2);
  expect(Zorv.uiManager.isOpen(UIName.NEW_YEAR)).toBe(true);
  // A jump without frames, as after sleep: the end must be noticed from the clock, not from
  // counted frames.
  (host.clock as SteppedClock).advance(5000);
  await game.run(2);
  expect([Zorv.uiManager.isOpen(UIName.NEW_YEAR), toast.mock.calls]).toEqual([false, [['活动已结束']]]);
  toast.mockClear();
  // Opening after the end closes the window again, also with a single message.
  await Zorv.uiManager.show(UIName.NEW_YEAR);
  await game.run(1);
  expect([Zorv.uiManager.isOpen(UIName.NEW_YEAR), toast.mock.calls]).toEqual([false, [['活动已结束']]]);
});

test('a link to a tab that there is not shows the calendar', async () => {
  await openEvent({ tab: SHOP });
  // None of these is a tab: nothing given, two numbers outside the list, and a value that is not a
  // number.
  for (const tab of [undefined, 0, 9, Number.NaN]) {
    await Zorv.uiManager.close(UIName.NEW_YEAR);
    await Zorv.uiManager.show(UIName.NEW_YEAR, tab);
    expect(viewOf(UIName.NEW_YEAR).controller('TabCtrl')!.page, String(tab)).toBe(SIGN);
  }
});
