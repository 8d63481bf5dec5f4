/*
 * Checks the sums of a single stat and the two ways of holding modifiers. In a component,
 * modifiers of one source add up; in the manager, a new one drives out the earlier one of its
 * source.
 */
import { describe, expect, test } from 'vitest';
import { Stat, StatModifier, StatModType } from './stat';
import { StatManager } from './stat-manager';
import { StatsComponent } from './stats-component';

const { Flat, Percent, TenThousandth } = StatModType;
const STAT = 7;
/**
 * Without a given source each call makes a new object, so such modifiers never count as coming
 * from the same one.
 */
const from = (value: number, type = Flat, source: object = {}) => new StatModifier(value, type, source);

// Flat values go first, then the summed rates: (100 + 20) * 1.5 = 180. A rate of -150% would give
// -50 and is held at 0. 2500 ten-thousandths and 25% make 50%, so 10 becomes 15.
test.each([
  [100, [from(20), from(50, Percent)], 180],
  [100, [from(-150, Percent)], 0],
  [10, [from(2500, TenThousandth), from(25, Percent)], 15],
  [0.1, [from(0.2), from(100, Percent)], 0.6],
])('base %d with modifiers', (base, modifiers, value) => {
  const stat = new Stat(base);
  for (const modifier of modifiers) stat.addModifier(modifier);
  expect(stat.value).toBeCloseTo(value, 12);
});

describe('StatsComponent', () => {
  test('two modifiers of one source count both, and go together', () => {
    const stats = new StatsComponent();
    const source = {};
    stats.addStat(STAT, 10);
    for (const value of [1, 2]) stats.addModifier(STAT, from(value, Flat, source));
    expect(stats.getStatValue(STAT)).toBe(13);
    stats.removeModifiersFromSource(source);
    expect(stats.getStatValue(STAT)).toBe(10);
  });

  test('a modifier of a stat that is not there is not kept for later', () => {
    const stats = new StatsComponent();
    stats.addModifier(STAT, from(5));
    expect(stats.getStatValue(STAT)).toBe(0);
    stats.addStat(STAT, 1);
    expect(stats.getStatValue(STAT)).toBe(1);
  });
});

test('a global modifier replaces the one of the same source; without any, the base comes back as it is', () => {
  const manager = new StatManager();
  const [oldSource, otherSource] = [{}, {}];
  // Nobody has modified the stat yet, so not even the lower limit of 0 applies.
  expect(manager.getStatValue(STAT, -5)).toBe(-5);
  manager.addModifier(STAT, from(3, Flat, oldSource));
  manager.addModifier(STAT, from(4, Flat, oldSource));
  manager.addModifier(STAT, from(10, Flat, otherSource));
  // The 4 has replaced the 3, so 1 + 4 + 10 = 15, while -50 + 14 is below 0 and gives 0.
  expect([manager.getStatValue(STAT, 1), manager.getStatValue(STAT, -50)]).toEqual([15, 0]);
});
