/*
 * Plays through the window of rebates for recharging, against a test server and on the real
 * screen. Each test opens the main screen, sets what the player has paid or watched on the server,
 * shows the window and lets game time run before it looks. Two lists are checked, one for money
 * and one for videos, by the page of each cell's StateCtrl. In the list for money 0 is not
 * reached, 1 can be taken, 2 is taken, and 3 is out of reach once the event is over.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { openFunctions, redDot, whileAway } from '@test/fixtures/logged-in';
import { openMainScreen, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIProgressBar, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { UIManager } from '@/framework/ui/ui-manager';
import { Configs } from '@/game/common/configs';
import { GameConfigUtil } from '@/game/common/game-config';
import { I18n } from '@/game/common/i18n';
import { ItemId, RedDotNames, UIName } from '@/game/common/vocabulary';
import { BagModel } from '@/models/bag/bag-model';

const REBATE = UIName.REWARDS_FOR_RECHARGE;
/**
 * Read afresh at each call, so that tests can compare before and after.
 */
const gems = () => Zorv.modelManager.getModel(BagModel)!.getItemNumsById(ItemId.GEM);
const list = (name: string) => viewOf(REBATE).child<UIList>(name)!;
const stateOf = (name: string, index: number) => list(name).cellAt(index)!.controller('StateCtrl')!.page;
const clock = () => viewOf(REBATE).child<UIText>('showcase.lbTime')!.text;

/**
 * Taps twice on purpose: a reward must not be given twice. Without a button name the cell itself
 * is tapped. At the end the window of rewards is closed, so that it does not cover the next tap.
 */
async function press(name: string, index: number, button = '') {
  await game.run(0.6);
  const cell = list(name).cellAt(index)!;
  const { node } = button ? cell.child(button)! : cell;
  tapOn(node);
  tapOn(node);
  await game.run(0.6);
  await Zorv.uiManager.close(UIName.REWARDS);
}

test('money and videos are thanked for once, and the time left runs down', async () => {
  const { net, server, player } = await openMainScreen();
  server.change(player, ({ player, ever }) => {
    player.level = 2;
    player.shop.paid = 30;
    ever.set(12, 'videos');
  });
  const draw = vi.spyOn(net, 'reqDrawRechargeRebateTaskReward');
  await Zorv.uiManager.show(REBATE);
  await game.run(1);
  expect([0, 1, 2].map((index) => stateOf('list', index))).toEqual([1, 1, 0]);
  const before = gems();
  await press('list', 0, 'BtnGet');
  // 20 gems and not 40, though press() taps twice. The red dot stays, as the second reward still
  // waits.
  expect([gems() - before, stateOf('list', 0), redDot(RedDotNames.REWARDS_FOR_RECHARGE)]).toEqual([20, 2, true]);
  await press('list', 1, 'BtnGet');
  // One request for each reward, in spite of two taps each. The dot still stays: now a step in the
  // list of videos can be taken.
  expect([draw.mock.calls, redDot(RedDotNames.REWARDS_FOR_RECHARGE)]).toEqual([[[1], [2]], true]);

  const bar = viewOf(REBATE).child<UIProgressBar>('adsBar')!;
  expect([[0, 1, 2].map((index) => stateOf('adsList', index)), bar.width, bar.max, bar.value]).toEqual([
    [3, 1, 0],
    720,
    5,
    1,
  ]);
  const taken = gems();
  await press('adsList', 1);
  // With the last open reward taken the red dot goes out.
  expect([gems() - taken, stateOf('adsList', 1), redDot(RedDotNames.REWARDS_FOR_RECHARGE)]).toEqual([20, 2, false]);
  expect(clock()).toBe(I18n.t('KEY_REBATE_STAYS'));
});

test('what is spent on gems beside the list counts as soon as the player is back', async () => {
  const { server, player } = await openMainScreen();
  await Zorv.uiManager.show(REBATE);
  await game.run(1);
  tapOn(viewOf(REBATE).child('NumberOfGems')!.node);
  await game.run(1);
  // The payment arrives while the shop lies over the window, which was opened before it.
  server.change(player, ({ player }) => {
    player.shop.paid = 30;
  });
  await Zorv.uiManager.close(UIName.QUICK_SHOP);
  await game.run(1);
  expect([0, 1, 2].map((index) => stateOf('list', index))).toEqual([1, 1, 0]);
});

test('nobody sees no videos while the server still counts them', async () => {
  const { net } = await openMainScreen();
  // Never settles, so the window stays in the state of waiting for the count of videos.
  vi.spyOn(net, 'reqShopAdTaskList').mockReturnValue(new Promise(() => {}));
  const wait = vi.fn();
  Zorv.eventManager.on(UIManager.EVENT_WAIT, wait);
  await Zorv.uiManager.show(REBATE);
  await game.run(1);
  // Exactly one event, and it says "awaited".
  expect(wait.mock.calls).toEqual([['awaited']]);
});

test('once the event is over the window says so, and what was earned can still be taken', async () => {
  const { server } = await openMainScreen({
    change: (player) => {
      player.level = 2;
      player.shop.paid = 30;
    },
  });
  // Moves to 5 seconds before the end of the event.
  whileAway(GameConfigUtil.rebateEndTime - Zorv.timeSync.getServerTime() - 5);
  // Starts anew with the same server, so that the payment and level from above are kept.
  await openMainScreen({ server });
  await Zorv.uiManager.show(REBATE);
  await game.run(1);
  const states = () => [0, 1, 2].map((index) => stateOf('list', index));
  expect(states()).toEqual([1, 1, 0]);
  const earlier = clock();
  await game.run(1);
  // About 2 of the 5 seconds have passed, so the clock still runs.
  expect(clock()).not.toBe(earlier);
  await game.run(4);
  // 6 seconds are over, and with them the event. What was earned stays at 1, while the unreached
  // third goes from 0 to 3.
  expect([clock(), states()]).toEqual([I18n.t('KEY_ERRORCODE_89'), [1, 1, 3]]);
  const before = gems();
  await press('list', 0, 'BtnGet');
  // The gems still come after the end, and only the tapped entry changes.
  expect([gems() - before, states()]).toEqual([20, [2, 1, 3]]);
});

test('rewards are given as fast as they are tapped', async () => {
  const { server, player } = await openMainScreen();
  server.change(player, ({ player, ever }) => {
    player.level = 2;
    player.shop.paid = 198;
    ever.set(50, 'videos');
  });
  await Zorv.uiManager.show(REBATE);
  await game.run(1);
  const before = gems();
  // Buttons and cells are looked up before the first tap, so nothing is searched for in between.
  const buttons = [0, 1, 2, 3].map((index) => list('list').cellAt(index)!.child('BtnGet')!);
  const steps = [1, 2, 3].map((index) => list('adsList').cellAt(index)!);
  // Seven taps, videos first. The second follows the first without a pause, the others come a
  // quarter of a second apart.
  for (const [index, { node }] of [...steps, ...buttons].entries()) {
    tapOn(node);
    // The first card opens after the second tap.
    if (index) await game.run(0.25);
  }
  // Every tap counts once: 650 gems in all.
  expect(gems() - before).toBe(20 + 60 + 150 + 300 + 20 + 40 + 60);
});

test('the list begins where the next reward can be had', async () => {
  const { server, player } = await openMainScreen();
  server.change(player, ({ player, ever }) => {
    player.level = 2;
    player.shop.paid = 648;
    // Leaves out the last row, so the next reward is at the end and the list has to scroll.
    for (const { ID } of Configs.get('Rebate')!.slice(0, -1)) ever.set(1, 'rebate', ID);
  });
  await Zorv.uiManager.show(REBATE);
  await game.run(1);
  expect(list('list').scrolled).toBeGreaterThan(0);
});

test('the way to spend money leads to the packs of gems', async () => {
  await openMainScreen({ change: openFunctions });
  await Zorv.uiManager.show(REBATE);
  await game.run(1);
  await press('list', 0, 'BtnGo');
  // The rebate window is gone, which viewOf shows as undefined, and the shop stands on its page 1.
  expect([viewOf(REBATE), viewOf(UIName.SHOP).controller('TabCtrl')!.page]).toEqual([undefined, 1]);
});

test('who has no shop yet stays where he is', async () => {
  const { server, player } = await openMainScreen();
  // Only the level is set, without openFunctions as in the test before, so the shop stays locked.
  server.change(player, ({ player }) => {
    player.level = 2;
  });
  await Zorv.uiManager.show(REBATE);
  await game.run(1);
  await press('list', 0, 'BtnGo');
  // Nothing opens, and the rebate window must not close either.
  expect([Zorv.uiManager.isOpen(REBATE), Zorv.uiManager.isOpen(UIName.SHOP)]).toEqual([true, false]);
});
