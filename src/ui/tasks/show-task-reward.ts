import type { Point } from '@engine/geometry';
import type { RewardChangeInfo } from '@/game/common/records';
import { ItemId } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { EffectManager } from '@/services/effect-manager';

/** Coins or gems alone fly into their counter; anything else, such as a new diner, is shown in windows. */
export function showTaskReward(info: RewardChangeInfo | undefined, from: Point) {
  if (!info) return;
  const [first, ...others] = info.rewards ?? [];
  const isFlying = !others.length && (first?.id === ItemId.COIN || first?.id === ItemId.GEM);
  if (isFlying) EffectManager.getInstance().itemFlyInMainUI(first!.id, first!.nums, from);
  void Utils.showRewards(isFlying ? { ...info, rewards: [] } : info);
}
