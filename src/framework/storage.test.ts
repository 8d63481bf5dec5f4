/*
 * Exercises Storage and TimeSync through the global Zorv, rebuilt before each test with the device
 * storage emptied. Storage results are checked both through its own getter and in the raw entries
 * on the host.
 */
import { host } from '@engine/host';
import { SteppedClock } from '@engine/testing';
import { beforeEach, expect, test, vi } from 'vitest';
import { freshFramework } from './testing';

beforeEach(() => {
  freshFramework();
});

const entry = (name: string) => JSON.parse(host.storage.getItem(name) ?? 'null');

test.each([5, 0, true, false, 'plain text', '[1,{"a":2}]'])('%j comes back as what it stands for', (value) => {
  expect(Zorv.storage.set('key', value)).toBe(true);
  expect(Zorv.storage.get('key')).toEqual(value === '[1,{"a":2}]' ? [1, { a: 2 }] : value);
});

test('each role has an entry of its own; a new one begins with what was set before', () => {
  host.storage.setItem('7', '{"taskId":3}');
  Zorv.storage.set('consent', 1);
  Zorv.storage.setKey(7);
  // Entry 7 exists, so reading it replaces the whole cache and "consent" is no longer visible.
  expect([Zorv.storage.get('taskId'), Zorv.storage.get('consent')]).toEqual([3, undefined]);
  Zorv.storage.delete('taskId');
  expect(entry('7')).toEqual({});

  Zorv.storage.set('level', 2);
  // There is no entry 8, so the cache with level 2 stays and the next set writes it under the new
  // key.
  Zorv.storage.setKey(8);
  Zorv.storage.set('taskId', 1);
  expect(entry('8')).toEqual({ level: 2, taskId: 1 });

  // The new Storage starts with the empty key, where "consent" was written before any role was
  // set.
  freshFramework(undefined, { keepStorage: true });
  expect(Zorv.storage.get('consent')).toBe(1);
});

test('nothing is stored for a missing value, and a damaged entry counts as missing', () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(Zorv.storage.set('key', undefined)).toBe(false);
  expect(error).toHaveBeenCalledWith('storage set error');
  expect(entry('')).toBeNull();
  host.storage.setItem('9', '{"taskId":');
  Zorv.storage.setKey(9);
  expect(Zorv.storage.get('taskId')).toBeUndefined();
});

test("the server's time runs on with the device's clock", () => {
  const clock = new SteppedClock(1_000_500);
  vi.spyOn(host, 'clock', 'get').mockReturnValue(clock);
  expect(Zorv.timeSync.getServerTime()).toBe(1000);
  Zorv.timeSync.serverTimeSync(1100);
  clock.advance(5000);
  // The clock reads 1000 whole seconds at the sync and 1005 now: 1100 - 1000 + 1005 = 1105.
  expect(Zorv.timeSync.getServerTime()).toBe(1105);
  // 5 of 60 seconds have passed since 1100, leaving 55; since 1000 it is 105, which is clamped to
  // 0.
  expect([Zorv.timeSync.getLeftTime(1100, 60), Zorv.timeSync.getLeftTime(1000, 60)]).toEqual([55, 0]);
});
