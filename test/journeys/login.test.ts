/*
 * Tests the ways in which a start can go wrong: a refused login, a lost connection, a broken
 * answer, a wish to begin anew and a browser that cannot draw. Each test gets a page of its own
 * that already shows the login panel, but the server is shared. Trouble is therefore ordered for
 * one user and one path before the player makes that request.
 */
import { afterEach, beforeEach, expect, inject, test } from 'vitest';
import { openGame, type Player } from '../../tools/player.js';

const login = 'Canvas/UIDevelopmentPanel';

let player: Player;
beforeEach(async () => {
  player = await openGame({ address: inject('address') });
  await player.see(login);
});
afterEach(() => player?.close());

/** What the game server does with the next request of a path. Other journeys play on the same server, so it names its player. */
const trouble = (user: string, path: string, more: object) =>
  fetch(`${inject('address')}development/trouble`, { method: 'POST', body: JSON.stringify({ user, path, ...more }) });

// The box has to be gone before the second login, which must then succeed in the same page without
// a reload.
test('a refusal shows its text, and the player may try again', async () => {
  await trouble('Noah', '/game/login', { code: 1002 });
  await player.logIn('Noah');
  await player.tap('MessageBox/Panel/BtnConfirm');
  await player.miss('MessageBox/Panel');
  await player.logIn();
  await player.see('Canvas/GameMapLayer');
});

test('without the server a box waits until the game can start again, also while it loads', async () => {
  const reload = 'MessageBox/Panel/BtnConfirm';
  await player.page.context().setOffline(true);
  await player.logIn('Ida');
  await player.see(reload);
  await player.save('pictures/journey-disconnected.png');
  // Listening begins before the connection returns, because the page may reload at once and the
  // event would be missed.
  const restarted = player.page.waitForEvent('framenavigated');
  await player.page.context().setOffline(false);
  await restarted;
  await player.reach();

  // This time the network stays up and one request made while the game loads is broken. The same
  // box must appear, and its button must lead back to the login.
  await trouble('Ida', '/user/getGuideRec', { isBroken: true });
  await player.logIn();
  await player.tapToRestart(reload);
  await player.see(login);
});

test('the repair button forgets everything', async () => {
  await player.logIn('Emil');
  await player.see('Canvas/Prologue');
  await player.reload();
  await player.tap('Canvas/LaunchPanel/Top/BtnFixGame');
  await player.tapToRestart('MessageBox/Panel/BtnConfirm');
  await player.see(login);
  // Looking at the storage after the restart also shows that the new start has written nothing
  // back.
  expect(await player.page.evaluate(() => localStorage.length)).toBe(0);
});

test('where nothing can be drawn the page says so in words', async () => {
  const page = await player.page.context().newPage();
  // The script runs before those of the page, so every canvas refuses a context from the
  // beginning. It is added to a second page, which leaves the player's own one as it was.
  await page.addInitScript('HTMLCanvasElement.prototype.getContext = () => null');
  await page.goto(inject('address'));
  await page.getByText('Switch on hardware acceleration').waitFor();
});
