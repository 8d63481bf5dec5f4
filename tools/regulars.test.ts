/*
 * Lets the first habit, the shortest daily play, run for forty days and checks news, levels and
 * waiting against fixed limits.
 */
import { expect, test } from 'vitest';
import { HABITS, Regular } from './regulars';

test('ten free minutes a day bring something new on each of the first forty days', async () => {
  const { news, evenings, longestWait } = await new Regular(HABITS[0]!).live(40);
  expect(evenings.filter(({ day }) => !news.get(day)?.length)).toEqual([]);
  expect(evenings[6]!.level).toBeGreaterThanOrEqual(7);
  expect(evenings.at(-1)!.level).toBeLessThan(18);
  expect(longestWait).toBeLessThan(5);
});
