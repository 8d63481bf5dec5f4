import { game } from '@engine/game';
import type { Point } from '@engine/geometry';
import { host } from '@engine/host';
import type { Node } from '@engine/node';
import { SystemBase } from '@/framework/system-base';
import { CameraController } from '@/framework/world/camera-controller';
import type { Cell } from '@/framework/world/pathfinding';
import { player } from '@/game/common/player';
import { CoordType, RoomType } from '@/game/common/vocabulary';
import { GameMapBase, type Spot } from './game-map-base';
import { PathfindingManager } from './pathfinding-manager';

/** The way to the world map for everybody else. */
export class GameMapManager extends SystemBase {
  private found: GameMapBase | undefined;

  override onInitialize() {
    super.onInitialize();
    player.room = () => this.gameMapType;
  }

  get gameMapType(): RoomType {
    return this.map?.currentGameMapType ?? RoomType.KITCHEN;
  }

  /** False while clouds hide the world. */
  get isOpen(): boolean {
    return this.map?.isOpen ?? false;
  }

  /** Begins to build the rooms. */
  setup() {
    this.map?.initialize().catch((error) => host.reportError(error));
  }

  /** See `GameMapBase.switch`. */
  switch(room: RoomType, onShown?: () => void) {
    this.map?.switch(room, onShown);
  }

  resetCamera() {
    CameraController.getInstance()?.reset();
  }

  isCurrentMap(room: RoomType): boolean {
    return room === this.gameMapType;
  }

  convertDiningCarToWorldSpace(position: Readonly<Point>): Point {
    return this.map?.diningCarLayer?.toWorld(position) ?? { x: 0, y: 0 };
  }

  /** Position of a cell in the room's entity layer. */
  gridToWorld(room: RoomType, cell: Cell): Point {
    return this.getSystem(PathfindingManager).gridToWorld(room, cell.x, cell.y);
  }

  convertWorldPosition(room: RoomType, coordType: CoordType, position: Readonly<Point>): Point {
    const layer = this.map?.entityLayers[room - 1];
    if (coordType !== CoordType.GRID || !layer) return this.convertDiningCarToWorldSpace(position);
    return layer.toWorld(this.gridToWorld(room, position));
  }

  /** Places a node of the room; `NONE` is the room shown. */
  addChild(room: RoomType, child: Node | null, position: Readonly<Point>, spot?: Spot, isKitchenCar = false) {
    this.map?.addChild(room || this.gameMapType, child, position, spot, isKitchenCar);
  }

  /** An effect that a buff has put into the dining car. */
  getEffectNodeByName(name: string): Node | null {
    return this.map?.entityLayers[RoomType.KITCHEN - 1]?.find(name) ?? null;
  }

  /** Looked up anew until the game's scene is there. */
  private get map(): GameMapBase | undefined {
    if (!this.found?.alive) this.found = game.scene.find('Canvas/GameMapLayer')?.get(GameMapBase);
    return this.found;
  }
}
