/*
 * Plays the opening lessons against a test server, tapping what is pointed at until a condition
 * holds, and then checks the player's progress. Continuity comes from the server object: starting
 * a new game on an old session's server brings back the same player. The cases disturb the plain
 * run in turn with staff who are faster, an open window, restarts, lost replies and stray taps.
 */
import { game } from '@engine/game';
import { host } from '@engine/host';
import { seededRandom, tapOn } from '@engine/testing';
import { followUntil, startGame, startLesson } from '@test/fixtures/tutorial';
import { expect, test, vi } from 'vitest';
import { FurnitureId, ItemId, UIName } from '@/game/common/vocabulary';
import { TutorialManager } from '@/services/tutorial-manager';
import { findHint } from '../../../tools/hints';

const isRunning = () => TutorialManager.getInstance().isRunningTutorial();

test('a newcomer who taps what is pointed at has served the first guest within three minutes', async () => {
  const session = await startGame({ rules: { hasOpening: true } });
  const start = host.clock.now();
  await followUntil(() => !isRunning());
  expect((host.clock.now() - start) / 1000).toBeLessThan(120);
  expect(session.player).toMatchObject({ guideStep: 3, mainTask: { id: 2, status: 1 } });

  // The same server means a returning player; the five seconds give the opening time to start, if
  // it were going to.
  await startGame({ server: session.server });
  await game.run(5);
  expect(isRunning(), 'a second time').toBe(false);
});

test('where waiters do the work, the lesson about guests ends by itself', async () => {
  await startLesson('ORDER', 5);
  // Bounded to 60 rounds, so a lesson that never ends fails the expectation below and does not
  // hang the test.
  for (let second = 0; second < 60 && isRunning(); second++) await game.run(1);
  expect(isRunning()).toBe(false);
});

test('what is said about the first guest waits for whoever has gone shopping', async () => {
  await startLesson('ORDER', 5);
  const { uiManager } = Zorv;
  while (!uiManager.isOpen(UIName.GUIDE_MASK)) await game.run(1);
  await uiManager.show(UIName.DECORATION);
  for (let second = 0; second < 60; second++) {
    await game.run(1);
    expect(uiManager.getTop()!.uiname).toBe(UIName.DECORATION);
  }
  await uiManager.close(UIName.DECORATION);
  // Long enough for the remark that was held back and the three seconds of farewell after it.
  await game.run(5);
  expect(isRunning()).toBe(false);
});

test('the game can be left at any moment, and goes on where the player was', async () => {
  let session = await startGame({ rules: { hasOpening: true } });
  const left = new Set<string>();
  // Restarts only when a pair of guide step and top window is new, such as "1 undefined" with no
  // window open. Without the set, each round would restart and the opening could not get on.
  const leaveOnce = async () => {
    const moment = `${session.player.guideStep} ${Zorv.uiManager.getTop()?.uiname}`;
    if (left.has(moment)) return;
    left.add(moment);
    session = await startGame({ server: session.server });
  };
  while (session.player.mainTask.status === 0 || session.player.mainTask.id === 1) {
    const hint = findHint();
    if (hint) tapOn(hint);
    await game.run(1);
    await leaveOnce();
  }
});

test('answers that get lost hold nobody up, and nobody pays twice', async () => {
  const session = await startGame({ rules: { hasOpening: true } });
  const coins = session.player.bag[ItemId.COIN]!;
  const lost = new Set(['/furniture/OfPurchase', '/user/guide', '/task/reward']);
  // Bound before the spy replaces the method, so that losing reaches the real server and not
  // itself.
  const answer = session.server.answer.bind(session.server);
  const losing = async (request: Parameters<typeof answer>[0]) => {
    const reply = await answer(request);
    // The server has already handled the request when its reply is dropped, so a retry meets
    // changed data. Set.delete is true once per entry, so the next request to that path gets
    // through.
    if (lost.delete(request.path)) throw new Error('The line is dead');
    return reply;
  };
  vi.spyOn(session.server, 'answer').mockImplementation(losing);
  vi.spyOn(console, 'error').mockReturnValue();
  await followUntil(() => session.player.guideStep === 1);
  // Arms the loss again, now for the purchase of the first table.
  lost.add('/furniture/OfPurchase');
  await followUntil(() => !isRunning());
  expect(session.player).toMatchObject({ guideStep: 3, mainTask: { id: 2, status: 1 } });
  const { Cost } = session.server.tables.get('FurnitureLevel', 1, FurnitureId.DINING_TABLE_BEGIN)!;
  // The comparison is strict: with 100 coins and a price of 30, a balance of 70 would fail, so
  // some income must have arrived as well.
  expect(session.player.bag[ItemId.COIN]).toBeGreaterThan(coins - Cost);
});

test.each([1, 4])('who taps twice, and beside what is pointed at, gets there as well (%i)', async (seed) => {
  const session = await startGame({ rules: { hasOpening: true } });
  const random = seededRandom(seed);
  const tapSomewhere = () => {
    // With random() between 0 and 1, x lies between -540 and 540 and y between -960 and 960; 0.75
    // gives 270 and 480.
    const point = { x: (random() - 0.5) * 1080, y: (random() - 0.5) * 1920 };
    for (const finger of [0, 0]) {
      game.press(finger, point);
      game.release(finger, point);
      game.step();
    }
  };
  // The condition carries the disturbance: whenever it is checked, a stray double tap lands first.
  await followUntil(() => {
    tapSomewhere();
    const { id, status } = session.player.mainTask;
    return id > 2 || (id === 2 && status === 1);
  });
});
