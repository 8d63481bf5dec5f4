import { dayNumber, nextDayStart } from '../calendar';
import type { Turn } from '../turn';
import { sendLeftBehind } from './mail';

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

/** The player has paid for every day: what he did not collect comes with the next day's reward. Called when a day has begun. */
export function keepMissedDays(turn: Turn, formerDay: number): void {
  const { day, shop } = turn.player;
  for (const [id, card] of Object.entries(shop.cards)) {
    if (isReplaced(turn, Number(id))) continue;
    const first = Math.max(formerDay, dayNumber(card.nextDayRewardTime));
    const end = card.expireTime === FOR_EVER ? day : Math.min(day, dayNumber(card.expireTime - 1) + 1);
    if (end > first) card.missed = (card.missed ?? 0) + end - first;
  }
}

/** What a card still owes when it ends comes by mail. */
export function settleEndedCards(turn: Turn): void {
  const { now, player } = turn;
  for (const [id, card] of Object.entries(player.shop.cards)) {
    const { expireTime, nextDayRewardTime, missed = 0 } = card;
    if (expireTime === FOR_EVER || expireTime > now) continue;
    const isLastDayDue = nextDayRewardTime <= now && dayNumber(expireTime - 1) === player.day;
    const days = missed + Number(isLastDayDue);
    if (!days) continue;
    card.nextDayRewardTime = nextDayStart(now);
    delete card.missed;
    const { DayRewards, DayRewardsType: type } = turn.row('ShopVip', Number(id));
    const affix = DayRewards.map(([item, n]) => ({ type, id: item, nums: n * days }));
    if (affix.length) sendLeftBehind(turn, 'card', affix);
  }
}
