// Walking paths against the `pathfinding` package on one grid: npx vitest bench --run tools/pathfinding.bench.ts
import { seededRandom } from '@engine/testing';
// @ts-expect-error: the package has no types
import { AStarFinder, DiagonalMovement, Grid } from 'pathfinding';
import { bench, describe } from 'vitest';
import { type Cell, Pathfinding } from '@/framework/world/pathfinding';

const [width, height] = [20, 82];
const random = seededRandom(1);
const anyCell = (): Cell => ({ x: Math.floor(random() * width), y: Math.floor(random() * height) });

const room = new Pathfinding();
room.init(width, height);
const otherRoom = new Grid(width, height);
for (let blocked = 0; blocked < 300; ) {
  const cell = anyCell();
  if (!room.passable(cell)) continue;
  room.addObstacle(cell);
  otherRoom.setWalkableAt(cell.x, cell.y, false);
  blocked++;
}

const searches: [Cell, Cell][] = [];
while (searches.length < 40) {
  const [start, goal] = [anyCell(), anyCell()];
  if (Math.abs(goal.y - start.y) > 30 && room.aStarSearch(start, goal).length > 0) searches.push([start, goal]);
}

describe('40 searches across a room with 300 obstacles', () => {
  bench('Pathfinding', () => {
    for (const [start, goal] of searches) room.aStarSearch(start, goal);
  });

  const finder = new AStarFinder({ diagonalMovement: DiagonalMovement.Always });
  bench('the package', () => {
    // A search marks its grid, so each needs a fresh one.
    for (const [start, goal] of searches) finder.findPath(start.x, start.y, goal.x, goal.y, otherRoom.clone());
  });

  bench('the package, copying the grid only', () => {
    for (const _ of searches) otherRoom.clone();
  });
});
