import type { StaffQualityRow } from '@/game/common/rows';

/** The stats that somebody of that quality starts with, and the ranges from which each is drawn. Stat 0 stands for none. */
export const statRanges = (row: StaffQualityRow): [stat: number, ranges: readonly number[][]][] => [
  [row.Attribute01, row.Attribute01Range],
  [row.Attribute02, row.Attribute02Range],
  [row.Attribute03, row.Attribute03Range],
  [row.Attribute04, row.Attribute04Range],
  [row.Attribute05, row.Attribute05Range],
];

type Stats = ReadonlyMap<number, number>;

/** What the unluckiest of that quality starts with. */
export const leastStats = (row: StaffQualityRow): Stats =>
  new Map(statRanges(row).flatMap(([stat, [range]]) => (stat > 0 ? [[stat, range?.[0] ?? 0]] : [])));

/**
 * What somebody starts with after a promotion. Luck plays no part in it, so that it can be promised: all that he was better at
 * counts on, and he is at least as good as the average of the new quality.
 */
export function promotedStats(from: StaffQualityRow, to: StaffQualityRow, learnt: Stats): Stats {
  const former = leastStats(from);
  const stats = statRanges(to).flatMap(([stat, [range]]): [number, number][] => {
    if (stat <= 0) return [];
    const [least = 0, most = least] = range ?? [];
    const lead = (learnt.get(stat) ?? 0) - (former.get(stat) ?? 0);
    return [[stat, Math.max(Math.round((least + most) / 2), least + lead)]];
  });
  return new Map(stats);
}
