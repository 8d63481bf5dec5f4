/*
 * Plays a series of builds in a temporary folder by calling the plugin's hook and then writing the
 * files, in that order, because the hook compares the new bundle with what the folder already
 * holds.
 */
import { mkdirSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { formerBuildsPlugin } from './former-builds-plugin.js';

test('the files of the last ten builds stay beside those of the new one', () => {
  const dir = mkdtempSync(join(tmpdir(), 'dist-'));
  const files = () => readdirSync(join(dir, 'assets')).sort();
  const build = (...names: string[]) => {
    const bundle = Object.fromEntries(names.map((name) => [`assets/${name}`, {}]));
    (formerBuildsPlugin().generateBundle as (...args: unknown[]) => void)({ dir }, bundle);
    mkdirSync(join(dir, 'assets'), { recursive: true });
    for (const name of names) writeFileSync(join(dir, 'assets', name), '');
  };
  build('game.js', 'shop-1.js');
  build('game.js', 'shop-2.js');
  // Every asset is in the folder already, so the hook returns before it counts and nothing ages.
  for (let again = 0; again < 20; again++) build('game.js', 'shop-2.js');
  expect(files()).toEqual(['game.js', 'shop-1.js', 'shop-2.js']);
  // shop-1.js reaches age 11 with shop-12.js and is removed; shop-2.js is at 10 and stays. With
  // game.js that makes twelve files.
  for (let next = 3; next <= 12; next++) build('game.js', `shop-${next}.js`);
  expect(files()).toHaveLength(12);
  expect(files()).not.toContain('shop-1.js');
  rmSync(dir, { recursive: true });
});
