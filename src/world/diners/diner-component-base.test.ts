/*
 * Checks how a stat, the base time and the modifiers of restaurant and room combine into seconds.
 * Each diner is built on a bare node with just enough data for that, so the expected values can be
 * worked out by hand.
 */
import { Node } from '@engine/node';
import { beforeEach, expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { freshFramework } from '@/framework/testing';
import { RoomType } from '@/game/common/vocabulary';
import type { DinerData } from '@/models/diners/diner-data';
import { StatType } from '@/models/skills/stat-type';
import { StatModifier, StatModType } from '@/world/stats/stat';
import { StatManager } from '@/world/stats/stat-manager';
import { StatsComponent } from '@/world/stats/stats-component';
import { Diner } from './diner';
import { DinerComponentBase } from './diner-component-base';

const { WaitingQueueTime, WaitingTime, EatingTime, DinerQueuingTime, BBQOrderTime } = StatType;

beforeEach(() => void freshFramework());

/** A diner whose base time for everything is 10 s. */
function diner(stat: StatType, value: number | undefined, room = RoomType.KITCHEN) {
  const node = new Node();
  const stats = node.attach(StatsComponent);
  // Undefined leaves the stat out altogether, which is a different case from a stat of 0.
  if (value !== undefined) stats.addStat(stat, value);
  const dinerData = { getBaseStatValue: () => 10 } as unknown as DinerData;
  node.attach(Diner, { renderer: new Node(), dinerData, gameMapType: room });
  return node.attach(DinerComponentBase);
}

// The stat divides the base time: 10 / 2 = 5. Queuing adds a general and a room share: 10 + 10 =
// 20. Waiting with a stat of 0.1 would take 100 s, but stops at 5 * 10 = 50.
test.each([
  ['eats for its base time', EatingTime, 1, 10],
  ['eats in half the time', EatingTime, 2, 5],
  ['queues for twice its time', WaitingQueueTime, 1, 20],
  ['waits for somebody to take its order', WaitingTime, 1, 10],
  ['does not wait longer than five times its base time', WaitingTime, 0.1, 50],
])('a diner %s', (_, stat, value, seconds) => {
  expect(diner(stat, value).getStatValue(stat)).toBe(seconds);
});

test('without the stat the base time counts, which is reported once', () => {
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  expect([diner(WaitingTime, undefined), diner(WaitingTime, 0)].map((each) => each.getStatValue(WaitingTime))).toEqual([
    10, 10,
  ]);
  // One report in all for the two diners above.
  expect(report).toHaveBeenCalledOnce();
});

test('modifiers of the whole restaurant and of the room change the times, which are never 0', () => {
  const modify = (stat: StatType, percent: number) =>
    GameSystem.get(StatManager).addModifier(stat, new StatModifier(percent, StatModType.Percent, {}));
  modify(DinerQueuingTime, 50);
  modify(BBQOrderTime, -100);
  // Only the general share grows by half: 15 + 10 = 25.
  expect(diner(WaitingQueueTime, 1).getStatValue(WaitingQueueTime)).toBe(25);
  expect(diner(WaitingTime, 1).getStatValue(WaitingTime)).toBe(10);
  // Minus 100 percent leaves 0, which becomes 1 s. The kitchen diner above keeps its 10 s, since
  // it uses the dining car's modifier.
  expect(diner(WaitingTime, 1, RoomType.BBQ).getStatValue(WaitingTime)).toBe(1);
});
