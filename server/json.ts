/** Deep copy of JSON data. Several times as fast as `structuredClone`, which handles much more. */
export function copyOf<T>(value: T): T {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map(copyOf) as T;
  const copy = { ...value };
  for (const key in copy) copy[key] = copyOf(copy[key]);
  return copy;
}

/** Deep comparison of JSON data, faster than Node's `isDeepStrictEqual`. */
export function isSame(one: unknown, other: unknown): boolean {
  if (one === other) return true;
  if (typeof one !== 'object' || typeof other !== 'object' || !one || !other) return false;
  if (Array.isArray(one) !== Array.isArray(other)) return false;
  const [first, second] = [one as Record<string, unknown>, other as Record<string, unknown>];
  let keys = 0;
  for (const key in first) {
    if (!(key in second) || !isSame(first[key], second[key])) return false;
    keys++;
  }
  for (const _ in second) keys--;
  return keys === 0;
}
