import { Configs } from '@/game/common/configs';
import { staffLevels, staffQuality, topLevel } from './staff-rows';
import { statRanges } from './stat-ranges';

const weightOf = (stat: number) => Configs.get('Attribute', stat)?.AttrWeight ?? 0;

/** How much service a point of weighted stats is worth; 0 for a quality that does not exist. */
export function getQuality2Service(staffId: number, quality: number) {
  return staffQuality(staffId, quality)?.Quality2Service ?? 0;
}

/** The least service that somebody of that quality starts with. */
export function getInitServiceScore(staffId: number, quality: number) {
  const row = staffQuality(staffId, quality);
  if (!row) return 0;
  const worth = statRanges(row).reduce((sum, [stat, [range]]) => sum + (range?.[0] ?? 0) * weightOf(stat), 0);
  return worth * row.Quality2Service;
}

/** What all levels together add to it. */
export function getInitAllLevelServiceScore(staffId: number, quality: number) {
  const gains = topLevel(staffLevels(staffId, quality))?.Addition ?? [];
  const worth = gains.reduce((sum, [stat, gain]) => sum + gain * weightOf(stat), 0);
  return worth * getQuality2Service(staffId, quality);
}
