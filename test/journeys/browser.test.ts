/*
 * Checks pictures, text input and sound in one browser page that is opened once and shared by all
 * tests here. A test has functions of a scene module run inside the page and compares what they
 * return, while typing and tapping go through the player. Because the page is shared, whatever a
 * test pauses or loses must be working again before the next one starts.
 */
import { afterAll, beforeAll, expect, inject, test } from 'vitest';
import { openGame, type Player } from '../../tools/player.js';

let player: Player;
/**
 * The call is source text that runs in the page, so its result has to be plain data that can be
 * sent back. Importing the same address again yields the same module, which lets the scene keep
 * its state between calls.
 */
const ask = (call: string) =>
  player.page.evaluate(`import('/test/fixtures/browser-scene.tsx').then((scene) => scene.${call})`);

beforeAll(async () => {
  player = await openGame({ address: `${inject('address')}look.html?still=yes` });
  await ask('open()');
  await player.until('have all pictures', 'isSettled');
  await player.nextPicture();
});
// If opening fails there is no player to close, hence the question mark.
afterAll(() => player?.close());

const redBelowBlue = [
  [255, 0, 0, 255],
  [0, 0, 255, 255],
];

test('a camera takes a picture of what it shows, bottom row first', async () => {
  expect(await ask('capturedColors()')).toEqual(redBelowBlue);
});

test('every picture keeps its colours, however many have been shown before', async () => {
  expect(await ask('wrongTiles()')).toEqual([]);
});

// The null in the middle stands for the faulty picture; its neighbours must still come out red and
// blue.
test('pictures that are drawn together keep their own colours, and one that is faulty spoils no others', async () => {
  expect(await ask('coloursDrawnTogether()')).toEqual([[255, 0, 0, 255], null, [0, 0, 255, 255]]);
});

test('pictures survive a loss of the graphics memory', async () => {
  await ask('loseGraphicsMemory()');
  expect(await ask('capturedColors()')).toEqual(redBelowBlue);
});

test('the player types into an input, as many letters as it takes', async () => {
  // Eleven letters are typed and the input keeps the first five.
  await player.type('Canvas/Name', 'Marshmallow');
  expect(await ask('typedText()')).toBe('Marsh');
  await player.tap('Canvas/Name');
  const fields = player.page.locator('input');
  expect(await fields.count()).toBe(1);
  // The input element must go while the game is paused; resuming afterwards leaves the shared page
  // running for the next test.
  await ask('pause()');
  await player.nextPicture();
  expect(await fields.count(), 'while the game stands still').toBe(0);
  await ask('resume()');
});

test('a tone sounds from its beginning to its end', async () => {
  const loudness = (await ask('loudness()')) as number[];
  // Of ten equal entries the first two are silent, four sound and four are silent again. The peak
  // may lie within 0.05 of one half.
  expect(loudness.map((part) => part > 0.001)).toEqual([0, 0, 1, 1, 1, 1, 0, 0, 0, 0].map(Boolean));
  expect(Math.max(...loudness)).toBeCloseTo(0.5, 1);
});
