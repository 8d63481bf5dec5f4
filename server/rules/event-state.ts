import { ActivityId, ItemId } from '@/game/common/vocabulary';
import { DAY, dayNumber, nextDayStart } from '../calendar';
import type { OwnEvent } from '../player';
import { Code, demand } from '../refusal';
import type { Routes } from '../routes';
import { fields, whole } from '../shapes';
import type { Turn } from '../turn';
import { grant, type Prize, withoutDoubles } from './rewards';
import { Tally } from './tally';

/** Days. Each event has a whole season to itself. */
const SEASON = 14;

/** The season of the first of January is always New Year's; the others follow in this order. */
const TURNS = [ActivityId.NewYear, ActivityId.Sakura, ActivityId.Summer];

/** What each event pays with. */
export const EVENT_COINS: Record<ActivityId, ItemId> = {
  [ActivityId.Summer]: ItemId.ACTIVITY_COIN,
  [ActivityId.NewYear]: ItemId.NEW_YEAR_SCORE,
  [ActivityId.Sakura]: ItemId.SAKURA_ACTIVITY_COIN,
};

export const runningEvent = (turn: Turn): ActivityId => eventOf(seasonOf(turn));

function eventOf(season: number): ActivityId {
  const lastDay = new Date((season * SEASON + SEASON - 1) * DAY * 1000);
  const newYear = Math.floor(Date.UTC(lastDay.getUTCFullYear(), 0) / 1000 / DAY / SEASON);
  return TURNS[(season - newYear) % TURNS.length]!;
}

/** Start and end of the running season, and its day, from 1. */
export function seasonTimes(turn: Turn) {
  const day = (dayNumber(turn.now) % SEASON) + 1;
  const startTime = nextDayStart(turn.now, 1 - day);
  return { startTime, endTime: nextDayStart(turn.now, 1 - day + SEASON), day };
}

/** The event that has its season and, on its last day, the one that comes next. */
export function announcedEvents(turn: Turn) {
  const { startTime, endTime, day } = seasonTimes(turn);
  const running = { activityId: runningEvent(turn), startTime, endTime };
  if (day < SEASON) return [running];
  const next = eventOf(seasonOf(turn) + 1);
  return [running, { activityId: next, startTime: endTime, endTime: nextDayStart(turn.now, 1 + SEASON) }];
}

/** What the player did in the running season of an event, or else in its last one. */
export function eventState({ player }: Turn, activityId: number): OwnEvent {
  player.events[activityId] ??= { season: 0, counts: {}, before: { ...player.ever }, run: null };
  return player.events[activityId];
}

export function eventTally(turn: Turn, activityId: number): Tally {
  return new Tally(eventState(turn, activityId).counts);
}

/** Pass points go to the pass of the event, not to the bag. */
export function grantInEvent(turn: Turn, activityId: number, prizes: readonly Prize[]): void {
  grant(turn, withoutDoubles(turn, prizes));
  const points = prizes.reduce((sum, [, id, n = 0]) => sum + (id === ItemId.ACTIVITY_PASS_EXP ? n : 0), 0);
  turn.take(ItemId.ACTIVITY_PASS_EXP, points);
  eventTally(turn, activityId).add(points, 'passExp');
}

const address = fields({ funcIdInfo: fields({ activityId: whole }) });

/** Refuses requests to an event that has no season now. */
export function inSeason(routes: Routes): Routes {
  const guarded = Object.entries(routes).map(([path, { reports, answer }]) => {
    const answerInSeason = (turn: Turn, body: unknown) => {
      demand(address(body).funcIdInfo.activityId === runningEvent(turn), Code.EVENT_OVER);
      return answer(turn, body);
    };
    return [path, { reports, answer: answerInSeason }];
  });
  return Object.fromEntries(guarded);
}

export function seasonOf({ now }: Turn) {
  return Math.floor(dayNumber(now) / SEASON);
}
