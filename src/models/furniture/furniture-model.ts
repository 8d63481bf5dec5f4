import { BaseModel } from '@/framework/base-model';
import { Configs } from '@/game/common/configs';
import { player } from '@/game/common/player';
import type { Envelope, Piece } from '@/game/common/records';
import type { FurnitureLevelRow, FurnitureRow } from '@/game/common/rows';
import { EventType, FurnitureId, ItemId, NetHttpApi, RoomType } from '@/game/common/vocabulary';
import { checkTargetUnlock } from '@/game/items/bag-checks';
import type { ReplyHandlers } from '@/game/net/api';
import { type Additions, additionsOf, environmentOf, worthOf } from './environment';
import { FurnitureInfoModel } from './furniture-info-model';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.FURNITURE_TO_SCENE]: [pieces: Piece[]];
  }
}

const UPGRADABLE = 1;

const mapPieces: Partial<Record<RoomType, FurnitureId>> = {
  [RoomType.KITCHEN]: FurnitureId.DINING_CAR_MAP,
  [RoomType.BBQ]: FurnitureId.BARBECUE_MAP,
  [RoomType.GARDEN]: FurnitureId.GARDEN_MAP,
};

/** The garden shows these from the start, locked until they are bought. */
const gardenPieces = [
  ...range(FurnitureId.FARMLAND_BEGIN, FurnitureId.FARMLAND_END),
  ...range(FurnitureId.VASE_BEGIN, FurnitureId.VASE_END),
  FurnitureId.WISHING_BOTTLE,
  FurnitureId.GROWING_ROOM,
  FurnitureId.GARDEN_HOUSE,
];

/** A purchase is offered for the first of these that buys anything. */
const currencies = [ItemId.COIN, ItemId.GEM, ItemId.GARDEN_CURRENCY];

/** Every piece of furniture the player owns, one record for each level ever bought. */
export class FurnitureModel extends BaseModel {
  furnitureList: FurnitureInfoModel[] = [];

  getFurnitureById(id: number, level: number) {
    return this.furnitureList.find((piece) => piece.id === id && piece.level === level) ?? null;
  }

  isPurchased(id: number, level: number) {
    return this.getFurnitureById(id, level) !== null;
  }

  getInUseFurnitureById(id: number) {
    return this.furnitureList.find((piece) => piece.id === id && piece.inUse) ?? null;
  }

  /** What a level adds for this player. */
  additionsOf(level: FurnitureLevelRow) {
    const owned = this.furnitureList.filter(({ id }) => id === level.ClassId).flatMap((piece) => levelOf(piece) ?? []);
    return additionsOf(level, owned);
  }

  /** What the level in use adds. */
  additionsInUse(id: number): Additions {
    const piece = this.getInUseFurnitureById(id);
    return piece ? this.additionsOfPiece(piece) : [];
  }

  /** What a piece adds to the environment score of the restaurant as it stands, when its level has these attributes. */
  worthInYard(id: number, attributes: Additions) {
    const pieces = this.furnitureList.filter((piece) => piece.inUse && piece.id !== id);
    const others = pieces.map((piece) => this.additionsOfPiece(piece));
    return environmentOf([...others, attributes]) - environmentOf(others);
  }

  inUse(id: number, level: number) {
    return this.getInUseFurnitureById(id)?.level === level;
  }

  /** What stands in the room; its map piece is not among it. */
  getFurnitureByRoom(room: RoomType) {
    return this.furnitureList.filter((piece) => piece.inUse && piece.room === room && piece.id !== mapPieces[room]);
  }

  /** The piece that is the look of the room itself. */
  getMapByRoomType(room: RoomType) {
    const id = mapPieces[room];
    return id ? this.getInUseFurnitureById(id) : null;
  }

  /** The cheapest level on sale that improves the room, by default the one on the screen; for coins if there is any. */
  findCheapestFurnitureId(room = player.room()): [piece: FurnitureRow, level: number] | [null, -1] {
    const offers = this.offersOf(room);
    for (const currency of currencies) {
      const [first, ...others] = offers.filter(({ row }) => row.Resource === currency);
      if (!first) continue;
      const cheapest = others.reduce((best, offer) => (offer.row.Cost < best.row.Cost ? offer : best), first);
      return [cheapest.piece, cheapest.row.Level];
    }
    return [null, -1];
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: ({ data }) => {
      this.update(data.furniture.furnitureList);
      this.addGardenPieces();
    },
  };

  override onNetworkResponse(path: string, reply: Envelope) {
    if (path in this.replies) return super.onNetworkResponse(path, reply);
    this.update(reply.furnitureInfo);
    this.update(reply.furnitureList);
    this.update(reply.rewardChangeInfo?.furnitureList);
  }

  private update(updates: Piece | Piece[] | null | undefined) {
    if (!updates) return;
    const entries = [updates].flat();
    for (const entry of entries) this.put(entry);
    const placed = entries.filter(({ inUse }) => inUse);
    if (placed.length) Zorv.eventManager.emit(EventType.FURNITURE_TO_SCENE, placed);
  }

  private put({ id, level, inUse, unlock }: Piece) {
    let piece = this.getFurnitureById(id, level);
    if (!piece) {
      this.removeLockedPiece(id);
      piece = new FurnitureInfoModel(id);
      this.furnitureList.push(piece);
    }
    piece.inUse = inUse;
    piece.unlock = unlock;
    piece.setLevel(level);
  }

  private addGardenPieces() {
    const missing = gardenPieces.filter((id) => !this.furnitureList.some((piece) => piece.id === id));
    for (const id of missing) this.put({ id, level: 0, inUse: true, unlock: false });
  }

  /** The locked building gives way to the first level that is bought. */
  private removeLockedPiece(id: number) {
    this.furnitureList = this.furnitureList.filter((piece) => piece.id !== id || piece.unlock || piece.level > 0);
  }

  private additionsOfPiece(piece: FurnitureInfoModel): Additions {
    const level = levelOf(piece);
    return level ? this.additionsOf(level) : piece.attriList;
  }

  private offersOf(room: RoomType): { piece: FurnitureRow; row: FurnitureLevelRow }[] {
    const pieces = Configs.list('Furniture', 'CanUpgrade', UPGRADABLE).filter(
      (piece) => piece.Room === room && checkTargetUnlock(piece.Unlockcondition),
    );
    return pieces.flatMap((piece) => {
      const worth = worthOf(this.additionsInUse(piece.ID));
      return Configs.list('FurnitureLevel', 'ClassId', piece.ID)
        .filter((row) => row.Cost > 0 && checkTargetUnlock(row.Unlockrank) && !this.isPurchased(piece.ID, row.Level))
        .filter((row) => worthOf(row.AddAttri) > worth)
        .map((row) => ({ piece, row }));
    });
  }
}

const levelOf = ({ id, level }: FurnitureInfoModel) => Configs.get('FurnitureLevel', level, id);

function range(first: number, last: number) {
  return Array.from({ length: last - first + 1 }, (_, index) => first + index);
}
