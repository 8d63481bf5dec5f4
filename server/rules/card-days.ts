import { dayNumber, nextDayStart } from '../calendar';
import type { Turn } from '../turn';
import { FOR_EVER, isReplaced } from './cards';
import { sendLeftBehind } from './mail';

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
    // Whoever buys the card again gets today's reward, unless it is in this mail.
    if (isLastDayDue) card.nextDayRewardTime = nextDayStart(now);
    delete card.missed;
    const { DayRewards, DayRewardsType: type } = turn.row('ShopVip', Number(id));
    const affix = DayRewards.map(([item, n]) => ({ type, id: item, nums: n * days }));
    if (affix.length) sendLeftBehind(turn, 'card', affix);
  }
}
