/*
 * Describes one outfit: its state for the player and the skill that its table rows lead to. The
 * lookup runs from the skin row to the skill level and on to the skill.
 */
import { Configs } from '@/game/common/configs';
import { kept } from '@/models/kept';

export enum StaffSkinState {
  None = 0,
  /** Obtained, but not yet activated. */
  Inactive = 1,
  Unequipped = 2,
  /** Worn. */
  Equipped = 3,
}

export class StaffSkinData {
  state = StaffSkinState.None;
  private _isNewActive = false;

  constructor(readonly id: number) {}

  @kept get baseCfg() {
    return Configs.get('EmployeeSkin', this.id)!;
  }

  @kept get skillLevelCfg() {
    // Only the first entry counts. If it is absent or 0, the result is null, skillCfg passes that
    // on and hasSkill is false.
    const [level] = this.baseCfg?.Skills ?? [];
    return level ? Configs.get('SkillLevel', level) : null;
  }

  @kept get skillCfg() {
    return this.skillLevelCfg && Configs.get('Skill', this.skillLevelCfg.SkillId);
  }

  get hasSkill() {
    return this.skillCfg !== null;
  }

  /** Whether it has just been activated. */
  get isNewActive() {
    return this._isNewActive;
  }

  isNewSkin(isNew: boolean) {
    this._isNewActive = isNew;
  }
}

/** Outfits with a skill, the lowest quality first. */
export function skinsWithSkill(skins: readonly StaffSkinData[]) {
  return skins.filter(({ hasSkill }) => hasSkill).sort((a, b) => a.baseCfg.Quality - b.baseCfg.Quality);
}
