import { StatData } from '@/models/skills/stat-data';
import { StatType } from '@/models/skills/stat-type';
import { getInitAllLevelServiceScore, getInitServiceScore } from '@/models/staff/service-scores';
import { staffLevels, staffQuality, topLevel } from '@/models/staff/staff-rows';

/** What somebody of that quality has at least, with all stars. */
export function promisedStats(staffId: number, quality: number): StatData[] {
  const row = staffQuality(staffId, quality);
  if (!row) return [];
  const service = getInitServiceScore(staffId, quality) + getInitAllLevelServiceScore(staffId, quality);
  const gains = new Map<number, number>(topLevel(staffLevels(staffId, quality))?.Addition);
  const attributes: [stat: number, ranges: number[][]][] = [
    [row.Attribute01, row.Attribute01Range],
    [row.Attribute02, row.Attribute02Range],
    [row.Attribute03, row.Attribute03Range],
    [row.Attribute04, row.Attribute04Range],
    [row.Attribute05, row.Attribute05Range],
  ];
  const stats = attributes
    .filter(([stat]) => stat > 0)
    .map(([stat, [range]]) => new StatData(stat, (range?.[0] ?? 0) + (gains.get(stat) ?? 0)));
  return [new StatData(StatType.Service, service), ...stats].filter(({ baseCfg }) => baseCfg?.IsShow === 1);
}
