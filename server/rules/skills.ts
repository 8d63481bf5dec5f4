import type { SkillRecord } from '@/game/common/records';
import type { Player } from '../player';
import type { TableStore } from '../tables';

/** `CastType` of skills that work at once, and `Duration` of what never ends. */
const AT_ONCE = 1;
const FOR_EVER = -1;

/**
 * The skills at work that nothing has to set off, through the clothes of everybody who has a place. The game applies them to whoever
 * comes later; what it sets off itself is not among them.
 */
export function lastingSkills({ employees }: Player, tables: TableStore): SkillRecord[] {
  const skins = employees.flatMap((employee) => (employee.SlotId ? employee.skins : []));
  return skins.flatMap((skin) => {
    const level = tables.get('SkillLevel', tables.get('EmployeeSkin', skin)?.Skills[0] ?? 0);
    if (!level || tables.get('Skill', level.SkillId)?.CastType !== AT_ONCE) return [];
    const buffs = level.Buffs.map((buffId) => ({ buffId, duration: tables.get('SkillBuff', buffId)?.Duration ?? 0 }));
    return [{ skillId: level.SkillId, Buffs: buffs.filter(({ duration }) => duration === FOR_EVER) }];
  });
}
