/*
 * Builds the arguments for the windows of the summer mini-game. Entries that need the activity
 * make it anew with `surfGame`, so none depends on an event that runs on the server.
 */
import { ActivityFuncId, ActivityId, ItemId, UIName } from '@/game/common/vocabulary';
import { ActivityMingameInfo } from '@/models/events/activity-mingame-info';
import type { Openings } from '../windows';

const WEEK = 7 * 24 * 3600;

/** The surf game in the middle of summer, whatever today's season is. */
function surfGame() {
  const now = Zorv.timeSync.getServerTime();
  const funcIdPureInfo = { activityFuncId: ActivityFuncId.MiniGame, activityInstanceId: 1 };
  // The activity began a week ago and ends in a week, 604,800 seconds each way, so now is its
  // exact middle.
  return new ActivityMingameInfo(ActivityId.Summer, { funcIdPureInfo, startTime: now - WEEK, endTime: now + WEEK });
}

const coins = (nums: number) => ({ id: ItemId.ACTIVITY_COIN, nums });

export default {
  [UIName.MINGAME_SUMMER]: () => [surfGame()],
  [UIName.MINGAME_PROMPT]: () => [1, 23, () => {}],
  [UIName.SUMMER_GIFT]: () => [surfGame()],
  [UIName.MINGAME_RANK_SUMMER]: () => [surfGame().funcIdInfo, surfGame().config!.RankId],
  [UIName.SUMMER_END_OF_GAME]: () => [
    surfGame().funcIdInfo,
    [coins(87)],
    [coins(30), { id: ItemId.GEM, nums: 10 }],
    64,
  ],
} satisfies Openings;
