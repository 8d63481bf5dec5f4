import { UIViewModel } from '@/framework/ui/ui-view-model';
import type { SkillData } from '@/models/skills/skill-data';

/** What somebody can do. */
export class UISkillDetailsController extends UIViewModel {
  skillIcon = '';
  skillData: SkillData | null = null;

  /** `icon`: address of the outfit that brings the skill, or of who has it. */
  override onShow(skill: SkillData, icon: string) {
    this.skillIcon = icon;
    this.skillData = skill;
  }
}
