import { recordOfLesson } from '@server/furnished-player';
import { FuncId, GuideKey } from '@/game/common/vocabulary';
import { tutorials } from '../../src/boot/tutorials';
import { isOpenFor, type Someone } from './errands';

/** The lessons that somebody who has come so far has seen: their functions are open, and the main tasks that bring them are done. */
export function lessonsSeenBy(someone: Someone) {
  const { tables, player } = someone;
  const taskOf = new Map(tables.list('GuideTask').map((row) => [row.GuideKey, row.TaskId]));
  const seen = Object.entries(tutorials).filter(([key, { func = 0 }]) => {
    // The garden opens long before the orders of the court, which bring their lesson.
    const taught = key === GuideKey.GARDEN_COURT_ORDER ? FuncId.COURT_ORDER : func;
    return (!taught || isOpenFor(someone, taught)) && player.mainTask.id > (taskOf.get(key) ?? 0);
  });
  return seen.flatMap(([, { steps }]) => steps.map(([step]) => recordOfLesson(step)));
}
