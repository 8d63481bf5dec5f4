/*
 * Runs the surf game of an event, with its rankings by distance and by shells. A run is null,
 * under way or handed in, and this state steers the routes: a start during a run under way is
 * free, a start over a handed-in run pays that one out first, and collecting clears it. Starting
 * and looking belong to one route table, reporting and collecting to another. Both share the run
 * in the event's state and the best results in its tally.
 */
import { CostType } from '@/game/common/cost-type';
import type { Func } from '@/game/common/records';
import { ActivityFuncId, ActivityId, ItemId } from '@/game/common/vocabulary';
import type { OwnEvent } from '../player';
import { Code, demand, refuse } from '../refusal';
import { act, ask, type Routes } from '../routes';
import { whole } from '../shapes';
import type { Turn } from '../turn';
import { functionOf } from './event-address';
import { eventState, eventTally, grantInEvent } from './event-state';
import { costType, doubled, watchVideo } from './payment';

const VIDEO_RUNS = 3;
/** A surfer between two lanes touches the shells of both. */
const MOST_SHELLS_A_LINE = 2;
const TICKETS_SOLD = 30103;
const BASE_COIN = ItemId.ACTIVITY_COIN;

/** What each ranking of the surf game compares. */
const RANKINGS: Record<number, 'bestWave' | 'bestShell'> = { 1: 'bestWave', 2: 'bestShell' };

/** The other guests of the camp, with their pictures. One of them has no name. */
const RIVALS = [
  { nick: 'Mika', face: 31, bestWave: 212, bestShell: 254 },
  { nick: 'Old Kelp', face: 28, bestWave: 187, bestShell: 168 },
  { nick: 'Yuna', face: 21, bestWave: 160, bestShell: 203 },
  { nick: 'Waddle', face: 33, bestWave: 141, bestShell: 119 },
  { nick: 'Tomo', face: 26, bestWave: 118, bestShell: 141 },
  { nick: 'Granny Wave', face: 23, bestWave: 97, bestShell: 126 },
  { nick: '', face: 0, bestWave: 85, bestShell: 60 },
  { nick: 'Bruno', face: 22, bestWave: 74, bestShell: 81 },
  { nick: 'Hammer', face: 24, bestWave: 52, bestShell: 47 },
  { nick: 'Noah', face: 29, bestWave: 33, bestShell: 25 },
];
const FIRST_RIVAL = 100_381;

type Run = NonNullable<OwnEvent['run']>;

/** The distance of a run that has not been handed in. */
const UNKNOWN = -1;
/**
 * With no run the comparison is with undefined, so null counts as not under way.
 */
const isUnderWay = (run: Run | null) => run?.wave === UNKNOWN;

const funcIdInfo = functionOf(ActivityFuncId.MiniGame);

export const surfRoutes: Routes = {
  '/newactivity/newActivityExtremeSufingGetPageData': ask({ funcIdInfo }, (turn, { funcIdInfo }) => {
    const tally = eventTally(turn, funcIdInfo.activityId);
    // A run that was handed in but not collected is sent along as `unclaimed`, with the same
    // result its report gave.
    const { run } = eventState(turn, funcIdInfo.activityId);
    return {
      funcIdInfo,
      ...runsLeft(turn, funcIdInfo),
      maxShell: tally.of('bestShell'),
      maxWave: tally.of('bestWave'),
      unclaimed: run && !isUnderWay(run) ? resultOf(turn, funcIdInfo, run) : undefined,
      commodityIdAndBoughtNumMap: { [TICKETS_SOLD]: tally.of('paid', TICKETS_SOLD) },
    };
  }),

  '/newactivity/newActivityExtremeSufingStartGame': act({ funcIdInfo, costType }, (turn, { funcIdInfo, costType }) => {
    const state = eventState(turn, funcIdInfo.activityId);
    // Both tests need the old run, so it is replaced only after them. Payment comes first.
    if (!isUnderWay(state.run)) payRun(turn, funcIdInfo, costType);
    // The new run would overwrite these rewards, so they are given now, undoubled.
    if (state.run && !isUnderWay(state.run)) payOut(turn, funcIdInfo, state.run);
    state.run = { start: turn.now, wave: UNKNOWN, shell: 0 };
    return { funcIdInfo, ...runsLeft(turn, funcIdInfo) };
  }),

  '/newactivity/newActivityGetLeaderboard': ask(
    { funcIdInfo, rankInstanceId: whole, listLen: whole },
    (turn, { funcIdInfo, rankInstanceId, listLen }) => {
      // Also serves as the key into the tally and into each rival, so the player and the rivals
      // are compared by the same measure.
      const best = RANKINGS[rankInstanceId] ?? refuse();
      const { roleId } = turn.player;
      const own = { score: eventTally(turn, funcIdInfo.activityId).of(best), nick: '', roleId, avatarUrl: '' };
      const rivals = RIVALS.map(({ nick, face, [best]: score }, index) => ({
        score,
        nick,
        roleId: FIRST_RIVAL + index,
        avatarUrl: face ? `ui://Icons/diner_${face}` : '',
      }));
      // The player comes first and the sort is stable, so a tie goes to the player: a best
      // distance of 160 is rank 3. With no score yet the player is not listed and gets rank -1.
      const all = own.score > 0 ? [own, ...rivals] : rivals;
      const rankList = all.sort((a, b) => b.score - a.score).map((entry, index) => ({ rank: index + 1, ...entry }));
      const rankOfSelf = rankList.find((entry) => entry.roleId === roleId) ?? { rank: -1, ...own };
      return { funcIdInfo, rankList: rankList.slice(0, listLen || rankList.length), rankOfSelf };
    },
  ),
};

/** These are answered after the season, too: a run that is under way when it ends still pays. */
export const surfResultRoutes: Routes = {
  '/newactivity/newActivityExtremeSufingEndGame': act({ funcIdInfo, wave: whole, shell: whole }, (turn, body) => {
    const run = eventState(turn, body.funcIdInfo.activityId).run ?? refuse();
    // A repeated report changes nothing: the first one stands, bests and notes are not touched
    // again, and the stored result is returned.
    if (isUnderWay(run)) {
      // Limited before the shells are, since their limit is worked out from this value.
      run.wave = Math.min(body.wave, turn.now - run.start);
      run.shell = Math.min(body.shell, mostShells(boardOf(turn, body.funcIdInfo).LevelStages, run.wave));
      const tally = eventTally(turn, body.funcIdInfo.activityId);
      tally.set(Math.max(run.wave, tally.of('bestWave')), 'bestWave');
      tally.set(Math.max(run.shell, tally.of('bestShell')), 'bestShell');
      turn.note('surf');
      turn.note('shells', run.shell);
    }
    return { funcIdInfo: body.funcIdInfo, ...resultOf(turn, body.funcIdInfo, run) };
  }),

  '/newactivity/newActivityExtremeSufingDrawExtraReward': act(
    { funcIdInfo, costType },
    (turn, { funcIdInfo, costType }) => {
      const state = eventState(turn, funcIdInfo.activityId);
      demand(state.run && !isUnderWay(state.run), Code.NOTHING);
      // `doubled` is evaluated before `payOut` begins, so its factor covers shells and bonuses
      // alike. The run is cleared afterwards, which rules out a second payout.
      payOut(turn, funcIdInfo, state.run, doubled(turn, costType));
      state.run = null;
      return { funcIdInfo };
    },
  ),
};

export function hasFreeRun(turn: Turn): boolean {
  const info = { activityId: ActivityId.Summer, funcIdPureInfo: { activityFuncId: 1, activityInstanceId: 1 } };
  return turn.tables.list('NewEventGame').length > 0 && runsLeft(turn, info).freeCount > 0;
}

/** How many shells somebody can have collected in that many seconds. */
export function mostShells(stages: readonly (readonly number[])[], seconds: number): number {
  // Sums over the stages, which must be sorted by start. Take one from 0 with interval 1000 and
  // most 3, then one from 20 with interval 500 and most 1. For 29 seconds the first has 20 / 0.5 =
  // 40 lines of 2 shells, the second 10 / 0.25 = 40 lines of 1, so 120 in all.
  return stages.reduce((sum, [start = 0, , interval = 0, , , most = 0], index) => {
    // A stage ends where the next begins, the last one with the run. The added second covers the
    // one in progress; stages not reached contribute nothing.
    const end = Math.min(seconds + 1, stages[index + 1]?.[0] ?? Number.POSITIVE_INFINITY);
    const lines = end > start ? Math.ceil((end - start) / (interval / 2000)) : 0;
    return sum + lines * Math.min(most, MOST_SHELLS_A_LINE);
  }, 0);
}

function boardOf(turn: Turn, { funcIdPureInfo }: Func) {
  return turn.row('NewEventGame', funcIdPureInfo.activityInstanceId);
}

/**
 * Charges for one run. Whatever is neither free nor a ticket is treated as a video, which has its
 * own daily limit.
 */
function payRun(turn: Turn, info: Func, costType: number) {
  const { freeCount, adCount } = runsLeft(turn, info);
  if (costType === CostType.FREE) {
    demand(freeCount > 0, Code.DAY_LIMIT);
    turn.today.add(1, 'surf');
  } else if (costType === CostType.EVENT_TICKET) {
    const [item = 0, nums = 0] = boardOf(turn, info).Ticket;
    turn.take(item, nums);
  } else {
    demand(adCount > 0, Code.DAY_LIMIT);
    watchVideo(turn, costType);
    turn.today.add(1, 'surfVideo');
  }
}

/** A run that is under way may have broken off, with the game or its line: then it is surfed again for nothing. */
function runsLeft(turn: Turn, info: Func) {
  return {
    isUnderWay: isUnderWay(eventState(turn, info.activityId).run),
    freeCount: Math.max(0, boardOf(turn, info).FreeTimes - turn.today.of('surf')),
    adCount: Math.max(0, VIDEO_RUNS - turn.today.of('surfVideo')),
  };
}

/**
 * Describes the rewards of a run without giving them, and before any doubling.
 */
function resultOf(turn: Turn, info: Func, { shell, wave }: Run) {
  return {
    itemsOfBase: shell ? [{ id: BASE_COIN, nums: shell }] : [],
    itemsOfExtra: bonuses(turn, info, wave).map(([, id, nums]) => ({ id, nums })),
    wave,
  };
}

/**
 * Gives the rewards but leaves the run in place, so the caller has to replace or clear it.
 */
function payOut(turn: Turn, info: Func, { shell, wave }: Run, times = 1) {
  turn.give(BASE_COIN, shell * times);
  // The counts are multiplied here because `grantInEvent` is handed no factor.
  const prizes = bonuses(turn, info, wave).map(([kind, id, nums]) => [kind, id, nums * times] as const);
  grantInEvent(turn, info.activityId, prizes);
}

function bonuses(turn: Turn, info: Func, seconds: number) {
  // A threshold equal to the distance is reached, and lower ones pay as well: 60 earns the bonuses
  // at 30 and at 60.
  return boardOf(turn, info)
    .DistanceBonus.filter(([, , , needed]) => needed <= seconds)
    .map(([kind, id, nums]): [number, number, number] => [kind, id, nums]);
}
