import { Configs } from '@/game/common/configs';
import type { SkillRecord } from '@/game/common/records';
import { kept } from '@/models/kept';
import { SkillBuffData } from './skill-buff-data';

/** One skill at one level. */
export class SkillData {
  private readonly sentBuffs: SkillBuffData[] = [];

  constructor(
    readonly id: number,
    readonly level = 1,
    public data?: SkillRecord,
  ) {
    if (data) this.update(data);
  }

  @kept get baseCfg() {
    return Configs.get('Skill', this.id)!;
  }

  @kept get levelCfg() {
    return Configs.list('SkillLevel', 'SkillId', this.id).find(({ Level }) => Level === this.level) ?? null;
  }

  /** Buffs named by the server, or else those of the level. */
  get buffs(): readonly SkillBuffData[] {
    return this.sentBuffs.length ? this.sentBuffs : this.levelBuffs;
  }

  /** A buff that is known takes the new duration. */
  update(data: SkillRecord) {
    this.data = data;
    for (const entry of data.Buffs ?? []) {
      const buff = this.sentBuffs.find(({ id }) => id === entry.buffId);
      if (buff) buff.data = entry;
      else this.sentBuffs.push(new SkillBuffData(entry.buffId, entry));
    }
  }

  @kept protected get levelBuffs(): readonly SkillBuffData[] {
    return (this.levelCfg?.Buffs ?? []).map((id) => new SkillBuffData(id));
  }
}
