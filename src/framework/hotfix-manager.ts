/*
 * Decides from two version numbers whether a hot update is due, and takes the native updater
 * through check and download. The calls build on each other: initalize creates the updater,
 * checkVersions gives it the manifest of the server's version, checkUpdateAsync asks whether there
 * is something to fetch, and startUpdate fetches it. Check and download share the updater's single
 * event handler, so they must not run at the same time. Only a finished download changes the
 * stored version and the search paths.
 */
import { host, type UpdateEvent, type Updater } from '@engine/host';
import { singleton } from './singleton';

enum VersionState {
  NONE = 0,
  FAIL = 1,
  /** The player needs a new version from the store. */
  UPDATE_BASE = 2,
  UPDATE_HOTFIX = 3,
}

enum CheckUpdateState {
  NONE = 0,
  FAIL = 1,
  NEW_VERSION = 2,
}

const MANIFEST = 'project.manifest';
const VERSION_KEY = 'HotfixVersion';
const SEARCH_PATHS_KEY = 'HotUpdateSearchPaths';
const VERSION_PARTS = 4;
const MEGABYTE = 1024 * 1024;

/**
 * The events that end a check. Others have no entry and leave it waiting.
 */
const CHECK_ANSWERS: Partial<Record<UpdateEvent, [state: CheckUpdateState, line: string]>> = {
  noManifest: [CheckUpdateState.FAIL, '[hotfix] hotfix update failed, no local manifest...'],
  manifestNotLoaded: [CheckUpdateState.FAIL, '[hotfix] hotfix update failed, error download manifest...'],
  manifestNotParsed: [CheckUpdateState.FAIL, '[hotfix] hotfix update failed, error download manifest...'],
  upToDate: [CheckUpdateState.NONE, '[hotfix] Already up to date...'],
  newVersion: [CheckUpdateState.NEW_VERSION, '[hotfix] Found new version...'],
};

/**
 * Replaces program and assets of the native apps without the store. A version is four numbers joined by points: the first
 * three are the store's, the fourth counts the hot updates.
 */
export class HotfixManager {
  static getInstance() {
    return singleton(HotfixManager);
  }

  /**
   * The enums are not exported, so callers reach their values through the instance.
   */
  readonly VersionState = VersionState;
  readonly CheckUpdateState = CheckUpdateState;
  private _storagePath = '';
  /**
   * Null until initalize has run; the `updater` getter relies on that order.
   */
  private _assetsManager: Updater | null = null;
  /**
   * Set by checkVersions and stored as the local version after a download, so checkVersions has to
   * come before startUpdate.
   */
  private _serverVersion = '';

  /** Comes before everything else here. */
  initalize() {
    const folder = host.native!.writableFolder;
    this._storagePath = `${folder}${folder.endsWith('/') ? '' : '/'}hotfix-assets/`;
    // The comparison is handed over without its object, so it must not use `this`.
    this._assetsManager = host.native!.createUpdater(MANIFEST, this._storagePath, this.versionCompareHandle);
  }

  getLocalVersion() {
    // A version stored by a finished update wins over the one the updater reports.
    return host.storage.getItem(VERSION_KEY) || this.updater.localVersion;
  }

  /** Prepares a hot update when the answer is `UPDATE_HOTFIX`. */
  checkVersions(serverVersion: string): VersionState {
    const localVersion = this.getLocalVersion();
    this._serverVersion = serverVersion;
    console.log(serverVersion, localVersion);
    const server = numbersOf(serverVersion);
    const local = numbersOf(localVersion);
    // Has to come before the subtraction, which pairs the parts by index and needs four whole
    // numbers on both sides.
    if (![server, local].every(isVersion)) return VersionState.FAIL;

    const difference = server.map((part, index) => part - local[index]!);
    const base = difference.slice(0, -1).find((part) => part !== 0) ?? 0;
    if (base > 0) {
      // The hot updates belong to the older store version. With the stored version gone too,
      // getLocalVersion answers with the updater's again.
      this.removeHotfixAssets();
      return VersionState.UPDATE_BASE;
    }
    // The local version is ahead of the server's, or has the same or a later hot update, so
    // nothing is fetched.
    if (base < 0 || difference.at(-1)! <= 0) return VersionState.NONE;
    this.pointManifestAt(serverVersion);
    return VersionState.UPDATE_HOTFIX;
  }

  checkUpdateAsync() {
    return new Promise<CheckUpdateState>((resolve) => {
      // Set before check(), so that an event raised during that call is heard too.
      this.updater.onEvent = (event) => {
        const answer = CHECK_ANSWERS[event];
        if (!answer) return;
        const [state, line] = answer;
        this.updater.onEvent = null;
        console.log(line);
        resolve(state);
      };
      this.updater.check();
    });
  }

  /** Progress comes in megabytes. */
  startUpdate(onFinished: () => void, onFailed: () => void, onProgress: (loaded: number, total: number) => void) {
    // Replaces any handler left from a check that has not been answered.
    this.updater.onEvent = (event, loaded, total) => {
      if (event === 'progress') {
        // The total is rounded up and the loaded part is not: 5.2 of 10.3 megabytes are passed on
        // as 5.2 of 11.
        onProgress(loaded / MEGABYTE, Math.ceil(total / MEGABYTE));
      } else if (event === 'finished') {
        this.updater.onEvent = null;
        // Comes before onFinished, so that the callback already finds the new version and search
        // paths.
        this.keepUpdate();
        onFinished();
      } else if (event === 'failed' || event === 'fileFailed' || event === 'fileNotUnpacked') {
        // Cleared before the callback: if onFailed starts the update again, clearing afterwards
        // would remove the new handler. Later failures of this attempt are ignored.
        this.updater.onEvent = null;
        onFailed();
      }
    };
    this.updater.download();
  }

  removeHotfixAssets() {
    host.storage.removeItem(VERSION_KEY);
    host.native!.removeFolder(this._storagePath);
  }

  /** Positive when A is newer. With equal parts so far, the longer B is newer. */
  versionCompareHandle(versionA: string, versionB: string) {
    console.log(versionA, versionB);
    const a = numbersOf(versionA);
    const b = numbersOf(versionB);
    const difference = a.map((part, index) => part - (b[index] ?? 0)).find((part) => part !== 0);
    return difference ?? (b.length > a.length ? -1 : 0);
  }

  private get updater() {
    return this._assetsManager!;
  }

  /** The server keeps a folder for each version, named in the addresses of the manifest. */
  private pointManifestAt(serverVersion: string) {
    const native = host.native!;
    // The manifest of an earlier hot update is preferred to the packaged one.
    const manifest = JSON.parse(native.readFile(`${this._storagePath}/${MANIFEST}`) ?? native.readFile(MANIFEST)!);
    // Swaps the first occurrence of the manifest's own version in the address. The replacement is
    // a function so that a `$` in the version would be taken literally.
    manifest.packageUrl = manifest.packageUrl.replace(manifest.version, () => serverVersion);
    manifest.remoteManifestUrl = `${manifest.packageUrl}/project.manifest`;
    manifest.remoteVersionUrl = `${manifest.packageUrl}/version.manifest`;
    const json = JSON.stringify(manifest);
    console.log(`[Hotfix] projectManifest: ${json}`);
    this.updater.setManifest(json);
  }

  /** The downloaded files come before the packaged ones from now on. */
  private keepUpdate() {
    const searchPaths = [...this.updater.searchPaths, ...host.native!.searchPaths];
    host.storage.setItem(SEARCH_PATHS_KEY, JSON.stringify(searchPaths));
    host.native!.searchPaths = searchPaths;
    console.log(searchPaths);
    // The version comes from the last checkVersions call, not from the downloaded files.
    host.storage.setItem(VERSION_KEY, this._serverVersion);
  }
}

function isVersion(parts: readonly number[]) {
  // Parts that could not be read are NaN and fail the integer test.
  return parts.length === VERSION_PARTS && parts.every(Number.isInteger);
}

function numbersOf(version: string) {
  return version.split('.').map((part) => Number.parseInt(part, 10));
}
