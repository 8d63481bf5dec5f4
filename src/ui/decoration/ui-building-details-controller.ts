/*
 * Holds what the window for one furniture level shows, and carries out its two buttons. Opening
 * copies the row into bound fields, adding what is worked out from ownership and from the level in
 * use. Each field set here feeds a binding in the window, and some bindings read further fields,
 * so the order of assignments matters. Buying or using ends in an event carrying one piece, after
 * which all windows close.
 */
import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import type { Piece } from '@/game/common/records';
import type { FurnitureLevelRow } from '@/game/common/rows';
import { EventType, FurnitureGetPlace } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { BagModel } from '@/models/bag/bag-model';
import { FurnitureModel } from '@/models/furniture/furniture-model';
import { showMoreOf } from '@/services/show-more-of';
import { compareWorth, furniturePrice, isSoldHere, Ownership, ownershipOf, worthInUse } from './furniture-offer';
import { seekFurniture } from './seek-furniture';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.PURCHASE_OF_FURNITURE]: [pieces: Piece[]];
    [EventType.USE_BUILDING]: [pieces: Piece[]];
  }
}

export type Attribute = FurnitureLevelRow['AddAttri'][number];

/**
 * The window binds this number straight to its StateCtrl, so the order of the members has to match
 * the pages there.
 */
export enum DetailsState {
  LOCKED,
  ON_SALE,
  IN_USE,
  OWNED,
  /** Comes from an event. */
  ELSEWHERE,
}

/** One level of a piece of furniture, to be bought or put in use. */
export class UIBuildingDetailsController extends UIViewModel {
  buildingId = 0;
  level = 0;
  /** Keys of texts. */
  buildingName = '';
  description = '';
  iconName = '';
  costItemId = 0;
  quality = 1;
  state = DetailsState.LOCKED;
  price = 0;
  unlockLv = 0;
  attriList: readonly Attribute[] = [];
  /** What the level in use has in place of its first attribute; 0 without one, or when this is the one. */
  formerValue = 0;
  /** See `compareWorth`. */
  worth = 0;
  formerWorth = 0;
  envAttriList: readonly Attribute[] = [];
  jumpPaths = '';
  getPlace: FurnitureGetPlace = FurnitureGetPlace.RES;

  override init() {
    this.watch(Zorv.modelManager.getModel(BagModel));
  }

  override listNotificationInterests() {
    return [
      { eventType: 'buy', handler: this.onBtnBuyClicked },
      { eventType: 'use', handler: this.onBtnUseClicked },
    ];
  }

  override onShow(level: FurnitureLevelRow) {
    this.buildingId = level.ClassId;
    this.level = level.Level;
    this.buildingName = level.Name;
    this.description = level.Illustrate;
    this.iconName = level.Icon;
    this.costItemId = level.Resource;
    this.quality = level.Quality;
    this.state = stateOf(level);
    this.price = furniturePrice(level);
    this.unlockLv = level.Unlockrank;
    this.formerValue = this.state === DetailsState.IN_USE ? 0 : worthInUse(level.ClassId);
    Object.assign(this, compareWorth(level));
    // The window's showEnvironment is bound to this field but also reads formerValue, worth and
    // formerWorth, so those three are set first. The slice keeps at most one entry, and an empty
    // list stays empty.
    this.envAttriList = Zorv.modelManager.getModel(FurnitureModel)!.additionsOf(level).slice(0, 1);
    this.attriList = level.AddAttri.slice(1);
    // Set before getPlace, because the binding on getPlace reads both.
    this.jumpPaths = level.Jump;
    this.getPlace = level.GetPlace;
  }

  /** The window compares the price with what the player has. */
  @bridgeable(BagModel, 'items')
  protected onBridgeableItems() {
    const { price } = this;
    // The value stays the same; assigning it is what makes the price binding run again once the
    // bag's items have changed.
    this.price = price;
  }

  private onBtnBuyClicked() {
    // The way to get the piece is checked before the money: anything but RES leads elsewhere and
    // costs nothing here.
    if (this.getPlace !== FurnitureGetPlace.RES) {
      seekFurniture(this.jumpPaths, [{ id: this.buildingId, level: this.level }]);
    } else if (Utils.checkItemEnough(this.costItemId, this.price)) {
      this.send(EventType.PURCHASE_OF_FURNITURE);
    } else {
      showMoreOf(this.costItemId);
    }
  }

  private onBtnUseClicked() {
    this.send(EventType.USE_BUILDING);
  }

  /** The player sees the room while the piece gets there. */
  private send(event: EventType.PURCHASE_OF_FURNITURE | EventType.USE_BUILDING) {
    // Both events carry the piece as unlocked and in use, so a purchase also asks for the piece to
    // be placed.
    this.emit(event, [{ id: this.buildingId, level: this.level, unlock: true, inUse: true }]);
    Zorv.uiManager.closeAll();
  }
}

const owned: Partial<Record<Ownership, DetailsState>> = {
  [Ownership.LOCKED]: DetailsState.LOCKED,
  [Ownership.IN_USE]: DetailsState.IN_USE,
  [Ownership.OWNED]: DetailsState.OWNED,
};

function stateOf(level: FurnitureLevelRow) {
  // LOCKED is 0, so this has to be ?? and not ||: with || a locked level would fall through to
  // ON_SALE or ELSEWHERE.
  return owned[ownershipOf(level)] ?? (isSoldHere(level) ? DetailsState.ON_SALE : DetailsState.ELSEWHERE);
}
