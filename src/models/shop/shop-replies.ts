import type { Shop } from '@/game/common/records';
import { NetHttpApi } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';

/** Hears every reply that tells what the shop offers now; each time it may be another part of the shop. */
export function shopReplies(take: (shop: Shop) => void): ReplyHandlers {
  const hear = ({ shop }: { shop?: Shop }) => {
    if (shop) take(shop);
  };
  return {
    [NetHttpApi.SHOP_SYNC]: hear,
    [NetHttpApi.SHOP_BUY]: hear,
    [NetHttpApi.SHOP_ORDER_REWARD]: hear,
    [NetHttpApi.LOGIN_3DAY_GIFT]: hear,
  };
}
