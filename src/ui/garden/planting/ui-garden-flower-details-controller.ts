/*
 * Holds the flower on show and, on request, leads to the way its first related collectible is
 * obtained.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import { Utils } from '@/game/items/utils';
import { FlowerData } from '@/models/garden/planting/flower-data';
import { WarehouseModel } from '@/models/garden/warehouse/warehouse-model';

/** A flower that is bought: what it is, and the collectible that brings it. */
export class UIGardenFlowerDetailsController extends UIViewModel {
  flowerData: FlowerData | null = null;

  override listNotificationInterests() {
    return [{ eventType: 'showItemGetWay', handler: this.onFlowerClicked }];
  }

  override onShow(flowerId: number) {
    // A flower that the warehouse does not know gets fresh data, so the window always has an
    // object to read.
    this.flowerData = this.getSystem(WarehouseModel).getFlowerById(flowerId) ?? new FlowerData(flowerId);
  }

  private onFlowerClicked() {
    const { baseCfg, relatedCollections } = this.flowerData!;
    // Without a related collectible, or without its table row, the tap does nothing.
    const collection = relatedCollections[0] && Configs.get('Collection', 'ItemId', relatedCollections[0].id);
    if (collection) void Utils.showItemGetWay(collection.GetMethod, baseCfg!.FlowerRipe);
  }
}
