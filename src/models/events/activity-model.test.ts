/*
 * Checks when the server is asked for the list of events and which buttons are shown, by means of
 * replies, game events and passing time. enter gives a session whose first request is over, run
 * delivers a list with one event that ends the given seconds from now, and questionsTo counts the
 * requests made after it was called.
 */
import type { GameServer } from '@server/game-server';
import { logIn, openFunctions, pass, receive } from '@test/fixtures/logged-in';
import { expect, test, vi } from 'vitest';
import { Configs } from '@/game/common/configs';
import { player } from '@/game/common/player';
import { ActivityFuncId, ActivityId, EventType, NetHttpApi } from '@/game/common/vocabulary';
import { ActivityModel } from './activity-model';

const { Summer, NewYear, Sakura } = ActivityId;
const activities = () => Zorv.modelManager.getModel(ActivityModel)!;
const now = () => Zorv.timeSync.getServerTime();
const shown = () => [...activities().activityBtnStateMap].filter(([, isShown]) => isShown).map(([id]) => id);

/** Every event is open to the player, and the server has been asked. */
async function enter() {
  const { server, player } = await logIn();
  openFunctions(player);
  const game = await logIn({ server });
  // Longer than the second that goes by before the server is asked, so the request of the login
  // doesn't fall into a test's count.
  await pass(1.5);
  return game;
}

function run(activityId: ActivityId, seconds: number) {
  const times = { startTime: now(), endTime: now() + seconds };
  const funcIdPureInfo = { activityFuncId: ActivityFuncId.Pass, activityInstanceId: 1 };
  return receive(NetHttpApi.NEW_ACTIVITY_GET_BASE_INFO, {
    activityBaseInfoList: [{ activityId, ...times, funcBaseInfoList: [{ funcIdPureInfo, ...times }] }],
  });
}

/** What the server is asked from now on. */
function questionsTo(server: GameServer) {
  const answer = vi.spyOn(server, 'answer');
  return () => answer.mock.calls.filter(([{ path }]) => path === NetHttpApi.NEW_ACTIVITY_GET_BASE_INFO);
}

test('the server is asked once, a second after the last of several level rises', async () => {
  const { server } = await enter();
  const questions = questionsTo(server);
  for (const level of [17, 18]) {
    Zorv.eventManager.emit(EventType.RESTAURANT_UPGRADE, level);
    // Shorter than the delay of a second, so the second rise has to restart the wait. If it
    // didn't, the first request would come after 1 second and show up in the count taken after
    // 1.6.
    await pass(0.8);
  }
  expect(questions()).toHaveLength(0);
  await pass(3);
  expect(questions()).toHaveLength(1);
});

test('a button goes when its event ends, also if the end was put off, and the server tells what comes next', async () => {
  const { server } = await enter();
  await run(NewYear, 5);
  // Moves the end from 5 to 10 seconds. After 7 the button must still be there with no request
  // made; after 12 it is gone and one request has followed.
  await run(NewYear, 10);
  const questions = questionsTo(server);
  await pass(7);
  expect([shown().includes(NewYear), questions().length]).toEqual([true, 0]);
  await pass(5);
  expect([shown().includes(NewYear), questions().length]).toEqual([false, 1]);
});

test('an event that comes again starts anew, and hears the server once', async () => {
  const { windows } = await enter();
  await run(Summer, 2);
  // Kept beyond the end of its event, to show that it no longer hears replies: its level stays 0
  // while the new record gets 3.
  const former = activities().getActivityByFuncId(Summer, ActivityFuncId.Pass)!;
  await pass(3);
  await run(Summer, 20);
  const { funcIdInfo } = activities().getActivityByFuncId(Summer, ActivityFuncId.Pass)!;
  const page = { level: 3, exp: 0, passportIdList: [0], passportRewardRecordList: [] };
  const rewards = [{ id: 2, nums: 5 }];
  await receive(NetHttpApi.NEW_ACTIVITY_GET_PASS_INFO, { funcIdInfo, ...page, rewardChangeInfo: { rewards } });
  expect([former.level, activities().getActivityByFuncId(Summer, ActivityFuncId.Pass)!.level]).toEqual([0, 3]);
  // Two records of this pass have existed, but the rewards of the one reply may open only one
  // window.
  expect(windows.filter(([operation]) => operation === 'pushGroup')).toEqual([
    ['pushGroup', [{ uiname: 'UIRewardsWindow', args: [rewards] }]],
  ]);
});

test('without events of the server, those of the table run, and each button has a time of its own', async () => {
  await enter();
  vi.spyOn(Configs.get('NewEvents', NewYear)!, 'PreShow', 'get').mockReturnValue(now() + 3);
  await receive(NetHttpApi.NEW_ACTIVITY_GET_BASE_INFO, { activityBaseInfoList: [] });
  // The table supplies the events but names no functions, so the lookup gives null. NewYear is
  // missing until its PreShow, 3 seconds ahead, has gone by.
  expect([shown(), activities().getActivityByFuncId(NewYear, ActivityFuncId.Daily)]).toEqual([[Summer, Sakura], null]);
  await pass(4);
  expect(shown()).toEqual([Summer, NewYear, Sakura]);
  // With payment closed, even an event that the server says is running shows no button.
  vi.spyOn(player, 'isPaymentClosed').mockReturnValue(true);
  await run(Summer, 10);
  expect(shown()).toEqual([]);
});
