/*
 * Runs the reward pass of an event: points raise a level, and each reached level pays once for the
 * free row and once for every pass the player holds. The event's tally keeps it all: 'passExp' the
 * points, 'paid' the purchases and 'pass' the levels drawn. The draw route and the change of
 * season both go through dueLevels and then markDrawn, so what one has paid is no longer due for
 * the other.
 */
import type { Func, PassRecord } from '@/game/common/records';
import { ActivityFuncId, ItemId } from '@/game/common/vocabulary';
import { Code, demand } from '../refusal';
import { act, ask, type Routes } from '../routes';
import { amount } from '../shapes';
import type { Turn } from '../turn';
import { functionOf } from './event-address';
import { eventTally, grantInEvent } from './event-state';
import { levelOf } from './gem-pass';
import type { Prize } from './rewards';

/**
 * Takes the place of a pass id in tally keys and replies, where the bought rows use their item
 * ids.
 */
const FREE_ROW = 0;
const funcIdInfo = functionOf(ActivityFuncId.Pass);

export const eventPassRoutes: Routes = {
  '/newactivity/newActivityPassportGetPageData': ask({ funcIdInfo }, (turn, { funcIdInfo }) => ({
    funcIdInfo,
    ...progress(turn, funcIdInfo),
    isBoughtSetOfPassportItem: isSetBought(turn, funcIdInfo),
    passportIdList: heldPasses(turn, funcIdInfo),
    passportRewardRecordList: records(turn, funcIdInfo),
  })),

  '/newactivity/newActivityPassportDrawRewards': act({ funcIdInfo }, (turn, { funcIdInfo }) => {
    // The list is fixed before anything is granted, so a level reached only through points among
    // these prizes waits for the next draw.
    const due = dueLevels(turn, funcIdInfo);
    demand(due.length > 0, Code.NOTHING);
    markDrawn(turn, funcIdInfo, due);
    for (const { prizes } of due) grantInEvent(turn, funcIdInfo.activityId, prizes);
    return { funcIdInfo, passportRewardRecordList: records(turn, funcIdInfo) };
  }),

  '/newactivity/newActivityPassportDiamondBuyExp': act(
    { funcIdInfo, buyNum: amount },
    (turn, { funcIdInfo, buyNum }) => {
      const [gems = 0, exp = 1] = boardOf(turn, funcIdInfo).BuyExp;
      const total = levels(turn, funcIdInfo).reduce((sum, { Exp }) => sum + Exp, 0);
      const tally = eventTally(turn, funcIdInfo.activityId);
      // Rounding up lets the last purchase overshoot: with 1000 points in total, 950 earned and
      // 100 per purchase, ceil(0.5) allows one more. A full pass allows 0.
      demand(buyNum <= Math.ceil((total - tally.of('passExp')) / exp), Code.TOP_LEVEL);
      turn.take(ItemId.GEM, gems * buyNum);
      tally.add(exp * buyNum, 'passExp');
      return { funcIdInfo, ...progress(turn, funcIdInfo) };
    },
  ),
};

export function isEventPassDue(turn: Turn, info: Func): boolean {
  return dueLevels(turn, info).length > 0;
}

function boardOf(turn: Turn, { funcIdPureInfo }: Func) {
  return turn.row('NewEventPassBoard', funcIdPureInfo.activityInstanceId);
}

function levels({ tables }: Turn, { funcIdPureInfo }: Func) {
  return tables
    .list('NewEventPass')
    .filter(({ EventInstanceID }) => EventInstanceID === funcIdPureInfo.activityInstanceId);
}

function progress(turn: Turn, info: Func) {
  const steps = levels(turn, info).map(({ Exp }) => Exp);
  return levelOf(steps, eventTally(turn, info.activityId).of('passExp'));
}

function isSetBought(turn: Turn, info: Func) {
  return eventTally(turn, info.activityId).of('paid', boardOf(turn, info).SetRechargeId) > 0;
}

/** The free row belongs to everybody, the others to those who bought them. */
function heldPasses(turn: Turn, info: Func): number[] {
  // The two lists run in parallel: the pass at an index is bought under the recharge id at the
  // same index. The set opens them all.
  const { ItemId: passes, RechargeId } = boardOf(turn, info);
  const tally = eventTally(turn, info.activityId);
  const isSet = isSetBought(turn, info);
  return [FREE_ROW, ...passes.filter((_, index) => isSet || tally.of('paid', RechargeId[index]!) > 0)];
}

function records(turn: Turn, info: Func): PassRecord[] {
  const tally = eventTally(turn, info.activityId);
  const drawn = (pass: number) => levels(turn, info).filter(({ Level }) => tally.of('pass', pass, Level));
  return [FREE_ROW, ...boardOf(turn, info).ItemId].map((passportId) => ({
    passportId,
    levelListOfDrawn: drawn(passportId).map(({ Level }) => Level),
  }));
}

interface DueLevel {
  pass: number;
  level: number;
  prizes: Prize[];
}

export function markDrawn(turn: Turn, { activityId }: Func, levels: readonly DueLevel[]): void {
  for (const { pass, level } of levels) eventTally(turn, activityId).set(1, 'pass', pass, level);
}

/** What the player has reached and not taken. */
export function dueLevels(turn: Turn, info: Func): DueLevel[] {
  const { level } = progress(turn, info);
  const tally = eventTally(turn, info.activityId);
  const reached = levels(turn, info).filter(({ Level }) => Level <= level);
  // Every bought pass pays from Pass1Rewards, whose entries carry one leading cell more than a
  // prize: [1, 3, 12, 5] becomes [3, 12, 5], that is type, id and number. Free rewards have that
  // form already.
  return heldPasses(turn, info).flatMap((pass) =>
    reached
      .filter(({ Level }) => !tally.of('pass', pass, Level))
      .map((row) => ({
        pass,
        level: row.Level,
        prizes: pass === FREE_ROW ? row.FreeRewards : row.Pass1Rewards.map((cells) => cells.slice(1)),
      })),
  );
}
