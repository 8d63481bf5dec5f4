/*
 * Answers the garden requests: plots and lands, phone, vase and court orders, the growing room and
 * the old garden shop. Handlers check the request with `demand`, take the price, change
 * `turn.player` and reply with a record built from the changed state. They work on a copy of the
 * player that is dropped when something throws, so a refusal halfway through a list also undoes
 * the entries before it. Seeds move from `cultivable` through `growing` to `flowers`, and only
 * what is in `flowers` can be planted. Times are stored as the second at which something ends and
 * compared with `turn.now`.
 */
import { ItemId, ShopVipIds } from '@/game/common/vocabulary';
import { demandRoom, flowersOfLevel } from './flowers';
import { orderVase, phoneOrder, refillOrders } from './garden-orders';
import { courtRecord, gardenRecord, growingRecord, landRecord, vaseRecord } from './garden-record';
import { isCardRunning } from './offers';
import { allowance, Cost, costType, payAllowance, watchVideo } from './payment';
import { placePiece } from './pieces';
import type { Plot } from './player';
import { Code, demand, refuse } from './refusal';
import { grant } from './rewards';
import { act, ask, type Routes, unused } from './routes';
import { amount, fields, integer, listOf, oneOf, whole } from './shapes';
import { throughStat } from './stats';
import { config } from './tuning';
import type { Turn } from './turn';

/**
 * Seconds, like `turn.now`: a flower planted at 1000 blooms at 1600.
 */
const GROWING_TIME = 600;
/**
 * Used both for the room that a harvest demands and for what it gives, so the two cannot drift
 * apart.
 */
const FLOWERS_PER_PLOT = 2;
const GROWING_VIDEO_COOLDOWN = 300;
/**
 * Furniture id of the land at place 0. Place 2 is therefore piece 52, while requests call it land
 * 3.
 */
const FIRST_LAND = 50;
/**
 * Furniture id of the vase at place 0. Vases are counted by their piece in `sinceMidnight`, so
 * changing this would also detach the counts.
 */
const FIRST_VASE = 58;
/**
 * Favour for one court order is this times its quality: quality 3 brings 30.
 */
const FAVOUR_PER_QUALITY = 10;
/**
 * The letters build the column names `ExpA` and `ExpAGift`, and position plus one is what
 * `court.drawn` stores. Reordering them would change the meaning of saved players.
 */
const STAGES = ['A', 'B', 'C', 'D'] as const;
/** The cards that double what vase orders pay. */
const DOUBLE_ORDER_CARDS = [ShopVipIds.VIP_GARDEN_DOUBLE_ORDER_CARD, ShopVipIds.VIP_GARDEN_CARD];

const Stat = { MATERIAL_PRICE: 103, PHONE_REFRESH: 104, VASE_FLOWERS: 105, FLOWER_PRICE: 147 } as const;

/**
 * Both numbers count from 1; `plotOf` turns them into array places.
 */
const plotId = fields({ landId: whole, plotId: whole });
const plots = listOf(plotId, 24);

export const gardenRoutes: Routes = {
  '/gardenV2/getGardenInfo': ask({}, (turn) => ({ baseInfo: gardenRecord(turn) })),

  '/gardenV2/getLandData': ask({ landIds: listOf(whole, 6) }, (turn, { landIds }) => landInfos(turn, landIds)),

  '/gardenV2/plantFlower': act({ flowerId: whole, landPlotIdInfos: plots }, (turn, { flowerId, landPlotIdInfos }) => {
    demand(turn.player.garden.flowers.includes(flowerId), Code.NOT_OPEN);
    for (const id of landPlotIdInfos) {
      const plot = plotOf(turn, id);
      // Also refuses a plot listed twice, since the first round has already filled it.
      demand(plot.flowerId === 0);
      Object.assign(plot, { flowerId, bloomAt: turn.now + GROWING_TIME });
    }
    return changedLands(turn, landPlotIdInfos);
  }),

  '/gardenV2/reapFlower': act({ landPlotIdInfos: plots }, (turn, { landPlotIdInfos }) => {
    // Asked once for the whole harvest before anything is given: 6 plots need room for 12 flowers.
    demandRoom(turn, landPlotIdInfos.length * FLOWERS_PER_PLOT);
    for (const id of landPlotIdInfos) {
      const plot = plotOf(turn, id);
      // A flower is ripe in the very second of `bloomAt`. A plot listed twice fails here, because
      // its first harvest emptied it.
      demand(plot.flowerId > 0 && plot.bloomAt <= turn.now);
      // Has to come before the plot is cleared, as the row is found by `plot.flowerId`.
      turn.give(turn.row('GardenV2Flower', plot.flowerId).FlowerRipe, FLOWERS_PER_PLOT);
      Object.assign(plot, { flowerId: 0, bloomAt: 0 });
    }
    // Counts plots, not flowers.
    turn.note('harvest', landPlotIdInfos.length);
    return changedLands(turn, landPlotIdInfos);
  }),

  '/gardenV2/accelerateFlowerGrow': act(
    { itemId: oneOf(ItemId.GROWING_UP), accelerateList: listOf(fields({ landPlotIdInfo: plotId }), 24) },
    (turn, { itemId, accelerateList }) => {
      for (const { landPlotIdInfo } of accelerateList) {
        const plot = plotOf(turn, landPlotIdInfo);
        // After its first round a plot blooms now, so a repeated entry is refused and cannot use
        // up a second item.
        demand(plot.flowerId > 0 && plot.bloomAt > turn.now);
        turn.take(itemId, 1);
        plot.bloomAt = turn.now;
      }
      return changedLands(
        turn,
        accelerateList.map(({ landPlotIdInfo }) => landPlotIdInfo),
      );
    },
  ),

  '/gardenV2/unlockLand': act({ buyLandIndex: whole }, (turn, { buyLandIndex }) => {
    const { garden, level } = turn.player;
    // A stored index of 0 counts as 1, and the request may name either. Buying then stores 2, so
    // the same request sent again is refused instead of paying for another land.
    const index = Math.max(1, garden.landIndex);
    demand(buyLandIndex === garden.landIndex || buyLandIndex === index);
    // The first closed land whose level the player has reached. A land without a row in the table
    // needs an infinite level and so stays closed.
    const isNext = (land: { isOpen: boolean }, place: number) =>
      !land.isOpen &&
      level >= (turn.tables.get('GardenV2UnlockLand', place + 1)?.CostLevel ?? Number.POSITIVE_INFINITY);
    const place = garden.lands.findIndex(isNext);
    demand(place >= 0, Code.NOT_OPEN);
    // The price follows the number of the purchase, not the land that opens.
    const [item, nums] = turn.row('GardenV2LandOpen', index).cost;
    turn.take(item!, nums!);
    placePiece(turn, FIRST_LAND + place, 1);
    garden.landIndex = index + 1;
    return { buyLandIndex: garden.landIndex, landInfo: landRecord(turn, place + 1) };
  }),

  '/gardenV2/getPhoneOrderList': ask({}, phoneOrders),

  '/gardenV2/submitPhoneOrder': act({ orderUniqueId: whole }, (turn, { orderUniqueId }) => {
    const { garden } = turn.player;
    const place = garden.phoneOrders.findIndex((order) => order.orderUniqueId === orderUniqueId);
    // An unknown id gives place -1, which holds no order and is refused here. Otherwise the
    // `splice` below would remove the last order.
    const { cfgId } = garden.phoneOrders[place] ?? refuse();
    const { Condition, Rewards } = turn.row('GardenV2PhoneFlowerTask', cfgId);
    for (const [item, nums] of Condition) turn.take(item, nums);
    for (const [item, nums] of Rewards) turn.give(item, withinDay(turn, item, nums));
    // Puts a new order in the place of the filled one. The new one is drawn while the old one is
    // still listed, and if none comes, the list gets shorter by one.
    garden.phoneOrders.splice(place, 1, ...[phoneOrder(turn)].flatMap((order) => order ?? []));
    turn.note('flowerOrder');
    return phoneOrders(turn);
  }),

  '/gardenV2/refreshPhoneOrderV2': act({ costType }, (turn, { costType }) => {
    const rule = allowance(turn, 'DailyPhoneTask');
    // The stat changes the gem price before it is paid, and a fraction is rounded up.
    const gems = Math.ceil(throughStat(turn, Stat.PHONE_REFRESH, rule.gems));
    // Gets the number of refreshes before this one; the count goes up only after payment.
    payAllowance(turn, { ...rule, gems }, turn.today.of('phoneRefresh'), costType);
    turn.today.add(1, 'phoneRefresh');
    turn.player.garden.phoneOrders = [];
    refillOrders(turn);
    return phoneOrders(turn);
  }),

  '/gardenV2/horticultureUpgrade': act({}, (turn) => {
    const { garden, level } = turn.player;
    // The price and the player level needed stand in the row of the present level; the next row
    // supplies the gifts and shows whether there is a next level at all.
    const { GradenGrade, UnlockLv } = turn.row('GardenV2LevelWeight', garden.level);
    const next = turn.tables.get('GardenV2LevelWeight', garden.level + 1) ?? refuse(Code.TOP_LEVEL);
    demand(level >= UnlockLv, Code.NOT_OPEN);
    turn.take(ItemId.GARDEN_VALUE, GradenGrade);
    garden.level++;
    grant(turn, next.GetItems_1);
    // A seed in the growing room is still in `cultivable` until it is collected, so it counts as
    // known and is not offered twice.
    const known = [...garden.flowers, ...garden.cultivable];
    garden.cultivable.push(...flowersOfLevel(turn, garden.level).filter((flower) => !known.includes(flower)));
    return { horticultureLevel: garden.level };
  }),

  '/gardenV2/upgradeGardenHouse': act({}, (turn) => {
    const { garden } = turn.player;
    // Only asks whether a next level exists. The price comes from the row of the present level.
    demand(turn.tables.get('GardenV2FlowerWHLevel', garden.houseLevel + 1), Code.TOP_LEVEL);
    const [, item, nums] = turn.row('GardenV2FlowerWHLevel', garden.houseLevel).UpCost;
    turn.take(item!, nums!);
    garden.houseLevel++;
    return { gardenHouseLevel: garden.houseLevel };
  }),

  '/gardenV2/sellFlower': act(
    { sellFlowers: listOf(fields({ flowerId: whole, sellNum: amount })) },
    (turn, { sellFlowers }) => {
      for (const { flowerId, sellNum } of sellFlowers) {
        // Here `flowerId` is the item of the ripe flower, not the ID of the row as in planting.
        const flower = turn.tables.list('GardenV2Flower').find(({ FlowerRipe }) => FlowerRipe === flowerId);
        const { FlowerSale } = flower ?? refuse();
        turn.take(flowerId, sellNum);
        // Rounds up the price of one flower before multiplying: at 10.5 coins, 4 flowers bring 44,
        // not 42.
        turn.give(ItemId.COIN, Math.ceil(throughStat(turn, Stat.FLOWER_PRICE, FlowerSale)) * sellNum);
      }
      return {};
    },
  ),

  '/bag/exchangeMaterial': act({ itemId: whole, itemNum: amount }, (turn, { itemId, itemNum }) => {
    const { Cost } = turn.row('PropComplete', itemId);
    turn.take(itemId, itemNum);
    // Rounds down once, after multiplying: at 0.5 gems, 3 pieces bring 1. Material without a price
    // brings 0.
    turn.give(ItemId.GEM, Math.floor(throughStat(turn, Stat.MATERIAL_PRICE, Cost[1] ?? 0) * itemNum));
    return {};
  }),

  '/gardenV2/getStickFlowerData': ask({}, (turn) => ({
    stickFlowers: gardenRecord(turn).stickFlowers,
    itemAttr47StickFlowerOrderBonus: vaseBonus(turn),
  })),

  '/gardenV2/stickFlower': act({ ordorderUniqueId: whole }, (turn, { ordorderUniqueId }) => {
    const { piece, vase } = vaseOf(turn, ordorderUniqueId);
    demand(vase.status === 0);
    // The count goes up when the reward is fetched, not here. As a vase holds one order at a time,
    // no second one can slip past the limit in between.
    demand(turn.sinceMidnight.of('vase', piece) < vaseRecord(turn, piece).dayMaxCnt, Code.DAY_LIMIT);
    for (const [item, nums] of turn.row('GardenV2FlowerTask', vase.cfgId).Condition) {
      // Rounded up for each kind of flower: a need lowered to 2.7 still takes 3.
      turn.take(item, Math.ceil(throughStat(turn, Stat.VASE_FLOWERS, nums)));
    }
    // From 0, open, to 2, filled and waiting for its reward. Filling and refreshing demand 0,
    // fetching demands 2.
    vase.status = 2;
    return { stickFlower: vaseRecord(turn, piece) };
  }),

  '/gardenV2/stickFlowerRewards': act({ ordorderUniqueId: whole }, (turn, { ordorderUniqueId }) => {
    const { piece, vase } = vaseOf(turn, ordorderUniqueId);
    demand(vase.status === 2, Code.NOTHING);
    const { Rewards, BonusUnlock } = turn.row('GardenV2FlowerTask', vase.cfgId);
    // The bonus is that of the moment of fetching, not of filling. With a card running, 15 become
    // 30; the extra gift below is not doubled.
    for (const [item, nums] of Rewards) turn.give(item, Math.floor(nums * (1 + vaseBonus(turn) / 100)));
    if (BonusUnlock.length) turn.give(BonusUnlock[1]!, BonusUnlock[2]!);
    turn.sinceMidnight.add(1, 'vase', piece);
    turn.note('flowerOrder');
    // Replaces the order just paid, so the reward cannot be fetched again.
    orderVase(turn, piece);
    return { stickFlower: vaseRecord(turn, piece) };
  }),

  '/gardenV2/refreshStickFlowerOrder': act(
    { ordorderUniqueId: whole, costType },
    (turn, { ordorderUniqueId, costType }) => {
      const { piece, vase } = vaseOf(turn, ordorderUniqueId);
      // A filled order cannot be exchanged, or the flowers already spent on it would be lost.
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
    // `index` is the furniture id: 58 is the first vase, and an id outside the row finds nothing
    // and is refused.
    const vase = turn.player.garden.vases[index - FIRST_VASE] ?? refuse();
    const row = turn.tables.list('GardenV2UnlockVase').find(({ Furniture }) => Furniture === index) ?? refuse();
    demand(!vase.isUnlock, Code.CLAIMED);
    demand(turn.player.level >= row.CostLevel, Code.NOT_OPEN);
    turn.take(row.cost[0]!, row.cost[1]!);
    placePiece(turn, index, 1);
    orderVase(turn, index);
    return { stickFlower: vaseRecord(turn, index) };
  }),

  '/gardenV2/getCultivationRoomInfo': ask({ tag: integer }, (turn, { tag }) => ({
    tag,
    cultivationRoomInfo: growingRecord(turn),
  })),

  '/gardenV2/cultivateFlowerSeed': act({ flowerSeedId: whole }, (turn, { flowerSeedId }) => {
    const { garden } = turn.player;
    // One seed grows at a time. It stays in `cultivable` meanwhile and leaves it on collection.
    demand(garden.growing.flowerId === 0 && garden.cultivable.includes(flowerSeedId));
    const { NeedItem, PrepareTime } = turn.row('GardenV2Flower', flowerSeedId);
    for (const [item, nums] of NeedItem) turn.take(item, nums);
    garden.growing = { flowerId: flowerSeedId, readyAt: turn.now + PrepareTime, videoAt: 0 };
    return { cultivationRoomInfo: growingRecord(turn) };
  }),

  '/gardenV2/speedUpCultivateFlower': act({ costType }, (turn, { costType }) => {
    const { growing } = turn.player.garden;
    const { remainCultivateTime, adCultivateCooldown } = growingRecord(turn);
    demand(growing.flowerId > 0 && remainCultivateTime > 0);
    const [byVideo, byGem] = config(turn, 'GrowingSpeedup').ParamNumArrs;
    if (costType === Cost.GEMS) {
      // Each started stretch costs a gem: 150 seconds left at 60 a gem cost 3.
      turn.take(ItemId.GEM, Math.ceil(remainCultivateTime / (byGem?.[1] ?? 60)));
      growing.readyAt = turn.now;
    } else {
      demand(adCultivateCooldown === 0, Code.NOT_OPEN);
      watchVideo(turn, costType);
      // May move `readyAt` into the past, which collecting accepts as ready.
      growing.readyAt -= byVideo?.[1] ?? 0;
      // The second from which the next video counts, not the one in which this was watched.
      growing.videoAt = turn.now + GROWING_VIDEO_COOLDOWN;
    }
    return { cultivationRoomInfo: growingRecord(turn) };
  }),

  '/gardenV2/collectFlowerSeed': act({}, (turn) => {
    const { garden } = turn.player;
    const { flowerId, readyAt } = garden.growing;
    // Also refuses an empty room, whose `readyAt` of 0 alone would pass as ready.
    demand(flowerId > 0 && readyAt <= turn.now, Code.NOTHING);
    garden.flowers.push(flowerId);
    garden.cultivable = garden.cultivable.filter((id) => id !== flowerId);
    garden.growing = { flowerId: 0, readyAt: 0, videoAt: 0 };
    return { cultivationRoomInfo: growingRecord(turn) };
  }),

  '/gardenV2/getCourtOrderData': ask({}, (turn) => ({ courtOrderBaseInfo: courtRecord(turn) })),

  '/gardenV2/commitCourtOrder': act({ orderUniqueId: whole }, (turn, { orderUniqueId }) => {
    const { court } = turn.player.garden;
    const order = court.orders.find((entry) => entry.orderUniqueId === orderUniqueId) ?? refuse();
    demand(order.status === 0, Code.CLAIMED);
    const { Condition, Rewards, OrderQuality } = turn.row('GardenV2CourtOrderTask', order.orderId);
    for (const [item, nums] of Condition) turn.take(item, nums);
    grant(turn, Rewards);
    // The order stays in the list, so handing it in again is answered with `CLAIMED`.
    order.status = 1;
    const { ExpMax } = turn.row('GardenV2CourtOrderGift', court.level);
    // Favour above the level's maximum is lost: 95 plus 20 with a maximum of 100 gives 100.
    court.favour = Math.min(ExpMax, court.favour + FAVOUR_PER_QUALITY * OrderQuality);
    return { curFavorability: court.favour, order };
  }),

  '/gardenV2/drawFavorabilityReward': act({}, (turn) => {
    const { court } = turn.player.garden;
    const ladder = turn.row('GardenV2CourtOrderGift', court.level);
    // All stages reached but not yet drawn are paid at once. With favour 50, `ExpA` 20 and `ExpB`
    // 50, both A and B are due.
    const due = STAGES.filter(
      (stage, index) => ladder[`Exp${stage}`] <= court.favour && !court.drawn.includes(index + 1),
    );
    demand(due.length > 0, Code.NOTHING);
    for (const stage of due) grant(turn, ladder[`Exp${stage}Gift`]);
    court.drawn.push(...due.map((stage) => STAGES.indexOf(stage) + 1));
    return { rewardStageListOfDrawn: court.drawn };
  }),

  '/garden/unlockGarden': act({}, (turn) => {
    const needed = config(turn, 'FlowerUnlock').ParamNumArr[1] ?? 0;
    // Stops at the number needed: if that is 3, the requests give 1, 2, 3 and 3 again, with status
    // 2 from the third on.
    const watchAdCnt = Math.min(needed, turn.ever.of('gardenVideo') + 1);
    turn.ever.set(watchAdCnt, 'gardenVideo');
    return { status: watchAdCnt >= needed ? 2 : 1, watchAdCnt, leftTime: 0 };
  }),

  '/garden/newGetShopInfo': ask({}, (turn) => ({
    dayWatchAdGetCnt: 0,
    shopList: turn.tables.list('FlowerShop').map(({ ID }) => ({ id: ID, DayPayCnt: turn.today.of('flowerShop', ID) })),
  })),

  '/garden/newBuyGoods': act({ id: whole }, (turn, { id }) => {
    const { Price, Rewards } = turn.row('FlowerShop', id);
    turn.take(ItemId.GARDEN_CURRENCY, Price);
    // Gives the first reward of the row; a row without one is refused, which also undoes the
    // payment.
    turn.give(...(Rewards[0] ?? refuse()));
    return { shopList: [{ id, DayPayCnt: turn.today.add(1, 'flowerShop', id) }] };
  }),

  '/garden/getUnlockInfo': unused,
  '/garden/enter': unused,
  '/garden/getBigGift': unused,
  '/garden/getWishPool': unused,
  '/garden/getWishReward': unused,
};

/**
 * Finds an open plot by numbers from 1, so 0 or a number too high finds nothing and is refused. It
 * returns the player's own plot, and what callers write to it is kept with the turn.
 */
function plotOf({ player }: Turn, { landId, plotId }: { landId: number; plotId: number }): Plot {
  const land = player.garden.lands[landId - 1];
  demand(land?.isOpen, Code.NOT_OPEN);
  return land.plots[plotId - 1] ?? refuse();
}

/**
 * Closed lands may be asked for, unknown ones are refused. Repeats are dropped in order of first
 * mention: 2, 2, 1 gives lands 2 and 1.
 */
function landInfos(turn: Turn, landIds: number[]) {
  demand(landIds.every((id) => turn.player.garden.lands[id - 1]));
  return { landInfos: [...new Set(landIds)].map((id) => landRecord(turn, id)) };
}

/**
 * Several changed plots of one land lead to a single record of it.
 */
function changedLands(turn: Turn, changed: { landId: number }[]) {
  return landInfos(
    turn,
    changed.map(({ landId }) => landId),
  );
}

/**
 * Replaces the stored end of each order by the seconds left, which stop at 0 once the end has
 * passed.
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
  // With a limit of 100 and 80 earned, a reward of 50 pays 20 and the next pays 0. What is paid is
  // counted at once, so call this once for each reward actually given.
  const left = config(turn, 'GardenLevelLimit').ParamNum - turn.today.of('gardeningExp');
  const paid = Math.max(0, Math.min(nums, left));
  turn.today.add(paid, 'gardeningExp');
  return paid;
}

/**
 * Locked vases are passed over even if their order id matches. When none is found, the refusal
 * comes before the meaningless `piece` can be returned.
 */
function vaseOf({ player }: Turn, orderUniqueId: number) {
  const index = player.garden.vases.findIndex((vase) => vase.isUnlock && vase.orderUniqueId === orderUniqueId);
  return { piece: FIRST_VASE + index, vase: player.garden.vases[index] ?? refuse() };
}

/**
 * In percent. Two running cards bring no more than one.
 */
function vaseBonus(turn: Turn) {
  return DOUBLE_ORDER_CARDS.some((card) => isCardRunning(turn, card)) ? 100 : 0;
}
