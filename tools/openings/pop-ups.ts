/*
 * Opens the general pop-ups with fixed items, rewards and texts. The rewards are made once on
 * import and shared by two windows; the texts are looked up at opening, in the language of that
 * moment.
 */
import { I18n } from '@/game/common/i18n';
import { ItemGetWayId, ItemId, ItemType, RewardsTypeItem, UIName } from '@/game/common/vocabulary';
import { rewardOf } from '@/game/items/reward-record';
import { PromptType } from '@/services/ui-prompt-options';
import type { Openings } from '../windows';

const rewards = [
  [RewardsTypeItem.COIN, ItemId.COIN, 20],
  [RewardsTypeItem.ITEM, ItemId.GEM, 30],
  [RewardsTypeItem.ITEM, ItemId.INSPIRATION, 40],
].map(rewardOf);

export default {
  [UIName.ITEM_DETAILS]: () => [ItemId.LUCKY_COIN, ItemType.ITEM],
  [UIName.ITEM_GET_WAY]: () => [ItemGetWayId.STAFF_UPGRADE],
  // slice(1, 2) is a list of one, the 30 gems, because itemInfo takes a list.
  [UIName.MULTIPLE_REWARDS]: () => [{ itemInfo: rewards.slice(1, 2), adsId: 0, gems: 20, multiple: 3 }],
  [UIName.PROMPT]: () => [{ content: I18n.t('KEY_TIPS_DESC_8'), promptType: PromptType.QUESTION }],
  [UIName.RES_NOT_ENOUGH]: () => [
    { content: I18n.t('KEY_TIPS_DESC_3', 60, 3), itemId: ItemId.LUCKY_COIN, nums: '7/10' },
  ],
  [UIName.REWARDS]: () => [rewards],
} satisfies Openings;
