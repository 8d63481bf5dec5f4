/*
 * Answers the requests about advertising videos: today's counts by place, coins for a video, and
 * rewards for reaching a number of videos. These steps are rows of `AccumulatedRewards`, of which
 * `steps` picks the two kinds used here. `tallyOf` then decides whether a row is measured by
 * today's tally or by the one of all time, and the mark that it was claimed lies in that same
 * tally.
 */
import { AccumulativeRewardType, AdConfigId, ItemId } from '@/game/common/vocabulary';
import { Code, demand } from '../refusal';
import { act, ask, type Routes } from '../routes';
import { oneOf, whole } from '../shapes';
import type { Turn } from '../turn';
import { costType, watchVideo } from './payment';
import { advertisingCoins } from './rewards';

/** The name under which the client knows today's count of each place that offers a video. */
const TODAY = {
  todayQuickShopCoinOfAds: 1,
  todayQuickShopGemOfAds: 2,
  TodayInspirationFoundOfAds: 3,
  todayQuickShopInspirationOfAds: 4,
  todayChessboardOfAds: 5,
  TodayTipsForAds: 8,
  todayMixGameOfAds: 9,
  todayLuckGameOfAds: 16,
  todayTripleGachaOfAds: 18,
  todayVisitorSpeedDoubledOfAds: 19,
  TodayAttractALotOfCustomerAds: 20,
  todayAudienceSpeedUpOfAds: 21,
};

export const adRoutes: Routes = {
  '/adTask/getToday': ask({}, ({ today }) => {
    // For example, `todayMixGameOfAds` becomes today's count of `video` at place 9.
    const counts = Object.entries(TODAY).map(([name, place]) => [name, today.of('video', place)]);
    return Object.fromEntries(counts) as Record<keyof typeof TODAY, number>;
  }),

  // Whatever else a video can be watched for pays by a request of its own.
  '/adTask/adRewards': act({ adId: oneOf(AdConfigId.QUICK_SHOP_COIN), costType }, (turn, { adId, costType }) => {
    watchVideo(turn, costType, adId);
    turn.give(ItemId.COIN, advertisingCoins(turn, 100));
    return {};
  }),

  '/adTask/list': ask({}, (turn) => ({
    list: steps(turn).map(({ ID }) => step(turn, ID)),
    totalNumberOfAds: turn.ever.of('videos'),
    todayNumberOfAds: turn.today.of('videos'),
  })),

  '/adTask/reward': act({ adTaskId: whole }, (turn, { adTaskId }) => {
    const row = turn.row('AccumulatedRewards', adTaskId);
    // Compares by identity, so `turn.row` must return the very object that the list holds. A row
    // of another kind is refused here.
    demand(steps(turn).includes(row));
    demand(!step(turn, adTaskId).isGet, Code.CLAIMED);
    demand(tallyOf(turn, row).of('videos') >= row.Num, Code.GOAL);
    // Must come before `step` builds the reply, which would otherwise still show the reward as not
    // taken.
    tallyOf(turn, row).set(1, 'videoStep', adTaskId);
    turn.give(...row.Reward[0]!);
    return { adTaskInfo: step(turn, adTaskId) };
  }),
};

type StepKind = AccumulativeRewardType.FOREVER | AccumulativeRewardType.TODAY;

/** Whether the videos of today, or all that were ever watched, have earned something that waits to be taken. */
export function isVideoStepDue(turn: Turn, kind: StepKind): boolean {
  // With a `Num` of 5, a step is due from the fifth video until it is claimed.
  const own = steps(turn).filter(({ Type }) => Type === kind);
  return own.some((row) => !step(turn, row.ID).isGet && tallyOf(turn, row).of('videos') >= row.Num);
}

function steps({ tables }: Turn) {
  const kinds = [AccumulativeRewardType.FOREVER, AccumulativeRewardType.TODAY];
  return tables.list('AccumulatedRewards').filter(({ Type }) => kinds.includes(Type));
}

function step(turn: Turn, id: number) {
  const isGet = tallyOf(turn, turn.row('AccumulatedRewards', id)).of('videoStep', id) > 0;
  return { id, isGet, extraRewardList: [] };
}

/**
 * Marks of daily steps are kept with today's counts, so a new tally for the day makes them
 * claimable again.
 */
function tallyOf(turn: Turn, { Type }: { Type: number }) {
  return Type === AccumulativeRewardType.TODAY ? turn.today : turn.ever;
}
