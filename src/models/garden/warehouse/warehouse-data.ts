import { Configs } from '@/game/common/configs';
import { forget, kept } from '@/models/kept';

/** The garden house at its level. */
export class WarehouseData {
  constructor(private _level: number) {}

  get level() {
    return this._level;
  }

  @kept get currentConfig() {
    return Configs.get('GardenV2FlowerWHLevel', this._level);
  }

  /** Null at the last level. */
  @kept get nextConfig() {
    return Configs.get('GardenV2FlowerWHLevel', this._level + 1);
  }

  /** What the next level is paid with. */
  @kept get itemConfig() {
    const [, item] = this.currentConfig?.UpCost ?? [];
    return item === undefined ? null : Configs.get('Item', item);
  }

  updateLevel(level: number) {
    forget(this, 'currentConfig', 'nextConfig', 'itemConfig');
    this._level = level;
  }
}
