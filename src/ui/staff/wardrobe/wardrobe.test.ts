/*
 * Plays through the wardrobe and the employee card with real taps against a test server. `enter`
 * prepares a player who has Bo with the given outfits, `choose` selects one in the list, and the
 * tests then compare the server's record, the client's model and the open windows. The waits
 * between the steps leave time for animations and replies.
 */
import { game } from '@engine/game';
import { fingerOn, tapOn } from '@engine/testing';
import { createEmployee } from '@server/rules/employees';
import type { Turn } from '@server/turn';
import { heard } from '@test/fixtures/logged-in';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIList } from '@uikit';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { EventType, ItemId, UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { StaffModel } from '@/models/staff/staff-model';
import type { StaffSkinData } from '@/models/staff/staff-skin-data';

const { STAFF_WARDROBE, STAFF_DETAILS, STAFF_PROMOTION, STAFF_QUALITY_UPGRADE, REWARDS, SKILL_DETAILS } = UIName;
/** Old Bo, the waiter; clothes raise his quality from 3 to 4, 5 and 6. */
const BO = 7;
const [APRON, SECOND, THIRD, BEST] = [701, 702, 703, 704];

const bo = () => GameSystem.get(StaffModel).getStaffById(BO)!;
/**
 * A window that has no view gives undefined, which counts as not open.
 */
const isOpen = (window: UIName) => viewOf(window)?.node.running === true;
const list = () => viewOf(STAFF_WARDROBE).child<UIList<StaffSkinData>>('List')!;

async function choose(skin: number) {
  await game.run(0.6);
  const index = list().items.findIndex(({ id }) => id === skin);
  // Brings the cell into view first, so that there is one to tap.
  list().scrollTo(index);
  tapOn(list().cellAt(index)!.node);
}

/** A player with Bo, who has some clothes and has not unpacked others. */
async function enter(skins: number[], skinsPendingActivation: number[], quality = 3) {
  // The first start only provides a server and a player to change; the second reads the changed
  // record from the same server.
  const { server, player } = await openMainScreen();
  server.change(player, (turn: Turn) => {
    turn.player.employees.push({
      ...createEmployee(turn, BO, quality),
      SlotId: 3,
      level: 2,
      skins,
      skinsPendingActivation,
    });
  });
  return openMainScreen({ server });
}

test('clothes are put on and taken off, and the world sees it', async () => {
  const session = await enter([APRON, SECOND], []);
  await Zorv.uiManager.show(STAFF_WARDROBE, bo());
  // The list runs opposite to the controller's order: the two outfits he lacks come first, with
  // quality 5 before 6, then the one he has, and the worn one last.
  expect(list().items.map(({ id }) => id)).toEqual([THIRD, BEST, SECOND, APRON]);
  const changes = heard(EventType.CHANGE_STAFF_SKIN);
  await choose(SECOND);
  // The finger is fixed to the place of the button, so the second tap lands there whatever the
  // button has become.
  const tapThere = fingerOn(viewOf(STAFF_WARDROBE).child('BtnSkin')!.node);
  for (const _ of ['puts it on', 'does not take it off']) {
    tapThere();
    await game.run(0.5);
  }
  await game.run(1);
  const worn = () => session.player.employees[1]!.skinId;
  // Bo was added behind the first employee, hence index 1. Page 3 is `TAKE_OFF`.
  expect([worn(), viewOf(STAFF_WARDROBE).controller('StateCtrl')!.page]).toEqual([SECOND, 3]);
  await tap(STAFF_WARDROBE, 'BtnUnequipped');
  await game.run(0.5);
  // Off again means the apron is worn; the second outfit is still selected, and page 2 offers to
  // put it on.
  expect([worn(), viewOf(STAFF_WARDROBE).controller('StateCtrl')!.page]).toEqual([APRON, 2]);
  // One for putting on, one for taking off.
  expect(changes).toHaveLength(2);
});

test('new clothes with a skill bring a promotion, which pays the training back', async () => {
  const session = await enter([APRON], [SECOND]);
  const before = session.player.bag[ItemId.COIN]!;
  await Zorv.uiManager.show(STAFF_WARDROBE, bo());
  await choose(SECOND);
  await tap(STAFF_WARDROBE, 'BtnActive');
  await game.run(0.6);
  expect([isOpen(STAFF_WARDROBE), isOpen(STAFF_PROMOTION)]).toEqual([false, true]);
  await tap(STAFF_PROMOTION, 'BtnPromotion');
  await game.run(0.6);
  // The promotion raises quality 3 to 4, sets level 2 back to 1 and puts the new outfit on.
  expect([bo().quality, bo().level, bo().usedSkin!.id]).toEqual([4, 1, SECOND]);
  expect(session.player.bag[ItemId.COIN]).toBeGreaterThan(before);
  // The rewards wait until the window of the promotion is closed.
  expect([isOpen(STAFF_QUALITY_UPGRADE), isOpen(REWARDS)]).toEqual([true, false]);
  await tap(STAFF_QUALITY_UPGRADE, 'BtnClose');
  await game.run(0.6);
  expect(isOpen(REWARDS)).toBe(true);
  expect(viewOf(STAFF_PROMOTION).controller('TypeCtrl')!.page, 'the next one is still to be had').toBe(1);
});

test('whoever has the best already just wears what comes later', async () => {
  // Quality 6 is above that of the second outfit, so the button puts it on without a promotion.
  await enter([APRON, BEST], [SECOND], 6);
  await Zorv.uiManager.show(STAFF_WARDROBE, bo());
  await choose(SECOND);
  await tap(STAFF_WARDROBE, 'BtnSkin');
  await game.run(0.5);
  // Quality and level stay as they were; only the outfit changes.
  expect([bo().quality, bo().level, bo().usedSkin!.id]).toEqual([6, 2, SECOND]);
});

test('the card calls only those clothes missing that the player does not have', async () => {
  await enter([APRON], [SECOND]);
  const toast = vi.spyOn(messages, 'toast');
  await Zorv.uiManager.show(STAFF_DETAILS, bo().objectId);
  const toasts: number[] = [];
  for (const index of [0, 1]) {
    await game.run(0.6);
    tapOn(viewOf(STAFF_DETAILS).child<UIList>('SkillsList')!.cellAt(index)!.node);
    await game.run(0.6);
    // The spy counts all calls so far, so 0 and then 1 means that only the second tap brought a
    // toast.
    toasts.push(toast.mock.calls.length);
    await Zorv.uiManager.close(SKILL_DETAILS);
  }
  expect(toasts).toEqual([0, 1]);
});
