const values = new WeakMap<object, Map<string, unknown>>();

/** Marks a getter that is computed once, until `forget` is called. Records look up their configuration rows with it. */
export function kept(_prototype: object, name: string, accessor: PropertyDescriptor) {
  const compute = accessor.get!;
  accessor.get = function (this: object) {
    const own = values.get(this) ?? new Map<string, unknown>();
    values.set(this, own);
    if (!own.has(name)) own.set(name, compute.call(this));
    return own.get(name);
  };
}

/** The named getters compute anew. */
export function forget<Owner extends object>(owner: Owner, ...names: (keyof Owner & string)[]) {
  for (const name of names) values.get(owner)?.delete(name);
}
