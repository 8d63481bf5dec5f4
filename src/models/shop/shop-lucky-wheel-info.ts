/*
 * Ties a row of the wheel's table to its prize, which is the first pair of the row's rewards.
 */
import type { Count } from '@/game/common/records';
import type { ShopGachaRow } from '@/game/common/rows';
import { kept } from '@/models/kept';

/** A segment of the lucky wheel. */
export class ShopLuckyWheelInfo {
  constructor(readonly config: ShopGachaRow) {}

  get id() {
    return this.config.ID;
  }

  @kept get rewards(): Count {
    const [id, nums] = this.config.Rewards[0]!;
    return { id, nums };
  }
}
