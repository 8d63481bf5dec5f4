/*
 * Drives the window of daily tasks and achievements, and the way from a task to its place, on a
 * running main screen. A test opens the main screen, passes the player through openFunctions,
 * taps, and lets game time run before it looks at the result, since replies and windows take time
 * to arrive. What the player has done or bought is set on the server side, while the checks look
 * at lists, pages, red dots and spied requests on the client side.
 */
import { game } from '@engine/game';
import { fingerOn, middleOf, tapOn } from '@engine/testing';
import { openFunctions, whileAway } from '@test/fixtures/logged-in';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { HttpUtility } from '@/framework/net/http-utility';
import { UIManager } from '@/framework/ui/ui-manager';
import { Configs } from '@/game/common/configs';
import { ItemId, RedDotNames, TaskStatus, UIName } from '@/game/common/vocabulary';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { BagModel } from '@/models/bag/bag-model';
import type { DailyTaskInfo } from '@/models/tasks/daily-task-info';
import { goToTask } from './go-to-task';

const { DAILY_TASK } = UIName;
const gems = () => Zorv.modelManager.getModel(BagModel)!.getItemNumsById(ItemId.GEM);
const list = (name: 'DailyList' | 'MainList') => viewOf(DAILY_TASK).child<UIList<DailyTaskInfo>>(name)!;
const isDue = (name: RedDotNames) => RedDotManager.getInstance().getNode(name)!.status;

/**
 * Without a kind, the default of the controller applies and the tasks of the day are shown.
 */
async function openTasks(kind?: number) {
  await Zorv.uiManager.show(DAILY_TASK, kind);
  await game.run(0.6);
}

test('a task of the day that is done comes first, pays once and goes to the end', async () => {
  const { net, player } = await openMainScreen();
  openFunctions(player);
  await openTasks();
  const tasks = list('DailyList');
  // Task 1 is done and so ranks above the rest; the other seven follow by their configured sort,
  // highest first.
  expect(tasks.items.map(({ id }) => id)).toEqual([1, 8, 7, 6, 5, 4, 3, 2]);
  expect(isDue(RedDotNames.TASK_DAILY)).toBe(true);

  const [before, claim] = [gems(), vi.spyOn(net, 'reqOtherTaskGetRewards')];
  const receive = tasks.cellAt(0)!.child('btnReceive')!.node;
  // Both taps land before the game runs on, so the second comes while the first claim is still
  // under way and must not send another.
  tapOn(receive);
  tapOn(receive);
  await game.run(0.6);
  expect(claim).toHaveBeenCalledOnce();
  expect(gems() - before).toBe(5);
  expect(Zorv.uiManager.isOpen(UIName.REWARDS)).toBe(true);
  expect(tasks.items.at(-1)!.id).toBe(1);
  expect(isDue(RedDotNames.TASK_DAILY)).toBe(false);
});

test('a task that lifts the bought pass a level leads to that pass, not to one for sale', async () => {
  const { server, player, net } = await openMainScreen({ change: openFunctions });
  server.change(player, (turn) => {
    // Pass 1 gets the points of each of its levels and a drawn mark for each, so nothing is left
    // to take there.
    for (const { Level, Exp } of Configs.list('DiamondPass', 'PassID', 1)) {
      turn.ever.add(Exp, 'passPoints', 1);
      turn.ever.set(1, 'passDrawn', 0, 1, Level);
    }
    // Pass 2 is bought and stands one point short of its first level, so the claim of a single
    // task lifts it.
    turn.ever.add(Configs.list('DiamondPass', 'PassID', 2)[0]!.Exp - 1, 'passPoints', 2);
    turn.player.shop.gemPasses.push(ItemId.GEM_PASS_TWO);
  });
  await net.reqDiamondPassportData();
  await openTasks();
  tapOn(list('DailyList').cellAt(0)!.child('btnReceive')!.node);
  await game.run(0.6);
  await tap(DAILY_TASK, 'BtnGo');
  await game.run(0.6);
  // Pages count from 0, so this is the second pass.
  expect(viewOf(UIName.GEM_PASS).controller('TabCtrl')!.page).toBe(1);
});

test('whoever has taken a reward can scroll on from there at once', async () => {
  openFunctions((await openMainScreen()).player);
  await openTasks();
  const tasks = list('DailyList');
  const { x, y } = middleOf(tasks.cellAt(0)!.child('btnReceive')!.node);
  tapOn(tasks.cellAt(0)!.child('btnReceive')!.node);
  await game.run(0.6);
  // The reward window is open by now, as the first test shows. The finger goes down where the
  // button was and moves to y + 100, then y + 200; the list must follow it all the same.
  game.press(0, { x, y });
  for (const way of [100, 200]) game.move(0, { x, y: y + way });
  game.step();
  expect(tasks.scrolled).toBeGreaterThan(0);
});

test('midnight brings new tasks to who looks at them', async () => {
  openFunctions((await openMainScreen()).player);
  await openTasks();
  tapOn(list('DailyList').cellAt(0)!.child('btnReceive')!.node);
  await game.run(0.6);
  const time = () => viewOf(DAILY_TASK).child<UIText>('lbRefreshTime')!.text;
  // Leaves about three seconds of the day. After one more second the counter still reads 00:00:0x
  // and the claimed task is last; after eight more it is some six seconds past midnight, the
  // counter has started again near 24 hours, and no task is marked as taken.
  whileAway(Zorv.Utility.getTomorrowTimestamp() - 3);
  await game.run(1);
  expect([list('DailyList').items.at(-1)!.status, time()]).toEqual([TaskStatus.GET, expect.stringMatching(/^00:00:0/)]);
  await game.run(8);
  expect([list('DailyList').items.some(({ status }) => status === TaskStatus.GET), time()]).toEqual([
    false,
    expect.stringMatching(/^23:59:/),
  ]);
});

test('whoever turns to the achievements sees that they are on their way', async () => {
  openFunctions((await openMainScreen()).player);
  await openTasks();
  const wait = vi.fn();
  Zorv.eventManager.on(UIManager.EVENT_WAIT, wait);
  // The next request never settles, so the load of the achievements stays open and the sign of
  // waiting has to appear.
  vi.spyOn(HttpUtility, 'post').mockReturnValueOnce(new Promise(() => {}));
  await tap(DAILY_TASK, 'tabAchievement');
  await game.run(1);
  expect(wait.mock.calls).toEqual([['awaited']]);
});

test('an achievement is followed by the next one, and a task leads to where it is done', async () => {
  const { server, player } = await openMainScreen({ change: (player) => Object.assign(player, { level: 4 }) });
  openFunctions(player);
  server.change(player, (turn) => turn.ever.add(100, 'served'));
  // Kind 1 is the achievements, which sit on page 1; the daily tasks are kind 2 on page 0.
  await openTasks(1);
  const achievements = list('MainList');
  expect([viewOf(DAILY_TASK).controller('TabCtrl')!.page, achievements.items[0]!.id]).toEqual([1, 101]);
  tapOn(achievements.cellAt(0)!.child('btnReceive')!.node);
  await game.run(0.6);
  await Zorv.uiManager.close(UIName.REWARDS);
  // Achievement 102 replaces 101 and is then sorted among the others, so it is looked up by id,
  // not at the place of 101.
  const next = achievements.items.findIndex(({ id }) => id === 102);
  expect(achievements.cellAt(next)!.child<UIText>('name')!.text).toContain('1000');

  await tap(DAILY_TASK, 'tabDaily');
  await game.run(0.3);
  // The list of the tab that is not shown is emptied.
  expect(achievements.items).toEqual([]);
  const furniture = list('DailyList').items.findIndex(({ conf }) => conf!.Jump === 'Decoration');
  tapOn(list('DailyList').cellAt(furniture)!.child('btnGo')!.node);
  await game.run(0.6);
  expect([Zorv.uiManager.isOpen(UIName.DECORATION), viewOf(DAILY_TASK)]).toEqual([true, undefined]);
});

test('whoever taps twice on the way to the wishing pool has not paid for the card there', async () => {
  const { net } = await openMainScreen({ change: openFunctions });
  const pay = vi.spyOn(net, 'reqShopBuy');
  await Zorv.uiManager.show(UIName.DISH_INSPIRATION);
  await game.run(1);
  // The place is kept while the window is open, so that the test can tap there when the window is
  // gone.
  const tapThere = fingerOn(viewOf(UIName.DISH_INSPIRATION).child('Gift2.n83')!.node);
  await Zorv.uiManager.close(UIName.DISH_INSPIRATION);
  await game.run(1);

  tapThere();
  goToTask('Inspiration');
  // Seconds to wait before a tap, and the payments counted since the start. The tap after 0.7
  // seconds must not pay; the one after 0.7 + 0.1 + 1.1 = 1.9 seconds does.
  for (const [seconds, payments] of [
    [0.7, 0],
    [1.1, 1],
  ] as const) {
    await game.run(seconds);
    tapThere();
    await game.run(0.1);
    expect(pay).toHaveBeenCalledTimes(payments);
  }
});
