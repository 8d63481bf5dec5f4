import { QuickShopType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { PromptUtil } from './prompt-util';

/** Offers more gems to whoever lacks them. */
export function canPayGems(price: number): boolean {
  const isEnough = Utils.checkGemEnough(price);
  if (!isEnough) void PromptUtil.showQuickShop(QuickShopType.GEM);
  return isEnough;
}
