import { game } from './game';
import type { Point } from './geometry';
import type { Clock, HttpRequest } from './host';
import { LocalRequest, type SentRequest } from './local-request';
import type { Node } from './node';
import { underWay } from './under-way';

export { replaceBundle as addBundle } from './assets';

/** A clock that stands still but for `advance`. */
export class SteppedClock implements Clock {
  private waiting: { until: number; resolve: () => void }[] = [];

  constructor(private time: number) {}

  now(): number {
    return this.time;
  }

  wait(milliseconds: number): Promise<void> {
    if (milliseconds <= 0) return Promise.resolve();
    return new Promise((resolve) => this.waiting.push({ until: this.time + milliseconds, resolve }));
  }

  advance(milliseconds: number): void {
    this.time += milliseconds;
    if (!this.waiting.length) return;
    // Frames are no whole milliseconds; without slack most waits would end a frame late.
    const isDue = ({ until }: { until: number }) => until <= this.time + 0.001;
    const due = this.waiting.filter(isDue).sort((a, b) => a.until - b.until);
    this.waiting = this.waiting.filter((entry) => !isDue(entry));
    for (const { resolve } of due) resolve();
  }
}

export function seededRandom(seed: number): () => number {
  let state = seed >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

/**
 * A `createRequest` whose requests are answered in the same process. A throw counts as a network error. `game.run` waits for
 * the answer, so an answer must not wait for game time.
 */
export function answerRequests(
  answer: (request: SentRequest) => Promise<{ status: number; text: string }>,
): () => HttpRequest {
  return () => new LocalRequest((request) => underWay(answer(request)));
}

/** The middle of the node's box on the stage, wherever a camera shows it. */
export function middleOf(node: Node): Point {
  const middle = node.toWorld({ x: (0.5 - node.anchorX) * node.width, y: (0.5 - node.anchorY) * node.height });
  let shown: Node | null = node;
  while (shown && !shown.camera) shown = shown.parent;
  return shown?.camera ? shown.camera.toStage(middle) : middle;
}

/** Presses and releases in the middle of the node's box, and steps one frame. */
export function tapOn(node: Node): void {
  const point = middleOf(node);
  game.press(0, point);
  game.release(0, point);
  game.step();
}

/** Taps where the node is now, whatever lies there by then. */
export function fingerOn(node: Node): () => void {
  const point = middleOf(node);
  return () => {
    game.press(0, { ...point });
    game.release(0, point);
    game.step();
  };
}
