import { Emitter } from '@engine/emitter';
import type { Callback } from './callback';
import { SystemBase } from './system-base';

/** A number and its text name the same event. */
export type EventKey = number | string;

/**
 * What each event tells its listeners. A feature adds its row beside the code that emits the event:
 * `[EventType.DINER_FLEE]: [order: Order]`. Without a row, listeners know nothing of what they get.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface EventArguments {}

/** What can listen to the event; for several events, to any one of them. */
export type Listener<Event extends EventKey> = Event extends keyof EventArguments
  ? (...args: EventArguments[Event]) => void
  : (...args: unknown[]) => void;

/** An event that a system or game object listens to while it lives. */
export type IEventHandler = {
  [Event in keyof EventArguments]: { eventType: Event; callback: Listener<Event> };
}[keyof EventArguments];

const MAX_ARGUMENTS = 5;

/** The game's event bus. `emit` returns once every subscriber has run, in the order of their subscriptions. */
export class EventManager extends SystemBase {
  private _eventTarget: Emitter<Record<string, Parameters<Callback>>> | null = new Emitter();

  on<Event extends EventKey>(event: Event, callback: Listener<Event>, target?: object) {
    this._eventTarget?.on(String(event), callback, target);
  }

  off<Event extends EventKey>(event: Event, callback: Listener<Event>, target?: object) {
    this._eventTarget?.off(String(event), callback, target);
  }

  /** Removes every subscription of the target. */
  targetOff(target: object) {
    this._eventTarget?.offAll(target);
  }

  /** Passes on at most five arguments. */
  emit<Event extends EventKey>(event: Event, ...args: Parameters<Listener<Event>>) {
    this._eventTarget?.emit(String(event), ...args.slice(0, MAX_ARGUMENTS));
  }

  /** The bus is silent from then on. */
  destroy() {
    this._eventTarget?.offAll();
    this._eventTarget = null;
  }
}
