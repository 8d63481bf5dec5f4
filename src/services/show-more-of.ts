import { GameSystem } from '@/framework/game-system';
import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import { ItemGetWayId, ItemId, QuickShopType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { messages } from '@/game/widgets/messages';
import { InspirationModel } from '@/models/dishes/inspiration-model';
import { offerQuickShop } from './offer-quick-shop';

/** Where it is sold. */
const shops: Partial<Record<ItemId, Parameters<typeof offerQuickShop>[0]>> = {
  [ItemId.COIN]: QuickShopType.COIN,
  [ItemId.GEM]: QuickShopType.GEM,
  [ItemId.INSPIRATION]: QuickShopType.INSPIRATION,
  [ItemId.GROWING_UP]: QuickShopType.WATER_CAN,
};

const ways: Partial<Record<ItemId, ItemGetWayId>> = {
  [ItemId.INSPIRATION_BOTTLE]: ItemGetWayId.INSPIRATION_NOT_ENOUGH,
  [ItemId.JIN_CHA_ZI]: ItemGetWayId.JIN_CHA_ZI_NOT_ENOUGH,
  [ItemId.JIN_FAN_WANG]: ItemGetWayId.JIN_FAN_WANG_NOT_ENOUGH,
  [ItemId.GARDEN_CURRENCY]: ItemGetWayId.GARDEN_CURRENCY_NOT_ENOUGH,
  [ItemId.LOVE_COIN]: ItemGetWayId.LOVE_COIN_NOT_ENOUGH,
  [ItemId.COLLECTIBLE_COIN]: ItemGetWayId.COLLECTIBLE_COIN_NOT_ENOUGH,
  [ItemId.NEW_YEAR_SCORE]: ItemGetWayId.NEW_YEAR_SCORE_NOT_ENOUGH,
};

/** Whether it leads anywhere: nothing is bought while there are no prices in real money. */
export const isThereMoreOf = (item: ItemId) => !(item in shops && player.isPaymentClosed());

/** Leads a player who lacks an item to where there is more of it. */
export function showMoreOf(item: ItemId) {
  const shop = shops[item];
  const way = ways[item];
  if (shop) offerQuickShop(shop);
  else if (way) void Utils.showItemGetWay(way);
  // Nobody pays for what lies there for nothing.
  if (item === ItemId.INSPIRATION && GameSystem.get(InspirationModel).addUpRed)
    messages.toast(I18n.t('KEY_IDEAS_WAIT'));
}
