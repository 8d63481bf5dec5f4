import { type Asset, type Bundle, Font, loadBundle, loadedBundle, preloadBundles } from '@engine/assets';
import { host } from '@engine/host';
import type { Node } from '@engine/node';
import { Picture } from '@engine/picture';
import { Prefab } from '@engine/prefab';
import { Sprite } from '@engine/sprite';
import { UIPackage } from '@uikit';
import { AssetUtility } from './asset-utility';
import { singleton } from './singleton';
import { SystemBase } from './system-base';

export type AssetClass<A extends Asset> = abstract new (...args: never[]) => A;

/** Pictures are also asked for by the name of the frame in them. */
const FRAME_ENDING = /\/spriteFrame$/;
/** Milliseconds between the tries for a file that was lost: half a minute without a signal leaves no hole in the yard. */
const PAUSES = [1000, 2000, 4000, 8000, 15_000];

/**
 * Loads what asset URLs name. The forms called "…Sync" are waited for, those called "…Async" call back. A missing asset of
 * the bundle "resources" is a failure, one of any other bundle is null.
 */
export class ResourceManager extends SystemBase {
  /** Whether files that were lost on their way are asked for again: once the player is in the game, which goes on without them. */
  isPatient = false;
  /** What each node was asked to show last: a picture that comes late does not take the place of a newer one. */
  private readonly wishes = new WeakMap<Node | Sprite, string>();

  static getInstance() {
    return singleton(ResourceManager);
  }

  async loadSync<A extends Asset>(url: string, type: AssetClass<A>): Promise<A | null> {
    if (!url) {
      console.error('ResourceManager.loadSync: url is null');
      throw new Error('url is null');
    }
    const { bundleName, path } = parsed(url);
    if (bundleName === 'resources') return this.insist(async () => (await loadBundle(bundleName)).load(path, type));
    const bundle = await loadBundle(bundleName).catch((error) => none('load bundle error', url, error));
    if (!bundle) return null;
    return this.insist(() => bundle.load(path, type)).catch((error) => none('load resource error', url, error));
  }

  loadLocalSync<A extends Asset>(path: string, type: AssetClass<A>) {
    return this.loadSync(AssetUtility.decodeUrl('resources', path), type);
  }

  loadPrefabSync(url: string) {
    return this.loadSync(url, Prefab);
  }

  async instantiateSync(url: string): Promise<Node | null> {
    return (await this.loadPrefabSync(url))?.instantiate() ?? null;
  }

  loadFontSync(url: string) {
    return this.loadSync(url, Font);
  }

  /** Every asset of the class in the folder and below it. */
  async loadDirSync<A extends Asset>(url: string, type: AssetClass<A>): Promise<A[]> {
    const { bundleName, path } = parsed(url);
    return this.insist(async () => (await loadBundle(bundleName)).loadFolder(path, type));
  }

  loadBundleSync(bundleName: string): Promise<Bundle | null> {
    return loadBundle(bundleName).catch((error) => none('load bundle error', bundleName, error));
  }

  /** The picture now shown by the node or sprite, or null. */
  async setSpriteFrameSync(target: Node | Sprite, url: string): Promise<Picture | null> {
    const source = 'ResourceManager.setSpriteFrameSync';
    if (!isValid(target, source)) return null;
    this.wishes.set(target, url);
    const picture = await this.loadSync(url, Picture);
    return picture && isValid(target, source) && this.show(target, url, picture) ? picture : null;
  }

  /** Calls back with null when the asset is missing, and not at all when the URL or the bundle is no good. */
  async loadAsync<A extends Asset>(url: string, type: AssetClass<A>, callback: (asset: A | null) => void) {
    const parts = url ? AssetUtility.parseUrl(url) : none('ResourceManager.loadAsync: url is null');
    const bundle = parts && (await this.loadBundleSync(parts.bundleName));
    if (!bundle) return;
    const path = parts.path.replace(FRAME_ENDING, '');
    const asset = this.insist(() => bundle.load(path, type));
    callback(await asset.catch((error) => none('load resource error', url, error)));
  }

  /** Calls back only when the prefab has loaded. */
  instantiateAsync(url: string, callback: (node: Node) => void) {
    return this.loadAsync(url, Prefab, (prefab) => prefab && callback(prefab.instantiate()));
  }

  async loadDirAsync<A extends Asset>(url: string, type: AssetClass<A>, callback: (assets: A[] | null) => void) {
    callback(await this.loadDirSync(url, type).catch((error) => none('load resource error', url, error)));
  }

  /** Calls back with the picture once the node or sprite shows it. */
  async setSpriteFrameAsync(target: Node | Sprite, url: string, callback?: (picture: Picture) => void) {
    const source = 'ResourceManager.setSpriteFrameAsync';
    if (!isValid(target, source)) return;
    this.wishes.set(target, url);
    await this.loadAsync(url, Picture, (picture) => {
      if (isValid(target, source) && picture && this.show(target, url, picture)) callback?.(picture);
    });
  }

  /** Downloads bundles without loading them. `onComplete` also follows a failure. */
  async downloader(
    bundleNames: readonly string[],
    onProgress: (finished: number, total: number) => void,
    onComplete: () => void,
  ) {
    if (!Array.isArray(bundleNames)) return;
    try {
      await preloadBundles(bundleNames, (finished, total) => {
        console.log(finished, total);
        onProgress(finished, total);
      });
    } catch (error) {
      console.error(error);
    }
    onComplete();
  }

  /** Counts one more user of the UI package, loading it for the first. False: it could not be loaded. */
  async loadUIPackageSync(url: string) {
    const { bundleName, path: name } = parsed(url);
    const uiPackage = UIPackage.find(name) ?? (await this.loadUIPackage(bundleName, name));
    if (!uiPackage) return false;
    uiPackage.ref = (uiPackage.ref ?? 0) + 1;
    return true;
  }

  /** Counts one user less; the package goes with the last one. */
  unloadUIPackage(name: string) {
    const uiPackage = UIPackage.find(name);
    if (!uiPackage) return;
    uiPackage.ref = (uiPackage.ref ?? 0) - 1;
    console.log('unloadUIPackage', name, uiPackage.ref);
    if (uiPackage.ref <= 0) uiPackage.remove();
  }

  isBundleExists(bundleName: string) {
    return loadedBundle(bundleName) !== undefined;
  }

  /** False for a node without a sprite, or one that is to show something else by now. */
  private show(target: Node | Sprite, url: string, picture: Picture) {
    if (this.wishes.get(target) !== url) return false;
    const sprite = target instanceof Sprite ? target : target.get(Sprite);
    if (sprite) sprite.picture = picture;
    return sprite !== undefined;
  }

  private async insist<T>(load: () => Promise<T>): Promise<T> {
    for (const pause of this.isPatient ? PAUSES : []) {
      try {
        return await load();
      } catch (error) {
        if (!isLost(error)) throw error;
        await host.clock.wait(pause);
      }
    }
    return load();
  }

  private async loadUIPackage(bundleName: string, name: string) {
    if (!(await this.loadBundleSync(bundleName))) return null;
    try {
      const uiPackage = await UIPackage.load(bundleName, name);
      console.log('loadUIPackage', name, uiPackage.dependencies);
      return uiPackage;
    } catch (error) {
      return none('load ui package error', name, error);
    }
  }
}

function parsed(url: string) {
  const parts = AssetUtility.parseUrl(url);
  if (!parts) throw new Error(`parse url error: ${url}`);
  return { ...parts, path: parts.path.replace(FRAME_ENDING, '') };
}

/** A file that did not come says why; an asset that does not exist has no further cause. */
const isLost = (error: unknown) => error instanceof Error && error.cause !== undefined;

function none(...reason: unknown[]) {
  console.error(...reason);
  return null;
}

function isValid(target: Node | Sprite, source: string) {
  if (!target?.alive) console.error(`${source}: target is invalid`);
  return target?.alive === true;
}
