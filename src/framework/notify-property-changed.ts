import type { Callback } from './callback';
import type { NotifyMark } from './ui/binding-markers';

/** Tells its observers about every write of a property marked `notify`, of an equal value too. */
export class NotifyPropertyChanged {
  /** Left on the class by the marker. */
  declare readonly _notifyList?: readonly NotifyMark[];
  private _eventList = new Map<object, Callback>();

  /** Starts the notifications. Before it, writes to marked properties notify nobody. */
  onInit() {
    for (const { propertyKey } of this._notifyList ?? []) this.makeObservable(propertyKey);
  }

  onDestroy() {
    this._eventList.clear();
  }

  /** Calls back with the name of the property and this model. A target has one callback; the last one counts. */
  on(callback: Callback, target: object) {
    this._eventList.set(target, callback);
  }

  offTarget(target: object) {
    this._eventList.delete(target);
  }

  notify(propertyKey: string) {
    for (const [target, callback] of [...this._eventList]) {
      if (this._eventList.has(target)) callback.call(target, propertyKey, this);
    }
  }

  private makeObservable(propertyKey: string) {
    let value = (this as Record<string, unknown>)[propertyKey];
    Object.defineProperty(this, propertyKey, {
      configurable: true,
      enumerable: true,
      get: () => value,
      set: (next: unknown) => {
        value = next;
        this.notify(propertyKey);
      },
    });
  }
}
