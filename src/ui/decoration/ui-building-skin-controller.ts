import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import type { Piece } from '@/game/common/records';
import type { FurnitureLevelRow, FurnitureThemeRow } from '@/game/common/rows';
import { EventType, ItemId } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { BagModel } from '@/models/bag/bag-model';
import { FurnitureModel } from '@/models/furniture/furniture-model';
import { showMoreOf } from '@/services/show-more-of';
import { isWithinReach, priceToPay } from './furniture-offer';
import { seekFurniture } from './seek-furniture';

export enum SkinState {
  LOCKED,
  ON_SALE,
  OWNED,
}

enum Choice {
  SOME,
  NONE,
}

export interface SkinLevel {
  /** 2 in a set that is owned. Otherwise 1 if the restaurant has reached the level, else 0; in a locked set the opposite. */
  state: number;
  level: FurnitureLevelRow;
}

/** Where the sum for each currency is shown, in the order in which missing currencies are reported. */
const sums = [
  [ItemId.COIN, 'totalPrice'],
  [ItemId.GEM, 'totalGemPrice'],
  [ItemId.GARDEN_CURRENCY, 'totalGardenCurrencyPrice'],
] as const;

/** A set of furniture: what is ticked is bought, or put in use, together. */
export class UIBuildingSkinController extends UIViewModel {
  /** Key of a text. */
  skinName = '';
  unlockLv = 0;
  jumpPaths = '';
  state = SkinState.LOCKED;
  buildingLvList: readonly SkinLevel[] = [];
  canBuyState = Choice.NONE;
  totalPrice = 0;
  totalGemPrice = 0;
  totalGardenCurrencyPrice = 0;
  /** Selected pieces by furniture id: each can be placed only once. */
  private readonly selection = new Map<number, Piece>();

  override init() {
    this.watch(Zorv.modelManager.getModel(BagModel));
  }

  override listNotificationInterests() {
    return [
      { eventType: 'select', handler: this.onBtnSelectClicked },
      { eventType: 'all_select', handler: this.onBtnAllSelectClicked },
      { eventType: 'buy', handler: this.onBtnBuyClicked },
      { eventType: 'use', handler: this.onBtnUseClicked },
    ];
  }

  override onShow(theme: FurnitureThemeRow) {
    this.clearSelection();
    this.skinName = theme.Name;
    this.unlockLv = theme.LockLevel;
    this.jumpPaths = theme.Jump;
    this.listLevels(theme);
  }

  /** What is missing; the whole set while it is locked or when nothing is missing. */
  private listLevels({ ID, LockLevel }: FurnitureThemeRow) {
    const furniture = Zorv.modelManager.getModel(FurnitureModel)!;
    const levels = Configs.list('FurnitureLevel', 'Skin', ID);
    const missing = levels.filter(({ ClassId, Level }) => !furniture.isPurchased(ClassId, Level));
    if (!Utils.checkTargetUnlock(LockLevel)) {
      this.state = SkinState.LOCKED;
      this.buildingLvList = levels.map((level) => ({ level, state: isWithinReach(level) ? 0 : 1 }));
    } else if (missing.length) {
      this.state = SkinState.ON_SALE;
      this.buildingLvList = missing.map((level) => ({ level, state: isWithinReach(level) ? 1 : 0 }));
    } else {
      this.state = SkinState.OWNED;
      this.buildingLvList = levels.map((level) => ({ level, state: 2 }));
    }
  }

  // Ticking. A level that the restaurant has not reached counts for nothing.

  private onBtnSelectClicked(isTicked: boolean, index: number) {
    const level = this.buildingLvList[index]?.level;
    if (!level || !isWithinReach(level)) return;
    if (isTicked) this.select(level);
    else this.unselect(level);
  }

  private onBtnAllSelectClicked(isTicked: boolean) {
    this.clearSelection();
    if (!isTicked) return;
    for (const { level } of this.buildingLvList) if (isWithinReach(level)) this.select(level);
  }

  private select(level: FurnitureLevelRow) {
    this.selection.set(level.ClassId, { id: level.ClassId, level: level.Level, unlock: true, inUse: true });
    this.addToSum(level.Resource, priceToPay(level));
    this.canBuyState = Choice.SOME;
  }

  private unselect(level: FurnitureLevelRow) {
    this.selection.delete(level.ClassId);
    this.addToSum(level.Resource, -priceToPay(level));
    this.canBuyState = this.selection.size ? Choice.SOME : Choice.NONE;
  }

  private clearSelection() {
    this.selection.clear();
    for (const [, sum] of sums) this[sum] = 0;
    this.canBuyState = Choice.NONE;
  }

  private addToSum(currency: ItemId, price: number) {
    const [, sum] = sums.find(([item]) => item === currency) ?? [];
    if (sum) this[sum] = Math.max(0, this[sum] + price);
  }

  /** The window compares the sums with what the player has. */
  @bridgeable(BagModel, 'items')
  protected onBridgeableItems() {
    for (const [, sum] of sums) {
      const price = this[sum];
      this[sum] = price;
    }
  }

  // What becomes of the ticked ones

  private onBtnBuyClicked() {
    if (!this.selection.size) return;
    if (this.jumpPaths) {
      seekFurniture(this.jumpPaths, [...this.selection.values()]);
      return;
    }
    const costs = sums.filter(([, sum]) => this[sum] > 0);
    const short = costs.find(([item, sum]) => !Utils.checkItemEnough(item, this[sum]));
    if (short) showMoreOf(short[0]);
    else if (costs.length) this.send(EventType.PURCHASE_OF_FURNITURE);
  }

  private onBtnUseClicked() {
    if (this.selection.size) this.send(EventType.USE_BUILDING);
  }

  /** The player sees the room while the pieces get there. */
  private send(event: EventType.PURCHASE_OF_FURNITURE | EventType.USE_BUILDING) {
    this.emit(event, [...this.selection.values()]);
    Zorv.uiManager.closeAll();
  }
}
