import { randomUUID } from 'node:crypto';
import type { ShopType } from '@/game/common/vocabulary';
import { DAY } from '../calendar';
import { copyOf } from '../json';
import type { Delivery, Player, ShopOrder } from '../player';
import { Code, demand, refuse } from '../refusal';
import type { Turn } from '../turn';
import { changesSince } from './changes';
import { OFFERS, type Offer } from './offers';
import { platformOf } from './platform';
import { countForRebate } from './recharge-rebate';

/** Logins of the development build, which has no payment platform: their orders count as paid. */
const UNPAID_PLATFORM = 'visitor';

const SIGNED_PLATFORM = 'wechat';

/** The last orders can be asked for once more, however old they are. */
const KEPT_ORDERS = 20;
/** Some payments are confirmed long after. Until then, no number of other orders pushes one out. */
const LONGEST_PAYMENT = 60 * DAY;
/** Nobody begins so many payments in that time. Each makes all requests of the player slower. */
const MOST_ORDERS = 500;
/** Seconds for which an order may be about to be paid, unless the platform has said that it is not. */
const USUAL_PAYMENT = 1800;

/** What can be had once is not paid for twice, neither with money nor with vouchers. */
export function demandNoneUnderWay(turn: Turn, { bought, most, within }: Offer, type: ShopType, id: number): void {
  const open = turn.player.shop.orders.filter((order) => order.type === type && isUnderWay(turn, order));
  const alike = open.filter(({ goods }) => goods === id);
  demand(bought + alike.length < most && !open.some(({ goods }) => goods === within), Code.UNDER_WAY);
}

function isUnderWay({ now }: Turn, { time, isPaid, isCalledOff, brought }: ShopOrder) {
  return !brought && (isPaid || (!isCalledOff && Math.abs(now - time) < USUAL_PAYMENT));
}

/** What may be about to be paid, as far as the game server knows. */
export function unpaidOrders(turn: Turn): string[] {
  const open = turn.player.shop.orders.filter((order) => !order.isPaid && isUnderWay(turn, order));
  return open.map(({ orderId }) => orderId);
}

/** Notes what the player is about to pay for. Nothing is handed over yet. */
export function placeOrder(turn: Turn, order: Pick<ShopOrder, 'type' | 'goods' | 'rechargeId'>) {
  const { now, player } = turn;
  const { shop } = player;
  const platform = platformOf(turn);
  const orderId = randomUUID();
  const isStillOpen = ({ brought, isPaid, time }: ShopOrder) => !brought && (isPaid || time > now - LONGEST_PAYMENT);
  const known = shop.orders.filter((one, index, { length }) => index >= length - KEPT_ORDERS || isStillOpen(one));
  demand(known.length < MOST_ORDERS, Code.UNDER_WAY);
  shop.orders = [...known, { ...order, orderId, time: now, isPaid: platform === UNPAID_PLATFORM }];
  turn.isAboutMoney = true;
  return { orderId, payBody: JSON.stringify(platform === SIGNED_PLATFORM ? sign(orderId) : {}) };
}

/** As WeChat wants its orders. There is no key here: its simulated payments accept any signature. */
function sign(orderId: string) {
  return { signData: JSON.stringify({ outTradeNo: orderId }), paySig: 'simulated', signature: 'simulated' };
}

/** Paid orders whose goods the player has not fetched. */
export function waitingOrders({ shop }: Player): ShopOrder[] {
  return shop.orders.filter(({ isPaid, brought }) => isPaid && !brought);
}

/** Hands over what a paid order bought, once. */
export function deliver(turn: Turn, orderId: string): ShopOrder {
  const order = orderOf(turn.player, orderId);
  demand(order.isPaid, Code.UNPAID);
  if (order.brought) return order;
  const delivery = broughtBy(turn, () => {
    OFFERS[order.type as ShopType]!(turn, order.goods).deliver(order.rechargeId);
    countForRebate(turn, order);
  });
  return Object.assign(order, delivery);
}

/** What a delivery changes, to be told again. */
export function broughtBy(turn: Turn, deliver: () => void): Delivery {
  const before = copyOf(turn.player);
  deliver();
  const { bagList: _, ...brought } = changesSince(before, turn, {});
  const known = before.employees.map(({ uniqueId }) => uniqueId);
  const newcomers = turn.player.employees.map(({ uniqueId }) => uniqueId).filter((id) => !known.includes(id));
  return { brought, newcomers };
}

export function orderOf({ shop }: Player, orderId: string): ShopOrder {
  return shop.orders.find((order) => order.orderId === orderId) ?? refuse();
}
