/*
 * Runs purchases from the request to the reward windows and compares what the server has booked,
 * what the screen has shown and which order the device still remembers. The tests play the
 * platform by calling an order's onSuccess, onFail or onUnclear, and the bank by changing isPaid
 * on the server's orders. A restart keeps the server but replaces the session, so whatever was
 * unfinished has to be picked up again. Time moves through pass, which sets off the retries and
 * the rounds of one minute.
 */
import { grant } from '@server/rules/rewards';
import { atTheTill } from '@test/fixtures/at-the-till';
import { heard, openFunctions, pass, settled } from '@test/fixtures/logged-in';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import type { QueuedWindow } from '@/framework/ui/ui-manager';
import type { PaymentOrder } from '@/game/channel/channel';
import { ChannelManager } from '@/game/channel/channel-manager';
import { ReportLogger } from '@/game/channel/report-logger';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import {
  ActivityFuncId,
  ActivityId,
  EventType,
  ItemId,
  NetHttpApi,
  RewardsTypeItem,
  ShopType,
  UIName,
} from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { ActivityModel } from '@/models/events/activity-model';
import { GemPassModel } from '@/models/gem-pass/gem-pass-model';
import './introductions';
import { PaymentUtility } from './payment-utility';
import { ordersAside, readLocalOrderId, saveLocalOrderId } from './pending-order';

// Vitest moves this call above the imports, so the order code is loaded with the stub already in
// place.
vi.mock('@/game/widgets/waiting-for-next', () => ({ WaitingForNext: { show: () => {}, close: () => {} } }));

type Game = Awaited<ReturnType<typeof atTheTill>>;

/** Twice 60 gems, the first time. */
const PACK = 2;
const GEMS = 120;

/**
 * Replaced by each start. Helpers such as booked and shown read it when they are called, and so
 * follow a restart.
 */
let game: Game;
/**
 * Orders that have reached the platform in the present session. A restart puts another list here,
 * so a test that answers an earlier order must keep hold of it first.
 */
let orders: PaymentOrder[];
let gemsBefore: number;
const toast = vi.spyOn(messages, 'toast');
/** Reports of revenue. */
const report = vi.spyOn(ReportLogger, 'pay');

beforeEach(async () => {
  // The spies are made once for all tests, and several checks compare the whole list of calls, so
  // those of the test before must go.
  toast.mockReset();
  report.mockReset();
  game = await start();
  gemsBefore = booked();
});
afterEach(() => {
  // The flag is static and outlives a test. One that ends with its order still under way would get
  // in the way of the next test's purchase.
  PaymentUtility.inPurchase = false;
});

/**
 * With a server given, the player keeps the bag, the cards and the orders, as when the game is
 * closed and opened again.
 */
async function start(server?: Game['server']) {
  const session = await atTheTill(server);
  orders = session.orders;
  return session;
}

async function restart() {
  game = await start(game.server);
  await pass(0.2);
  // Not awaited: for an unpaid order it waits five seconds between tries, and time moves only
  // through pass. The one second that follows covers the first try, not the second.
  void PaymentUtility.initialize();
  await pass(1);
}

/**
 * Gems on the server's side, which may have changed before the game knows of it.
 */
const booked = () => game.player.bag[ItemId.GEM]!;
/**
 * Counts groups of windows, not single ones, and starts from 0 again after a restart.
 */
const shown = () => game.windows.filter(([operation]) => operation === 'showGroup').length;
const buyGems = () => {
  const price = Configs.get('Recharge', Configs.get('ShopPurchase', PACK)!.recharge);
  return PaymentUtility.requestGamePayment(ShopType.GEM, PACK, price);
};

/** The bank takes its time. */
function holdPayment(isHeld: boolean) {
  // Reaches only orders that exist by now, so it has to come after the wait in which the order is
  // made. An order that is not held counts as paid from the start.
  for (const order of game.player.shop.orders) order.isPaid = !isHeld;
}

test.each([
  ['from the bag', () => PaymentUtility.requestPurchase(ShopType.QUICK, 602)],
  ['with a video', () => PaymentUtility.requestRewardedVideo(ShopType.QUICK, 601, 'ADGold', 1)],
  ['with real money', buyGems],
])('paid %s, two quick taps buy once', async (_, buy) => {
  const ask = vi.spyOn(game.net, 'reqShopBuy');
  void buy();
  void buy();
  await settled();
  expect(ask).toHaveBeenCalledOnce();
  expect(toast).toHaveBeenCalledWith('购买中，请稍后...');
  // Only real money leaves an order to answer; the other two ways have none.
  orders[0]?.onSuccess('');
  await settled();
  expect([shown(), PaymentUtility.inPurchase]).toEqual([1, false]);
});

test('the goods come once, however often the platform says that they are paid', async () => {
  const onPaid = vi.fn();
  const stamina = heard(EventType.ADD_STAMINA_NUMS);
  const { ID, Recharge, UnlockLevel } = Configs.get('ShopVip', 4017)!;
  game.player.level = UnlockLevel;
  void PaymentUtility.requestGamePayment(ShopType.VIP, ID, Configs.get('Recharge', Recharge), false, onPaid);
  await settled();
  // A promise resolves once, so the first onSuccess decides and the two answers after it change
  // nothing.
  for (const answer of [orders[0]!.onSuccess, orders[0]!.onFail, orders[0]!.onSuccess]) answer('');
  await settled();
  expect([shown(), onPaid.mock.calls.length]).toEqual([1, 1]);
  // handOut sends one message because VIP is among paidStaminaShops; claimFirstDay sends the other
  // with the first day's reward.
  expect(stamina, 'the card and its first day').toHaveLength(2);
  // Reported when the platform answers. The order is then saved as PAID, which keeps settle from
  // reporting it again when the goods come.
  expect(report).toHaveBeenCalledExactlyOnceWith(399, 'CNY', orders[0]!.orderId, String(ID));
  expect(toast.mock.calls).toEqual([['购买成功']]);
  expect([game.player.shop.cards[ID]!.expireTime > 0, readLocalOrderId()]).toEqual([true, null]);
});

test('a payment that is called off costs nothing and leaves nothing, unless it goes through after all', async () => {
  void buyGems();
  await settled();
  holdPayment(true);
  // payOrder now forgets the order and asks the server to cancel it. If the bank confirms it
  // later, the goods must come although the device no longer knows the order.
  orders[0]!.onFail();
  await settled();
  expect(toast.mock.calls).toEqual([['购买失败']]);
  await restart();
  expect([booked(), shown()]).toEqual([gemsBefore, 0]);
  holdPayment(false);
  await restart();
  expect([booked(), shown()]).toEqual([gemsBefore + GEMS, 1]);
});

const lose = (path: string) => {
  const { server } = game;
  const answer = server.answer.bind(server);
  vi.spyOn(server, 'answer').mockImplementation(async (request) => {
    // The server does its work first and only then is the answer lost: the booking stands while
    // the game sees a failure.
    const reply = await answer(request);
    if (request.path === path) throw new Error('The line is dead');
    return reply;
  });
  return () => vi.mocked(server.answer).mockRestore();
};

test.each([
  ['while the order is made', NetHttpApi.SHOP_BUY],
  ['while the player pays', null],
  ['when the goods are on their way', NetHttpApi.SHOP_ORDER_REWARD],
])('a game that ends %s brings the goods with its next start, once', async (_, lost) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const mend = lost ? lose(lost) : () => {};
  void buyGems();
  await settled();
  // When the answer to the order itself was lost, nothing has reached the platform, so there may
  // be no order to confirm.
  if (lost !== null) orders[0]?.onSuccess('');
  await settled();
  mend();
  expect(shown()).toBe(0);
  await restart();
  expect([booked(), shown()]).toEqual([gemsBefore + GEMS, 1]);
  await restart();
  expect([booked(), shown()]).toEqual([gemsBefore + GEMS, 0]);
});

test.each([
  ['can be made again when its answer was lost', NetHttpApi.SHOP_BUY, 1],
  ['has to wait while the former one may be paid', null, 0],
])('after a restart, an order %s', async (_, lost, asked) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  openFunctions(game.player);
  await restart();
  const buyPass = () => PaymentUtility.requestGamePayment(ShopType.SUNDRIES, 1, Configs.get('Recharge', 4));
  const mend = lost ? lose(lost) : () => {};
  void buyPass();
  await settled();
  holdPayment(true);
  mend();
  await restart();
  // Ten seconds cover both tries of the start, at 0 and 5 seconds, so the held order has been put
  // aside when the pass is asked for again.
  await pass(10);
  void buyPass();
  await settled();
  // Counts only since the restart: 1 means that a new order went through, 0 that the held one
  // still stands in its way.
  expect(orders.length).toBe(asked);
});

test('what was paid from the bag is shown once, also when its answer is lost', async () => {
  const buy = () => PaymentUtility.requestPurchase(ShopType.QUICK, 602);
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const coins = () => game.player.bag[ItemId.COIN]!;
  const before = coins();
  const mend = lose(NetHttpApi.SHOP_BUY);
  void buy();
  await settled();
  mend();
  const bought = coins();
  expect([bought > before, shown()]).toEqual([true, 0]);
  await restart();
  expect([coins(), shown()]).toEqual([bought, 1]);
  await restart();
  expect([coins(), shown()]).toEqual([bought, 0]);

  // The opposite case: this answer arrives and the windows are shown, so the next start must not
  // show them again.
  void buy();
  await settled();
  expect(shown()).toBe(1);
  await restart();
  expect(shown()).toBe(0);
});

test('of two pages on which the player has the game open, one brings the goods', async () => {
  void buyGems();
  await settled();
  const [order] = orders;
  await restart();
  // The earlier payOrder still waits for this answer. It finds the order settled and stops before
  // noting it as PAID, which would put the order back on the device.
  order!.onSuccess('');
  await settled();
  expect([booked(), shown(), readLocalOrderId()]).toEqual([gemsBefore + GEMS, 1, null]);
});

test('after a restart, an order is asked about for half an hour, and then forgotten', async () => {
  void buyGems();
  await settled();
  holdPayment(true);
  // Not restart, because the spy has to sit on the new session's net before initialize asks for
  // the first time.
  game = await start(game.server);
  const ask = vi.spyOn(game.net, 'reqShopOrderReward');
  void PaymentUtility.initialize();
  await pass(1860);
  const asked = ask.mock.calls.length;
  // Two tries at the start, at 0 and 5 seconds, then one a minute for 30 minutes: 2 + 30 = 32. By
  // the last round unclearUntil has passed and the order is forgotten. No message appears, since
  // only an order that is PAID gets one.
  expect([asked, shown(), ordersAside(game.player.roleId), toast.mock.calls]).toEqual([32, 0, [], []]);
  await pass(120);
  expect(ask).toHaveBeenCalledTimes(asked);
});

test('a payment that nobody was sure of brings its goods minutes later', async () => {
  void buyGems();
  await settled();
  holdPayment(true);
  orders[0]!.onUnclear();
  // The rounds at about 60, 120 and 180 seconds find the order unpaid. The next, at about 240,
  // falls into the 61 seconds waited below.
  await pass(190);
  expect([booked(), PaymentUtility.inPurchase]).toEqual([gemsBefore, false]);
  holdPayment(false);
  await pass(61);
  expect([booked(), shown()]).toEqual([gemsBefore + GEMS, 1]);
});

test.each([[['told', 'booked']], [['booked', 'told']], [['booked']], [[]]] as const)(
  'an unclear payment that is %j before the next start stands in the revenue report once',
  async (events) => {
    void buyGems();
    await settled();
    holdPayment(true);
    orders[0]!.onUnclear();
    await pass(1);
    expect(report).not.toHaveBeenCalled();
    for (const event of events) {
      // "booked" lets the next round find the order paid, and settle reports it; "told" reports at
      // once. Whichever comes first leaves the order settled or PAID, and reportRevenue then
      // returns early.
      if (event === 'booked') holdPayment(false);
      else for (let time = 0; time < 2; time++) orders[0]!.onSuccess('');
      await pass(61);
    }
    holdPayment(false);
    await restart();
    expect([booked(), report.mock.calls.map(([fen]) => fen)]).toEqual([gemsBefore + GEMS, [99]]);
  },
);

test('an order that the server does not know to be paid yet is promised, and comes', async () => {
  void buyGems();
  await settled();
  holdPayment(true);
  orders[0]!.onSuccess('');
  await pass(7);
  expect(toast.mock.calls).toEqual([[I18n.t('KEY_ERRORCODE_213')]]);
  // The first try and five retries run at 0, 5, 10, 15, 20 and 25 seconds. 7 + 19 = 26 is just
  // past the last one, when the order is put aside and the purchase ends.
  await pass(19);
  expect(toast).toHaveBeenCalledOnce();
  expect([booked(), shown(), PaymentUtility.inPurchase, readLocalOrderId()]).toEqual([gemsBefore, 0, false, null]);

  holdPayment(false);
  await pass(61);
  expect([booked(), shown()]).toEqual([gemsBefore + GEMS, 1]);
  await pass(200);
  await restart();
  expect([booked(), shown()]).toEqual([gemsBefore + GEMS, 0]);
});

test('another player on the device neither gets the order nor loses it', async () => {
  void buyGems();
  await settled();
  const order = readLocalOrderId()!;
  holdPayment(true);
  // orderLeftOver compares this roleId with the present player and returns null for somebody
  // else's order, so the record stays untouched for its owner.
  saveLocalOrderId({ ...order, roleId: order.roleId! + 1 });
  const ask = vi.spyOn(game.net, 'reqShopOrderReward');
  await PaymentUtility.initialize();
  expect([ask.mock.calls.length, readLocalOrderId()?.id]).toEqual([0, order.id]);
});

test('asked whether the order is paid, the game says no as long as nobody knows', async () => {
  expect(await PaymentUtility.findPaymentOrder('wechat_mini_ios')).toBe(false);
  void buyGems();
  await settled();
  holdPayment(true);
  const ask = vi.spyOn(game.net, 'reqFindPaymentOrder');
  const twice = [1, 2].map(() => PaymentUtility.findPaymentOrder('wechat_mini_ios'));
  expect(await Promise.all(twice)).toEqual([false, false]);
  expect(ask).toHaveBeenCalledOnce();
  // A false answer does not end the purchase: the order keeps its status PAYING and can still be
  // found paid later.
  expect([PaymentUtility.inPurchase, readLocalOrderId()?.status]).toEqual([true, 1]);
  holdPayment(false);
  expect(await PaymentUtility.findPaymentOrder('wechat_mini_ios')).toBe(true);
});

test('vouchers pay in place of money', async () => {
  const { ID, recharge } = Configs.get('ShopGift')!.find(({ IsShow }) => IsShow)!;
  game.player.bag[ItemId.CASH_VOUCHER] = 1000;
  await PaymentUtility.requestCashVoucherGamePayment(ShopType.GIFT, ID, recharge, true);
  expect(toast.mock.calls).toEqual([['购买成功']]);
  expect(game.player.bag[ItemId.CASH_VOUCHER]).toBeLessThan(1000);
  // completePurchase starts handing out the goods before it closes the window of the offer, which
  // the last argument asked for.
  expect(game.windows.slice(-2).map(([operation]) => operation)).toEqual(['showGroup', 'close']);
  game.player.bag[ItemId.CASH_VOUCHER] = 0;
  await PaymentUtility.requestCashVoucherGamePayment(ShopType.GIFT, ID, recharge);
  expect([toast.mock.lastCall, shown(), readLocalOrderId()]).toEqual([['购买失败'], 1, null]);
});

test('vouchers whose answer is lost are not said to have failed: they may have paid', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const { ID, recharge } = Configs.get('ShopGift')!.find(({ IsShow }) => IsShow)!;
  game.player.bag[ItemId.CASH_VOUCHER] = 1000;
  lose(NetHttpApi.SHOP_BUY);
  await PaymentUtility.requestCashVoucherGamePayment(ShopType.GIFT, ID, recharge);
  expect(game.player.bag[ItemId.CASH_VOUCHER]).toBeLessThan(1000);
  expect([toast.mock.calls, PaymentUtility.inPurchase]).toEqual([[], false]);
});

test.each([
  ['the card', 0, () => Object.assign(game.player.shop.cards, { 4016: { expireTime: -1, dueSince: 0 } })],
  ['one of the tickets', 1, () => {}],
])('with %s, no video plays', async (_, used, change) => {
  game.player.bag[ItemId.AD_FREE] = 2;
  change();
  await restart();
  const video = vi.spyOn(ChannelManager.instance.channel!, 'showRewardedVideoAd');
  expect(await PaymentUtility.requestRewardedVideo(ShopType.QUICK, 601, 'ADGold', 1)).not.toBeNull();
  // The card goes before the tickets: both cases begin with 2, the card leaves 2 - 0 = 2, and
  // without it one ticket is spent and 2 - 1 = 1 remains.
  expect([video.mock.calls.length, game.player.bag[ItemId.AD_FREE]]).toEqual([0, 2 - used]);
});

const passIn = () => GameSystem.get(GemPassModel).getGemPassData(ItemId.GEM_PASS)!;
const eventPass = () =>
  Zorv.modelManager.getModel(ActivityModel)!.getActivityByFuncId(ActivityId.Sakura, ActivityFuncId.Pass)!;
/**
 * Shop type, goods, recharge and a check. The check is a function because it must read the state
 * at the end, after a restart may have replaced the game.
 */
const opened = {
  'a gem pass': [ShopType.SUNDRIES, 1, 4, () => passIn().isPurchase],
  'the first day of a card': [ShopType.VIP, 4017, 6, () => game.player.shop.cards[4017]!.dueSince > game.player.day],
  'the pass of an event': [ShopType.NEW_ACTIVITY, 3001, 5, () => eventPass().isPurchase(2019)],
} as const;

test.each(Object.keys(opened).flatMap((name) => ['at once', 'late', 'after a restart'].map((time) => [name, time])))(
  '%s is there %s, without anybody asking for it',
  async (name, time) => {
    const [type, id, recharge, isOpen] = opened[name as keyof typeof opened];
    openFunctions(game.player);
    await restart();
    // askForEvents walks through the events that the model knows. Without them it would ask for
    // nothing, so they are loaded here and again after a restart.
    await game.net.reqGetActivityBaseInfo();
    void PaymentUtility.requestGamePayment(type, id, Configs.get('Recharge', recharge));
    await settled();
    holdPayment(time !== 'at once');
    if (time === 'after a restart') {
      await restart();
      await game.net.reqGetActivityBaseInfo();
    } else if (time === 'late') orders[0]!.onUnclear();
    else orders[0]!.onSuccess('');
    // After a restart the two tries end within these ten seconds; the goods then come with the
    // first round of a minute, inside the 61 seconds below.
    await pass(10);
    holdPayment(false);
    await pass(61);
    expect(isOpen()).toBe(true);
  },
);

test('whoever would pay twice, or has, is told why', async () => {
  openFunctions(game.player);
  await restart();
  const notice = vi.spyOn(messages, 'notice').mockReset();
  const buy = () => PaymentUtility.requestGamePayment(ShopType.SUNDRIES, 1, Configs.get('Recharge', 4));
  void buy();
  await settled();
  holdPayment(true);
  orders[0]!.onUnclear();
  await settled();
  await buy();
  expect([orders.length, notice.mock.calls]).toEqual([1, [[I18n.t('KEY_ERRORCODE_214')]]]);

  // The player gets the pass by another way while the payment is unclear, so the paid goods are
  // already owned when they arrive. PROMPT then stands before REWARDS in the group.
  game.player.shop.gemPasses.push(ItemId.GEM_PASS);
  holdPayment(false);
  await pass(61);
  const [, windows] = game.windows.findLast(([operation]) => operation === 'showGroup')! as [string, QueuedWindow[]];
  expect(windows.map(({ uiname }) => uiname)).toEqual([UIName.PROMPT, UIName.REWARDS]);
});

const among = (reward: object) => expect.arrayContaining([expect.objectContaining(reward)]);
/**
 * Shop type, goods, recharge, the window expected and its argument. A recharge of 0 sends the
 * purchase through requestPurchase, without a platform order.
 */
const goods = {
  'a pet': [ShopType.PET, 101, 0, UIName.PET_SUCCESS, 1],
  'clothes for it': [
    ShopType.PET_GOODS,
    301,
    4,
    UIName.REWARDS,
    among({ id: 103, rewardType: RewardsTypeItem.PET_SKIN }),
  ],
  'clothes for the staff': [
    ShopType.WARDROBE,
    5,
    5,
    UIName.REWARDS,
    among({ id: 702, rewardType: RewardsTypeItem.SKIN }),
  ],
  /** By his first words. */
  'somebody with clothes of his own': [ShopType.VIP, 4011, 8, UIName.DIALOG, 18517],
  'a flower': [ShopType.GIFT, 404, 5, UIName.GARDEN_GROWFINISHED, expect.objectContaining({ id: 9 })],
} as const;

test.each([
  ['a pet', 'at once'],
  ['clothes for it', 'at once'],
  ['clothes for it', 'with the next start'],
  ['clothes for the staff', 'at once'],
  ['clothes for the staff', 'with the next start'],
  ['somebody with clothes of his own', 'with the next start'],
  ['a flower', 'at once'],
  ['a flower', 'with the next start'],
] as const)('%s is shown %s', async (name, time) => {
  const [type, id, recharge, window, subject] = goods[name];
  Object.assign(game.player, { level: 10 });
  game.player.bag[ItemId.GEM] = 1000;
  if (type === ShopType.WARDROBE)
    game.server.change(game.player, (turn) => grant(turn, [[RewardsTypeItem.STAFF, 7, 3]]));
  // Clothes need their wearer first. This purchase shows windows of its own, which is why the
  // check below takes the last group.
  if (type === ShopType.PET_GOODS) await PaymentUtility.requestPurchase(ShopType.PET, 101);
  if (recharge) void PaymentUtility.requestGamePayment(type, id, Configs.get('Recharge', recharge));
  else void PaymentUtility.requestPurchase(type, id);
  await settled();
  if (time === 'at once') orders[0]?.onSuccess('');
  else await restart();
  await settled();
  const [, windows] = game.windows.findLast(([operation]) => operation === 'showGroup')! as [string, QueuedWindow[]];
  // The group may hold other windows as well; only this one has to be among them, with exactly
  // this argument.
  expect(windows).toContainEqual({ uiname: window, args: [subject] });
});
