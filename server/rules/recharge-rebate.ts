/*
 * Pays rewards for reaching sums of money spent before a deadline. Orders add to one running
 * total, shop.paid, against which each Rebate row is measured. A claim is marked in turn.ever, so
 * it counts for good.
 */
import type { ShopOrder } from '../player';
import { Code, demand } from '../refusal';
import { act, ask, type Routes } from '../routes';
import { whole } from '../shapes';
import type { Turn } from '../turn';
import { grant } from './rewards';
import { statusOf } from './task-list';
import { config } from './tuning';

/** What was earned while the event lasted can also be taken later. */
export const rebateRoutes: Routes = {
  '/recharge_rebate/getRechargeRebateTaskPage': ask({}, (turn) => ({
    taskList: turn.tables.list('Rebate').map(({ ID }) => rebateTask(turn, ID)),
    taskIdAndRewardsMap: Object.fromEntries(
      turn.tables.list('Rebate').map(({ ID }) => [ID, { items: rebateRewards(turn, ID) }]),
    ),
    deadline: deadline(turn),
    curTime: turn.now,
  })),

  '/recharge_rebate/drawRechargeRebateTaskReward': act({ taskId: whole }, (turn, { taskId }) => {
    const { status } = rebateTask(turn, taskId);
    demand(status !== 2, Code.CLAIMED);
    demand(status === 1, Code.GOAL);
    // Marked before the task is read again below, so that the answer already shows it as claimed.
    turn.ever.set(1, 'rebate', taskId);
    grant(turn, turn.row('Rebate', taskId).Rewards);
    return { rebateTaskInfo: rebateTask(turn, taskId) };
  }),
};

/** What the player has ordered in time counts, however late its payment is confirmed. */
export function countForRebate(turn: Turn, { rechargeId, time }: ShopOrder) {
  // The price is PriceCn on every platform, and an order placed exactly at the deadline no longer
  // counts.
  if (time < deadline(turn)) turn.player.shop.paid += turn.row('Recharge', rechargeId).PriceCn;
}

export function isRebateDue(turn: Turn): boolean {
  return turn.tables.list('Rebate').some(({ ID }) => rebateTask(turn, ID).status === 1);
}

const deadline = (turn: Turn) => config(turn, 'RebateEndTime').ParamNum;

function rebateTask(turn: Turn, id: number) {
  const { Num } = turn.row('Rebate', id);
  // Capped at the goal: with 120 paid, a goal of 100 shows 100 and one of 300 shows 120.
  const progress = Math.min(turn.player.shop.paid, Num);
  return { id, progress, status: statusOf(progress, Num, turn.ever.of('rebate', id)) };
}

function rebateRewards(turn: Turn, id: number) {
  return turn.row('Rebate', id).Rewards.map(([type, item, nums]) => ({ type, id: item, nums }));
}
