/*
 * Answers for the club page: a first reward, rewards for check-ins and rewards for tasks, all
 * measured by one count, clubDays. A commit raises that count, the draws mark what has been handed
 * out, and the same helpers work out both the page and the red points, so the two agree on what is
 * due.
 */
import { Code, demand, refuse } from '../refusal';
import { act, ask, type Routes } from '../routes';
import { integer, text } from '../shapes';
import type { Turn } from '../turn';
import { platformOf } from './platform';
import { grant } from './rewards';
import { statusOf } from './task-list';

export const gameCircleRoutes: Routes = {
  '/game_club/getGameClubPageData': ask({ tag: integer }, (turn) => {
    turn.today.set(1, 'clubPage');
    return { ...rookie(turn), ...checkIns(turn), ...tasks(turn) };
  }),

  '/game_club/drawGameClubRookieReward': act({}, (turn) => {
    // Status 0, no day counted yet, and status 2, already drawn, are refused with the same code.
    demand(rookie(turn).rookieRewardInfo.rewardStatus === 1, Code.CLAIMED);
    turn.ever.set(1, 'clubRookie');
    grant(turn, turn.row('GameCircleConst', 1).Rewards);
    return rookie(turn);
  }),

  '/game_club/drawGameClubSignReward': act({}, (turn) => {
    const step = dueCheckIn(turn) ?? refuse(Code.NOTHING);
    // Marked before the answer is built, because checkIns lists the drawn steps from these marks.
    turn.ever.set(1, 'clubSign', step.ID);
    grant(turn, [step.Rewards]);
    return checkIns(turn);
  }),

  '/game_club/drawGameClubTaskReward': act({}, (turn) => {
    // One task per request, the first in the table's order that is due; the client names none.
    const due = tasks(turn).taskDatas.gameClubTasks.find(({ status }) => status === 1) ?? refuse(Code.NOTHING);
    turn.ever.set(1, 'clubTask', due.id);
    grant(turn, turn.row('GameCircleTask', due.id).Rewards);
    return tasks(turn);
  }),

  '/game_club/commitUpdateGameClubData': act({ signature: text, encryptedData: text, iv: text }, (turn) => {
    if (platformOf(turn) !== 'wechat') return {};
    // Has to come before the mark of the day is set: a second commit on the same day finds the
    // mark and leaves the count alone.
    if (!turn.today.of('clubCheckIn')) turn.ever.add(1, 'clubDays');
    turn.today.set(1, 'clubCheckIn');
    return {};
  }),
};

export function clubRedPoints(turn: Turn) {
  return {
    rookie: rookie(turn).rookieRewardInfo.rewardStatus === 1,
    sign: dueCheckIn(turn) !== undefined,
    task: tasks(turn).taskDatas.gameClubTasks.some(({ status }) => status === 1),
    login: !turn.today.of('clubPage'),
  };
}

function rookie({ ever }: Turn) {
  return { rookieRewardInfo: { rewardStatus: ever.of('clubRookie') ? 2 : ever.of('clubDays') ? 1 : 0 } };
}

function checkIns({ tables, ever }: Turn) {
  const drawn = tables.list('GameCircleSign').filter(({ ID }) => ever.of('clubSign', ID));
  return { signInfo: { accumulatedCheckInDays: ever.of('clubDays'), rewardIdsOfDrawn: drawn.map(({ ID }) => ID) } };
}

function dueCheckIn({ tables, ever }: Turn) {
  // With 7 days counted and steps at 3 and 7 days, the one listed first is due, and the other once
  // that has been drawn.
  return tables.list('GameCircleSign').find(({ ID, Days }) => Days <= ever.of('clubDays') && !ever.of('clubSign', ID));
}

/** Every task counts the days on which the player visited the club. */
function tasks({ tables, ever }: Turn) {
  const gameClubTasks = tables.list('GameCircleTask').map(({ ID, Progress }) => {
    // Capped, so that 12 days show as 10 of 10.
    const progress = Math.min(ever.of('clubDays'), Progress);
    return { id: ID, progress, status: statusOf(progress, Progress, ever.of('clubTask', ID)) };
  });
  return { taskDatas: { gameClubTasks } };
}
