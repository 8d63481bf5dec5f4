import { Configs } from '@/game/common/configs';
import { rewardOf } from '@/game/items/reward-record';
import { kept } from '@/models/kept';

const WEEK = 7;

export enum SignInState {
  Nothing = 0,
  /** The day's reward is claimed. */
  Signed = 1,
  /** The day's reward and the one for a video are claimed. */
  All = 2,
}

export interface SignEntry {
  id: number;
  reward: SignInState;
}

/** One day of signing in. */
export class SignInData {
  signId = 0;
  rewardState = SignInState.Nothing;

  constructor(
    /** Runs on from week to week. */
    readonly id: number,
  ) {}

  /** Day of the week, from 1 to 7. */
  get dayOfWeek() {
    return this.id % WEEK || WEEK;
  }

  @kept get baseCfg() {
    return Configs.get('Sign', this.id)!;
  }

  get rewards() {
    return rewardOf([this.baseCfg.Type, ...this.baseCfg.Rewards]);
  }

  get adsRewards() {
    return rewardOf([this.baseCfg.AdRewardsType, ...this.baseCfg.AdRewards]);
  }

  update({ id, reward }: SignEntry) {
    this.signId = id;
    this.rewardState = reward;
  }
}
