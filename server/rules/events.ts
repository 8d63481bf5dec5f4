/*
 * Answers the pages of the seasonal events: tasks, shop, sign-in calendar, prize wheel and jigsaw.
 * A shape made by functionOf checks the address first, then the handler looks up the table rows of
 * that event and compares them with what the player has done. Claims and counts live in the
 * event's tally and so belong to one season, except daily tasks and wheel spins, which are counted
 * by the day. The exported checks for free goods, sign days and pictures read the same tally keys
 * as the handlers, so a key must change in both.
 */
import { CostType } from '@/game/common/cost-type';
import type { Func, Task } from '@/game/common/records';
import { ActivityFuncId, ActivityId, ItemId, RewardsTypeItem, ShopBuyType } from '@/game/common/vocabulary';
import { Code, demand, refuse } from '../refusal';
import { act, ask, type Routes } from '../routes';
import { whole } from '../shapes';
import type { Turn } from '../turn';
import { EVENTS, functionOf, instanceOf } from './event-address';
import { announcedEvents, EVENT_COINS, eventState, eventTally, grantInEvent, seasonTimes } from './event-state';
import { costType, isVideo, payAllowance, watchVideo } from './payment';
import { grant, isOwned, type Prize } from './rewards';
import { isWithinReach, progressOf, statusOf } from './task-list';

/**
 * The SignType of a day whose reward can be had twice, the second time for a video.
 */
const DOUBLE_DAY = 2;
/**
 * The RefreshType of tasks that are counted and claimed anew after midnight.
 */
const DAILY = 1;

/**
 * Each of these shapes accepts one function only, so a handler below can rely on the event having
 * that function and on the instance matching it.
 */
const taskPage = functionOf(ActivityFuncId.Daily);
const mall = functionOf(ActivityFuncId.Shop);
const calendar = functionOf(ActivityFuncId.Sign);
const wheel = functionOf(ActivityFuncId.Gacha);
const jigsaw = functionOf(ActivityFuncId.Jigsaw);

/** Which event has its season now, and which is about to. */
export const eventCalendar: Routes = {
  '/newactivity/newActivityGetBaseInfo': ask({}, (turn) => {
    // On the last day of a season this holds two events, the running one and the next, each with
    // its own times.
    const activityBaseInfoList = announcedEvents(turn).map((event) => {
      const { activityId, startTime, endTime } = event;
      const funcBaseInfoList = EVENTS[activityId].map((activityFuncId) => {
        const activityInstanceId = instanceOf(activityId, activityFuncId);
        return { funcIdPureInfo: { activityFuncId, activityInstanceId }, startTime, endTime };
      });
      return { ...event, funcBaseInfoList };
    });
    return { activityBaseInfoList };
  }),
};

/** The pages of the seasonal events. Every reply names its function, else the page ignores it. */
export const eventRoutes: Routes = {
  '/newactivity/newActivityTaskGetPageData': ask({ funcIdInfo: taskPage }, (turn, { funcIdInfo }) => ({
    funcIdInfo,
    taskList: eventTasks(turn, funcIdInfo.activityId),
  })),

  '/newactivity/newActivityTaskDrawRewards': act(
    { funcIdInfo: taskPage, taskId: whole },
    (turn, { funcIdInfo, taskId }) => {
      const { activityId } = funcIdInfo;
      // Only tasks within reach are in the list, so one that is out of reach is refused like an
      // unknown id.
      const task = eventTasks(turn, activityId).find(({ id }) => id === taskId) ?? refuse();
      demand(task.status !== 2, Code.CLAIMED);
      demand(task.status === 1, Code.GOAL);
      const { Rewards, RefreshType } = turn.row('NewEventTasks', taskId);
      // The claim goes where eventTasks looks for it. A daily task marked in the event's tally
      // would still show as unclaimed and could be drawn again.
      if (RefreshType === DAILY) turn.sinceMidnight.set(1, 'eventTask', taskId);
      else eventTally(turn, activityId).set(1, 'task', taskId);
      // Pieces the player already holds are left out before the grant, while the bag still shows
      // what was there. Pass points among the rest are moved to the pass by grantInEvent.
      const useful = Rewards.filter((prize) => !isSparePiece(turn, prize));
      grantInEvent(turn, activityId, useful);
      return { funcIdInfo, newActivityTaskInfo: { ...task, status: 2 } };
    },
  ),

  '/newactivity/newActivityMallGetPageData': ask({ funcIdInfo: mall }, (turn, { funcIdInfo }) => ({
    funcIdInfo,
    commodityList: goodsOf(turn, funcIdInfo.activityId).map(({ ID }) => goodsRecord(turn, funcIdInfo, ID)),
  })),

  '/newactivity/newActivityMallBuy': act(
    { funcIdInfo: mall, commodityId: whole },
    (turn, { funcIdInfo, commodityId }) => {
      const goods = goodsOf(turn, funcIdInfo.activityId).find(({ ID }) => ID === commodityId) ?? refuse();
      demand(goods.BuyType !== ShopBuyType.PAYMENT);
      // goodsRecord reports something already owned as bought up to NumMax, so this check refuses
      // that as well.
      demand(goodsRecord(turn, funcIdInfo, commodityId).boughtCount < goods.NumMax, Code.DAY_LIMIT);
      if (goods.BuyType !== ShopBuyType.Free) turn.take(EVENT_COINS[funcIdInfo.activityId as ActivityId], goods.Price);
      eventTally(turn, funcIdInfo.activityId).add(1, 'goods', commodityId);
      grant(turn, [goods.Rewards]);
      turn.note('seasonGoods');
      return { funcIdInfo, commodityInfo: goodsRecord(turn, funcIdInfo, commodityId) };
    },
  ),

  '/newactivity/newActivitySignGetPageData': ask({ funcIdInfo: calendar }, (turn, { funcIdInfo }) => ({
    funcIdInfo,
    signDataMap: Object.fromEntries(
      signDays(turn, funcIdInfo).map(({ Days }) => [Days, signState(turn, funcIdInfo, Days)]),
    ),
    whichDay: calendarDay(turn, funcIdInfo).day,
  })),

  '/newactivity/newActivitySignReward': act({ funcIdInfo: calendar, day: whole, costType }, (turn, body) => {
    const { funcIdInfo, day, costType } = body;
    const row = signDays(turn, funcIdInfo).find(({ Days }) => Days === day) ?? refuse();
    const { day: today, round } = calendarDay(turn, funcIdInfo);
    // 0 means untouched, 1 taken once and 2 taken double.
    const state = signState(turn, funcIdInfo, day);
    const isDouble = row.SignType === DOUBLE_DAY && isVideo(costType);
    demand(day <= today, Code.NOT_OPEN);
    // A double day at state 1 passes only with a video, since 1 < 2. Without one the limit is 1
    // and the day counts as claimed.
    demand(state < (isDouble ? 2 : 1), Code.CLAIMED);
    // A missed day has to be bought with gems first. Once it stands at 1, a past double day falls
    // through to the video branch and can still be doubled.
    if (day < today && state === 0) {
      demand(costType === CostType.GEMS);
      turn.take(ItemId.GEM, turn.row('NewEventSignBoard', funcIdInfo.funcIdPureInfo.activityInstanceId).SignConsume);
    } else if (costType !== CostType.FREE) {
      demand(isDouble);
      watchVideo(turn, costType);
    }
    const signStatus = isDouble ? 2 : 1;
    eventTally(turn, funcIdInfo.activityId).set(signStatus, 'sign', round, day);
    // Pays only the part not yet paid: from 0 straight to 2 gives the reward twice, from 1 to 2
    // gives it once more.
    grant(turn, [row.Rewards], signStatus - state);
    return { funcIdInfo, day, signStatus };
  }),

  '/newactivity/newActivityGachaGetPageData': ask({ funcIdInfo: wheel }, (turn, { funcIdInfo }) => {
    const wins = prizesOf(turn, funcIdInfo).map(({ ID }) => [
      ID,
      eventTally(turn, funcIdInfo.activityId).of('win', ID),
    ]);
    return { funcIdInfo, lotteryRecordMap: Object.fromEntries(wins), luckyWheel: turn.today.of('eventWheel') };
  }),

  '/newactivity/newActivityGachaReward': act({ funcIdInfo: wheel, costType }, (turn, { funcIdInfo, costType }) => {
    const board = turn.row('NewEventGachaBoard', funcIdInfo.funcIdPureInfo.activityInstanceId);
    const [free = 0, videos = 0, total = 0] = board.GachaDailyTime;
    payAllowance(turn, { free, videos, total, gems: board.GachaDiamondPrice }, turn.today.of('eventWheel'), costType);
    const wins = eventTally(turn, funcIdInfo.activityId);
    // What stays on the wheel is neither owned nor a spare piece, and has wins left. A Num of 0
    // means no limit.
    const open = prizesOf(turn, funcIdInfo).filter(({ ID, Num, Rewards }) => {
      const isUseful = !isOwned(turn, Rewards) && !isSparePiece(turn, Rewards);
      return isUseful && (Num === 0 || wins.of('win', ID) < Num);
    });
    const prize = turn.pick(open) ?? refuse();
    grant(turn, [prize.Rewards]);
    turn.note('festiveWheel');
    // Adding to a tally returns the new count, so the reply includes this spin and this win.
    return {
      funcIdInfo,
      luckyWheel: turn.today.add(1, 'eventWheel'),
      index: prize.ID,
      hitedCount: wins.add(1, 'win', prize.ID),
    };
  }),

  '/newactivity/newActivityPicGetPageData': ask({ funcIdInfo: jigsaw }, (turn, { funcIdInfo }) => {
    const drawn = picturesOf(turn, funcIdInfo).filter(({ ID }) =>
      eventTally(turn, funcIdInfo.activityId).of('picture', ID),
    );
    return { funcIdInfo, picIdsOfDrawn: drawn.map(({ ID }) => ID) };
  }),

  '/newactivity/newActivityPicReward': act({ funcIdInfo: jigsaw, picId: whole }, (turn, { funcIdInfo, picId }) => {
    const picture = picturesOf(turn, funcIdInfo).find(({ ID }) => ID === picId) ?? refuse();
    // The pieces are only checked here, not taken: they stay in the bag after the picture is
    // claimed.
    demand(
      picture.Fragment.every((item) => turn.held(item) > 0),
      Code.ITEMS,
    );
    // Counts and checks in one step: the first claim brings the count to 1, a second would bring
    // it to 2 and is refused.
    demand(eventTally(turn, funcIdInfo.activityId).add(1, 'picture', picId) === 1, Code.CLAIMED);
    grant(turn, [picture.Rewards]);
    turn.note('picture');
    return { funcIdInfo, picId };
  }),
};

/** The event's tasks that are within reach, counted since the season began, or since midnight when they come back daily. */
export function eventTasks(turn: Turn, activityId: number): Task[] {
  const { before } = eventState(turn, activityId);
  // Lifetime counts minus those noted when the season began: 52 now and 40 before make 12. A deed
  // without a noted count starts from 0.
  const sinceStart = { of: (deed: string) => turn.ever.of(deed) - (before[deed] ?? 0) };
  const tally = eventTally(turn, activityId);
  // An event without a task board has no tasks rather than an error.
  return (turn.tables.get('NewEventTaskBoard', activityId)?.TaskGroup ?? []).flatMap((id) => {
    const row = turn.row('NewEventTasks', id);
    const isDaily = row.RefreshType === DAILY;
    const count = progressOf(turn, row, isDaily ? turn.sinceMidnight : sinceStart);
    const isClaimed = isDaily ? turn.sinceMidnight.of('eventTask', id) : tally.of('task', id);
    // Capped at the goal, so 7 deeds towards a goal of 5 show as 5.
    const progress = Math.min(count, row.Progress);
    if (!isWithinReach(turn, row, progress)) return [];
    return { id, progress, status: statusOf(progress, row.Progress, isClaimed) };
  });
}

export function hasFreeGoods(turn: Turn, activityId: ActivityId): boolean {
  const tally = eventTally(turn, activityId);
  const free = goodsOf(turn, activityId).filter(({ BuyType }) => BuyType === ShopBuyType.Free);
  return free.some(({ ID, NumMax }) => tally.of('goods', ID) < NumMax);
}

/**
 * Builds the address that a request would otherwise bring, for checks that run without one. The
 * calendar and the jigsaw belong to New Year alone.
 */
const newYear = (activityFuncId: ActivityFuncId): Func => {
  const activityId = ActivityId.NewYear;
  return { activityId, funcIdPureInfo: { activityFuncId, activityInstanceId: instanceOf(activityId, activityFuncId) } };
};

/** Whether a day of the calendar is open, half taken or was missed. */
export function hasOpenSignDay(turn: Turn): boolean {
  const info = newYear(ActivityFuncId.Sign);
  const { day } = calendarDay(turn, info);
  return signDays(turn, info).some(({ Days, SignType }) => {
    // Only today's double day is due until it stands at 2. An earlier one that was taken once no
    // longer counts as open, though its video can still be watched.
    const due = Days === day && SignType === DOUBLE_DAY ? 2 : 1;
    return Days <= day && signState(turn, info, Days) < due;
  });
}

export function hasDuePicture(turn: Turn): boolean {
  const info = newYear(ActivityFuncId.Jigsaw);
  // The length is checked because every() is true for an empty list, which would make a picture
  // without pieces look complete.
  const isDone = (items: number[]) => items.length > 0 && items.every((item) => turn.held(item) > 0);
  const claimed = eventTally(turn, info.activityId);
  return picturesOf(turn, info).some(({ ID, Fragment }) => isDone(Fragment) && !claimed.of('picture', ID));
}

/** The hundreds of a goods id are the number of its event. */
function goodsOf({ tables }: Turn, activityId: number) {
  // Goods 312 gives floor(3.12) = 3, so ids 300 to 399 belong to event 3.
  return tables.list('NewEventGoods').filter(({ ID }) => Math.floor(ID / 100) === activityId);
}

/** What the player has from elsewhere is not sold again. */
function goodsRecord(turn: Turn, { activityId }: Func, commodityId: number) {
  const { BuyType, NumMax, Price, Rewards } = turn.row('NewEventGoods', commodityId);
  const tally = eventTally(turn, activityId);
  // For goods sold for real payment, Price is the key under which purchases are counted, not a
  // number of coins.
  const bought = BuyType === ShopBuyType.PAYMENT ? tally.of('paid', Price) : tally.of('goods', commodityId);
  return { commodityId, boughtCount: isOwned(turn, Rewards) ? NumMax : bought };
}

function signDays({ tables }: Turn, { funcIdPureInfo }: Func) {
  const board = tables.get('NewEventSignBoard', funcIdPureInfo.activityInstanceId);
  return tables.list('NewEventSign').filter(({ SignGroupID }) => SignGroupID === board?.SignGroupID);
}

/** The calendar starts again when it is through before the season ends. */
function calendarDay(turn: Turn, info: Func) {
  const passed = seasonTimes(turn).day - 1;
  // Falls back to 1 when there are no sign days, since a remainder by 0 would give NaN.
  const length = signDays(turn, info).length || 1;
  // With 7 sign days, day 10 of the season has 9 days passed: day 9 % 7 + 1 = 3 of round 1.
  return { day: (passed % length) + 1, round: Math.floor(passed / length) };
}

function signState(turn: Turn, info: Func, day: number) {
  // The round is part of the key, so each day starts at 0 again when the calendar repeats.
  return eventTally(turn, info.activityId).of('sign', calendarDay(turn, info).round, day);
}

function prizesOf({ tables }: Turn, { funcIdPureInfo }: Func) {
  const board = tables.get('NewEventGachaBoard', funcIdPureInfo.activityInstanceId);
  return tables.list('NewEventGacha').filter(({ GachaGroupID }) => GachaGroupID === board?.GachaGroupID);
}

/** Whether the prize is a jigsaw piece that the player has already. */
function isSparePiece(turn: Turn, [kind, id = 0]: Prize) {
  if (kind !== RewardsTypeItem.ITEM || !turn.held(id)) return false;
  // Looks through the pictures of all events, not just the one that is asked about.
  return turn.tables.list('NewEventPic').some(({ Fragment }) => Fragment.includes(id));
}

function picturesOf({ tables }: Turn, { funcIdPureInfo }: Func) {
  const board = tables.get('NewEventPicBoard', funcIdPureInfo.activityInstanceId);
  return tables.list('NewEventPic').filter(({ PicGroupID }) => PicGroupID === board?.PicGroupID);
}
