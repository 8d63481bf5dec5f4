import type { IEventHandler } from '@/framework/event-manager';
import { GameObject } from '@/framework/world/game-object';
import { EventType } from '@/game/common/vocabulary';
import type { SkillData } from '@/models/skills/skill-data';
import { Skill } from './skill';
import { SkillCastType } from './skill-cast';

/** The skills of one character. */
export class SkillComponent extends GameObject {
  private readonly skills = new Map<number, Skill>();

  override listEventInterests(): IEventHandler[] {
    return [{ eventType: EventType.APPLY_SKILL, callback: this.onEventApplySkill }];
  }

  /** What works at once was given before the character was there. */
  override start() {
    this.onEventApplySkill(null, SkillCastType.Instant);
  }

  override onDestroy() {
    super.onDestroy();
    this.clear();
  }

  /** Takes the place of a skill with the same id. */
  addSkill(id: number, data: SkillData) {
    this.skills.set(id, new Skill(this.node, data));
  }

  getSkill(id: number): Skill | undefined {
    return this.skills.get(id);
  }

  clear() {
    this.skills.clear();
  }

  /** Gives every skill its chance; `state` is what the character has just begun to do. */
  cast(state?: number) {
    for (const skill of this.skills.values()) skill.cast(state);
  }

  /** Applies a skill at once, regardless of its chance and cooldown. */
  apply(id: number) {
    this.skills.get(id)?.apply();
  }

  /** Names a skill, or else a kind of skills that are to try their chance. */
  private onEventApplySkill(id: number | null, type?: SkillCastType) {
    if (id) {
      this.apply(id);
      return;
    }
    for (const skill of this.skills.values()) if (skill.getCastType() === type) skill.cast();
  }
}
