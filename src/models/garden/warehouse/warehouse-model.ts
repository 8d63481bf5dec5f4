import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { Configs } from '@/game/common/configs';
import { ItemType, NetHttpApi } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { BagModel } from '@/models/bag/bag-model';
import { FlowerData, FlowerUnlockType } from '@/models/garden/planting/flower-data';
import { kept } from '@/models/kept';
import { WarehouseData } from './warehouse-data';

/** How many ripe flowers the garden house holds, and every kind of flower there is. */
@Injectable
export class WarehouseModel extends ModelBase {
  private _warehouse: WarehouseData | null = null;

  /** Null until the player has been in the garden. */
  getWarehouseCapacityConfig() {
    return this._warehouse;
  }

  /** Capacity of the warehouse; unlimited until its level is known. */
  getWarehouseCapacity() {
    return this._warehouse?.currentConfig?.BoxHave ?? Number.POSITIVE_INFINITY;
  }

  /** Whether that many flowers more are too many. */
  checkCapacityFull(count: number) {
    const held = Zorv.modelManager.getModel(BagModel)!.getItemNumsByType(ItemType.FLOWER);
    return held + count > this.getWarehouseCapacity();
  }

  getFlowerById(flowerId: number) {
    return this.flowers.get(flowerId);
  }

  /** Flowers that can only be bought. */
  getAllPurchaseFlowers() {
    return [...this.flowers.values()].filter(({ baseCfg }) => baseCfg?.UnlockType === FlowerUnlockType.PURCHASE);
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: this.clear,
    [NetHttpApi.GET_GARDEN_INFO]: ({ baseInfo }) => this.updateLevel(baseInfo.gardenHouseLevel),
    [NetHttpApi.GARDEN_V2_UPGRADE_GARDEN_HOUSE]: ({ gardenHouseLevel }) => this.updateLevel(gardenHouseLevel),
  };

  private clear() {
    this._warehouse = null;
  }

  private updateLevel(level: number) {
    if (this._warehouse) this._warehouse.updateLevel(level);
    else this._warehouse = new WarehouseData(level);
  }

  @kept private get flowers() {
    const rows = (Configs.get('GardenV2Flower') ?? []).filter(({ ID }) => ID > 0);
    return new Map(rows.map(({ ID }) => [ID, new FlowerData(ID)]));
  }
}
