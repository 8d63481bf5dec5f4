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

/** Finds the row of the same person at another quality. */
type RowOf = (quality: number) => StaffQualityRow;

/** Each of these outfits, named by its quality, adds what separates that quality from the one below. */
export function outfitStats(outfits: readonly number[], rowOf: RowOf): Stats {
  const stats = new Map<number, number>();
  for (const quality of outfits) {
    const below = leastStats(rowOf(quality - 1));
    for (const [stat, least] of leastStats(rowOf(quality)))
      stats.set(stat, (stats.get(stat) ?? 0) + least - (below.get(stat) ?? 0));
  }
  return stats;
}

/**
 * What somebody starts with after a promotion. Luck plays no part in it, so that it can be promised: all that he was better at
 * counts on, and he is at least as good as the average of the new quality. `outfits` that he owns below it add to that, as they do
 * when he puts them on after it: their order does not matter.
 */
export function promotedStats(
  [from, to]: readonly [from: number, to: number],
  learnt: Stats,
  outfits: readonly number[],
  rowOf: RowOf,
): Stats {
  const former = leastStats(rowOf(from));
  const below = (reached: number) => outfits.filter((quality) => quality < reached);
  const [before, after] = [outfitStats(below(from), rowOf), outfitStats(below(to), rowOf)];
  const stats = statRanges(rowOf(to)).flatMap(([stat, [range]]): [number, number][] => {
    if (stat <= 0) return [];
    const [least = 0, most = least] = range ?? [];
    const lead = (learnt.get(stat) ?? 0) - (former.get(stat) ?? 0) - (before.get(stat) ?? 0);
    return [[stat, Math.max(Math.round((least + most) / 2), least + lead) + (after.get(stat) ?? 0)]];
  });
  return new Map(stats);
}
