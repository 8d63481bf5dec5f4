import type { DeviceStorage } from './host';

/** A device's storage that never fails: what it has no room for is remembered until the game ends. */
export function roomyStorage(device: Storage): DeviceStorage {
  const unkept = new Map<string, string>();
  return {
    getItem: (key) => unkept.get(key) ?? device.getItem(key),
    setItem(key, value) {
      try {
        device.setItem(key, value);
        unkept.delete(key);
        return true;
      } catch {
        console.warn('The device has no room for', key);
        unkept.set(key, value);
        return false;
      }
    },
    removeItem(key) {
      unkept.delete(key);
      device.removeItem(key);
    },
    clear() {
      unkept.clear();
      device.clear();
    },
  };
}
