import { LocalRequest } from './local-request';

/** Where the game runs. */
export interface Platform {
  runtime: 'bytedance' | 'wechat' | 'ios' | 'android' | 'browser';
  /** The device's operating system; differs from `runtime` in mini-games. */
  system: 'ios' | 'android' | 'other';
  /** Full code of the device's language, such as "zh-HK". */
  language: string;
}

/** Real time: it goes on while the game is paused. */
export interface Clock {
  /** Milliseconds since 1970. */
  now(): number;
  wait(milliseconds: number): Promise<void>;
  /** If present, every frame calls it, so that simulated real time keeps pace with game time. */
  advance?(milliseconds: number): void;
}

export type HttpRequest = Pick<
  XMLHttpRequest,
  | 'open'
  | 'setRequestHeader'
  | 'send'
  | 'abort'
  | 'timeout'
  | 'responseType'
  | 'readyState'
  | 'status'
  | 'responseText'
  | 'onreadystatechange'
  | 'onload'
  | 'onerror'
  | 'onabort'
  | 'ontimeout'
>;

/** What the device remembers from one start to the next. */
export interface DeviceStorage extends Pick<Storage, 'getItem' | 'removeItem' | 'clear'> {
  /** Whether the device has kept it. A full one has not: then it counts until the game ends. */
  setItem(key: string, value: string): boolean;
}

/** Everything outside the game. Without a browser each member has a plain stand-in. */
export interface Host {
  platform: Platform;
  clock: Clock;
  /** Uniform in [0, 1). The only source of chance. */
  random(): number;
  /** Logs what game code threw. A test may throw it on, so that it fails there. */
  reportError(error: unknown): void;
  storage: DeviceStorage;
  createRequest(): HttpRequest;
  /** Width of one line of text. */
  measureText(text: string, size: number, font: string): number;
  /** Starts the program again from its beginning; in a browser, a page reload. */
  restart(): void;
  /** Whether the program could be had for that; without a network, a browser would show an error in its place. */
  canRestart(): Promise<boolean>;
  /** Whether a new version has taken the place of this one since it started. False also stands for "nobody knows". */
  isOutdated(): Promise<boolean>;
  /** Ends the program. */
  exit(): void;
  /** Opens an address in the system's browser. */
  openPage(address: string): void;
  /** Absent where there is no clipboard. */
  copyText?(text: string): Promise<void>;
  /** Offers a picture to the player as a file: RGBA bytes, bottom row first. */
  savePicture(fileName: string, pixels: Uint8Array, width: number, height: number): Promise<void>;
  /** The mini-game runtime's own object, for the code that knows its shape. */
  miniGame?: unknown;
  native?: NativeHost;
}

/** What only an app built for a phone has. */
export interface NativeHost {
  /** One call to the surrounding app; no argument differs from an empty one. */
  send(method: string, argument?: string): void;
  onMessage: ((method: string, argument?: string) => void) | null;
  readonly writableFolder: string;
  /** A file by its full path, or a packaged one by its name. */
  readFile(path: string): string | undefined;
  removeFolder(path: string): void;
  /** Folders in which program and asset files are looked for, first match wins. */
  searchPaths: readonly string[];
  createUpdater(manifest: string, folder: string, compare: (versionA: string, versionB: string) => number): Updater;
  /** Only where the app carries it: on iOS. */
  videos?: VideoPlugin;
}

export type VideoEvent = 'loaded' | 'notLoaded' | 'started' | 'ended' | 'notPlayed' | 'clicked' | 'rewarded' | 'closed';

/** Rewarded videos of an advertising network. A placement is what its operator calls a stock of videos. */
export interface VideoPlugin {
  start(appId: string, appKey: string): void;
  /** Keeps a video loaded from now on. */
  keepLoaded(placement: string): void;
  isLoaded(placement: string): boolean;
  enterScenario(placement: string, scenario: string): void;
  show(placement: string, scenario: string): void;
  onEvent: ((event: VideoEvent, placement: string) => void) | null;
}

export type UpdateEvent =
  | 'noManifest'
  | 'manifestNotLoaded'
  | 'manifestNotParsed'
  | 'upToDate'
  | 'newVersion'
  | 'progress'
  | 'finished'
  | 'failed'
  | 'fileFailed'
  | 'fileNotUnpacked';

/** Compares and downloads a newer set of program and asset files. */
export interface Updater {
  readonly localVersion: string;
  readonly searchPaths: readonly string[];
  /** Replaces the text of the local manifest. */
  setManifest(json: string): void;
  check(): void;
  download(): void;
  /** Byte counts come with 'progress'. */
  onEvent: ((event: UpdateEvent, loaded: number, total: number) => void) | null;
}

/** Replace members before importing code that reads them while loading. */
export const host: Host = {
  platform: { runtime: 'browser', system: 'other', language: 'zh-CN' },
  clock: {
    now: () => Date.now(),
    wait: (milliseconds) => new Promise((resolve) => setTimeout(resolve, milliseconds)),
  },
  random: () => Math.random(),
  reportError: (error) => console.error(error),
  storage: createMemoryStorage(),
  createRequest: () => new LocalRequest(() => Promise.reject(new Error('There is no network'))),
  measureText: (text, size) => estimateWidth(text) * size,
  restart: () => {},
  canRestart: () => Promise.resolve(true),
  isOutdated: () => Promise.resolve(false),
  exit: () => {},
  openPage: () => {},
  savePicture: () => Promise.resolve(),
};

function createMemoryStorage(): DeviceStorage {
  const items = new Map<string, string>();
  return {
    getItem: (key) => items.get(key) ?? null,
    setItem: (key, value) => Boolean(items.set(key, String(value))),
    removeItem: (key) => void items.delete(key),
    clear: () => items.clear(),
  };
}

/** In letter sizes: Chinese, Japanese and Korean letters are as wide as high, others about half as wide. */
function estimateWidth(text: string): number {
  let width = 0;
  for (const letter of text) width += letter.codePointAt(0)! >= 0x2e80 ? 1 : 0.55;
  return width;
}
