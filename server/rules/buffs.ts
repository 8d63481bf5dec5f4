/*
 * Sells time on business buffs for a free daily turn, a video or gems, and lists those still
 * running. A purchase passes the check of its payment first, then folds what is left of the same
 * buff into a new record that starts now. The player therefore holds one record per buff bought,
 * and the daily counters decide what is still on offer.
 */
import { CostType } from '@/game/common/cost-type';
import { AdConfigId, ItemId } from '@/game/common/vocabulary';
import { StatType } from '@/models/skills/stat-type';
import { Code, demand } from '../refusal';
import { act, ask, type Routes } from '../routes';
import { whole } from '../shapes';
import type { Turn } from '../turn';
import { isOpen } from './functions';
import { costType, isVideo, watchVideo } from './payment';
import { throughStat } from './stats';
import { config } from './tuning';

/** What belongs to each of the two business buffs: the stat that lengthens it and the place of its video. */
const BUFFS: Record<number, { stat: number; video: AdConfigId }> = {
  1: { stat: StatType.RecruitmentCustomerTime, video: AdConfigId.ATTRACT_ALOT_OF_CUSTOMER },
  2: { stat: StatType.WorkAccelerationTime, video: AdConfigId.AUDIENCE_SPEED_UP },
};

export const buffRoutes: Routes = {
  '/buff/list': ask({}, (turn) => ({
    buffs: turn.player.buffs.filter(({ startTime, duration }) => startTime + duration > turn.now),
    ...usedToday(turn),
    buffIdAndIncDiamondBuyCountMap: {},
  })),

  '/buff/buy': act({ buffId: whole, costType }, (turn, { buffId, costType }) => {
    const { player, now } = turn;
    const row = turn.row('Buff', buffId);
    demand(isOpen(turn, row.FuncOpenId), Code.NOT_OPEN);
    // Ids without an entry of their own use the stat and video of buff 2.
    const { stat, video } = BUFFS[buffId] ?? BUFFS[2]!;
    if (costType === CostType.FREE) {
      // Counting and checking are one step: only the first free purchase of this buff today brings
      // the count to exactly 1.
      demand(turn.today.add(1, 'freeBuff', buffId) === 1, Code.DAY_LIMIT);
    } else if (isVideo(costType)) {
      watchVideo(turn, costType, video);
    } else {
      demand(costType === CostType.GEMS);
      const { ParamNum, ParamNumArr } = config(turn, 'ManageCost');
      // Gem purchases get what the video limit leaves of the total: with 8 in the table and 3
      // videos, 5 remain. A missing value counts as 0.
      const limit = (ParamNumArr[0] ?? 0) - (turn.tables.get('AdConfig', video)?.AdLimite ?? 0);
      demand(turn.today.add(1, 'gemBuff', buffId) <= limit, Code.DAY_LIMIT);
      turn.take(ItemId.GEM, ParamNum);
    }
    const gain = Math.round(throughStat(turn, stat, turn.row('SkillBuff', row.SkillBuffId).Duration));
    // The old record must still be in place here, as `timeLeft` reads it. With 200 left and a gain
    // of 600, the new one runs 800 from now.
    const buffInfo = { id: buffId, startTime: now, duration: timeLeft(turn, buffId) + gain };
    player.buffs = [...player.buffs.filter(({ id }) => id !== buffId), buffInfo];
    return { buffInfo, ...usedToday(turn) };
  }),
};

/** What is bought while the buff runs comes on top. */
function timeLeft({ player, now }: Turn, buffId: number) {
  const running = player.buffs.find(({ id }) => id === buffId);
  // A buff that ran out long ago would give a negative rest and shorten the new purchase, hence
  // the floor of 0.
  return running ? Math.max(0, running.startTime + running.duration - now) : 0;
}

export function freeBuffs(turn: Turn): number[] {
  return turn.tables
    .list('Buff')
    .map(({ ID }) => ID)
    .filter((id) => !turn.today.of('freeBuff', id));
}

/**
 * Read after the counters are raised, so the reply to a purchase already includes it.
 */
function usedToday(turn: Turn) {
  const bought = turn.tables.list('Buff').map(({ ID }) => [ID, turn.today.of('gemBuff', ID)]);
  return { buffIdListOfFreeToday: freeBuffs(turn), buffIdAndDiamondBoughtCountMap: Object.fromEntries(bought) };
}
