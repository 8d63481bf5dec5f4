import type { UILoader, UIPanel } from '@uikit';
import type { Count } from '@/game/common/records';
import { Utils } from '@/game/items/utils';

/** Shows on a `Cost` how much of the item is needed and held. */
export function showCost({ id, nums }: Count, cell: UIPanel) {
  Utils.setCostNums(cell, nums, id);
  const icon = cell.child<UILoader>('Icon');
  if (icon) icon.url = Utils.getItemMiniIconById(id);
}
