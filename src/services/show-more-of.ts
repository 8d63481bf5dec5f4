import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import { ItemGetWayId, ItemId, QuickShopType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { messages } from '@/game/widgets/messages';
import { offerQuickShop } from './offer-quick-shop';

const buy = (type: QuickShopType, shortage: string) => () => offerQuickShop(type, shortage);
const bought: readonly ItemId[] = [ItemId.COIN, ItemId.GEM, ItemId.INSPIRATION, ItemId.GROWING_UP];
const find = (way: ItemGetWayId) => () => void Utils.showItemGetWay(way);

const ways: Partial<Record<ItemId, () => void>> = {
  [ItemId.COIN]: buy(QuickShopType.COIN, 'KEY_ERRORCODE_5'),
  [ItemId.GEM]: buy(QuickShopType.GEM, 'KEY_ERRORCODE_4'),
  [ItemId.INSPIRATION]: buy(QuickShopType.INSPIRATION, 'KEY_ERRORCODE_6'),
  [ItemId.GROWING_UP]: buy(QuickShopType.WATER_CAN, 'KEY_ERRORCODE_6'),
  [ItemId.INSPIRATION_BOTTLE]: find(ItemGetWayId.INSPIRATION_NOT_ENOUGH),
  [ItemId.JIN_CHA_ZI]: find(ItemGetWayId.JIN_CHA_ZI_NOT_ENOUGH),
  [ItemId.JIN_FAN_WANG]: find(ItemGetWayId.JIN_FAN_WANG_NOT_ENOUGH),
  [ItemId.GARDEN_CURRENCY]: find(ItemGetWayId.GARDEN_CURRENCY_NOT_ENOUGH),
  [ItemId.LOVE_COIN]: find(ItemGetWayId.LOVE_COIN_NOT_ENOUGH),
  [ItemId.COLLECTIBLE_COIN]: find(ItemGetWayId.COLLECTIBLE_COIN_NOT_ENOUGH),
  [ItemId.NEW_YEAR_SCORE]: find(ItemGetWayId.NEW_YEAR_SCORE_NOT_ENOUGH),
};

/** Whether it leads anywhere: nothing is bought while there are no prices in real money. */
export const isThereMoreOf = (item: ItemId) => !(bought.includes(item) && player.isPaymentClosed());

/** Leads a player who lacks an item to where there is more of it. */
export function showMoreOf(item: ItemId) {
  ways[item]?.();
}

/** Tells the player which currency is short. */
export function tellLackOf(currency: ItemId) {
  if (currency !== ItemId.COIN && currency !== ItemId.GEM) messages.toast(I18n.t('KEY_ERRORCODE_108'));
  showMoreOf(currency);
}
