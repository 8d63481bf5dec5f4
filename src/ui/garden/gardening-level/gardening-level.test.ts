/*
 * Plays through the gardening levels in the real window, against a test server. openLevels
 * prepares a player and opens the window; the tests then tap the button, count the requests and
 * read the pages of the controllers.
 */
import { game } from '@engine/game';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIButton, UIList, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { ItemId, UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';

const WISH = UIName.GARDEN_WISH;
const page = (name: string) => viewOf(WISH).controller(name)!.page;
/**
 * Levels count from 1 and cells from 0, so level 3 is the cell at index 2.
 */
const level = (id: number) =>
  viewOf(WISH)
    .child<UIList>('list')!
    .cellAt(id - 1)!;

async function openLevels(restaurant: number, gardening: number, experience: number) {
  const session = await openMainScreen({
    change: (player) => {
      player.level = restaurant;
      player.mainTask.id = 100;
      player.garden.level = gardening;
      player.bag[ItemId.GARDEN_VALUE] = experience;
    },
  });
  await Zorv.uiManager.show(WISH);
  // Gives the window time for its first filling, which waits 0.04 seconds for the cells.
  await game.run(1);
  return session;
}

test('a level that is paid for is reached once, and brings its flowers', async () => {
  const { net } = await openLevels(12, 1, 10);
  const rise = vi.spyOn(net, 'reqGardenPlantUpgrade');
  // An experience of 10 is enough at level 1, so the window is on its READY page.
  expect([page('UpgradeCtrl'), level(1).controller('choosectrl')!.page]).toEqual([1, 1]);
  expect(level(3).child<UIText>('lbOpens')!.text).not.toBe('');
  await tap(WISH, 'btnUpgrade');
  await game.run(1);
  expect(rise).toHaveBeenCalledOnce();
  // Whatever the rise has opened or left waiting is cleared, so that the window is shown afresh.
  Zorv.uiManager.clearWaiting();
  Zorv.uiManager.closeAll();
  await Zorv.uiManager.show(WISH);
  await game.run(1);
  // Now level 2 is the current one, and what is left of the experience doesn't reach its goal.
  expect([page('UpgradeCtrl'), level(2).controller('choosectrl')!.page]).toEqual([0, 1]);
  await tap(WISH, 'btnUpgrade');
  await game.run(0.6);
  // The second tap leads to the ways to get more and sends nothing: the count stays at 1.
  expect([rise.mock.calls.length, Zorv.uiManager.isOpen(UIName.ITEM_GET_WAY)]).toEqual([1, true]);
});

test('the restaurant has to keep up, and the last level has no next one', async () => {
  const { net, server, player } = await openLevels(5, 3, 500);
  // With an experience of 500 it is the restaurant's level of 5 that holds the player back: one
  // toast and no request.
  const [rise, complain] = [vi.spyOn(net, 'reqGardenPlantUpgrade'), vi.spyOn(messages, 'toast')];
  await tap(WISH, 'btnUpgrade');
  expect([rise.mock.calls.length, complain.mock.calls.length]).toEqual([0, 1]);
  await Zorv.uiManager.close(WISH);

  server.change(player, (turn) => {
    turn.player.garden.level = 10;
  });
  // The change was made on the server, so the client has to fetch the garden before the window
  // opens again.
  await net.reqGetGardenInfo();
  await Zorv.uiManager.show(WISH);
  await game.run(1);
  expect([page('UpgradeCtrl'), viewOf(WISH).child<UIButton>('btnUpgrade')!.visible]).toEqual([2, false]);
});
