import type { Tables } from '@/game/common/rows';
import { RewardsTypeItem, StaffType, TaskConditionType, TaskStatus } from '@/game/common/vocabulary';
import type { Turn } from '../turn';
import type { Prize } from './rewards';

type Task = Tables['Task'];

/** What a main task asks about. Everything counts since the role began, so what is done already counts too. */
type Measure = (turn: Turn, first: number, second?: number) => number;

const done =
  (deed: string): Measure =>
  ({ ever }) =>
    ever.of(deed);

/** The jobs that a task counts. */
const JOBS: Partial<Record<TaskConditionType, readonly StaffType[]>> = {
  [TaskConditionType.HIRE_WAITER]: [StaffType.KITCHEN_WAITER, StaffType.BBQ_WAITER],
  [TaskConditionType.HIRE_CHEF]: [StaffType.KITCHEN_CHEF, StaffType.KITCHEN_COOK, StaffType.BBQ_CHEF],
  [TaskConditionType.HIRE_CASHIER]: [StaffType.KITCHEN_CASHIER, StaffType.BBQ_CASHIER],
  [TaskConditionType.ACTOR_COUNT]: [StaffType.ACTOR],
};

const employed =
  (condition: TaskConditionType): Measure =>
  ({ player, tables }) =>
    player.employees.filter(({ staffId }) => JOBS[condition]!.includes(tables.get('Staff', staffId)?.Class ?? 0))
      .length;

const MEASURES: Record<TaskConditionType, Measure> = {
  [TaskConditionType.UNLOCK_FURNITURE]: ({ player }, id, level = 1) =>
    player.furniture.some((piece) => piece.id === id && piece.level >= level) ? 1 : 0,
  [TaskConditionType.SERVING_CUSTOMERS]: done('served'),
  [TaskConditionType.COOKBOOK_STUDY]: done('study'),
  [TaskConditionType.COOKBOOK_UPGRADE]: done('dishUpgrade'),
  [TaskConditionType.GAME_CONSOLE_LOTTERY]: done('blindBox'),
  [TaskConditionType.RESTAURANT_UPGRADE]: ({ player }, level) => (player.level >= level ? 1 : 0),
  [TaskConditionType.RESTAURANT_EARNING]: done('earning'),
  [TaskConditionType.COLLECT_FURNITURE]: done('furniture'),
  [TaskConditionType.HIRE_WAITER]: employed(TaskConditionType.HIRE_WAITER),
  [TaskConditionType.HIRE_CHEF]: employed(TaskConditionType.HIRE_CHEF),
  [TaskConditionType.COLLECT_INSPECTION]: done('inspiration'),
  [TaskConditionType.COST_STAMINA]: done('research'),
  [TaskConditionType.EMPLOYEE_UPGRADE]: done('training'),
  [TaskConditionType.HIRE_CASHIER]: employed(TaskConditionType.HIRE_CASHIER),
  [TaskConditionType.ACTOR_COUNT]: employed(TaskConditionType.ACTOR_COUNT),
  [TaskConditionType.COOKBOOK_SELL]: ({ player, ever }, dish, count) =>
    count === undefined ? ever.of('sale') : (player.dishes.find(({ id }) => id === dish)?.sales ?? 0),
  [TaskConditionType.FOUND_CUSTOMER]: ({ player }) => player.diners.length,
  [TaskConditionType.MIX_GAME_TASK]: done('mergeTask'),
};

/** Conditions whose number says what is to be reached, not how often. */
const ONCE = [TaskConditionType.UNLOCK_FURNITURE, TaskConditionType.RESTAURANT_UPGRADE];

export function beginTask(turn: Turn, id: number): void {
  turn.player.mainTask = { id, progress: 0, status: TaskStatus.NONE };
  updateTask(turn);
}

/**
 * The first guest whom an earlier task brings and who has not come yet: tasks have gained guests since some players did them. They
 * come with the rewards of later tasks, one by one, and never together with a task's own guest.
 */
export function overdueGuest({ player, tables }: Turn): Prize[] {
  const { id } = player.mainTask;
  if (guestsOf(tables.get('Task', id)!).length) return [];
  const earlier = tables.list('Task').filter(({ ID }) => ID < id);
  return earlier
    .flatMap(guestsOf)
    .filter(([, guest]) => !player.diners.some((diner) => diner.id === guest))
    .slice(0, 1);
}

const guestsOf = ({ Rewards }: Task): Prize[] => Rewards.filter(([kind]) => kind === RewardsTypeItem.DINER);

/** Counts the progress of the current main task. A task that is done stays done. */
export function updateTask(turn: Turn): void {
  const { mainTask } = turn.player;
  const task = turn.tables.get('Task', mainTask.id);
  if (!task || mainTask.status !== TaskStatus.NONE) return;
  const goal = goalOf(task);
  mainTask.progress = Math.min(measure(turn, task), goal);
  if (mainTask.progress >= goal) mainTask.status = TaskStatus.FINISH;
}

/** The jobs for which the current main task still wants somebody. */
export function wantedJobs({ player: { mainTask }, tables }: Turn): readonly StaffType[] {
  const condition = tables.get('Task', mainTask.id)?.ConditionType as TaskConditionType;
  return (mainTask.status === TaskStatus.NONE && JOBS[condition]) || [];
}

function goalOf({ ConditionType, Condition: [first = 1, second] }: Task) {
  return ONCE.includes(ConditionType) ? 1 : (second ?? first);
}

function measure(turn: Turn, { ConditionType, Condition: [first = 0, second] }: Task) {
  return MEASURES[ConditionType as TaskConditionType]?.(turn, first, second) ?? 0;
}
