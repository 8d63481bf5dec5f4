/*
 * Lists and pays out daily tasks and achievements, which share one table and differ by `TaskType`.
 * `openTasks` decides what is on offer, and listing, claiming and the checks for due tasks all go
 * through it. Progress and claims of daily tasks are kept in `turn.sinceMidnight`, those of
 * achievements in `turn.ever`.
 */
import type { Task } from '@/game/common/records';
import type { Tables } from '@/game/common/rows';
import { Code, demand, refuse } from '../refusal';
import { act, ask, type Routes, unused } from '../routes';
import { oneOf, whole } from '../shapes';
import type { Turn } from '../turn';
import { addPassPoints, isFullOfPoints } from './gem-pass';
import { grant } from './rewards';
import { isWithinReach, progressOf, statusOf } from './task-list';

const ACHIEVEMENT = 1;
const DAILY = 2;
/** The table holds more, for players who have nothing left to do for one of the first. */
const TASKS_A_DAY = 8;
type Kind = typeof ACHIEVEMENT | typeof DAILY;

export const otherTaskRoutes: Routes = {
  '/other_task/otherTaskGetPageData': ask({ taskType: oneOf(ACHIEVEMENT, DAILY) }, (turn, { taskType }) => ({
    taskList: openTasks(turn, taskType),
    incDiamondRewardForDiamondDailyTask: 0,
    incLoveCoinRewardForLoveCoinDailyTask: 0,
  })),

  '/other_task/otherTaskDrawRewards': act({ taskId: whole }, (turn, { taskId }) => {
    const row = turn.row('DailyTasks', taskId);
    const kind = row.TaskType as Kind;
    // Only a task that is on offer can be claimed: a later step of a ladder is refused while an
    // earlier one is open.
    const task = openTasks(turn, kind).find(({ id }) => id === taskId) ?? refuse();
    demand(task.status !== 2, Code.CLAIMED);
    demand(task.status === 1, Code.GOAL);
    // Noted before the tasks are listed again below, so that the ladder moves on to its next step.
    claims(turn, kind).set(1, 'task', taskId);
    grant(turn, row.Rewards);
    addPassPoints(turn, row.DiamondPassRewards[0]?.[2] ?? 0);
    const next =
      kind === ACHIEVEMENT && openTasks(turn, kind).find(({ id }) => isSameLadder(turn.row('DailyTasks', id), row));
    // After the last step the ladder still shows that step, with the id just claimed, so no next
    // task is told.
    return {
      otherTaskInfo: { ...task, status: 2 },
      ...(next && next.id !== taskId && { nextOtherTaskInfo: next }),
      isFullExpOfDiamondPassport: isFullOfPoints(turn),
    };
  }),

  '/other_task/otherTaskDrawEnergyRewards': unused,
};

/**
 * For daily tasks this check also marks the offered ones, as `openTasks` does whenever it runs.
 */
function isTaskDue(turn: Turn, kind: Kind): boolean {
  return openTasks(turn, kind).some(({ status }) => status === 1);
}

export const dueAchievement = (turn: Turn) => isTaskDue(turn, ACHIEVEMENT);
export const dueDailyTask = (turn: Turn) => isTaskDue(turn, DAILY);

/**
 * The tasks of the day, and those that were among them before another came back; or one step of every ladder of achievements: the
 * first not claimed, else the last.
 */
function openTasks(turn: Turn, kind: Kind): Task[] {
  const rows = turn.tables.list('DailyTasks').filter(({ TaskType }) => TaskType === kind);
  const tasks = rows.map((row) => ({ row, task: taskOf(turn, row) }));
  if (kind === DAILY) {
    const possible = tasks.filter(({ row, task }) => isWithinReach(turn, row, task.progress));
    const { sinceMidnight } = turn;
    // Places count from 0, so the first eight possible tasks are offered. If an earlier task
    // becomes possible again and pushes the eighth to place 8, its mark keeps it in the list.
    const offered = possible.filter(({ row }, place) => place < TASKS_A_DAY || sinceMidnight.of('offered', row.ID));
    for (const { row } of offered) sinceMidnight.set(1, 'offered', row.ID);
    return offered.map(({ task }) => task);
  }
  const ladders = [...new Set(rows.map(({ Name }) => Name))];
  return ladders.map((name) => {
    const steps = tasks.filter(({ row }) => row.Name === name).map(({ task }) => task);
    // Relies on the table listing the steps in order. With two of three claimed, the third is
    // shown.
    return steps.find(({ status }) => status !== 2) ?? steps.at(-1)!;
  });
}

function isSameLadder(a: Tables['DailyTasks'], b: Tables['DailyTasks']) {
  return a.Name === b.Name;
}

function taskOf(turn: Turn, row: Tables['DailyTasks']): Task {
  const kind = row.TaskType as Kind;
  const counted = kind === DAILY ? turn.sinceMidnight : turn.ever;
  // Capped at the goal: 12 of 10 is told as 10.
  const progress = Math.min(progressOf(turn, row, counted), row.Progress);
  return { id: row.ID, progress, status: statusOf(progress, row.Progress, claims(turn, kind).of('task', row.ID)) };
}

function claims(turn: Turn, kind: Kind) {
  return kind === DAILY ? turn.sinceMidnight : turn.ever;
}
