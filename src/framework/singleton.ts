const instances = new Map<new () => object, object>();

/** The one instance of a class, made when it is first asked for. */
export function singleton<T extends object>(type: new () => T): T {
  let instance = instances.get(type) as T | undefined;
  if (!instance) {
    instance = new type();
    instances.set(type, instance);
  }
  return instance;
}

/** For tests: every singleton starts anew, as it would when the program is started. */
export function forgetSingletons() {
  instances.clear();
}
