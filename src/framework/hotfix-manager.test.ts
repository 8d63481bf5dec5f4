/*
 * Runs the hotfix manager against a native host and an updater made of plain objects. The tests
 * play the updater's part by sending events to whatever handler the manager has set, and read the
 * results from storage, the search paths and the recorded manifest and folder. Host, updater and
 * manager are built anew for each test.
 */
import { host, type NativeHost, type UpdateEvent, type Updater } from '@engine/host';
import { beforeEach, expect, test, vi } from 'vitest';
import { HotfixManager } from './hotfix-manager';

let hotfix: HotfixManager;
let manifest: Record<string, string>;
let removedFolder: string;
let updater: Updater;

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  host.storage.clear();
  manifest = {};
  removedFolder = '';
  updater = {
    localVersion: '1.0.2.3',
    searchPaths: ['new/'],
    setManifest: (json) => {
      manifest = JSON.parse(json);
    },
    check: () => {},
    download: () => {},
    onEvent: null,
  };
  host.native = {
    writableFolder: '/data',
    searchPaths: ['packaged/'],
    // Answers for the packaged manifest alone, so the manager finds none in its storage folder and
    // falls back on this one.
    readFile: (path: string) =>
      path === 'project.manifest'
        ? JSON.stringify({ version: '1.0.2.3', packageUrl: 'https://update/1.0.2.3' })
        : undefined,
    removeFolder: (path: string) => {
      removedFolder = path;
    },
    createUpdater: () => updater,
  } as Partial<NativeHost> as NativeHost;
  hotfix = new HotfixManager();
  // Has to follow the setting of host.native, from which it takes the folder and the updater.
  hotfix.initalize();
});

test.each([
  ['1.0.2.5', 'UPDATE_HOTFIX'],
  ['1.0.2.3', 'NONE'],
  ['1.0.1.9', 'NONE'],
  ['1.0.3.0', 'UPDATE_BASE'],
  ['1.0.2', 'FAIL'],
  ['1.0.two.5', 'FAIL'],
] as const)('server version %s: %s', (serverVersion, state) => {
  // Stored beforehand so that its removal shows: it becomes null for UPDATE_BASE and stays in the
  // other cases.
  host.storage.setItem('HotfixVersion', '1.0.2.3');
  expect(hotfix.checkVersions(serverVersion)).toBe(hotfix.VersionState[state]);
  expect(removedFolder).toBe(state === 'UPDATE_BASE' ? '/data/hotfix-assets/' : '');
  expect(host.storage.getItem('HotfixVersion')).toBe(state === 'UPDATE_BASE' ? null : '1.0.2.3');
  expect(manifest.remoteManifestUrl).toBe(
    state === 'UPDATE_HOTFIX' ? 'https://update/1.0.2.5/project.manifest' : undefined,
  );
});

test('a finished download becomes the local version, and its files come first', async () => {
  // The handler may be null, since the manager drops it once a check or download has ended.
  const tell = (event: UpdateEvent, loaded = 0, total = 0) => updater.onEvent?.(event, loaded, total);
  hotfix.checkVersions('1.0.2.5');
  const check = hotfix.checkUpdateAsync();
  // Does not answer the check, so the promise stays open until the next event.
  tell('progress');
  tell('newVersion');
  expect(await check).toBe(hotfix.CheckUpdateState.NEW_VERSION);

  const events: unknown[] = [];
  const start = () =>
    hotfix.startUpdate(
      () => events.push('finished'),
      () => events.push('failed'),
      (loaded, total) => events.push([loaded, total]),
    );
  start();
  // Ends this attempt and drops the handler. The 'failed' after it reaches nobody, which is why
  // the events hold a single 'failed'.
  tell('fileFailed');
  tell('failed');
  expect(hotfix.getLocalVersion()).toBe('1.0.2.3');
  start();
  // Half a megabyte stays 0.5, while the total of slightly over one megabyte is rounded up to 2.
  tell('progress', 512 * 1024, 1024 * 1025);
  tell('finished');
  expect(events).toEqual(['failed', [0.5, 2], 'finished']);
  expect(hotfix.getLocalVersion()).toBe('1.0.2.5');
  expect(host.native!.searchPaths).toEqual(['new/', 'packaged/']);
});

test('versions compare as numbers', () => {
  // As text, '10' would sort before '9'.
  expect(hotfix.versionCompareHandle('1.0.2.10', '1.0.2.9')).toBeGreaterThan(0);
  expect(hotfix.versionCompareHandle('1.0', '1.0.0')).toBe(-1);
  expect(hotfix.versionCompareHandle('1.0.0', '1.0')).toBe(0);
});
