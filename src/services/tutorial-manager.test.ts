/*
 * Drives TutorialManager with stub tutorials and checks which of them each request starts. The
 * setup logs in, registers one-step tutorials in a fresh manager state and hands back `during`,
 * which performs an action and returns the keys started by it. The stubs share one list of starts,
 * one listener to end with and one flag for a player who has gone away, so a test steers whichever
 * step runs without holding it.
 */
import { logIn, openFunctions, receive, settled } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { FuncId, FurnitureId, GuideKey, GuideStepId, NetHttpApi } from '@/game/common/vocabulary';
import { TutorialManager, type Tutorials } from './tutorial-manager';
import type { QueuedStep } from './tutorial-queue';

const { BUFF_1, BUFF_2, LUCKY_GAME, DINER_FAVOR, COLLECTIBLE, GARDEN_ENTER, GARDEN_WISH_POOL, GARDEN_BREED, BBQ } =
  GuideKey;

/** Tutorials of one step that only notes its start; `end` ends the one that runs. */
async function prepare(isOpen: boolean) {
  let session = await logIn();
  if (isOpen) {
    // The functions are opened on the server's side, so a second login to the same server is
    // needed before the client's models know of them.
    session.server.change(session.player, ({ player }) => openFunctions(player));
    session = await logIn({ server: session.server });
  }
  const started: GuideKey[] = [];
  // Each step that receives a listener overwrites this, so it belongs to the step that ran last.
  // Before the first step it does nothing.
  let end: (next?: GuideKey) => void = () => {};
  const player = { isAway: false };
  const one = (key: GuideKey, step: GuideStepId, func?: FuncId) => {
    class Step implements QueuedStep {
      setCompleteListener(listener: typeof end) {
        end = listener;
      }
      init() {}
      get isLeft() {
        return player.isAway;
      }
      execute() {
        started.push(key);
      }
    }
    return { [key]: { func, steps: [[step, async () => Step]] } } as Tutorials;
  };
  // The other garden lessons are left out: they have no steps, so a visit to the garden comes to
  // GARDEN_WISH_POOL first.
  const tutorials = {
    ...one(BUFF_1, GuideStepId.BUFF_1, FuncId.BUFF_SOLICIT_DINER),
    ...one(BUFF_2, GuideStepId.BUFF_2),
    ...one(LUCKY_GAME, GuideStepId.LUCKY_GAME),
    ...one(DINER_FAVOR, GuideStepId.DINER_FAVOR),
    ...one(COLLECTIBLE, GuideStepId.COLLECTIBLE, FuncId.COLLECT),
    ...one(GARDEN_ENTER, GuideStepId.GARDEN_ENTER, FuncId.GARDEN),
    ...one(BBQ, GuideStepId.BBQ, FuncId.BBQ),
    ...one(GARDEN_WISH_POOL, GuideStepId.GARDEN_WISH_POOL, FuncId.GARDEN),
    ...one(GARDEN_BREED, GuideStepId.GARDEN_BREED),
  };
  const manager = TutorialManager.getInstance();
  manager.init(tutorials);
  // A step is loaded through promises before it executes, so the list is read only after things
  // have settled. A copy is returned because the next call empties the shared list, and some tests
  // compare two results in one array.
  const during = async (act: () => void) => {
    started.length = 0;
    act();
    await settled();
    return [...started];
  };
  // Wrapped so that a test which has taken `end` out of the result still reaches the current
  // listener, not the one from the time of the setup.
  return { manager, tutorials, during, player, end: (next?: GuideKey) => end(next) };
}

test('one tutorial runs at a time, each once, and one can lead to the next', async () => {
  const { manager, during, end } = await prepare(true);
  const start = (key: GuideKey) => during(() => manager.onTutorialStart(key));
  expect(await start(LUCKY_GAME)).toEqual([LUCKY_GAME]);
  expect([await start(BUFF_2), manager.isRunningTutorial()]).toEqual([[], true]);
  expect(await during(() => end(DINER_FAVOR))).toEqual([DINER_FAVOR]);
  // LUCKY_GAME lost its queue when it started, so naming it as the next one starts nothing.
  expect(await during(() => end(LUCKY_GAME))).toEqual([]);
  // The refused request above left BUFF_2 in its queue, so it can start now. TRAVEL was never
  // registered.
  expect([await start(BUFF_2), await start(GuideKey.TRAVEL)]).toEqual([[BUFF_2], []]);
});

test('one that the player has left gives way, and can begin again', async () => {
  const { manager, during, player } = await prepare(true);
  const start = (key: GuideKey) => during(() => manager.onTutorialStart(key));
  await start(LUCKY_GAME);
  player.isAway = true;
  // The flag holds for both steps: LUCKY_GAME gives way to BUFF_2 and is registered anew, then
  // BUFF_2 gives way to it in turn.
  expect([await start(BUFF_2), await start(LUCKY_GAME)]).toEqual([[BUFF_2], [LUCKY_GAME]]);
});

test('none starts before its function is open, or after it was finished in an earlier run', async () => {
  const newcomer = await prepare(false);
  expect(await newcomer.during(() => newcomer.manager.onTutorialStart(BUFF_1))).toEqual([]);

  const { manager, tutorials, during } = await prepare(true);
  manager.guideModel.setGuideRecord('TutorialBuff1', GuideStepId.BUFF_1);
  // Saved steps are left out when the queues are built, so they are built again after the record
  // is set.
  manager.init(tutorials);
  expect(await during(() => manager.onTutorialStart(BUFF_1))).toEqual([]);
  expect(await during(() => manager.checkTaskGuide({ id: 26 }))).toEqual([BUFF_2]);
});

test('a rise of the level starts the first that is due', async () => {
  const { manager, during, end } = await prepare(true);
  const rise = () => during(() => manager.onTutorialLevelStart());
  for (const [key, step] of [
    [COLLECTIBLE, GuideStepId.COLLECTIBLE],
    [GARDEN_ENTER, GuideStepId.GARDEN_ENTER],
    [BBQ, GuideStepId.BBQ],
  ] as const) {
    expect(await rise()).toEqual([key]);
    manager.guideModel.setGuideRecord(key, step);
    // The record alone is not enough: until the running tutorial ends, the next rise would be
    // refused.
    end();
  }
  expect(await rise()).toEqual([]);
});

test('nobody is shown the way to the garden in which he has planted something', async () => {
  const { manager, during } = await prepare(true);
  manager.guideModel.setGuideRecord(COLLECTIBLE, GuideStepId.COLLECTIBLE);
  manager.guideModel.setGuideRecord('GuideGardenPlant', GuideStepId.GARDEN_PLANT);
  // GARDEN_ENTER still has its queue, but its step counts as done once GARDEN_PLANT is recorded.
  // The records are looked up at each rise, so no new init is needed.
  expect(await during(() => manager.onTutorialLevelStart())).toEqual([BBQ]);
});

test('nobody is shown the way to the barbecue that he has furnished', async () => {
  const { manager, during } = await prepare(true);
  manager.guideModel.setGuideRecord(COLLECTIBLE, GuideStepId.COLLECTIBLE);
  manager.guideModel.setGuideRecord(GARDEN_ENTER, GuideStepId.GARDEN_ENTER);
  const furnitureList = [{ id: FurnitureId.BBQ_MAIN_TABLE, level: 1, inUse: true, unlock: true }];
  await receive(NetHttpApi.FURNITURE_USE, { furnitureList });
  expect(await during(() => manager.onTutorialLevelStart())).toEqual([]);
});

test('in the garden, a lesson that has nothing to show yet keeps no other waiting', async () => {
  const { manager, during, player, end } = await prepare(true);
  const enter = () => during(() => manager.onGardenTutorialStart());
  expect(await enter()).toEqual([GARDEN_WISH_POOL]);
  player.isAway = true;
  // The wish pool is still the running one and still first in line, but has no queue to start
  // from, so nothing begins. Once it has ended it is passed over, even without a saved record.
  expect(await enter()).toEqual([]);
  end();
  expect(await enter()).toEqual([GARDEN_BREED]);
});
