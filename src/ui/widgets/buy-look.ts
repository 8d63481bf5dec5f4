import { ItemId, ShopBuyType } from '@/game/common/vocabulary';

/** How the button of goods looks. */
export enum BuyLook {
  PRICED,
  VIDEO,
  FREE,
  WATCHED,
  GONE,
  PAYMENT,
}

/** What goods with a price are paid with. */
export const currencies: Partial<Record<ShopBuyType, ItemId>> = {
  [ShopBuyType.Coin]: ItemId.COIN,
  [ShopBuyType.Gem]: ItemId.GEM,
  [ShopBuyType.LOVE_COIN]: ItemId.LOVE_COIN,
  [ShopBuyType.Clover]: ItemId.GARDEN_CURRENCY,
  [ShopBuyType.COLLECTIBLE_COIN]: ItemId.COLLECTIBLE_COIN,
};

const looks: Partial<Record<ShopBuyType, BuyLook>> = {
  [ShopBuyType.Free]: BuyLook.FREE,
  [ShopBuyType.Ad]: BuyLook.VIDEO,
  [ShopBuyType.PAYMENT]: BuyLook.PAYMENT,
};

/** `isLocked`: not on sale yet, whatever it costs. */
export function buyLookOf(type: ShopBuyType, isPurchasable: boolean, isLocked = false): BuyLook {
  const look = looks[type] ?? BuyLook.PRICED;
  if (isPurchasable && !isLocked) return look;
  return look === BuyLook.VIDEO && !isLocked ? BuyLook.WATCHED : BuyLook.GONE;
}
