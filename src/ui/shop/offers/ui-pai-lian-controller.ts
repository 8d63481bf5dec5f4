import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import type { ShopGiftData } from '@/models/shop/shop-gift-data';
import type { ShopVipInfo } from '@/models/shop/shop-vip-info';
import { oneAtATime } from '@/services/one-at-a-time';
import { PaiLianType } from '@/services/prompt-util';

type Offer =
  [type: PaiLianType.GIFT, gift: ShopGiftData] | [type: PaiLianType.CARD | PaiLianType.SAMPLE_CARD, card: ShopVipInfo];

/** Offers a single thing: a gift, a card, or a taste of a card. */
export class UIPaiLianController extends UIViewModel {
  info: ShopGiftData | ShopVipInfo | null = null;
  /** The window draws when it hears of this one. */
  type = PaiLianType.NONE;
  private readonly once = oneAtATime();

  override onShow(...[type, info]: Offer) {
    this.info = info;
    this.type = type;
  }

  /** Called by the card. */
  readonly onBtnGetVipRewardClicked = async ({ id }: ShopVipInfo) => {
    const reply = await this.once(() => NetRequest.getInstance().reqShopVipDayReward(id));
    if (!reply) return;
    void Utils.showItemRewards(reply.rewards);
    this.closeUI();
  };
}
