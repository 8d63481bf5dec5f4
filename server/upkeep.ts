import { dayNumber } from './calendar';
import type { Stamina } from './player';
import { settleEndedCards } from './rules/card-days';
import { beginSeason } from './rules/event-season';
import { findSeeds } from './rules/flowers';
import { refillOrders } from './rules/garden-orders';
import { deliverLetter } from './rules/letters';
import { payOwedScores } from './rules/owed-scores';
import { restock } from './rules/shop';
import { countDay } from './rules/sign-in';
import { config } from './rules/tuning';
import type { Turn } from './turn';

/** Seconds by which a clock may go wrong without anybody noticing. */
const DRIFT = 1800;

/** The times since which and until which players wait. What was paid for keeps its end. */
const SINCE = ['FirstBuyTime', 'fillingSince', 'since', 'start', 'startTime', 'time', 'triggerTime'];
const UNTIL = ['arrival', 'bloomAt', 'endTime', 'endsAt', 'feedAt', 'findAt', 'readyAt', 'richGuestAt'];
const WAITS = new Set([...SINCE, ...UNTIL, 'strokeAt', 'videoAt']);

/** Brings a player up to now: a new day's counts, regrown stamina, drops that nobody picked up. */
export function bringUpToNow(turn: Turn): void {
  const { player, now } = turn;
  if (player.seen > now + DRIFT) forgetWrongTime(turn);
  const day = dayNumber(now);
  if (day > player.day) {
    Object.assign(player, { day, today: {} });
    countDay(turn);
    deliverLetter(turn);
    restock(turn);
  }
  const date = dayNumber(now, 0);
  if (date > player.date) Object.assign(player, { date, sinceMidnight: {} });

  settleEndedCards(turn);
  payOwedScores(turn);
  beginSeason(turn);
  regrow(player.research, now, config(turn, 'Stamina_Time').ParamNum, config(turn, 'Research_energy_max').ParamNum);
  regrow(player.merge, now, config(turn, 'OrderRestoreTime').ParamNum, config(turn, 'OrderMax').ParamNum);
  findSeeds(turn);
  refillOrders(turn);
  player.drops = player.drops.filter(({ expireTime }) => expireTime > now);
}

/** The clock was ahead when the player was last seen. Nobody waits until its times have come. */
function forgetWrongTime({ player, now }: Turn) {
  const ahead = player.seen - now;
  moveBack(player, now, ahead);
  Object.assign(player, {
    seen: now,
    day: Math.min(player.day, dayNumber(now)),
    date: Math.min(player.date, dayNumber(now, 0)),
  });
}

function moveBack(record: object, now: number, ahead: number) {
  for (const [name, value] of Object.entries(record)) {
    if (value && typeof value === 'object') moveBack(value, now, ahead);
    else if (WAITS.has(name) && value > now) Object.assign(record, { [name]: value - ahead });
  }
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
