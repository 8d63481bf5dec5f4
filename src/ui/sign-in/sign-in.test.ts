/*
 * Plays the week of sign-in rewards through the open window: the day's claim, the video, a missed
 * day for gems, too few gems, and the change to the next week. openSignIn sets the player's state
 * and shows the window, press taps a button of a day, and cards reads the page of each day, where
 * 0 is today, 1 signed, 2 done, 3 later and 4 missed.
 */
import { game } from '@engine/game';
import { host } from '@engine/host';
import { type SteppedClock, tapOn } from '@engine/testing';
import { openFunctions } from '@test/fixtures/logged-in';
import { openMainScreen, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIPanel } from '@uikit';
import { expect, test, vi } from 'vitest';
import { ItemId, QuickShopType, UIName } from '@/game/common/vocabulary';
import { BagModel } from '@/models/bag/bag-model';
import type { SignInData } from '@/models/sign-in/sign-in-data';
import { PromptUtil } from '@/services/prompt-util';

/**
 * In states, 0 means that nothing is taken, 1 that the day's reward is, and 2 that the video's is
 * too.
 */
type Sign = { days: number; states: (0 | 1 | 2)[] };

const gems = () => Zorv.modelManager.getModel(BagModel)!.getItemNumsById(ItemId.GEM);
const days = () => viewOf(UIName.SIGN).child<UIList<SignInData>>('list')!;
const cards = () => days().items.map((_, index) => days().cellAt<UIPanel>(index)!.controller('StateCtrl')!.page);

async function openSignIn(sign: Sign, gems = 100) {
  const session = await openMainScreen({
    change: (player) => {
      Object.assign(player.sign, sign);
      player.bag[ItemId.GEM] = gems;
    },
  });
  openFunctions(session.player);
  await Zorv.uiManager.show(UIName.SIGN);
  await game.run(0.6);
  return session;
}

/**
 * Days count from 1, cells from 0. The double tap checks that one press leads to no more than one
 * claim, and the rewards window is closed so that it is not in the way of the next press.
 */
async function press(day: number, button: string) {
  const cell = days().cellAt<UIPanel>(day - 1)!;
  tapOn(cell.child(button)!.node);
  tapOn(cell.child(button)!.node);
  await game.run(0.6);
  await Zorv.uiManager.close(UIName.REWARDS);
  await game.run(0.3);
}

test('today pays once, then once more for a video; a missed day costs gems', async () => {
  const { net } = await openSignIn({ days: 3, states: [0, 2, 0, 0, 0, 0, 0] });
  const claim = vi.spyOn(net, 'req7Sign');
  // With today at 3, day 1 was missed, day 2 is done, and days 4 to 7 are still to come.
  expect(cards()).toEqual([4, 2, 0, 3, 3, 3, 3]);
  await press(3, 'btnGet');
  expect(cards()[2]).toBe(1);
  await press(3, 'btnAdGet');
  expect(cards()[2], 'a tap that was meant for the gift').toBe(1);
  // The guard that the claim has set must run out before the video button takes a tap.
  await game.run(1);
  await press(3, 'btnAdGet');
  expect(cards()[2]).toBe(2);
  const before = gems();
  await press(1, 'btnGemGet');
  // It costs 20 and brings 20 gems and stamina.
  expect([cards()[0], gems()]).toEqual([2, before]);
  // Three claims from eight taps. The values are the day, the kind of claim, whether it is made
  // up, and the cost type, which is 1 for the watched video.
  expect(claim.mock.calls).toEqual([
    [3, 0, false, 0],
    [3, 1, false, 1],
    [1, 2, true, 0],
  ]);
});

test('who lacks gems for a missed day is shown where there are more', async () => {
  // 19 gems are one fewer than the 20 that a missed day costs.
  const { net } = await openSignIn({ days: 2, states: [1, 2, 0, 0, 0, 0, 0] }, 19);
  const [claim, offer] = [vi.spyOn(net, 'req7Sign'), vi.spyOn(PromptUtil, 'showQuickShop').mockResolvedValue()];
  await press(1, 'btnGemGet');
  expect(claim).not.toHaveBeenCalled();
  expect(offer).toHaveBeenCalledWith(QuickShopType.GEM);
});

test('after the last reward the next week stands there, and tomorrow is its first day', async () => {
  // Day 6 has its own reward but not the video's, so it counts as missed and is the last thing
  // left in the week.
  await openSignIn({ days: 7, states: [2, 2, 2, 2, 2, 1, 2] });
  await press(6, 'btnGemGet');
  // The new week is there at once, but it starts tomorrow, so even its first card is on page 3.
  expect([days().items.map(({ id }) => id), cards()]).toEqual([[8, 9, 10, 11, 12, 13, 14], Array(7).fill(3)]);
  await Zorv.uiManager.close(UIName.SIGN);
  (host.clock as SteppedClock).advance(24 * 3600 * 1000);
  // Shown again, because the window asks the server for the days when it opens.
  await Zorv.uiManager.show(UIName.SIGN);
  await game.run(0.6);
  expect(cards()).toEqual([0, 3, 3, 3, 3, 3, 3]);
});
