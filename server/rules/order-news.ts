import type { RewardChangeInfo } from '@/game/common/records';
import { isSame } from '../json';
import { blankPlayer } from '../new-player';
import type { Delivery, ShopOrder } from '../player';
import type { Turn } from '../turn';
import { changesSince } from './changes';
import { bagList } from './restaurant';

/** What a delivered order has brought, once more. Records that have changed since are left out: those changes were told by themselves. */
export function repeated(turn: Turn, { brought = {} }: ShopOrder): RewardChangeInfo {
  const { bag, level, scores, mainTask } = turn.player;
  const now = changesSince(blankPlayer(0, '', 0), turn, {});
  const told = stillTrue(brought, now) as RewardChangeInfo;
  return { ...told, rewards: brought.rewards, bagList: bagList(bag), level, ...scores, taskInfo: mainTask };
}

function stillTrue(told: unknown, now: unknown): unknown {
  if (Array.isArray(told)) {
    const records = Array.isArray(now) ? now : [];
    return told.filter((entry) => typeof entry === 'number' || records.some((record) => isSame(record, entry)));
  }
  if (typeof told !== 'object' || told === null) return told;
  const entries = Object.entries(told).map(([name, value]) => [
    name,
    stillTrue(value, (now as Record<string, unknown>)?.[name]),
  ]);
  return Object.fromEntries(entries);
}

/** All that these orders have brought, for a game that starts. To it every employee is new, so only those are named who have come. */
export function newsOf(orders: Partial<Delivery>[]): RewardChangeInfo {
  const news: RewardChangeInfo = orders.map(({ brought = {} }) => brought).reduce(joined, {});
  const newcomers = orders.flatMap(({ newcomers = [] }) => newcomers);
  return { ...news, employeeInfoList: news.employeeInfoList?.filter(({ uniqueId }) => newcomers.includes(uniqueId)) };
}

function joined<T extends object>(first: T, second: T): T {
  const both = Object.entries(second).map(([name, value]) => {
    const known = first[name as keyof T];
    return [name, Array.isArray(value) ? [...((known as unknown[]) ?? []), ...value] : joined(known ?? {}, value)];
  });
  return { ...first, ...Object.fromEntries(both) };
}
