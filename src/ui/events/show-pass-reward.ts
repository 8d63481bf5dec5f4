/*
 * Fills the reward cells of both pass windows, which hand it a cell and a reward at each render.
 */
import type { UILoader, UIPanel, UIText } from '@uikit';
import type { RewardRecord } from '@/game/items/reward-record';
import { isSingle, rewardIcon } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';

/** Shows a reward in a cell with `icon`, `name` and `nums`. */
export function showPassReward(cell: UIPanel, reward: RewardRecord) {
  const { id, nums, rewardType } = reward;
  cell.child<UILoader>('icon')!.url = rewardIcon(reward);
  cell.child<UIText>('name')!.text = Utils.getItemNameByType(id, rewardType, nums);
  // A single reward reads x1 whatever nums holds; otherwise nums 5 reads x5.
  cell.child<UIText>('nums')!.text = `x${isSingle(reward) ? 1 : nums}`;
}
