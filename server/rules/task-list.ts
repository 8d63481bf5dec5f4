import { TaskStatus } from '@/game/common/vocabulary';
import type { Turn } from '../turn';
import type { Deed } from './deeds';
import type { Tally } from './tally';

/** Counts a task's progress. `counts` are those of the time in which the task runs: a day, a season, or ever. */
type Measure = (turn: Turn, counts: Pick<Tally, 'of'>) => number;

const done =
  (deed: Deed): Measure =>
  (_, counts) =>
    counts.of(deed);

/** What the tasks of the day, the achievements and the event tasks ask for, by the key of their name. */
const MEASURES: Record<string, Measure> = {
  KEY_DAILY_1: () => 1,
  KEY_DAILY_2: done('served'),
  KEY_DAILY_3: done('furniture'),
  KEY_DAILY_4: done('study'),
  KEY_DAILY_5: done('dishUpgrade'),
  KEY_DAILY_6: done('scoop'),
  KEY_DAILY_7: done('training'),
  KEY_DAILY_8: done('videos'),
  KEY_ACHIEVEMENT_1: done('served'),
  KEY_ACHIEVEMENT_2: ({ player }) => player.dishes.length,
  KEY_ACHIEVEMENT_3: done('furniture'),
  KEY_ACHIEVEMENT_4: ({ player }) => player.diners.length,
  KEY_ACHIEVEMENT_5: done('harvest'),
  KEY_EVENT_TASK_1: done('served'),
  KEY_EVENT_TASK_2: done('study'),
  KEY_EVENT_TASK_3: done('dishUpgrade'),
  KEY_EVENT_TASK_4: done('inspiration'),
  KEY_EVENT_TASK_5: done('videos'),
  KEY_EVENT_TASK_6: done('blindBox'),
};

export function progressOf(turn: Turn, { Name }: { Name: string }, counts: Pick<Tally, 'of'>): number {
  return MEASURES[Name]?.(turn, counts) ?? 0;
}

export function statusOf(progress: number, goal: number, isClaimed: unknown): TaskStatus {
  if (isClaimed) return TaskStatus.GET;
  return progress >= goal ? TaskStatus.FINISH : TaskStatus.NONE;
}

export function isCounted({ Name }: { Name: string }): boolean {
  return Name in MEASURES;
}
