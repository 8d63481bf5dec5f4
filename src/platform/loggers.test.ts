/*
 * Checks what each platform's analytics receive when the game reports something. `start` chooses a
 * runtime and initializes `ReportLogger`; the simulated services record their calls at `desk`, and
 * `heard` returns those that one report causes. Storage, consent, globals and the host are shared
 * state, so they are set before each test and put back afterwards.
 */
import { host } from '@engine/host';
import { scheduler } from '@engine/scheduler';
import { willingCustomer } from '@test/fixtures/willing-customer';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { freshFramework } from '@/framework/testing';
import { ReportLogger } from '@/game/channel/report-logger';
import './channels';
import { Desk } from './simulated/desk';
import { simulateAnalytics } from './simulated/simulated-analytics';
import { SimulatedApp } from './simulated/simulated-app';
import { consent } from './wechat/consent';

type Runtime = typeof host.platform.runtime;

const { platform } = host;
/**
 * The access token contains the word 'secret' so that a test can search the console's output for
 * it.
 */
const params = { accessToken: 'access-secret', adUnitId: 'unit', version: '1.2.3.4', debugMode: 'none', name: '7' };
const player = { name: '7', version: 10203, openid: 'open', enable_sync_attribution: false };

let desk: Desk;
let log: string[];

beforeEach(() => {
  vi.restoreAllMocks();
  log = [];
  vi.spyOn(console, 'log').mockImplementation((...words) => void log.push(words.join(' ')));
  freshFramework();
  // These three values come back in the expected reports: level and task as the texts '3' and
  // '12', the days as the number 2.
  Zorv.storage.set('restaurantLevel', 3);
  Zorv.storage.set('taskId', 12);
  Zorv.storage.set('registerDays', 2);
  consent.isGiven = true;
  desk = new Desk(willingCustomer());
  for (const [name, value] of Object.entries(simulateAnalytics(desk))) vi.stubGlobal(name, value);
});
afterEach(() => {
  host.platform = platform;
  host.native = undefined;
  vi.unstubAllGlobals();
});

async function start(runtime: Runtime) {
  host.platform = { ...platform, runtime };
  // The simulated app must be in place before `initialize`, which starts the logger of the chosen
  // runtime.
  if (runtime === 'android') host.native = new SimulatedApp(desk, false);
  await ReportLogger.initialize({ ...params, clientId: 'open', openid: 'open' });
}

/** What the services hear of it. */
function heard(report: () => void) {
  // Forgets the calls made during the start, so that only those of `report` are compared.
  desk.calls.length = 0;
  report();
  // Lists of arguments are spread and a single value is kept whole: '123' in a list gives
  // ['gravity login', '123'], and a call without content ends in undefined.
  return desk.calls.map(([call, content]) => [call, ...(Array.isArray(content) ? content : [content])]);
}

const video = { ad_type: 'rewardAd', ad_position: 'ADGold', level_id: '3', task_id: '12', version: '1.2.3.4' };
const wechatVideo = { ...video, register_days: 2 };
const level = { player_level: '3' };
const superLevel = ['td setSuperProperties', level];
/**
 * An event here is two calls, as the player's level is set just before it is tracked. The
 * tutorial's step is written out by hand below because no level precedes it.
 */
const td = (eventName: string, properties?: object) => [superLevel, ['td track', { eventName, properties }]];
const native = (eventName: string, properties: object) => [
  ['ReportEvent', { eventName, properties: JSON.stringify(properties), superProperties: JSON.stringify(level) }],
];
/**
 * The native app gets the details as JSON text, so the order of the keys counts, too: here
 * `task_id` comes before `level_id`, unlike in `video`.
 */
const nativeVideo = {
  ad_type: 'rewardAd',
  ad_position: 'ADGold',
  task_id: '12',
  level_id: '3',
  version: '1.2.3.4',
};

// Each row holds a name, a report and the exact calls expected on every runtime, in their order.
// An empty list means that the platform must hear nothing.
test.each<[string, () => void, { bytedance: unknown[]; wechat: unknown[]; android: unknown[] }]>([
  [
    'login',
    () => ReportLogger.login('123'),
    {
      bytedance: [['gravity login', '123']],
      wechat: [
        ['td login', '123'],
        ['gravity login', '123'],
      ],
      android: [['ReportLogin', '123']],
    },
  ],
  [
    'register',
    () => ReportLogger.register(),
    {
      bytedance: [['gravity registerEvent']],
      wechat: [['gravity registerEvent'], ['gravity onCreateRoleEvent', '7']],
      android: [['ReportRegister', undefined]],
    },
  ],
  [
    'a video begins',
    () => ReportLogger.rewardedVideoAdBegin('ADGold'),
    {
      bytedance: [
        ['gravity adShowEvent', 'reward', 'unit', video],
        ['gravity track', 'ad_show', video],
      ],
      wechat: [...td('ad_show', wechatVideo), ['gravity adShowEvent', 'reward', 'unit', wechatVideo]],
      android: native('ad_show', nativeVideo),
    },
  ],
  [
    'a video ends',
    () => ReportLogger.rewardedVideoAdEnd('ADGold'),
    {
      bytedance: [['gravity track', 'ad_showend', video]],
      wechat: td('ad_showend', wechatVideo),
      android: native('ad_showend', nativeVideo),
    },
  ],
  [
    'a payment',
    () => ReportLogger.pay(600, 'CNY', 'order', '2'),
    {
      bytedance: [['gravity payEvent', 600, 'CNY', 'order', '2', '抖音支付']],
      wechat: [
        ['gravity payEventToTencent', 600],
        ['gravity payEvent', 600, 'CNY', 'order', '2', '微信支付'],
      ],
      android: [['ReportPay', { amount: 600, currency: 'CNY', orderId: 'order', reason: '2', method: 'Quick支付' }]],
    },
  ],
  [
    'a count',
    () => ReportLogger.count('ShopBuy'),
    {
      bytedance: [['gravity track', 'ShopBuy', { user_count: 1 }]],
      wechat: td('ShopBuy', { user_count: 1 }),
      android: native('ShopBuy', { user_count: 1 }),
    },
  ],
  [
    'a step of a tutorial',
    () => ReportLogger.tutorial(5),
    {
      bytedance: [['gravity track', '$TutorialFinish', { step_id: 5 }]],
      wechat: [
        ['td track', { eventName: 'guide', properties: { step_id: 5 } }],
        ['gravity track', '$TutorialFinish', { step_id: 5 }],
      ],
      android: native('guide', { guide_id: 5 }),
    },
  ],
  [
    'an event without details',
    () => ReportLogger.event('Rain'),
    { bytedance: [['gravity track', 'Rain', {}]], wechat: td('Rain'), android: native('Rain', {}) },
  ],
  [
    'a share',
    () => ReportLogger.shareEvent('TIME_LINE'),
    { bytedance: [], wechat: [['gravity onShareEvent', 'TIME_LINE']], android: [] },
  ],
])('%s reaches the analytics of each platform', async (_, report, expected) => {
  for (const runtime of ['bytedance', 'wechat', 'android'] as const) {
    await start(runtime);
    // The runtime is part of the comparison only so that a failure shows which platform it belongs
    // to.
    expect([runtime, heard(report)]).toEqual([runtime, expected[runtime]]);
  }
});

// A granted start on WeChat gives two reports because two services hear of a login there. When the
// start of the one is refused, the other stays silent as well.
test.each([
  ['bytedance', 'grant', 1],
  ['bytedance', 'refuse', 0],
  ['bytedance', 'late', 0],
  ['wechat', 'grant', 2],
  ['wechat', 'refuse', 0],
] as const)(
  'on %s, software whose start is answered with "%s" gets %i reports of a login',
  async (runtime, manner, reports) => {
    desk.set('gravity initialize', manner);
    const started = start(runtime);
    // The start cannot be awaited at once, since without an answer it ends only when play time
    // passes. This line lets the pending promises run until the request is out; the 30 seconds
    // after it then use up the wait.
    await new Promise((resolve) => setImmediate(resolve));
    scheduler.tick(30);
    await started;
    expect(desk.argumentsOf('gravity initialize')).toEqual([[player]]);
    expect(heard(() => ReportLogger.login('7')).length).toBe(reports);
    expect(log.join()).not.toContain('secret');
  },
);

test('without consent WeChat starts no analytics', async () => {
  consent.isGiven = false;
  await start('wechat');
  ReportLogger.login('7');
  // `heard` is not used here, so this covers the calls of the start as well as those of the login.
  expect(desk.calls).toEqual([]);
});

test('software that breaks does not break the game', async () => {
  await start('bytedance');
  // The services begin to throw only after a successful start. There is no expectation because an
  // exception that gets out of `login` would itself fail the test.
  desk.onCall = () => {
    throw new Error('broken');
  };
  ReportLogger.login('7');
  // The second case is software that is absent altogether: the start must still finish without an
  // error.
  vi.stubGlobal('GravityAnalyticsAPI', undefined);
  await start('bytedance');
});
