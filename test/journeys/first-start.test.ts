import { afterEach, beforeEach, expect, inject, test } from 'vitest';
import { openGame, type Player } from '../../tools/player.js';

const login = 'Canvas/UIDevelopmentPanel';

let player: Player;
beforeEach(async () => {
  player = await openGame({ address: inject('address') });
  await player.see(login);
});
afterEach(() => player?.close());

async function start(userName: string) {
  await player.type(`${login}/BGUsername/UserName`, userName);
  await player.tap(`${login}/BtnLogin`);
}

/** What the game server does with the next request of a path. Other journeys play on the same server, so it names its player. */
const trouble = (user: string, path: string, more: object) =>
  fetch(`${inject('address')}development/trouble`, { method: 'POST', body: JSON.stringify({ user, path, ...more }) });

test('a new player hears the story, later starts go straight to the game', async () => {
  await player.save('pictures/journey-launch.png');
  await start('Mia');
  await player.see('Canvas/Prologue');
  for (const picture of [1, 2, 3]) {
    await player.skip(2.5);
    await player.save(`pictures/journey-prologue-${picture}.png`);
    await player.skip(3);
    await player.tap('Canvas/Prologue');
  }
  await player.skip(2.5);
  await player.save('pictures/journey-prologue-4.png');
  await player.tap('Canvas/Prologue/BtnSkip');
  await player.miss('Canvas/Prologue');
  await player.see('Main');

  await player.reload();
  await player.tap(`${login}/BtnLogin`);
  await player.see('Canvas/GameMapLayer');
  await player.see('Main');
  expect(await player.ask('isShown', 'Canvas/Prologue')).toBe(false);

  await player.skip(120);
  await player.save('pictures/journey-two-minutes.png');
  const hasSeenToast = await player.page.evaluate("game.stage.find('__MsgPrompt__') !== undefined");
  expect({ errors: player.errors, hasSeenToast }).toEqual({ errors: [], hasSeenToast: false });
}, 300_000);

test('a refusal shows its text, and the player may try again', async () => {
  await trouble('Noah', '/game/login', { code: 1002 });
  await start('Noah');
  await player.tap('Canvas/MessageBox/Panel/BtnConfirm');
  await player.miss('Canvas/MessageBox');
  await player.tap(`${login}/BtnLogin`);
  await player.see('Canvas/GameMapLayer');
});

test('without the server a box offers to start again', async () => {
  await player.page.context().setOffline(true);
  await start('Ida');
  await player.see('Canvas/MessageBox');
  await player.save('pictures/journey-disconnected.png');
  await player.page.context().setOffline(false);
  await player.tapToRestart('Canvas/MessageBox/Panel/BtnConfirm');
  await player.see(login);
});

test('the repair button forgets everything', async () => {
  await start('Emil');
  await player.see('Canvas/Prologue');
  await player.reload();
  await player.tapToRestart('Canvas/LaunchPanel/Top/BtnFixGame');
  await player.see(login);
  expect(await player.page.evaluate(() => localStorage.length)).toBe(0);
});
