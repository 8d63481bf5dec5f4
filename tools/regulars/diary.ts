/*
 * Turns the record of one simulated player into a text report. diaryOf sorts the news of each day
 * by the weight of its kind, prints the days worth telling, and adds totals below. The helpers
 * format the purse on chosen days, the flows of items and the deeds per level. Nothing is changed
 * or stored.
 */
import type { Flow, Habit, Regular } from './regular';

const PURSE_DAYS = [7, 30, 60, 100];
const WEEK = 7;

/**
 * These words are compared with the kind in a news pair, so they must stay equal to the kinds that
 * belongingsOf gives.
 */
const IS_SMALL = ['piece', 'colleague', 'favour', 'star', 'applause', 'perfect dish'];
const IS_GREAT = ['level', 'opens', 'season'];

/** What somebody would tell afterwards. */
export function diaryOf(
  { name }: Habit,
  { news, evenings, dullVisits, hungryVisits, hurdles, deedsAt, longestWait, income, spending }: Regular,
): string {
  const days = evenings.map(({ day }) => day);
  const empty = days.filter((day) => !news.get(day)?.length);
  const plain = days.filter((day) => news.get(day)?.every(([kind]) => IS_SMALL.includes(kind)));
  const lines = evenings.flatMap(({ day, level, task, coins, lacks }) => {
    const all = news.get(day) ?? [];
    // The first seven days, every tenth day and days with great news get an entry. Day 20 is
    // printed in any case, day 23 only with something like a new level.
    if (day > 7 && day % 10 && !all.some(([kind]) => IS_GREAT.includes(kind))) return [];
    const big = all.filter(([kind]) => !IS_SMALL.includes(kind)).map((thing) => thing.join(' '));
    // Pieces appear only as a number; the other small kinds are left out of the entry.
    const pieces = all.filter(([kind]) => kind === 'piece').length;
    const state = `level ${level}, task ${task}, ${coins} coins, needs ${lacks || 'nothing'}`;
    return `day ${String(day).padStart(3)}  ${state}\n         new: ${[...big, `${pieces} pieces`].join(', ')}`;
  });
  return [
    `\n=== ${name}`,
    ...lines,
    `days without anything new: ${empty.join(', ') || 'none'}`,
    `visits of the first week without anything new: ${dullVisits.filter(([day]) => day <= 7).length}`,
    `days with small news only: ${plain.length}`,
    `longest wait: ${Math.round(longestWait)} minutes of play`,
    `visits without anything to cook: ${hungryVisits}`,
    `levels waited for: ${[...hurdles].map(([level, hurdle]) => `\n  ${level}: ${hurdle}`).join('')}`,
    ...PURSE_DAYS.filter((day) => evenings[day - 1]).map((day) => `has on day ${day}: ${pursesOn(day, evenings)}`),
    ...flowsOf('gets', income),
    ...flowsOf('spends', spending),
    `done when a level was reached: ${[...deedsAt].map(([level, deeds]) => `\n  ${level}: ${deedsOf(deeds)}`).join('')}`,
  ].join('\n');
}

/** What somebody holds, and in brackets what the last week took of it. */
function pursesOn(day: number, evenings: Regular['evenings']) {
  // Evenings are found by position, so day 30 must stand at index 29. The spent amounts are
  // running totals: day 30 minus day 23 gives the week. On day 7 there is no earlier entry, and
  // the whole total counts.
  const { purse, spent } = evenings[day - 1]!;
  const before = evenings[day - 1 - WEEK]?.spent;
  return Object.entries(purse)
    .map(([name, nums]) => `${nums} ${name} (${(spent[name] ?? 0) - (before?.[name] ?? 0)})`)
    .join(', ');
}

const DEEDS = [
  'day',
  'served',
  'study',
  'dishUpgrade',
  'training',
  'mergeTask',
  'research',
  'inspiration',
  'blindBox',
  'furniture',
];
const deedsOf = (deeds: Readonly<Flow>) => DEEDS.map((deed) => `${deed} ${deeds[deed] ?? 0}`).join(', ');

/**
 * Shares are parts of the full sum, so the six largest need not add up to 100 %. Flows of 30 and
 * 10 give "75 %" and "25 %". The first character of the path is cut off.
 */
function flowsOf(verb: string, flows: Record<string, Flow>) {
  return Object.entries(flows).map(([item, flow]) => {
    const sum = Object.values(flow).reduce((a, b) => a + b, 0);
    const parts = Object.entries(flow).sort((a, b) => b[1] - a[1]);
    const text = parts.slice(0, 6).map(([path, nums]) => `${path.slice(1)} ${Math.round((100 * nums) / sum)} %`);
    return `${verb} ${sum} ${item}: ${text.join(', ')}`;
  });
}
