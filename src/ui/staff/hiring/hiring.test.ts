/*
 * Plays the hiring of staff through its windows: each test prepares a player, taps buttons by
 * name, lets game time run and then looks at open windows, the bag and the applicants. The time
 * between taps matters, because requests, prompts and windows answer asynchronously. Applicants
 * are followed by their ids, which shows whether a refresh has replaced them. The tests cover the
 * offer, a lack of coins, a full team, the kinds of refresh and what happens when taps come too
 * early or twice.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { heard, openFunctions } from '@test/fixtures/logged-in';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { EventType, ItemId, UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { StaffModel } from '@/models/staff/staff-model';
import type { BoardPlace } from './ui-staff-resume-controller';

const { STAFF_RESUME, STAFF_RESUME_DETAILS, STAFF_NEW, STAFF_HR_LVL, PROMPT, QUICK_SHOP } = UIName;
const staff = () => GameSystem.get(StaffModel);
const board = () => viewOf(STAFF_RESUME).child<UIList<BoardPlace>>('List')!;
/**
 * Applicants turn into their ids, while places that are still closed stay the level numbers that
 * open them.
 */
const places = () => board().items.map((place) => (typeof place === 'number' ? place : place.staff!.objectId));
/**
 * A window without a view gives undefined, which the comparison turns into false.
 */
const isOpen = (name: UIName) => viewOf(name)?.node.running === true;

/** The main task that asks for waiters, and so opens everything about them. */
const enter = (coins: number) =>
  openMainScreen({
    change: (player) => {
      player.level = 4;
      player.mainTask.id = 31;
      player.bag[ItemId.COIN] = coins;
    },
  });

/**
 * The first wait lets the board receive its list, the second lets the details window open. It
 * doesn't check that the window did open, so tests can use it for taps that must have no effect.
 */
async function openResume() {
  await game.run(0.6);
  tapOn(board().cellAt(0)!.child('btnCheckResume')!.node);
  await game.run(0.6);
}

test('the main task leads to a waiter, who is hired from his résumé and walks in', async () => {
  const session = await enter(5000);
  await tap(UIName.RESTAURANT, 'btnTask');
  await tap(UIName.TASK, 'btnGo');
  await game.run(0.6);
  const [waiter] = places();
  // One applicant has come; the next three places open at levels 4, 5 and 6 of the head hunter.
  expect(places()).toEqual([waiter, 4, 5, 6]);
  // Listening has to start before the offer, because the event is sent as soon as the newcomer's
  // window shows.
  const arrivals = heard(EventType.CREATE_STAFF_ONE);
  const toast = vi.spyOn(messages, 'toast');

  await openResume();
  const price = Number(viewOf(STAFF_RESUME_DETAILS).child<UIText>('BtnOffer.title')!.text);
  // Read after the details are open and before the offer, so that the difference is the price
  // alone.
  const before = session.player.bag[ItemId.COIN]!;
  await tap(STAFF_RESUME_DETAILS, 'BtnOffer');
  await game.run(0.5);
  expect(session.player.bag[ItemId.COIN]).toBe(before - price);
  const hired = staff().getStaffByObjectId(waiter!)!;
  expect(arrivals).toEqual([[hired]]);
  expect(viewOf(STAFF_RESUME_DETAILS).controller('StateCtrl')!.page, 'nobody can be hired twice').toBe(1);

  // Closing the introduction triggers what was put off until then: the toast about the new post
  // and the closing of the details.
  await tap(STAFF_NEW, 'BtnClose');
  expect(toast).toHaveBeenCalledOnce();
  await game.run(0.6);
  expect([isOpen(STAFF_RESUME_DETAILS), isOpen(STAFF_RESUME)]).toEqual([false, true]);
  expect(board().cellAt(0)!.controller('TypeControl')!.page).toBe(1);
});

test('who cannot pay is led to coins; who hires too many is asked first, and the best one takes over', async () => {
  const session = await enter(0);
  const { server } = session;
  await Zorv.uiManager.show(STAFF_RESUME);
  await openResume();
  await tap(STAFF_RESUME_DETAILS, 'BtnOffer');
  await game.run(0.5);
  // Coins are checked before any request is sent, so the applicant is still free to be hired
  // afterwards.
  expect(isOpen(QUICK_SHOP)).toBe(true);
  expect(session.player.resumes[0]!.isHired).toBe(false);

  // The same server goes on with a changed player, who can now pay but has no free post left.
  const busy = await openMainScreen({
    server,
    change: (player) => {
      player.bag[ItemId.COIN] = 5000;
      const [{ baseInfo }] = player.resumes as [(typeof player.resumes)[0]];
      // The rivals share the applicant's quality. Their high scores make the hire ask first, and
      // the initial score of 1 lets the newcomer count as the better one afterwards.
      const rival = {
        ...structuredClone(baseInfo),
        employeeScore: 500,
        baseEmployeeScore: 500,
        initialEmployeeScore: 1,
      };
      // Every place of a waiter that this player could have.
      player.employees = [3, 5, 8].map((SlotId, index) => ({ ...rival, uniqueId: 900 + index, SlotId }));
    },
  });
  await Zorv.uiManager.show(STAFF_RESUME);
  await openResume();
  await tap(STAFF_RESUME_DETAILS, 'BtnOffer');
  await game.run(0.5);
  // This answers the question whether to hire at all; the confirmation further down answers who
  // gets the post.
  await tap(PROMPT, 'btnConfirm');
  await game.run(0.5);
  await tap(STAFF_NEW, 'BtnClose');
  await game.run(0.5);
  // Set up only now, so that just the takeover itself can be counted.
  const replacements = heard(EventType.REPLACE_STAFF);
  await tap(PROMPT, 'btnConfirm');
  await game.run(0.5);
  expect(replacements).toHaveLength(1);
  // The first rival held place 3 and has lost it: 0 stands for no post.
  expect(busy.player.employees.find(({ uniqueId }) => uniqueId === 900)!.SlotId).toBe(0);
});

test('a full team leads to those who could leave', async () => {
  const session = await openMainScreen({
    change: (player) => {
      const [chef] = player.employees as [(typeof player.employees)[0]];
      // Ids 100 to 197 add 98 people without a post, who count towards the size of the team all
      // the same.
      for (let uniqueId = 100; uniqueId < 198; uniqueId++) player.employees.push({ ...chef, uniqueId, SlotId: 0 });
    },
  });
  openFunctions(session.player);
  await Zorv.uiManager.show(STAFF_RESUME);
  await openResume();
  await tap(STAFF_RESUME_DETAILS, 'BtnOffer');
  await game.run(0.5);
  expect(isOpen(UIName.STAFF_POOLS)).toBe(true);
  expect(session.player.resumes[0]!.isHired).toBe(false);
});

test('others come for nothing, then for coins; whoever is good is not sent away by accident', async () => {
  const session = await enter(1000);
  await Zorv.uiManager.show(STAFF_RESUME);
  await game.run(0.2);
  const [first] = places();
  await tap(STAFF_RESUME, 'btnFreeRefresh');
  await game.run(0.5);
  // Declining the question about lost applicants must leave the board as it was.
  await tap(PROMPT, 'BtnCancel2');
  expect(places()[0]).toBe(first);

  await tap(STAFF_RESUME, 'btnFreeRefresh');
  await game.run(0.5);
  // The tick silences that question, so the next prompt in this test can only be the one about the
  // head hunter.
  await tap(PROMPT, 'compTodayNoTip.btnNoTip');
  await tap(PROMPT, 'btnConfirm');
  await game.run(0.5);
  expect(places()[0]).not.toBe(first);

  // One refresh is what the head hunter needs for her next level. Confirming leads to her and refreshes nothing.
  const [second] = places();
  await tap(STAFF_RESUME, 'btnFreeRefresh');
  await game.run(0.5);
  await tap(PROMPT, 'btnConfirm');
  await game.run(0.5);
  expect([isOpen(STAFF_HR_LVL), places()[0]]).toEqual([true, second]);
  await tap(STAFF_HR_LVL, 'btnUpgrade');
  await game.run(0.5);
  expect(viewOf(STAFF_HR_LVL).child<UIText>('lbLvl')!.text).toBe('2');
  await tap(STAFF_HR_LVL, 'BtnClose');

  // No prompt is answered here: the question about loss is silenced, and the new level needs more
  // experience before the next upgrade is offered.
  for (let free = 0; free < 2; free++) await tap(STAFF_RESUME, 'btnFreeRefresh');
  await game.run(0.5);
  // Read after the upgrade, which costs coins too, so that the 400 belong to the refresh alone.
  const before = session.player.bag[ItemId.COIN]!;
  await tap(STAFF_RESUME, 'btnCoinRefresh');
  await game.run(0.5);
  expect(session.player.bag[ItemId.COIN]).toBe(before - 400);
});

test('nobody who is being sent away can be looked at', async () => {
  const { net } = await enter(0);
  // Keeps the question about lost applicants away, so that the tap leads straight to the request.
  Zorv.storage.set('RESUME_REFRESH', Number.MAX_SAFE_INTEGER);
  await Zorv.uiManager.show(STAFF_RESUME);
  // Lets the test decide when the reply comes; until answer is called the refresh stays under way.
  let answer = () => {};
  const late = new Promise<null>((resolve) => {
    answer = () => resolve(null);
  });
  // The request made on opening has to be finished first, since a refresh is refused while another
  // request runs.
  await game.run(0.6);
  vi.spyOn(net, 'reqStaffResumeList').mockReturnValueOnce(late);
  await tap(STAFF_RESUME, 'btnFreeRefresh');
  await openResume();
  expect(isOpen(STAFF_RESUME_DETAILS)).toBe(false);
  // A null reply changes nothing on the board but still ends the request, so the same applicant
  // can be opened again.
  answer();
  await openResume();
  expect(isOpen(STAFF_RESUME_DETAILS)).toBe(true);
});

test('two quick taps on the video pay for one refresh', async () => {
  const session = await openMainScreen({
    change: (player) => {
      player.level = 4;
      player.mainTask.id = 31;
      player.bag[ItemId.AD_FREE] = 2;
    },
  });
  Zorv.storage.set('RESUME_REFRESH', Number.MAX_SAFE_INTEGER);
  await Zorv.uiManager.show(STAFF_RESUME);
  await game.run(0.6);
  const { node } = viewOf(STAFF_RESUME).child('btnAdRefresh')!;
  // Both taps come before any time passes. The count of requests wouldn't stop the second one,
  // because it rises only after the video is paid.
  tapOn(node);
  tapOn(node);
  await game.run(0.5);
  // One refresh gives one point of experience, and one of the two free passes is left.
  expect([session.player.headHunter.exp, session.player.bag[ItemId.AD_FREE]]).toEqual([1, 1]);
});

test('a newcomer is introduced with the quality that the card shows', async () => {
  await openMainScreen({ change: ({ employees }) => Object.assign(employees[0]!, { quality: 5 }) });
  await Zorv.uiManager.show(STAFF_NEW, staff().getStaffByObjectId(1)!);
  // Quality 5 belongs to page 4, because pages start at 0.
  expect(viewOf(STAFF_NEW).controller('QualityCtrl')!.page).toBe(4);
});
