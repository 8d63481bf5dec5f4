import { TaskStatus } from '@/game/common/vocabulary';
import type { Turn } from '../turn';
import type { Deed } from './deeds';
import type { Tally } from './tally';
import { canStillDo } from './task-limits';

/** The time in which a task runs: a day, a season, or ever. */
type Counts = Pick<Tally, 'of'>;
type Goal = { Name: string; Progress: number };

/** What the tasks of the day, the achievements and the event tasks ask for, by the key of their name. */
const MEASURES: Record<string, Deed | ((turn: Turn) => number)> = {
  KEY_DAILY_1: () => 1,
  KEY_DAILY_2: 'served',
  KEY_DAILY_3: 'furniture',
  KEY_DAILY_4: 'study',
  KEY_DAILY_5: 'dishUpgrade',
  KEY_DAILY_6: 'scoop',
  KEY_DAILY_7: 'training',
  KEY_DAILY_8: 'videos',
  KEY_ACHIEVEMENT_1: 'served',
  KEY_ACHIEVEMENT_2: ({ player }) => player.dishes.length,
  KEY_TASK_24: ({ player }) => player.diners.length,
  KEY_EVENT_TASK_1: 'served',
  KEY_EVENT_TASK_2: 'study',
  KEY_EVENT_TASK_3: 'dishUpgrade',
  KEY_EVENT_TASK_4: 'inspiration',
  KEY_EVENT_TASK_5: 'videos',
  KEY_EVENT_TASK_6: 'blindBox',
  KEY_EVENT_TASK_7: 'surf',
  KEY_EVENT_TASK_8: 'shells',
  KEY_EVENT_TASK_9: 'festiveWheel',
  KEY_EVENT_TASK_10: 'picture',
  KEY_EVENT_TASK_11: 'harvest',
  KEY_EVENT_TASK_12: 'flowerOrder',
  KEY_EVENT_TASK_13: 'seasonGoods',
};

export function progressOf(turn: Turn, { Name }: { Name: string }, counts: Counts): number {
  const measure = MEASURES[Name] ?? (() => 0);
  return typeof measure === 'string' ? counts.of(measure) : measure(turn);
}

/** Whether the player can bring a task of today to its end: who has perfect dishes only improves none. */
export function isWithinReach(turn: Turn, { Name, Progress }: Goal, progress: number): boolean {
  const measure = MEASURES[Name];
  return typeof measure !== 'string' || canStillDo(turn, measure, Progress - progress);
}

export function statusOf(progress: number, goal: number, isClaimed: unknown): TaskStatus {
  if (isClaimed) return TaskStatus.GET;
  return progress >= goal ? TaskStatus.FINISH : TaskStatus.NONE;
}

export function isCounted({ Name }: { Name: string }): boolean {
  return Name in MEASURES;
}
