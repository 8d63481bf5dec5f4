/*
 * Plays the letter box through its windows, tapping as a player would. `openMainScreen` starts
 * with the letters a test puts into the player's record, and `game.run` lets time pass so that
 * windows and replies arrive before the next look.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIList } from '@uikit';
import { expect, test, vi } from 'vitest';
import { ItemId, UIName } from '@/game/common/vocabulary';
import { BagModel } from '@/models/bag/bag-model';
import type { Letter } from './letter';

const { MULTIPLE_REWARDS, PARCEL, PARCEL_DETAIL } = UIName;
const gems = () => Zorv.modelManager.getModel(BagModel)!.getItemNumsById(ItemId.GEM);
const NEVER_FILLED = 2;
const letters = () => viewOf(PARCEL).child<UIList<Letter>>('list')!;

test('a letter writes itself, then brings its gift once, and lies among those read', async () => {
  const { net } = await openMainScreen({
    change: (player) => {
      player.letters = [{ id: 2, readStatus: 0, getTime: 1 }];
    },
  });
  await Zorv.uiManager.show(PARCEL);
  await game.run(0.6);
  const [read, claim] = [vi.spyOn(net, 'reqLetterRead'), vi.spyOn(net, 'reqGetLetterReward')];
  tapOn(letters().cellAt(0)!.node);
  await game.run(0.6);
  // The read letter still lies on the first tab, because its gift is not taken.
  expect([read.mock.calls, letters().items.length]).toEqual([[[[2]]], 1]);

  const reward = viewOf(PARCEL_DETAIL).child('reward')!;
  // The gift cannot be tapped while the letter is still being written; skipping the writing frees
  // it.
  expect(reward.touchable).toBe(false);
  await tap(PARCEL_DETAIL, 'btnSkip');
  await game.run(1);
  const before = gems();
  await tap(PARCEL_DETAIL, 'reward');
  await game.run(0.6);
  await tap(MULTIPLE_REWARDS, 'btnGet');
  await game.run(0.6);
  // The claim carries letter id 2 and cost type 0, brings 20 gems and closes the detail window.
  expect([claim.mock.calls, gems() - before, viewOf(PARCEL_DETAIL)]).toEqual([[[2, 0]], 20, undefined]);
  await Zorv.uiManager.close(UIName.REWARDS);
  expect(letters().items).toEqual([]);
  await tap(PARCEL, 'btnRead');
  expect(letters().items.map(({ id }) => id)).toEqual([2]);
});

test('a letter box to which nothing has come yet says what will', async () => {
  await openMainScreen({
    change: (player) => {
      player.letters = [];
    },
  });
  await Zorv.uiManager.show(PARCEL);
  await game.run(0.6);
  const page = () => viewOf(PARCEL).controller('ListCtrl')!.page;
  expect(page()).toBe(NEVER_FILLED);
  // The other tab has nothing to show either, so it must keep the same page.
  await tap(PARCEL, 'btnRead');
  expect(page()).toBe(NEVER_FILLED);
});
