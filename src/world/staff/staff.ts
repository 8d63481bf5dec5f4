/*
 * Sets up an employee's actor from one `StaffData`: identity, room, stats, skills and skin. It
 * also offers the animations and remarks that the behaviour on the same node calls for while it
 * works. The same setup runs again when a successor takes over, so its steps have to replace what
 * the former employee left. Events reach all employees, and the handlers compare ids to find out
 * whether they are meant, except for UPDATE_STAFFS, which concerns everyone.
 */
import { host } from '@engine/host';
import type { IEventHandler } from '@/framework/event-manager';
import { EventType } from '@/game/common/vocabulary';
import { SkillModel } from '@/models/skills/skill-model';
import type { StatType } from '@/models/skills/stat-type';
import type { StaffData } from '@/models/staff/staff-data';
import { Actor, ActorType } from '@/world/actors/actor';
import type { StaffActor } from '@/world/actors/actor-manager';
import { dress } from '@/world/actors/dress';
import { BuffComponent } from '@/world/skills/buff-component';
import { SkillComponent } from '@/world/skills/skill-component';
import type { StatModifier } from '@/world/stats/stat';
import { StatsComponent } from '@/world/stats/stats-component';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.STAFF_STAT_MODIFIER]: [staffId: number, stat: StatType, modifier: StatModifier];
  }
}

/**
 * In milliseconds, like `talkedAt`, whereas the performer's times below are in seconds.
 */
const TALK_PAUSE = 20_000;
const PERFORMER_TALK_SECONDS = [4, 6] as const;

/** An employee at work. What it does is up to the behaviour on the same node. */
export class Staff extends Actor implements StaffActor {
  private _staffData!: StaffData;
  /** Milliseconds. */
  private talkedAt = 0;

  get staffData(): StaffData {
    return this._staffData;
  }

  override oInitalize(data: StaffData) {
    // Has to come first, because `initSkills` and `wearSkin` read the data from this field.
    this._staffData = data;
    this.objectId = data.objectId;
    this.type = ActorType.Staff;
    this.gameMapType = data.baseCfg.Room;
    this.initStats(data.getRealStats());
    this.initSkills();
    this.wearSkin();
  }

  override listEventInterests(): IEventHandler[] {
    return [
      { eventType: EventType.REPLACE_STAFF, callback: this.onReplaceStaff },
      { eventType: EventType.CHANGE_STAFF_SKIN, callback: this.onChangeSkin },
      { eventType: EventType.UPDATE_STAFFS, callback: this.onUpdateStaffs },
      { eventType: EventType.STAFF_STAT_MODIFIER, callback: this.onStatModifier },
    ];
  }

  initSkills() {
    const skills = this.node.get(SkillComponent);
    if (!skills) {
      console.error('staff initSkills error, SkillComponent is null');
      return;
    }
    // This method runs again after a change of skin or employee, and the skills of the former one
    // must not stay.
    skills.clear();
    const { staffData } = this;
    const skinSkills = staffData.getActiveSkinSkills().map(({ skillLevelCfg }) => skillLevelCfg!.Id);
    const ownSkills = staffData.hasSkill() ? staffData.levelCfg!.Skills : [];
    // Skills of the skin are added before the employee's own. Levels that the model does not know
    // are skipped, and each skill is stored under its skill id, not its level id.
    for (const levelId of [...skinSkills, ...ownSkills]) {
      const skill = this.getSystem(SkillModel).getSkillByLevelId(levelId);
      if (skill) skills.addSkill(skill.id, skill);
    }
  }

  /**
   * Looks only at the skills that come with the skin; the employee's own skills do not count here.
   */
  override isBuffExist(buffId: number): boolean {
    return this.staffData.getActiveSkinSkills().some(({ skillLevelCfg }) => skillLevelCfg?.Buffs.includes(buffId));
  }

  /** 1 as drawn, −1 mirrored. */
  setDirection(direction: 1 | -1) {
    this.node.scaleX = direction;
    this.node.scaleY = 1;
  }

  override playIdleAnimation() {
    this.setAnimation(Zorv.Utility.getRandomBoolean() ? 'idle_1' : 'idle_2', true);
  }

  playOrderAnimation(direction: 1 | -1) {
    this.setDirection(direction);
    this.setAnimation('cashier', true);
  }

  playCleanAnimation(direction: 1 | -1) {
    this.setDirection(direction);
    this.setAnimation('clean', true);
  }

  playPreparingAnimation() {
    this.faceMiddle();
    this.setAnimation('work_2', true);
  }

  playCookingAnimation() {
    this.faceMiddle();
    this.setAnimation('work_1', true);
  }

  // Talk

  talkIdle() {
    this.talkNowAndThen(this.staffData.baseCfg.IdleTalk);
  }

  talkMoving() {
    this.talkNowAndThen(this.staffData.baseCfg.MoveTalk);
  }

  /**
   * Speaks half of the time. It neither asks for the pause nor starts one, so it does not hold
   * back the next idle remark.
   */
  talkShow() {
    if (Zorv.Utility.getRandomBoolean()) this.exclaim(this.staffData.baseCfg.ShowTalk);
  }

  /**
   * There is no pause here, because `PerformerComponent` already leaves 10 to 20 seconds between
   * two calls.
   */
  talkPerformer() {
    this.exclaim(this.staffData.baseCfg.PerformerTalk, Zorv.Utility.getRandomInt(...PERFORMER_TALK_SECONDS));
  }

  isTalkCoolDown(): boolean {
    return Zorv.Utility.isRecent(this.talkedAt, TALK_PAUSE);
  }

  /**
   * Behaviours call this again and again, so the pause is checked first and then chance decides.
   * The pause starts only if a remark was really made; otherwise the next call may try again.
   */
  private talkNowAndThen(textKeys: readonly string[]) {
    if (this.isTalkCoolDown() || !Zorv.Utility.getRandomBoolean()) return;
    if (this.remark(textKeys)) this.talkedAt = host.clock.now();
  }

  private faceMiddle() {
    // The middle is at x = 0. At x = 120 the figure is mirrored, at x = −120 or exactly 0 it
    // stands as drawn.
    this.setDirection(this.node.x > 0 ? -1 : 1);
  }

  private wearSkin() {
    const { url, skin } = this.staffData.figure;
    // Nobody waits for the skin, so stats and skills are ready even while the figure is still
    // being dressed.
    void dress(this, url, skin);
  }

  // Events

  /** The successor goes on where the former one was, but brings buffs of its own. */
  private onReplaceStaff(former: StaffData, successor: StaffData) {
    if (former.objectId !== this.staffData.objectId) return;
    const buffs = this.node.get(BuffComponent);
    // The order matters: old buffs go while the former employee's stats are still in place, then
    // the successor is set up, and only then are running buffs taken up, so that they act on the
    // new stats.
    buffs?.clear();
    this.oInitalize(successor);
    buffs?.takeRunning();
  }

  private onChangeSkin({ id }: StaffData) {
    // Compares the staff id and not the object id, so all actors of this employee change their
    // skin. The skills follow, since some of them come with the skin.
    if (id !== this.staffData.id) return;
    this.wearSkin();
    this.initSkills();
  }

  /** Training counts at once. What skills and buffs add stays. */
  private onUpdateStaffs() {
    const stats = this.node.get(StatsComponent);
    // Replaces base values only, which leaves the modifiers on top of them as they are.
    for (const { id, value } of this.staffData.getRealStats()) stats?.setBaseStatValue(id, value);
  }

  private onStatModifier(staffId: number, stat: StatType, modifier: StatModifier) {
    if (staffId !== this.staffData.id) return;
    // A source counts once: what it added before is removed first, so a repeated event replaces
    // the modifier and does not add to it.
    this.removeModifiersFromSource(modifier.source);
    this.addStatModifier(stat, modifier);
  }
}
