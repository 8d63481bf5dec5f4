/*
 * Builds events with a pass for the summer and sakura windows, without asking the server. eventOf
 * makes the event and fills its pass; passOf goes through it and hands out the pass alone. Every
 * call builds a new event, so windows share no state.
 */
import { ActivityFuncId, ActivityId, NetHttpApi, UIName } from '@/game/common/vocabulary';
import { ActivityInfo } from '@/models/events/activity-info';
import type { Openings } from '../windows';

const WEEK = 7 * 24 * 3600;

/** The event in the middle of its season, whatever today's season is. */
function eventOf(id: ActivityId) {
  const now = Zorv.timeSync.getServerTime();
  // One week to either side keeps the present inside the season on any day.
  const [startTime, endTime] = [now - WEEK, now + WEEK];
  const event = new ActivityInfo(id, startTime, endTime);
  const activityInstanceId = id === ActivityId.Sakura ? 2 : id;
  const funcIdPureInfo = { activityFuncId: ActivityFuncId.Pass, activityInstanceId };
  // The pass is looked up only after this update has told the event of it.
  event.update([{ funcIdPureInfo, startTime, endTime }]);
  const pass = event.getFuncActivityByFuncId(ActivityFuncId.Pass)!;
  // Calls the handler of the server's reply directly, with a made-up reply. It holds a record for
  // 0 and one for each ItemId of the pass's config, all with nothing drawn yet, while 0 is the
  // only passport listed as held.
  pass.replies[NetHttpApi.NEW_ACTIVITY_GET_PASS_INFO]!({
    funcIdInfo: pass.funcIdInfo,
    level: 3,
    exp: 40,
    isBoughtSetOfPassportItem: false,
    passportIdList: [0],
    passportRewardRecordList: [0, ...pass.config!.ItemId].map((passportId) => ({ passportId, levelListOfDrawn: [] })),
  });
  return event;
}

const passOf = (id: ActivityId) => eventOf(id).getFuncActivityByFuncId(ActivityFuncId.Pass)!;

export default {
  [UIName.ENTRY_SUMMER]: () => [eventOf(ActivityId.Summer)],
  [UIName.ENTRY_SAKURA]: () => [eventOf(ActivityId.Sakura)],
  [UIName.ENTRY_DETAILS]: () => [eventOf(ActivityId.Summer)],
  [UIName.ENTRY_SAKURA_DETAILS]: () => [eventOf(ActivityId.Sakura)],
  [UIName.SUMMER_PASS_DETAIL]: () => [passOf(ActivityId.Summer)],
  [UIName.SAKURA_PASS_DETAIL]: () => [passOf(ActivityId.Sakura)],
  [UIName.SUMMER_PASS_BUY_EXP]: () => [passOf(ActivityId.Summer)],
  [UIName.SAKURA_PASS_BUY_EXP]: () => [passOf(ActivityId.Sakura)],
} satisfies Openings;
