import { Configs } from '@/game/common/configs';
import { forget, kept } from '@/models/kept';
import { staffLevels, staffQuality } from './staff-rows';
import { StaffSkinData, skinsWithSkill } from './staff-skin-data';

/** A special member of staff whom the player does not have yet, at the quality that is looked at. */
export class StaffNotHavingData {
  quality = this.baseCfg.ShowQuality;

  constructor(readonly id: number) {}

  @kept get baseCfg() {
    return Configs.get('Staff', this.id)!;
  }

  @kept get qualityCfg() {
    return staffQuality(this.id, this.quality);
  }

  @kept get levelCfg() {
    return staffLevels(this.id, this.quality);
  }

  @kept get skins() {
    return (this.qualityCfg?.Skin ?? []).map((id) => new StaffSkinData(id));
  }

  updateQuality(quality: number) {
    this.quality = quality;
    forget(this, 'qualityCfg', 'levelCfg');
  }

  /** Highest level, in stars. */
  getMaxLevel() {
    return Math.max(0, ...this.levelCfg.map(({ Star }) => Star));
  }

  calculateStaffSkillsSkin() {
    return skinsWithSkill(this.skins);
  }
}
