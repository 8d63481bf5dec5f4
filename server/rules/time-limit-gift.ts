import { DAY } from '../calendar';
import type { Turn } from '../turn';

const OFFER_TIME = DAY;

/** Opens the next timed offer that the player has not seen yet, unless one is running. */
export function triggerTimedGift(turn: Turn): void {
  const { shop } = turn.player;
  if (runningGifts(turn).length) return;
  const next = turn.tables.list('TimeLimitedGift').find(({ ID }) => !shop.timedGifts.some(({ id }) => id === ID));
  if (!next) return;
  const { now } = turn;
  shop.timedGifts.push({ id: next.ID, buyNum: 0, endTime: now + OFFER_TIME, lastOpenGiftTime: 0, triggerTime: now });
}

export function runningGifts({ player, now }: Turn) {
  return player.shop.timedGifts.filter(({ endTime, buyNum }) => endTime > now && buyNum === 0);
}
