import type { Point } from '@engine/geometry';
import { SystemBase } from '@/framework/system-base';
import { type Cell, Pathfinding } from '@/framework/world/pathfinding';
import { RoomType } from '@/game/common/vocabulary';

const TILE = { width: 100, height: 50 };
const ROW_HEIGHT = TILE.height / 2;
const ODD_ROW_SHIFT = TILE.width / 2;

/** The walkable grid of each room. Positions are in the room's entity layer, whose origin is the middle of the grid. */
export class PathfindingManager extends SystemBase {
  private readonly grids = new Map<RoomType, Pathfinding>();

  override onInitialize() {
    for (const room of [RoomType.KITCHEN, RoomType.BBQ, RoomType.GARDEN]) this.grids.set(room, new Pathfinding());
  }

  override onDestroy() {
    this.grids.clear();
  }

  /** Cells blocked before stay blocked. */
  setGameMapSize(room: RoomType, width: number, height: number, blocked: readonly Cell[]) {
    const grid = this.grids.get(room);
    if (!grid) return;
    grid.init(width, height);
    for (const { x, y } of blocked) grid.addObstacle({ x, y });
  }

  gridToWorld(room: RoomType, column: number, row: number): Point {
    const { width, height } = this.sizeOf(room);
    return {
      x: (column - (width - 1) / 2) * TILE.width + shiftOf(row),
      y: (row - (height - 1) / 2) * ROW_HEIGHT,
    };
  }

  worldToGrid(room: RoomType, x: number, y: number): Point {
    const { width, height } = this.sizeOf(room);
    const row = Math.round(y / ROW_HEIGHT + (height - 1) / 2);
    return { x: Math.round((x - shiftOf(row)) / TILE.width + (width - 1) / 2), y: row };
  }

  addObstacle(room: RoomType, cell: Cell) {
    this.grids.get(room)?.addObstacle(cell);
  }

  /** Whether something blocks the cell; outside the grid nothing does. */
  isOccupied(room: RoomType, cell: Cell): boolean {
    return !(this.grids.get(room)?.passable(cell) ?? true);
  }

  /** The cells from start to goal, both included; none when there is no way or the start is the goal. */
  astarSearch(room: RoomType, start: Cell, goal: Cell): Cell[] {
    return this.grids.get(room)?.aStarSearch(start, goal) ?? [];
  }

  private sizeOf(room: RoomType) {
    return this.grids.get(room) ?? { width: 0, height: 0 };
  }
}

const shiftOf = (row: number) => (row % 2 === 0 ? 0 : ODD_ROW_SHIFT);
