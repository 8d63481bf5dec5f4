import { ShopVipIds } from '@/game/common/vocabulary';
import type { Turn } from '../turn';

/** `expireTime` of a card that never ends. */
export const FOR_EVER = -1;

/** A card ends when the one that takes its place is bought. */
export function isCardRunning(turn: Turn, id: number): boolean {
  const { expireTime = 0 } = turn.player.shop.cards[id] ?? {};
  if (expireTime !== FOR_EVER && expireTime <= turn.now) return false;
  return !isReplaced(turn, id);
}

export function isReplaced(turn: Turn, id: number): boolean {
  const successor = successorOf(turn, id);
  return successor !== undefined && isCardRunning(turn, successor);
}

export const successorOf = ({ tables }: Turn, id: number) =>
  tables.list('ShopVip').find(({ PrefaceID }) => PrefaceID === id)?.ID;

/** Who has one of these cards has no use for tickets. */
export function seesNoVideos(turn: Turn): boolean {
  const cards = [ShopVipIds.VIP_NEW_DOUBLE_WEEKLY_AD_COUNT_CARD, ShopVipIds.VIP_NEW_LONG_AD_CARD];
  return cards.some((id) => isCardRunning(turn, id));
}
