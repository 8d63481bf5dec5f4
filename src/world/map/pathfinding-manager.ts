import { JsonFile } from '@engine/assets';
import type { Point } from '@engine/geometry';
import { SystemBase } from '@/framework/system-base';
import { type Cell, Pathfinding } from '@/framework/world/pathfinding';
import { cellAt, cellCenter } from '@/framework/world/staggered-grid';
import { RoomType } from '@/game/common/vocabulary';

const TILE = { width: 100, height: 50 };

/** The walkable grid of each room. Positions are in the room's entity layer, whose origin is the middle of the grid. */
export class PathfindingManager extends SystemBase {
  private readonly grids = new Map<RoomType, Pathfinding>();

  override onInitialize() {
    for (const room of [RoomType.KITCHEN, RoomType.BBQ, RoomType.GARDEN]) this.grids.set(room, new Pathfinding());
  }

  override onDestroy() {
    this.grids.clear();
  }

  /** Sizes the room's grid and blocks the cells listed in a file of the bundle "resources". */
  async loadGameMap(room: RoomType, file: string, width: number, height: number) {
    try {
      const blocked = await Zorv.resourceManager.loadSync(`resources://${file}`, JsonFile);
      this.setGameMapSize(room, width, height, (blocked?.data ?? []) as Cell[]);
    } catch (error) {
      console.error(error);
    }
  }

  /** Cells blocked before stay blocked. */
  setGameMapSize(room: RoomType, width: number, height: number, blocked: readonly Cell[]) {
    const grid = this.grids.get(room);
    if (!grid) return;
    grid.init(width, height);
    for (const { x, y } of blocked) grid.addObstacle({ x, y });
  }

  gridToWorld(room: RoomType, column: number, row: number): Point {
    return cellCenter({ x: column, y: row }, this.sizeOf(room), TILE);
  }

  worldToGrid(room: RoomType, x: number, y: number): Point {
    return cellAt({ x, y }, this.sizeOf(room), TILE);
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
