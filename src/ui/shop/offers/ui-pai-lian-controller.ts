import { UIViewModel } from '@/framework/ui/ui-view-model';
import { EventType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { ShopGiftData } from '@/models/shop/shop-gift-data';
import { ShopGiftModel } from '@/models/shop/shop-gift-model';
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
    this.on(EventType.SHOP_GIFT_UPDATE, this.onGiftsUpdate, this);
    this.info = info;
    this.type = type;
  }

  private onGiftsUpdate() {
    const { info } = this;
    if (info instanceof ShopGiftData && !this.getSystem(ShopGiftModel).getGiftById(info.id)) this.closeUI();
  }

  /** Called by the card. */
  readonly onBtnGetVipRewardClicked = async ({ id }: ShopVipInfo) => {
    const reply = await this.once(() => NetRequest.getInstance().reqShopVipDayReward(id));
    if (!reply) return;
    void Utils.showItemRewards(reply.rewards);
    this.closeUI();
  };
}
