/*
 * Plays through replacing, hiring into a free post and dismissing, from the press to the changed
 * staff. Each test starts with one chef at work plus idle copies whose scores decide whether a
 * prompt comes up. Game time is run between the steps so that windows and replies can follow.
 * Several tests close or reopen windows halfway, to check that late answers act on the right one.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { heard } from '@test/fixtures/logged-in';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { I18n } from '@/game/common/i18n';
import { EventType, ItemId, RoomType, UIName } from '@/game/common/vocabulary';
import type { StaffData } from '@/models/staff/staff-data';
import { StaffModel } from '@/models/staff/staff-model';

const { STAFF_UPGRADE, STAFF_REPLACE, STAFF_POOLS, STAFF_DISMISSAL, PROMPT, REWARDS } = UIName;
const staff = (id: number) => GameSystem.get(StaffModel).getStaffByObjectId(id)!;
/**
 * A window without a view counts as closed, just like one whose node no longer runs.
 */
const isOpen = (window: UIName) => viewOf(window)?.node.running === true;
const candidates = () => viewOf(STAFF_REPLACE).child<UIList<StaffData>>('Staffs')!;

/**
 * Picks a candidate by id and not by place, since the list is sorted by the controller.
 */
async function choose(id: number) {
  await game.run(0.6);
  const index = candidates().items.findIndex(({ objectId }) => objectId === id);
  // The cell is fetched only after scrolling, so that the candidate is in view for the tap.
  candidates().scrollTo(index);
  tapOn(candidates().cellAt(index)!.node);
}

/** A chef at work, and idle ones with these scores, whose ids count on from 50. */
const enter = (...scores: number[]) =>
  openMainScreen({
    change: ({ employees }) => {
      const [chef] = employees as [(typeof employees)[0]];
      for (const [index, score] of scores.entries()) {
        const stats = { employeeScore: score, baseEmployeeScore: score, initialEmployeeScore: score };
        // Each copy is independent of the chef and differs in scores, id and post; SlotId 0 makes
        // it idle. So enter(1, 500) adds 50 with score 1 and 51 with score 500.
        employees.push({ ...structuredClone(chef), ...stats, uniqueId: 50 + index, SlotId: 0 });
      }
    },
  });

test('a better chef takes over, a weaker one only if the player insists; the card goes on with the new one', async () => {
  const session = await enter(1, 500);
  await Zorv.uiManager.show(STAFF_UPGRADE, staff(1));
  await tap(STAFF_UPGRADE, 'BtnReplace');
  // Candidate 50 has score 1, which does not beat the chef, so a prompt has to be answered first.
  await choose(50);
  await tap(STAFF_REPLACE, 'BtnReplace');
  await game.run(0.5);
  await tap(PROMPT, 'BtnCancel2');
  // Refusing the prompt leaves the post as it was.
  expect(staff(1).isWorking).toBe(true);

  // Recording starts after the refused attempt, so exactly one replacement is expected below.
  const replacements = heard(EventType.REPLACE_STAFF);
  // With 500 the candidate is better and takes over without a prompt. The replace window is still
  // open from the first attempt.
  await choose(51);
  await tap(STAFF_REPLACE, 'BtnReplace');
  await game.run(0.5);
  expect(replacements).toEqual([[staff(1), staff(51)]]);
  expect([isOpen(STAFF_REPLACE), isOpen(STAFF_UPGRADE)]).toEqual([false, true]);
  expect(viewOf(STAFF_UPGRADE).controller('OnDutyCtrl')!.page).toBe(1);
  // In the order 1, 50, 51: the old chef has given up the post, 50 stayed idle, and 51 now has
  // slot 1.
  expect(session.player.employees.map(({ SlotId }) => SlotId)).toEqual([0, 0, 1]);
});

test('somebody in a show keeps the post until it is paid, and the card says that the show is the reason', async () => {
  await enter(500);
  // Opens the card anew at each call and returns whether replacing is offered and which page gives
  // the place.
  const card = async () => {
    await Zorv.uiManager.show(STAFF_UPGRADE, staff(1));
    const view = viewOf(STAFF_UPGRADE);
    return [view.child('BtnReplace')!.visible, view.controller('PlaceCtrl')!.page];
  };
  expect(await card()).toEqual([true, 0]);
  // Closed before the show begins, so that the second look comes from a fresh opening.
  await Zorv.uiManager.close(STAFF_UPGRADE);
  staff(1).isShowtime = true;
  expect(await card()).toEqual([false, 2]);
});

test('an answer that comes late leaves the window open that was opened since', async () => {
  const { net } = await enter(500);
  // Replaced once the request is made; calling it then delivers the reply at a moment the test
  // chooses.
  let answer = () => {};
  // Only the first request is held back.
  vi.spyOn(net, 'reqStaffOnDuty').mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        answer = () => resolve({ employeeInfoList: [] } as never);
      }),
  );
  await Zorv.uiManager.show(STAFF_REPLACE, staff(1));
  await choose(50);
  await tap(STAFF_REPLACE, 'BtnReplace');
  // The request is still waiting when its window closes and another opens for the same post. The
  // reply belongs to the earlier view, so it must not close the later one.
  await Zorv.uiManager.close(STAFF_REPLACE);
  await Zorv.uiManager.show(STAFF_REPLACE, staff(1));
  answer();
  await game.run(0.5);
  expect(isOpen(STAFF_REPLACE)).toBe(true);
});

test('a weaker one still takes over if the window closes before the player insists', async () => {
  await enter(1);
  await Zorv.uiManager.show(STAFF_REPLACE, staff(1));
  await choose(50);
  await tap(STAFF_REPLACE, 'BtnReplace');
  await game.run(0.5);
  // Closing clears the controller's fields while the prompt is still open. The confirmation works
  // all the same, because its callback holds the candidate and the slot from before.
  await Zorv.uiManager.close(STAFF_REPLACE);
  await tap(PROMPT, 'btnConfirm');
  await game.run(0.5);
  expect([staff(1).isWorking, staff(50).isWorking]).toEqual([false, true]);
});

test('somebody is chosen for a free post, and walks in', async () => {
  const { player } = await enter(20);
  const [chef] = player.employees;
  // The post has to be freed in three places: in the player's record, in the slot and in the
  // employee. Otherwise they would disagree about who works there.
  Object.assign(chef!, { SlotId: 0 });
  const [slot] = GameSystem.get(StaffModel).getStaffSlots(RoomType.KITCHEN);
  slot!.staff = undefined;
  staff(1).slotId = 0;
  const arrivals = heard(EventType.CREATE_STAFF_ONE);
  // A slot is passed here and not an employee, since nobody has the post.
  await Zorv.uiManager.show(STAFF_REPLACE, slot!);
  await game.run(0.6);
  // Pressed with nobody chosen, which must do nothing; the single arrival expected below confirms
  // it.
  tapOn(viewOf(STAFF_REPLACE).child('BtnWorking')!.node);
  await choose(50);
  await tap(STAFF_REPLACE, 'BtnWorking');
  await game.run(0.5);
  expect(arrivals).toEqual([[staff(50)]]);
  expect(slot!.staff).toBe(staff(50));
});

test('the pool lists who is idle; each goodbye pays what it says', async () => {
  const session = await enter(3, 1, 2);
  // Items missing from the bag count as 0, so the sums below work from the start.
  const purse = () => [ItemId.COIN, ItemId.TRAINING_MANUAL].map((item) => session.player.bag[item] ?? 0);
  const promised = () =>
    viewOf(STAFF_DISMISSAL)
      .child<UIList<{ nums: number }>>('List')!
      .items.map(({ nums }) => nums);
  const pool = () => viewOf(STAFF_POOLS).child<UIList<StaffData>>('List')!;
  await Zorv.uiManager.show(STAFF_POOLS);
  await game.run(0.6);
  // The scores 3, 1 and 2 belong to 50, 51 and 52, and the highest comes first.
  expect(pool().items.map(({ objectId }) => objectId)).toEqual([50, 52, 51]);

  tapOn(pool().cellAt(0)!.child('btnCheckResume')!.node);
  await game.run(0.6);
  await tap(STAFF_UPGRADE, 'BtnDismiss');
  await game.run(0.6);
  const name = viewOf(STAFF_DISMISSAL).child<UIText>('lbContent')!.text;
  expect(name).toContain(viewOf(STAFF_UPGRADE).child<UIText>('lbName')!.text);
  // The first round dismisses 50 alone from the card and leaves 2; the second dismisses both
  // others at once and leaves 0.
  for (const left of [2, 0]) {
    // Worked out before the press, while the promise is still on screen. Amounts are paired by
    // position, coins first and manuals second; a missing entry adds 0.
    const expected = purse().map((had, index) => had + (promised()[index] ?? 0));
    await tap(STAFF_DISMISSAL, 'BtnDismissal');
    await game.run(0.6);
    expect(purse()).toEqual(expected);
    expect(pool().count).toBe(left);
    // The card has to be gone too, as it would show somebody who has left.
    expect([isOpen(STAFF_UPGRADE), isOpen(REWARDS)]).toEqual([false, true]);
    await Zorv.uiManager.close(REWARDS);
    // Opens the second dismissal; after the last round nobody is left to dismiss.
    if (left) await tap(STAFF_POOLS, 'BtnDismiss');
    await game.run(0.6);
  }
});

test('whoever dismisses everybody is reminded of somebody better than a colleague at work', async () => {
  // Candidate 50 outdoes the chef and sets off the reminder.
  await enter(500, 10);
  await Zorv.uiManager.show(STAFF_POOLS);
  await game.run(0.6);
  await tap(STAFF_POOLS, 'BtnDismiss');
  await game.run(0.6);
  expect([isOpen(PROMPT), isOpen(STAFF_DISMISSAL)]).toEqual([true, false]);
  expect(viewOf(PROMPT).child<UIText>('lbContent')!.text).toContain(I18n.t(staff(50).name));
  await tap(PROMPT, 'BtnCancel2');
  await game.run(0.6);
  // Cancelling ends the whole attempt, so the next one has to start from the pool again.
  expect(isOpen(STAFF_DISMISSAL)).toBe(false);
  await tap(STAFF_POOLS, 'BtnDismiss');
  await game.run(0.6);
  await tap(PROMPT, 'btnConfirm');
  await game.run(0.6);
  expect(isOpen(STAFF_DISMISSAL)).toBe(true);
});
