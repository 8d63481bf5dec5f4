import type { EventKey, IEventHandler, Listener } from './event-manager';
import { GameSystem, type ISystem, type SystemClass } from './game-system';

/** A system that listens to the event bus for as long as it lives. */
export class ObserverSystemBase implements ISystem {
  /** The events it listens to; the callbacks are called on the system itself. */
  listEventInterests(): IEventHandler[] {
    return [];
  }

  onInitialize() {
    for (const { eventType, callback } of this.listEventInterests()) Zorv.eventManager.on(eventType, callback, this);
  }

  onDestroy() {
    for (const { eventType, callback } of this.listEventInterests()) Zorv.eventManager.off(eventType, callback, this);
  }

  onUpdate(_seconds: number) {}

  onLowMemory() {
    console.log('onLowMemory');
  }

  emit<Event extends EventKey>(event: Event, ...args: Parameters<Listener<Event>>) {
    Zorv.eventManager.emit(event, ...args);
  }

  getSystem<S extends ISystem>(type: SystemClass<S>): S {
    return GameSystem.get(type);
  }
}
