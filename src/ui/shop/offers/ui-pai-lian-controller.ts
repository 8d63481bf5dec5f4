import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { EventType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { ShopGiftData } from '@/models/shop/shop-gift-data';
import { ShopGiftModel } from '@/models/shop/shop-gift-model';
import { ShopModel } from '@/models/shop/shop-model';
import { ShopVipInfo } from '@/models/shop/shop-vip-info';
import { oneAtATime } from '@/services/one-at-a-time';
import { PaiLianType } from '@/services/prompt-util';

type Offer =
  [type: PaiLianType.GIFT, gift: ShopGiftData] | [type: PaiLianType.CARD | PaiLianType.SAMPLE_CARD, card: ShopVipInfo];

/** Offers a single thing: a gift, a card, or a taste of a card. However that arrives, it is not offered any longer. */
export class UIPaiLianController extends UIViewModel {
  info: ShopGiftData | ShopVipInfo | null = null;
  /** The window draws when it hears of this one. */
  type = PaiLianType.NONE;
  /** Until when the player has had the card so far. */
  private expireTime = 0;
  private readonly once = oneAtATime();

  override onShow(...[type, info]: Offer) {
    this.info = info;
    this.type = type;
    this.expireTime = info instanceof ShopVipInfo ? info.expireTime : 0;
    this.on(EventType.SHOP_GIFT_UPDATE, this.onGiftsUpdate, this);
    this.watch(Zorv.modelManager.getModel(ShopModel));
  }

  override onClose() {
    this.unwatchAll();
  }

  private onGiftsUpdate() {
    const { info } = this;
    if (info instanceof ShopGiftData && !this.getSystem(ShopGiftModel).getGiftById(info.id)?.isPurchasable)
      this.closeUI();
  }

  @bridgeable(ShopModel, 'vipList')
  protected onBridgeableVipList() {
    const { expireTime, info } = this;
    if (info instanceof ShopVipInfo && info.isPurchase && info.expireTime !== expireTime) this.closeUI();
  }

  /** Called by the card. */
  readonly onBtnGetVipRewardClicked = async ({ id }: ShopVipInfo) => {
    const { view } = this;
    const reply = await this.once(() => NetRequest.getInstance().reqShopVipDayReward(id));
    if (!reply) return;
    void Utils.showItemRewards(reply.rewards);
    this.closeUI(view);
  };
}
