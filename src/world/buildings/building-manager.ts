/*
 * Builds farmland, collectibles and the stage from their prefabs and keeps them in one list. The
 * path is the same for each: createBuilding instantiates the prefab and lets the component take
 * what it needs from its data, then addBuilding lists it, shows or hides it and puts it on the
 * map. Events add further collectibles or switch the room whose buildings are drawn. Creation is
 * asynchronous, so a building can be found by id only after its prefab has come.
 */
import type { Point } from '@engine/geometry';
import { Picture } from '@engine/picture';
import type { ClassOf } from '@/framework/class-of';
import type { IEventHandler } from '@/framework/event-manager';
import { ObserverSystemBase } from '@/framework/observer-system-base';
import { CoordType, EventType, type FurnitureId, RoomType } from '@/game/common/vocabulary';
import type { CollectibleData } from '@/models/collectibles/collectible-data';
import { CollectibleModel } from '@/models/collectibles/collectible-model';
import { FurnitureModel } from '@/models/furniture/furniture-model';
import { SecretGardenModel } from '@/models/garden/planting/secret-garden-model';
import { Farmland, FLOWER } from '@/world/garden/farmland';
import { CameraUtility } from '@/world/map/camera-utility';
import { GameMapManager } from '@/world/map/game-map-manager';
import { PerformStage } from '@/world/stage/perform-stage';
import type { Building } from './building';
import { Collectible } from './collectible';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.COLLECTIBLE_CREATE]: [collectible: CollectibleData];
  }
}

const FARMLAND = 'garden_unit_bundle://Building/Farmland';
/** One of each file. */
const FARMLAND_PICTURES = [
  'garden_unit_bundle://Textures/Soil/soil_1',
  'garden_unit_bundle://Textures/Flowers/sprouts',
];
const STAGE = { url: 'bbq_unit_bundle://Building/PerformStage', cell: { x: 9, y: 61 }, order: -1 };

/** Creates the buildings, shows those of the room on the screen, and finds them for others. Nothing is ever pulled down. */
export class BuildingManager extends ObserverSystemBase {
  private readonly buildings: Building[] = [];
  /**
   * Read when a building is added, not when its creation starts: if the room changes while a
   * prefab loads, the building is still shown or hidden by the new room.
   */
  private currentRoom = RoomType.KITCHEN;
  private farmlands: Promise<void> | null = null;

  override listEventInterests(): IEventHandler[] {
    return [
      { eventType: EventType.CLOUDS_OPEN, callback: this.onCloudsOpen },
      { eventType: EventType.COLLECTIBLE_CREATE, callback: this.onCollectibleCreate },
      { eventType: EventType.FURNITURE_TO_SCENE, callback: this.onFurnitureToScene },
    ];
  }

  /** All that lands are made of comes while the server says what grows there: beds never look empty before. */
  fetchFarmlands() {
    for (const url of [FARMLAND, FLOWER]) void Zorv.resourceManager.loadPrefabSync(url);
    for (const url of FARMLAND_PICTURES) void Zorv.resourceManager.loadSync(url, Picture);
  }

  /** The lands of the garden, once. */
  createFarmlands(): Promise<void> {
    // The promise is kept at once, before any land is finished, so a second call meanwhile waits
    // for the same lands instead of making them twice.
    this.farmlands ??= this.buildFarmlands();
    return this.farmlands;
  }

  /** The room's collectibles, one after another. */
  async createCollectibles(room: RoomType) {
    for (const data of this.getSystem(CollectibleModel).getCollectibles(room)) {
      if (this.mayStand(data)) await this.createCollectible(data);
    }
  }

  async createPerformStage() {
    const stage = await this.createBuilding(PerformStage, undefined, STAGE.url);
    if (stage) this.addBuilding(stage, CoordType.GRID, STAGE.cell, STAGE.order);
  }

  getBuilding(id: number): Building | undefined {
    return this.buildings.find((building) => building.id === id);
  }

  isBuildingExists(id: number): boolean {
    return this.getBuilding(id) !== undefined;
  }

  /** A building that is set up but not yet placed. */
  async createBuilding<B extends Building>(type: ClassOf<B>, data: unknown, url: string): Promise<B | null> {
    const node = await Zorv.resourceManager.instantiateSync(url);
    const building = node?.get(type as abstract new () => B) ?? null;
    // Has to run before addBuilding, which relies on the gameMapType set here. A missing prefab or
    // component gives null, and the callers here then add nothing.
    building?.oInitalize(data);
    return building;
  }

  /** Places the building in its room: on a cell, which it does not block, or at a pixel position. */
  addBuilding(building: Building, coordType: CoordType, position: Readonly<Point>, order = 0) {
    this.buildings.push(building);
    this.showInOwnRoom(building);
    building.node.sortingLayer = order;
    // The sortingLayer takes the order in both cases, but the map gets it only for pixel
    // positions. The stage, on a cell with order -1, has sortingLayer -1 and a spot of null.
    const spot = coordType === CoordType.GRID ? null : order;
    this.getSystem(GameMapManager).addChild(building.gameMapType, building.node, position, spot);
  }

  private async buildFarmlands() {
    for (const land of this.getSystem(SecretGardenModel).getFarmlands()) {
      const farmland = await this.createBuilding(Farmland, land, FARMLAND);
      const { CoordType, ZOrder } = land.baseCfg!;
      if (farmland) this.addBuilding(farmland, CoordType, land.getPosition(), ZOrder);
    }
  }

  private async createCollectible(data: CollectibleData): Promise<Collectible | null> {
    const { BaseAssets, CoordType, ZOrder } = data.baseCfg;
    const collectible = await this.createBuilding(Collectible, data, BaseAssets);
    if (collectible) this.addBuilding(collectible, CoordType, data.getPosition(), ZOrder);
    return collectible;
  }

  /** Some collectibles need a piece of furniture that they belong to. */
  private mayStand({ isActive, baseCfg: { OpenFurnit } }: CollectibleData): boolean {
    const furniture = Zorv.modelManager.getModel(FurnitureModel)!;
    // OpenFurnit 0 asks for no furniture; any other value is the id of a piece that must have been
    // purchased.
    return isActive && (OpenFurnit === 0 || furniture.isPurchased(OpenFurnit, 1));
  }

  /**
   * Only the drawing is switched: buildings of other rooms stay in the list, so they are found by
   * id while unseen.
   */
  private onCloudsOpen(room: RoomType) {
    this.currentRoom = room;
    for (const building of this.buildings) this.showInOwnRoom(building);
  }

  private async onCollectibleCreate(data: CollectibleData) {
    // Of the ways a collectible comes up, only this one plays the born animation and turns the
    // camera to it; the others put it up quietly.
    const collectible = this.mayStand(data) ? await this.createCollectible(data) : null;
    if (!collectible) return;
    collectible.playBornAnimation();
    CameraUtility.to(collectible.node, data.baseCfg.Scen, true);
  }

  private async onFurnitureToScene(pieces: readonly { id: FurnitureId }[]) {
    for (const { id } of pieces) {
      for (const data of this.getSystem(CollectibleModel).getCollectiblesByBuildingId(id)) {
        // The collectible may already stand when its furniture comes, so its id is looked up
        // first. Awaiting each creation lets the next lookup see it: if two pieces name the same
        // collectible, it is made once.
        if (data.isActive && !this.isBuildingExists(Collectible.buildingId(data.id)))
          await this.createCollectible(data);
      }
    }
  }

  private showInOwnRoom(building: Building) {
    building.renderer.active = building.gameMapType === this.currentRoom;
  }
}
