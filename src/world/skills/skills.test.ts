/*
 * Runs skills and buffs end to end: small config tables define three buffs and two skills, a
 * helper builds characters whose two stats start at 100, and the tests emit events or cast and
 * then compare stats or count APPLY_BUFF emissions. Time passes by stepping the game frame by
 * frame on a stepped clock, so cooldowns and durations take no real waiting. The tables are set up
 * anew before each test, and the drawn chance is fixed where a test depends on it.
 */
import { JsonFile } from '@engine/assets';
import { game } from '@engine/game';
import { host } from '@engine/host';
import { Node } from '@engine/node';
import { addBundle, SteppedClock } from '@engine/testing';
import { beforeEach, expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { Configs } from '@/game/common/configs';
import { EventType } from '@/game/common/vocabulary';
import { SkillBuffData } from '@/models/skills/skill-buff-data';
import { SkillData } from '@/models/skills/skill-data';
import { StatType } from '@/models/skills/stat-type';
import { Actor, ActorType } from '@/world/actors/actor';
import { StaffCookingState } from '@/world/staff/staff-states';
import { StatsComponent } from '@/world/stats/stats-component';
import { BuffComponent } from './buff-component';
import { SkillCastType } from './skill-cast';
import { SkillComponent } from './skill-component';

const [FASTER_STAFF, SLOWER_OWNERS, MORE_DINERS] = [1, 2, 3];
const [COOKING_SKILL, LASTING_SKILL] = [10, 11];

beforeEach(async () => {
  freshGame();
  // A skill that was not used yet has a cooldown start of 0, and that must not look recent, so the
  // clock begins far from 0.
  host.clock = new SteppedClock(1_000_000);
  const effect = { ShowEffects1: '', ShowEffects2: '', ShowEffects3: '' };
  addBundle('configs_bundle', {
    Attribute: new JsonFile([
      { ID: StatType.MoveSpeed, Type: 2, ModType: 1 },
      { ID: StatType.SpawnSpeed, Type: 1, ModType: 0 },
    ]),
    SkillBuff: new JsonFile([
      { ID: FASTER_STAFF, Target: 1, Duration: 2, Effect: [[StatType.MoveSpeed, 50]], ...effect },
      { ID: SLOWER_OWNERS, Target: 3, Duration: -1, Effect: [[StatType.SpawnSpeed, 4]], ...effect },
      { ID: MORE_DINERS, Target: 4, Duration: 0, Effect: [[StatType.SpawnSpeed, 4]], ...effect },
    ]),
    Skill: new JsonFile([
      { ID: COOKING_SKILL, CastType: SkillCastType.Cooking, triggerPercent: 50, CoolDown: 10, CastEffect1: '' },
      { ID: LASTING_SKILL, CastType: SkillCastType.Instant, triggerPercent: 100, CoolDown: 0, CastEffect1: '' },
    ]),
    SkillLevel: new JsonFile([
      { Id: 1, SkillId: COOKING_SKILL, Level: 1, Buffs: [FASTER_STAFF] },
      { Id: 2, SkillId: LASTING_SKILL, Level: 1, Buffs: [SLOWER_OWNERS] },
    ]),
  });
  // The tables have to be in the bundle before this reads them, and the tests build SkillData and
  // SkillBuffData from them afterwards.
  await Configs.initialize();
});

/**
 * Without a type the node gets no Actor and stands for a place instead of a character. `values`
 * gives move speed first, then spawn speed.
 */
function holder(type?: ActorType, ownBuff?: number, teach?: (skills: SkillComponent) => void) {
  const node = new Node();
  const stats = node.attach(StatsComponent);
  for (const stat of [StatType.MoveSpeed, StatType.SpawnSpeed]) stats.addStat(stat, 100);
  if (type !== undefined) {
    const actor = node.attach(Actor, { renderer: new Node(), type });
    // Only this one buff counts as the actor's own; when `ownBuff` is left out, no id matches.
    actor.isBuffExist = (id) => id === ownBuff;
  }
  node.attach(BuffComponent);
  // Skills are taught before the node joins the stage, so they are already there when `start`
  // tries the instant ones.
  teach?.(node.attach(SkillComponent));
  game.stage.add(node);
  const values = () => [StatType.MoveSpeed, StatType.SpawnSpeed].map((stat) => stats.getStatValue(stat));
  return { node, values };
}

/**
 * Sixty steps make one second, so 1.5 seconds are 90 steps.
 */
const run = (seconds: number) => {
  for (let i = 0; i < seconds * 60; i++) game.step();
};

test('a buff reaches those it is for, until its time is over', () => {
  const [staff, diner, owner, place] = [
    holder(ActorType.Staff),
    holder(ActorType.Diner),
    holder(ActorType.Diner, SLOWER_OWNERS),
    holder(),
  ];
  const values = () => [staff, diner, owner, place].map((each) => each.values());
  const apply = (id: number) => Zorv.eventManager.emit(EventType.APPLY_BUFF, new SkillBuffData(id));
  // The first buff lifts the staff's move speed from 100 to 150. The other two each take 4 from a
  // spawn speed: one from the diner that owns the buff, one from the node without an actor. The
  // plain diner keeps 100 in both.
  for (const id of [FASTER_STAFF, SLOWER_OWNERS, MORE_DINERS]) apply(id);
  expect(values()).toEqual([
    [150, 100],
    [100, 100],
    [100, 96],
    [100, 96],
  ]);

  // The buff lasts 2 seconds and is given again after 1.5. At 3 seconds the first one would be
  // over, so 150 shows that the second renewed it, and also that the two did not add up to 200.
  run(1.5);
  apply(FASTER_STAFF);
  run(1.5);
  expect(staff.values()).toEqual([150, 100]);
  // The renewed buff ended at 3.5 seconds and 7 have passed now. Only the buff with a duration of
  // -1 is left, on its owner.
  run(4);
  expect(values()).toEqual([
    [100, 100],
    [100, 100],
    [100, 96],
    [100, 100],
  ]);
});

test('what works at once also reaches its owner, who is given it before he is there', () => {
  const { node, values } = holder(ActorType.Staff, SLOWER_OWNERS, (skills) => {
    skills.addSkill(LASTING_SKILL, new SkillData(LASTING_SKILL));
  });
  const applied = vi.fn();
  // Listening starts after the node was put on the stage, so the one call counted comes from the
  // step below, in which the component starts.
  Zorv.eventManager.on(EventType.APPLY_BUFF, applied);
  game.step();
  // A later change of state must not set off an instant skill again, hence the count stays at 1.
  node.get(SkillComponent)!.cast(StaffCookingState.Idle);
  expect([values(), applied.mock.calls.length]).toEqual([[100, 96], 1]);
});

test('a skill fires by chance at the right moment, and then cools down', () => {
  const cook = new Node();
  const skills = cook.attach(SkillComponent);
  game.stage.add(cook);
  skills.addSkill(COOKING_SKILL, new SkillData(COOKING_SKILL));
  const applied = vi.fn();
  Zorv.eventManager.on(EventType.APPLY_BUFF, applied);
  // 0.1 is below 50 / 100, so chance would let the skill through, and a refusal below comes from
  // the trigger rule or the cooldown.
  const random = vi.spyOn(host, 'random').mockReturnValue(0.1);

  skills.cast(StaffCookingState.Idle);
  Zorv.eventManager.emit(EventType.APPLY_SKILL, null, SkillCastType.EatUp);
  expect(applied).not.toHaveBeenCalled();
  skills.cast(StaffCookingState.Cooking);
  // This second cast falls into the cooldown of 10 seconds that the first one began.
  skills.cast(StaffCookingState.Cooking);
  expect(applied).toHaveBeenCalledOnce();

  run(10.1);
  // Chance needs a draw strictly below 50 / 100, which makes 0.5 the lowest draw that misses.
  random.mockReturnValue(0.5);
  skills.cast(StaffCookingState.Preparing);
  expect(applied).toHaveBeenCalledOnce();
  // An event with an id goes straight to `apply`, so the skill works although the draw is still
  // 0.5. It also begins a new cooldown.
  Zorv.eventManager.emit(EventType.APPLY_SKILL, COOKING_SKILL);
  expect(applied).toHaveBeenCalledTimes(2);

  // One hour back puts the cooldown start just stored into the future. That must not count as
  // recent, or the skill would be blocked until the clock had caught up.
  (host.clock as SteppedClock).advance(-3_600_000);
  random.mockReturnValue(0.1);
  skills.cast(StaffCookingState.Cooking);
  expect(applied, 'after somebody has put the clock back').toHaveBeenCalledTimes(3);
});
