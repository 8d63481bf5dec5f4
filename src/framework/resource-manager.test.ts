/*
 * Checks how assets are found by URL, what a missing or lost one gives, and how long nodes and UI
 * packages hold on to theirs. The bundles are registered before each test, with one picture, one
 * text and one package that the tests ask for by name. The manager is shared by all tests, so
 * whoever changes its state has to restore it.
 */
import { loadBundle, TextFile } from '@engine/assets';
import { host } from '@engine/host';
import { Node } from '@engine/node';
import { Picture } from '@engine/picture';
import { Sprite } from '@engine/sprite';
import { addBundle } from '@engine/testing';
import { definePackage, UIPackage } from '@uikit';
import { beforeEach, expect, test, vi } from 'vitest';
import { AssetUtility } from './asset-utility';
import { ResourceManager } from './resource-manager';

const resources = new ResourceManager();
/**
 * Kept in a constant because the tests compare by identity; the tea icon is a separate object, so
 * the two can be told apart.
 */
const picture = new Picture('<svg xmlns="http://www.w3.org/2000/svg"/>', 10, 10);

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  vi.spyOn(console, 'error')
    .mockReset()
    .mockImplementation(() => {});
  addBundle('resources', { 'texts/rules': new TextFile('rules') });
  addBundle('common_bundle', { 'Icon/soup': picture, 'Icon/tea': new Picture('<svg/>', 10, 10) });
  addBundle('ui_bundle', { 'Common/package': definePackage('Common', {}) });
});

test('URLs name a bundle and a path in it', () => {
  expect(AssetUtility.parseUrl('ui_bundle://Prompt/MsgPrompt')).toEqual({
    bundleName: 'ui_bundle',
    path: 'Prompt/MsgPrompt',
  });
  expect(AssetUtility.parseUrl('Prompt/MsgPrompt')).toBeNull();
  expect(console.error).toHaveBeenCalledWith('parse url error: Prompt/MsgPrompt');
  // Only a path without a bundle gets the prefix; a full URL passes unchanged.
  expect(AssetUtility.resourcesUrl('Prompt/MsgPrompt')).toBe('resources://Prompt/MsgPrompt');
  expect(AssetUtility.resourcesUrl('ui_bundle://Common')).toBe('ui_bundle://Common');
});

test('an asset missing in "resources" is a failure, elsewhere it is null', async () => {
  expect((await resources.loadLocalSync('texts/rules', TextFile))?.text).toBe('rules');
  // Rejects here, while the same gap in another bundle, or a bundle that does not exist, gives
  // null. An empty or malformed URL rejects as well.
  await expect(resources.loadLocalSync('texts/missing', TextFile)).rejects.toThrow();
  expect(await resources.loadSync('common_bundle://missing', Picture)).toBeNull();
  expect(await resources.loadSync('no_bundle://missing', Picture)).toBeNull();
  await expect(resources.loadSync('', Picture)).rejects.toThrow('url is null');
  await expect(resources.loadSync('plain/path', Picture)).rejects.toThrow('parse url error: plain/path');
});

test('once the game runs, a file that was lost on its way is asked for again', async () => {
  // Resolves at once, so that retries take no time, and counts the pauses between them.
  const pause = vi.spyOn(host.clock, 'wait').mockResolvedValue();
  const load = vi.spyOn(await loadBundle('common_bundle'), 'load');
  // Spoils one load per call, with the cause that a dropped connection has. Calls add up: two of
  // them spoil the next two loads.
  const lose = () => load.mockRejectedValueOnce(new Error('Ground.tsx', { cause: new TypeError('Failed to fetch') }));
  lose();
  expect(await resources.loadSync('common_bundle://Icon/soup', Picture)).toBeNull();
  resources.isPatient = true;
  lose();
  lose();
  expect(await resources.loadSync('common_bundle://Icon/soup', Picture)).toBe(picture);
  expect(await resources.loadSync('common_bundle://missing', Picture)).toBeNull();
  // One pause for each of the two losses. The missing picture adds none, since asking again would
  // not bring it.
  expect(pause).toHaveBeenCalledTimes(2);

  const node = new Node();
  const sprite = node.attach(Sprite);
  // Hits the tea icon, which therefore arrives after the soup that was asked for later. The
  // overtaken call resolves to null and leaves the newer picture in place.
  lose();
  const late = resources.setSpriteFrameSync(node, 'common_bundle://Icon/tea');
  await resources.setSpriteFrameSync(node, 'common_bundle://Icon/soup');
  expect([await late, sprite.picture]).toEqual([null, picture]);
  // The other tests use the same manager and expect it to be impatient.
  resources.isPatient = false;
  pause.mockRestore();
});

test('a node gets its picture unless it is gone by then', async () => {
  const node = new Node();
  const sprite = node.attach(Sprite);
  expect(await resources.setSpriteFrameSync(node, 'common_bundle://Icon/soup')).toBe(picture);
  expect(sprite.picture).toBe(picture);

  const callback = vi.fn();
  const loading = resources.setSpriteFrameAsync(node, 'common_bundle://Icon/soup/spriteFrame', callback);
  // Destroyed while the picture is still loading: the promise settles normally, but the callback
  // is left out and an error is logged.
  node.destroy();
  await loading;
  expect(callback).not.toHaveBeenCalled();
  expect(console.error).toHaveBeenCalledWith('ResourceManager.setSpriteFrameAsync: target is invalid');
});

test('a UI package stays as long as somebody uses it', async () => {
  // Three loads count as three users, so the package survives two unloads and goes with the third.
  for (let user = 0; user < 3; user++) expect(await resources.loadUIPackageSync('ui_bundle://Common')).toBe(true);
  expect(await resources.loadUIPackageSync('ui_bundle://Missing')).toBe(false);
  resources.unloadUIPackage('Common');
  resources.unloadUIPackage('Common');
  expect(UIPackage.find('Common')).not.toBeNull();
  resources.unloadUIPackage('Common');
  expect(UIPackage.find('Common')).toBeNull();
});
