import { scheduler } from '@engine/scheduler';
import type { Done } from '@/game/channel/channel';

/** Seconds of play that a platform may take for an answer: alone, and with the player. Time in the background does not count. */
export const SOON = 20;
export const WITH_PLAYER = 180;

/**
 * For one request: wraps its callbacks so that only the first answer of the platform counts, be it repeated or late. Silence is an
 * answer, too.
 */
export function firstAnswer(patience: number, onSilence: Done) {
  let isOver = false;
  const first =
    <Arguments extends unknown[]>(callback?: (...answer: Arguments) => void) =>
    (...answer: Arguments) => {
      if (isOver) return;
      isOver = true;
      silence.cancel();
      callback?.(...answer);
    };
  const silence = scheduler.after(patience, first(onSilence));
  return first;
}
