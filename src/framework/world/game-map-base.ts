import { JsonFile } from '@engine/assets';
import type { Point, Size } from '@engine/geometry';
import type { Node } from '@engine/node';
import { BubbleManager } from './bubble-manager';
import { GameObject } from './game-object';
import { type Cell, Pathfinding } from './pathfinding';
import { footprint } from './staggered-grid';

declare module '@engine/node' {
  interface Node {
    /** Drawing order among the nodes placed by position. */
    zOrder?: number;
  }
}

/** A drawing order for a node placed by position; the footprint, if any, of one placed on a cell. */
export type MapSpot = number | Readonly<Size> | undefined;

/** A room on a staggered grid: places nodes on it, knows what blocks the way, and owns the bubbles. */
export class GameMapBase extends GameObject {
  bubleLayer!: Node;
  /** Holds what stands on cells. */
  mapLayer!: Node;
  /** Holds what stands at a position and has a drawing order. */
  diningCarLayer!: Node;
  bgLayer!: Node;
  longShotLayer!: Node;
  nearShotLayer!: Node;

  readonly pathfinder = new Pathfinding();
  readonly bubbleManager = new BubbleManager();
  private contentSize: Size | undefined;
  private cellSize: Size = { width: 100, height: 50 };

  get mapContentSize(): Size {
    this.contentSize ??= { width: this.mapLayer.width, height: this.mapLayer.height };
    return this.contentSize;
  }

  async initialize(): Promise<void> {}

  onShow(): void {}

  onHide(): void {}

  /** `direct`: a child of the map itself, at the index that `spot` gives. */
  addEntity(node: Node, position: Readonly<Point>, spot: MapSpot, direct = false): void {
    if (typeof spot !== 'number') {
      node.position = this.toPosition(position);
      this.mapLayer.add(node);
      if (spot) this.setWall(position.x, position.y, spot.width, spot.height);
      return;
    }
    node.position = position;
    if (direct) {
      this.node.add(node, spot);
      return;
    }
    node.zOrder = spot;
    this.diningCarLayer.add(node);
  }

  aStarSearch(from: Cell, to: Cell): Cell[] {
    return this.pathfinder.aStarSearch(from, to);
  }

  toPosition({ x, y }: Cell): Point {
    const { width, height } = this.cellSize;
    const content = this.mapContentSize;
    const shift = y % 2 === 0 ? 0 : width / 2;
    return {
      x: x * width + shift - content.width / 2 + width / 2,
      y: (y * height) / 2 - content.height / 2 + height / 2,
    };
  }

  toGridPosition(x: number, y: number): Point {
    const { width, height } = this.cellSize;
    const content = this.mapContentSize;
    const row = Math.floor((2 * (y + content.height / 2)) / height);
    const column = Math.floor((x + content.width / 2) / width - (row % 2) / 2);
    return { x: column, y: row };
  }

  /** Sizes are in cells, cell sizes in world units. */
  async loadMap(path: string, width: number, height: number, cellWidth: number, cellHeight: number): Promise<void> {
    this.cellSize = { width: cellWidth, height: cellHeight };
    this.pathfinder.init(width, height);
    await this.loadObstacles(path);
    await this.bubbleManager.init(this.bubleLayer);
  }

  setWall(x: number, y: number, width: number, height: number): void {
    for (const cell of footprint({ x, y }, { width, height })) this.pathfinder.addObstacle(cell);
  }

  override onDestroy(): void {
    super.onDestroy();
    this.bubbleManager.destroy();
  }

  private async loadObstacles(path: string): Promise<void> {
    try {
      const file = await Zorv.resourceManager.loadSync(Zorv.AssetUtility.resourcesUrl(path), JsonFile);
      for (const cell of (file?.data ?? []) as Cell[]) this.pathfinder.addObstacle(cell);
    } catch (error) {
      console.error(error);
    }
  }
}
