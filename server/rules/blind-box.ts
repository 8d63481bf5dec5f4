/*
 * Runs a capsule machine that deals a shuffled pool and opens its capsules without putting them
 * back. The pool stays on the player between requests, with status 0 for closed and 1 for opened,
 * and the pool request deals a new one on a refresh or once nothing is closed. A draw settles its
 * payment first, then marks and grants each prize, and last adds to the running count of draws
 * that earns lucky coins.
 */
import { AdConfigId, ItemId } from '@/game/common/vocabulary';
import { nextDayStart } from '../calendar';
import { refuse } from '../refusal';
import { act, type Routes, unused } from '../routes';
import { flag, oneOf } from '../shapes';
import type { Turn } from '../turn';
import { costType, watchVideo } from './payment';
import { grantGoods } from './rewards';
import { config } from './tuning';

/** What a new pool holds: capsules of each quality. There is always a golden one to hope for. */
export const CAPSULES = [
  { quality: 3, count: 1 },
  { quality: 2, count: 3 },
  { quality: 1, count: 16 },
];
const DRAWS_PER_COIN = 10;

export const blindBoxRoutes: Routes = {
  '/luckyGame/lotteryPools': act({ refresh: flag, costType }, (turn, { refresh, costType }) => {
    const { blindBox } = turn.player;
    if (refresh) watchVideo(turn, costType, AdConfigId.LUCK_GAME_RESET_ADS);
    // Pools that earlier versions dealt have gaps.
    blindBox.pool = blindBox.pool.filter(Boolean);
    // An empty pool also passes `every`, so a player without capsules gets a pool here too.
    if (refresh || blindBox.pool.every(({ status }) => status === 1)) blindBox.pool = newPool(turn);
    return { lotteryPools: blindBox.pool, ...counters(turn) };
  }),

  '/luckyGame/lottery': act({ lotteryCount: oneOf(1, 2, 3, 4, 5) }, (turn, { lotteryCount }) => {
    const { blindBox } = turn.player;
    // The free draw covers a single draw only. A request for two or more pays for each of them and
    // leaves the free one unused.
    if (lotteryCount === 1 && !turn.today.of('freeDraw')) turn.today.set(1, 'freeDraw');
    else payCoins(turn, lotteryCount);

    const rewards = Array.from({ length: lotteryCount }, () => {
      // Filtered anew for each draw, so that a capsule opened a moment ago in the same request
      // cannot come up again.
      const left = blindBox.pool.filter(({ status }) => status === 0);
      const prize = turn.pick(left) ?? refuse();
      prize.status = 1;
      grantGoods(turn, 0, [turn.row('GameConsole', prize.id).Rewards]);
      return { index: blindBox.pool.indexOf(prize), status: 1, id: prize.id };
    });
    const before = blindBox.draws;
    blindBox.draws += lotteryCount;
    // Counts the multiples of ten passed: from 8 draws to 13 gives 1 - 0 = 1 coin, from 11 to 14
    // gives none.
    const incLuckyCoin = Math.floor(blindBox.draws / DRAWS_PER_COIN) - Math.floor(before / DRAWS_PER_COIN);
    turn.give(ItemId.LUCKY_COIN, incLuckyCoin);
    turn.note('blindBox', lotteryCount);
    return { ...counters(turn), rewards, incLuckyCoin };
  }),

  '/luckyCat/getInfo': unused,
  '/luckyCat/getReward': unused,
};

function counters(turn: Turn) {
  return {
    freeLotteryTimers: turn.today.of('freeDraw') ? nextDayStart(turn.now) - turn.now : 0,
    totalTimesForGetNextLuckyCoin: DRAWS_PER_COIN,
    timesForGetNextLuckyCoin: turn.player.blindBox.draws % DRAWS_PER_COIN,
    luckyCoin: turn.held(ItemId.LUCKY_COIN),
  };
}

/** Each draw costs a lucky coin; gems stand in for missing ones. */
function payCoins(turn: Turn, count: number) {
  // With 3 draws and 1 coin held, 1 coin goes and 2 draws are paid in gems, rounded up.
  const coins = Math.min(count, turn.held(ItemId.LUCKY_COIN));
  turn.take(ItemId.LUCKY_COIN, coins);
  turn.take(ItemId.GEM, Math.ceil((count - coins) * config(turn, 'Coin_Diamond_Conversion').ParamNum));
}

function newPool(turn: Turn) {
  const open = turn.tables.list('GameConsole').filter(({ ItemUnlockLv }) => ItemUnlockLv <= turn.player.level);
  const pool = CAPSULES.flatMap(({ quality, count }) => {
    const prizes = open.filter(({ Quality }) => Quality === quality);
    return Array.from({ length: count }, () => turn.draw(prizes, ({ Weight }) => Weight) ?? refuse());
  });
  // Shuffles by moving random capsules out of `pool`. Unshuffled, the prize of quality 3 would lie
  // first in each pool.
  return Array.from({ length: pool.length }, () => {
    const [prize] = pool.splice(turn.between(0, pool.length - 1), 1);
    return { id: prize!.ID, status: 0 as const };
  });
}
