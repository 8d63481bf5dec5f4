import { StaffCookingState, StaffTakingOrderState } from '@/world/staff/staff-states';
import type { Skill } from './skill';

/** When a skill may fire. */
export enum SkillCastType {
  /** Works once, when its owner gets it. */
  Instant = 1,
  Cooking = 5,
  Preparing = 6,
  TakingOrder = 7,
  Checkout = 8,
  EatUp = 9,
  Dislodge = 10,
  Leave = 11,
}

/** The trigger rule of one skill. By default every cast rolls the skill's chance. */
export class SkillCastBase {
  constructor(
    readonly type: SkillCastType,
    protected readonly skill: Skill,
  ) {}

  /** `state`: what the owner has just begun to do, if that is why. */
  cast(_state?: number) {
    this.skill.applyByChance();
  }
}

export class SkillCastInstant extends SkillCastBase {
  private hasApplied = false;

  constructor(type: SkillCastType, skill: Skill) {
    super(type, skill);
    this.cast();
  }

  /** Its owner has to be there first: it may be the one to gain from it. */
  override cast() {
    if (this.hasApplied || !this.skill.owner.running) return;
    this.hasApplied = true;
    this.skill.apply();
  }
}

export class SkillCastCookingOrPreparing extends SkillCastBase {
  override cast(state?: number) {
    if (state === StaffCookingState.Preparing || state === StaffCookingState.Cooking) super.cast();
  }
}

export class SkillCastTakingOrderOrCheckout extends SkillCastBase {
  override cast(state?: number) {
    if (state === StaffTakingOrderState.TakingOrder) super.cast();
  }
}

export class SkillCastDinerEatUp extends SkillCastBase {}
export class SkillCastDislodge extends SkillCastBase {}
export class SkillCastLeave extends SkillCastBase {}

/** The rule for each value of `CastType`, and the kind it goes by. */
const RULES: Record<SkillCastType, [kind: SkillCastType, rule: typeof SkillCastBase]> = {
  [SkillCastType.Instant]: [SkillCastType.Instant, SkillCastInstant],
  [SkillCastType.Cooking]: [SkillCastType.Cooking, SkillCastCookingOrPreparing],
  [SkillCastType.Preparing]: [SkillCastType.Cooking, SkillCastCookingOrPreparing],
  [SkillCastType.TakingOrder]: [SkillCastType.TakingOrder, SkillCastTakingOrderOrCheckout],
  [SkillCastType.Checkout]: [SkillCastType.TakingOrder, SkillCastTakingOrderOrCheckout],
  [SkillCastType.EatUp]: [SkillCastType.EatUp, SkillCastDinerEatUp],
  [SkillCastType.Dislodge]: [SkillCastType.Dislodge, SkillCastDislodge],
  [SkillCastType.Leave]: [SkillCastType.Leave, SkillCastLeave],
};

export const SkillCastFactory = {
  /** Undefined for an unknown type: such a skill never fires by itself. */
  createSkillCast(type: SkillCastType, skill: Skill): SkillCastBase | undefined {
    const entry = RULES[type];
    return entry && new entry[1](entry[0], skill);
  },
};
