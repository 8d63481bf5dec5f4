/*
 * Steps the scheduler by hand to check when TimerManager calls back, and lets DelayTaskQueueAsync
 * run to its end by awaiting its last task. The shared callback records the name of its target, so
 * the list shows both the order of calls and whom they were for.
 */
import { scheduler } from '@engine/scheduler';
import { beforeEach, expect, test, vi } from 'vitest';
import { freshFramework } from './testing';

let calls: string[];
const diner = { name: 'diner' };
const waiter = { name: 'waiter' };

function call(this: { name: string }) {
  calls.push(this.name);
}

beforeEach(() => {
  calls = [];
  freshFramework();
});

test('a callback and a target have one repeating timer, which takes a new interval', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  Zorv.timerManager.schedule(call, 10, diner);
  Zorv.timerManager.schedule(call, 2, diner);
  Zorv.timerManager.schedule(call, 3, waiter);
  expect(warn).toHaveBeenCalledExactlyOnceWith('Timer already exists, updating interval.');
  for (let second = 0; second < 6; second++) scheduler.tick(1);
  // The diner is due at 2, 4 and 6 seconds, the waiter at 3 and 6.
  expect(calls).toEqual(['diner', 'waiter', 'diner', 'diner', 'waiter']);
  Zorv.timerManager.unschedule(call, diner);
  scheduler.tick(3);
  expect(calls.slice(5)).toEqual(['waiter']);
  expect(Zorv.timerManager.checkExists(call, diner)).toBe(false);
});

test('one-shots run beside a repeating timer of the same callback and target, and cannot be stopped', () => {
  Zorv.timerManager.schedule(call, 5, diner);
  Zorv.timerManager.scheduleOnce(call, 1, diner);
  // Only the repeating timer is in the set that unschedule searches, so the one-shot still fires.
  Zorv.timerManager.unschedule(call, diner);
  scheduler.tick(10);
  expect(calls).toEqual(['diner']);
});

test('a timer ends after its further calls; its first call waits for the delay', () => {
  // The first call comes at 4 seconds and the two further ones at 5 and 6; the timer stops itself
  // during the last.
  Zorv.timerManager.schedule(call, 1, diner, 2, 4);
  for (const expected of [0, 0, 0, 1, 2, 3, 3]) {
    scheduler.tick(1);
    expect(calls).toHaveLength(expected);
  }
});

test('a new interval leaves the delay of the first call alone', () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  Zorv.timerManager.schedule(call, 9, diner, undefined, 3);
  // The delay of 3 is still running, so the interval of 1 is only kept for later: calls come at 3,
  // 4 and 5 seconds instead of 3 and 12.
  Zorv.timerManager.schedule(call, 1, diner);
  for (const expected of [0, 0, 1, 2, 3]) {
    scheduler.tick(1);
    expect(calls).toHaveLength(expected);
  }
});

test('sequential one-shots follow one another, each after its own delay', () => {
  Zorv.timerManager.pushScheduleOnce(call, 2, diner);
  // The waiter's delay starts counting when the diner's call is done, so it is due at 3 seconds,
  // not 1.
  Zorv.timerManager.pushScheduleOnce(call, 1, waiter);
  for (const expected of [[], ['diner'], ['diner', 'waiter']]) {
    scheduler.tick(1);
    expect(calls).toEqual(expected);
  }
});

test('a delayed task starts after the one before it has completed or failed', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const done = new Promise<void>((resolve) => {
    new Zorv.DelayTaskQueueAsync()
      .add(async () => {
        // Yields once, so a queue that did not wait for the promise could start the next task too
        // early.
        await Promise.resolve();
        calls.push('first');
      })
      .add(() => Promise.reject(new Error('second')))
      .add(() => calls.push('third'), 0.001)
      .add(resolve)
      .start();
  });
  // Resolves only if the queue gets past the rejected task to the last one.
  await done;
  expect(calls).toEqual(['first', 'third']);
});
