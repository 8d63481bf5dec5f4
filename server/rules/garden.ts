/*
 * Runs planting and reaping, the opening of lands, the levels of the garden and its warehouse, and
 * the trade in flowers and materials. A plot goes from empty to growing to ripe and back, told by
 * flowerId and bloomAt alone, without a timer: ripeness is a comparison with the present moment.
 * Requests number lands and plots from 1, and plotOf turns that into positions. Routes that change
 * plots answer through changedLands, with whole lands read after the change.
 */
import { CostType } from '@/game/common/cost-type';
import { FurnitureId, ItemId } from '@/game/common/vocabulary';
import { StatType } from '@/models/skills/stat-type';
import type { Plot } from '../player';
import { Code, demand, refuse } from '../refusal';
import { act, ask, type Routes, unused } from '../routes';
import { amount, fields, listOf, oneOf, optional, whole } from '../shapes';
import type { Turn } from '../turn';
import { demandRoom, findSeeds } from './flowers';
import { gardenOpening, isGardenOpened } from './functions';
import { FLOWERS_PER_PLOT, gardenRecord, landRecord } from './garden-record';
import { costType, watchVideo } from './payment';
import { givePiece } from './pieces';
import { grant } from './rewards';
import { throughStat } from './stats';

/**
 * Seconds, like turn.now: a flower planted at 1000 can be reaped from 1600 on.
 */
const GROWING_TIME = 600;

const plotId = fields({ landId: whole, plotId: whole });
const plots = listOf(plotId, 24);

/** Lands and what grows on them, the levels of the garden, and its market. */
export const gardenRoutes: Routes = {
  '/gardenV2/getGardenInfo': ask({}, (turn) => ({ baseInfo: gardenRecord(turn) })),

  '/gardenV2/getLandData': ask({ landIds: listOf(whole, 6) }, (turn, { landIds }) => landInfos(turn, landIds)),

  '/gardenV2/plantFlower': act({ flowerId: whole, landPlotIdInfos: plots }, (turn, { flowerId, landPlotIdInfos }) => {
    demand(turn.player.garden.flowers.includes(flowerId), Code.NOT_OPEN);
    for (const id of landPlotIdInfos) {
      const plot = plotOf(turn, id);
      // A plot named twice is refused here the second time, since the first has filled it.
      demand(plot.flowerId === 0);
      Object.assign(plot, { flowerId, bloomAt: turn.now + GROWING_TIME });
    }
    return changedLands(turn, landPlotIdInfos);
  }),

  '/gardenV2/reapFlower': act({ landPlotIdInfos: plots }, (turn, { landPlotIdInfos }) => {
    // Room is asked for the whole harvest before anything is picked: 3 plots need room for 6
    // flowers.
    demandRoom(turn, landPlotIdInfos.length * FLOWERS_PER_PLOT);
    for (const id of landPlotIdInfos) {
      const plot = plotOf(turn, id);
      demand(plot.flowerId > 0 && plot.bloomAt <= turn.now);
      // What is planted and what is reaped have different ids: the plot holds the flower's row,
      // the bag gets its FlowerRipe item.
      turn.give(turn.row('GardenV2Flower', plot.flowerId).FlowerRipe, FLOWERS_PER_PLOT);
      // Emptying the plot within the loop keeps a plot that is listed twice from being reaped
      // twice.
      Object.assign(plot, { flowerId: 0, bloomAt: 0 });
    }
    turn.note('harvest', landPlotIdInfos.length);
    return changedLands(turn, landPlotIdInfos);
  }),

  '/gardenV2/accelerateFlowerGrow': act(
    { itemId: oneOf(ItemId.GROWING_UP), accelerateList: listOf(fields({ landPlotIdInfo: plotId }), 24) },
    (turn, { itemId, accelerateList }) => {
      for (const { landPlotIdInfo } of accelerateList) {
        const plot = plotOf(turn, landPlotIdInfo);
        demand(plot.flowerId > 0 && plot.bloomAt > turn.now);
        turn.take(itemId, 1);
        // Ripe at once, because reaping accepts bloomAt equal to now. For the same reason a second
        // mention of the plot is refused before it costs another item.
        plot.bloomAt = turn.now;
      }
      return changedLands(
        turn,
        accelerateList.map(({ landPlotIdInfo }) => landPlotIdInfo),
      );
    },
  ),

  '/gardenV2/unlockLand': act({ buyLandIndex: whole }, (turn, { buyLandIndex }) => {
    const { garden } = turn.player;
    // A landIndex of 0 counts as 1: the client may then send 0 or 1, pays by row 1, and the index
    // goes on to 2.
    const index = Math.max(1, garden.landIndex);
    demand(buyLandIndex === garden.landIndex || buyLandIndex === index);
    // The index sets the price, while the land itself is chosen here; the client has no say in
    // which one it gets.
    const place = landSoldEarly(turn);
    demand(place >= 0, Code.NOT_OPEN);
    const [item, nums] = turn.row('GardenV2LandOpen', index).cost;
    turn.take(item!, nums!);
    givePiece(turn, FurnitureId.FARMLAND_BEGIN + place, 1);
    garden.landIndex = index + 1;
    // The place counts from 0, the record from 1.
    return { buyLandIndex: garden.landIndex, landInfo: landRecord(turn, place + 1) };
  }),

  '/gardenV2/horticultureUpgrade': act({}, (turn) => {
    const { garden, level } = turn.player;
    // The row of the present level holds the price and the rank needed to leave it; the reward
    // comes from the row of the level reached.
    const { GradenGrade, UnlockLv } = turn.row('GardenV2LevelWeight', garden.level);
    const next = turn.tables.get('GardenV2LevelWeight', garden.level + 1) ?? refuse(Code.TOP_LEVEL);
    demand(level >= UnlockLv, Code.NOT_OPEN);
    turn.take(ItemId.GARDEN_VALUE, GradenGrade);
    garden.level++;
    grant(turn, next.GetItems_1);
    // Has to follow the raised level, because findSeeds looks through the levels from 2 up to the
    // present one.
    findSeeds(turn);
    return { horticultureLevel: garden.level };
  }),

  '/gardenV2/upgradeGardenHouse': act({}, (turn) => {
    const { garden } = turn.player;
    demand(turn.tables.get('GardenV2FlowerWHLevel', garden.houseLevel + 1), Code.TOP_LEVEL);
    // The first entry of UpCost is skipped; item and amount are the second and third.
    const [, item, nums] = turn.row('GardenV2FlowerWHLevel', garden.houseLevel).UpCost;
    turn.take(item!, nums!);
    garden.houseLevel++;
    return { gardenHouseLevel: garden.houseLevel };
  }),

  '/gardenV2/sellFlower': act(
    { sellFlowers: listOf(fields({ flowerId: whole, sellNum: amount })) },
    (turn, { sellFlowers }) => {
      for (const { flowerId, sellNum } of sellFlowers) {
        // The client names the ripe item, not the flower's own ID, so the row is found by
        // FlowerRipe.
        const flower = turn.tables.list('GardenV2Flower').find(({ FlowerRipe }) => FlowerRipe === flowerId);
        const { FlowerSale } = flower ?? refuse();
        turn.take(flowerId, sellNum);
        // Rounded up for one flower before multiplying: at 10.2 coins, 3 flowers bring 33, not 31.
        turn.give(ItemId.COIN, Math.ceil(throughStat(turn, StatType.FlowerSalePrice, FlowerSale)) * sellNum);
      }
      return {};
    },
  ),

  '/bag/exchangeMaterial': act({ itemId: whole, itemNum: amount }, (turn, { itemId, itemNum }) => {
    const [, price = 0] = turn.row('PropComplete', itemId).Cost;
    // Here the total is rounded, and down: at 1.5 gems, 3 pieces cost 4.
    turn.take(ItemId.GEM, Math.floor(throughStat(turn, StatType.FlowerGrowthPrice, price) * itemNum));
    turn.give(itemId, itemNum);
    return {};
  }),

  '/garden/unlockGarden': act({ costType: optional(costType, CostType.VIDEO) }, (turn, { costType }) => {
    // Once enough videos are counted, a further request gets the present state and neither asks
    // for a video nor raises the count.
    if (isGardenOpened(turn)) return gardenOpening(turn);
    watchVideo(turn, costType);
    turn.ever.add(1, 'gardenVideo');
    return gardenOpening(turn);
  }),

  '/garden/newGetShopInfo': ask({}, (turn) => ({
    dayWatchAdGetCnt: 0,
    shopList: turn.tables.list('FlowerShop').map(({ ID }) => ({ id: ID, DayPayCnt: turn.today.of('flowerShop', ID) })),
  })),

  '/garden/newBuyGoods': act({ id: whole }, (turn, { id }) => {
    const { Price, Rewards } = turn.row('FlowerShop', id);
    turn.take(ItemId.GARDEN_CURRENCY, Price);
    // Of the goods' rewards the first is handed over; a row without one is refused.
    turn.give(...(Rewards[0] ?? refuse()));
    return { shopList: [{ id, DayPayCnt: turn.today.add(1, 'flowerShop', id) }] };
  }),

  '/garden/getUnlockInfo': ask({}, gardenOpening),

  '/garden/enter': unused,

  '/garden/getBigGift': unused,

  '/garden/getWishPool': unused,

  '/garden/getWishReward': unused,
};

/** Rather one whose building cannot be bought yet: that is what the sign on a land offers. */
function landSoldEarly({ player: { garden, level }, tables }: Turn): number {
  // A land without a row needs an infinite level and so is not offered.
  const needed = (land: number) => tables.get('GardenV2UnlockLand', land + 1)?.CostLevel ?? Number.POSITIVE_INFINITY;
  const offered = [...garden.lands.keys()].filter((land) => !garden.lands[land]!.isOpen && level >= needed(land));
  const isAhead = (land: number) => level < tables.get('Furniture', FurnitureId.FARMLAND_BEGIN + land)!.Unlockcondition;
  // At level 10, with closed lands 0 and 1 both on offer and buildings that need levels 8 and 15,
  // land 1 comes first and land 0 after it. The -1 for no offer is what unlockLand refuses; 0 is a
  // real place, hence ?? and not ||.
  return offered.find(isAhead) ?? offered[0] ?? -1;
}

function plotOf({ player }: Turn, { landId, plotId }: { landId: number; plotId: number }): Plot {
  const land = player.garden.lands[landId - 1];
  // A land that does not exist is refused just like a closed one.
  demand(land?.isOpen, Code.NOT_OPEN);
  return land.plots[plotId - 1] ?? refuse();
}

function landInfos(turn: Turn, landIds: number[]) {
  // Checked before the records are built, as landRecord relies on the land being there.
  demand(landIds.every((id) => turn.player.garden.lands[id - 1]));
  // Several plots of one land name it repeatedly; the set answers with that land once.
  return { landInfos: [...new Set(landIds)].map((id) => landRecord(turn, id)) };
}

function changedLands(turn: Turn, changed: { landId: number }[]) {
  return landInfos(
    turn,
    changed.map(({ landId }) => landId),
  );
}
