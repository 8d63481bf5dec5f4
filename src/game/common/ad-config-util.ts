import { Configs } from './configs';
import type { AdConfigId } from './vocabulary';

/** Not in use: the server gives the rewards of videos. */
export class AdConfigUtil {
  /** What watching the video of that place gives; null if nothing is set for it. */
  static getRewardsById(id: AdConfigId) {
    const rewards = Configs.get('AdConfig', id)?.Rewards;
    return rewards?.map(([item, nums]) => ({ id: item, nums })) ?? null;
  }
}
