import { host } from '@engine/host';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ChannelManager } from '@/game/channel/channel-manager';
import { Configs } from '@/game/common/configs';
import { ItemId, ShopType } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { PaymentUtility } from '@/services/payment-utility';
import { DevelopmentServer } from '../server/development-server';
import { loadTables } from '../server/tables';
import { simulatePlatform } from '../src/boot/simulated-platform';
import { logIn, pass } from './fixtures/logged-in';

vi.mock('@/game/widgets/waiting-for-next', () => ({ WaitingForNext: { show: () => {}, close: () => {} } }));

const browser = host.platform;
const PACK = 2;

beforeEach(() => {
  vi.stubGlobal('location', { origin: 'http://127.0.0.1:5173' });
});
afterEach(() => {
  host.platform = browser;
});

/** Somebody who plays on a platform that the game only simulates. */
async function playOn(runtime: string, account: string) {
  await logIn();
  const tables = loadTables();
  Object.assign(tables.get('Recharge', 6)!, { PriceCn: 4, DouyinPriceCn: 5 });
  const game = await logIn({ server: new DevelopmentServer({ tables, clock: () => host.clock.now() }) });
  game.player.account = account;
  await simulatePlatform(runtime);
  ChannelManager.instance.initialize();
  return game;
}

test('goods come when the platform has been paid, later if it tells so later, and never if it refuses', async () => {
  const game = await playOn('wechat', 'wechat:7');
  const develop = (body: object) =>
    game.server.answer({ path: '/development/payment', headers: {}, body: JSON.stringify(body) });
  const toasts = vi.spyOn(messages, 'toast').mockImplementation(() => {});
  const gems = () => game.player.bag[ItemId.GEM]!;
  const { recharge, Rewards, Extra } = Configs.get('ShopPurchase', PACK)!;
  const [nums, extra] = [Rewards[0]![1], Extra[0]![1]!];
  const buy = () => PaymentUtility.requestGamePayment(ShopType.GEM, PACK, Configs.get('Recharge', recharge));

  const before = gems();
  await buy();
  await pass(1);
  expect([gems(), toasts.mock.lastCall]).toEqual([before + nums + extra, ['购买成功']]);

  await develop({ outcome: 'refused' });
  await buy();
  await pass(1);
  expect([gems(), toasts.mock.lastCall]).toEqual([before + nums + extra, ['购买失败']]);

  await develop({ outcome: 'held' });
  await buy();
  await pass(3);
  expect(gems()).toBe(before + nums + extra);
  await develop({ outcome: 'paid', orderId: game.player.shop.orders.at(-1)!.orderId });
  await pass(5);
  expect([gems(), toasts.mock.lastCall]).toEqual([before + 2 * nums + extra, ['购买成功']]);
});

test.each([
  ['bytedance', 'douyin:7'],
  ['wechat', 'wechat:7'],
  ['ios', 'ios:7'],
  ['android', 'taptap:7'],
  ['browser', 'visitor:2Anna'],
])('on %s the server takes as many vouchers as the game shows', async (runtime, account) => {
  const { server, player, net } = await playOn(runtime, account);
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
