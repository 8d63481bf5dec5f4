/*
 * Runs the channels of both mini-game platforms against simulated runtimes. A `Desk` decides by
 * name how a request is answered (granted, refused, twice or late) and records arguments; the
 * customer stands for the player, who reads messages, confirms dialogs and watches videos. A test
 * starts a channel through `on`, tells the desk its manners, makes requests, lets promises settle
 * and compares what was heard. Waits are passed by hand with `scheduler.tick`. Desk, customer and
 * framework are new before each test, and the host's platform and runtime are reset after it.
 */
import { host } from '@engine/host';
import { scheduler } from '@engine/scheduler';
import { willingCustomer } from '@test/fixtures/willing-customer';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { freshFramework } from '@/framework/testing';
import { ALL_SCENES } from '@/game/channel/channel';
import { NetRequest } from '@/game/net/net-request';
import { DouyinMiniGameChannel } from '../douyin/douyin-mini-game-channel';
import { Desk } from '../simulated/desk';
import { simulateDouyin, simulateWechat } from '../simulated/simulated-mini-game';
import { WechatMiniGameChannel } from '../wechat/wechat-mini-game-channel';

type MiniGame = DouyinMiniGameChannel | WechatMiniGameChannel;
type Work = (channel: MiniGame, onOk: () => void, onFail: () => void) => void;

/**
 * Read once before any test runs, so that `afterEach` can put it back.
 */
const { platform } = host;
/**
 * `signData` is itself a JSON text inside the JSON text.
 */
const signed = JSON.stringify({ signData: '{"outTradeNo":"order-1"}', paySig: 'a', signature: 'b' });
const payment = { orderId: 'order-1', amount: 6, extra: signed, productId: '106', goodsName: '', onUnclear: () => {} };
const cards = ['lake', 'fire'].map((title) => ({ title, url: `${title}.png`, urlId: `${title}-id` }));

let desk: Desk;
let customer: ReturnType<typeof willingCustomer>;

beforeEach(() => {
  // Comes first, as it would otherwise undo the spy on `console.log` that follows.
  vi.restoreAllMocks();
  vi.spyOn(console, 'log').mockImplementation(() => {});
  freshFramework();
  customer = willingCustomer();
  desk = new Desk(customer);
});
afterEach(() => {
  host.platform = platform;
  host.miniGame = undefined;
});

/**
 * Functions, so that `desk` is read when a test calls them, after `beforeEach` has set it.
 */
const on = {
  bytedance: (launch = { scene: '', feed: '' }) => start(new DouyinMiniGameChannel(), simulateDouyin(desk, launch)),
  wechat: (system = 'android') => start(new WechatMiniGameChannel(), simulateWechat(desk, system)),
};

function start<Channel extends MiniGame>(channel: Channel, runtime: object) {
  // Set first, so that `initialize` already finds the runtime on the host.
  host.miniGame = runtime;
  const params = { appId: '', adUnitId: 'unit', tmplIds: ['a', 'b'], shareList: cards, serverIp: '' };
  channel.initialize(params);
  return channel;
}

/**
 * `setImmediate` runs after the queued promise callbacks, so chains that wait for no timer are
 * done by then. It does not move the scheduler.
 */
const settled = () => new Promise((resolve) => setImmediate(resolve));

/** What an operation has answered by now. */
function answers(work: Work, channel: MiniGame) {
  // Returned at once and filled by later callbacks too, so a test can look at the same list before
  // and after an answer.
  const heard: string[] = [];
  work(
    channel,
    () => heard.push('ok'),
    () => heard.push('fail'),
  );
  return heard;
}

const pay: Work = (channel, onSuccess, onFail) => channel.requestGamePayment({ ...payment, onSuccess, onFail });
const login: Work = (channel, onOk, onFail) => channel.login(onOk, onFail);
const watch: Work = (channel, onOk, onFail) => channel.showRewardedVideoAd(onOk, onFail);
/**
 * The clipboard has one callback with a flag, which is split here into the two that `Work`
 * expects.
 */
const copy: Work = (channel, onOk, onFail) => channel.copyClipboard('7', (copied) => (copied ? onOk() : onFail()));

// Each row names the platform, the request whose manner the desk changes, and the operation that
// depends on it. The login on ByteDance, for instance, depends on `xgSdkInit`.
test.each<[keyof typeof on, string, Work]>([
  ['wechat', 'login', login],
  ['wechat', 'requestMidasPaymentGameItem', pay],
  ['wechat', 'showVideo', watch],
  ['wechat', 'setClipboardData', copy],
  ['bytedance', 'xgSdkInit', login],
  ['bytedance', 'xgPay', pay],
  ['bytedance', 'showVideo', watch],
  ['bytedance', 'setClipboardData', copy],
  ['bytedance', 'shareAppMessage', (channel, onOk, onFail) => channel.shareAppMessage(onOk, onFail)],
  ['bytedance', 'navigateToScene', (channel, onOk, onFail) => channel.navigateToScene(onOk, onFail)],
  ['bytedance', 'checkScene', (channel, onOk, onFail) => channel.checkScene(onOk, onFail)],
  ['bytedance', 'checkShortcut', (channel, onOk, onFail) => channel.checkShortcut(onOk, onFail)],
  ['bytedance', 'addShortcut', (channel, onOk, onFail) => channel.addShortcut(onOk, onFail)],
  ['bytedance', 'exitMiniProgram', (channel, onOk, onFail) => channel.logout(onOk, onFail)],
  ['bytedance', 'requestFeedSubscribe', (channel, ...done) => channel.requestFeedSubscribe(ALL_SCENES, [], ...done)],
  ['bytedance', 'checkFeedSubscribeStatus', (channel, ...done) => channel.checkFeedSubscribeStatus(1, ...done)],
])('on %s, %s is answered exactly once, whatever the platform does', async (runtime, question, work) => {
  // One channel serves all manners in turn, so a refused request must leave it able to serve the
  // next.
  const channel = on[runtime]();
  for (const [manner, expected] of [
    ['grant', 'ok'],
    ['refuse', 'fail'],
    ['twice', 'ok'],
  ] as const) {
    desk.set(question, manner);
    // A new list for each manner. For `twice` it must hold a single `ok`, which shows that the
    // second answer is ignored.
    const heard = answers(work, channel);
    await settled();
    expect([manner, heard]).toEqual([manner, [expected]]);
  }
  desk.set(question, 'late');
  const late = answers(work, channel);
  await settled();
  // Still within the patience of every operation in the table, hence nothing is heard yet.
  scheduler.tick(10);
  expect(late).toEqual([]);
  desk.answerLate();
  await settled();
  // Goes far beyond the wait: a `fail` after the `ok` would show that the answer had not ended it.
  scheduler.tick(1000);
  expect(late).toEqual(['ok']);
});

test.each(['wechat', 'bytedance'] as const)(
  'on %s silence is a refusal, but a payment may take its time',
  async (runtime) => {
    const channel = on[runtime]();
    for (const question of ['login', 'xgSdkInit', 'showVideo', 'xgPay', 'requestMidasPaymentGameItem']) {
      desk.set(question, 'late');
    }
    const heard = [login, watch, pay].map((work) => answers(work, channel));
    await settled();
    // Long enough for login and video to give up, but not the payment. The late answers then add
    // an `ok` to the payment alone; the other two keep their one `fail`.
    scheduler.tick(200);
    await settled();
    expect(heard).toEqual([['fail'], ['fail'], []]);
    desk.answerLate();
    await settled();
    expect(heard).toEqual([['fail'], ['fail'], ['ok']]);
  },
);

test.each(['wechat', 'bytedance'] as const)('what an old runtime of %s lacks has failed', async (runtime) => {
  const channel = on[runtime]();
  // Replaced after the start. The channel meets the empty runtime at its next call because it
  // reads the host each time.
  host.miniGame = {};
  const onStart = vi.fn();
  channel.checkForUpdate(onStart);
  channel.restart();
  const heard = [login, pay, watch, copy].map((work) => answers(work, channel));
  await settled();
  // The 1 is `onStart`: without an update manager the game goes on at once.
  expect([onStart.mock.calls.length, ...heard]).toEqual([1, ['fail'], ['fail'], ['fail'], ['fail']]);
});

test.each(['wechat', 'bytedance'] as const)('videos on %s, one at a time and watched to the end', async (runtime) => {
  const channel = on[runtime]();
  // The first video is left early and fails without a message. The second is refused because the
  // first still plays, so its message is the only one read.
  customer.watch.mockResolvedValueOnce(false);
  const left = answers(watch, channel);
  const second = answers(watch, channel);
  await settled();
  expect([left, second, customer.read.mock.calls]).toEqual([['fail'], ['fail'], [['广告正在加载中！']]]);
  // Succeeds only if the video that was left has freed the place for the next.
  const seen = answers(watch, channel);
  await settled();
  expect(seen).toEqual(['ok']);
});

test('an ad unit of WeChat without videos gives way to the other, once a request', async () => {
  vi.stubEnv('VITE_WECHAT_AD_UNIT', 'unit');
  vi.stubEnv('VITE_WECHAT_AD_UNIT_2', 'other');
  const channel = on.wechat();
  // The desk knows each ad unit by its id after the word `unit`, so only the first one loses its
  // videos.
  desk.set('unit unit', 'refuse');
  const heard = answers(watch, channel);
  await settled();
  expect([heard, desk.argumentsOf('showVideo')]).toEqual([['ok'], ['other']]);
  // Now both units are without videos. A request tries another unit only once, so the second
  // refusal ends it with one message instead of going back and forth.
  desk.set('unit other', 'refuse');
  const none = answers(watch, channel);
  await settled();
  expect([none, customer.read.mock.calls]).toEqual([['fail'], [['广告播放失败！错误：no videos']]]);
  vi.unstubAllEnvs();
});

test.each(['wechat', 'bytedance'] as const)('on %s an update is taken before the game goes on', async (runtime) => {
  const channel = on[runtime]();
  const onNoUpdate = vi.fn();
  channel.checkForUpdate(onNoUpdate);
  await settled();
  expect([customer.confirm.mock.calls, customer.restart.mock.calls.length]).toEqual([
    [['新版本已经准备好，是否重启小游戏？']],
    1,
  ]);
  // Silence would have let the game go on by now. That it does not shows that the news of an
  // update has ended the wait.
  scheduler.tick(100);
  expect(onNoUpdate).not.toHaveBeenCalled();
  // With `refuse` there is no update, and with `late` no answer before the tick. Each lets the
  // game go on once, hence two calls below.
  for (const manner of ['refuse', 'late'] as const) {
    desk.set('hasUpdate', manner);
    channel.checkForUpdate(onNoUpdate);
    scheduler.tick(100);
  }
  expect(onNoUpdate).toHaveBeenCalledTimes(2);
});

// The columns are scene, feed, whether the player came from the sidebar, and the feed option. The
// feed counts only with scene 023041: with 021001 the same `lucky_wheel` gives an empty option.
test.each([
  ['', '', false, ''],
  ['021036', '', true, ''],
  ['023041', 'lucky_wheel', false, 'lucky_wheel'],
  ['023041', '', false, ''],
  ['021001', 'lucky_wheel', true, ''],
])('a player of ByteDance who comes from "%s" for "%s"', (scene, feed, isFromSidebar, option) => {
  const channel = on.bytedance({ scene, feed });
  expect([channel.isSidebarEntered(), channel.getFeedOptions()]).toEqual([isFromSidebar, option]);
  channel.reportFeedScene();
  expect(desk.argumentsOf('reportScene').length).toBe(scene === '023041' ? 1 : 0);
});

test('what ByteDance is told of the player', () => {
  const channel = on.bytedance();
  login(
    channel,
    () => {},
    () => {},
  );
  // Asked with the player's data and then without. The open id is added to the first only; the
  // second stays an empty object.
  channel.kefu({ gameName: 'Pimolino', roleId: 7, level: 3 });
  channel.kefu();
  pay(
    channel,
    () => {},
    () => {},
  );
  channel.requestUpdateSubscribeMessage();
  const openId = 'simulated-player';
  expect(desk.argumentsOf('kefu')).toEqual([{ gameName: 'Pimolino', roleId: 7, level: 3, openId }, {}]);
  expect(desk.argumentsOf('xgPay')).toEqual([
    { userId: openId, orderId: 'order-1', payMoney: 6, buyRate: 10, iosPayType: 1 },
  ]);
  // Of the templates `a` and `b` that `start` passes, only the first is asked for.
  expect(desk.argumentsOf('requestSubscribeMessage')).toEqual([{ tmplIds: ['a'] }]);
});

test('who is led to the sidebar leaves the game and comes back from there', async () => {
  const channel = on.bytedance();
  // The launch had an empty scene, so the player counts as coming from the sidebar only after this
  // navigation. The logout waits for its success.
  channel.navigateToScene(() => channel.logout());
  await settled();
  expect([channel.isSidebarEntered(), desk.argumentsOf('exitMiniProgram')]).toEqual([true, [{ isFullExit: true }]]);
});

test('WeChat asks for consent until it has it', async () => {
  const channel = on.wechat();
  desk.set('requirePrivacyAuthorize', 'refuse');
  for (const [manner, user] of [
    ['refuse', null],
    ['grant', { avatarUrl3rd: '', nick3rd: '露营者' }],
    ['refuse', { avatarUrl3rd: '', nick3rd: '露营者' }],
  ] as const) {
    desk.set('requirePrivacyAuthorize', manner);
    const heard = answers(login, channel);
    await settled();
    expect([heard, await channel.getUserInfo()]).toEqual([['ok'], user]);
  }
  // Three logins, but two questions: the consent given at the second is remembered, so the last
  // `refuse` is never asked for and the user data stays available. The login succeeds each time,
  // even without consent.
  expect(desk.argumentsOf('requirePrivacyAuthorize').length).toBe(2);
});

test.each([
  ['ios', true, 1, undefined],
  ['ohos', true, 1, undefined],
  ['ios', false, 0, undefined],
  ['windows', true, 0, '此平台暂不支持,请在手机端进行操作。'],
])('what is done in the club on %s counts, if the player agrees (%s)', async (system, agrees, reports, said) => {
  const audioManager = { stop: vi.fn(), pushBGM: vi.fn(), getHighPriorityBGM: () => ({ name: 'bgm' }) };
  Object.assign(Zorv, { audioManager });
  const net = NetRequest.getInstance();
  // Replaced so that nothing is sent and the reports can be counted.
  const commit = vi.spyOn(net, 'reqWechatGameClubCommitUpdateGameClubData').mockResolvedValue(null);
  const channel = on.wechat(system);
  // Must come before the login, which is where consent is asked for.
  if (!agrees) desk.set('requirePrivacyAuthorize', 'refuse');
  answers(login, channel);
  await settled();
  channel.openGameClub();
  await settled();
  channel.onEventGameShow();
  await settled();
  expect([commit.mock.calls.length, customer.read.mock.lastCall?.[0]]).toEqual([reports, said]);
  // A message means that the club did not open: on windows the music is stopped 0 times and pushed
  // once, elsewhere stopped once and pushed twice. Refusing consent prevents the report, not the
  // visit.
  const visits = said ? 0 : 1;
  expect([audioManager.stop.mock.calls.length, audioManager.pushBGM.mock.calls.length]).toEqual([visits, visits + 1]);
});

test('a share on WeChat counts after a second, with one of the cards', () => {
  // Leads to the second of the two cards, `fire`.
  host.random = () => 0.9;
  const onOk = vi.fn();
  on.wechat().shareAppMessage(onOk);
  // The two ticks add up to 1.1, so the first ends just before the second is over and the next one
  // passes it.
  scheduler.tick(0.9);
  expect(onOk).not.toHaveBeenCalled();
  scheduler.tick(0.2);
  expect(onOk).toHaveBeenCalledOnce();
  expect(desk.argumentsOf('shareAppMessage')).toEqual([{ title: 'fire', imageUrl: 'fire.png', imageUrlId: 'fire-id' }]);
});

test('an order that is not signed cannot be paid on WeChat', () => {
  const [onSuccess, onFail] = [vi.fn(), vi.fn()];
  // The text breaks off after its first key and cannot be parsed. The failure is expected within
  // the call itself, so nothing is awaited.
  on.wechat().requestGamePayment({ ...payment, extra: '{"signData":', onSuccess, onFail });
  expect([onSuccess.mock.calls.length, onFail.mock.calls.length]).toEqual([0, 1]);
});
