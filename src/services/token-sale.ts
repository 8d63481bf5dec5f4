import { GameSystem } from '@/framework/game-system';
import { I18n } from '@/game/common/i18n';
import { ItemGetWayId, ItemId, ShopType, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { messages } from '@/game/widgets/messages';
import { ShopGiftModel } from '@/models/shop/shop-gift-model';
import { ShopModel } from '@/models/shop/shop-model';
import { PaymentUtility } from './payment-utility';
import { PaiLianType, PromptUtil } from './prompt-util';

/** The shops whose goods other windows sell as well, each for a coin of its own. */
const shops = {
  [ShopType.LOVECOIN]: {
    currency: ItemId.LOVE_COIN,
    getWay: ItemGetWayId.LOVE_COIN_NOT_ENOUGH,
    find: (shop: ShopModel, id: number) => shop.getShopLoveCoinInfoById(id),
  },
  [ShopType.CLOVER]: {
    currency: ItemId.GARDEN_CURRENCY,
    getWay: ItemGetWayId.GARDEN_CURRENCY_NOT_ENOUGH,
    find: (shop: ShopModel, id: number) => shop.getShopCloverInfoById(id),
  },
} as const;

export type TokenSale = NonNullable<ReturnType<typeof tokenSale>>;

/** The goods and how they are paid; null if that shop does not have them. */
export function tokenSale(type: keyof typeof shops | undefined, id: number) {
  const shop = Zorv.modelManager.getModel(ShopModel);
  const goods = type && shop ? shops[type].find(shop, id) : null;
  return goods && { ...shops[type!], type: type!, goods };
}

/** Asks before it buys. Who lacks the currency is shown where it comes from. */
export function buyForTokens({ type, currency, getWay, goods }: TokenSale) {
  const price = goods.getPrice();
  if (!goods.getUnlocked()) messages.toast(I18n.t('KEY_UI_SHOP_006', I18n.t(goods.starLvName)));
  else if (Utils.checkItemEnough(currency, price)) {
    const question = I18n.t('KEY_BUY_CONFIRM_1', price, Utils.getItemNameById(currency));
    PromptUtil.showPrompt(question, () => void PaymentUtility.requestPurchase(type, goods.id));
  } else {
    void Utils.showItemGetWay(getWay);
    messages.toast(I18n.t('KEY_ERRORCODE_108'));
  }
}

/** The gift for real money, if it can be bought here and now. */
export const giftOnSale = (id: number) =>
  PaymentUtility.isPaymentClosed() ? null : GameSystem.get(ShopGiftModel).getGiftById(id);

export function offerGift(id: number) {
  const gift = giftOnSale(id);
  if (gift) void Zorv.uiManager.show(UIName.PAILIAN, PaiLianType.GIFT, gift);
}
