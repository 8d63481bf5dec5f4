import { QuickShopType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { offerQuickShop } from './offer-quick-shop';

/** Offers more gems to whoever lacks them. */
export function canPayGems(price: number): boolean {
  const isEnough = Utils.checkGemEnough(price);
  if (!isEnough) offerQuickShop(QuickShopType.GEM);
  return isEnough;
}
