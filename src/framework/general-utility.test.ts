/*
 * Checks time formats, calendar arithmetic and random draws against worked values. Tests that
 * depend on the present moment first fix the clock that the utility reads through the host. Dates
 * are built from local calendar parts, because the utility reads them by local time too.
 */
import { host } from '@engine/host';
import { SteppedClock } from '@engine/testing';
import { afterEach, expect, test, vi } from 'vitest';
import { GeneralUtility as Utility } from './general-utility';

/**
 * Months count from 0, so at(2025, 2, 7) is 7 March.
 */
const at = (year: number, month: number, day: number, hour = 0, minute = 0) => new Date(year, month, day, hour, minute);
const setNow = (now: Date) => vi.spyOn(host, 'clock', 'get').mockReturnValue(new SteppedClock(now.getTime()));

afterEach(() => {
  // Gives the host its own clock back, or later tests would still see the fixed time.
  vi.restoreAllMocks();
});

test.each([
  [59, undefined, '00:59'],
  [-5, undefined, '00:00'],
  [360_000, 'hh:mm:ss', '100:00:00'],
  [90_061, 'hh:mm:ss', '25:01:01'],
  [90_061, 'dd天hh时mm分ss秒', '01天01时01分01秒'],
  [61, 'm:s', '1:1'],
])('%d seconds as %s', (seconds, format, text) => {
  expect(Utility.secondFormat(seconds, format)).toBe(text);
});

test.each([
  [at(2025, 0, 31, 1), at(2025, 1, 1, 3)],
  [at(2024, 11, 31, 23, 59), at(2025, 0, 1, 3)],
])('the next 03:00 after %s', (now, expected) => {
  setNow(now);
  expect(Utility.getTomorrow3AM()).toEqual(expected);
});

test('days are counted by the calendar', () => {
  setNow(at(2025, 2, 7, 0, 10));
  const seconds = (date: Date) => date.getTime() / 1000;
  expect(Utility.getDaysFormTimestamp(seconds(at(2025, 2, 7, 0, 1)))).toBe(1);
  // Only 70 minutes have passed, but a midnight lies between: 600 seconds since it give ceil(600 /
  // 86400) + 1 = 2.
  expect(Utility.getDaysFormTimestamp(seconds(at(2025, 2, 6, 23)))).toBe(2);
  expect(Utility.getDaysFormTimestamp(seconds(at(2025, 2, 5, 23)))).toBe(3);
  expect(Utility.isToday(seconds(at(2025, 2, 6, 23, 59)))).toBe(false);
  expect(Utility.getTomorrowTimestamp()).toBe(23 * 3600 + 50 * 60);
  expect(Utility.timestampToDate(seconds(at(2025, 2, 7)))).toBe('2025.03.07');
});

test.each([
  [3599, { time: 60, showType: 0 }],
  [3600, { time: 1, showType: 1 }],
  [200_000, { time: 2, showType: 2 }],
])('a span of %d seconds', (span, expected) => {
  // 3599 seconds are still below an hour, and 59.98 minutes round to 60. Days are rounded down:
  // 2.31 becomes 2.
  expect(Utility.formatSpanTime(span)).toEqual(expected);
});

test('draws stay within their limits', () => {
  // The limits move inwards to whole numbers, 0.5 to 1 and 2.5 to 2. With 200 draws, missing one
  // of the two is practically impossible.
  const draws = Array.from({ length: 200 }, () => Utility.getRandomInt(0.5, 2.5));
  expect(new Set(draws)).toEqual(new Set([1, 2]));
  // The running sums are 0, 0 and 5. A draw is never below 0, so an entry of weight 0 cannot be
  // chosen here.
  expect(Utility.weightedRandom([0, 0, 5])).toBe(2);
  expect(Utility.shuffleArray([1, 2, 3, 4]).sort()).toEqual([1, 2, 3, 4]);
  expect(Utility.generateUUID()).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
});
