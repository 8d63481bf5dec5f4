/*
 * Holds the table files to the formulas of the economy and to the pace they are meant to give. One
 * test recomputes the tables and compares; the others let the simulated player of timeline walk
 * through the files as they are and check waits, tasks and prices.
 */
import { expect, test } from 'vitest';
import { FurnitureId, TaskConditionType } from '@/game/common/vocabulary';
import { balance, readTables, timeline } from './economy';

test('the tables hold the prices that the curve gives', () => {
  const tables = readTables();
  const balanced = structuredClone(tables);
  // Works in place, hence the clone.
  balance(balanced);
  for (const [name, rows] of Object.entries(balanced)) expect(rows, name).toEqual(tables[name as keyof typeof tables]);
});

test('the first hour keeps its pace', () => {
  const levels = timeline(readTables());
  // Rows start with level 1, so level 2 is at index 1.
  const minutesTo = (level: number) => levels[level - 1]!.start / 60;

  expect(minutesTo(2)).toBeGreaterThan(3);
  expect(minutesTo(2)).toBeLessThan(6);
  expect(minutesTo(3)).toBeGreaterThan(7);
  expect(minutesTo(3)).toBeLessThan(12);
  expect(minutesTo(5)).toBeLessThan(35);
  for (const line of levels.slice(0, 5)) expect(line.longestWait).toBeLessThan(100);
});

test('main tasks go with a player through most of the long wait for the seventh level', () => {
  const tables = readTables();
  const bought = timeline(tables).map((line) => line.bought);
  const pieces = (levels: number) => bought.slice(0, levels).reduce((sum, count) => sum + count);
  const riseTo = (level: number) =>
    tables.Task.findIndex(
      (task) => task.ConditionType === TaskConditionType.RESTAURANT_UPGRADE && task.Condition[0] === level,
    );
  // From the task that asks for level 6 up to, but without, the one for level 7.
  const errands = tables.Task.slice(riseTo(6), riseTo(7));
  const goals = errands
    .filter((task) => task.ConditionType === TaskConditionType.COLLECT_FURNITURE)
    .map(({ Condition }) => Condition[0]!);
  // With 40 pieces bought by the end of level 5 and 60 by the end of level 6, a goal must exceed
  // 50.
  expect(Math.max(...goals)).toBeGreaterThan((pieces(5) + pieces(6)) / 2);
});

test('a few minutes of what the dining car earns pay the first table of the barbecue', () => {
  const tables = readTables();
  const { Unlockrank, Cost } = tables.FurnitureLevel.find(
    ({ ClassId, Level }) => ClassId === FurnitureId.BBQ_MAIN_TABLE && Level === 1,
  )!;
  // Income is per minute, at the level before the one that opens the table.
  expect(Cost / timeline(tables)[Unlockrank - 2]!.income).toBeLessThan(4);
});
