/*
 * Turns an id and an item type into the texts, icon, count and frame that the details window
 * shows. `onShow` picks a lookup by type, copies its result into the bound fields and, for
 * flowers, adds a price. The buttons and the slider of the window come back as notifications,
 * which change `curNums` or end the visit by confirming or selling.
 */
import { GameSystem } from '@/framework/game-system';
import { playClick } from '@/framework/ui/play-click';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import { EventType, ItemId, ItemType } from '@/game/common/vocabulary';
import { frameQuality } from '@/game/items/frame-quality';
import { Utils } from '@/game/items/utils';
import { StatType } from '@/models/skills/stat-type';
import { StatManager } from '@/world/stats/stat-manager';

/**
 * Adds the event to the shared argument types, so that `emit` in `sell` is checked to pass one
 * number.
 */
declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.SELL_FLOWER]: [count: number];
  }
}

/**
 * The order matters: the values 0, 1 and 2 go through `typeIdx` to `TypeCtrl` as page numbers.
 */
export enum DetailsType {
  /** The player may choose the item. */
  CONFIRM,
  INFORMATION,
  SALE,
}

/** What the window shows of a thing. Texts are keys. */
interface Details {
  name: string;
  description: string;
  icon: string;
  /**
   * -1 (`UNCOUNTED`) makes the window hide the count; 0 is a real count and is shown.
   */
  nums: number;
  /**
   * Page of `QualityCtrl`, already converted from the quality in the config row.
   */
  quality: number;
}

/** The count of these shows elsewhere, or there is none. */
const UNCOUNTED = -1;
const uncounted: readonly number[] = [ItemId.STAMINA, ItemId.MIX_GAME_STAMINA];

/**
 * Qualities 1 to 4 become pages 0 to 3; anything lower stays at 0 and anything higher at 3, so 6
 * gives 3.
 */
const plainFrame = (quality: number) => Math.max(0, Math.min(3, quality - 1));
const specialFrame = (quality: number) => 3 + frameQuality(quality);

/**
 * Null means that the config has no such row; `onShow` then shows blanks.
 */
type Lookup = (id: number, level: number) => Details | null;

const findItem: Lookup = (id) => {
  const row = Configs.get('Item', id);
  const nums = uncounted.includes(id) ? UNCOUNTED : Utils.getItemNums(id);
  return row && { name: row.Name, description: row.Text, icon: row.Icon, nums, quality: plainFrame(row.Quality) };
};

/**
 * Types without an entry are allowed: `onShow` treats them like a missing row.
 */
const lookups: Partial<Record<ItemType, Lookup>> = {
  [ItemType.ITEM]: findItem,
  [ItemType.FLOWER_SEED]: findItem,
  [ItemType.FLOWER]: findItem,
  [ItemType.COLLECTION]: findItem,
  [ItemType.SKIN]: (id) => {
    const row = Configs.get('EmployeeSkin', id);
    return row && thing(row.Name, row.Text, row.SkinIcon, specialFrame(row.Quality));
  },
  [ItemType.STAFF]: (id) => {
    const row = Configs.get('Staff', id);
    return row && thing(row.Name, row.Illustrate, row.Icon, specialFrame(row.ShowQuality));
  },
  [ItemType.DINER]: (id) => {
    const row = Configs.get('Customer', id);
    return row && thing(row.Name, row.Desc, row.Icon, 3);
  },
  [ItemType.PET_SKIN]: (id) => {
    const row = Configs.get('PetSkin', id);
    return row && thing(row.Name, row.Text, row.SkinIcon, plainFrame(row.Quality));
  },
  [ItemType.MIX_GAME_MATERIAL]: (id) => {
    const row = Configs.get('MixGame', id);
    return row && thing(row.Name, row.Text, row.Icon, 0);
  },
  [ItemType.COOKBOOK]: (id) => {
    const row = Configs.get('Cookbook', id);
    return row && thing(row.Name, row.Illustrate, row.Pic, plainFrame(row.Rank));
  },
  // The only lookup that reads `level`, as each level of a piece has its own row; callers that
  // give none get level 1.
  [ItemType.FURNITURE]: (id, level) => {
    const row = Configs.get('FurnitureLevel', level, id);
    return row && thing(row.Name, row.Illustrate, row.Icon, 0);
  },
};

/**
 * For things whose number owned is not shown: the count is `UNCOUNTED`.
 */
function thing(name: string, description: string, icon: string, quality: number): Details {
  return { name, description, icon, nums: UNCOUNTED, quality };
}

/** Explains one thing; flowers can also be sold here. */
export class UIItemDetailsController extends UIViewModel {
  name = '';
  description = '';
  nums = 0;
  icon = '';
  quality = 0;
  typeIdx = -1;
  /** Price of one flower. */
  price = 0;
  /** How many the player wants to sell. */
  curNums = 0;
  private onConfirm: (() => void) | undefined;

  override listNotificationInterests() {
    return [
      { eventType: 'confirm', handler: this.confirm },
      { eventType: 'btn_sub', handler: () => this.choose(this.curNums - 1) },
      { eventType: 'btn_add', handler: () => this.choose(this.curNums + 1) },
      { eventType: 'btn_slider', handler: this.choose },
      { eventType: 'btn_Sell', handler: this.sell },
    ];
  }

  override onShow(id: number, type: ItemType, onConfirm?: () => void, level = 1, isSale = false) {
    this.onConfirm = onConfirm;
    // A sale wins over a callback, and a callback over plain information, so a sale with a
    // callback still gets the sale page.
    this.typeIdx = isSale ? DetailsType.SALE : onConfirm ? DetailsType.CONFIRM : DetailsType.INFORMATION;
    // Every lookup result, and the blank one, holds all five fields, so nothing of a thing shown
    // before remains in them.
    Object.assign(this, lookups[type]?.(id, level) ?? thing('', '', '', 0));
    if (type === ItemType.FLOWER) this.setPrice(id);
  }

  private setPrice(id: number) {
    const flower = Configs.get('GardenV2Flower', 'FlowerRipe', id);
    if (!flower) return;
    const stats = GameSystem.get(StatManager);
    // Must be set before `curNums`: the total in the window is bound to `curNums` alone and reads
    // the price from here. Fractions are rounded up, so 10.2 becomes 11.
    this.price = Math.ceil(stats.getStatValue(StatType.FlowerSalePrice, flower.FlowerSale));
    this.curNums = 1;
  }

  /**
   * Also does for a window without a callback: it then just closes.
   */
  private confirm() {
    playClick();
    this.onConfirm?.();
    this.closeUI();
  }

  /**
   * The buttons pass one more or one less without checking, so the limits are kept here: with 5
   * owned, 6 becomes 5 and 0 becomes 1.
   */
  private choose(count: number) {
    this.curNums = Math.max(1, Math.min(this.nums, count));
  }

  /**
   * Takes nothing from the bag itself. The event carries the count but not the flower, so whoever
   * listens has to know which one is meant.
   */
  private sell() {
    this.emit(EventType.SELL_FLOWER, this.curNums);
    this.closeUI();
  }
}
