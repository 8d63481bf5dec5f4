import { seededRandom } from '@engine/testing';

/** Chance that is the same in every run of the tool. */
export function seeded(seed: number) {
  const random = seededRandom(seed);
  /** A whole number, both ends included. */
  const between = (low: number, high: number) => low + Math.floor(random() * (high - low + 1));
  const pick = <T>(list: readonly T[]) => list[between(0, list.length - 1)]!;
  const shuffle = <T>(list: readonly T[]) => {
    const left = [...list];
    return list.map(() => left.splice(between(0, left.length - 1), 1)[0]!);
  };
  return { random, between, pick, shuffle };
}

export type Chance = ReturnType<typeof seeded>;

export const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);
export const mean = (numbers: readonly number[]) => sum(numbers) / numbers.length;
/** The value that this share of the numbers stays below. */
export const share = (numbers: readonly number[], part: number) =>
  [...numbers].sort((a, b) => a - b)[Math.floor(part * (numbers.length - 1))]!;
