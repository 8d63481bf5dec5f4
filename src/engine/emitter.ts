import { host } from './host';

// biome-ignore lint/suspicious/noExplicitAny: the event's own list of arguments is checked by `on` and `emit`
type Listener = (...args: any[]) => void;

interface Entry {
  readonly listener: Listener;
  readonly owner: object | undefined;
  readonly once: boolean;
  removed: boolean;
}

/** `Events` maps each event to the list of its arguments. */
export class Emitter<Events extends { [E in keyof Events]: unknown[] }> {
  /** A list is never changed, only replaced, so that a running `emit` keeps its own. */
  private _listeners?: Map<keyof Events, readonly Entry[]>;

  /** Calls `listener` on `owner` at every `event`. The same event, listener and owner again changes nothing. */
  on<E extends keyof Events>(event: E, listener: (...args: Events[E]) => void, owner?: object): void {
    this._listen(event, listener, owner, false);
  }

  /** Like `on`, but for one call only. */
  once<E extends keyof Events>(event: E, listener: (...args: Events[E]) => void, owner?: object): void {
    this._listen(event, listener, owner, true);
  }

  off<E extends keyof Events>(event: E, listener: (...args: Events[E]) => void, owner?: object): void {
    this._remove(event, (entry) => entry.listener === listener && entry.owner === owner);
  }

  /** Removes every listener of the owner; without an owner, every listener. */
  offAll(owner?: object): void {
    if (!this._listeners) return;
    for (const event of [...this._listeners.keys()]) this._remove(event, (entry) => !owner || entry.owner === owner);
  }

  /** Whether anybody listens to the event. */
  hears(event: keyof Events): boolean {
    return this._listeners?.has(event) ?? false;
  }

  /**
   * Calls the listeners in the order they were added. One added meanwhile waits for the next emit, one removed
   * meanwhile is skipped.
   */
  emit<E extends keyof Events>(event: E, ...args: Events[E]): void {
    const entries = this._listeners?.get(event);
    if (!entries) return;
    for (const entry of entries) {
      if (entry.removed) continue;
      if (entry.once) this._remove(event, (other) => other === entry);
      try {
        entry.listener.apply(entry.owner, args);
      } catch (error) {
        host.reportError(error);
      }
    }
  }

  private _listen(event: keyof Events, listener: Listener, owner: object | undefined, once: boolean): void {
    this._listeners ??= new Map();
    const entries = this._listeners.get(event) ?? [];
    if (entries.some((entry) => entry.listener === listener && entry.owner === owner)) return;
    this._listeners.set(event, [...entries, { listener, owner, once, removed: false }]);
  }

  private _remove(event: keyof Events, matches: (entry: Entry) => boolean): void {
    const entries = this._listeners?.get(event);
    if (!entries) return;
    const kept = entries.filter((entry) => {
      if (matches(entry)) entry.removed = true;
      return !entry.removed;
    });
    if (kept.length) this._listeners!.set(event, kept);
    else this._listeners!.delete(event);
  }
}
