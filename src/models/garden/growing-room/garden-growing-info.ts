import { Configs } from '@/game/common/configs';
import type { Count } from '@/game/common/records';
import { checkItemEnough } from '@/game/items/bag-checks';
import { kept } from '@/models/kept';

/** A flower that can be grown in the growing room, now or one day. */
export class GardenGrowingInfo {
  private _isUnlock = false;

  constructor(readonly id: number) {}

  @kept get conf() {
    return Configs.get('GardenV2Flower', this.id);
  }

  /** The ripe flower. */
  @kept get itemConf() {
    return this.conf && Configs.get('Item', this.conf.FlowerRipe);
  }

  /** What growing it takes. */
  @kept get consumeList(): Count[] {
    return (this.conf?.NeedItem ?? []).map(([id, nums]) => ({ id, nums }));
  }

  /** The player may grow it. */
  isUnlock() {
    return this._isUnlock;
  }

  setUnlock(isUnlock: boolean) {
    this._isUnlock = isUnlock;
  }

  /** The bag pays for it. */
  isCanGrow() {
    return this.conf !== null && this.consumeList.every(({ id, nums }) => checkItemEnough(id, nums));
  }
}
