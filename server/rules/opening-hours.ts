import type { Turn } from '../turn';
import { accrueOffline } from './offline-revenue';
import { config } from './tuning';

/** The quickest guest of the best team, with every buff and a player who taps each bubble at once, needs a seat for 15 seconds. */
const SECONDS_A_DISH = 12;
/** Whose dishes can be reported later, all at once: far more than a lost connection holds back. */
const MOST_SECONDS = 600;
const FIRST_SEATS = 4;

/**
 * Counts the time since the player was last seen. After a short one the restaurant has been open, and its seats may have been taken;
 * after a long one it was closed, and has earned by itself.
 */
export function keepTime(turn: Turn): void {
  const { player, now } = turn;
  const away = Math.max(0, now - player.seen);
  const seats = seatsOf(turn);
  accrueOffline(turn);
  // The clock was put back, and nobody knows any more when special visitors were here.
  if (player.seen > now) player.visits = {};
  if (away < config(turn, 'Offline_Money_time').ParamNum) player.seatTime += away * seats;
  player.seatTime = Math.min(player.seatTime, MOST_SECONDS * seats);
  player.seen = now;
}

/** How many of these dishes a full house can have served since the last ones. */
export function servedOf(turn: Turn, dishes: number): number {
  keepTime(turn);
  const served = Math.min(dishes, Math.floor(turn.player.seatTime / SECONDS_A_DISH));
  turn.player.seatTime -= served * SECONDS_A_DISH;
  return served;
}

function seatsOf({ player, tables }: Turn) {
  const inUse = player.furniture.filter((piece) => piece.inUse && piece.level > 0);
  return inUse.reduce((sum, { id }) => sum + (tables.get('Furniture', id)?.SeatPoints.length ?? 0), 0) || FIRST_SEATS;
}
