import { CostType } from '@/game/common/cost-type';
import { type AdConfigId, ItemId } from '@/game/common/vocabulary';
import { Code, demand, refuse } from '../refusal';
import { oneOf, optional } from '../shapes';
import type { Turn } from '../turn';
import { config } from './tuning';

const known = Object.values(CostType).filter((value) => typeof value === 'number');

export const costType = optional(oneOf(...known), CostType.FREE);

export function isVideo(cost: number): boolean {
  return cost === CostType.VIDEO || cost === CostType.TICKET;
}

/** Counts a watched video, or takes a ticket in its place, within the day's limit of the place where it is offered. */
export function watchVideo(turn: Turn, cost: number, place?: AdConfigId): void {
  demand(isVideo(cost));
  if (cost === CostType.TICKET) turn.take(ItemId.AD_FREE, 1);
  turn.today.add(1, 'videos');
  turn.note('videos');
  if (place === undefined) return;
  const watched = turn.today.add(1, 'video', place);
  const limit = turn.tables.get('AdConfig', place);
  demand(!limit || watched <= limit.AdLimite, Code.DAY_LIMIT);
}

/** What "doubled for a video" means everywhere: 1 for free, 2 when paid for. Gems are taken when the offer has a price. */
export function doubled(turn: Turn, cost: number, gems?: number): 1 | 2 {
  if (cost === CostType.FREE) return 1;
  if (isVideo(cost)) watchVideo(turn, cost);
  else if (cost === CostType.GEMS && gems !== undefined) turn.take(ItemId.GEM, gems);
  else refuse();
  return 2;
}

/** A thing that may be done some times a day for free, then for videos, then for gems, up to a total. */
export type Allowance = { free: number; videos: number; total: number; gems: number };

export function allowance(turn: Turn, key: string): Allowance {
  const { ParamNum, ParamNumArr } = config(turn, key);
  const [free = 0, videos = 0, total = 0] = ParamNumArr;
  return { free, videos, total, gems: ParamNum };
}

/** Pays for the next use. The way of paying must be the one whose turn it is. */
export function payAllowance(turn: Turn, { free, videos, total, gems }: Allowance, used: number, cost: number): void {
  demand(used < total, Code.DAY_LIMIT);
  if (used < free) demand(cost === CostType.FREE);
  else if (used < free + videos && isVideo(cost)) watchVideo(turn, cost);
  else {
    demand(cost === CostType.GEMS || cost === CostType.VOUCHERS_OR_GEMS);
    turn.take(ItemId.GEM, gems);
  }
}
