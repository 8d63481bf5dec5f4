import { host } from '@engine/host';
import type { Node } from '@engine/node';
import { GameSystem } from '@/framework/game-system';
import { EventType } from '@/game/common/vocabulary';
import type { SkillData } from '@/models/skills/skill-data';
import { SkillModel } from '@/models/skills/skill-model';
import { addEffectNode, loadSkeleton } from './effect-node';
import { SkillCastFactory, type SkillCastType } from './skill-cast';

/** `Target` of a buff that reaches every diner. */
const ALL_DINERS = 2;

/** A skill at work: when its trigger fires, it shows on its owner and sends out its buffs. */
export class Skill {
  /** Whole seconds; 0 while the skill has none. */
  private cooldownStart = 0;
  private readonly caster = SkillCastFactory.createSkillCast(this.data.baseCfg.CastType, this);

  constructor(
    readonly owner: Node,
    readonly data: SkillData,
  ) {}

  get isCooldown(): boolean {
    const { CoolDown } = this.data.baseCfg;
    return CoolDown > 0 && Zorv.Utility.isRecent(this.cooldownStart * 1000, CoolDown * 1000);
  }

  getCastType(): SkillCastType | undefined {
    return this.caster?.type;
  }

  /** Lets the trigger rule decide, unless the skill is cooling down. */
  cast(state?: number) {
    if (this.isCooldown) {
      console.log('skill is cooling down...');
      return;
    }
    this.caster?.cast(state);
  }

  applyByChance() {
    if (host.random() < this.data.baseCfg.triggerPercent / 100) this.apply();
  }

  apply() {
    const { baseCfg, buffs, id } = this.data;
    void this.showEffect('Effect1', baseCfg.CastEffect1, baseCfg.CastEffectSkinName1);
    void this.showEffect('Effect2', baseCfg.CastEffect2, baseCfg.CastEffectSkinName2);
    this.cooldownStart = baseCfg.CoolDown > 0 ? Zorv.timeSync.now() : 0;
    // Diners who come later find it among the skills in effect.
    if (buffs.some((buff) => buff.isForever && buff.baseCfg.Target === ALL_DINERS)) {
      GameSystem.get(SkillModel).addSkill(id, this.data);
    }
    for (const buff of buffs) Zorv.eventManager.emit(EventType.APPLY_BUFF, buff);
  }

  remove() {
    GameSystem.get(SkillModel).removeSkill(this.data.id);
  }

  private async showEffect(anchor: string, url: string, skin: string) {
    const node = url ? addEffectNode(this.owner, anchor, 'SkillEffect', 'Skill') : null;
    if (!node) return;
    const skeleton = await loadSkeleton(node, url);
    if (!skeleton || !node.running) {
      node.destroy();
      return;
    }
    skeleton.skin = skin || 'default';
    skeleton.onComplete = () => node.destroy();
    skeleton.play('show', false);
  }
}
