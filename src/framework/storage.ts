import { host } from '@engine/host';
import { singleton } from './singleton';

type Entry = Record<string, unknown>;

/** What the device remembers for one role: a single entry of the local storage, named by the role id. */
export class Storage {
  static getInstance() {
    return singleton(Storage);
  }

  /** Before a role is known, the entry with the empty name is used. */
  private _key = '';
  private _cache: Entry = {};

  /** Switches to the entry of a role. If there is none yet, the new one takes over what has been set so far. */
  setKey(roleId: number | string) {
    this._key = String(roleId);
    this.read();
  }

  /** Whether the value has been stored. */
  set(key: string, value: unknown) {
    if (typeof key !== 'string' || value === undefined || value === null) {
      console.error('storage set error');
      return false;
    }
    this._cache[key] = value;
    return this.write();
  }

  /** Texts that hold JSON come back as what they describe. */
  // biome-ignore lint/suspicious/noExplicitAny: only the caller knows what it has stored under the key
  get(key: string): any {
    if (!Object.hasOwn(this._cache, key)) this.read();
    return Object.hasOwn(this._cache, key) ? decoded(this._cache[key]) : undefined;
  }

  delete(key: string) {
    if (!Object.hasOwn(this._cache, key)) return;
    delete this._cache[key];
    this.write();
  }

  /** A missing or damaged entry leaves the cache as it is. */
  private read() {
    const text = host.storage.getItem(this._key);
    if (!text) return;
    try {
      const entry = JSON.parse(text);
      if (entry && typeof entry === 'object') this._cache = entry;
    } catch (error) {
      console.error(error);
    }
  }

  private write() {
    try {
      return host.storage.setItem(this._key, JSON.stringify(this._cache));
    } catch (error) {
      console.error(error);
      return false;
    }
  }
}

function decoded(value: unknown) {
  if (typeof value !== 'string') return value;
  try {
    return JSON.parse(value);
  } catch {
    return value;
  }
}
