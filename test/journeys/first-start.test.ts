/*
 * Plays the way of a new player from the login through the prologue to the first guest, then
 * reloads and checks that the story does not return. The steps build on each other in one long
 * test, since the second start depends on what the first has left behind. Pictures are saved on
 * the way, and the end checks for reported errors, a message on the screen and running page
 * animations.
 */
import { afterEach, beforeEach, expect, inject, test } from 'vitest';
import { openGame, type Player } from '../../tools/player.js';

let player: Player;
beforeEach(async () => {
  player = await openGame({ address: inject('address') });
});
afterEach(() => player?.close());

test('a new player hears the story and serves the first guest, later starts go straight to the game', async () => {
  await player.see('Canvas/UIDevelopmentPanel');
  await player.save('pictures/journey-launch.png');
  await player.logIn('Mia');
  await player.see('Canvas/Prologue');
  // Each round saves its picture 2.5 seconds in and taps 3 seconds later, which leads on to the
  // next picture. The fourth is left by the skip button instead.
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
  // Follows the tasks until the button names the first order. The empty start makes sure of at
  // least one step, and a button without text counts as not there yet. Should the text never come,
  // the time limit of 300 seconds ends the test.
  for (let task = ''; !/first order Collect/.test(task); task = (await player.text('RESTAURANT.btnTask')) ?? '') {
    await player.follow();
  }
  await player.save('pictures/journey-first-guest.png');

  await player.reload();
  await player.logIn();
  await player.see('Canvas/GameMapLayer');
  await player.see('Main');
  expect(await player.ask('isShown', 'Canvas/Prologue')).toBe(false);

  await player.skip(120);
  await player.save('pictures/journey-two-minutes.png');
  const hasSeenToast = await player.page.evaluate("game.stage.find('__MsgPrompt__') !== undefined");
  // What moves in the page behind the canvas would have the browser compose both for each picture.
  const moving = await player.page.evaluate(() => document.getAnimations().length);
  // One comparison of all three values shows them together when it fails.
  expect({ errors: player.errors, hasSeenToast, moving }).toEqual({ errors: [], hasSeenToast: false, moving: 0 });
}, 300_000);
