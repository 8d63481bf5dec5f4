import { BaseModel } from '@/framework/base-model';
import { Configs } from '@/game/common/configs';
import { ItemType } from '@/game/common/vocabulary';
import { kept } from '@/models/kept';

/** An item in the bag. */
export class ItemModel extends BaseModel {
  constructor(
    readonly id: number,
    public nums: number,
  ) {
    super();
  }

  @kept get conf() {
    return Configs.get('Item', this.id);
  }

  /** The kind of flower, if the item is a ripe flower. */
  @kept get flower() {
    return this.conf?.Type === ItemType.FLOWER ? Configs.get('GardenV2Flower', 'FlowerRipe', this.id) : null;
  }

  /** Does not follow the bag. */
  clone() {
    return new ItemModel(this.id, this.nums);
  }
}
