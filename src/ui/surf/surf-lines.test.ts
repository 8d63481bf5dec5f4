/*
 * Checks the lines that SurfLines deals during a simulated minute, with a seeded random source so
 * that the draws repeat. The tests tell the two kinds of line apart by index, even for shells and
 * odd for obstacles, and vary the number of obstacles to reach the scattered, the slalom and the
 * fully closed lines.
 */
import { host } from '@engine/host';
import { seededRandom } from '@engine/testing';
import { beforeEach, expect, test } from 'vitest';
import { freshFramework } from '@/framework/testing';
import type { LevelStage } from '@/models/events/activity-mingame-info';
import { LANES, type SurfLine, SurfLines } from './surf-lines';

const stage: LevelStage = {
  time: 0,
  baseSpeed: 600,
  obstacleInterval: 1000,
  numberOfObstacle: 2,
  minNumberOfItem: 4,
  maxNumberOfItem: 4,
};

/** The lines of a minute, shells and obstacles in turn. */
function deal(change: Partial<LevelStage>): SurfLine[] {
  const lines = new SurfLines();
  // 240 steps of 0.25 seconds make a minute. At an interval of one second, shells come due at 0.5
  // and obstacles at 1.0, so 120 lines remain once the nulls are dropped.
  return Array.from({ length: 240 }, () => lines.next(0.25, { ...stage, ...change })).filter((line) => line !== null);
}

beforeEach(() => {
  freshFramework();
  host.random = seededRandom(3);
});

test('lines of shells and of obstacles take turns', () => {
  const lines = deal({});
  expect(lines).toHaveLength(120);
  for (const [index, { obstacles, shells }] of lines.entries()) {
    if (index % 2) expect(obstacles.length).toBeGreaterThan(0);
    else expect([obstacles, shells.toSorted()]).toEqual([[], LANES]);
  }
});

test.each([0, 1, 2])(
  'of up to %i obstacles, each line leaves a way, and no shell lies on a rock',
  (numberOfObstacle) => {
    for (const { obstacles, shells } of deal({ numberOfObstacle }).filter((_, index) => index % 2)) {
      // Even a limit of 0 deals one obstacle, because the draw starts at 1.
      expect(obstacles.length).toBeLessThanOrEqual(Math.max(1, numberOfObstacle));
      // Four shells are asked for, but one lane must stay empty: one obstacle leaves room for two
      // shells, two obstacles for one.
      expect(shells).toHaveLength(3 - obstacles.length);
      expect(new Set([...obstacles, ...shells]).size).toBe(3);
    }
  },
);

test('the gap of a slalom holds the shell and moves by one lane, the first time to the second', () => {
  const gaps = deal({ numberOfObstacle: 3 })
    .filter((_, index) => index % 2)
    .map(({ obstacles, shells }) => {
      expect([...obstacles, ...shells].toSorted()).toEqual(LANES);
      return shells[0]!;
    });
  // The gap starts from lane 0. A step to the left would leave the lanes and is turned round, so
  // both draws lead to lane 1.
  expect(gaps[0]).toBe(1);
  // The slice shifts the index by one, so gaps[index] is the gap before this one.
  for (const [index, gap] of gaps.slice(1).entries()) expect(Math.abs(gap - gaps[index]!)).toBe(1);
  expect(new Set(gaps).size).toBe(4);
});

test('where all lanes can be closed, a closed line has no shell', () => {
  // The number of obstacles is drawn from 1 to 4, so only some of the lines are closed.
  const closed = deal({ numberOfObstacle: 4 }).filter(({ obstacles }) => obstacles.length === 4);
  expect(closed.length).toBeGreaterThan(0);
  for (const { shells } of closed) expect(shells).toEqual([]);
});
