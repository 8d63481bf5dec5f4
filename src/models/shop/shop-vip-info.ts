import type { ShopVipRow } from '@/game/common/rows';
import { ShopVipIds } from '@/game/common/vocabulary';

const FOR_EVER = -1;

/** A card that gives its owner something as long as it lasts. */
export class ShopVipInfo {
  /** Server seconds; 0: not owned. */
  expireTime = 0;

  constructor(readonly config: ShopVipRow) {}

  get id() {
    return this.config.ID;
  }

  get isPurchase() {
    return this.expireTime > 0 || this.expireTime === FOR_EVER;
  }

  /** A taste of a card. */
  get isSample() {
    return [ShopVipIds.VIP_FREE_AD_AND_MIX_SAMPLE_CARD, ShopVipIds.VIP_GARDEN_FLOWER_SPEED_SAMPLE_CARD].includes(
      this.id,
    );
  }
}
