/*
 * Runs `roomyStorage` over a fake device whose `isFull` switch makes writes throw, following
 * values from memory to the device once there is room.
 */
import { expect, test, vi } from 'vitest';
import { roomyStorage } from './roomy-storage';

test('what a full device has no room for counts until the game ends, and is kept as soon as there is room', () => {
  const items = new Map([['language', 'en']]);
  let isFull = true;
  const device = {
    getItem: (key: string) => items.get(key) ?? null,
    setItem(key: string, value: string) {
      if (isFull) throw new DOMException('', 'QuotaExceededError');
      items.set(key, value);
    },
    removeItem: (key: string) => items.delete(key),
    clear: () => items.clear(),
  } as unknown as Storage;
  vi.spyOn(console, 'warn').mockImplementation(() => {});

  const storage = roomyStorage(device);
  // The device still holds 'en', so reading 'ko' shows that remembered values take precedence.
  expect([storage.setItem('language', 'ko'), storage.getItem('language')]).toEqual([false, 'ko']);
  expect([storage.setItem('username', 'Mia'), storage.getItem('username')]).toEqual([false, 'Mia']);
  storage.removeItem('username');
  expect(storage.getItem('username')).toBeNull();
  isFull = false;
  // The second wrapper starts with an empty memory, so its 'ko' can only come from the device.
  expect([storage.setItem('language', 'ko'), roomyStorage(device).getItem('language')]).toEqual([true, 'ko']);
});
