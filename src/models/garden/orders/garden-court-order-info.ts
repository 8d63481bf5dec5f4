import { Configs } from '@/game/common/configs';
import type { Count } from '@/game/common/records';
import { ItemType } from '@/game/common/vocabulary';
import { getItemNums } from '@/game/items/bag-checks';
import { rewardOf } from '@/game/items/reward-record';
import { kept } from '@/models/kept';
import { StickFlowerConditionInfo } from './stick-flower-condition-info';

const COMPLETED = 1;

/** An order of the court. A preview of one needs only the id of its row. */
export class GardenCourtOrderInfo {
  isCompleted = false;

  constructor(
    readonly id: number,
    readonly orderUniqueId = 0,
    status = 0,
  ) {
    this.updateOrderInfo(status);
  }

  @kept get levelConf() {
    return Configs.get('GardenV2CourtOrderTask', this.id);
  }

  get rewards() {
    return (this.levelConf?.Rewards ?? []).map(rewardOf);
  }

  @kept get needFlower(): Count[] {
    return (this.levelConf?.Condition ?? []).map(([id, nums]) => ({ id, nums }));
  }

  /** What stands for the order in the list. */
  @kept get itemConf() {
    const [kind, id = 0] = this.levelConf?.RewardsShow ?? [];
    const collection = kind === ItemType.COLLECTION ? Configs.get('Collection', id) : null;
    return Configs.get('Item', collection?.ItemId ?? id);
  }

  getGoodsCondition() {
    return this.needFlower.map(({ id, nums }) => new StickFlowerConditionInfo(id, nums));
  }

  updateOrderInfo(status: number) {
    this.isCompleted = status === COMPLETED;
  }

  /** It is open and the bag holds all its flowers; where it asks twice for the same ones, both. */
  isConsumeEnough() {
    if (this.isCompleted || !this.levelConf) return false;
    const left = new Map<number, number>();
    return this.needFlower.every(({ id, nums }) => {
      left.set(id, (left.get(id) ?? getItemNums(id)) - nums);
      return left.get(id)! >= 0;
    });
  }

  getRedDot() {
    return this.isConsumeEnough();
  }
}
