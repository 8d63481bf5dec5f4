/*
 * Dresses and furnishes the three rooms from what FurnitureModel holds. Each room first gets its
 * ground, that is its scenery and then its grid, kept as a promise that its furniture waits for.
 * The first build and later purchases go through one queue, and a piece is looked up in the model
 * again when its turn comes, so the latest state counts. The kitchen is finished before the clouds
 * open; the other rooms are built after that. Switching to the garden or the barbecue adds
 * requests and the stage.
 */
import { host } from '@engine/host';
import type { Node } from '@engine/node';
import { prepareSprites } from '@engine/sprite';
import type { IEventHandler } from '@/framework/event-manager';
import { CoordType, EntityType, EventType, FurnitureId, RoomType } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import type { FurnitureInfoModel } from '@/models/furniture/furniture-info-model';
import { FurnitureModel } from '@/models/furniture/furniture-model';
import { SkillModel } from '@/models/skills/skill-model';
import type { SkillRewardBubbleData } from '@/models/skills/skill-reward-bubble-data';
import { TutorialManager } from '@/services/tutorial-manager';
import { ActorManager } from '@/world/actors/actor-manager';
import { PlotBox } from '@/world/bubbles/plot-box';
import { SkillRewardHelper } from '@/world/bubbles/skill-reward-helper';
import { BuildingManager } from '@/world/buildings/building-manager';
import { EntityFactory } from '@/world/furniture/entity-factory';
import type { Furniture } from '@/world/furniture/furniture';
import { BuffComponent } from '@/world/skills/buff-component';
import { SpawnManager } from '@/world/spawn/spawn-manager';
import { GameMapBase } from './game-map-base';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.BUILDING_CHANGE_SKIN]: [id: number, level: number];
  }
}

/**
 * The level is passed on for farmland; other furniture takes its level from the model.
 */
interface Piece {
  id: FurnitureId;
  level: number;
}

/**
 * The kitchen must stay first, since initialize builds the first entry before the clouds open.
 */
const GRIDS = [
  { room: RoomType.KITCHEN, file: 'Maps/MainMap', width: 20, height: 82 },
  { room: RoomType.BBQ, file: 'Maps/BBQMap', width: 20, height: 80 },
  { room: RoomType.GARDEN, file: 'Maps/GardenMap', width: 20, height: 80 },
];

/**
 * Relies on the ids of the map pieces lying in one unbroken range, both ends included; the same
 * goes for farmland below.
 */
const isMapPiece = (id: FurnitureId) => id >= FurnitureId.DINING_CAR_MAP && id <= FurnitureId.BARBECUE_MAP;
const isFarmland = (id: FurnitureId) => id >= FurnitureId.FARMLAND_BEGIN && id <= FurnitureId.FARMLAND_END;

/** Builds the three rooms and keeps their furniture as the player owns it. */
export class GameWorldMap extends GameMapBase {
  /** Scenery and grid of the rooms; nothing stands in a room before. */
  private readonly grounds = new Map<RoomType, Promise<void>>();
  /** The last piece of furniture being built or changed. */
  private furnitureWork: Promise<void> = Promise.resolve();
  private hasStage = false;

  override listEventInterests(): IEventHandler[] {
    return [
      { eventType: EventType.FURNITURE_TO_SCENE, callback: this.onFurnitureToScene },
      { eventType: EventType.SKILL_REWARD_BUBBLES, callback: this.onSkillRewardBubbles },
      { eventType: EventType.CREATE_PLOT_BOX, callback: PlotBox.place },
      { eventType: EventType.SECRET_GARDEN_ENTER, callback: this.onGardenEnter },
    ];
  }

  /** The dining car first, which is seen once all of it is there; the other rooms follow while the player looks around. */
  async initialize() {
    const [kitchen, ...others] = GRIDS;
    this.fetchFurniture();
    await this.initGround(kitchen!);
    // A failure is reported and not passed on, so the clouds open even if part of the kitchen
    // could not be built.
    await this.initRoom(RoomType.KITCHEN).catch((error) => host.reportError(error));
    await prepareSprites(this.node);
    this.openClouds();
    // Both grounds are entered in the map before either room is built, so initRoom finds its
    // promise, and a piece bought for these rooms from now on waits for its ground.
    for (const grid of others) void this.initGround(grid);
    for (const { room } of others) this.initRoom(room).catch((error) => host.reportError(error));
    this.onSkillRewardBubbles(this.getSystem(SkillModel).getSkillRewardBubbles());
    void NetRequest.getInstance().reqGetPlotInfo(0, 0);
  }

  /** One file has all of it, which comes while the ground is drawn. */
  private fetchFurniture() {
    const [piece] = this.furnitureModel.getFurnitureByRoom(RoomType.KITCHEN);
    if (piece) void Zorv.resourceManager.loadPrefabSync(piece.resources);
  }

  protected override onSwitchBegin(room: RoomType) {
    // The garden's data is requested as the clouds begin to close, which leaves the replies the
    // length of the switch to arrive.
    if (room !== RoomType.GARDEN) return;
    void NetRequest.getInstance().reqGetGardenInfo();
    this.getSystem(BuildingManager).fetchFarmlands();
  }

  protected override onSwitchEnd(room: RoomType) {
    // Not awaited: the clouds open whether or not the server has answered.
    if (room === RoomType.BBQ) void this.enterBarbecue();
  }

  private initGround({ room, file, width, height }: (typeof GRIDS)[number]): Promise<void> {
    // A failure in the scenery is reported before the grid is loaded, so a missing picture does
    // not leave the room without its obstacles.
    const ground = this.initMapSkins(room)
      .catch((error) => host.reportError(error))
      .then(() => this.pathfinder.loadGameMap(room, file, width, height));
    this.grounds.set(room, ground);
    return ground;
  }

  /** Dresses the room as its map piece says. */
  private async initMapSkins(room: RoomType) {
    // Without a map piece the room keeps the scenery it has.
    const piece = this.furnitureModel.getMapByRoomType(room);
    if (!piece) return;
    const index = room - 1;
    await this.dress(this.bgLayers[index], piece.resources);
    await this.dress(this.longShotLayers[index], piece.longShotAsset);
    await this.dress(this.nearShotLayers[index], piece.nearShotAsset);
    this.plant(this.leftVegetations[index], piece.leftVegetation);
    this.plant(this.rigthVegetations[index], piece.rightVegetation);
  }

  private async dress(layer: Node | undefined, url: string) {
    // Loaded before the old skin is destroyed, so the layer is not bare in the meantime. An empty
    // url gives no skin and just clears the layer.
    const skin = url ? await this.instantiateSync(url) : null;
    for (const old of layer?.children ?? []) old.destroy();
    if (skin) layer?.add(skin);
  }

  private plant(vegetation: Node | null | undefined, url: string) {
    // Here an empty url leaves the picture as it is, unlike in dress.
    if (vegetation && url) this.setSpriteFrameAsync(vegetation, url);
  }

  private async initRoom(room: RoomType) {
    // The steps run one after another: ground, furniture, staff, pets, and spawning at the end.
    // Collectibles are started but not waited for.
    await this.grounds.get(room);
    await this.initBuildings(room);
    await this.getSystem(ActorManager).createStaffs(room);
    await this.getSystem(ActorManager).createPets(room);
    void this.getSystem(BuildingManager).createCollectibles(room);
    this.getSystem(SpawnManager).addSpawn(room);
    if (room === RoomType.KITCHEN) this.node.attach(BuffComponent);
  }

  private async initBuildings(room: RoomType) {
    for (const { id } of this.furnitureModel.getFurnitureByRoom(room)) {
      // Farmland is left out because createFarmlands makes it when the garden is entered. The rest
      // is built without the landing effect, which is kept for purchases.
      if (!isFarmland(id)) await this.inTurn(() => this.bringUpToDate(id, false));
    }
  }

  private onFurnitureToScene(pieces: readonly Piece[]) {
    for (const { id, level } of pieces) void this.inTurn(() => this.onPieceToScene(id, level));
  }

  private async onPieceToScene(id: FurnitureId, level: number) {
    // Asked again at its turn in the queue; a piece no longer in use by then is dropped.
    const piece = this.furnitureModel.getInUseFurnitureById(id);
    if (!piece) return;
    // Dresses the whole room again, all its layers and not just the changed one.
    if (isMapPiece(id)) await this.initMapSkins(piece.room);
    else if (isFarmland(id)) this.emit(EventType.BUILDING_CHANGE_SKIN, id, level);
    else await this.bringUpToDate(id, true);
  }

  /** One piece at a time: a piece bought while its room is being built is built once. */
  private inTurn(work: () => Promise<void>): Promise<void> {
    // The catch is part of the chain, so a failed piece does not stop those behind it. Work in the
    // queue must not wait for another inTurn call: that would stand behind it, and both would wait
    // forever.
    this.furnitureWork = this.furnitureWork.then(work).catch((error) => host.reportError(error));
    return this.furnitureWork;
  }

  /** Builds the piece in use, or gives it the look of its new level. */
  private async bringUpToDate(id: FurnitureId, isNew: boolean) {
    const piece = this.furnitureModel.getInUseFurnitureById(id);
    const ground = piece && this.grounds.get(piece.room);
    // No ground means that the building of this room has not begun. A garden piece bought while
    // the kitchen is being built ends here, and initBuildings picks it up later from the model.
    if (!piece || !ground) return;
    await ground;
    const entity = Zorv.entityManager.getEntityByTypeAndId(EntityType.FURNITURE, id) as Furniture | null;
    if (!entity) {
      const furniture = await EntityFactory.createFurniture(piece);
      if (!furniture) return;
      Zorv.entityManager.addEntity(furniture);
      this.addBuilding(piece, furniture.node);
      if (isNew) furniture.playBornEffect();
      return;
    }
    // This makes a second request for the same piece harmless. With the entity at 1 and the model
    // at 2, the code goes on to build a new node.
    if (entity.level === piece.level) return;
    entity.level = piece.level;
    const node = await EntityFactory.createFurnitureNode(piece);
    if (!node) return;
    // The new node is put in its place first and then handed to the entity, which stays the same
    // object for everybody who holds it.
    this.addBuilding(piece, node);
    entity.changeSkin(node);
  }

  private addBuilding({ id, room, coordType, coord, gridSize, zOrder }: FurnitureInfoModel, node: Node) {
    node.GameMapType = room;
    // The kind of value decides the place in addChild. A size puts the node on its cell and blocks
    // the footprint; a number puts it at a pixel position as its draw key. A stove with zOrder 3
    // at 40, 50 thus blocks no cell.
    const spot = coordType === CoordType.GRID ? gridSize : zOrder;
    this.addChild(room, node, coord, spot, id === FurnitureId.KITCHEN_CAR);
  }

  private async enterBarbecue() {
    await NetRequest.getInstance().reqEnterBBQV3();
    if (this.hasStage) return;
    // Set before the stage is made, so that coming back while that is still going on does not
    // start a second one. The request above is sent on each visit.
    this.hasStage = true;
    await this.getSystem(BuildingManager).createPerformStage();
  }

  /** The lands are made as they stand when the player first comes. */
  private onGardenEnter() {
    // The garden counts as current from the beginning of a switch, not only once it is shown.
    if (this.currentGameMapType !== RoomType.GARDEN) return;
    void this.getSystem(BuildingManager).createFarmlands();
    TutorialManager.getInstance().onGardenTutorialStart();
  }

  private onSkillRewardBubbles(bubbles: readonly SkillRewardBubbleData[]) {
    // Serves the bubbles already in the model at the start as well as those that come later by
    // event.
    for (const bubble of bubbles) void SkillRewardHelper.createDropItem(bubble);
  }

  private get furnitureModel(): FurnitureModel {
    return Zorv.modelManager.getModel(FurnitureModel)!;
  }
}
