import type { ShopType } from '@/game/common/vocabulary';
import type { Order } from '../player';
import type { Turn } from '../turn';
import { OFFERS } from './offers';

/** Logins of the development build, which has no payment platform: their orders count as paid. */
const UNPAID_LOGIN = 'visitor:';

const KEPT_ORDERS = 20;

/** Notes what the player is about to pay for. Nothing is handed over yet. */
export function placeOrder(turn: Turn, order: Pick<Order, 'type' | 'goods' | 'rechargeId'>) {
  const { roleId, account, shop } = turn.player;
  const orderId = `${roleId}-${turn.ever.add(1, 'orders')}`;
  shop.orders = [...shop.orders.slice(-KEPT_ORDERS), { ...order, orderId, isPaid: account.startsWith(UNPAID_LOGIN) }];
  return { orderId, payBody: '{}' };
}

/** Hands over what a paid order bought, once. */
export function deliver(turn: Turn, order: Order): void {
  if (order.rewards) return;
  OFFERS[order.type as ShopType]!(turn, order.goods).deliver();
  turn.player.shop.paid += turn.row('Recharge', order.rechargeId).PriceCn;
  order.rewards = [...turn.rewards];
}

/** Paid orders whose goods the player has not fetched. */
export function waitingOrders({ player }: Turn): Order[] {
  return player.shop.orders.filter(({ isPaid, rewards }) => isPaid && !rewards);
}
