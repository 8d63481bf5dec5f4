import { DAY, dayNumber, nextDayStart } from '../calendar';
import type { OwnEvent } from '../player';
import type { Turn } from '../turn';
import { Tally } from './tally';

/** Events run in seasons, one after the other, so that there is always one. */
const SEASON = 14;

/** What the player did in the running season of an event. A new season starts with nothing. */
export function eventState(turn: Turn, activityId: number): OwnEvent {
  const { events, ever } = turn.player;
  const season = seasonOf(turn);
  const known = events[activityId];
  if (known?.season === season) return known;
  events[activityId] = { season, counts: {}, before: { ...ever }, run: null };
  return events[activityId];
}

export function eventTally(turn: Turn, activityId: number): Tally {
  return new Tally(eventState(turn, activityId).counts);
}

/** Start and end of the running season, and its day, from 1. */
export function seasonTimes(turn: Turn) {
  const day = (dayNumber(turn.now) % SEASON) + 1;
  const startTime = nextDayStart(turn.now, 1 - day);
  return { startTime, endTime: startTime + SEASON * DAY, day };
}

function seasonOf({ now }: Turn) {
  return Math.floor(dayNumber(now) / SEASON);
}
