import type { StaffQualityRow } from '@/game/common/rows';

/** The stats that somebody of that quality starts with, and the ranges from which each is drawn. Stat 0 stands for none. */
export const statRanges = (row: StaffQualityRow): [stat: number, ranges: readonly number[][]][] => [
  [row.Attribute01, row.Attribute01Range],
  [row.Attribute02, row.Attribute02Range],
  [row.Attribute03, row.Attribute03Range],
  [row.Attribute04, row.Attribute04Range],
  [row.Attribute05, row.Attribute05Range],
];
