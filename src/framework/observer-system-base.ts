import type { EventKey, IEventHandler, Listener } from './event-manager';
import { SystemBase } from './system-base';

/** A system that listens to the event bus for as long as it lives. */
export class ObserverSystemBase extends SystemBase {
  /** The events it listens to; the callbacks are called on the system itself. */
  listEventInterests(): IEventHandler[] {
    return [];
  }

  override onInitialize() {
    for (const { eventType, callback } of this.listEventInterests()) Zorv.eventManager.on(eventType, callback, this);
  }

  override onDestroy() {
    for (const { eventType, callback } of this.listEventInterests()) Zorv.eventManager.off(eventType, callback, this);
  }

  emit<Event extends EventKey>(event: Event, ...args: Parameters<Listener<Event>>) {
    Zorv.eventManager.emit(event, ...args);
  }
}
