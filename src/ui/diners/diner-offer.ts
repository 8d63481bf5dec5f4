import type { UIButton, UIPanel, UIText } from '@uikit';
import { GameSystem } from '@/framework/game-system';
import { I18n } from '@/game/common/i18n';
import { AdvancedDinerGetMethod, ItemGetWayId, ItemId, ShopTagType, ShopType, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { messages } from '@/game/widgets/messages';
import type { DinerData } from '@/models/diners/diner-data';
import { ShopGiftModel } from '@/models/shop/shop-gift-model';
import { ShopModel } from '@/models/shop/shop-model';
import type { ShopCloverInfo, ShopLoveCoinInfo } from '@/models/shop/shop-token-info';
import { openWindow } from '@/services/open-window';
import { PaymentUtility } from '@/services/payment-utility';
import { PromptUtil } from '@/services/prompt-util';

const shops = {
  [AdvancedDinerGetMethod.LOVE_COIN]: {
    type: ShopType.LOVECOIN,
    currency: ItemId.LOVE_COIN,
    getWay: ItemGetWayId.LOVE_COIN_NOT_ENOUGH,
    goodsOf: (shop: ShopModel, id: number) => shop.getShopLoveCoinInfoById(id),
  },
  [AdvancedDinerGetMethod.CLOVER]: {
    type: ShopType.CLOVER,
    currency: ItemId.GARDEN_CURRENCY,
    getWay: ItemGetWayId.GARDEN_CURRENCY_NOT_ENOUGH,
    goodsOf: (shop: ShopModel, id: number) => shop.getShopCloverInfoById(id),
  },
} as const;

/** What `PAILIAN` offers. */
const GIFT = 1;

/** `BuyCtrl` of a guest who does not come for a currency. */
const ELSEWHERE = 1;

/** Shows how a special guest can be won who has never been here, and for how much. */
export function showOffer(view: UIPanel, diner: DinerData) {
  const btnUnlock = view.child<UIButton>('BtnUnlock')!;
  const offer = offerOf(diner);
  view.child<UIText>('UnlockMethod')!.text = I18n.t(`KEY_CUSTOMER_GETMETHOD_${diner.baseCfg.GetMethod}`);
  btnUnlock.visible = offer !== null || giftOf(diner) !== null;
  btnUnlock.controller('BuyCtrl')!.page = offer ? 0 : ELSEWHERE;
  showTag(view.child('discount')!, offer?.goods);
  if (!offer) return;
  btnUnlock.title = String(offer.goods.getPrice());
  btnUnlock.icon = Utils.getItemMiniIconById(offer.currency);
}

/** Leads to whatever brings the guest: a question, what is missing for it, or the gift. */
export function buyDiner(diner: DinerData) {
  const gift = giftOf(diner);
  if (gift) void openWindow(UIName.PAILIAN, GIFT, gift);
  const offer = offerOf(diner);
  if (!offer) return;
  const { type, currency, getWay, goods } = offer;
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

function showTag(tag: UIPanel, goods?: ShopLoveCoinInfo | ShopCloverInfo) {
  const color = goods?.tag2index() ?? -1;
  tag.visible = color >= 0;
  if (!goods || color < 0) return;
  const { TagType, TagDiscount, TagKey } = goods.config;
  const label = tag.child<UIText>('n1')!;
  tag.controller('ColorCtrl')!.page = color;
  if (TagType === ShopTagType.Value) label.text = `-${TagDiscount}%`;
  if (TagType === ShopTagType.Text) label.text = I18n.t(TagKey);
}

/** The shop that sells an invitation for this guest, with the goods; null if none does. */
function offerOf({ baseCfg }: DinerData) {
  const shop = shops[baseCfg.GetMethod as keyof typeof shops];
  const goods = shop?.goodsOf(Zorv.modelManager.getModel(ShopModel)!, baseCfg.ShopID);
  return goods ? { ...shop, goods } : null;
}

/** The gift for real money that brings this guest; null if it is not on sale here. */
function giftOf({ baseCfg }: DinerData) {
  const isSold = baseCfg.GetMethod === AdvancedDinerGetMethod.PAYMENT && Zorv.uiManager.has(UIName.PAILIAN);
  return isSold && !PaymentUtility.isPaymentClosed()
    ? GameSystem.get(ShopGiftModel).getGiftById(baseCfg.Charge_ShopGift)
    : null;
}
