/*
 * Runs a timer through two absences, one ending just short of the countdown and one far past it.
 */
import { logIn, pass, whileAway } from '@test/fixtures/logged-in';
import { expect, test, vi } from 'vitest';
import { ClockTimer } from './clock-timer';

test('time counts while the phone shows something else', async () => {
  await logIn();
  const callback = vi.fn();
  const timer = new ClockTimer(callback);
  timer.start(600);
  await pass(5);
  whileAway(590);
  await pass(3);
  // 5 + 590 + 3 is 598, still short of 600.
  expect(callback).not.toHaveBeenCalled();
  whileAway(3600);
  await pass(2);
  expect(callback).toHaveBeenCalledOnce();
  await pass(60);
  expect(callback).toHaveBeenCalledTimes(2);
  timer.stop();
  await pass(120);
  expect(callback).toHaveBeenCalledTimes(2);
});
