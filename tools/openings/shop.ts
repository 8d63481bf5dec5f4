import { Configs } from '@/game/common/configs';
import { QuickShopType, ShopVipIds, UIName } from '@/game/common/vocabulary';
import { ShopVipInfo } from '@/models/shop/shop-vip-info';
import { ShopWardrobeInfo } from '@/models/shop/shop-wardrobe-info';
import { PaiLianType } from '@/services/prompt-util';
import { WardrobePack } from '@/ui/shop/wardrobe/ui-shop-wardrobe-details-controller';
import type { Openings } from '../windows';

export default {
  [UIName.CASH_VOUCHER]: () => [6, () => {}],
  [UIName.PAILIAN]: () => [PaiLianType.CARD, new ShopVipInfo(Configs.get('ShopVip', ShopVipIds.VIP_NEW_LONG_AD_CARD)!)],
  [UIName.QUICK_SHOP]: () => [QuickShopType.COIN],
  [UIName.SHOP_WARDROBE_DETAILS]: () => [
    WardrobePack.CLOTHES,
    new ShopWardrobeInfo(Configs.get('ShopWardrobe', 3)!).itemDetails,
  ],
} satisfies Openings;
