import type { Reward } from '@/game/common/records';
import { ActivityFuncId, ActivityId } from '@/game/common/vocabulary';
import type { Turn } from '../turn';
import { instanceOf } from './event-address';
import { dueLevels, markDrawn } from './event-pass';
import { EVENT_COINS, runningEvent, seasonOf } from './event-state';
import { sendLeftBehind } from './mail';
import { withoutDoubles } from './rewards';

const WITH_PASS = [ActivityId.Summer, ActivityId.Sakura];

/** Mails to single players have greater numbers than those to everybody. */
const FIRST_MAIL = 10_000;

/** A new season starts with nothing: neither deeds nor coins of the last one count. */
export function beginSeason(turn: Turn): void {
  const { events, ever, bag } = turn.player;
  const event = runningEvent(turn);
  const season = seasonOf(turn);
  if (events[event]?.season === season) return;
  for (const past of WITH_PASS) if (events[past]) sendPassRewards(turn, past);
  if (events[event]) for (const item of itemsOf(turn, event)) if (bag[item]) bag[item] = 0;
  events[event] = { season, counts: {}, before: { ...ever }, run: null };
}

/** What an event has put into the bag that is worth nothing in its next season: coins, and pieces of pictures. */
function itemsOf({ tables }: Turn, event: ActivityId): number[] {
  const group = tables.get('NewEventPicBoard', event)?.PicGroupID;
  const pictures = tables.list('NewEventPic').filter(({ PicGroupID }) => PicGroupID === group);
  return [EVENT_COINS[event], ...pictures.flatMap(({ Fragment }) => Fragment)];
}

/** What the player has reached on a pass, but not taken, is not lost with its event. Only its coins are worth nothing now. */
function sendPassRewards(turn: Turn, activityId: ActivityId) {
  const activityFuncId = ActivityFuncId.Pass;
  const activityInstanceId = instanceOf(activityId, activityFuncId);
  const info = { activityId, funcIdPureInfo: { activityFuncId, activityInstanceId } };
  const due = dueLevels(turn, info);
  markDrawn(turn, info, due);
  const prizes = withoutDoubles(
    turn,
    due.flatMap((level) => level.prizes),
  );
  const affix: Reward[] = [];
  for (const [type = 0, id = 0, nums = 0] of prizes) {
    const alike = affix.find((reward) => reward.type === type && reward.id === id);
    if (alike) alike.nums += nums;
    else if (id !== EVENT_COINS[activityId]) affix.push({ type, id, nums });
  }
  if (affix.length) sendLeftBehind(turn, FIRST_MAIL + turn.player.mails.length, affix);
}
