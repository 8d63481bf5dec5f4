import { host } from '@engine/host';
import { scheduler } from '@engine/scheduler';
import type { PaymentOrder } from '@/game/channel/channel';
import { ChannelManager } from '@/game/channel/channel-manager';
import { ReportLogger } from '@/game/channel/report-logger';
import { I18n } from '@/game/common/i18n';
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
  saveLocalOrderId,
  settleOrder,
} from './pending-order';
import { completePurchase, handOut, type Purchase } from './purchase';

/*
 * From the order that the game server has made to the goods. The device knows the order until the goods are there, so that they
 * come whatever happens on the way.
 */

const { PAYING, PAID } = PaymentOrderStatus;
const SECONDS_BETWEEN_TRIES = 5;
/** Retries for an order left by an earlier run of the game. */
const retriesAtStart = { [PAYING]: 1, [PAID]: 12 };
const MINUTE = 60;
const MINUTES = 30;
/** Seconds of play until a platform that says nothing is not waited for. */
const LONGEST_PAYMENT = 3 * MINUTE;
const UNCLEAR = 'unclear';

type OrderDetails = Omit<PaymentOrder, 'onSuccess' | 'onFail' | 'onUnclear'>;

const playerId = () => Zorv.modelManager.getModel(RestaurantModel)!.userId;

/** Resolves when it is over, whatever has come of it. Nobody pays before the device has noted the order. */
export async function payOrder(purchase: Purchase, details: OrderDetails) {
  const { orderId, amount } = details;
  const order = { id: orderId, status: PAYING, roleId: playerId() };
  if (!saveLocalOrderId(order)) {
    forgetOrder(orderId);
    messages.box(I18n.t('购买失败'), I18n.t('KEY_DEVICE_FULL'));
    return;
  }
  const { isPaid, isUnclear } = askPlatform(details);
  void isPaid.then((paid) => {
    if (paid) ReportLogger.pay(Math.round(100 * amount), 'CNY', orderId, String(purchase.id));
  });
  const answer = await Promise.race([isPaid, isUnclear]);
  if (answer === UNCLEAR) {
    leaveOrder(order, isPaid);
    return;
  }
  if (!answer) {
    forgetOrder(orderId);
    messages.toast(I18n.t('购买失败'));
    return;
  }
  if (isSettled(orderId)) return;
  const paid = { ...order, status: PAID };
  saveLocalOrderId(paid);
  void WaitingForNext.show(I18n.t('查询订单中，请等待...'));
  const reply = await fetchGoods(paid);
  if (reply) completePurchase(purchase, reply);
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

/** Lets the player buy again. If the order was paid after all, its goods arrive by themselves. */
function leaveOrder(order: PendingOrderRecord, isPaid: Promise<boolean>) {
  putAside({ ...order, unclearUntil: host.clock.now() + 1000 * MINUTE * MINUTES });
  fetchLateGoods();
  messages.toast(I18n.t('KEY_PAYMENT_UNCLEAR'));
  void isPaid.then((paid) => {
    if (!paid || isSettled(order.id)) return;
    putAside({ ...order, status: PAID });
    fetchLateGoods();
  });
}

/** Null after the last try. */
export async function tryGetOrderReward(orderId: string, retries = 5) {
  for (let left = retries; ; left--) {
    const reply = await NetRequest.getInstance().reqShopOrderReward({ orderId });
    if (reply || left <= 0) return reply;
    await Zorv.Utility.waitSync(SECONDS_BETWEEN_TRIES);
  }
}

/** The player's order that was under way when the game ended. */
export function orderLeftOver() {
  const order = readLocalOrderId();
  const roleId = order?.roleId ?? playerId();
  return order && roleId === playerId() ? { ...order, roleId } : null;
}

export async function finishOrderLeftOver(order: PendingOrderRecord) {
  const reply = await fetchGoods(order, retriesAtStart[order.status]);
  if (reply) await handOut(reply);
}

/** The money may be gone before the goods are there: then they come later, and the player is told so. */
async function fetchGoods(order: PendingOrderRecord, retries?: number) {
  const reply = await tryGetOrderReward(order.id, retries);
  if (reply) settleOrder(order.id);
  else forgetOrder(order.id);
  if (reply || order.status === PAYING) return reply;
  putAside(order);
  messages.toast(I18n.t('KEY_ERRORCODE_213'));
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
    for (const { id, status, unclearUntil = 0 } of ordersAside(playerId())) {
      const reply = await tryGetOrderReward(id, 0);
      if (reply) {
        settleOrder(id);
        await handOut(reply);
      } else if (status === PAYING && host.clock.now() >= unclearUntil) forgetOrder(id);
    }
    if (!ordersAside(playerId()).length) Zorv.timerManager.unschedule(fetchAllLate);
  });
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
