import type { Point } from '@engine/geometry';
import { PriorityQueue } from './priority-queue';
import { TiledUtility } from './tiled-utility';

/** A column and a row. Odd rows are shifted right by half a cell. */
export type Cell = Readonly<Point>;

type Step = readonly [columns: number, rows: number];

// Steps in the order in which they are tried, which decides between equally good paths.
const ODD_ROW_STEPS: readonly Step[] = [
  [1, -1],
  [1, 1],
  [0, 1],
  [0, -1],
  [0, 2],
  [1, 0],
  [0, -2],
  [-1, 0],
];
const EVEN_ROW_STEPS: readonly Step[] = [
  [0, -1],
  [0, 1],
  [-1, 1],
  [-1, -1],
  [0, 2],
  [1, 0],
  [0, -2],
  [-1, 0],
];
const STEP_COSTS = ODD_ROW_STEPS.map(([, rows]) => (Math.abs(rows) === 2 ? Math.SQRT2 : 1));

// Closed cells around the grid stand in for bounds tests: no step leads further out than this.
const MARGIN_COLUMNS = 1;
const MARGIN_ROWS = 2;

/** Most walks are between the same few places. */
const WAYS_KEPT = 1000;

/**
 * A* on a staggered grid. The estimate may exceed the true way, so a path is natural rather than always the shortest; the
 * same question always gets the same answer, which is kept until an obstacle comes or goes. Searching reuses its tables: only
 * the returned list is new.
 */
export class Pathfinding {
  private columns = 0;
  private rows = 0;
  private readonly obstacles = new Set<number>();

  // One entry for each cell of the grid with its margin.
  private stride = 0;
  private cells: Cell[] = [];
  private free = new Uint8Array(0);
  private cost = new Float64Array(0);
  private cameFrom = new Int32Array(0);
  /** The search that gave `cost` and `cameFrom` their values. */
  private reachedIn = new Uint32Array(0);
  /** 1 once the neighbours have heard of the present cost. */
  private expanded = new Uint8Array(0);
  private oddSteps: number[] = [];
  private evenSteps: number[] = [];

  private readonly openList = new PriorityQueue();
  private searches = 0;
  /** By start and goal. */
  private readonly ways = new Map<number, readonly Cell[]>();

  get width(): number {
    return this.columns;
  }

  get height(): number {
    return this.rows;
  }

  /** Obstacles already recorded stay. */
  init(width: number, height: number): void {
    this.columns = width;
    this.rows = height;
    this.ways.clear();
    this.stride = width + 2 * MARGIN_COLUMNS;
    const size = this.stride * (height + 2 * MARGIN_ROWS);
    this.cells = Array.from({ length: size }, (_, index) => ({
      x: (index % this.stride) - MARGIN_COLUMNS,
      y: Math.floor(index / this.stride) - MARGIN_ROWS,
    }));
    this.free = Uint8Array.from(this.cells, (cell) => Number(this.inBounds(cell) && this.passable(cell)));
    this.cost = new Float64Array(size);
    this.cameFrom = new Int32Array(size);
    this.reachedIn = new Uint32Array(size);
    this.expanded = new Uint8Array(size);
    this.oddSteps = ODD_ROW_STEPS.map(([columns, rows]) => rows * this.stride + columns);
    this.evenSteps = EVEN_ROW_STEPS.map(([columns, rows]) => rows * this.stride + columns);
  }

  /** A cell outside the grid is ignored. */
  addObstacle(cell: Cell): void {
    if (!this.inBounds(cell)) return;
    this.obstacles.add(TiledUtility.coordToId(cell.x, cell.y));
    this.free[this.indexOf(cell)] = 0;
    this.ways.clear();
  }

  /** Whether nothing blocks the cell; a cell outside the grid is not blocked. */
  passable(cell: Cell): boolean {
    return !this.obstacles.has(TiledUtility.coordToId(cell.x, cell.y));
  }

  inBounds({ x, y }: Cell): boolean {
    return x >= 0 && x < this.columns && y >= 0 && y < this.rows;
  }

  neighbors({ x, y }: Cell): Cell[] {
    const steps = y % 2 === 0 ? EVEN_ROW_STEPS : ODD_ROW_STEPS;
    return steps
      .map(([columns, rows]) => ({ x: x + columns, y: y + rows }))
      .filter((cell) => this.inBounds(cell) && this.passable(cell));
  }

  heuristic(a: Cell, b: Cell): number {
    return Math.max(Math.abs(b.x - a.x), Math.abs(b.y - a.y));
  }

  /**
   * The cells from start to goal, both included; empty when there is no way or the start is the goal. The start may be
   * blocked or just outside the grid.
   */
  aStarSearch(start: Cell, goal: Cell): Cell[] {
    if (!this.isWithinMargin(start) || !this.inBounds(goal)) return [];
    const from = this.indexOf(start);
    const to = this.indexOf(goal);
    if (from === to || !this.free[to]) return [];
    const key = from * this.cells.length + to;
    let way = this.ways.get(key);
    if (!way) {
      if (this.ways.size === WAYS_KEPT) this.ways.clear();
      way = this.search(from, to) ? this.reconstructPath(from, to) : [];
      this.ways.set(key, way);
    }
    return [...way];
  }

  /** Forgets the obstacles. */
  clear(): void {
    this.obstacles.clear();
    this.openList.clear();
    this.init(this.columns, this.rows);
  }

  private search(start: number, goal: number): boolean {
    const { cells, free, cost, cameFrom, reachedIn, expanded, openList } = this;
    const search = ++this.searches;
    const { x: goalX, y: goalY } = cells[goal]!;

    openList.clear();
    openList.enqueue(start, 0);
    cost[start] = 0;
    cameFrom[start] = start;
    reachedIn[start] = search;
    expanded[start] = 0;

    while (openList.size > 0) {
      const current = openList.dequeue();
      if (current === goal) return true;
      // A cell that became cheaper is queued again; what is left of its older entries has nothing to tell.
      if (expanded[current]) continue;
      expanded[current] = 1;

      const steps = cells[current]!.y % 2 === 0 ? this.evenSteps : this.oddSteps;
      const costSoFar = cost[current]!;
      for (let i = 0; i < steps.length; i++) {
        const next = current + steps[i]!;
        if (!free[next]) continue;
        const newCost = costSoFar + STEP_COSTS[i]!;
        if (reachedIn[next] === search && newCost >= cost[next]!) continue;
        cost[next] = newCost;
        cameFrom[next] = current;
        reachedIn[next] = search;
        expanded[next] = 0;
        const { x, y } = cells[next]!;
        openList.enqueue(next, newCost + Math.max(Math.abs(goalX - x), Math.abs(goalY - y)));
      }
    }
    return false;
  }

  private reconstructPath(start: number, goal: number): Cell[] {
    const path = [this.cells[goal]!];
    for (let at = goal; at !== start; ) {
      at = this.cameFrom[at]!;
      path.push(this.cells[at]!);
    }
    return path.reverse();
  }

  private indexOf({ x, y }: Cell): number {
    return (y + MARGIN_ROWS) * this.stride + x + MARGIN_COLUMNS;
  }

  private isWithinMargin({ x, y }: Cell): boolean {
    return (
      x >= -MARGIN_COLUMNS && x < this.columns + MARGIN_COLUMNS && y >= -MARGIN_ROWS && y < this.rows + MARGIN_ROWS
    );
  }
}
