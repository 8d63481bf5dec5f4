import { GameSystem } from '@/framework/game-system';
import { I18n } from '@/game/common/i18n';
import { ItemGetWayId, ItemId, ShopType, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { messages } from '@/game/widgets/messages';
import { type DishData, DishLimitedType } from '@/models/dishes/dish-data';
import { ShopGiftModel } from '@/models/shop/shop-gift-model';
import { ShopModel } from '@/models/shop/shop-model';
import { openWindow } from '@/services/open-window';
import { PaymentUtility } from '@/services/payment-utility';
import { PaiLianType, PromptUtil } from '@/services/prompt-util';
import { JumpUtil } from '@/ui/jump-util';

const shops = {
  [DishLimitedType.SHOP_LOVE_COIN]: {
    type: ShopType.LOVECOIN,
    currency: ItemId.LOVE_COIN,
    getWay: ItemGetWayId.LOVE_COIN_NOT_ENOUGH,
    find: (shop: ShopModel, id: number) => shop.getShopLoveCoinInfoById(id),
  },
  [DishLimitedType.CLOVER_SHOP]: {
    type: ShopType.CLOVER,
    currency: ItemId.GARDEN_CURRENCY,
    getWay: ItemGetWayId.GARDEN_CURRENCY_NOT_ENOUGH,
    find: (shop: ShopModel, id: number) => shop.getShopCloverInfoById(id),
  },
};

/** The dish as goods of a shop, and how it is paid; null if it is not sold for a currency of the game. */
export function saleOf({ config }: DishData) {
  const place = shops[config.LimitedType as keyof typeof shops];
  const shop = Zorv.modelManager.getModel(ShopModel);
  const goods = place && shop ? place.find(shop, config.ShopID) : null;
  return goods && { ...place, goods };
}

/** Asks before it buys. Who lacks the currency is shown where it comes from. */
export function buyDish(dish: DishData) {
  const sale = saleOf(dish);
  if (!sale) return;
  const { type, currency, getWay, goods } = sale;
  if (!Utils.checkItemEnough(currency, goods.getPrice())) {
    void Utils.showItemGetWay(getWay);
    messages.toast(I18n.t('KEY_ERRORCODE_108'));
    return;
  }
  const question = I18n.t('KEY_BUY_CONFIRM_1', goods.getPrice(), Utils.getItemNameById(currency));
  PromptUtil.showPrompt(question, () => void PaymentUtility.requestPurchase(type, goods.id));
}

/** The gift with the dish in it, for real money. */
export function offerDishGift({ config }: DishData) {
  const gift = GameSystem.get(ShopGiftModel).getGiftById(config.Charge_ShopGift);
  if (gift && !PaymentUtility.isPaymentClosed()) void openWindow(UIName.PAILIAN, PaiLianType.GIFT, gift);
}

/** From a set of dishes to one of them, or to where the player gets it. */
export function leadToDishOfSet(dish: DishData) {
  if (dish.isExist()) void openWindow(UIName.DISH_DETAILS, dish);
  else if (dish.config.LimitedType === DishLimitedType.GIFT) offerDishGift(dish);
  else {
    void Zorv.uiManager.close(UIName.DISH);
    if (dish.config.LimitedType === DishLimitedType.SHOP_LOVE_COIN) JumpUtil.jump('Shop.jump.3');
    else void openWindow(dish.config.LimitedType === DishLimitedType.TRAVEL ? UIName.TRAVEL : UIName.RESEARCH);
  }
}
