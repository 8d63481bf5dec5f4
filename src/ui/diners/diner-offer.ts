/*
 * Draws the offer for a guest who can be won, and carries out the purchase. Both paths look up the
 * token sale by the guest's way of winning and shop id; without such a sale they turn to the shop
 * gift.
 */
import type { UIButton, UIPanel, UIText } from '@uikit';
import { I18n } from '@/game/common/i18n';
import { AdvancedDinerGetMethod, ShopType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import type { DinerData } from '@/models/diners/diner-data';
import { buyForTokens, giftOnSale, offerGift, tokenSale } from '@/services/token-sale';
import { showGoodsTag } from '@/ui/widgets/goods-tag';

const shops = {
  [AdvancedDinerGetMethod.PAYMENT]: undefined,
  [AdvancedDinerGetMethod.LOVE_COIN]: ShopType.LOVECOIN,
  [AdvancedDinerGetMethod.CLOVER]: ShopType.CLOVER,
} as const;

/** Pages of the button: for a currency, or for real money. */
enum Purchase {
  PRICED,
  ELSEWHERE,
}

/** Shows how a special guest can be won who has never been here, and for how much. */
export function showOffer(view: UIPanel, diner: DinerData) {
  const btnUnlock = view.child<UIButton>('BtnUnlock')!;
  const sale = saleOf(diner);
  view.child<UIText>('UnlockMethod')!.text = I18n.t(`KEY_CUSTOMER_GETMETHOD_${diner.baseCfg.GetMethod}`);
  // Either way of buying is enough to show the button; with neither, the text on how to win the
  // guest still stands.
  btnUnlock.visible = sale !== null || giftOnSale(diner.baseCfg.Charge_ShopGift) !== null;
  btnUnlock.controller('BuyCtrl')!.page = sale ? Purchase.PRICED : Purchase.ELSEWHERE;
  showGoodsTag(view.child<UIPanel>('discount')!, sale?.goods);
  // Price and currency icon come from a token sale, so a shop gift ends here.
  if (!sale) return;
  btnUnlock.title = String(sale.goods.getPrice());
  btnUnlock.icon = Utils.getItemMiniIconById(sale.currency);
}

export function buyDiner(diner: DinerData) {
  // Looked up anew at the tap, not kept from the drawing.
  const sale = saleOf(diner);
  if (sale) buyForTokens(sale);
  else offerGift(diner.baseCfg.Charge_ShopGift);
}

function saleOf({ baseCfg }: DinerData) {
  return tokenSale(shops[baseCfg.GetMethod as AdvancedDinerGetMethod], baseCfg.ShopID);
}
