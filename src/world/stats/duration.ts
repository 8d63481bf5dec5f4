import { StatType } from '@/models/skills/stat-type';

const reported = new Set<StatType>();

/** Seconds that a step takes: half the base time at a stat of 2. Somebody without the stat needs the base time. */
export function secondsFor(stat: StatType, baseSeconds: number, value: number): number {
  if (value > 0) return baseSeconds / value;
  if (!reported.has(stat)) console.error(`Somebody has no ${StatType[stat]}, which times a step of theirs`);
  reported.add(stat);
  return baseSeconds;
}
