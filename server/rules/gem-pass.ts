/*
 * Works out the state of the passes anew at each call, from the stored points, the marks of drawn
 * levels and the purchases. gemPasses builds that state, and both the routes and the checks below
 * read it. duePrizes turns it into the prizes that are reached but not yet drawn. The draw route
 * marks each level before it grants the prizes, then builds the state again for its reply.
 */
import type { GemPass } from '@/game/common/records';
import { ItemId } from '@/game/common/vocabulary';
import { Code, demand, refuse } from '../refusal';
import { act, ask, type Routes } from '../routes';
import { whole } from '../shapes';
import type { Turn } from '../turn';
import { grant, withoutDoubles } from './rewards';

const PASSES = [ItemId.GEM_PASS, ItemId.GEM_PASS_TWO, ItemId.GEM_PASS_THREE];
const FREE_ROW = 0;

export const gemPassRoutes: Routes = {
  '/diamond_passport/diamondPassportGetPageData': ask({}, (turn) => ({ groupList: gemPasses(turn) })),

  '/diamond_passport/diamondPassportOneKeyDrawRewards': act({ groupID: whole }, (turn, { groupID }) => {
    const pass =
      gemPasses(turn).find((group) => group.groupID === groupID && group.isUnlocked) ?? refuse(Code.NOT_OPEN);
    const due = duePrizes(turn, pass);
    demand(due.length > 0, Code.NOTHING);
    for (const { row, level, prizes } of due) {
      turn.ever.set(1, 'passDrawn', row, groupID, level);
      grant(turn, withoutDoubles(turn, prizes));
    }
    // The pass found above still holds the lists from before the marks were set, so it can't serve
    // for the reply.
    const drawn = gemPasses(turn).find((group) => group.groupID === groupID)!;
    return { groupID, passportRewardRecordList: drawn.passportRewardRecordList };
  }),
};

/** All passes in order. A pass opens when the one before it is at its top level. */
export function gemPasses(turn: Turn): GemPass[] {
  let isUnlocked = true;
  return PASSES.map((item) => {
    const groupID = turn.tables.get('DiamondPassBoard', item)?.PassID ?? 0;
    const rows = turn.tables.list('DiamondPass').filter(({ PassID }) => PassID === groupID);
    const { level, exp } = levelOf(
      rows.map(({ Exp }) => Exp),
      turn.ever.of('passPoints', groupID),
    );
    const isBought = turn.player.shop.gemPasses.includes(item);
    const drawnIn = (row: number) =>
      rows.map(({ Level }) => Level).filter((n) => turn.ever.of('passDrawn', row, groupID, n));
    const records = [FREE_ROW, item].map((passportId) => ({ passportId, levelListOfDrawn: drawnIn(passportId) }));
    const pass: GemPass = {
      groupID,
      level,
      exp,
      passportIdList: isBought ? [item] : [],
      isEnded: false,
      isUnlocked,
      passportRewardRecordList: records,
    };
    // Runs after the pass has been built, so it decides about the next one. A pass without rows
    // opens nothing after it, and behind a closed pass all later ones stay closed.
    isUnlocked = isUnlocked && rows.length > 0 && level >= rows.length;
    return pass;
  });
}

/** Adds points to the newest open pass that can still take them. */
export function addPassPoints(turn: Turn, points: number): void {
  const open = gemPasses(turn).filter(({ isUnlocked }) => isUnlocked);
  // The open passes run unbroken from the first, and those before the last of them are already at
  // their top level.
  const newest = open.at(-1);
  if (newest) turn.ever.add(points, 'passPoints', newest.groupID);
}

/** Whether no pass can take any more points. */
export function isFullOfPoints(turn: Turn): boolean {
  const last = gemPasses(turn).at(-1)!;
  const levels = turn.tables.list('DiamondPass').filter(({ PassID }) => PassID === last.groupID).length;
  return last.isUnlocked && last.level >= levels;
}

export function isPassDue(turn: Turn): boolean {
  return gemPasses(turn).some((pass) => pass.isUnlocked && duePrizes(turn, pass).length > 0);
}

export function isPassOpen(turn: Turn, item: number): boolean {
  // An item that is no pass has the index −1, which finds nothing and so counts as closed.
  return gemPasses(turn)[PASSES.indexOf(item)]?.isUnlocked ?? false;
}

/** Buys the pass that a `GiftPay` row prices. */
export function passSoldBy({ tables }: Turn, giftPayId: number): number {
  return tables.list('DiamondPassBoard').find(({ GiftPayId }) => GiftPayId === giftPayId)?.ItemId ?? refuse();
}

/** How many levels the points fill, and what is left of them. */
export function levelOf(steps: number[], points: number): { level: number; exp: number } {
  let level = 0;
  let exp = points;
  // With steps of 10, 20 and 30, 35 points pay the first two and give level 2 with 5 left. Beyond
  // the last step the surplus stays in exp.
  while (level < steps.length && exp >= steps[level]!) exp -= steps[level++]!;
  return { level, exp };
}

function duePrizes(turn: Turn, pass: GemPass) {
  // Marks are kept per row, so a pass bought late still pays its own row for levels whose free
  // prizes are long drawn.
  const rows = [FREE_ROW, ...pass.passportIdList];
  const levels = turn.tables
    .list('DiamondPass')
    .filter(({ PassID, Level }) => PassID === pass.groupID && Level <= pass.level);
  return rows.flatMap((row) =>
    levels
      .filter(({ Level }) => !turn.ever.of('passDrawn', row, pass.groupID, Level))
      .map(({ Level, FreeRewards, Pass1Rewards }) => ({ row, level: Level, prizes: row ? Pass1Rewards : FreeRewards })),
  );
}
