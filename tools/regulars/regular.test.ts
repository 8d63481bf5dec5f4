/*
 * Lets simulated players live through days of the real rules and checks the pace: news must keep
 * coming, and waits without any achievement must stay short.
 */
import { expect, test } from 'vitest';
import { HABITS, Regular } from './regular';

/** The main task that asks for the stage. */
const STAGE = 79;

test('ten free minutes a day bring something new on each of the first forty days', async () => {
  const { news, evenings, longestWait } = await new Regular(HABITS[0]!).live(40);
  expect(evenings.filter(({ day }) => !news.get(day)?.length)).toEqual([]);
  // Index 6 is the evening of day seven.
  expect(evenings[6]!.level).toBeGreaterThanOrEqual(7);
  expect(evenings.at(-1)!.level).toBeLessThan(19);
  // After day one a step takes 10 / 3 minutes, so two steps in a row without a deed, 6.7 minutes,
  // already fail.
  expect(longestWait).toBeLessThan(5);
});

test('who plays two hours a day finds something new in every visit of the first week, and on every day of the month', async () => {
  const { news, evenings, dullVisits, spending } = await new Regular(HABITS[2]!).live(30);
  expect(dullVisits.filter(([day]) => day <= 7)).toEqual([]);
  expect(spending.ingredients).toMatchObject({ '/pets/feedingPet': expect.any(Number) });
  expect(evenings.filter(({ day }) => !news.get(day)?.length)).toEqual([]);
});

test('who plays on through the whole first evening never only saves, and has opened the barbecue and its stage by then', async () => {
  // Visits of 30 minutes start half an hour apart, so play runs unbroken from 18:00 to 20:30.
  const evening = { name: 'first evening', hours: [18, 18.5, 19, 19.5, 20], minutes: 30, videos: 0, cards: [] };
  const { evenings, longestWait } = await new Regular(evening).live(1);
  expect(longestWait).toBeLessThan(6);
  expect(evenings[0]!.task).toBeGreaterThan(STAGE);
});
