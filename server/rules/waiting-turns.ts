import { CostType } from '@/game/common/cost-type';
import { ActivityId, FuncId } from '@/game/common/vocabulary';
import type { Turn } from '../turn';
import { isOpen } from './functions';
import { inspirationRecord } from './inspiration';
import { goods } from './shop-record';
import { isBackFromTravel } from './travel';

/** Buttons of the main screen that call the player at once. More of them say nothing any more. */
const MOST_CALLS = 5;

export const EVENT_POINTS: Readonly<Record<ActivityId, readonly number[]>> = {
  [ActivityId.Summer]: [20101, 20102, 20103, 20104],
  [ActivityId.NewYear]: [10001, 10002, 10003, 10004, 10005],
  [ActivityId.Sakura]: [10006, 10007, 10008],
};

const TRIP = 7;
const ALBUMS_AND_PASSES = [3, 21000];
/** The client marks them, too. */
export const SHARED = [...ALBUMS_AND_PASSES, TRIP];

/** Points of the buttons that wait their turn, the most welcome first. */
const BUTTONS: readonly (readonly number[])[] = [
  [TRIP],
  [9, 1101, 1102, 1103],
  [18, 19],
  EVENT_POINTS[ActivityId.NewYear],
  EVENT_POINTS[ActivityId.Sakura],
  EVENT_POINTS[ActivityId.Summer],
  [17],
  [13, 14],
  [4, 5],
  [10009, 10010, 10011, 10012],
];

/** Buttons that call at once, and when: most of them the client marks by itself. */
const OTHERS: readonly [FuncId, (turn: Turn) => boolean][] = [
  [FuncId.SIGN, ({ player: { sign } }) => sign.states.slice(0, sign.days).some((state) => state < 2)],
  [FuncId.PRIVILEGE, ({ today }) => !today.of('dailyGems')],
  [FuncId.SHOP, (turn) => !turn.today.of('wheel') || goods(turn).remainFreeRefreshCountToday > 0],
  [FuncId.INSPIRATION, hasIdeas],
  [FuncId.GARDEN, hasIdlePlot],
  [FuncId.TOUR, isBackSinceMorning],
];

/**
 * Puts off what can wait until the player has seen to some of the rest, so that a red dot is worth following. Whoever has checked in today
 * hears of one more in any case: some never care for the rest.
 */
export function takeTurns(turn: Turn, points: Record<number, boolean>): Record<number, boolean> {
  if (!turn.today.of('begun')) turn.today.set(turn.now, 'begun');
  const others = OTHERS.filter(([func, isMarked]) => isOpen(turn, func) && isMarked(turn));
  const room = MOST_CALLS - others.length - ALBUMS_AND_PASSES.filter((key) => points[key]).length;
  const waits = (key: number) => points[key] && !(key === TRIP && isBackSinceMorning(turn));
  const calling = BUTTONS.filter((keys) => keys.some(waits));
  const { days, states } = turn.player.sign;
  const least = (states[days - 1] ?? 0) > 0 ? 1 : 0;
  const later = calling.slice(Math.max(least, room)).flat();
  return { ...points, ...Object.fromEntries(later.map((key) => [key, false])) };
}

/** The trip has ended since the first visit of the day: the player has seen it, or comes back for it. */
function isBackSinceMorning(turn: Turn) {
  return isBackFromTravel(turn) && turn.player.travel!.arrival >= turn.today.of('begun');
}

function hasIdeas(turn: Turn) {
  const { inspirationStorage, statusOfInspirationQuickReturn } = inspirationRecord(turn);
  return inspirationStorage > 0 || statusOfInspirationQuickReturn <= CostType.VIDEO;
}

function hasIdlePlot({ player, now }: Turn) {
  return player.garden.lands.some(({ isOpen, plots }) => isOpen && plots.some(({ bloomAt }) => bloomAt <= now));
}
