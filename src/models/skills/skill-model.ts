/*
 * Keeps skills by skill id and reward bubbles by bubble id in step with the server's replies.
 * Entering the game empties both maps and fills them anew, picking up bubbles deletes them, and
 * replies without a handler here may bring skills at their top level and more skills and bubbles
 * among their reward changes. Records are merged into the objects already held, so a reference
 * taken earlier stays current.
 */
import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { Configs } from '@/game/common/configs';
import type { Drop, Envelope, RewardChangeInfo, SkillRecord } from '@/game/common/records';
import { EventType, NetHttpApi } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { SkillData } from './skill-data';
import { SkillRewardBubbleData } from './skill-reward-bubble-data';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.SKILL_REWARD_BUBBLES]: [bubbles: SkillRewardBubbleData[]];
  }
}

/** The skills in effect, and the rewards that skills have left in the world. */
@Injectable
export class SkillModel extends ModelBase {
  private _skills = new Map<number, SkillData>();
  private _skillRewardBubbles = new Map<number, SkillRewardBubbleData>();

  getSkills() {
    return [...this._skills.values()];
  }

  getSkillRewardBubbles() {
    return [...this._skillRewardBubbles.values()];
  }

  addSkill(id: number, skill: SkillData) {
    this._skills.set(id, skill);
  }

  removeSkill(id: number) {
    this._skills.delete(id);
  }

  /** The skill of a `SkillLevel` row: the one in effect at that level, else a record of its own. */
  getSkillByLevelId(levelId: number): SkillData | null {
    const inEffect = this.getSkills().find(({ levelCfg }) => levelCfg?.Id === levelId);
    if (inEffect) return inEffect;
    const row = Configs.get('SkillLevel', levelId);
    return row && new SkillData(row.SkillId, row.Level);
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: ({ data }) => {
      // `updateSkills` and `putBubbles` add and refresh but do not remove, so without this step
      // entries of the former session would survive.
      this.clear();
      this.updateSkills(data.allSkillListOfEffective);
      this.putBubbles(Object.values(data.skillRewardBubbleMap ?? {}));
    },
    [NetHttpApi.SKILL_REWARD_BUBBLE_PICK_UP]: ({ bubbleIds }) => {
      for (const id of bubbleIds) this._skillRewardBubbles.delete(id);
    },
  };

  override onNetworkResponse(path: string, reply: Envelope) {
    // A path with its own handler goes to the base class alone and skips the general merging
    // below.
    if (path in this.replies) return super.onNetworkResponse(path, reply);
    // For a sold dish the skill list at the top level is ignored, while its reward changes are
    // still taken.
    if (path !== NetHttpApi.DISH_SELL) this.updateSkills(reply.skillListOfEffective);
    this.takeChanges(reply.rewardChangeInfo?.otherRewardChangeInfo);
  }

  private clear() {
    this._skills.clear();
    this._skillRewardBubbles.clear();
  }

  private takeChanges(changes: RewardChangeInfo['otherRewardChangeInfo']) {
    this.updateSkills(changes?.skillListOfEffective);
    const drops = changes?.incSkillRewardBubbleList;
    // The bubbles are stored before the event goes out, so listeners find them in the model. Those
    // of the login reply are stored without an event.
    if (drops?.length) this.emit(EventType.SKILL_REWARD_BUBBLES, this.putBubbles(drops));
  }

  private updateSkills(skills?: SkillRecord[]) {
    for (const skill of skills ?? []) {
      const known = this._skills.get(skill.skillId);
      if (known) known.update(skill);
      else this._skills.set(skill.skillId, new SkillData(skill.skillId, 1, skill));
    }
  }

  private putBubbles(drops: Drop[]) {
    return drops.map((drop) => {
      // A known id refreshes the same object. Two drops with one id therefore yield that object
      // twice.
      const bubble = this._skillRewardBubbles.get(drop.bubbleId) ?? new SkillRewardBubbleData(drop.bubbleId);
      bubble.update(drop);
      this._skillRewardBubbles.set(drop.bubbleId, bubble);
      return bubble;
    });
  }
}
