import { host } from '@engine/host';
import { scheduler } from '@engine/scheduler';
import type { PaymentOrder } from '@/game/channel/channel';
import { ChannelManager } from '@/game/channel/channel-manager';
import { ReportLogger } from '@/game/channel/report-logger';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import type { EnterReply } from '@/game/common/records';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { WaitingForNext } from '@/game/widgets/waiting-for-next';
import { RestaurantModel } from '@/models/restaurant/restaurant-model';
import { oneAtATime } from './one-at-a-time';
import {
  forgetOrder,
  isSettled,
  ordersAside,
  PaymentOrderStatus,
  type PendingOrderRecord,
  putAside,
  readLocalOrderId,
  recordOf,
  saveLocalOrderId,
  settleOrder,
} from './pending-order';
import { completePurchase, handOut, type Purchase, type PurchaseReply } from './purchase';
import { toPrice } from './recharge-prices';

/*
 * From the order that the game server has made to the goods. The device knows the order until the goods are there, so that they
 * come whatever happens on the way.
 */

const { PAYING, PAID } = PaymentOrderStatus;
const SECONDS_BETWEEN_TRIES = 5;
/** After the second try. Nothing on the screen says any more that the game is waiting. */
const SECONDS_OF_SILENCE = 6;
/** Retries for an order left by an earlier run of the game, before it is put aside. */
const retriesAtStart = { [PAYING]: 1, [PAID]: 12 };
const MINUTE = 60;
const MINUTES = 30;
/** Seconds of play until a platform that says nothing is not waited for. */
const LONGEST_PAYMENT = 3 * MINUTE;
const UNCLEAR = 'unclear';

type OrderDetails = Omit<PaymentOrder, 'onSuccess' | 'onFail' | 'onUnclear'>;

/** What was ordered since the game has started, by order. */
const purchases = new Map<string, Purchase>();

const playerId = () => Zorv.modelManager.getModel(RestaurantModel)!.userId;

/** Resolves when it is over, whatever has come of it. Nobody pays before the device has noted the order. */
export async function payOrder(purchase: Purchase, details: OrderDetails) {
  const { orderId: id, amount } = details;
  const goods = { type: purchase.type, id: purchase.id, amount };
  const order: PendingOrderRecord = { id, status: PAYING, roleId: playerId(), goods };
  if (!saveLocalOrderId(order)) {
    callOff(id);
    messages.box(I18n.t('购买失败'), I18n.t('KEY_DEVICE_FULL'));
    return;
  }
  purchases.set(id, purchase);
  const { isPaid, isUnclear } = askPlatform(details);
  void isPaid.then((paid) => paid && reportRevenue(order));
  const answer = await Promise.race([isPaid, isUnclear]);
  if (answer === UNCLEAR) {
    await leaveOrder(order, isPaid);
    return;
  }
  if (!answer) {
    callOff(id);
    messages.toast(I18n.t('购买失败'));
    return;
  }
  if (isSettled(id)) return;
  const paid = { ...order, status: PAID };
  saveLocalOrderId(paid);
  void WaitingForNext.show(I18n.t('查询订单中，请等待...'));
  const reply = await fetchGoods(paid);
  if (reply) complete(paid, reply);
}

/** Nobody will pay for the order. */
function callOff(id: string) {
  forgetOrder(id);
  void NetRequest.getInstance().reqCancelOrder(id);
}

/** The first answer of the platform counts. Nobody waits for ever for one that has got lost. */
function askPlatform(details: OrderDetails) {
  let onUnclear = () => {};
  const isUnclear = new Promise<typeof UNCLEAR>((resolve) => {
    onUnclear = () => resolve(UNCLEAR);
  });
  const silence = scheduler.after(LONGEST_PAYMENT, onUnclear);
  const isPaid = new Promise<boolean>((resolve) => {
    const answer = (paid: boolean) => () => {
      silence.cancel();
      resolve(paid);
    };
    const order = { ...details, onSuccess: answer(true), onFail: answer(false), onUnclear };
    ChannelManager.instance.requestGamePayment(order);
  });
  return { isPaid, isUnclear };
}

/** Only the game server can tell by now. If it does not know either, the player may buy again, and the goods arrive by themselves. */
async function leaveOrder(order: PendingOrderRecord, isPaid: Promise<boolean>) {
  putAside({ ...order, unclearUntil: inHalfAnHour() });
  void isPaid.then((paid) => {
    if (isSettled(order.id)) return;
    if (!paid) return void NetRequest.getInstance().reqCancelOrder(order.id);
    putAside({ ...order, status: PAID });
    fetchLateGoods();
  });
  const reply = await tryGetOrderReward(order.id, 0);
  if (reply) {
    complete(order, reply);
    return;
  }
  messages.toast(I18n.t('KEY_PAYMENT_UNCLEAR'));
  fetchLateGoods();
}

const inHalfAnHour = () => host.clock.now() + 1000 * MINUTE * MINUTES;

/** Null after the last try. */
export async function tryGetOrderReward(orderId: string, retries = 5) {
  for (let left = retries; ; left--) {
    const reply = await NetRequest.getInstance().reqShopOrderReward({ orderId });
    if (reply || left <= 0) return reply;
    await Zorv.Utility.waitSync(SECONDS_BETWEEN_TRIES);
  }
}

/** An order whose answer was lost has never reached the platform: the player may buy again at once. */
export function callOffUnknown(orders: readonly string[]) {
  for (const id of orders) if (!recordOf(id)) void NetRequest.getInstance().reqCancelOrder(id);
}

/** The player's order that was under way when the game ended. */
export function orderLeftOver() {
  const order = readLocalOrderId();
  const roleId = order?.roleId ?? playerId();
  return order && roleId === playerId() ? { ...order, roleId } : null;
}

export async function finishOrderLeftOver(order: PendingOrderRecord) {
  const reply = await fetchGoods(order, retriesAtStart[order.status]);
  if (reply && settle(order)) await handOut(order.goods ? [order.goods] : [], reply);
}

/** What the server has completed while the player was away. */
export async function handOutDelivered(delivered: NonNullable<EnterReply['data']['shopOrderRewardResp']>) {
  const { orders = [] } = delivered;
  for (const { orderId, type, id, rechargeId } of orders) {
    const amount = toPrice(Configs.get('Recharge', rechargeId));
    settle({ id: orderId, status: PAYING, goods: { type, id, amount } });
  }
  await handOut(orders, delivered);
}

/** The money may be gone before the goods are there: then they come later, and whoever has surely paid is told so. */
async function fetchGoods(order: PendingOrderRecord, retries?: number) {
  const tell = () => order.status === PAID && messages.toast(I18n.t('KEY_ERRORCODE_213'));
  const telling = scheduler.after(SECONDS_OF_SILENCE, tell);
  const reply = await tryGetOrderReward(order.id, retries);
  telling.cancel();
  if (reply) return reply;
  putAside({ ...order, unclearUntil: inHalfAnHour() });
  fetchLateGoods();
  return null;
}

/** Asks every minute, for half an hour, for what the player has paid for and not got yet. */
export function fetchLateGoods() {
  Zorv.timerManager.unschedule(fetchAllLate);
  if (ordersAside(playerId()).length) Zorv.timerManager.schedule(fetchAllLate, MINUTE, undefined, MINUTES);
}

const once = oneAtATime();

function fetchAllLate() {
  void once(async () => {
    for (const order of ordersAside(playerId())) {
      const reply = await tryGetOrderReward(order.id, 0);
      if (reply) complete(order, reply);
      else if (isGivenUp(recordOf(order.id))) forgetOrder(order.id);
    }
    if (!ordersAside(playerId()).length) Zorv.timerManager.unschedule(fetchAllLate);
  });
}

function isGivenUp(order?: PendingOrderRecord | null) {
  return order?.status === PAYING && host.clock.now() >= (order.unclearUntil ?? 0);
}

function complete(order: PendingOrderRecord, reply: PurchaseReply) {
  if (!settle(order)) return;
  const purchase = purchases.get(order.id) ?? order.goods;
  purchases.delete(order.id);
  if (purchase) completePurchase(purchase, reply);
  else void handOut([], reply);
}

/** Its goods are there. False: another question, or another page of the game, has brought them. */
function settle(order: PendingOrderRecord) {
  if (isSettled(order.id)) return false;
  reportRevenue(order);
  settleOrder(order.id);
  return true;
}

/** Once for each order: as soon as the platform says that it is paid, or else when its goods come. */
function reportRevenue({ id, goods }: PendingOrderRecord) {
  if (!goods || isSettled(id) || recordOf(id)?.status === PAID) return;
  ReportLogger.pay(Math.round(100 * goods.amount), 'CNY', id, String(goods.id));
}

/** Whether the order under way is paid by now. False also stands for "nobody knows". */
export async function isOrderPaid(plat: string, retries: number): Promise<boolean> {
  const order = readLocalOrderId();
  if (order?.status !== PAYING) return false;
  void WaitingForNext.show(I18n.t('查询订单中，请等待...'));
  const reply = await NetRequest.getInstance().reqFindPaymentOrder(plat, order.id);
  WaitingForNext.close();
  if (reply || retries <= 0) return reply?.status === ORDER_PAID;
  await Zorv.Utility.waitSync(1);
  return isOrderPaid(plat, retries - 1);
}

/** What the server answers then. */
const ORDER_PAID = 1;
