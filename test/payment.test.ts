/*
 * Buys gems on simulated platforms and checks when they arrive, what the player is told and when
 * the shop takes orders again. `playOn` joins a development server, a logged-in game and a
 * platform; `buyGems` then supplies the purchase with the numbers to expect, and `develop` tells
 * the server how payments end. Time has to be moved on with `pass` before a result can be read.
 * The platform lives in the global `host`, so it is put back after each test.
 */
import { host } from '@engine/host';
import { DevelopmentServer } from '@server/development-server';
import { loadTables } from '@server/tables';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AppConfig } from '@/game/channel/app-config';
import { ChannelManager } from '@/game/channel/channel-manager';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { ItemId, ShopType } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { PaymentUtility } from '@/services/payment-utility';
import { simulatePlatform } from '../src/boot/simulated-platform';
import { logIn, pass } from './fixtures/logged-in';

vi.mock('@/game/widgets/waiting-for-next', () => ({ WaitingForNext: { show: () => {}, close: () => {} } }));

const browser = host.platform;
const PACK = 2;

beforeEach(() => {
  // Spies sit on shared objects such as `messages` and `ChannelManager.prototype`; left in place,
  // they would carry their calls and replaced answers into the next test.
  vi.restoreAllMocks();
  vi.stubGlobal('location', { origin: 'http://127.0.0.1:5173' });
});
afterEach(() => {
  host.platform = browser;
});

/** Somebody who plays on a platform that the game only simulates. */
async function playOn(runtime: string, account: string, settings = '') {
  await logIn();
  const tables = loadTables();
  // Gives recharge 6 two different prices at the server, so that the voucher test notices when
  // game and server read different columns.
  Object.assign(tables.get('Recharge', 6)!, { PriceCn: 4, DouyinPriceCn: 5 });
  // The clock is read anew at each call, so the server's time moves together with the game's.
  const game = await logIn({ server: new DevelopmentServer({ tables, clock: () => host.clock.now() }) });
  game.player.account = account;
  const desk = await simulatePlatform(runtime, new URLSearchParams(settings));
  ChannelManager.instance.initialize(AppConfig.channelParams);
  return Object.assign(game, { desk });
}

/**
 * `extra` comes with the first purchase only: the tests expect `nums + extra` after one paid order
 * and `2 * nums + extra` after two.
 */
function buyGems() {
  const { recharge, Rewards, Extra } = Configs.get('ShopPurchase', PACK)!;
  const buy = () => PaymentUtility.requestGamePayment(ShopType.GEM, PACK, Configs.get('Recharge', recharge));
  return { buy, nums: Rewards[0]![1], extra: Extra[0]![1]! };
}

/**
 * Speaks to the server directly instead of through the game. The body holds an `outcome`, and an
 * `orderId` as well when one waiting order is to be settled.
 */
const develop = ({ server }: Awaited<ReturnType<typeof playOn>>, body: object) =>
  server.answer({ path: '/development/payment', headers: {}, body: JSON.stringify(body) });

test.each([
  ['wechat', 'wechat:7'],
  ['bytedance', 'douyin:7'],
  ['ios', 'ios:7'],
  ['android', 'taptap:7'],
])(
  'on %s goods come when it has been paid, later if it tells so later, never if it refuses',
  async (runtime, account) => {
    const game = await playOn(runtime, account);
    const toasts = vi.spyOn(messages, 'toast').mockImplementation(() => {});
    const gems = () => game.player.bag[ItemId.GEM]!;
    const { buy, nums, extra } = buyGems();

    const before = gems();
    await buy();
    await pass(1);
    expect([gems(), toasts.mock.lastCall]).toEqual([before + nums + extra, ['购买成功']]);

    await develop(game, { outcome: 'refused' });
    await buy();
    await pass(1);
    expect([gems(), toasts.mock.lastCall]).toEqual([before + nums + extra, ['购买失败']]);

    // A held payment is neither paid nor refused: after 3 seconds nothing has come. Once this very
    // order is named as paid, its gems follow, without the extra of the first purchase.
    await develop(game, { outcome: 'held' });
    await buy();
    await pass(3);
    expect(gems()).toBe(before + nums + extra);
    await develop(game, { outcome: 'paid', orderId: game.player.shop.orders.at(-1)!.orderId });
    await pass(5);
    expect([gems(), toasts.mock.lastCall]).toEqual([before + 2 * nums + extra, ['购买成功']]);
  },
);

test('nobody is asked to pay while the device has no room for the order', async () => {
  const game = await playOn('wechat', 'wechat:7');
  const told = vi.spyOn(messages, 'box').mockImplementation(() => {});
  const asked = vi.spyOn(ChannelManager.prototype, 'requestGamePayment');
  // `false` stands for a device that could not store the order. An order that is not kept must not
  // lead to a payment, hence the expected 0 calls to the channel.
  const setItem = vi.spyOn(host.storage, 'setItem').mockReturnValue(false);
  const before = game.player.bag[ItemId.GEM]!;
  const { buy, nums, extra } = buyGems();
  await buy();
  await pass(1);
  expect([asked.mock.calls.length, told.mock.lastCall?.[1]]).toEqual([0, I18n.t('KEY_DEVICE_FULL')]);
  // With room again the same purchase succeeds, and the extra still comes: the failed attempt has
  // not used it up.
  setItem.mockRestore();
  await buy();
  await pass(1);
  expect(game.player.bag[ItemId.GEM]).toBe(before + nums + extra);
});

test('on an iPhone the player of WeChat pays outside the game, and nobody says that he has not', async () => {
  const game = await playOn('wechat', 'wechat:7', 'system=ios');
  Object.assign(Zorv, { audioManager: { stop() {}, pushBGM() {}, getHighPriorityBGM: () => ({}) } });
  const toasts = vi.spyOn(messages, 'toast').mockImplementation(() => {});
  const gems = () => game.player.bag[ItemId.GEM]!;
  const { buy, nums, extra } = buyGems();
  const before = gems();
  await buy();
  await pass(1);
  // Compares all toasts and not just the last, so a message of failure before the success would be
  // noticed too.
  expect([gems(), toasts.mock.calls]).toEqual([before + nums + extra, [['购买成功']]]);
  const { orderId } = game.player.shop.orders.at(-1)!;
  expect(game.desk!.argumentsOf('openCustomerServiceConversation')).toEqual([
    { sessionFrom: expect.stringMatching(`^webPay/${orderId}/.`) },
  ]);

  await develop(game, { outcome: 'held' });
  await buy();
  ChannelManager.instance.findPaymentOrder();
  await pass(1);
  // One second after the order the purchase is still open and the only toast is that of the first
  // purchase. Five seconds later it is closed with an unclear result, and payment after that still
  // brings the goods.
  expect([PaymentUtility.inPurchase, toasts.mock.calls.length]).toEqual([true, 1]);
  await pass(5);
  expect([PaymentUtility.inPurchase, toasts.mock.lastCall]).toEqual([false, [I18n.t('KEY_PAYMENT_UNCLEAR')]]);
  await develop(game, { outcome: 'paid', orderId: game.player.shop.orders.at(-1)!.orderId });
  await pass(61);
  expect(gems()).toBe(before + 2 * nums + extra);
});

test('a platform that never answers does not keep the shop closed; what it says later counts', async () => {
  const game = await playOn('bytedance', 'douyin:7');
  vi.spyOn(messages, 'toast').mockImplementation(() => {});
  const before = game.player.bag[ItemId.GEM]!;
  const { buy, nums, extra } = buyGems();
  // The platform keeps its answer back until `answerLate` is called.
  game.desk!.set('xgPay', 'late');
  await buy();
  // The shop is still waiting after 179 seconds and has stopped by 179 + 62 = 241, so the limit
  // lies between these two.
  await pass(179);
  expect(PaymentUtility.inPurchase).toBe(true);
  await pass(62);
  expect(PaymentUtility.inPurchase).toBe(false);
  game.desk!.answerLate();
  await pass(61);
  expect(game.player.bag[ItemId.GEM]).toBe(before + nums + extra);
});

test.each([
  ['bytedance', 'douyin:7'],
  ['wechat', 'wechat:7'],
  ['ios', 'ios:7'],
  ['android', 'taptap:7'],
  ['browser', 'visitor:2Anna'],
])('on %s the server takes as many vouchers as the game shows', async (runtime, account) => {
  const { server, player, net } = await playOn(runtime, account);
  // Recharge 6 is the one whose two prices `playOn` has set apart. If the game shows 4 vouchers, 6
  // of the 10 must be left; if it shows 5, then 5.
  const gift = Configs.get('ShopGift')!.find(({ recharge }) => recharge === 6)!;
  player.bag[ItemId.CASH_VOUCHER] = 10;
  const shown = PaymentUtility.toCashVoucherPrice(server.tables.get('Recharge', 6));
  expect(await net.reqShopBuy({ type: ShopType.GIFT, id: gift.ID, costType: 3, rechargeId: 6 })).not.toBeNull();
  expect(server.players.get(player.roleId)!.bag[ItemId.CASH_VOUCHER]).toBe(10 - shown);
});

test('what the platforms charge is worth the same everywhere', async () => {
  await logIn();
  const rows = Configs.get('Recharge')!;
  expect(rows.filter(({ PriceCn, DouyinPriceCn }) => PriceCn !== DouyinPriceCn)).toEqual([]);
});
