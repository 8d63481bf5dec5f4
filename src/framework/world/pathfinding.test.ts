/*
 * Pins down the exact paths of the search, the order of the queue and the numbering of cells.
 * Fixed cases state the neighbour order and the edge cases outright, and random rooms then compare
 * `aStarSearch` with `plainSearch`. Both searches share `neighbors` or its step tables, the
 * estimate and the queue, so the comparison tests the index tables and the kept ways, while the
 * fixed cases guard the shared parts.
 */
import { describe, expect, test } from 'vitest';
import { type Cell, Pathfinding } from './pathfinding';
import { PriorityQueue } from './priority-queue';
import { TiledUtility } from './tiled-utility';

function grid(width: number, height: number, obstacles: Cell[] = []): Pathfinding {
  const pathfinding = new Pathfinding();
  pathfinding.init(width, height);
  for (const cell of obstacles) pathfinding.addObstacle(cell);
  return pathfinding;
}

const cell = (x: number, y: number): Cell => ({ x, y });
const text = (path: readonly Cell[]) => path.map(({ x, y }) => `${x},${y}`).join(' ');

/** The search in its plainest form: tables by cell id, and every entry of the open list expanded. */
function plainSearch(map: Pathfinding, start: Cell, goal: Cell): Cell[] {
  const id = ({ x, y }: Cell) => TiledUtility.coordToId(x, y);
  const open = new PriorityQueue();
  const cameFrom = new Map([[id(start), start]]);
  const cost = new Map([[id(start), 0]]);
  open.enqueue(id(start), 0);
  while (open.size > 0) {
    const current = TiledUtility.idToCoord(open.dequeue());
    if (id(current) === id(goal)) break;
    for (const next of map.neighbors(current)) {
      // Must agree with the step costs of the class: 5,10 to 5,12 costs about 1.41 in one step,
      // but 2 by way of 5,11.
      const newCost = cost.get(id(current))! + (Math.abs(next.y - current.y) === 2 ? Math.SQRT2 : 1);
      // Equal cost does not replace the earlier way, so the first one found wins, as in the class.
      if (newCost >= (cost.get(id(next)) ?? Number.POSITIVE_INFINITY)) continue;
      cost.set(id(next), newCost);
      cameFrom.set(id(next), current);
      open.enqueue(id(next), newCost + map.heuristic(next, goal));
    }
  }
  const path: Cell[] = [];
  // Walks back from the goal. The loop never runs when the goal was not reached or is the start,
  // which leaves the path empty.
  for (let at = goal; cameFrom.has(id(goal)) && id(at) !== id(start); at = cameFrom.get(id(at))!) path.unshift(at);
  return path.length > 0 ? [start, ...path] : [];
}

describe('Pathfinding', () => {
  test('neighbours come in the order that decides between equal paths', () => {
    const map = grid(20, 82);
    // Row 10 is even, so its diagonal steps lead to columns 5 and 4; from the odd row 11 they lead
    // to 6 and 5.
    expect(text(map.neighbors(cell(5, 10)))).toBe('5,9 5,11 4,11 4,9 5,12 6,10 5,8 4,10');
    expect(text(map.neighbors(cell(5, 11)))).toBe('6,10 6,12 5,12 5,10 5,13 6,11 5,9 4,11');
    expect(text(map.neighbors(cell(0, 0)))).toBe('0,1 0,2 1,0');
  });

  test.each([
    ['two rows up in one step', [], cell(5, 10), cell(5, 12), '5,10 5,12'],
    ['start is the goal', [], cell(5, 10), cell(5, 10), ''],
    ['blocked goal', [cell(5, 12)], cell(5, 10), cell(5, 12), ''],
    ['goal outside the grid', [], cell(5, 10), cell(5, 82), ''],
    ['blocked start', [cell(5, 10)], cell(5, 10), cell(5, 12), '5,10 5,12'],
    ['start just outside the grid', [], cell(-1, 4), cell(1, 4), '-1,4 0,4 1,4'],
  ])('%s', (_, obstacles, start, goal, path) => {
    expect(text(grid(20, 82, obstacles).aStarSearch(start, goal))).toBe(path);
  });

  test('a wall of two rows is passed through its gap only', () => {
    // Indices 0 to 19 fill row 40 and 20 to 39 fill row 41. One row would not hold, since a step
    // from row 39 to 41 jumps over it.
    const wall = Array.from({ length: 40 }, (_, i) => cell(i % 20, 40 + Math.floor(i / 20)));
    const gap = (c: Cell) => c.x === 7;
    const path = grid(
      20,
      82,
      wall.filter((c) => !gap(c)),
    ).aStarSearch(cell(15, 30), cell(15, 50));
    expect(path.filter(({ y }) => y === 40 || y === 41).every(gap)).toBe(true);
    expect(path.at(-1)).toEqual(cell(15, 50));
    expect(grid(20, 82, wall).aStarSearch(cell(15, 30), cell(15, 50))).toEqual([]);
  });

  test('gives the very paths of the plain search, on random rooms', () => {
    let seed = 7;
    const random = (below: number) => {
      // A fixed seed gives the same rooms on every run. The product stays below 2^53, so the
      // arithmetic is exact.
      seed = (seed * 48271) % 2147483647;
      return seed % below;
    };
    const anyCell = () => cell(random(20), random(82));
    for (let room = 0; room < 10; room++) {
      // From 100 up to 460 draws among 1640 cells; a cell drawn twice is one obstacle.
      const map = grid(20, 82, Array.from({ length: 100 + 40 * room }, anyCell));
      for (let i = 0; i < 12; i++) {
        const [start, goal] = [anyCell(), anyCell()];
        // One map answers twelve questions in a row, so values left in its tables by an earlier
        // search would show up here.
        expect(text(map.aStarSearch(start, goal))).toBe(text(plainSearch(map, start, goal)));
      }
    }
  });

  test('obstacles outlive a new size, but not clear', () => {
    // With 80 rows the last is 79, so the obstacle at row 80 is ignored and does not appear when
    // the grid grows.
    const map = grid(20, 80, [cell(3, 3), cell(3, 80)]);
    map.init(20, 82);
    expect([map.passable(cell(3, 3)), map.passable(cell(3, 80))]).toEqual([false, true]);
    expect(map.aStarSearch(cell(3, 1), cell(3, 3))).toEqual([]);
    map.clear();
    expect(text(map.aStarSearch(cell(3, 1), cell(3, 3)))).toBe('3,1 3,3');
  });
});

test('the queue gives the least first, and refuses when empty', () => {
  const queue = new PriorityQueue();
  // 601 is prime and does not divide 7919, so the 600 priorities all differ. That many entries
  // also make the queue grow twice from its first 256 places.
  const priorities = Array.from({ length: 600 }, (_, i) => (i * 7919) % 601);
  for (const [item, priority] of priorities.entries()) queue.enqueue(item, priority);
  const order = priorities.map(() => priorities[queue.dequeue()]);
  expect(order).toEqual([...priorities].sort((a, b) => a - b));
  expect(() => queue.dequeue()).toThrow('Queue is empty');
});

test('cells and their numbers', () => {
  expect(TiledUtility.coordToId(3, 7)).toBe(3_000_007);
  // The highest row that fits: one more would be read as column 20, row 0.
  expect(TiledUtility.idToCoord(19_999_999)).toEqual(cell(19, 999_999));
});
