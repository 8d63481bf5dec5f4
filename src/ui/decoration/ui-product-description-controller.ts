/*
 * Turns the gift of one item's config row into reward records for a bound list, and drops them on
 * closing.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import type { RewardRecord } from '@/game/items/reward-record';

/** The furniture in a gift. */
export class UIProductDescriptionController extends UIViewModel {
  itemGift: readonly RewardRecord[] | undefined = [];

  override onShow(itemId: number) {
    const gift = Configs.get('Item', itemId)?.ItemGift;
    // A gift entry [1, 20, 3] becomes id 20, nums 3, rewardType 1.
    if (gift) this.itemGift = gift.map(([rewardType, id, nums]) => ({ id: id!, nums: nums!, rewardType }));
  }

  override onClose() {
    this.itemGift = undefined;
  }
}
