/*
 * Puts each kind of event function through server replies and checks its state and its red dot.
 * start builds an event with one function, and receive delivers a reply, which has to carry the
 * function's own funcIdInfo or it is ignored. Bag replies are the exception: they reach the
 * pictures through an event of the bag. The calendar and the surf game are checked without
 * replies, on their own methods.
 */
import { logIn, receive, redDot } from '@test/fixtures/logged-in';
import { beforeEach, expect, test } from 'vitest';
import { Configs } from '@/game/common/configs';
import { ActivityFuncId, ActivityId, NetHttpApi, RedDotNames, RewardsTypeItem } from '@/game/common/vocabulary';
import { ActivityInfo } from './activity-info';
import { ActivityJigsawStatus } from './activity-jigsaw-item-model';
import { ActivitySignItemModel, ActivitySignStatus, ActivitySignType } from './activity-sign-item-model';

const { Summer, NewYear, Sakura } = ActivityId;

beforeEach(async () => {
  await logIn();
});

/** One function of an event that the server has just named. */
function start<Id extends ActivityFuncId>(event: ActivityId, activityFuncId: Id, activityInstanceId: number = event) {
  const info = new ActivityInfo(event, 0, 2e9);
  // update is the step that creates the function; the lookup below only reads the map. For a kind
  // without a class the result is null in spite of the "!", which the first test relies on.
  info.update([{ funcIdPureInfo: { activityFuncId, activityInstanceId }, startTime: 0, endTime: 2e9 }]);
  return info.getFuncActivityByFuncId(activityFuncId)!;
}

test('unknown functions are left out, and each hears only what is said to it', async () => {
  expect(start(Summer, 3 as ActivityFuncId)).toBeNull();
  const [summer, sakura] = [start(Summer, ActivityFuncId.Daily), start(Sakura, ActivityFuncId.Daily)];
  const taskList = [{ id: 101, progress: 1, status: 0 }];
  // Both records are of the Daily kind, so the event id alone tells them apart: the reply names
  // Summer, and the Sakura list has to stay empty.
  await receive(NetHttpApi.NEW_ACTIVITY_GET_TASK_INFO, { funcIdInfo: summer.funcIdInfo, taskList });
  expect([summer.getTaskList().length, sakura.getTaskList().length]).toEqual([1, 0]);
});

test('tasks that are done come first, and a task takes the place of another', async () => {
  const tasks = start(Summer, ActivityFuncId.Daily);
  const { funcIdInfo } = tasks;
  const ids = () => tasks.getTaskList().map(({ id }) => id);
  const task = (id: number, status: number) => ({ id, progress: 0, status });
  // The expected order is status 1, then 0, then 2, which gives 103, 102, 101. Task 404 is dropped
  // although its status is 1, so the red dot is owed to 103 alone.
  const taskList = [task(101, 2), task(102, 0), task(103, 1), task(404, 1)];
  await receive(NetHttpApi.NEW_ACTIVITY_GET_TASK_INFO, { funcIdInfo, taskList });
  expect([ids(), redDot(RedDotNames.NEW_ACTIVITY_TASK)]).toEqual([[103, 102, 101], true]);
  const newActivityTaskInfo = task(104, 0);
  // 104 comes in for 103, the one task with status 1, so the red dot has to go out. With status 0
  // it stands behind 102 and before 101, which has status 2.
  await receive(NetHttpApi.NEW_ACTIVITY_TASK_REWARDS, { funcIdInfo, newActivityTaskInfo, replacedTaskId: 103 });
  expect([ids(), redDot(RedDotNames.NEW_ACTIVITY_TASK)]).toEqual([[102, 104, 101], false]);
});

test('goods that the tables lack leave the red dot of the others on', async () => {
  const shop = start(Summer, ActivityFuncId.Shop);
  const free = Configs.get('NewEventGoods')!.find(({ ID, BuyType }) => ID < 200 && BuyType === 0)!;
  // 404 comes first on purpose: an entry that is dropped must not keep the one behind it from
  // being listed or from lighting the dot.
  const commodityList = [404, free.ID].map((commodityId) => ({ commodityId, boughtCount: 0 }));
  await receive(NetHttpApi.NEW_ACTIVITY_GET_SHOP_INFO, { funcIdInfo: shop.funcIdInfo, commodityList });
  expect([shop.getShopList().length, redDot(RedDotNames.NEW_ACTIVITY_SHOP)]).toEqual([1, true]);
  // A count equal to NumMax means sold out, so the only item listed can't be bought any more and
  // the dot goes off.
  const commodityInfo = { commodityId: free.ID, boughtCount: free.NumMax };
  await receive(NetHttpApi.NEW_ACTIVITY_SHOP_REWARDS, { funcIdInfo: shop.funcIdInfo, commodityInfo });
  expect([shop.getShopList()[0]!.isPurchasable, redDot(RedDotNames.NEW_ACTIVITY_SHOP)]).toEqual([false, false]);
});

test('a pass has a free row and others that are bought', async () => {
  // The instance picks the row of the board, and by default it would be the event's id; this test
  // needs the row of instance 2.
  const pass = start(Sakura, ActivityFuncId.Pass, 2);
  const [passport] = pass.config!.ItemId;
  const { funcIdInfo } = pass;
  expect([pass.getStatusByLevel(1), pass.getBasicRechargeCfg(passport!)]).toEqual([0, null]);
  // Only the free row, passport 0, has had level 1 drawn. While the other row isn't bought, level
  // 1 therefore counts as taken (2), level 2 as ready (1) and level 3 as not reached (0).
  const passportRewardRecordList = [
    { passportId: 0, levelListOfDrawn: [1] },
    { passportId: passport, levelListOfDrawn: [] },
  ];
  const page = { level: 2, exp: 40, isBoughtSetOfPassportItem: false, passportIdList: [0], passportRewardRecordList };
  await receive(NetHttpApi.NEW_ACTIVITY_GET_PASS_INFO, { funcIdInfo, ...page });
  expect([1, 2, 3].map((level) => pass.getStatusByLevel(level))).toEqual([2, 1, 0]);
  expect([pass.getScorllLevel(), redDot(RedDotNames.NEW_SAKURA_PASS)]).toEqual([2, true]);
  expect([pass.isPurchase(0), pass.isPurchase(passport!)]).toEqual([true, false]);
  expect(pass.getBasicRechargeCfg(passport!)).toEqual(Configs.get('Recharge', 5));
  // Level 2 with 40 exp makes 240 in all, so the levels behind it account for 200.
  expect(pass.getMaxExpDiff()).toEqual({ curTotalExp: 240, maxTotalExp: 2000 });
  // Counted from level 2, each hundred that is begun adds a level: 0 stays at 2, 1 and 100 lead to
  // 3, and 101 leads to 4.
  expect([0, 1, 100, 101].map((exp) => pass.getLevelDiff(exp))).toEqual([2, 3, 3, 4]);

  // Once the other row is bought, its level 1 is still to be drawn, so the status of that level
  // falls back from 2 to 1.
  await receive(NetHttpApi.NEW_ACTIVITY_GET_PASS_INFO, { funcIdInfo, ...page, isBoughtSetOfPassportItem: true });
  expect([pass.getStatusByLevel(1), pass.getScorllLevel()]).toEqual([1, 2]);
  // At the last level there is no next one to measure: getExp still has to give 100, and 500 more
  // exp must not lead past the end of the list.
  await receive(NetHttpApi.NEW_ACTIVITY_BUY_PASS_EXP, { funcIdInfo, level: pass.passList.length, exp: 0 });
  expect([pass.getExp(), pass.getLevelDiff(500)]).toEqual([100, pass.passList.length]);
});

test('a level of the pass that takes nothing ends no count', () => {
  const pass = start(Sakura, ActivityFuncId.Pass, 2);
  // Replaced on this one object to imitate a level that takes nothing. A count that moves on by
  // this amount would make no headway, so it has to stop by itself.
  pass.getExp = () => 0;
  expect(pass.getLevelDiff(100)).toBe(0);
});

const { NORMAL, DOUBLE } = ActivitySignType;
// The columns are name, type, today, claims and expected status; the day under test is always day
// 5. One claim on a DOUBLE day gives AD_REPLENISH on day 5 but RECEIVED on day 6, while no claim
// by day 6 gives GEM_REPLENISH.
test.each([
  ['its day has not come', NORMAL, 4, 0, ActivitySignStatus.UNRECEIVED],
  ['today', NORMAL, 5, 0, ActivitySignStatus.RECEIVABLE],
  ['taken today', NORMAL, 5, 1, ActivitySignStatus.RECEIVED],
  ['today, double', DOUBLE, 5, 0, ActivitySignStatus.AD_DOUBLE],
  ['half taken today', DOUBLE, 5, 1, ActivitySignStatus.AD_REPLENISH],
  ['all taken today', DOUBLE, 5, 2, ActivitySignStatus.RECEIVED],
  ['half taken before', DOUBLE, 6, 1, ActivitySignStatus.RECEIVED],
  ['missed', DOUBLE, 6, 0, ActivitySignStatus.GEM_REPLENISH],
])('a day of the calendar: %s', (_, SignType, today, claims, status) => {
  const day = new ActivitySignItemModel({ ID: 1, SignGroupID: 1, Days: 5, SignType, Rewards: [1, 2, 30] });
  day.update(claims, today);
  expect(day.status).toBe(status);
});

test('a prize can be won so many times, and the wheel calls while a spin is free', async () => {
  const wheel = start(NewYear, ActivityFuncId.Gacha);
  const { funcIdInfo } = wheel;
  // Num 1 means that a single win uses the prize up, so isUpLimit can be seen to change with one
  // reply.
  const prize = wheel.getGachaList().find(({ config }) => config.Num === 1)!;
  const lotteryRecordMap = { [prize.id]: 0 };
  await receive(NetHttpApi.NEW_ACTIVITY_GET_GACHA_INFO, { funcIdInfo, lotteryRecordMap, luckyWheel: 0 });
  expect([prize.isLimit, prize.isUpLimit, redDot(RedDotNames.NEW_YEAR_GACHA)]).toEqual([true, false, true]);
  // The dot is on at 0 spins and off at 1, so this board gives exactly one free spin a day.
  const win = { index: prize.id, hitedCount: 1, luckyWheel: 1 };
  await receive(NetHttpApi.NEW_ACTIVITY_GACHA_REWARDS, { funcIdInfo, ...win });
  expect([prize.isUpLimit, redDot(RedDotNames.NEW_YEAR_GACHA)]).toEqual([true, false]);
});

test('the last piece finishes a picture, whose reward is taken once', async () => {
  const jigsaw = start(NewYear, ActivityFuncId.Jigsaw);
  const { funcIdInfo } = jigsaw;
  const [first, second] = jigsaw.getJigsawList();
  // Each piece is held three times but counts once, hence 8 of 9 below and not 24. A later call
  // adds to what the bag holds, which is why the last piece alone completes the picture.
  const hold = (ids: number[]) => receive(NetHttpApi.GET_BAG, { bagList: ids.map((id) => ({ id, nums: 3 })) });
  const statuses = () => [first!.status, second!.status, redDot(RedDotNames.NEW_YEAR_JIGSAW)];
  const { UNFINISHED, FINISHED, RECEIVED } = ActivityJigsawStatus;

  // The second picture has all its pieces here, yet it stays UNFINISHED until a page reply has
  // told which rewards were taken.
  await hold(second!.config.Fragment);
  expect(statuses(), 'nobody knows what was taken').toEqual([UNFINISHED, UNFINISHED, false]);
  await receive(NetHttpApi.NEW_ACTIVITY_GET_PIC_INFO, { funcIdInfo, picIdsOfDrawn: [second!.id] });
  const [last, ...others] = first!.config.Fragment;
  await hold(others);
  expect([first!.getFragmentNumsAndMax(), ...statuses()]).toEqual([[8, 9], UNFINISHED, RECEIVED, false]);
  await hold([last!]);
  expect(statuses()).toEqual([FINISHED, RECEIVED, true]);
  await receive(NetHttpApi.NEW_ACTIVITY_PIC_REWARDS, { funcIdInfo, picId: first!.id });
  expect(statuses()).toEqual([RECEIVED, RECEIVED, false]);
});

test('a run goes through its stages, and what it brings grows with its length', () => {
  const surf = start(Summer, ActivityFuncId.MiniGame);
  const [first, second] = surf.levelStages;
  const at = (seconds: number) => surf.getLevelStageByTime(seconds);
  // A time before the start falls back to the first stage, a stage counts from its very first
  // second, and a time beyond them all gives the last stage.
  expect([at(-1), at(0), at(second!.time), at(1e6)]).toEqual([first, first, second, surf.levelStages.at(-1)]);
  expect(first).toMatchObject({ time: 0, baseSpeed: 1700, obstacleInterval: 900, maxNumberOfItem: 4 });
  expect([surf.getDistanceBounsByDistance(0), surf.getDistanceBounsByDistance(40)]).toEqual(
    surf.distanceBouns.slice(0, 2),
  );
  expect(surf.getDistanceRewardsByDistance(20)).toEqual([{ id: 2002, nums: 10, rewardType: RewardsTypeItem.ITEM }]);
  // No page reply has come, so there are no runs of either sort, and zero purchases are still
  // below the limit of the gift.
  expect([surf.isFreePlay(), surf.isAdPlay(), surf.checkGiftPurchased()]).toEqual([false, false, false]);
});
