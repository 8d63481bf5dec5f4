/*
 * Builds the answer that a player gets on entering: one object with the session, the role and the
 * data of the game's systems. Most parts are read from the player of the turn, as they stand or
 * through the rule functions, which get the same turn and so see the same moment. What has just
 * been delivered comes in from the caller as `purchases`, because it cannot be told apart from
 * older orders here. The parts about purchases are added only when there is something to tell.
 */
import type { EnterReply } from '@/game/common/records';
import { FuncId } from '@/game/common/vocabulary';
import type { ShopOrder } from './player';
import { guarantee } from './rules/dishes';
import { gardenRecord } from './rules/garden-record';
import { gemPasses, isFullOfPoints } from './rules/gem-pass';
import { inspirationRecord } from './rules/inspiration';
import { newsOf } from './rules/order-news';
import { unpaidOrders } from './rules/orders';
import { petRecord } from './rules/pet-record';
import { bagList } from './rules/restaurant';
import { wholeShop } from './rules/shop-record';
import { isSignOver } from './rules/sign-in';
import { lastingSkills } from './rules/skills';
import { rewardsOfVisitors } from './rules/visitors';
import type { Turn } from './turn';

/** The player's whole state. `purchases` have just been delivered. */
export function enterReply(turn: Turn, isRegister: boolean, purchases: ShopOrder[]): EnterReply {
  const { player, tables } = turn;
  // Undefined for a player without a last purchase. Spreading undefined adds nothing, so the key
  // `lastPurchase` is then missing from the reply and not null.
  const { lastPurchase } = player.shop;
  // `...(purchases.length && {...})` spreads 0 for an empty list, which adds no key, so a reader
  // must test whether `shopOrderRewardResp` is there. The parts of `guarantee(turn)` are spread in
  // the middle: a key of the same name further down would replace one of them.
  return {
    session: player.session,
    roleId: player.roleId,
    data: {
      user: {
        level: player.level,
        registerTime: player.registerTime,
        isRegister,
        guideStep: player.guideStep,
        offlineRevenue: player.offline.revenue,
        offlineTime: player.offline.time,
      },
      taskInfo: player.mainTask,
      funcIdsClosed: isSignOver(turn) ? [FuncId.SIGN] : [],
      bag: { bagList: bagList(player.bag) },
      furniture: { environmentScore: player.scores.environmentScore, furnitureList: player.furniture },
      newEmployeeFuncBaseData: {
        serviceScore: player.scores.serviceScore,
        headHunterInfo: player.headHunter,
        employeeInfoList: player.employees,
        skinsWaiting: player.skinsWaiting,
      },
      cookbook: { tasteScore: player.scores.tasteScore, cookbookList: player.dishes },
      ...guarantee(turn),
      inspirationV3BaseInfo: inspirationRecord(turn),
      newCustomerFuncBaseData: { clientCustomData: player.clientCustomData, customerList: player.diners },
      specialCustomerList: rewardsOfVisitors(turn),
      allSkillListOfEffective: lastingSkills(player, tables),
      skillRewardBubbleMap: Object.fromEntries(player.drops.map((drop) => [drop.bubbleId, drop])),
      collectionList: player.collectibles,
      pets: player.pets.map((pet) => petRecord(turn, pet)),
      gardenV2BaseInfo: gardenRecord(turn),
      diamondPassportGroupList: gemPasses(turn),
      isFullExpOfDiamondPassport: isFullOfPoints(turn),
      ...(lastPurchase && {
        lastPurchase: { time: lastPurchase.time, rewardChangeInfo: newsOf([lastPurchase]) },
      }),
      unpaidOrders: unpaidOrders(turn),
      ...(purchases.length && {
        shopOrderRewardResp: {
          orders: purchases.map(({ orderId, type, goods, rechargeId }) => ({ orderId, type, id: goods, rechargeId })),
          rewardChangeInfo: newsOf(purchases),
          shop: wholeShop(turn),
        },
      }),
    },
  };
}
