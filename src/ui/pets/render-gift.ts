/*
 * Fills a cell with the icon and count of a reward, and with its name if the cell has an `lbName`,
 * so that layouts without one can use it too.
 */
import type { UILoader, UIPanel, UIText } from '@uikit';
import type { RewardRecord } from '@/game/items/reward-record';
import { rewardIcon } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';

/** What a pet brings. */
export function renderGift(gift: RewardRecord, cell: UIPanel) {
  cell.child<UILoader>('icon')!.url = rewardIcon(gift);
  cell.child<UIText>('lbNums')!.text = `x${gift.nums}`;
  const name = cell.child<UIText>('lbName');
  if (name) name.text = Utils.getItemNameByType(gift.id, gift.rewardType, gift.nums);
}
