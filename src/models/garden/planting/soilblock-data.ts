import { Configs } from '@/game/common/configs';
import type { Land, PlotAddress } from '@/game/common/records';
import { forget, kept } from '@/models/kept';

const PLOTS_PER_LAND = 1_000_000;

/** A plot of a land. One flower at a time grows on it. */
export class SoilblockData {
  /** 0: it is empty. */
  flowerId = 0;
  /** Seconds until the flower blooms, as last counted. */
  leftTime = 0;
  /** How many flowers a harvest brings. */
  produceFlowers = 0;
  /** On the device's clock. */
  private _bloomsAt = 0;

  constructor(
    readonly id: number,
    readonly ownerId: number,
    entry: Land['plots'][number],
  ) {
    this.update(entry);
  }

  /** Tells it from the plots of all lands. */
  get objectId() {
    return this.ownerId * PLOTS_PER_LAND + this.id;
  }

  @kept get baseCfg() {
    return this.isPlanted() ? Configs.get('GardenV2Flower', this.flowerId) : null;
  }

  isPlanted() {
    return this.flowerId > 0;
  }

  isBloom() {
    return this.isPlanted() && this.leftTime <= 0;
  }

  setLeftTime(seconds: number) {
    this.leftTime = Math.max(0, seconds);
    this._bloomsAt = Zorv.timeSync.now() + this.leftTime;
  }

  /** The flower in the world asks for it each second. It has also grown while the phone showed something else. */
  countDown() {
    this.leftTime = Math.max(0, Math.min(this.leftTime - 1, this._bloomsAt - Zorv.timeSync.now()));
  }

  /** The plot's address in requests. */
  toServer(): PlotAddress {
    return { landId: this.ownerId, plotId: this.id };
  }

  update({ flowerId, leftTime, outputQuantity }: Land['plots'][number]) {
    forget(this, 'baseCfg');
    this.flowerId = flowerId;
    this.setLeftTime(leftTime);
    this.produceFlowers = outputQuantity;
  }
}
