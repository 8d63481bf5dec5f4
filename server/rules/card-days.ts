import { dayNumber } from '../calendar';
import type { Player } from '../player';
import type { Turn } from '../turn';
import { FOR_EVER } from './cards';
import { sendLeftBehind } from './mail';

/** Days whose reward the player has not had yet, with today. He has paid for all of them. */
export function daysDue({ day, shop }: Player, id: number): number {
  const { expireTime, dueSince } = shop.cards[id]!;
  const last = expireTime === FOR_EVER ? day : Math.min(day, dayNumber(expireTime - 1));
  return Math.max(0, last - dueSince + 1);
}

/** What a card still owes when it ends comes by mail. */
export function settleEndedCards(turn: Turn): void {
  const { now, player } = turn;
  for (const [key, card] of Object.entries(player.shop.cards)) {
    const id = Number(key);
    const days = daysDue(player, id);
    if (card.expireTime === FOR_EVER || card.expireTime > now || !days) continue;
    card.dueSince += days;
    const { DayRewards, DayRewardsType: type } = turn.row('ShopVip', id);
    const affix = DayRewards.map(([item, n]) => ({ type, id: item, nums: n * days }));
    if (affix.length) sendLeftBehind(turn, 'card', affix);
  }
}
