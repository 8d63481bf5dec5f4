/*
 * Runs the real `NetRequest` against a fake server and checks the bodies it sends, the session it
 * keeps, how it gets over a sleeping phone and what the player is told. The tests steer the server
 * through `reply` and `isOffline`, which it reads anew at each request, so they have to be set
 * before the call they are meant for. What arrived is collected in `sent` and what the player saw
 * in `shown`; `beforeEach` renews all of this together with the singletons.
 */
import { game } from '@engine/game';
import { host } from '@engine/host';
import { answerRequests, SteppedClock } from '@engine/testing';
import { settled } from '@test/fixtures/logged-in';
import { beforeEach, expect, test, vi } from 'vitest';
import { initFramework } from '@/framework/init-framework';
import { forgetSingletons } from '@/framework/singleton';
import { NetHttpApi } from '@/game/common/vocabulary';
import { MsgBoxUtility } from '@/game/widgets/msg-box-utility';
import { MsgPrompt } from '@/game/widgets/msg-prompt';
import { NetRequest } from './net-request';

interface Sent {
  path: string;
  headers: Record<string, string>;
  body: string;
}

let sent: Sent[];
let reply: object | string;
let net: NetRequest;
let shown: string[];
let isOffline: boolean;

beforeEach(() => {
  sent = [];
  shown = [];
  isOffline = false;
  reply = { code: 0 };
  // Time moves only when a test advances it. That is why the messages further down can name the
  // exact moment 1000000.
  host.clock = new SteppedClock(1_000_000);
  host.storage.clear();
  host.createRequest = answerRequests(async ({ address, headers, body }) => {
    // Thrown before the push, so `sent` holds only what reached the server. A request made offline
    // leaves no entry.
    if (isOffline) throw new Error('There is no network');
    // The headers are copied, so that each entry keeps the identity it was sent with, whatever is
    // set for later requests.
    sent.push({ path: new URL(address).pathname, headers: { ...headers }, body });
    // A string goes out as it is, which lets a test answer with text that is no JSON.
    return { status: 200, text: typeof reply === 'string' ? reply : JSON.stringify(reply) };
  });
  // Has to come before `getInstance`, or the session, the role and the count of requests of the
  // previous test would live on in `net`.
  forgetSingletons();
  initFramework();
  net = NetRequest.getInstance();
  vi.spyOn(console, 'log').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(MsgBoxUtility, 'networkError').mockImplementation(
    async (_, message) => void shown.push(`reload: ${message}`),
  );
  vi.spyOn(MsgBoxUtility, 'toast').mockImplementation(async (_, message) => void shown.push(`box: ${message}`));
  vi.spyOn(MsgPrompt.prototype, 'addMsg').mockImplementation(async (text) => void shown.push(`toast: ${text}`));
});

type Method = (...args: unknown[]) => Promise<unknown>;
/**
 * The methods of the catalogue are defined on a prototype at run time and are looked up here by a
 * plain string, hence the cast. `net` is read at each call because `beforeEach` replaces it.
 */
const call = (method: string, ...args: unknown[]) => (net as unknown as Record<string, Method>)[method]!(...args);

const event = { activityId: 1, funcIdPureInfo: { activityFuncId: 1, activityInstanceId: 2 } };
const plots = [{ landId: 1, plotId: 2 }];

test.each([
  ['reqLogout', [], '{}'],
  ['reqGetRedeemCode', [''], '{}'],
  ['reqSetGuideRecord', ['GuideOrder', 9000], '{"record":{"key":"GuideOrder","value":9000}}'],
  ['reqStaffResumeList', [true, 1], '{"isRefresh":true,"costType":1,"costItemId":0}'],
  ['reqStaffOnDuty', [7, 2], '{"uniqueId":7,"uniqueIdOfReplaced":0,"slotId":2}'],
  ['reqGetGardenInfo', [], '{"tag":1}'],
  ['reqGardenPlant', [3, plots], '{"flowerId":3,"landPlotIdInfos":[{"landId":1,"plotId":2}],"operatorUniqueId":0}'],
  ['reqGardenFlower', [5, 58, 1], '{"ordorderUniqueId":5,"furnitureId":58,"furnitureLv":1}'],
  ['reqShopSync', [0], '{"shopType":0,"isOpenPage":false}'],
  ['reqShopOrderReward', [{ orderId: 'a' }], '{"orderId":"a"}'],
  ['req7Sign', [3, 1], '{"id":3,"rewardType":1,"isCompSign":false,"costType":0}'],
  ['reqReadMail', [4], '{"mails":[4],"expire_time":-1}'],
  ['reqStartTravel', [[]], '{}'],
  ['reqShareFinished', ['1'], '{"tag":"1"}'],
  ['reqGetActivityTaskRewards', [8, event], `{"taskId":8,"funcIdInfo":${JSON.stringify(event)}}`],
  [
    'reqGetActivityMingameRankList',
    [event, 1, 2],
    `{"funcIdInfo":${JSON.stringify(event)},"rankId":1,"rankInstanceId":2,"listLen":50}`,
  ],
  ['reqPerformListV3', [], '{"tag":0}'],
  ['reqChessboardUseChessPiece', [[1], 5, []], '{"chessboard":[],"useChessPieceIdList":[1],"stamina":5}'],
  ['reqChessboardUpgrade', [1, []], '{"useChessPieceIdList":[1],"chessboard":[],"isOpen":false}'],
])('%s%j', async (method, args, body) => {
  await call(method, ...args);
  // Compares text, not objects, so the order of the members counts as well as the values that a
  // builder fills in: `reqGardenPlant` gets two arguments, yet `operatorUniqueId` goes out as 0.
  expect(sent[0]!.body).toBe(body);
});

test('a player enters, is known from then on, and leaves no trace when the account is deleted', async () => {
  reply = { code: 0, token: 'ticket' };
  await net.reqLogin('visitor', '2bear');
  reply = { code: 0, session: 'abc', roleId: 10001, data: {} };
  expect(await net.reqEnterGame('ticket', '', '')).toMatchObject({ roleId: 10001 });
  await net.reqGetBag();
  // The login runs before there is a session, so both headers carry the text 'undefined'. Entering
  // sets no headers of its own and still shows those of the login. Only the request after it
  // carries the role and session that `remember` has kept.
  const identities = sent.map(({ headers }) => [headers['Game-RoleId'], headers['Game-Session']]);
  expect(identities).toEqual([
    ['undefined', 'undefined'],
    ['undefined', 'undefined'],
    ['10001', 'abc'],
  ]);
  expect([host.storage.getItem('session'), host.storage.getItem('roleId')]).toEqual(['abc', '10001']);

  // The entries vanish because `post` clears the storage after a successful `CANCEL_ACCOUNT`; a
  // refused one would leave them.
  await net.reqLogout();
  expect([host.storage.getItem('session'), host.storage.getItem('roleId')]).toEqual([null, null]);
});

test('the heartbeat sets the clock of the server', async () => {
  reply = { code: 0, serverTime: 5000 };
  await net.onTickHeartbeat();
  expect([sent[0]!.path, Zorv.timeSync.getServerTime()]).toEqual([NetHttpApi.HEARTBEAT, 5000]);
});

/** The phone wakes up without a network, and something is asked for at once. */
async function wakeOffline() {
  reply = { code: 0, session: 'abc', roleId: 10001, data: {}, serverTime: 5000 };
  await net.reqEnterGame('ticket', '', '');
  isOffline = true;
  // Must precede the request for the bag: waking up sets `reconnecting`, and `post` holds back
  // whatever is asked while that is set.
  game.emit('show');
  // The promise of the bag travels inside an object. Returned bare, it would be awaited along with
  // this function, and the test could never advance the clock that it depends on.
  return { clock: host.clock as SteppedClock, bag: net.reqGetBag() };
}

test.each([
  ['comes back', 3, []],
  ['stays away', 30, ['reload: KEY_TIPS_DESC_41']],
])('the phone wakes up, and its network %s', async (_, seconds, messages) => {
  const { clock, bag } = await wakeOffline();
  // With 3, the network is gone for seconds 0 to 2 and a later try gets through, so the waiting
  // request is sent and succeeds. With 30, it is gone for all twelve steps, which outlast the
  // 10,000 ms allowed for reconnecting; the request is then sent anyway, fails, and gives the one
  // message. The tries in between show nothing.
  for (let second = 0; second < 12; second++) {
    isOffline = second < seconds;
    clock.advance(1000);
    await settled();
  }
  expect(shown).toEqual(messages);
  expect((await bag) !== null).toBe(messages.length === 0);
});

test.each([
  ['has answered', [{ request: 2, reply: { code: 0, bagList: [] } }], []],
  ['has never heard of', [], ['reload: KEY_TIPS_DESC_41']],
])('what the server %s while the phone slept', async (_, earlier, messages) => {
  reply = { code: 0, session: 'abc', roleId: 10001, data: {}, earlier: [] };
  await net.reqEnterGame('ticket', '', '');
  game.emit('hide');
  isOffline = true;
  const bag = net.reqGetBag();
  await settled();
  expect(shown).toEqual([]);
  isOffline = false;
  reply = { code: 0, serverTime: 5000, earlier };
  game.emit('show');
  expect(await bag).toEqual(earlier[0]?.reply ?? null);
  // Offline calls never get into `sent`, so a count of 0 means that the request for the bag did
  // not reach the server after the network came back either.
  expect([shown, sent.filter(({ path }) => path === NetHttpApi.GET_BAG).length]).toEqual([messages, 0]);
});

test('the phone sleeps again before its network is back', async () => {
  const { clock, bag } = await wakeOffline();
  await settled();
  // Goes far beyond the 10,000 ms of the first wake-up. The second 'show' starts a new wait before
  // the first one has cleaned up, and the first clears `reconnecting` only if it is still its own,
  // so the bag goes on waiting.
  clock.advance(60_000);
  game.emit('show');
  await settled();
  isOffline = false;
  // Longer than the 500 ms between two tries, so the next try finds the network.
  clock.advance(1000);
  expect([await bag, shown]).toEqual([reply, []]);
});

// Nobody has entered in these cases, which is why -2 brings the details along. They are status
// text, path and time joined by commas; without a status text they begin with a comma, hence ',
// ,/bag/getBag,1000000'. A missing code counts as success, just like 0.
test.each([
  [{ code: 0 }, []],
  [{}, []],
  [{ code: 5 }, ['toast: KEY_ERRORCODE_5']],
  [{ code: 1 }, ['reload: KEY_TIPS_DESC_41']],
  [{ code: 2 }, ['reload: Event_LogFailed_Content_02']],
  [{ code: 1001 }, ['reload: KEY_ERRORCODE_1001']],
  [{ code: 1002 }, ['box: KEY_ERRORCODE_1002']],
  [{ code: 1003 }, ['reload: Event_LogFailed_Content']],
  [{ code: -1, statusText: 'late' }, ['reload: 连接服务器超时, late,/bag/getBag,1000000']],
  [{ code: -2 }, ['reload: KEY_TIPS_DESC_41, ,/bag/getBag,1000000']],
  ['<html>', ['reload: KEY_TIPS_DESC_41']],
  ['false', ['reload: KEY_TIPS_DESC_41']],
])('a reply %j tells the player %j', async (answer, messages) => {
  reply = answer;
  const result = await net.reqGetBag();
  expect(result !== null).toBe(messages.length === 0);
  expect(shown).toEqual(messages);
});

test('a login without a token and an enter without a session are failures', async () => {
  // Both replies are `{ code: 0 }`, a success by their code. `complete` rejects them for the
  // missing token and session, and since `remember` is never reached, the storage stays empty.
  expect([await net.reqLogin('visitor', '2bear'), await net.reqEnterGame('ticket', '', '')]).toEqual([null, null]);
  expect(shown).toEqual(Array(2).fill('reload: KEY_TIPS_DESC_41'));
  expect(host.storage.getItem('session')).toBeNull();
});
