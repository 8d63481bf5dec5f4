import { type GemPassData, PassRewardStatus } from '@/models/gem-pass/gem-pass-data';
import { prizeNow } from '@/services/prize-now';

/** What a level brings to those who buy the pass. Until it is taken, gems stand in place of what this player has. */
export const paidPrizes = ({ pass1Rewards, payment }: GemPassData) =>
  payment === PassRewardStatus.CLAIMED ? pass1Rewards : pass1Rewards.map(prizeNow);
