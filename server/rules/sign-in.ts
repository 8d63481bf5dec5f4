/*
 * Keeps the sign-in calendar, week by week. `countDay` opens a further day on each new day played,
 * and the reward request raises that day's state from 0 to 1 or 2 as its rewards are claimed. A
 * full week, or a new day after the seventh, leads to the next week as long as the table has one.
 */
import { AdConfigId, ItemId } from '@/game/common/vocabulary';
import { Code, demand } from '../refusal';
import { act, ask, type Routes } from '../routes';
import { flag, oneOf, whole } from '../shapes';
import type { Turn } from '../turn';
import { costType, watchVideo } from './payment';
import { grantGoods } from './rewards';
import { config } from './tuning';

const WEEK = 7;

/** What a claim takes: the day's reward, its video reward, or all that is left of a missed day. */
const Claim = { DAY: 0, VIDEO: 1, MISSED: 2 } as const;

export const signRoutes: Routes = {
  '/sign/info': ask({}, ({ player }) => ({
    day: player.sign.days,
    signList: player.sign.states.map((reward, index) => ({ id: player.sign.week * WEEK + index + 1, reward })),
  })),

  '/sign/reward': act({ id: whole, rewardType: oneOf(0, 1, 2), isCompSign: flag, costType }, (turn, body) => {
    const { sign } = turn.player;
    // Ids run on through the weeks, which count from 0: in week 2, id 17 gives 17 − 14 − 1 = 2,
    // the third day. An id of another week finds no state and is refused.
    const index = body.id - sign.week * WEEK - 1;
    const state = sign.states[index];
    demand(state !== undefined && index < sign.days, Code.NOT_OPEN);
    demand(state < 2, Code.CLAIMED);
    const row = turn.row('Sign', body.id);

    if (body.rewardType === Claim.MISSED) turn.take(ItemId.GEM, config(turn, 'SignConsume').ParamNum);
    if (body.rewardType === Claim.VIDEO) watchVideo(turn, body.costType, AdConfigId.SIGNIN);
    // Only the newest open day can be claimed by day or video; earlier ones need the paid claim.
    demand(body.rewardType === Claim.MISSED || index === sign.days - 1, Code.ORDER);
    demand(body.rewardType !== Claim.VIDEO || state === 1, Code.ORDER);
    demand(body.rewardType !== Claim.DAY || state === 0, Code.CLAIMED);
    // A paid claim on an untouched day brings both rewards, on a day at state 1 only the second.
    if (state === 0) grantGoods(turn, row.Type, [row.Rewards]);
    if (body.rewardType !== Claim.DAY) grantGoods(turn, row.AdRewardsType, [row.AdRewards]);
    sign.states[index] = body.rewardType === Claim.DAY ? 1 : 2;

    // Read before `beginWeek`, which replaces the states.
    const signInfo = { id: body.id, reward: sign.states[index] };
    const isClosedFunc = isSignOver(turn);
    if (sign.states.every((reward) => reward === 2)) beginWeek(turn);
    return { signInfo, isClosedFunc };
  }),
};

/** The calendar closes after the last week of the table. */
export function isSignOver(turn: Turn): boolean {
  return !hasNextWeek(turn) && turn.player.sign.states.every((reward) => reward === 2);
}

/** Every new day played opens one more day of the week. After the seventh a new week begins, whatever was left over. */
export function countDay(turn: Turn): void {
  const { sign, day } = turn.player;
  if (sign.lastDay === day) return;
  sign.lastDay = day;
  if (sign.days === WEEK) beginWeek(turn);
  // In the last week nothing is reset, and the cap keeps the count at 7.
  sign.days = Math.min(WEEK, sign.days + 1);
}

function beginWeek(turn: Turn) {
  const { sign } = turn.player;
  if (hasNextWeek(turn)) Object.assign(sign, { week: sign.week + 1, days: 0, states: Array(WEEK).fill(0) });
}

function hasNextWeek({ player, tables }: Turn) {
  // The first id of the next week: 8 during week 0.
  return tables.get('Sign', (player.sign.week + 1) * WEEK + 1) !== undefined;
}
