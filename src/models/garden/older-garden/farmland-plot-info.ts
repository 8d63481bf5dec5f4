import { Configs } from '@/game/common/configs';

export enum PlantState {
  /** Empty. */
  NONE = 0,
  PLANTING = 1,
  /** Ready to be harvested. */
  GROWING = 2,
}

export interface PlotEntry {
  id: number;
  seedId?: number;
  leftTime?: number;
  status?: number;
  fruitNums?: number;
}

/** A plot of the earlier garden. What the server has not named is not set. */
export class FarmlandPlotInfo {
  static readonly PlantState = PlantState;

  id?: number;
  /** The item that was sown. */
  seedId?: number;
  /** Seconds. */
  leftTime?: number;
  status?: PlantState;
  produceFlowers?: number;

  get flowerConfig() {
    return this.seedId ? Configs.get('Flower', 'Seed', this.seedId) : null;
  }

  /** The ripe flower. */
  get flowerItemCfg() {
    return this.flowerConfig && Configs.get('Item', this.flowerConfig.FlowerRipe);
  }

  update({ id, seedId, leftTime, status, fruitNums }: PlotEntry) {
    Object.assign(this, { id, seedId, leftTime, status, produceFlowers: fruitNums });
  }

  plant(flowerId: number) {
    const flower = Configs.get('Flower', flowerId);
    if (!flower) return;
    this.seedId = flower.Seed;
    this.status = PlantState.PLANTING;
    this.leftTime = flower.PlantingTime;
  }
}
