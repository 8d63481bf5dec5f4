/*
 * Turns the data of a furniture piece into something that can stand in the world: it instantiates
 * the prefab, marks the node with room and layer, picks the class by id range and constructs the
 * entity. createFurniture goes the whole way; createFurnitureNode stops at the node, which an
 * existing entity can then take over through changeSkin. Neither adds its result to the scene or
 * to the entity manager, so that is left to the caller.
 */
import type { Point } from '@engine/geometry';
import type { Node } from '@engine/node';
import { FurnitureId } from '@/game/common/vocabulary';
import type { FurnitureInfoModel } from '@/models/furniture/furniture-info-model';
import { CourtOrder } from '@/world/garden/court-order';
import { Farmland2 } from '@/world/garden/farmland2';
import { GardenHouse } from '@/world/garden/garden-house';
import { GrowingRoom } from '@/world/garden/growing-room';
import { Vase } from '@/world/garden/vase';
import { Warehouse } from '@/world/garden/warehouse';
import { WishingBottle } from '@/world/garden/wishing-bottle';
import { Workbench } from '@/world/garden/workbench';
import { PetBox } from '@/world/pets/pet-box';
import { Stage } from '@/world/stage/stage';
import { BarbecueTable } from './barbecue-table';
import { BBQMainTable } from './bbq-main-table';
import { DailySale } from './daily-sale';
import { DiningTable } from './dining-table';
import { Furniture } from './furniture';
import { GameConsole } from './game-console';
import { KitchenCar } from './kitchen-car';
import { MainStove } from './main-stove';
import { Parcel } from './parcel';
import { TipJar } from './tip-jar';
import { WishPool } from './wish-pool';
import { Workspace } from './workspace';

/** Tables also take their seat and work points. */
export type FurnitureClass = new (
  node: Node,
  id: FurnitureId,
  bornPoint: Readonly<Point>,
  level: number,
  seatPoints: readonly Point[],
  workPoints: readonly Point[],
) => Furniture;

/** First and last id, and the class of the pieces from one to the other. Everything else is plain furniture. */
const CLASSES: readonly [first: FurnitureId, last: FurnitureId, type: FurnitureClass][] = [
  [FurnitureId.KITCHEN_CAR, FurnitureId.KITCHEN_CAR, KitchenCar],
  [FurnitureId.DINING_TABLE_BEGIN, FurnitureId.DINING_TABLE_END, DiningTable],
  [FurnitureId.MAIN_STOVE, FurnitureId.MAIN_STOVE, MainStove],
  [FurnitureId.TIP_JAR, FurnitureId.TIP_JAR, TipJar],
  [FurnitureId.WISH_POOL, FurnitureId.WISH_POOL, WishPool],
  [FurnitureId.GAME_CONSOLE, FurnitureId.GAME_CONSOLE, GameConsole],
  [FurnitureId.STAGE, FurnitureId.STAGE, Stage],
  [FurnitureId.BBQ_MAIN_TABLE, FurnitureId.BBQ_MAIN_TABLE, BBQMainTable],
  [FurnitureId.BARBECUE_TABLE_BEGIN, FurnitureId.BARBECUE_TABLE_END, BarbecueTable],
  [FurnitureId.WORKSPACE, FurnitureId.WORKSPACE, Workspace],
  [FurnitureId.PARCEL, FurnitureId.PARCEL, Parcel],
  [FurnitureId.PET_BOX, FurnitureId.PET_BOX, PetBox],
  [FurnitureId.DAILY_SALE, FurnitureId.DAILY_SALE, DailySale],
  [FurnitureId.WAREHOUSE, FurnitureId.WAREHOUSE, Warehouse],
  [FurnitureId.WORKBENCH, FurnitureId.WORKBENCH, Workbench],
  [FurnitureId.FARMLAND_BEGIN, FurnitureId.FARMLAND_END, Farmland2],
  [FurnitureId.WISHING_BOTTLE, FurnitureId.WISHING_BOTTLE, WishingBottle],
  [FurnitureId.GROWING_ROOM, FurnitureId.GROWING_ROOM, GrowingRoom],
  [FurnitureId.VASE_BEGIN, FurnitureId.VASE_END, Vase],
  [FurnitureId.GARDEN_HOUSE, FurnitureId.GARDEN_HOUSE, GardenHouse],
  [FurnitureId.COURT_ORDER, FurnitureId.COURT_ORDER, CourtOrder],
];

export const EntityFactory = {
  /** Null when there is no such piece or its prefab does not load. */
  async createFurniture(piece: FurnitureInfoModel | null): Promise<Furniture | null> {
    // A null piece short-circuits here, so no prefab is requested for it.
    const node = piece && (await instantiate(piece));
    if (!piece || !node) return null;
    const { id, coord, level, seatPoints, workPoints } = piece;
    // Both ends belong to a range and the first match wins, so the ranges must not overlap. The id
    // DINING_TABLE_BEGIN, for example, fails the kitchen car's row, passes both comparisons in the
    // next one and yields DiningTable. An id that no row covers gives undefined and falls back to
    // Furniture.
    const type = CLASSES.find(([first, last]) => id >= first && id <= last)?.[2] ?? Furniture;
    // Furniture itself declares only the first four parameters; JavaScript ignores the two extra
    // arguments.
    return new type(node, id, coord, level, seatPoints, workPoints);
  },

  /** The bare node, for a piece that changes its level. */
  async createFurnitureNode(piece: FurnitureInfoModel | null): Promise<Node | null> {
    // A prefab that does not load also ends in null, but without the message below.
    if (piece) return instantiate(piece);
    console.log('furniture is null');
    return null;
  },
};

async function instantiate(piece: FurnitureInfoModel): Promise<Node | null> {
  const node = await Zorv.resourceManager.instantiateSync(piece.resources);
  if (!node) return null;
  // Set before an entity gets the node: KitchenCar compares this room with that of an order, and
  // DiningTable looks up its table with it.
  node.GameMapType = piece.room;
  node.sortingLayer = piece.zOrder;
  return node;
}
