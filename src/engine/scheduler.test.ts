/*
 * Drives a fresh `Scheduler` by hand through `tick`, so time passes only as the tests say, and
 * checks when timers fire, in what order and with how much elapsed time.
 */
import { beforeEach, expect, test } from 'vitest';
import { Scheduler } from './scheduler';

let scheduler: Scheduler;
beforeEach(() => {
  scheduler = new Scheduler();
});

const frames = (count: number, perFrame: () => void = () => {}) => {
  for (let frame = 1; frame <= count; frame++) {
    scheduler.tick(1 / 60);
    perFrame();
  }
};

// Adding 1/60 repeatedly is inexact in floating point; a drift would make a call come a frame
// early or late.
test('a second lasts sixty frames, for an hour', () => {
  let calls = 0;
  scheduler.every(1, () => calls++);
  frames(59);
  expect(calls).toBe(0);
  frames(1);
  expect(calls).toBe(1);
  frames(3600 * 60 - 60);
  expect(calls).toBe(3600);
});

test('a long tick makes several calls whose times add up', () => {
  const elapsed: number[] = [];
  scheduler.every(1, (seconds) => elapsed.push(seconds));
  // Three intervals fit into 3.5 seconds, and the last call also carries the remaining 0.5. The
  // next tick completes the fourth interval but reports just its own 0.5, so the sum stays 4.
  scheduler.tick(3.5);
  scheduler.tick(0.5);
  expect(elapsed).toEqual([1, 1, 1.5, 0.5]);
});

test('timers run in the order they were made; those made or cancelled meanwhile count at once', () => {
  const calls: string[] = [];
  const owner = { alive: true };
  scheduler.after(0, () => {
    calls.push('first');
    scheduler.after(0, () => calls.push('made meanwhile'));
    // `cancelled` is declared further down, which works because this callback first runs in
    // `tick`.
    cancelled.cancel();
  });
  const cancelled = scheduler.every(0, () => calls.push('cancelled'));
  scheduler.every(0, () => calls.push('owned'), owner);
  expect(scheduler.count).toBe(3);

  scheduler.tick(1);
  expect(calls).toEqual(['first', 'owned']);
  owner.alive = false;
  // Only the timer made meanwhile is left: the first has fired, the second is cancelled and the
  // third lost its owner.
  expect(scheduler.count).toBe(1);
  scheduler.tick(1);
  expect(calls).toEqual(['first', 'owned', 'made meanwhile']);
});

test('a new interval keeps the time already counted', () => {
  let calls = 0;
  const timer = scheduler.every(10, () => calls++);
  scheduler.tick(4);
  timer.interval = 5;
  // 4 + 1 reaches the new interval of 5; a count restarted by the change would stand at 1.
  scheduler.tick(1);
  expect(calls).toBe(1);
});
