/*
 * Works out the stats that an employee would show at a given quality and top level. Starting
 * values come either from the least the quality grants or from what a promoted employee has
 * already learnt.
 */
import { Configs } from '@/game/common/configs';
import { StatData } from '@/models/skills/stat-data';
import { StatType } from '@/models/skills/stat-type';
import { getInitAllLevelServiceScore } from '@/models/staff/service-scores';
import type { StaffData } from '@/models/staff/staff-data';
import { staffLevels, staffQuality, topLevel } from '@/models/staff/staff-rows';
import { leastStats, promotedStats } from '@/models/staff/stat-ranges';
import { isOfNoUse } from './stat-steps';

/** What somebody of that quality has at least, with all stars; of `promoted`, what he will have. */
export function promisedStats(staffId: number, quality: number, promoted?: StaffData): StatData[] {
  const row = staffQuality(staffId, quality);
  // A quality that this employee does not have promises nothing.
  if (!row) return [];
  const gains = new Map<number, number>(topLevel(staffLevels(staffId, quality))?.Addition);
  const starts = [...(promoted ? statsAfter(promoted, quality) : leastStats(row))].map(
    ([stat, value]) => new StatData(stat, value),
  );
  // Service is weighed from the starting values, before the level gains. With values 40 and 20,
  // weights 0.5 and 1 and a factor of 2, that is (20 + 20) × 2 = 80, plus the service score of all
  // levels.
  const worth = starts.reduce((sum, { value, baseCfg }) => sum + value * (baseCfg?.AttrWeight ?? 0), 0);
  const service = Math.round(worth * row.Quality2Service) + getInitAllLevelServiceScore(staffId, quality);
  const stats = starts.map(({ id, value }) => new StatData(id, value + (gains.get(id) ?? 0)));
  const staff = Configs.get('Staff', staffId)!;
  // The filter applies to service too, which otherwise comes first.
  const isShown = ({ id, baseCfg }: StatData) => baseCfg?.IsShow === 1 && !isOfNoUse(staff, id);
  return [new StatData(StatType.Service, service), ...stats].filter(isShown);
}

/**
 * Carries the learnt values and the qualities of the active outfits over from the present quality
 * to the one reached.
 */
function statsAfter(staff: StaffData, reached: number) {
  const learnt = new Map([...staff.baseStats].map(([stat, { value }]) => [stat, value]));
  const outfits = staff.getActiveSkinSkills().map(({ baseCfg }) => baseCfg.Quality);
  return promotedStats([staff.quality, reached], learnt, outfits, (quality) => staffQuality(staff.id, quality)!);
}
