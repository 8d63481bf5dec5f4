import { Emitter } from '@engine/emitter';
import type { Callback } from './callback';
import { SystemBase } from './system-base';

/** A number and its text name the same event. */
export type EventKey = number | string;

/** An event that a system or game object listens to while it lives. */
export interface IEventHandler {
  eventType: EventKey;
  callback: Callback;
}

const MAX_ARGUMENTS = 5;

/** The game's event bus. `emit` returns once every subscriber has run, in the order of their subscriptions. */
export class EventManager extends SystemBase {
  private _eventTarget: Emitter<Record<string, unknown[]>> | null = new Emitter();

  on(event: EventKey, callback: Callback, target?: object) {
    this._eventTarget?.on(String(event), callback, target);
  }

  off(event: EventKey, callback: Callback, target?: object) {
    this._eventTarget?.off(String(event), callback, target);
  }

  /** Removes every subscription of the target. */
  targetOff(target: object) {
    this._eventTarget?.offAll(target);
  }

  /** Passes on at most five arguments. */
  emit(event: EventKey, ...args: unknown[]) {
    this._eventTarget?.emit(String(event), ...args.slice(0, MAX_ARGUMENTS));
  }

  /** The bus is silent from then on. */
  destroy() {
    this._eventTarget?.offAll();
    this._eventTarget = null;
  }
}
