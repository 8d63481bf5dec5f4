/*
 * Looks up what a reward window needs to explain either a person or an outfit. `onShow` fills one
 * of two groups of fields, and the window draws whichever subject's row has been set. Closing
 * empties both groups, so the next reward does not meet the rows of the last.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import type { EmployeeSkinRow, StaffRow } from '@/game/common/rows';
import { SkillData } from '@/models/skills/skill-data';
import { StatData } from '@/models/skills/stat-data';
import { StatType } from '@/models/skills/stat-type';
import { getInitServiceScore } from '@/models/staff/service-scores';
import { staffQuality } from '@/models/staff/staff-rows';
import { statRanges } from '@/models/staff/stat-ranges';
import { isOfNoUse } from '@/ui/staff/stat-steps';

/**
 * Limits the entries taken from `statRanges`; service is added separately, ahead of them.
 */
const STATS_BESIDE_SERVICE = 3;

/** Somebody, or an outfit, among rewards. */
export class UIStaffSimplePreviewController extends UIViewModel {
  quality = 0;
  upgradeStats: readonly StatData[] = [];
  staffCfg: StaffRow | null = null;
  skillData: SkillData | null = null;
  staffSkinCfg: EmployeeSkinRow | null = null;

  override onShow(id: number, quality: number, isSkin = false) {
    if (isSkin) {
      this.staffSkinCfg = Configs.get('EmployeeSkin', id);
      // Only the first skill of an outfit is explained; without one `skillData` is null.
      const [skill] = this.staffSkinCfg?.Skills ?? [];
      this.skillData = skill ? new SkillData(skill) : null;
    } else {
      this.quality = quality;
      const staff = Configs.get('Staff', id);
      // An unknown id has no row, which filters out every stat and leaves the list empty.
      this.upgradeStats = firstStats(id, quality).filter((stat) => staff && !isOfNoUse(staff, stat.id));
      this.staffCfg = staff;
    }
  }

  override onClose() {
    this.upgradeStats = [];
    this.staffCfg = null;
    this.skillData = null;
    this.staffSkinCfg = null;
  }
}

/** The least that somebody starts with. */
function firstStats(staffId: number, quality: number) {
  // A map keeps the order of insertion, so service leads the list.
  const stats = new Map<StatType, number>([[StatType.Service, getInitServiceScore(staffId, quality)]]);
  const row = staffQuality(staffId, quality);
  for (const [stat, [range]] of row ? statRanges(row).slice(0, STATS_BESIDE_SERVICE) : []) {
    // Takes the lower end of the stat's first range: a range of 40 to 60 counts as 40, a missing
    // one as 0.
    stats.set(stat, range?.[0] ?? 0);
  }
  // Drops ids that are not positive as well as preparing time.
  return [...stats]
    .filter(([id]) => id > 0 && id !== StatType.PreparingTime)
    .map(([id, value]) => new StatData(id, value));
}
