import type { Reward } from '@/game/common/records';
import { ActivityFuncId, ActivityId } from '@/game/common/vocabulary';
import type { OwnEvent } from '../player';
import type { Turn } from '../turn';
import { instanceOf } from './event-address';
import { dueLevels, markDrawn } from './event-pass';
import { EVENT_COINS, runningEvent, seasonOf } from './event-state';
import { sendLeftBehind } from './mail';
import { withoutDoubles } from './rewards';

const WITH_PASS = [ActivityId.Summer, ActivityId.Sakura];

/**
 * A new season starts with nothing: neither deeds nor coins of the last one count. That one is put aside, and taken up again if only the
 * clock went wrong.
 */
export function beginSeason(turn: Turn): void {
  const { events, ever } = turn.player;
  const event = runningEvent(turn);
  const season = seasonOf(turn);
  const former = events[event];
  if (former?.season === season) return;
  for (const past of WITH_PASS) if (events[past]) sendPassRewards(turn, past);
  const fresh: OwnEvent = { season, counts: {}, before: { ...ever }, run: null };
  if (!former) {
    events[event] = fresh;
    return;
  }
  const { aside, ...left } = former;
  const { items, ...known } = aside?.season === season ? aside : fresh;
  events[event] = { ...known, aside: { ...left, items: exchangeItems(turn, event, items) } };
}

/** Puts what the bag held of an event when it was left in place of what it holds now, which is returned. */
function exchangeItems(turn: Turn, event: ActivityId, held: OwnEvent['items'] = {}) {
  const { bag } = turn.player;
  const items = itemsOf(turn, event).filter((item) => bag[item] || held[item]);
  const left = Object.fromEntries(items.map((item) => [item, bag[item] ?? 0]));
  for (const item of items) bag[item] = held[item] ?? 0;
  return left;
}

/** What an event has put into the bag that is worth nothing in its next season: coins, and pieces of pictures. */
function itemsOf({ tables }: Turn, event: ActivityId): number[] {
  const group = tables.get('NewEventPicBoard', event)?.PicGroupID;
  const pictures = tables.list('NewEventPic').filter(({ PicGroupID }) => PicGroupID === group);
  return [EVENT_COINS[event], ...pictures.flatMap(({ Fragment }) => Fragment)];
}

/** What the player has reached on a pass, but not taken, is not lost with its event. Its coins wait in the bag: the clock may go back. */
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
    if (id === EVENT_COINS[activityId]) turn.player.bag[id] = turn.held(id) + nums;
    else if (alike) alike.nums += nums;
    else affix.push({ type, id, nums });
  }
  if (affix.length) sendLeftBehind(turn, 'event', affix);
}
