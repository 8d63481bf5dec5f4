import type { EnterReply } from '@/game/common/records';
import type { Tables } from '@/game/common/rows';
import { ItemId, NpcId, StaffId } from '@/game/common/vocabulary';
import { Code, demand, refuse } from '../refusal';
import { act, ask, type Routes, unused } from '../routes';
import { integer, listOf, whole } from '../shapes';
import type { Turn } from '../turn';
import { costType, watchVideo } from './payment';
import { advertisingCoins, grant } from './rewards';
import { config } from './tuning';

/** Bubbles that somebody can tap in a second. */
const MOST_TAPS = 5;

/** Special visitors, the rich guest, and the small rewards that staff drop. */
export const visitorRoutes: Routes = {
  '/customer/specialAward': act(
    { customerId: whole, clickNum: whole, costType, staffUniqueIdOfOperation: integer },
    (turn, { customerId, clickNum, costType, staffUniqueIdOfOperation }) => {
      const npc = turn.row('Npc', customerId);
      demand(turn.player.level >= npc.LockLevel, Code.NOT_OPEN);
      demand(clickNum >= npc.ClickNum, Code.GOAL);
      // The answer to what he gave has been lost: he is thanked again, and goes.
      if (!isBack(turn, npc)) return {};
      demand(turn.today.add(1, 'npc', customerId) <= npc.DayMaxCount, Code.DAY_LIMIT);
      const isForVideo = customerId === NpcId.HAPPY_FROG && !isButler(turn, staffUniqueIdOfOperation);
      if (isForVideo) watchVideo(turn, costType);
      grant(turn, npc.Rewards);
      turn.player.visits[customerId] = turn.now;
      return {};
    },
  ),

  '/rich/info': ask({}, (turn) => ({ ...guest(turn), giftCoinBonus: 0 })),

  '/rich/reward': act({ costType }, (turn, { costType }) => {
    const { Rewards } = turn.row('GiftGiving', 1);
    demand(guest(turn).leftTime === 0, Code.NOTHING);
    const [, rate] = Rewards[guest(turn).index] ?? refuse(Code.NOTHING);
    watchVideo(turn, costType);
    const coins = Math.floor((rate / 100) * rejectBonus(turn) * advertisingCoins(turn, 100));
    turn.give(ItemId.COIN, coins);
    if (turn.today.of('richGift') < Rewards.length - 1) turn.today.add(1, 'richGift');
    sendAway(turn);
    return { rewardItem: [{ id: ItemId.COIN, nums: coins }] };
  }),

  '/rich/reject': act({}, (turn) => {
    demand(guest(turn).leftTime === 0, Code.NOTHING);
    turn.today.add(1, 'richReject');
    sendAway(turn);
    return guest(turn);
  }),

  '/skill_reward_bubble/pickUp': act({ bubbleIds: listOf(whole) }, (turn, { bubbleIds }) => {
    const { player } = turn;
    const picked = player.drops.filter(({ bubbleId }) => bubbleIds.includes(bubbleId));
    for (const { rewards } of picked) for (const { id, nums } of rewards) turn.give(id, nums);
    player.drops = player.drops.filter((drop) => !picked.includes(drop));
    return { bubbleIds };
  }),

  '/skill_reward_bubble/getList': unused,
};

/** What each special visitor has given today. */
export function rewardsOfVisitors({ tables, today }: Turn): EnterReply['data']['specialCustomerList'] {
  return tables.list('Npc').map(({ ID }) => ({ id: ID, drawnRewardCountOfDay: today.of('npc', ID) }));
}

/** Whether a visitor can have come since the last time: after minutes of play, or after taps on bubbles. */
function isBack({ player, now }: Turn, { ID, ShowTime: [seconds = 0, taps = 0] }: Tables['Npc']) {
  const away = now - (player.visits[ID] ?? player.registerTime);
  // The clock has been put back.
  return away < 0 || away >= (seconds || taps / MOST_TAPS);
}

function isButler({ player }: Turn, employee: number) {
  return player.employees.some(({ uniqueId, staffId }) => uniqueId === employee && staffId === StaffId.Butler);
}

function guest(turn: Turn) {
  return {
    index: turn.today.of('richGift'),
    leftTime: Math.max(0, turn.player.richGuestAt - turn.now),
    dayRejectCnt: turn.today.of('richReject'),
  };
}

function sendAway(turn: Turn) {
  turn.player.richGuestAt = turn.now + config(turn, 'GiftGivingVanish').ParamNum;
}

/** Every guest turned away today raises the offers of the day. */
function rejectBonus(turn: Turn) {
  const rejects = turn.today.of('richReject');
  const { RejectBonus } = turn.row('GiftGiving', 1);
  return rejects ? (RejectBonus[rejects - 1] ?? RejectBonus.at(-1) ?? 100) / 100 : 1;
}
