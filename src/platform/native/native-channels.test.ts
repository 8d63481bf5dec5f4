/*
 * Checks how the two native channels turn the messages of an app into callbacks. A test sets on
 * the desk how a method is answered, opens a channel on a SimulatedApp bound to that desk, and
 * compares the callbacks heard with the calls the desk noted. Where the exact reply matters, the
 * desk is set to 'late' and the test calls onMessage itself. Waiting time runs out through
 * scheduler.tick, while payments and videos also need settled, because the customer answers with a
 * promise.
 */
import { host } from '@engine/host';
import { scheduler } from '@engine/scheduler';
import { willingCustomer } from '@test/fixtures/willing-customer';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { freshFramework } from '@/framework/testing';
import { messages } from '@/game/widgets/messages';
import { MsgBoxUtility } from '@/game/widgets/msg-box-utility';
import { Desk } from '../simulated/desk';
import { SimulatedApp } from '../simulated/simulated-app';
import type { NativeChannel } from './native-channel';
import { TapTapChannel } from './tap-tap-channel';
import { WechatQuickChannel } from './wechat-quick-channel';

/**
 * Taken before a test replaces host.platform, so that afterEach can put the same object back.
 */
const { platform } = host;
const params = {
  appId: 'app',
  appToken: 'app-secret',
  adUnitId: '1024',
  tmplIds: [],
  shareList: [],
  serverIp: 'https://gate.example',
};
const payment = { orderId: 'order-1', amount: 6, extra: 'body', productId: '106', goodsName: '' };

let desk: Desk;
let customer: ReturnType<typeof willingCustomer>;
let log: string[];

beforeEach(() => {
  // Comes first, so that restoring cannot undo the console spy and the customer's mocks made
  // below.
  vi.restoreAllMocks();
  freshFramework();
  log = [];
  // Keeps what the channels print, so that the login test can search it for keys and tokens.
  vi.spyOn(console, 'log').mockImplementation((...words) => void log.push(words.join(' ')));
  customer = willingCustomer();
  desk = new Desk(customer);
});
afterEach(() => {
  host.platform = platform;
  host.native = undefined;
});

/**
 * Puts the channel into a runtime of its choice. The host must be complete before initialize,
 * which already asks the app for the privacy dialog and the SDK. With a desk that grants, both are
 * answered before this returns, so a test starts with a running channel.
 */
function open(
  Type: new () => NativeChannel = TapTapChannel,
  runtime: 'android' | 'ios' = 'android',
  onReady?: () => void,
) {
  host.platform = { ...platform, runtime, system: runtime };
  host.native = new SimulatedApp(desk, runtime === 'ios');
  const channel = new Type();
  channel.initialize(params, onReady);
  return channel;
}

/** What an operation has answered, as the names of its callbacks. */
function answers(work: (onOk: () => void, onFail: () => void) => void) {
  // The array is returned while it may still be empty and grows as callbacks run, so one reference
  // can be compared before and after a late answer.
  const heard: string[] = [];
  work(
    () => heard.push('ok'),
    () => heard.push('fail'),
  );
  return heard;
}

/**
 * setImmediate fires after the promise callbacks already queued, which lets the customer's answers
 * travel through the app to the channel.
 */
const settled = () => new Promise((resolve) => setImmediate(resolve));

/**
 * Brings the operations to one shape with two callbacks. An unclear payment counts as a failure
 * here; the payment test below tells the two apart.
 */
const operations: [method: string, work: (channel: NativeChannel, onOk: () => void, onFail: () => void) => void][] = [
  ['Login', (channel, onOk, onFail) => channel.login(onOk, onFail)],
  ['LoginStatus', (channel, onOk, onFail) => channel.checkLoginStatus(onOk, onFail)],
  [
    'Payment',
    (channel, onSuccess, onFail) => channel.requestGamePayment({ ...payment, onSuccess, onFail, onUnclear: onFail }),
  ],
  ['RewardedVideoAd', (channel, onOk, onFail) => channel.showRewardedVideoAd(onOk, onFail)],
  ['Share', (channel, onOk, onFail) => channel.shareAppMessage(onOk, onFail, { title: 'Lake' })],
];
const channels = [TapTapChannel, WechatQuickChannel];
/**
 * Two channels with five operations give ten cases. Only sharing goes by a different method name
 * on each channel.
 */
const cases = channels.flatMap((Type) =>
  operations.map(([method, work]) => {
    const shares = Type === TapTapChannel ? 'ShareAppToTapTap' : 'ShareWebPageToWechat';
    return [Type.name, method === 'Share' ? shares : method, Type, work] as const;
  }),
);

test.each(cases)('%s answers %s exactly once, whatever the app does', async (_, method, Type, work) => {
  const channel = open(Type);
  const ask = () => answers((onOk, onFail) => work(channel, onOk, onFail));
  for (const [manner, expected] of [
    ['grant', 'ok'],
    ['refuse', 'fail'],
    ['twice', 'ok'],
  ] as const) {
    desk.set(method, manner);
    const heard = ask();
    await settled();
    // The manner is compared along with the answer only so that a failed check names it.
    expect([manner, heard]).toEqual([manner, [expected]]);
  }

  desk.set(method, 'late');
  const [late, meanwhile] = [ask(), ask()];
  // The second request fails at once because the first still waits, and it never reaches the desk:
  // three calls from the loop and one late call make 4.
  expect([late, meanwhile, desk.argumentsOf(method).length]).toEqual([[], ['fail'], 4]);
  // A message under another method's name must not end the wait.
  host.native!.onMessage!('ReportLogin');
  desk.answerLate();
  await settled();
  expect([late, meanwhile]).toEqual([['ok'], ['fail']]);

  // The manner is still 'late'. The tick outlasts the wait, so the request fails, and the grant
  // that follows must not add an 'ok'.
  const lost = ask();
  scheduler.tick(200);
  desk.answerLate();
  await settled();
  expect(lost).toEqual(['fail']);
});

test.each(channels)('after a silence, %o does not take the late answer for that of the next payment', async (Type) => {
  const channel = open(Type);
  const pay = () => {
    const heard: string[] = [];
    const answer = (name: string) => () => heard.push(name);
    const callbacks = { onSuccess: answer('paid'), onFail: answer('refused'), onUnclear: answer('unclear') };
    channel.requestGamePayment({ ...payment, ...callbacks });
    return heard;
  };
  desk.set('Payment', 'late');
  const first = pay();
  scheduler.tick(200);
  // The first payment still owes an answer when this one goes out. A reply carries no order, so
  // code 0 could belong to either, and neither 'paid' nor 'refused' would be certain. The same
  // doubt passes on to the third.
  const second = pay();
  host.native!.onMessage!('Payment', '{"code":0}');
  const third = pay();
  host.native!.onMessage!('Payment', '{"code":1}');
  expect([first, second, third]).toEqual([['unclear'], ['unclear'], ['unclear']]);

  // This one comes while nobody waits: from now on, answers belong to their calls again.
  host.native!.onMessage!('Payment', '{"code":1}');
  const fourth = pay();
  host.native!.onMessage!('Payment', '{"code":0}');
  expect(fourth).toEqual(['paid']);
});

test.each(['', undefined, 'null', '{"code":"0"}', '{"code":0}', '{"code":0,"data":"{\\"kid\\":5}"}'])(
  'a login that says %j is none, and the next one goes out',
  (reply) => {
    const channel = open();
    desk.set('Login', 'late');
    const heard = answers((onOk, onFail) => channel.login(onOk, onFail));
    // The replies range from no text at all to a login whose kid is a number and whose other
    // members are absent. A code of "0" as text is no success either.
    host.native!.onMessage!('Login', reply);
    desk.set('Login', 'grant');
    // The second login succeeds only if the unreadable reply has ended the first wait; otherwise
    // it would be turned away as a request too many.
    expect([heard, answers((onOk, onFail) => channel.login(onOk, onFail))]).toEqual([['fail'], ['ok']]);
  },
);

test.each([
  ['android', undefined, 'Login', { token_type: 'mac', order_type: '' }],
  ['ios', undefined, 'Login', { token_type: 'mac', order_type: 'uuid' }],
  ['ios', 'apple', 'LoginApple', { bundle_id: 'example.game', identityToken: 'simulated-token', order_type: 'uuid' }],
] as const)('the game server learns of a login on %s (%s)', (runtime, kind, method, expected) => {
  const onOk = vi.fn();
  open(TapTapChannel, runtime).login(onOk, undefined, kind);
  expect(JSON.parse(onOk.mock.lastCall![0])).toMatchObject(expected);
  expect(desk.calls.at(-1)).toEqual([method, undefined]);
  // Covers the simulated keys and tokens as well as the appToken handed over at initialize.
  expect(log.join()).not.toMatch(/simulated-|secret/);
});

test('somebody remembered by Apple is no account of the platform', () => {
  const channel = open(TapTapChannel, 'ios');
  desk.set('LoginStatus', 'late');
  const onOk = vi.fn();
  channel.checkLoginStatus(onOk);
  // Holds all four texts of a platform account beside the Apple identifier, so both readers would
  // accept it and the result shows which one goes first.
  const data = JSON.stringify({ userIdentifier: 'Anna', tokenType: 'mac', macKey: 'k', macAlgorithm: 'a', kid: 'i' });
  host.native!.onMessage!('LoginStatus', JSON.stringify({ code: 0, data }));
  expect(onOk).toHaveBeenCalledWith('{"bundle_id":"example.game","order_type":"uuid","userIdentifier":"Anna"}');
});

test.each(channels)('%o is ready when the player has read about his data and the SDK runs', (Type) => {
  const showError = vi.spyOn(MsgBoxUtility, 'error').mockResolvedValue();
  desk.set('showPrivacyDialog', 'late');
  desk.set('InitSdk', 'refuse');
  const onReady = vi.fn();
  open(Type, 'android', onReady);
  // Reading may take as long as it likes: the dialog has no time limit, and InitSdk is not asked
  // before it is answered.
  scheduler.tick(1000);
  expect(desk.calls.map(([method]) => method)).toEqual(['showPrivacyDialog']);
  desk.answerLate();
  expect([showError.mock.calls.length, onReady.mock.calls.length]).toEqual([1, 0]);
  desk.set('InitSdk', 'twice');
  // The third argument of the error box is the way to try again. The SDK then answers twice, yet
  // onReady may run only once.
  showError.mock.lastCall![2]!();
  expect(onReady).toHaveBeenCalledOnce();
  const settings = { clientId: 'app', clientToken: 'app-secret', enableLog: false };
  expect(desk.argumentsOf('InitSdk')[1]).toEqual(Type === TapTapChannel ? settings : undefined);
});

test.each([
  ['watched to its end', {}, true, 'ok'],
  ['left early', {}, false, 'fail'],
  ['that is not ready', { loadVideo: 'refuse' }, true, 'fail'],
  ['that does not play', { showVideo: 'refuse' }, true, 'fail'],
] as const)('on iOS a video %s', async (_, manners, isWatched, expected) => {
  customer.watch.mockResolvedValue(isWatched);
  const toast = vi.spyOn(messages, 'toast');
  // Must be replaced before open, because the app and its video plugin keep the desk they are
  // given.
  desk = new Desk(customer, manners);
  const channel = open(TapTapChannel, 'ios');
  const heard = answers((onOk, onFail) => channel.showRewardedVideoAd(onOk, onFail));
  host.native!.videos!.onEvent!('notLoaded', '');
  await settled();
  // The plugin has sent its own events by now; these further ones must not add a second answer.
  host.native!.videos!.onEvent!('closed', '');
  expect(heard).toEqual([expected]);
  expect(toast).toHaveBeenCalledTimes('loadVideo' in manners ? 1 : 0);
});

test('an update that must be had is told, and nothing else', () => {
  const channel = open();
  const onUpdate = vi.fn();
  channel.checkForUpdate(onUpdate);
  // Granting this method replies with code 1, an update, and refusing replies with 0, so only the
  // first check calls onUpdate.
  desk.set('checkForceUpdate', 'refuse');
  channel.checkForUpdate(onUpdate);
  expect(onUpdate).toHaveBeenCalledOnce();
});

// The order says 6: the first channel sends 600, the second leaves it at 6. With nothing in
// storage, session and roleId are 0.
test.each([
  [TapTapChannel, { amount: 600, serverIp: params.serverIp, session: 0, roleId: 0 }],
  [WechatQuickChannel, { amount: 6, extra: 'body' }],
])('%o is told what to charge', (Type, expected) => {
  const callbacks = { onSuccess: () => {}, onFail: () => {}, onUnclear: () => {} };
  open(Type).requestGamePayment({ ...payment, ...callbacks });
  expect(desk.argumentsOf('Payment')).toEqual([{ orderId: 'order-1', productId: '106', ...expected }]);
});

test('on iOS there is nobody to answer the quick channel', async () => {
  const onReady = vi.fn();
  const channel = open(WechatQuickChannel, 'ios', onReady);
  const heard = operations.map(([, work]) => answers((onOk, onFail) => work(channel, onOk, onFail)));
  await settled();
  expect([desk.calls, onReady.mock.calls, heard.flat()]).toEqual([[], [], []]);
});
