import type { Point, Size } from '@engine/geometry';
import type { Node } from '@engine/node';
import { scheduler } from '@engine/scheduler';
import { GameSystem } from '@/framework/game-system';
import { CameraController } from '@/framework/world/camera-controller';
import { GameObject } from '@/framework/world/game-object';
import type { Cell } from '@/framework/world/pathfinding';
import { footprint } from '@/framework/world/staggered-grid';
import { EventType, RoomType } from '@/game/common/vocabulary';
import { PathfindingManager } from './pathfinding-manager';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.CLOUDS_CLOSE]: [];
    [EventType.CLOUDS_OPEN]: [room: RoomType];
  }
}

declare module '@engine/node' {
  interface Node {
    /** Draw key among siblings, see `GameMapSortingLayer`. */
    sortingLayer?: number;
  }
}

/** The clouds are closed by then, and the view may jump to the next room. */
const SWITCH_SECONDS = 1;
/** Index of the kitchen car: backgrounds and far scenery are behind it. */
const KITCHEN_CAR_INDEX = 2;
const CENTERS: Readonly<Point>[] = [
  { x: 0, y: 0 },
  { x: 2048, y: 0 },
  { x: -2048, y: 0 },
];

/** Where a node stands: a draw key for a pixel position, a footprint (or nothing) for a grid cell. */
export type Spot = number | Readonly<Size> | null | undefined;

/**
 * The three rooms side by side, one of them shown. Lists hold one entry a room, at the room's number − 1.
 * Nothing below a hidden room stops: its people go on walking and working.
 */
export abstract class GameMapBase extends GameObject {
  bgLayers: readonly Node[] = [];
  longShotLayers: readonly Node[] = [];
  /** Everything that stands on a cell. */
  entityLayers: readonly Node[] = [];
  nearShotLayers: readonly Node[] = [];
  leftVegetations: readonly (Node | null)[] = [];
  rigthVegetations: readonly (Node | null)[] = [];
  /** Everything that stands at a pixel position, whatever its room. */
  diningCarLayer!: Node;

  /** The room shown, or about to be shown. */
  currentGameMapType = RoomType.KITCHEN;
  /** Whether there is a room to be seen; if not, clouds hide the world. */
  isOpen = false;
  private switching = false;

  get pathfinder(): PathfindingManager {
    return GameSystem.get(PathfindingManager);
  }

  /** Builds the rooms. */
  abstract initialize(): Promise<void>;

  /** Shows another room behind the clouds. A switch under way, or to the room shown, is refused without a callback. */
  switch(room: RoomType, onShown?: () => void) {
    if (this.switching) {
      console.log('map switching...');
      return;
    }
    if (room === this.currentGameMapType) {
      console.log('map type is same...');
      return;
    }
    this.switching = true;
    this.isOpen = false;
    this.currentGameMapType = room;
    this.emit(EventType.CLOUDS_CLOSE);
    this.onSwitchBegin(room);
    scheduler.after(
      SWITCH_SECONDS,
      () => {
        this.switching = false;
        CameraController.getInstance()?.setCameraCenter(CENTERS[room - 1]!);
        this.showScenery(room);
        this.onSwitchEnd(room);
        this.openClouds();
        onShown?.();
      },
      this,
    );
  }

  /** Places a node of the room. A footprint blocks its cells for good. */
  addChild(room: RoomType, child: Node | null, position: Readonly<Point>, spot?: Spot, isKitchenCar = false) {
    if (!child) {
      console.warn('addChildToMap child is null...');
      return;
    }
    const layer = this.entityLayers[room - 1];
    if (!layer) {
      console.error('addChildToMap layerNode is null...');
      return;
    }
    if (typeof spot === 'number') {
      this.addAtPixel(child, position, spot, isKitchenCar);
      return;
    }
    child.position = this.pathfinder.gridToWorld(room, position.x, position.y);
    layer.add(child);
    if (spot) this.setObstacle(room, position, spot);
  }

  /** `anchor` is the lowest cell of the block. */
  setObstacle(room: RoomType, anchor: Cell, size: Readonly<Size>) {
    for (const cell of footprint(anchor, size)) this.pathfinder.addObstacle(room, cell);
  }

  protected openClouds() {
    this.isOpen = true;
    this.emit(EventType.CLOUDS_OPEN, this.currentGameMapType);
  }

  protected onSwitchBegin(_room: RoomType) {}

  /** The clouds still hide everything. */
  protected onSwitchEnd(_room: RoomType) {}

  private showScenery(room: RoomType) {
    for (const layers of [this.bgLayers, this.longShotLayers, this.nearShotLayers]) {
      for (const [index, layer] of layers.entries()) layer.active = index === room - 1;
    }
  }

  private addAtPixel(child: Node, position: Readonly<Point>, order: number, isKitchenCar: boolean) {
    child.position = position;
    if (isKitchenCar) {
      this.node.add(child, KITCHEN_CAR_INDEX);
      return;
    }
    child.sortingLayer = order;
    this.diningCarLayer.add(child);
  }
}
