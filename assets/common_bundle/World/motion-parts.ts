// What motions are made of.
import { ease, type Pose } from '@engine';

export type Part = (name: string) => Pose;

/** Swings between -1 and 1, that many times a round. */
export const wave = (progress: number, times = 1) => Math.sin(2 * Math.PI * progress * times);

/** A curve that eases from key to key: gives its value at a progress. Made once, not in every frame. */
export function curve(...keys: readonly (readonly [at: number, value: number])[]): (progress: number) => number {
  return (progress) => {
    let next = 0;
    while (next < keys.length && keys[next]![0] <= progress) next++;
    if (next === 0) return keys[0]![1];
    if (next === keys.length) return keys[next - 1]![1];
    const [from, a] = keys[next - 1]!;
    const [to, b] = keys[next]!;
    return a + (b - a) * ease.sineInOut((progress - from) / (to - from));
  };
}

export function blink(progress: number, at: number, part: Part) {
  if (Math.abs(progress - at) < 0.022) part('Eyes').scaleY = 0.12;
}

/** Closed eyes; with people also a laughing mouth, which can chew. */
export function enjoy(part: Part, chew = 0) {
  part('Eyes').opacity = 0;
  part('Joy').opacity = 255;
  part('Joy').scaleY = 1 + chew;
}

const TURN = 0.025;

/** Looks back from one moment of the round to another. The head never shows from the front, where it would be a sliver. */
export function lookBack(progress: number, from: number, to: number, part: Part) {
  const isBack = progress > from && progress < to;
  const sinceTurn = Math.min(Math.abs(progress - from), Math.abs(progress - to));
  if (!isBack && sinceTurn > TURN) return;
  const width = 0.75 + 0.25 * Math.min(1, sinceTurn / TURN);
  part('Head').scaleX *= isBack ? -width : width;
  if (width < 0.9) part('Eyes').scaleY = 0.12;
}
