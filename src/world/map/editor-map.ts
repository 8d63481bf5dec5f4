/*
 * On enabling, goes through the grid column by column, asks PathfindingManager about each cell and
 * adds a copy of the matching prefab. Room, size and both prefabs must be set and the grid loaded
 * by then, as nothing is redrawn afterwards.
 */
import { Component } from '@engine/component';
import type { Point, Size } from '@engine/geometry';
import type { Prefab } from '@engine/prefab';
import { Label } from '@engine/text';
import { GameSystem } from '@/framework/game-system';
import { cellAt, cellCenter } from '@/framework/world/staggered-grid';
import { RoomType } from '@/game/common/vocabulary';
import { PathfindingManager } from './pathfinding-manager';

/**
 * For development scenes: a tile for each cell of a room, to check obstacle files and footprints by eye. Not in use:
 * there is no such scene.
 */
export class EditorMap extends Component {
  tileEmpty!: Prefab;
  tileOccupy!: Prefab;
  /**
   * Also handed to the pathfinder as the size of the grid; left at zero, no tile is made.
   */
  mapSize: Size = { width: 0, height: 0 };
  /**
   * Must match the cells of PathfindingManager, or tiles stand beside the places they describe.
   */
  tiledSize: Size = { width: 100, height: 50 };
  roomType = RoomType.KITCHEN;

  override onEnable() {
    const { width, height } = this.mapSize;
    for (let x = 0; x < width; x++) {
      for (let y = 0; y < height; y++) this.addTile({ x, y });
    }
  }

  loadGameMap(file: string) {
    const { width, height } = this.mapSize;
    return GameSystem.get(PathfindingManager).loadGameMap(this.roomType, file, width, height);
  }

  gridToWorld(cell: Readonly<Point>) {
    return cellCenter(cell, this.mapSize, this.tiledSize);
  }

  worldToGrid(point: Readonly<Point>) {
    return cellAt(point, this.mapSize, this.tiledSize);
  }

  private addTile(cell: Point) {
    const isOccupied = GameSystem.get(PathfindingManager).isOccupied(this.roomType, cell);
    const tile = (isOccupied ? this.tileOccupy : this.tileEmpty).instantiate();
    // Cell 4, 7 reads "4,7"; both prefabs need a Label somewhere inside.
    tile.search(Label)!.text = `${cell.x},${cell.y}`;
    tile.position = this.gridToWorld(cell);
    this.node.add(tile);
  }
}
