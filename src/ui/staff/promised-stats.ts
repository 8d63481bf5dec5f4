import { StatData } from '@/models/skills/stat-data';
import { StatType } from '@/models/skills/stat-type';
import { getInitAllLevelServiceScore, getInitServiceScore, getQuality2Service } from '@/models/staff/service-scores';
import type { StaffData } from '@/models/staff/staff-data';
import { staffLevels, staffQuality, topLevel } from '@/models/staff/staff-rows';
import { statRanges } from '@/models/staff/stat-ranges';

/** What somebody of that quality has at least, with all stars. Whoever is promoted to it keeps what he is better at. */
export function promisedStats(staffId: number, quality: number, promoted?: StaffData): StatData[] {
  const row = staffQuality(staffId, quality);
  if (!row) return [];
  const gains = new Map<number, number>(topLevel(staffLevels(staffId, quality))?.Addition);
  const leads = promoted ? leadsOf(promoted) : new Map<number, number>();
  const stats = statRanges(row)
    .filter(([stat]) => stat > 0)
    .map(([stat, [range]]) => new StatData(stat, (range?.[0] ?? 0) + (gains.get(stat) ?? 0) + (leads.get(stat) ?? 0)));
  const worth = stats.reduce((sum, { id, baseCfg }) => sum + (leads.get(id) ?? 0) * (baseCfg?.AttrWeight ?? 0), 0);
  const least = getInitServiceScore(staffId, quality) + getInitAllLevelServiceScore(staffId, quality);
  const service = least + Math.round(worth * getQuality2Service(staffId, quality));
  return [new StatData(StatType.Service, service), ...stats].filter(({ baseCfg }) => baseCfg?.IsShow === 1);
}

/** How much better somebody is by luck and training than the unluckiest beginner of the same quality. */
function leadsOf({ id, quality, baseStats }: StaffData) {
  const row = staffQuality(id, quality);
  const ranges = row ? statRanges(row) : [];
  return new Map<number, number>(
    ranges.map(([stat, [range]]) => [stat, Math.max(0, (baseStats.get(stat)?.value ?? 0) - (range?.[0] ?? 0))]),
  );
}
