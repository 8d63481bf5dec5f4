import type { MixProp } from '@/game/common/records';
import type { Tables } from '@/game/common/rows';

/* The rules of the merge game. The window plays by them, and so do the bots that tune its tables. */

export type PropRow = Tables['MixGame'];
/** By cell. */
export type Grid = (MixProp | null)[];

export const holds = (grid: Grid, propId: number) => grid.some((prop) => prop?.id === propId);
export const freeCells = (grid: Grid) => grid.flatMap((prop, index) => (prop ? [] : [index]));

export function put(grid: Grid, id: number, index: number): MixProp {
  const prop = { id, index, time: 0 };
  grid[index] = prop;
  return prop;
}

export function swap(grid: Grid, a: number, b: number) {
  [grid[a], grid[b]] = [grid[b] ?? null, grid[a] ?? null];
  for (const index of [a, b]) if (grid[index]) grid[index].index = index;
}

/** Two alike make one of the next level, in the second cell. */
export function merge(grid: Grid, from: number, to: number, next: PropRow) {
  grid[to] = Object.assign(grid[from]!, { id: next.ID, index: to });
  grid[from] = null;
}

export const isTopLevel = ({ Level, MaxLevel }: PropRow) => Level >= MaxLevel;
export const canMerge = (a: PropRow, b: PropRow) => a.ID === b.ID && !isTopLevel(a);
export const nextLevel = (rows: readonly PropRow[], { Type, Level }: PropRow) =>
  rows.find((row) => row.Type === Type && row.Level === Level + 1);

/** The taps that it takes to make one: each of the first level costs one, and two make the next. */
export const tapsFor = ({ Level }: PropRow) => 2 ** (Level - 1);
