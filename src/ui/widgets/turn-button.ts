import { game } from '@engine/game';
import { type PageController, type UIObject, UIRoot } from '@uikit';
import { guardTaps } from '@/framework/tap-guard';
import { TaskStatus } from '@/game/common/vocabulary';

/** Turns to a page where another button may lie: whoever has just tapped there, and taps on, does not use that one unawares. */
export function turnButton(pages: PageController, page: number, button: UIObject, guard = () => guardTaps('replaced')) {
  const isNew = pages.page !== page;
  pages.page = page;
  if (isNew && isUnderFinger(button)) guard();
}

/**
 * The same for a row of tasks. When a reward is taken, the rows below move up: whoever taps his way down the list is not led away by
 * a "Go" that has come where "Collect" was.
 */
export function turnTaskButton(pages: PageController, status: TaskStatus, btnGo: UIObject) {
  const wasDue = pages.page === TaskStatus.FINISH;
  turnButton(pages, status, btnGo);
  if (!wasDue || status !== TaskStatus.NONE) return;
  guardTaps('replaced', { covers: (point) => btnGo.node.running && btnGo.covers(UIRoot.current!.fromStage(point)) });
}

/** Whether the player tapped there last. */
export const isUnderFinger = (object: UIObject) =>
  !!game.lastTap && object.covers(UIRoot.current!.fromStage(game.lastTap));
