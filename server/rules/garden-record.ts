/*
 * Turns the garden kept for a player into the records that the client reads. Moments such as
 * bloomAt and readyAt become the seconds left from now, never below zero, and lands and plots,
 * kept by position from 0, get numbers from 1. The builders assign nothing to the garden, so a
 * route can call them after its changes to answer with the new state.
 */
import type { Court, Garden, GrowingRoomRecord, Land, VaseRecord } from '@/game/common/records';
import { FurnitureId } from '@/game/common/vocabulary';
import type { OwnLand, OwnVase } from '../player';
import type { Turn } from '../turn';
import { config } from './tuning';

/**
 * Reaping gives this number too, so what a plot announces is what it brings.
 */
export const FLOWERS_PER_PLOT = 2;
const VASE_ORDERS_A_DAY = 10;

/** The garden as the client reads it, with waiting times in seconds. */
export function gardenRecord(turn: Turn): Garden {
  const { garden } = turn.player;
  return {
    buyLandIndex: garden.landIndex,
    landInfos: garden.lands.map((_, index) => landRecord(turn, index + 1)),
    flowerIds: garden.flowers,
    flowerIdsOfCultivable: garden.cultivable.filter((id) => id !== grownFlower(turn)),
    cultivationRoomInfo: growingRecord(turn),
    courtOrderBaseInfo: courtRecord(turn),
    stickFlowers: garden.vases.map((_, index) => vaseRecord(turn, FurnitureId.VASE_BEGIN + index)),
    gardenHouseLevel: garden.houseLevel,
    horticultureLevel: garden.level,
    horticultureExpCountToday: turn.today.of('gardeningExp'),
  };
}

export function landRecord({ player, now }: Turn, landId: number): Land {
  // Land 1 is index 0 and the piece FARMLAND_BEGIN; callers have to pass a number that exists.
  const { level, isOpen, plots }: OwnLand = player.garden.lands[landId - 1]!;
  return {
    id: landId,
    furnitureId: FurnitureId.FARMLAND_BEGIN + landId - 1,
    level,
    status: isOpen ? 1 : 0,
    plots: plots.map(({ flowerId, bloomAt }, index) => ({
      id: index + 1,
      flowerId,
      leftTime: flowerId ? Math.max(0, bloomAt - now) : 0,
      outputQuantity: flowerId ? FLOWERS_PER_PLOT : 0,
    })),
  };
}

export function vaseRecord(turn: Turn, piece: number): VaseRecord {
  // A vase is addressed by the number of its piece, and the day's counts are kept under that
  // number, not under the index.
  const vase: OwnVase = turn.player.garden.vases[piece - FurnitureId.VASE_BEGIN]!;
  return {
    index: piece,
    ...vase,
    leftTime: 0,
    dayMaxCnt: VASE_ORDERS_A_DAY,
    dayFinishCnt: turn.sinceMidnight.of('vase', piece),
    dayRefreshCnt: turn.sinceMidnight.of('vaseRefresh', piece),
    dayMaxFreeRefreshCnt: config(turn, 'StickFlowerRefreshTimes').ParamNumArr[0] ?? 0,
  };
}

export function growingRecord({ player, now }: Turn): GrowingRoomRecord {
  const { flowerId, readyAt, videoAt } = player.garden.growing;
  return {
    flowerSeedId: flowerId,
    remainCultivateTime: Math.max(0, readyAt - now),
    adCultivateCooldown: Math.max(0, videoAt - now),
  };
}

/** The flower that has grown and waits to be collected: nothing to grow any more. */
function grownFlower({ player, now }: Turn) {
  const { flowerId, readyAt } = player.garden.growing;
  // With readyAt at 1000 this gives 0 at 999 and the flower at 1000, the moment
  // remainCultivateTime reaches 0. From then on gardenRecord leaves the flower out of what can be
  // grown.
  return readyAt <= now ? flowerId : 0;
}

export function courtRecord({ player }: Turn): Court {
  // The arrays are the player's own, not copies: changing the record would change the court.
  const { favour, level, drawn, orders } = player.garden.court;
  return { curFavorability: favour, favorabilityRewardLevel: level, rewardStageListOfDrawn: drawn, orderList: orders };
}
