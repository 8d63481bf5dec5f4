/** Marks a getter that is computed once, until `forget` is called. Records look up their configuration rows with it. */
export function kept(_prototype: object, name: string, accessor: PropertyDescriptor) {
  const compute = accessor.get!;
  accessor.get = function (this: object) {
    const value = compute.call(this);
    // A member of the record's own hides the getter from now on.
    Object.defineProperty(this, name, { value, configurable: true });
    return value;
  };
}

/** The named getters compute anew. */
export function forget<Owner extends object>(owner: Owner, ...names: (keyof Owner & string)[]) {
  for (const name of names) Reflect.deleteProperty(owner, name);
}
