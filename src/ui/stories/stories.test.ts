/*
 * Plays stories through the real screens: a guest's page is opened for a prepared player, its
 * first story is started by a tap, and the tests read the resulting views and the player's bag.
 * Time moves by game.run, so the waits have to fit the delays in the chat and the diary. The last
 * test checks the chain of lines without any screen.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { openFunctions } from '@test/fixtures/logged-in';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIPanel, UIText } from '@uikit';
import { expect, test } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { ItemId, UIName } from '@/game/common/vocabulary';
import { DinerModel } from '@/models/diners/diner-model';
import { dialogsOf } from './dialogs-of';

const { DINER_AND_STAFF_DETAILS, STORY, REWARDS } = UIName;
/** He talks; she keeps a diary. */
const PIP = 20;
const JUNIPER = 21;

/**
 * These are functions because the views change during a test; each call looks them up afresh.
 */
const row = () => viewOf(DINER_AND_STAFF_DETAILS).child<UIList>('StoryList')!.cellAt(0)!;
const page = () => row().controller('StateCtrl')!.page;
const chat = () => viewOf(STORY).child<UIList>('chatList')!;

/** The guest's page, for a player who has that many of the guest's favourite dishes. */
async function openGuest(id: number, dishes: number) {
  const session = await openMainScreen({
    change: (player) => {
      // The number of dishes decides whether the story is open: two are enough for it, one is not.
      const favourites = Configs.get('Customer', id)!.FavoriteRecipe.slice(0, dishes);
      player.dishes = favourites.map((dish) => ({ id: dish, level: 1, exp: 0, sales: 0, unlockReward: true }));
      player.diners = [{ id, level: 0, exp: 0 }];
    },
  });
  openFunctions(session.player);
  await Zorv.uiManager.show(DINER_AND_STAFF_DETAILS, GameSystem.get(DinerModel).getDinerById(id)!);
  await game.run(0.5);
  return session;
}

async function start() {
  tapOn(row().child('btnStartPlot')!.node);
  await game.run(0.4);
}

test('a talk goes on with each tap, can be skipped, and pays once', async () => {
  const session = await openGuest(PIP, 2);
  const lines = dialogsOf(Configs.get('Plot', 2001)!.UnlockPlot);
  // Page 2 is a story that is open and not yet heard, 1 one that was heard, 0 a locked one.
  expect(page()).toBe(2);
  await start();
  await game.run(0.6);
  // The first line comes by itself after half a second, below 15 empty rows: 15 + 1 = 16.
  expect([chat().count, viewOf(STORY).child('BtnClose')!.visible]).toEqual([16, false]);
  tapOn(chat().node);
  await game.run(0.5);
  const newest = chat().cellAt<UIPanel>(16)!;
  // The second line is spoken from the right, so the left text must be empty, or it could stretch
  // the cell.
  expect([chat().count, newest.controller('PosCtrl')!.page, newest.child<UIText>('msgL')!.text]).toEqual([17, 1, '']);
  await tap(STORY, 'BtnSkip');
  // Skipping drops the empty rows, which leaves exactly the lines of the story.
  expect([chat().count, viewOf(STORY).child('BtnSkip')!.visible]).toEqual([lines.length, false]);

  const gems = session.player.bag[ItemId.GEM] ?? 0;
  await tap(STORY, 'BtnClose');
  await game.run(0.5);
  expect([session.player.bag[ItemId.GEM], page()]).toEqual([gems + 10, 1]);
  await Zorv.uiManager.close(REWARDS);
  tapOn(row().child('btnBacktrackPlot')!.node);
  await game.run(0.5);
  await Zorv.uiManager.close(STORY);
  await game.run(0.5);
  // Hearing the story again closes it as read, and the gems stay as they were.
  expect(session.player.bag[ItemId.GEM]).toBe(gems + 10);
});

test('a bubble ends where its longest line does', async () => {
  await openGuest(PIP, 2);
  await start();
  await game.run(0.6);
  await tap(STORY, 'BtnSkip');
  const cell = chat().cellAt<UIPanel>(dialogsOf(Configs.get('Plot', 2001)!.UnlockPlot).length - 3)!;
  const [bubble, letters] = [cell.child('bubbleL')!.area, cell.child<UIText>('msgL')!.lettersArea];
  const right = bubble.x + bubble.width - letters.x - letters.width;
  // The space to the right of the letters must equal the one to their left, to within half a unit.
  expect(right).toBeCloseTo(letters.x - bubble.x, 0);
});

test('a diary is written before the eyes of its reader, who may tap to see all', async () => {
  await openGuest(JUNIPER, 2);
  await start();
  const text = () => viewOf(STORY).child<UIList>('diaryList')!.cellAt(0)!.child<UIText>('msg')!.text;
  const begun = text().length;
  await game.run(0.5);
  // Half a second at 0.05 seconds a letter makes 10 letters; the precision of -1 allows for a
  // difference of less than 5.
  expect(text().length - begun).toBeCloseTo(10, -1);
  tapOn(viewOf(STORY).child('diaryList')!.node);
  const all = text();
  await game.run(1);
  // About 18 letters would have been written by the time of the tap, so more than 40 can only come
  // from it.
  expect([text(), all.length > 40]).toEqual([all, true]);
});

test('a story waits for the dishes that its guest likes', async () => {
  await openGuest(PIP, 1);
  expect([page(), row().child('btnStartPlot')!.node.running]).toEqual([0, false]);
});

test('a chain of lines that bites its tail is no story', () => {
  const last = dialogsOf(200101).at(-1)!;
  last.NextDialogue = 200101;
  expect(dialogsOf(200101)).toEqual([]);
  // The row belongs to the shared configuration, so its end is put back for whoever reads it next.
  last.NextDialogue = 0;
});
