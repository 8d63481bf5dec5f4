/*
 * Loads two small tables through a test bundle and checks each way in which `Configs` looks up
 * rows. The store is static, so it is filled again before each test.
 */
import { JsonFile } from '@engine/assets';
import { addBundle } from '@engine/testing';
import { beforeEach, expect, test } from 'vitest';
import { Configs } from './configs';
import type { TableName } from './rows';

/**
 * Values repeat in both columns: `Level` 1 alone matches two rows and gives 'first', while 1
 * together with `ClassId` 13 gives 'second'.
 */
const levels = [
  { Level: 1, ClassId: 10, Name: 'first' },
  { Level: 1, ClassId: 13, Name: 'second' },
  { Level: 2, ClassId: 13, Name: 'third' },
];
/**
 * The key '3' is a text. The index compares without conversion, so the number 3 does not find it.
 */
const tuning = [
  { Key: 'SleepTime', ParamNum: 300 },
  { Key: 'SleepTime', ParamNum: 1 },
  { Key: '3', ParamNum: 3 },
];

/**
 * The cast lets the cases pass arguments that the overloads forbid. `get` can be called detached
 * because it names `Configs` instead of using `this`.
 */
const find = Configs.get as (...args: unknown[]) => unknown;

beforeEach(async () => {
  addBundle('configs_bundle', {
    FurnitureLevel: new JsonFile(levels),
    GameConfig: new JsonFile(tuning),
  });
  await Configs.initialize();
});

test.each([
  ['a missing table', ['Item', 1], null],
  ['a whole table', ['FurnitureLevel'], levels],
  ['a whole table, whatever follows an absent key', ['FurnitureLevel', undefined, 13], levels],
  ['one key in the first column, first row wins', ['FurnitureLevel', 1], levels[0]],
  ['one key that is a text', ['GameConfig', 'SleepTime'], tuning[0]],
  ['two keys in the first two columns', ['FurnitureLevel', 1, 13], levels[1]],
  ['a named column', ['FurnitureLevel', 'ClassId', 13], levels[1]],
  ['a number where the column holds a text', ['GameConfig', 3], null],
  ['no row', ['FurnitureLevel', 3], null],
])('get: %s', (_, args, expected) => {
  expect(find(...args)).toEqual(expected);
});

test('lists all rows with a value, and counts', () => {
  expect(Configs.list('FurnitureLevel', 'ClassId', 13)).toEqual([levels[1], levels[2]]);
  expect(Configs.list('Item', 'ID', 1)).toEqual([]);
  expect(Configs.getLength('FurnitureLevel')).toBe(3);
  expect(Configs.getLength('Nothing' as TableName)).toBe(0);
});

test('completes with an empty store when a table is damaged', async () => {
  // `initialize` clears the store before loading, so the tables from `beforeEach` are gone
  // although this bundle brings none.
  addBundle('configs_bundle', {});
  await Configs.initialize();
  expect(Configs.get('FurnitureLevel')).toBeNull();
});
