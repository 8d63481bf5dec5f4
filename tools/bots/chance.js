import { seededRandom } from '@engine/testing';

/** Chance that is the same in every run of the tool. */
export function seeded(seed) {
  const random = seededRandom(seed);
  /** A whole number, both ends included. */
  const between = (low, high) => low + Math.floor(random() * (high - low + 1));
  const pick = (list) => list[between(0, list.length - 1)];
  const shuffle = (list) => {
    const left = [...list];
    return list.map(() => left.splice(between(0, left.length - 1), 1)[0]);
  };
  return { random, between, pick, shuffle };
}

export const sum = (numbers) => numbers.reduce((total, number) => total + number, 0);
export const mean = (numbers) => sum(numbers) / numbers.length;
/** The value that this share of the numbers stays below. */
export const share = (numbers, part) => [...numbers].sort((a, b) => a - b)[Math.floor(part * (numbers.length - 1))];
