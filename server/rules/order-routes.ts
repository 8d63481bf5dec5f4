import { Code, demand } from '../refusal';
import { act, ask, type Routes } from '../routes';
import { text, whole } from '../shapes';
import type { Turn } from '../turn';
import { repeated } from './order-news';
import { deliver, orderOf } from './orders';
import { grant } from './rewards';
import { shopPart } from './shop-record';
import { statusOf } from './task-list';
import { config } from './tuning';

export const orderRoutes: Routes = {
  '/shop/reward': act({ orderId: text }, (turn, { orderId }) => {
    const isDelivered = orderOf(turn.player, orderId).brought !== undefined;
    const order = deliver(turn, orderId);
    turn.isAboutMoney = true;
    return { shop: shopPart(turn, order.type), ...(isDelivered && { rewardChangeInfo: repeated(turn, order) }) };
  }),

  '/shop/queryOrderStatus': ask({ plat: text, orderId: text }, (turn, { orderId }) => ({
    status: orderOf(turn.player, orderId).isPaid ? 1 : 0,
  })),

  '/recharge_rebate/getRechargeRebateTaskPage': ask({}, (turn) => ({
    taskList: turn.tables.list('Rebate').map(({ ID }) => rebateTask(turn, ID)),
    taskIdAndRewardsMap: Object.fromEntries(
      turn.tables.list('Rebate').map(({ ID }) => [ID, { items: rebateRewards(turn, ID) }]),
    ),
    deadline: config(turn, 'RebateEndTime').ParamNum,
    curTime: turn.now,
  })),

  '/recharge_rebate/drawRechargeRebateTaskReward': act({ taskId: whole }, (turn, { taskId }) => {
    const { status } = rebateTask(turn, taskId);
    demand(status !== 2, Code.CLAIMED);
    demand(status === 1, Code.GOAL);
    turn.ever.set(1, 'rebate', taskId);
    grant(turn, turn.row('Rebate', taskId).Rewards);
    return { rebateTaskInfo: rebateTask(turn, taskId) };
  }),
};

export function isRebateDue(turn: Turn): boolean {
  return turn.tables.list('Rebate').some(({ ID }) => rebateTask(turn, ID).status === 1);
}

function rebateTask(turn: Turn, id: number) {
  const { Num } = turn.row('Rebate', id);
  const progress = Math.min(turn.player.shop.paid, Num);
  return { id, progress, status: statusOf(progress, Num, turn.ever.of('rebate', id)) };
}

function rebateRewards(turn: Turn, id: number) {
  return turn.row('Rebate', id).Rewards.map(([type, item, nums]) => ({ type, id: item, nums }));
}
