import { dayNumber } from './calendar';
import type { Stamina } from './player';
import { beginSeason } from './rules/event-season';
import { refillOrders } from './rules/garden-orders';
import { deliverLetter } from './rules/letters';
import { restock } from './rules/shop';
import { countDay } from './rules/sign-in';
import { config } from './rules/tuning';
import type { Turn } from './turn';

/** Brings a player up to now: a new day's counts, regrown stamina, drops that nobody picked up. */
export function bringUpToNow(turn: Turn): void {
  const { player, now } = turn;
  const day = dayNumber(now);
  if (day > player.day) {
    Object.assign(player, { day, today: {} });
    countDay(turn);
    deliverLetter(turn);
    restock(turn);
  }
  const date = dayNumber(now, 0);
  if (date > player.date) Object.assign(player, { date, sinceMidnight: {} });

  beginSeason(turn);
  regrow(player.research, now, config(turn, 'Stamina_Time').ParamNum, config(turn, 'Research_energy_max').ParamNum);
  regrow(player.merge, now, config(turn, 'OrderRestoreTime').ParamNum, config(turn, 'OrderMax').ParamNum);
  refillOrders(turn);
  player.drops = player.drops.filter(({ expireTime }) => expireTime > now);
}

/** Adds a point for every whole period. Above the cap nothing grows and no period runs. */
function regrow(pool: Stamina, now: number, period: number, cap: number) {
  if (pool.since === 0) pool.stamina += cap;
  const points = period > 0 ? Math.floor((now - pool.since) / period) : 0;
  if (pool.stamina >= cap || pool.since === 0) {
    pool.since = now;
  } else if (points > 0) {
    pool.stamina = Math.min(cap, pool.stamina + points);
    pool.since += points * period;
  }
}
