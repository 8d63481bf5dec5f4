/*
 * Runs the surf game of an event: a run is paid for, reported, then collected. The run lies in the
 * event's state, where a `wave` of -1 means under way and 0 or more means reported, and collecting
 * sets it to null. Best results go to the event's tally, the runs used today to `turn.today`. The
 * leaderboard mixes the player's best distance with fixed rivals.
 */
import type { Func } from '@/game/common/records';
import { ActivityFuncId, ActivityId, ItemId } from '@/game/common/vocabulary';
import { Code, demand } from '../refusal';
import { act, ask, type Routes } from '../routes';
import { whole } from '../shapes';
import type { Turn } from '../turn';
import { functionOf } from './event-address';
import { eventState, eventTally } from './event-state';
import { Cost, costType, doubled, watchVideo } from './payment';
import { grant } from './rewards';

const VIDEO_RUNS = 3;
const MOST_SHELLS_A_SECOND = 5;
const TICKETS_SOLD = 30103;
const BASE_COIN = ItemId.ACTIVITY_COIN;

/** The best distances of the other guests of the camp. */
const RIVALS: [string, number][] = [
  ['Mika', 212],
  ['Old Finn', 187],
  ['Yuna', 160],
  ['Pepper', 141],
  ['Tomo', 118],
  ['Lili', 97],
  ['Bruno', 74],
  ['Hana', 52],
  ['Noah', 33],
];

const funcIdInfo = functionOf(ActivityFuncId.MiniGame);

export const surfRoutes: Routes = {
  '/newactivity/newActivityExtremeSufingGetPageData': ask({ funcIdInfo }, (turn, { funcIdInfo }) => {
    const tally = eventTally(turn, funcIdInfo.activityId);
    return {
      funcIdInfo,
      ...runsLeft(turn, funcIdInfo),
      maxShell: tally.of('bestShell'),
      maxWave: tally.of('bestWave'),
      commodityIdAndBoughtNumMap: { [TICKETS_SOLD]: tally.of('paid', TICKETS_SOLD) },
    };
  }),

  '/newactivity/newActivityExtremeSufingStartGame': act({ funcIdInfo, costType }, (turn, { funcIdInfo, costType }) => {
    const { freeCount, adCount } = runsLeft(turn, funcIdInfo);
    if (costType === Cost.FREE) {
      // Tested before counting, and the same `surf` counter is what `runsLeft` subtracts from the
      // free runs.
      demand(freeCount > 0, Code.DAY_LIMIT);
      turn.today.add(1, 'surf');
    } else if (costType === Cost.EVENT_TICKET) {
      const [item = 0, nums = 0] = boardOf(turn, funcIdInfo).Ticket;
      turn.take(item, nums);
    } else {
      demand(adCount > 0, Code.DAY_LIMIT);
      watchVideo(turn, costType);
      turn.today.add(1, 'surfVideo');
    }
    eventState(turn, funcIdInfo.activityId).run = { start: turn.now, wave: -1, shell: 0 };
    return { funcIdInfo, ...runsLeft(turn, funcIdInfo) };
  }),

  '/newactivity/newActivityExtremeSufingEndGame': act({ funcIdInfo, wave: whole, shell: whole }, (turn, body) => {
    const { run } = eventState(turn, body.funcIdInfo.activityId);
    // A run can be reported once: afterwards its `wave` is no longer negative.
    demand(run && run.wave < 0);
    // The distance cannot exceed the time since the start: 90 reported after 60 seconds is stored
    // as 60.
    run.wave = Math.min(body.wave, turn.now - run.start);
    // Uses the distance as just limited, plus one for the second in progress, so 60 allows 5 * 61
    // = 305 shells.
    run.shell = Math.min(body.shell, MOST_SHELLS_A_SECOND * (run.wave + 1));
    const tally = eventTally(turn, body.funcIdInfo.activityId);
    tally.set(Math.max(run.wave, tally.of('bestWave')), 'bestWave');
    tally.set(Math.max(run.shell, tally.of('bestShell')), 'bestShell');
    // Only announces the rewards; they are given when the run is collected.
    return {
      funcIdInfo: body.funcIdInfo,
      itemsOfBase: run.shell ? [{ id: BASE_COIN, nums: run.shell }] : [],
      itemsOfExtra: bonuses(turn, body.funcIdInfo, run.wave).map(([, id, nums]) => ({ id, nums })),
      wave: run.wave,
    };
  }),

  '/newactivity/newActivityExtremeSufingDrawExtraReward': act(
    { funcIdInfo, costType },
    (turn, { funcIdInfo, costType }) => {
      const state = eventState(turn, funcIdInfo.activityId);
      demand(state.run && state.run.wave >= 0, Code.NOTHING);
      // The factor applies to shells and bonuses alike.
      const times = doubled(turn, costType);
      turn.give(BASE_COIN, state.run.shell * times);
      grant(turn, bonuses(turn, funcIdInfo, state.run.wave), times);
      // Clearing the run keeps it from being collected twice.
      state.run = null;
      return { funcIdInfo };
    },
  ),

  '/newactivity/newActivityGetLeaderboard': ask({ funcIdInfo, listLen: whole }, (turn, { funcIdInfo, listLen }) => {
    const { roleId } = turn.player;
    const best = eventTally(turn, funcIdInfo.activityId).of('bestWave');
    const own = { score: best, nick: '', roleId, avatarUrl: '' };
    const rivals = RIVALS.map(([nick, score], index) => ({ score, nick, roleId: index + 1, avatarUrl: '' }));
    // Without a distance the player is left out of the list and gets rank -1. On a tie the rival
    // stands first, since the sort is stable and the player comes last: a best of 160 is rank 4.
    const all = best > 0 ? [...rivals, own] : rivals;
    const rankList = all.sort((a, b) => b.score - a.score).map((entry, index) => ({ rank: index + 1, ...entry }));
    const rankOfSelf = rankList.find((entry) => entry.roleId === roleId) ?? { rank: -1, ...own };
    // A `listLen` of 0 asks for the whole list.
    return { funcIdInfo, rankList: rankList.slice(0, listLen || rankList.length), rankOfSelf };
  }),
};

export function hasFreeRun(turn: Turn): boolean {
  const info = { activityId: ActivityId.Summer, funcIdPureInfo: { activityFuncId: 1, activityInstanceId: 1 } };
  // The table is tested first, so that no board is looked up when it has no rows.
  return turn.tables.list('NewEventGame').length > 0 && runsLeft(turn, info).freeCount > 0;
}

function boardOf(turn: Turn, { funcIdPureInfo }: Func) {
  return turn.row('NewEventGame', funcIdPureInfo.activityInstanceId);
}

function runsLeft(turn: Turn, info: Func) {
  return {
    freeCount: Math.max(0, boardOf(turn, info).FreeTimes - turn.today.of('surf')),
    adCount: Math.max(0, VIDEO_RUNS - turn.today.of('surfVideo')),
  };
}

function bonuses(turn: Turn, info: Func, seconds: number) {
  // Bonuses add up: with thresholds of 30, 60 and 90, a run of 60 earns the first two. The
  // threshold itself is dropped from the result.
  return boardOf(turn, info)
    .DistanceBonus.filter(([, , , needed]) => needed <= seconds)
    .map(([kind, id, nums]): [number, number, number] => [kind, id, nums]);
}
