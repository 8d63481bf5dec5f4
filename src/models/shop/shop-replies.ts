import type { Shop } from '@/game/common/records';
import { NetHttpApi } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';

const paths: readonly string[] = [
  NetHttpApi.SHOP_SYNC,
  NetHttpApi.SHOP_BUY,
  NetHttpApi.SHOP_ORDER_REWARD,
  NetHttpApi.LOGIN_3DAY_GIFT,
];

export const isShopReply = (path: string) => paths.includes(path);

/** Hears every reply that tells what the shop offers now; each time it may be another part of the shop. */
export function shopReplies(take: (shop: Shop) => void): ReplyHandlers {
  const hear = ({ shop }: { shop?: Shop }) => {
    if (shop) take(shop);
  };
  return Object.fromEntries(paths.map((path) => [path, hear]));
}
