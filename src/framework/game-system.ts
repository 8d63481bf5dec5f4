import { host } from '@engine/host';
import { Injector } from './injector';

/** A long-lived part of the game, known by the name of its class. */
export interface ISystem {
  onInitialize(): void;
  onUpdate(seconds: number): void;
  onDestroy(): void;
  onLowMemory(): void;
}

export type SystemClass<S extends ISystem = ISystem> = new () => S;

const systems = new Map<string, ISystem>();
/** Those that do something in each frame, in the order of their creation. */
const busy = new Set<ISystem>();

/** Holds one system of each class. They are updated in the order of their creation. */
export class GameSystem {
  /** Creates every injectable system, in the injector's order. */
  static initialize() {
    for (const name of Injector.injectableSet) GameSystem.add(Injector.classOf(name));
  }

  /** The system of that class, created now if there is none yet. */
  static get<S extends ISystem>(type: SystemClass<S>): S {
    const { name } = type;
    const system = systems.get(name);
    if (system) return system as S;
    GameSystem.add(type);
    return systems.get(name) as S;
  }

  /** `onInitialize` runs before the system can be looked up. */
  static add(type: SystemClass) {
    if (systems.has(type.name)) {
      console.error(`System ${type.name} already exists!`);
      return;
    }
    const system = new type();
    system.onInitialize();
    systems.set(type.name, system);
    busy.add(system);
  }

  static remove(type: SystemClass) {
    const system = systems.get(type.name);
    if (!system) {
      console.error(`System ${type.name} not exists!`);
      return;
    }
    system.onDestroy();
    systems.delete(type.name);
    busy.delete(system);
  }

  /** The system has nothing to do in a frame, and is passed over from now on. */
  static spare(system: ISystem) {
    busy.delete(system);
  }

  /** A system that fails is reported, and the others still have their frame. */
  static update(seconds: number) {
    for (const system of busy) {
      try {
        system.onUpdate(seconds);
      } catch (error) {
        host.reportError(error);
      }
    }
  }

  static onLowMemory() {
    for (const system of systems.values()) system.onLowMemory();
  }

  static clear() {
    for (const system of systems.values()) system.onDestroy();
    systems.clear();
    busy.clear();
    Injector.clear();
  }
}
