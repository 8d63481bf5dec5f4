import { Configs } from '@/game/common/configs';
import type { Count, PhoneOrders } from '@/game/common/records';
import { checkItemEnough } from '@/game/items/bag-checks';
import { kept } from '@/models/kept';
import { StickFlowerConditionInfo } from './stick-flower-condition-info';

export type PhoneOrder = PhoneOrders['orderInfoList'][number];

/** A diner's order for flowers by phone. */
export class GardenOrderInfo {
  readonly id: number;
  readonly orderUniqueId: number;
  /** The last list has brought it. */
  needPlayAnimation = true;
  private _toldAt = Zorv.timeSync.getServerTime();

  constructor(
    /** As the server sent it. */
    public phoneOrderInfo: PhoneOrder,
    private _multiplier: number,
  ) {
    this.id = phoneOrderInfo.cfgId;
    this.orderUniqueId = phoneOrderInfo.orderUniqueId;
  }

  @kept get conf() {
    return Configs.get('GardenV2PhoneFlowerTask', this.id);
  }

  @kept get customer() {
    return Configs.get('Customer', this.phoneOrderInfo.customerId);
  }

  /** Rewards, including the player's current bonus. */
  get rewards(): Count[] {
    return (this.conf?.Rewards ?? []).map(([id, nums]) => ({ id, nums: Math.floor(nums * this._multiplier) }));
  }

  getFlowerCondition() {
    return (this.conf?.Condition ?? []).map(([id, nums]) => new StickFlowerConditionInfo(id, nums));
  }

  /** The bag holds all its flowers. */
  canGetRewards() {
    return checkItemEnough(this.getFlowerCondition());
  }

  /** Seconds until another order takes its place. One that has just run out still has one; 0 only if it came with 0. */
  getLeftTime() {
    const { leftTime } = this.phoneOrderInfo;
    return Math.min(leftTime, Math.max(1, Zorv.timeSync.getLeftTime(this._toldAt, leftTime)));
  }

  getTotalNeedFlowers() {
    return this.getFlowerCondition().reduce((sum, { nums }) => sum + nums, 0);
  }

  update(entry: PhoneOrder, multiplier: number) {
    this.phoneOrderInfo = entry;
    this._toldAt = Zorv.timeSync.getServerTime();
    this._multiplier = multiplier;
    this.needPlayAnimation = false;
  }
}
