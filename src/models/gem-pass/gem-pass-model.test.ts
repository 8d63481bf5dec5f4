/*
 * Drives the gem passes with made-up server replies and checks what the models make of them: the
 * status of both reward rows, which pass is shown or offered, and when the function closes. A
 * short state is turned into a full reply group, which is handed to the model's reply handlers.
 * The group needs the pass's table row, so a login has to come first to create the passes.
 */
import { heard, logIn, receive, redDot } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { player } from '@/game/common/player';
import type { GemPass } from '@/game/common/records';
import { EventType, FuncId, ItemId, NetHttpApi, RedDotNames } from '@/game/common/vocabulary';
import { GemPassModel } from './gem-pass-model';

const { GEM_PASS: first, GEM_PASS_TWO: second, GEM_PASS_THREE: third } = ItemId;
const passes = () => GameSystem.get(GemPassModel);

interface State extends Partial<GemPass> {
  isBought?: boolean;
  /** The levels whose rewards are taken. */
  free?: number[];
  paid?: number[];
}

/**
 * Spread last, the remaining fields of the state replace the defaults, so a test may also pass its
 * own record list. A pass counts as bought when its id is in `passportIdList`.
 */
const group = (id: number, { isBought, free = [], paid = [], ...more }: State): GemPass => ({
  groupID: passes().getGemPassData(id)!.config!.PassID,
  ...{ level: 0, exp: 0, isEnded: false, isUnlocked: true },
  passportIdList: isBought ? [id] : [],
  passportRewardRecordList: [
    { passportId: 0, levelListOfDrawn: free },
    { passportId: id, levelListOfDrawn: paid },
  ],
  ...more,
});
const tell = (...groupList: GemPass[]) => receive(NetHttpApi.DIAMOND_PASSPORT_GET_DATA, { groupList });

test('the paid row opens for those who have bought the pass', async () => {
  await logIn();
  const pass = passes().getGemPassData(first)!;
  const rows = () => [1, 2, 3, 4].map((level) => [pass.passMap.get(level)!.free, pass.passMap.get(level)!.payment]);
  // Level 1 is taken in both rows and level 2 in the free row alone, so 2 is the first level with
  // something due. Level 4 lies above the level reached and stays locked.
  const taken = { level: 3, free: [1, 2], paid: [1] };
  await tell(group(first, { ...taken, isBought: true }));
  expect([rows(), pass.getScorllLevel(), redDot(RedDotNames.GEM_PASS_ONE)]).toEqual([
    [
      [2, 2],
      [2, 1],
      [1, 1],
      [0, 0],
    ],
    2,
    true,
  ]);
  // Without the purchase the paid row is locked throughout, even level 1, which is listed as
  // taken. The first reward due is then the free one of level 3.
  await tell(group(first, taken));
  expect([rows().map(([, paid]) => paid), pass.getScorllLevel()]).toEqual([[0, 0, 0, 0], 3]);

  player.isPaymentClosed = () => true;
  // All free rewards are taken and no paid one is. With payment closed the paid row doesn't count,
  // so nothing is due.
  await tell(group(first, { level: 30, isBought: true, free: [...pass.passMap.keys()] }));
  expect([pass.getScorllLevel(), pass.isFullLevel]).toEqual([0, false]);
  player.isPaymentClosed = () => false;
  // No new reply is needed: payment is asked about at each call, so the same statuses now give
  // level 1. The next level has no row, hence 0 points.
  expect([pass.getScorllLevel(), pass.isFullLevel, pass.getNextExp()]).toEqual([1, true, 0]);
  expect(pass.staffName && pass.employeeSkinName && pass.rechargeCfg).toBeTruthy();
});

// Null stands for a locked pass. All passes are at level 0, so no reward decides the choice: the
// last open pass not yet bought wins, and if all open ones are bought, the first of them is shown.
test.each([
  [[false, false, null], second, second],
  [[true, false, null], second, second],
  [[true, true, null], first, null],
  [[null, null, null], null, null],
] as const)(
  'of passes that are bought or not (%j), the button opens %s and the start offers %s',
  async (bought, shown, offered) => {
    await logIn();
    await tell(
      ...[first, second, third].map((id, index) =>
        group(id, { isUnlocked: bought[index] !== null, isBought: bought[index] ?? false }),
      ),
    );
    expect([passes().getNewestUnlockedGemPass(), passes().getPopGemPassId()]).toEqual([shown, offered]);
  },
);

test('once the last reward of the last pass is taken, the function closes', async () => {
  await logIn();
  const closed = heard(EventType.FUNCIDS_CLOSED);
  const whole = [first, second, third].map((id) => {
    const levels = [...passes().getGemPassData(id)!.passMap.keys()];
    return group(id, { level: levels.length, isBought: true, free: levels, paid: levels });
  });
  const last = whole[2]!;
  // The last pass starts with an empty free list and no record for its paid row, so its free
  // rewards are due and its paid row is locked. The claim for the first pass therefore can't close
  // the function yet.
  await tell(...whole.slice(0, 2), { ...last, passportRewardRecordList: [{ passportId: 0, levelListOfDrawn: [] }] });
  const claim = (claimed: GemPass) => receive(NetHttpApi.DIAMOND_PASSPORT_ONE_KEY_DRAW_REWARDS, claimed);
  await claim(whole[0]!);
  expect(closed).toEqual([]);
  expect(passes().getGemPassData(third)!.isComplete).toBe(false);
  await claim(last);
  expect([closed, passes().getGemPassData(third)!.isComplete]).toEqual([[[FuncId.GEM_PASS]], true]);
});
