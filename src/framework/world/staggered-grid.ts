import type { Point, Size } from '@engine/geometry';
import type { Cell } from './pathfinding';

/**
 * The cells under a building: `width` cells up to the right and `height` cells up to the left of `anchor`, its lowest cell.
 */
export function footprint(anchor: Cell, { width, height }: Readonly<Size>): Point[] {
  const cells: Point[] = [];
  for (let i = 0; i < width; i++) {
    const first = { x: anchor.x + halfSteps(i, isOdd(anchor.y)), y: anchor.y + i };
    for (let j = 0; j < height; j++) cells.push({ x: first.x - halfSteps(j, !isOdd(first.y)), y: first.y + j });
  }
  return cells;
}

const isOdd = (row: number) => row % 2 !== 0;

/** Columns passed in that many diagonal steps, which take turns in changing the column. */
const halfSteps = (steps: number, firstChanges: boolean) =>
  firstChanges ? Math.ceil(steps / 2) : Math.floor(steps / 2);
