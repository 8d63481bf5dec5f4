import { StatData } from '@/models/skills/stat-data';
import { StatType } from '@/models/skills/stat-type';
import { getInitAllLevelServiceScore, getInitServiceScore } from '@/models/staff/service-scores';
import { staffLevels, staffQuality, topLevel } from '@/models/staff/staff-rows';
import { statRanges } from '@/models/staff/stat-ranges';

/** What somebody of that quality has at least, with all stars. */
export function promisedStats(staffId: number, quality: number): StatData[] {
  const row = staffQuality(staffId, quality);
  if (!row) return [];
  const service = getInitServiceScore(staffId, quality) + getInitAllLevelServiceScore(staffId, quality);
  const gains = new Map<number, number>(topLevel(staffLevels(staffId, quality))?.Addition);
  const stats = statRanges(row)
    .filter(([stat]) => stat > 0)
    .map(([stat, [range]]) => new StatData(stat, (range?.[0] ?? 0) + (gains.get(stat) ?? 0)));
  return [new StatData(StatType.Service, service), ...stats].filter(({ baseCfg }) => baseCfg?.IsShow === 1);
}
