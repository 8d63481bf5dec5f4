/** The next one, or the one before. After the last comes the first. */
export function neighbour<T>(list: readonly T[], one: T, step: 1 | -1): T | undefined {
  return list.at((list.indexOf(one) + step) % list.length);
}
