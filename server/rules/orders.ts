import { randomUUID } from 'node:crypto';
import { isDeepStrictEqual } from 'node:util';
import type { Employee, RewardChangeInfo } from '@/game/common/records';
import type { ShopType } from '@/game/common/vocabulary';
import { blankPlayer } from '../new-player';
import type { Order, Player } from '../player';
import { Code, demand, refuse } from '../refusal';
import type { Turn } from '../turn';
import { changesSince } from './changes';
import { OFFERS, type Offer } from './offers';
import { bagList } from './restaurant';

/** Logins of the development build, which has no payment platform: their orders count as paid. */
const UNPAID_LOGIN = 'visitor:';

const KEPT_ORDERS = 20;

/** Notes what the player is about to pay for. Nothing is handed over yet. */
export function placeOrder(turn: Turn, { bought, most }: Offer, order: Pick<Order, 'type' | 'goods' | 'rechargeId'>) {
  const { account, shop } = turn.player;
  const waiting = waitingOrders(turn.player);
  const alike = waiting.filter(({ type, goods }) => type === order.type && goods === order.goods);
  demand(bought + alike.length < most && waiting.length < KEPT_ORDERS, Code.DAY_LIMIT);

  const orderId = randomUUID();
  const others = shop.orders.filter((known) => !waiting.includes(known)).slice(-KEPT_ORDERS);
  shop.orders = [...others, ...waiting, { ...order, orderId, isPaid: account.startsWith(UNPAID_LOGIN) }];
  turn.isAboutMoney = true;
  return { orderId, payBody: '{}' };
}

/** Paid orders whose goods the player has not fetched. */
export function waitingOrders({ shop }: Player): Order[] {
  return shop.orders.filter(({ isPaid, brought }) => isPaid && !brought);
}

/** Hands over what a paid order bought, once. */
export function deliver(turn: Turn, orderId: string): Order {
  const order = orderOf(turn.player, orderId);
  demand(order.isPaid, Code.UNPAID);
  if (order.brought) return order;
  const before = structuredClone(turn.player);
  OFFERS[order.type as ShopType]!(turn, order.goods).deliver();
  turn.player.shop.paid += turn.row('Recharge', order.rechargeId).PriceCn;
  const { bagList: _, ...brought } = changesSince(before, turn, {});
  order.brought = brought;
  return order;
}

export function orderOf({ shop }: Player, orderId: string): Order {
  return shop.orders.find((order) => order.orderId === orderId) ?? refuse();
}

/** What a delivered order has brought, once more. Records that have changed since are left out: those changes were told by themselves. */
export function repeated(turn: Turn, { brought = {} }: Order): RewardChangeInfo {
  const { bag, level, scores, mainTask } = turn.player;
  const now = changesSince(blankPlayer(0, '', 0), turn, {});
  const told = stillTrue(brought, now) as RewardChangeInfo;
  return { ...told, rewards: brought.rewards, bagList: bagList(bag), level, ...scores, taskInfo: mainTask };
}

function stillTrue(told: unknown, now: unknown): unknown {
  if (Array.isArray(told)) {
    const records = Array.isArray(now) ? now : [];
    return told.filter(
      (entry) => typeof entry === 'number' || records.some((record) => isDeepStrictEqual(record, entry)),
    );
  }
  if (typeof told !== 'object' || told === null) return told;
  const entries = Object.entries(told).map(([name, value]) => [
    name,
    stillTrue(value, (now as Record<string, unknown>)?.[name]),
  ]);
  return Object.fromEntries(entries);
}

/** All that these orders have brought, for a game that starts. To it every employee is new, so those with new clothes are left out. */
export function newsOf(orders: Order[]): RewardChangeInfo {
  const news: RewardChangeInfo = orders.map(({ brought = {} }) => brought).reduce(joined, {});
  const isDressed = ({ skinsPendingActivation }: Employee) =>
    news.rewardSkins?.some((skin) => skinsPendingActivation.includes(skin));
  return { ...news, employeeInfoList: news.employeeInfoList?.filter((employee) => !isDressed(employee)) };
}

function joined<T extends object>(first: T, second: T): T {
  const both = Object.entries(second).map(([name, value]) => {
    const known = first[name as keyof T];
    return [name, Array.isArray(value) ? [...((known as unknown[]) ?? []), ...value] : joined(known ?? {}, value)];
  });
  return { ...first, ...Object.fromEntries(both) };
}
