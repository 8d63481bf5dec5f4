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

/** Where a cell's middle lies, seen from the middle of the grid. Odd rows are half a tile further to the right. */
export function cellCenter(cell: Cell, grid: Readonly<Size>, tile: Readonly<Size>): Point {
  return {
    x: (cell.x - (grid.width - 1) / 2) * tile.width + rowShift(cell.y, tile),
    y: (cell.y - (grid.height - 1) / 2) * (tile.height / 2),
  };
}

/** The cell whose middle is nearest. */
export function cellAt({ x, y }: Readonly<Point>, grid: Readonly<Size>, tile: Readonly<Size>): Point {
  const row = Math.round(y / (tile.height / 2) + (grid.height - 1) / 2);
  return { x: Math.round((x - rowShift(row, tile)) / tile.width + (grid.width - 1) / 2), y: row };
}

const rowShift = (row: number, tile: Readonly<Size>) => (isOdd(row) ? tile.width / 2 : 0);

const isOdd = (row: number) => row % 2 !== 0;

/** Columns passed in that many diagonal steps, which take turns in changing the column. */
const halfSteps = (steps: number, firstChanges: boolean) =>
  firstChanges ? Math.ceil(steps / 2) : Math.floor(steps / 2);
