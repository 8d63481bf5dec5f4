import { Configs } from '@/game/common/configs';
import type { Count } from '@/game/common/records';
import { kept } from '@/models/kept';

interface GoodsEntry {
  id: number;
  DayPayCnt: number;
}

/** Something on sale in the garden's shop. */
export class GardenShopGoodsInfo {
  id = 0;
  /** How often the player has bought it today. */
  todaySales = 0;

  constructor(entry: GoodsEntry) {
    this.update(entry);
  }

  @kept get conf() {
    return Configs.get('FlowerShop', this.id);
  }

  @kept get rewards(): Count {
    const [id = 0, nums = 0] = this.conf?.Rewards[0] ?? [];
    return { id, nums };
  }

  update({ id, DayPayCnt }: GoodsEntry) {
    this.id = id;
    this.todaySales = DayPayCnt;
  }
}
