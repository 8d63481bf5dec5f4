import type { SystemClass } from './game-system';

const classes = new Map<string, SystemClass>();

/** Which systems are created at the start of the game, and in which order. */
export class Injector {
  /** Names of the injectable classes, in the order of their creation. */
  static readonly injectableSet = new Set<string>();

  static add(type: SystemClass) {
    classes.set(type.name, type);
    Injector.injectableSet.add(type.name);
  }

  /**
   * Sets the order, which is also the one in which the systems hear the server: first these classes as listed, then
   * whatever else is injectable. Call it before `GameSystem.initialize`.
   */
  static arrange(order: readonly SystemClass[]) {
    const others = [...Injector.injectableSet].map(Injector.classOf).filter((type) => !order.includes(type));
    Injector.clear();
    for (const type of [...order, ...others]) Injector.add(type);
  }

  static classOf(name: string): SystemClass {
    return classes.get(name)!;
  }

  static clear() {
    Injector.injectableSet.clear();
  }
}

/** Marks a system that is created at the start of the game instead of at its first use. */
export function Injectable(type: SystemClass) {
  Injector.add(type);
}
