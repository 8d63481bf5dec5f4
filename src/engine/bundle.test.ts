/*
 * Checks how a bundle turns paths into assets, mostly on a made-up folder `yard` whose downloads
 * are closures that note their name in `opened` when called. The first three tests share this one
 * bundle, and its files keep what they have read, so the exact list in `opened` holds only while
 * the path test comes first. The last two go through the functions that know bundles by name, one
 * with a bundle added on the spot, the other with the project's own.
 */
import { expect, test } from 'vitest';
import {
  Asset,
  Font,
  JsonFile,
  jsonFiles,
  loadBundle,
  loadedBundle,
  preloadBundles,
  removeBundle,
  TextFile,
} from './assets';
import { AssetBundle, sortFiles } from './bundle';
import { Picture } from './picture';
import { addBundle } from './testing';

/**
 * It has no width or height, so its size must come from the view box: 30 by 20.
 */
const svg = '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 30 20"/>';
const click = new TextFile('click');
const opened: string[] = [];
const holding = (name: string, content: unknown) => async () => {
  opened.push(name);
  return content;
};

/**
 * Order counts: `tent.svg` stands before `icons/index.ts`, so looking for the tent ends before the
 * index is opened.
 */
const files = sortFiles({
  '/assets/yard/tables/index.ts': holding('tables', jsonFiles({ './Price.json': [{ id: 1 }] })),
  '/assets/yard/read.me.txt': holding('read.me', 'hello'),
  '/assets/yard/icons/tent.svg': holding('tent', svg),
  '/assets/yard/icons/index.ts': holding('icons', { star: new Picture(svg, 3, 2), size: 4 }),
  '/assets/yard/sounds.ts': holding('sounds', { click, 'Page@Turning': new TextFile('page') }),
  '/assets/yard/paint.tsx': holding('paint', undefined),
  '/assets/yard/broken.ts': () => Promise.reject(new Error('no such emoji')),
  '/assets/other/a.txt': holding('a', ''),
});
const yard = new AssetBundle('yard', files.get('yard')!);
const names = (assets: readonly Asset[]) => assets.map((asset) => asset.name);

test('a path gives the same asset each time, and opens no more files than it needs', async () => {
  const price = await yard.load('tables/Price', JsonFile);
  expect(price.data).toEqual([{ id: 1 }]);
  expect(await yard.load('tables/Price', JsonFile)).toBe(price);
  expect((await yard.load('read.me', TextFile)).text).toBe('hello');
  expect(await yard.load('sounds/click', TextFile)).toBe(click);
  const tent = await yard.load('icons/tent', Picture);
  expect([tent.name, tent.width, tent.height]).toEqual(['tent', 30, 20]);
  // No `icons` here, and `tables` once although it was asked twice.
  expect(opened).toEqual(['tables', 'read.me', 'sounds', 'tent']);
});

// Paths compare by character code, so the capital P comes before the small c. The number `size` is
// no asset and drops out, and an unknown folder gives an empty list instead of an error.
test('a folder holds its files and the records that stand for it, in the order of their paths', async () => {
  expect(names(await yard.loadFolder('icons', Asset))).toEqual(['star', 'tent']);
  expect(names(await yard.loadFolder('sounds', TextFile))).toEqual(['Page@Turning', 'click']);
  expect(await yard.loadFolder('nowhere', Asset)).toEqual([]);
});

test('what is missing, of another class or broken says so', async () => {
  await expect(yard.load('tables/Cost', JsonFile)).rejects.toThrow('The bundle "yard" has no JsonFile "tables/Cost"');
  await expect(yard.load('tables/Price', Picture)).rejects.toThrow('has no Picture "tables/Price"');
  await expect(yard.load('broken', Font)).rejects.toThrow('assets/yard/broken.ts: no such emoji');
  await expect(loadBundle('nowhere')).rejects.toThrow('There is no bundle "nowhere"');
});

test('bundles are known by name from their loading to their removal', async () => {
  expect(loadedBundle('resources')?.name).toBe('resources');
  addBundle('trial', { 'sounds/click': click, b: new TextFile('b') });
  expect(loadedBundle('trial')).toBeUndefined();
  const progress: string[] = [];
  await preloadBundles(['trial'], (finished, total) => progress.push(`${finished}/${total}`));
  expect(progress).toEqual(['1/2', '2/2']);
  const trial = await loadBundle('trial');
  expect(loadedBundle('trial')).toBe(trial);
  expect(await trial.loadFolder('', TextFile)).toHaveLength(2);
  removeBundle('trial');
  expect(loadedBundle('trial')).toBeUndefined();
});

test('the project has its bundles', async () => {
  const configs = await loadBundle('configs_bundle');
  // With no JSON file at all `table` is undefined, and the check below fails.
  const [table] = await configs.loadFolder('', JsonFile);
  expect(Array.isArray(table?.data)).toBe(true);
});
