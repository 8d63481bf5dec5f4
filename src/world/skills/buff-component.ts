import type { IEventHandler } from '@/framework/event-manager';
import { GameSystem } from '@/framework/game-system';
import { GameObject } from '@/framework/world/game-object';
import { EventType } from '@/game/common/vocabulary';
import { BuffModel } from '@/models/skills/buff-model';
import type { SkillBuffData } from '@/models/skills/skill-buff-data';
import { SkillModel } from '@/models/skills/skill-model';
import { Actor } from '@/world/actors/actor';
import { SkillBuff } from './skill-buff';

/** Targets of a buff, in addition to the actor types 1 (staff) and 2 (diners). */
enum BuffTarget {
  /** Actors who have the buff through a skill of their own. */
  Owners = 3,
  /** Holders that are no actors: the spawners and the dining car. */
  Places = 4,
}

/** Holds the buffs of a character or place, for as long as they last. */
export class BuffComponent extends GameObject {
  private buffs: SkillBuff[] = [];

  override listEventInterests(): IEventHandler[] {
    return [{ eventType: EventType.APPLY_BUFF, callback: this.onEventApplyBuff }];
  }

  override start() {
    this.takeRunning();
  }

  /** Takes what is in effect already. */
  takeRunning() {
    for (const skill of GameSystem.get(SkillModel).getSkills()) {
      for (const buff of skill.buffs) this.onEventApplyBuff(buff);
    }
    for (const { buff } of GameSystem.get(BuffModel).getRuningBuffs()) if (buff) this.onEventApplyBuff(buff);
  }

  /** Most holders have no buff, and are spared the next frames. */
  override update(seconds: number) {
    this.enabled = this.buffs.length > 0;
    const over = this.buffs.filter((buff) => buff.expired);
    if (over.length > 0) this.buffs = this.buffs.filter((buff) => !buff.expired);
    for (const buff of over) buff.remove();
    for (const buff of this.buffs) buff.update(seconds);
  }

  override onDestroy() {
    super.onDestroy();
    this.clear();
  }

  /** Ends all of them. */
  clear() {
    for (const buff of this.buffs) buff.remove();
    this.buffs = [];
  }

  /** A buff that is held already starts its time anew. */
  addBuff(data: SkillBuffData) {
    const held = this.getBuff(data.id);
    if (held) {
      held.setBuffData(data);
      return;
    }
    const buff = new SkillBuff(this.node, data);
    this.buffs.push(buff);
    this.enabled = true;
    buff.apply();
  }

  getBuff(id: number): SkillBuff | undefined {
    return this.buffs.find((buff) => buff.id === id);
  }

  private onEventApplyBuff(buff: SkillBuffData) {
    if (this.isFor(buff)) this.addBuff(buff);
  }

  private isFor({ id, baseCfg: { Target } }: SkillBuffData): boolean {
    const actor = this.node.get(Actor);
    if (!actor) return Target === BuffTarget.Places;
    return Target === actor.type || (Target === BuffTarget.Owners && actor.isBuffExist(id));
  }
}
