/*
 * Handles three kinds of flower orders. A phone order is paid and rewarded in one step and
 * replaced at its place. A vase goes from status 0 to 2 when its flowers are in, and a second
 * request pays the reward and orders anew. A court order stays in the list as done and adds
 * favour, which opens the stages of a gift ladder. The orders live in the player's garden, while
 * refreshes and daily limits are counted on the turn.
 */
import { FurnitureId, ItemId, ShopVipIds } from '@/game/common/vocabulary';
import { StatType } from '@/models/skills/stat-type';
import { Code, demand, refuse } from '../refusal';
import { act, ask, type Routes } from '../routes';
import { whole } from '../shapes';
import type { Turn } from '../turn';
import { isCardRunning } from './cards';
import { orderVase, phoneOrder, refillOrders } from './garden-orders';
import { courtRecord, gardenRecord, vaseRecord } from './garden-record';
import { allowance, costType, payAllowance } from './payment';
import { givePiece } from './pieces';
import { grant } from './rewards';
import { throughStat } from './stats';
import { config } from './tuning';

/**
 * A court order of quality 3 adds 30.
 */
const FAVOUR_PER_QUALITY = 10;
/** Favour that a guest gains when a vase order is filled. */
const FAVOUR_FOR_FLOWERS = 3;
/**
 * The letters pick the columns ExpA to ExpD and their gifts, and the position plus 1 is the number
 * stored as drawn. A new order would give other meanings to numbers already stored.
 */
const STAGES = ['A', 'B', 'C', 'D'] as const;

/** The cards that double what vase orders pay. */
const DOUBLE_ORDER_CARDS = [ShopVipIds.VIP_GARDEN_DOUBLE_ORDER_CARD, ShopVipIds.VIP_GARDEN_CARD];

/** Orders for flowers: by phone, for the three vases, and from the court. */
export const flowerOrderRoutes: Routes = {
  '/gardenV2/getPhoneOrderList': ask({}, phoneOrders),

  '/gardenV2/submitPhoneOrder': act({ orderUniqueId: whole }, (turn, { orderUniqueId }) => {
    const { garden } = turn.player;
    const place = garden.phoneOrders.findIndex((order) => order.orderUniqueId === orderUniqueId);
    // An unknown id gives place -1, where the list holds nothing, so it is refused before the
    // splice could remove the last order.
    const { cfgId } = garden.phoneOrders[place] ?? refuse();
    const { Condition, Rewards } = turn.row('GardenV2PhoneFlowerTask', cfgId);
    for (const [item, nums] of Condition) turn.take(item, nums);
    for (const [item, nums] of Rewards) turn.give(item, withinDay(turn, item, nums));
    // The new order takes the place of the old one. When phoneOrder has none to offer, the list
    // just becomes shorter by one.
    garden.phoneOrders.splice(place, 1, ...[phoneOrder(turn)].flatMap((order) => order ?? []));
    turn.note('flowerOrder');
    return phoneOrders(turn);
  }),

  '/gardenV2/refreshPhoneOrderV2': act({ costType }, (turn, { costType }) => {
    const rule = allowance(turn, 'DailyPhoneTask');
    const gems = Math.ceil(throughStat(turn, StatType.PhoneOrderRefreshPrice, rule.gems));
    // Unlike elsewhere, the total is that of the refreshes for gems.
    const total = rule.free + rule.videos + rule.total;
    payAllowance(turn, { ...rule, gems, total }, turn.today.of('phoneRefresh'), costType);
    turn.today.add(1, 'phoneRefresh');
    // Emptied before the refill, so that no old order keeps its place.
    turn.player.garden.phoneOrders = [];
    refillOrders(turn);
    return phoneOrders(turn);
  }),

  '/gardenV2/getStickFlowerData': ask({}, (turn) => ({
    stickFlowers: gardenRecord(turn).stickFlowers,
    itemAttr47StickFlowerOrderBonus: vaseBonus(turn),
  })),

  '/gardenV2/stickFlower': act({ ordorderUniqueId: whole }, (turn, { ordorderUniqueId }) => {
    const { piece, vase } = vaseOf(turn, ordorderUniqueId);
    demand(vase.status === 0);
    // The count rises only when a reward is collected, so filling a vase does not use up the day's
    // limit yet.
    demand(turn.sinceMidnight.of('vase', piece) < vaseRecord(turn, piece).dayMaxCnt, Code.DAY_LIMIT);
    for (const [item, nums] of turn.row('GardenV2FlowerTask', vase.cfgId).Condition) {
      turn.take(item, Math.ceil(throughStat(turn, StatType.VaseFlowerOrderNum, nums)));
    }
    vase.status = 2;
    return { stickFlower: vaseRecord(turn, piece) };
  }),

  '/gardenV2/stickFlowerRewards': act({ ordorderUniqueId: whole }, (turn, { ordorderUniqueId }) => {
    const { piece, vase } = vaseOf(turn, ordorderUniqueId);
    demand(vase.status === 2, Code.NOTHING);
    const { Rewards, BonusUnlock } = turn.row('GardenV2FlowerTask', vase.cfgId);
    // The bonus is a percentage: at 100 a reward of 15 becomes 30.
    for (const [item, nums] of Rewards) turn.give(item, Math.floor(nums * (1 + vaseBonus(turn) / 100)));
    // The extra item sits in the second and third cells and is not raised by the bonus.
    if (BonusUnlock.length) turn.give(BonusUnlock[1]!, BonusUnlock[2]!);
    // The guest may no longer be among the diners. The order is then paid all the same, without
    // favour.
    const guest = turn.player.diners.find(({ id }) => id === vase.customerId);
    if (guest) guest.exp += FAVOUR_FOR_FLOWERS;
    turn.sinceMidnight.add(1, 'vase', piece);
    turn.note('flowerOrder');
    orderVase(turn, piece);
    return { stickFlower: vaseRecord(turn, piece) };
  }),

  '/gardenV2/refreshStickFlowerOrder': act(
    { ordorderUniqueId: whole, costType },
    (turn, { ordorderUniqueId, costType }) => {
      const { piece, vase } = vaseOf(turn, ordorderUniqueId);
      // A filled vase cannot be refreshed, as its flowers are already paid and its reward is
      // waiting.
      demand(vase.status === 0);
      payAllowance(
        turn,
        allowance(turn, 'StickFlowerRefreshTimes'),
        turn.sinceMidnight.of('vaseRefresh', piece),
        costType,
      );
      turn.sinceMidnight.add(1, 'vaseRefresh', piece);
      orderVase(turn, piece);
      return { stickFlower: vaseRecord(turn, piece) };
    },
  ),

  '/gardenV2/preorderStickFlowerVase': act({ index: whole }, (turn, { index }) => {
    // A vase is addressed by its furniture id, and its distance from VASE_BEGIN is its place in
    // the list. An id outside the range finds nothing and is refused.
    const vase = turn.player.garden.vases[index - FurnitureId.VASE_BEGIN] ?? refuse();
    const row = turn.tables.list('GardenV2UnlockVase').find(({ Furniture }) => Furniture === index) ?? refuse();
    demand(!vase.isUnlock, Code.CLAIMED);
    demand(turn.player.level >= row.CostLevel, Code.NOT_OPEN);
    turn.take(row.cost[0]!, row.cost[1]!);
    givePiece(turn, index, 1);
    orderVase(turn, index);
    return { stickFlower: vaseRecord(turn, index) };
  }),

  '/gardenV2/getCourtOrderData': ask({}, (turn) => ({ courtOrderBaseInfo: courtRecord(turn) })),

  '/gardenV2/commitCourtOrder': act({ orderUniqueId: whole }, (turn, { orderUniqueId }) => {
    const { court } = turn.player.garden;
    const order = court.orders.find((entry) => entry.orderUniqueId === orderUniqueId) ?? refuse();
    demand(order.status === 0, Code.CLAIMED);
    const { Condition, Rewards, OrderQuality } = turn.row('GardenV2CourtOrderTask', order.orderId);
    for (const [item, nums] of Condition) turn.take(item, nums);
    grant(turn, Rewards);
    turn.note('flowerOrder');
    // The order stays in the list, and this status is what refuses a second delivery.
    order.status = 1;
    court.favour += FAVOUR_PER_QUALITY * OrderQuality;
    // The bag shows the favour as an item.
    turn.player.bag[ItemId.COURT_ORDER_FAVORABILITY] = court.favour;
    return { curFavorability: court.favour, order };
  }),

  '/gardenV2/drawFavorabilityReward': act({}, (turn) => {
    const { court } = turn.player.garden;
    const ladder = turn.row('GardenV2CourtOrderGift', court.level);
    // With favour 250, steps at 100, 200, 400 and 800, and stage 1 drawn, only B is due, and 2 is
    // added to the drawn list.
    const due = STAGES.filter(
      (stage, index) => ladder[`Exp${stage}`] <= court.favour && !court.drawn.includes(index + 1),
    );
    demand(due.length > 0, Code.NOTHING);
    for (const stage of due) grant(turn, ladder[`Exp${stage}Gift`]);
    court.drawn.push(...due.map((stage) => STAGES.indexOf(stage) + 1));
    return { rewardStageListOfDrawn: court.drawn };
  }),
};

/**
 * Replaces the stored end time with the time left, which stops at 0 for an order that has run out.
 */
function phoneOrders(turn: Turn) {
  return {
    dayRefreshCnt: turn.today.of('phoneRefresh'),
    itemAttr46PhoneOrderBonus: 0,
    orderInfoList: turn.player.garden.phoneOrders.map(({ endsAt, ...order }) => ({
      ...order,
      leftTime: Math.max(0, endsAt - turn.now),
    })),
  };
}

/** Gardening experience is earned up to a limit each day. */
function withinDay(turn: Turn, item: number, nums: number) {
  if (item !== ItemId.GARDEN_VALUE) return nums;
  const left = config(turn, 'GardenLevelLimit').ParamNum - turn.today.of('gardeningExp');
  // With a limit of 100 and 90 earned today, a reward of 30 pays 10. Once the limit is reached it
  // pays 0, never less.
  const paid = Math.max(0, Math.min(nums, left));
  turn.today.add(paid, 'gardeningExp');
  return paid;
}

/**
 * Turns an order id into its vase and the furniture id used as its key. Locked vases are skipped,
 * and an unknown order is refused.
 */
function vaseOf({ player }: Turn, orderUniqueId: number) {
  const index = player.garden.vases.findIndex((vase) => vase.isUnlock && vase.orderUniqueId === orderUniqueId);
  return { piece: FurnitureId.VASE_BEGIN + index, vase: player.garden.vases[index] ?? refuse() };
}

function vaseBonus(turn: Turn) {
  // One running card is enough, and both together still give 100, not 200.
  return DOUBLE_ORDER_CARDS.some((card) => isCardRunning(turn, card)) ? 100 : 0;
}
