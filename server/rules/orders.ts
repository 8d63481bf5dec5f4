import { randomUUID } from 'node:crypto';
import type { RewardChangeInfo } from '@/game/common/records';
import type { ShopType } from '@/game/common/vocabulary';
import { copyOf } from '../json';
import type { Player, ShopOrder } from '../player';
import { Code, demand, refuse } from '../refusal';
import type { Turn } from '../turn';
import { changesSince } from './changes';
import { OFFERS, type Offer } from './offers';
import { countForRebate } from './recharge-rebate';

/** Logins of the development build, which has no payment platform: their orders count as paid. */
const UNPAID_LOGIN = 'visitor:';

const SIGNED_LOGIN = 'wechat:';

const KEPT_ORDERS = 20;

/** Notes what the player is about to pay for. Nothing is handed over yet. */
export function placeOrder(
  turn: Turn,
  { bought, most }: Offer,
  order: Pick<ShopOrder, 'type' | 'goods' | 'rechargeId'>,
) {
  const { account, shop } = turn.player;
  const waiting = waitingOrders(turn.player);
  const alike = waiting.filter(({ type, goods }) => type === order.type && goods === order.goods);
  demand(bought + alike.length < most && waiting.length < KEPT_ORDERS, Code.DAY_LIMIT);

  const orderId = randomUUID();
  const others = shop.orders.filter((known) => !waiting.includes(known)).slice(-KEPT_ORDERS);
  shop.orders = [...others, ...waiting, { ...order, orderId, isPaid: account.startsWith(UNPAID_LOGIN) }];
  turn.isAboutMoney = true;
  return { orderId, payBody: JSON.stringify(account.startsWith(SIGNED_LOGIN) ? sign(orderId) : {}) };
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
  order.brought = broughtBy(turn, () => {
    OFFERS[order.type as ShopType]!(turn, order.goods).deliver();
    countForRebate(turn, turn.row('Recharge', order.rechargeId).PriceCn);
  });
  return order;
}

/** What a delivery changes, to be told again. */
export function broughtBy(turn: Turn, deliver: () => void): RewardChangeInfo {
  const before = copyOf(turn.player);
  deliver();
  const { bagList: _, ...brought } = changesSince(before, turn, {});
  return brought;
}

export function orderOf({ shop }: Player, orderId: string): ShopOrder {
  return shop.orders.find((order) => order.orderId === orderId) ?? refuse();
}
