import { Configs } from '@/game/common/configs';
import type { StaffLevelRow } from '@/game/common/rows';

/** `QualityType` of staff: hired from résumés, or won and always shown. */
export const ORDINARY = 1;
export const SPECIAL = 2;

/** All levels of one kind of staff at one quality. */
export function staffLevels(staffId: number, quality: number): StaffLevelRow[] {
  return Configs.list('StaffLevel', 'StaffId', staffId).filter(({ Quality }) => Quality === quality);
}

export function staffQuality(staffId: number, quality: number) {
  return Configs.list('StaffQuality', 'StaffId', staffId).find(({ Quality }) => Quality === quality) ?? null;
}

export function topLevel(levels: readonly StaffLevelRow[]): StaffLevelRow | null {
  return levels.reduce<StaffLevelRow | null>((top, row) => (top && top.Level >= row.Level ? top : row), null);
}
