import { I18n } from '@/game/common/i18n';
import { Utils } from '@/game/items/utils';
import { messages } from '@/game/widgets/messages';
import type { CollectibleData } from '@/models/collectibles/collectible-data';

/** Leads to where the collectible comes from, or tells of it. */
export function findCollectible({ baseCfg: { GetMethod, GetText, ItemId } }: CollectibleData) {
  if (GetMethod) void Utils.showItemGetWay(GetMethod, ItemId);
  else if (GetText) messages.toast(I18n.t(GetText));
}
