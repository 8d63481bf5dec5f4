import type { Asset } from './asset';
import { AssetBundle, AssetFile, type Bundle, sortFiles } from './bundle';
import { underWay } from './under-way';

export { Asset, Font, JsonFile, jsonFiles, TextFile } from './asset';
export type { Bundle } from './bundle';

/** Only what is asked for by its path. The files that it is put together from would weigh on the start. */
const modules = import.meta.glob(
  [
    '/assets/**/*.{ts,tsx}',
    '!/assets/**/*.test.*',
    '!/assets/ui*_bundle/*/**',
    '!/assets/common_bundle/{Food,Scenes,World}/**',
  ],
  { import: 'default' },
);
const packages = import.meta.glob('/assets/ui*_bundle/*/package.ts', { import: 'default' });
const texts = import.meta.glob(['/assets/**/*.{txt,svg}', '!/assets/emoji/**'], { import: 'default', query: '?raw' });

const folders = sortFiles({ ...modules, ...packages, ...texts });
const loaded = new Map<string, Bundle>([['resources', openFolder('resources')]]);

/** Rejects for an unknown name. "resources" is loaded from the start. */
export async function loadBundle(name: string): Promise<Bundle> {
  let bundle = loaded.get(name);
  if (!bundle) {
    if (!folders.has(name)) throw new Error(`There is no bundle "${name}"`);
    bundle = openFolder(name);
    loaded.set(name, bundle);
  }
  return bundle;
}

/** The bundle if it is loaded now. */
export function loadedBundle(name: string): Bundle | undefined {
  return loaded.get(name);
}

/** Forgets the bundle and its assets; those in use stay valid, and it can be loaded again. */
export function removeBundle(name: string): void {
  loaded.delete(name);
}

/** Downloads without loading. Counts are files. Tries all of them, then rejects with the first error, if any. */
export async function preloadBundles(
  names: readonly string[],
  onProgress: (finished: number, total: number) => void,
): Promise<void> {
  const unknown = names.find((name) => !folders.has(name));
  const files = names.flatMap((name) => folders.get(name) ?? []);
  let finished = 0;
  const downloads = files.map(async (file) => {
    await file.download();
    onProgress(++finished, files.length);
  });
  const results = await underWay(Promise.allSettled(downloads));
  const failed = results.find((result) => result.status === 'rejected');
  if (failed) throw failed.reason;
  if (unknown !== undefined) throw new Error(`There is no bundle "${unknown}"`);
}

/** Deletes downloaded files from the device's cache. */
export async function clearDownloads(): Promise<void> {
  if (typeof caches === 'undefined') return;
  for (const key of await caches.keys()) await caches.delete(key);
}

/** A bundle held in memory, in place of the folder of that name: path → asset. */
export function replaceBundle(name: string, assets: Record<string, Asset>): void {
  const files = Object.entries(assets).map(
    ([path, asset]) => new AssetFile(name, path, 'ts', () => Promise.resolve(asset)),
  );
  folders.set(name, files);
  loaded.delete(name);
  if (name === 'resources') loaded.set(name, openFolder(name));
}

function openFolder(name: string): Bundle {
  return new AssetBundle(name, folders.get(name) ?? []);
}
