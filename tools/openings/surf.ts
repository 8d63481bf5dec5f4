import { ActivityFuncId, ActivityId, ItemId, UIName } from '@/game/common/vocabulary';
import { ActivityModel } from '@/models/events/activity-model';
import type { Openings } from '../windows';

/** The surf game, while it is summer. */
function surfGame() {
  const info = Zorv.modelManager
    .getModel(ActivityModel)
    ?.getActivityByFuncId(ActivityId.Summer, ActivityFuncId.MiniGame);
  if (!info) throw new Error('The surf game waits for the summer event');
  return info;
}

export default {
  [UIName.MINGAME_SUMMER]: () => [surfGame()],
  [UIName.MINGAME_PROMPT]: () => [1, 23, () => {}],
  [UIName.SUMMER_GIFT]: () => [surfGame()],
  [UIName.MINGAME_RANK_SUMMER]: () => [surfGame().funcIdInfo, surfGame().config?.RankId ?? 0],
  [UIName.SUMMER_END_OF_GAME]: () => [
    surfGame().funcIdInfo,
    [{ id: ItemId.ACTIVITY_COIN, nums: 87 }],
    [
      { id: ItemId.ACTIVITY_COIN, nums: 30 },
      { id: ItemId.GEM, nums: 10 },
    ],
    64,
  ],
} satisfies Openings;
