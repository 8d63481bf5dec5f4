/*
 * Opens a single window by its address, without a login, and checks that dragging the list upwards
 * brings its entry 4 into view and that no error is reported.
 */
import { afterAll, beforeAll, expect, inject, test } from 'vitest';
import { openGame, type Player } from '../../tools/player.js';

let player: Player;
beforeAll(async () => {
  player = await openGame({ address: `${inject('address')}look.html?item=UIEmployee/Roster&still=yes` });
});
afterAll(() => player?.close());

test('a window is alive: the list scrolls, nothing is reported', async () => {
  await player.see('Roster');
  await player.drag('Roster.list', 0, -900);
  await player.see('Roster.list[4]');
  await player.save('pictures/journey-roster.png');
  expect(player.errors).toEqual([]);
});
