/*
 * Runs a pool that fills with time and can be emptied, upgraded or topped up by a few quick
 * returns a day. Nothing ticks: inspirationRecord derives the contents from fillingSince and the
 * row of the level, and emptying the pool just moves that moment to now. Both ways of drawing end
 * in collect, but only emptying the pool adds to the exp that an upgrade needs.
 */
import { CostType } from '@/game/common/cost-type';
import type { Inspiration } from '@/game/common/records';
import { ItemId, ShopVipIds } from '@/game/common/vocabulary';
import { Code, demand } from '../refusal';
import { act, ask, type Routes, unused } from '../routes';
import { oneOf } from '../shapes';
import type { Turn } from '../turn';
import { isCardRunning } from './cards';
import { costType, watchVideo } from './payment';

const QUICK_RETURNS = 5;
const NONE_LEFT = 99;

/** What the inspiration card adds to everything that the pool brings. */
const CARD_SHARE = 0.5;

export const inspirationRoutes: Routes = {
  '/inspirationV3/getPageData': ask({}, (turn) => ({
    baseInfo: inspirationRecord(turn),
    isAutoDrawnStorageInspiration2: false,
  })),

  '/inspirationV3/upgrade': act({}, (turn) => {
    const { inspiration } = turn.player;
    const { UpgradeCost, UpgradeCost2 } = turn.row('InspirationLevel', inspiration.level);
    // Without a row for the next level there is nothing to rise to, so this stands before the
    // payment.
    demand(turn.tables.get('InspirationLevel', inspiration.level + 1), Code.TOP_LEVEL);
    demand(inspiration.exp >= UpgradeCost2, Code.GOAL);
    turn.take(UpgradeCost[0]!, UpgradeCost[1]!);
    inspiration.level++;
    // Exp above the goal is not carried over to the next level.
    inspiration.exp = 0;
    return { baseInfo: inspirationRecord(turn) };
  }),

  '/inspirationV3/drawQuickReturnRewards': act({ consumeType: oneOf(0, 1, 2), costType }, (turn, body) => {
    const status = quickReturn(turn);
    demand(status !== NONE_LEFT, Code.DAY_LIMIT);
    // The client names the price it has shown. If the count of the day has moved on since, the
    // request is refused instead of charging another price.
    demand(body.consumeType === status);
    if (status === CostType.VIDEO) watchVideo(turn, body.costType);
    if (status === 2) {
      const [, , item, nums] = turn.row('Inspiration', 1).Cost[2]!;
      turn.take(item!, nums!);
    }
    turn.sinceMidnight.add(1, 'quickReturn');
    collect(turn, quickAmount(turn));
    return { baseInfo: inspirationRecord(turn) };
  }),

  '/inspirationV3/drawStorageInspirationRewards': act({}, (turn) => {
    const { inspirationStorage, inspirationStorageWithoutVip } = inspirationRecord(turn);
    demand(inspirationStorage > 0, Code.NOTHING);
    // An interval that has only begun is lost here, since filling starts again from now.
    turn.player.inspiration.fillingSince = turn.now;
    turn.player.inspiration.exp += inspirationStorage;
    turn.ever.add(inspirationStorage - inspirationStorageWithoutVip, 'inspirationShare');
    collect(turn, inspirationStorage);
    return { baseInfo: inspirationRecord(turn) };
  }),

  '/inspirationV2/getInfo': unused,
  '/inspirationV2/getReward': unused,
  '/inspirationV2/upgrade': unused,
  '/inspirationV2/retrieve': unused,
};

export function inspirationRecord(turn: Turn): Inspiration {
  const { level, exp, fillingSince } = turn.player.inspiration;
  const row = turn.row('InspirationLevel', level);
  const total = fillingTime(turn, level);
  // Kept between zero and the full time, so a fillingSince in the future gives an empty pool and a
  // long absence no more than a full one.
  const filling = Math.min(total, Math.max(0, turn.now - fillingSince));
  // Only whole intervals count: with an Interval of 5 and a Regeneration of 10, 720 seconds are 2
  // intervals and store 20. The card makes that 30.
  const stored = Math.floor(filling / (row.Interval * 60)) * row.Regeneration;
  return {
    level,
    exp,
    inspirationStorage: withShare(turn, stored),
    inspirationStorageWithoutVip: stored,
    historyOverflowCollect: turn.ever.of('inspirationShare'),
    inspirationFullStorageTotalTime: total,
    inspirationFullStorageRemainTime: total - filling,
    nextLevelInspirationFullStorageTotalTime: fillingTime(turn, level + 1) || total,
    statusOfInspirationQuickReturn: quickReturn(turn),
    inspirationQuickReturn: quickAmount(turn),
    maxCountOfQuickReturn: QUICK_RETURNS,
    drawnCountOfQuickReturn: turn.sinceMidnight.of('quickReturn'),
  };
}

function fillingTime({ tables }: Turn, level: number) {
  const row = tables.get('InspirationLevel', level);
  // Zero stands for a level that isn't in the table, and the record then shows the present time
  // instead. A MaxStorage of 100 at 10 per 5 minutes takes 3000 seconds.
  return row ? Math.floor(row.MaxStorage / row.Regeneration) * row.Interval * 60 : 0;
}

function withShare(turn: Turn, ideas: number) {
  const share = isCardRunning(turn, ShopVipIds.VIP_NEW_INSPIRATION_CARD) ? CARD_SHARE : 0;
  return Math.floor(ideas * (1 + share));
}

/** How the next quick return is paid: the first of a day is free, the second costs a video, the others gems. */
function quickReturn(turn: Turn): 0 | 1 | 2 | 99 {
  const drawn = turn.sinceMidnight.of('quickReturn');
  if (drawn >= QUICK_RETURNS) return NONE_LEFT;
  // Counts of 0, 1 and 2 stand for themselves, 3 and 4 also give 2, and from 5 on the line above
  // answers 99.
  return Math.min(drawn, 2) as 0 | 1 | 2;
}

/** What the pool brings in that time. */
function quickAmount(turn: Turn) {
  const { Regeneration, Interval } = turn.row('InspirationLevel', turn.player.inspiration.level);
  return withShare(turn, Math.floor(turn.row('Inspiration', 1).QuickInterval / Interval) * Regeneration);
}

function collect(turn: Turn, nums: number) {
  turn.give(ItemId.INSPIRATION, nums);
  turn.note('inspiration', nums);
  turn.note('scoop');
}
