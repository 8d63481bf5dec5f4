import type { Point } from '@engine/geometry';
import { Configs } from '@/game/common/configs';
import type { Land } from '@/game/common/records';
import { checkFurnitureUnlock2 } from '@/game/items/bag-checks';
import { forget, kept } from '@/models/kept';
import { SoilblockData } from './soilblock-data';

const LOCKED = 0;
const UNLOCKED = 1;

/** A land of the garden. It is opened by buying its building, or ahead of that for gems. */
export class FarmlandData {
  level = 0;
  /** 0 locked, 1 unlocked. */
  status = LOCKED;
  readonly soilblocks = new Map<number, SoilblockData>();

  constructor(
    readonly id: number,
    /** The furniture id of its building. */
    readonly buildingId: number,
    entry: Land,
  ) {
    this.update(entry);
  }

  @kept get baseCfg() {
    return Configs.get('Furniture', this.buildingId);
  }

  /** A locked land looks as at level 0. */
  @kept get levelCfg() {
    return Configs.get('FurnitureLevel', this.isUnlock() ? this.level : 0, this.buildingId);
  }

  @kept get unlockCfg() {
    return Configs.get('GardenV2UnlockLand', this.id);
  }

  getSoilblocks() {
    return [...this.soilblocks.values()];
  }

  getSoilblockById(plotId: number) {
    return this.soilblocks.get(plotId);
  }

  /** Whether it is unlocked and has an empty plot. */
  canBePlanted() {
    return this.isUnlock() && this.getSoilblocks().some((plot) => !plot.isPlanted());
  }

  isUnlock() {
    return this.status === UNLOCKED;
  }

  /** Whether its building can be bought now. */
  isUnlockFurniture() {
    return !this.isUnlock() && checkFurnitureUnlock2(this.buildingId);
  }

  /** Whether that restaurant level allows to buy it ahead of its building. */
  isAdvanceUnlock(restaurantLevel: number) {
    return this.unlockCfg !== null && this.unlockCfg.CostLevel <= restaurantLevel;
  }

  getPosition(): Point {
    const [x = 0, y = 0] = this.baseCfg?.Coord ?? [];
    return { x, y };
  }

  setLevel(level: number) {
    forget(this, 'levelCfg');
    this.level = level;
  }

  /** Opens the land when its building has been bought or changed. */
  open(level: number) {
    this.status = UNLOCKED;
    this.setLevel(level);
  }

  /** Plots that the entry leaves out stay as they are. */
  update({ level, status, plots }: Land) {
    this.status = status;
    this.setLevel(level);
    for (const entry of plots) {
      const plot = this.getSoilblockById(entry.id);
      if (plot) plot.update(entry);
      else this.soilblocks.set(entry.id, new SoilblockData(entry.id, this.id, entry));
    }
  }
}
