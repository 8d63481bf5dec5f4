/*
 * Feeds PerformModel replies through a test server and checks what a stage plan becomes: slot
 * states, a timer, predicted income, closing comments and red dots. Four of the five tests begin
 * with enter(), which prepares the player on the server and hands back plan(), a reply whose shows
 * began the given number of seconds ago. The states of taken slots follow from that offset, so a
 * test moves through the evening by calling plan() again with a larger number.
 */
import { grant } from '@server/rules/rewards';
import { heard, logIn, openFunctions, pass, receive, redDot } from '@test/fixtures/logged-in';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { EventType, NetHttpApi, RedDotNames, StaffId } from '@/game/common/vocabulary';
import { StaffModel } from '@/models/staff/staff-model';
import { PerformModel } from './perform-model';
import { PerformSlotState } from './perform-slot-data';

const stage = () => GameSystem.get(PerformModel);
const states = () =>
  stage()
    .getSlots()
    .map(({ status }) => status);
const { Locked, Empty, Showing, Waiting, EndOfShow } = PerformSlotState;

/** Two actors, and a program for each. */
async function enter() {
  const { server, player } = await logIn();
  server.change(player, (turn) => {
    openFunctions(turn.player);
    turn.player.stage.programs = [101, 102].map((programId) => ({ programId, level: 1 }));
    grant(turn, [
      [7, StaffId.ACTOR_MENGXIAOLU, 4],
      [7, StaffId.ACTOR_XIAOCHOU, 3],
    ]);
  });
  // The player was changed on the server after the first login, so a second login on the same
  // server brings the programs and actors into the models.
  const game = await logIn({ server });
  const actors = [StaffId.ACTOR_MENGXIAOLU, StaffId.ACTOR_XIAOCHOU].map((id) => {
    return GameSystem.get(StaffModel).getStaffById(id)!;
  });
  /** Slot 2 plays first, for 300 s; then slot 1 for 200 s. */
  const plan = (secondsAgo: number, isPopupThemePage = false) => {
    // The order of slotList, not the slot id, decides who plays when. Slot 3 stands between the
    // two shows to prove that an empty slot adds no time.
    const [first, second] = actors.map(({ objectId }) => objectId);
    return receive(NetHttpApi.PERFORM_V3_PLAY_BASE_INFO, {
      performPlayBaseInfo: {
        isPopupThemePage,
        themeId: 1,
        programList: [101, 102].map((programId) => ({ programId, level: 1 })),
        startPerformTime: Zorv.timeSync.getServerTime() - secondsAgo,
        slotList: [
          { id: 2, actorUniqueId: first, programId: 102, showTime: 300 },
          { id: 3, actorUniqueId: 0, programId: 0, showTime: 0 },
          { id: 1, actorUniqueId: second, programId: 101, showTime: 200 },
        ],
      },
    });
  };
  return { ...game, actors, plan };
}

test('shows run one after the other, and the server is asked when the last one is over', async () => {
  const { server, actors, plan } = await enter();
  const [updates, ends] = [heard(EventType.PERFORM_UPDATE), heard(EventType.END_PERFORM)];
  await plan(100);
  // After 100 s slot 2 still has 200 of its 300 s, so it is Showing. Slot 1 ends in 400 s, which
  // is more than its own 200 s, so it is Waiting. getSlots() sorts by id and therefore puts slot 1
  // first, while the queue below sorts by end time.
  expect([states(), stage().leftPerformTime]).toEqual([[Waiting, Showing, Empty], 400]);
  expect(
    stage()
      .getPerformingQueue()
      .map(({ staffData }) => staffData),
  ).toEqual(actors);
  expect([stage().isPerforming(), stage().isPerformEnd(), stage().getPerformingProgramIds()]).toEqual([
    true,
    false,
    [101, 102],
  ]);
  expect(stage().getSlotByStaffObjectId(actors[0]!.objectId)!.copy()).toEqual(stage().getSlots()[1]);

  // Of 500 s in all, 2 are left, so the timer runs out within the three seconds that pass and the
  // plan is requested once.
  await plan(498);
  const answer = vi.spyOn(server, 'answer');
  await pass(3);
  expect(answer.mock.calls.filter(([{ path }]) => path === NetHttpApi.PERFORM_V3_PLAY_BASE_INFO)).toHaveLength(1);
  answer.mockClear();
  // The shows ended 300 s and 100 s ago. The time left is cut off at 0, and with 0 the timer is
  // not started again, so the last five seconds bring no request.
  await plan(600);
  expect([states(), stage().leftPerformTime, stage().isPerformEnd()]).toEqual([[EndOfShow, EndOfShow, Empty], 0, true]);
  // Three plans and the server's answer to the timer's question make four updates. END_PERFORM
  // came once, without arguments.
  expect([updates.length, ends]).toEqual([4, [[]]]);
  await pass(5);
  expect(answer.mock.calls.filter(([{ path }]) => path === NetHttpApi.PERFORM_V3_PLAY_BASE_INFO)).toEqual([]);
});

test('whoever suits the theme of the day earns more, and actors have their say after a show', async () => {
  const { actors, plan } = await enter();
  const [singer, clown] = actors;
  await plan(0, true);
  // While the theme page is still to be presented, update() leaves dailyTheme as it is, and
  // without a theme nobody conforms.
  expect([stage().dailyTheme, stage().isActorConformTheme(singer!)]).toEqual([null, false]);
  await plan(600);
  const theme = stage().dailyTheme!.styleCfgs.map(({ Id }) => Id);
  expect(theme).toEqual(Configs.get('ShowTheme', 1)!.Price[0]);
  const program = stage().getProgramById(102)!;
  expect([stage().isProgramConformTheme(102), stage().isProgramConformTheme(101)]).toEqual([true, false]);

  singer!.setBaseStatValue(175, 500);
  const addition = stage().getConformThemeAddition(program, singer!);
  // Were the program's own factor 10,000 and the bonus 2,000, the sum would give 1.2 and turn 500
  // into 600.
  const factor = (program.getAddition() + addition) / 10_000;
  program.calcPreDictIncome(stage().getActorIncome(singer!.objectId), addition);
  expect([addition >= 2000, program.preDictIncome![0]]).toEqual([
    true,
    expect.objectContaining({ id: 175, value: Math.floor(500 * factor) }),
  ]);
  // calcPreDictIncome() overwrites the records it is given. getActorIncome() makes new ones on
  // each call, so the actor's own 500 survives the prediction.
  expect(stage().getActorIncome(singer!.objectId)[0]!.value).toBe(500);

  const comments = stage().getClosingComment();
  // Ended shows come in the order of slot ids, so the clown in slot 1 speaks before the singer,
  // who played first.
  expect(comments.map(({ actor }) => actor)).toEqual([clown, singer]);
  expect(Configs.get('ShowList', 102)!.ClosingComments01.map(([key]) => key)).toContain(comments[1]!.comment);
});

test('two clowns with the same program have something different to say', async () => {
  const { actors, plan } = await enter();
  await plan(600);
  // Index 0 picks the first comment among those not yet said, so the second clown must move on to
  // another key.
  vi.spyOn(Zorv.Utility, 'weightedRandom').mockReturnValue(0);
  const [clown] = actors.slice(1);
  // Slot 3 gets the clown as well but stays Empty, so it does not count as an ended show and two
  // comments remain.
  for (const slot of stage().getSlots()) Object.assign(slot, { actorUniqueId: clown!.objectId, programId: 101 });
  const comments = stage()
    .getClosingComment()
    .map(({ comment }) => comment);
  expect(comments).toEqual(['KEY_ACT_END_101_2', 'KEY_ACT_END_3']);
});

test('the red dot of the programs follows the bag', async () => {
  const { net, server, player } = await enter();
  await pass(2);
  const program = stage().getProgramById(101)!;
  const { ItemId: fragment } = program.baseCfg;
  expect([program.isUnlock, redDot(RedDotNames.ILLSUT_PROGRAM)]).toEqual([true, false]);
  server.change(player, (turn) => turn.give(fragment, 5));
  // The gift above changed the server alone; the client's bag, which the dot depends on, learns of
  // it through this reply.
  await receive(NetHttpApi.GET_BAG, { bagList: [{ id: fragment, nums: 5 }] });
  expect(redDot(RedDotNames.ILLSUT_PROGRAM)).toBe(true);
  await net.reqPerformProgramUpgradeV3(101);
  // levelCfg is cached, so its ID of 2 also proves that update() dropped the row of level 1.
  expect([program.level, program.levelCfg!.ID, redDot(RedDotNames.ILLSUT_PROGRAM)]).toEqual([2, 2, false]);
});

test('a slot waits for the restaurant to grow', async () => {
  await logIn();
  // Slot 404 has no row in the Perform table, so it is skipped and two states remain.
  const slotList = [1, 3, 404].map((id) => ({ id, actorUniqueId: 0, programId: 0, showTime: 0 }));
  const performPlayBaseInfo = { programList: [], startPerformTime: 0, slotList };
  await receive(NetHttpApi.ENTER_BBQ_V3, { performPlayBaseInfo });
  expect(states()).toEqual([Empty, Locked]);
});
