/*
 * Supplies the arguments with which shop and gift windows are opened, one entry for each window
 * name. An entry is a function, so config rows are looked up and gifts are built when the window
 * is asked for, not when the module loads.
 */
import { Configs } from '@/game/common/configs';
import { QuickShopType, ShopVipIds, UIName } from '@/game/common/vocabulary';
import { ShopVipInfo } from '@/models/shop/shop-vip-info';
import { ShopWardrobeInfo } from '@/models/shop/shop-wardrobe-info';
import { TimeLimitGiftData } from '@/models/time-limit-gift/time-limit-gift-data';
import { PaiLianType } from '@/services/prompt-util';
import { WardrobePack } from '@/ui/shop/wardrobe/ui-shop-wardrobe-details-controller';
import type { Openings } from '../windows';

function timedGift(id: number) {
  const gift = new TimeLimitGiftData(id);
  // The end lies ahead of server time by the time the gift is made, so each call gives one that is
  // still running.
  gift.endTime = Zorv.timeSync.getServerTime() + 20_000;
  gift.lastOpenGiftTime = 1;
  return gift;
}

export default {
  [UIName.CASH_VOUCHER]: () => [6, () => {}],
  [UIName.PAILIAN]: () => [PaiLianType.CARD, new ShopVipInfo(Configs.get('ShopVip', ShopVipIds.VIP_NEW_LONG_AD_CARD)!)],
  [UIName.QUICK_SHOP]: () => [QuickShopType.COIN],
  [UIName.FLOWER_TIME_LIMIT_GIFT]: () => [timedGift(5)],
  [UIName.SPECIAL_TIME_LIMIT_GIFT]: () => [timedGift(1)],
  [UIName.TIME_LIMIT_GIFT]: () => [timedGift(6)],
  [UIName.SHOP_WARDROBE_DETAILS]: () => [
    WardrobePack.CLOTHES,
    new ShopWardrobeInfo(Configs.get('ShopWardrobe', 5)!).itemDetails,
  ],
} satisfies Openings;
