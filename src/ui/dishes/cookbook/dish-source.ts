import { ShopType, UIName } from '@/game/common/vocabulary';
import { type DishData, DishLimitedType } from '@/models/dishes/dish-data';
import { buyForTokens, giftOnSale, offerGift, tokenSale } from '@/services/token-sale';
import { JumpUtil } from '@/ui/jump-util';

const shops: Partial<Record<DishLimitedType, ShopType.LOVECOIN | ShopType.CLOVER>> = {
  [DishLimitedType.SHOP_LOVE_COIN]: ShopType.LOVECOIN,
  [DishLimitedType.CLOVER_SHOP]: ShopType.CLOVER,
};

const LOVE_COIN_SHOP = 'Shop.jump.3';

/** The dish as goods of a shop, and how it is paid; null if it is not sold for a currency of the game. */
export const saleOf = ({ config }: DishData) => tokenSale(shops[config.LimitedType as DishLimitedType], config.ShopID);

export function buyDish(dish: DishData) {
  const sale = saleOf(dish);
  if (sale) buyForTokens(sale);
}

/** Whether there is a way to get it: what comes in a gift is sold for real money. */
export const isDishOffered = ({ config }: DishData) =>
  config.LimitedType !== DishLimitedType.GIFT || giftOnSale(config.Charge_ShopGift) !== null;

/** The gift with the dish in it, for real money. Without one, the dish tells about itself. */
export function offerDishGift(dish: DishData) {
  if (isDishOffered(dish)) offerGift(dish.config.Charge_ShopGift);
  else void Zorv.uiManager.show(UIName.DISH_DETAILS, dish);
}

/** Leads to a dish of a set, or to where the player can get it. */
export function leadToDishOfSet(dish: DishData) {
  const isForLoveCoins = dish.config.LimitedType === DishLimitedType.SHOP_LOVE_COIN;
  const isFromTrips = dish.config.LimitedType === DishLimitedType.TRAVEL;
  if (dish.isExist() || isFromTrips || (isForLoveCoins && !JumpUtil.isOffered(LOVE_COIN_SHOP)))
    void Zorv.uiManager.show(UIName.DISH_DETAILS, dish);
  else if (dish.config.LimitedType === DishLimitedType.GIFT) offerDishGift(dish);
  else {
    void Zorv.uiManager.close(UIName.DISH);
    if (isForLoveCoins) JumpUtil.jump(LOVE_COIN_SHOP);
    else void Zorv.uiManager.show(UIName.RESEARCH);
  }
}
