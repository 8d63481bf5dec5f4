import { ShopType } from '@/game/common/vocabulary';
import { type FlowerData, FlowerShopType } from '@/models/garden/planting/flower-data';
import { tokenSale } from '@/services/token-sale';

const shops: Partial<Record<number, ShopType.LOVECOIN | ShopType.CLOVER>> = {
  [FlowerShopType.LoveCoin]: ShopType.LOVECOIN,
  [FlowerShopType.Clover]: ShopType.CLOVER,
};

/** Where the flower is sold for coins of the game; null for those that come with gifts. */
export const saleOf = ({ baseCfg }: FlowerData) => tokenSale(shops[baseCfg?.shoptype ?? 0], baseCfg?.ShopID ?? 0);
