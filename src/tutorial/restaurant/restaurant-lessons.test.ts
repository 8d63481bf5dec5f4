/*
 * Runs the restaurant lessons in a simulated game, mostly for a player at level 8, and checks
 * where they lead, what they say and when they end. Most cases shape the player's data first,
 * start a lesson or open the window that sets it off, and then follow the hints. Others leave the
 * path on purpose by closing windows, opening rewards early or coming back later. What must not
 * appear is checked with a spy on uiManager.show.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { viewOf } from '@test/fixtures/main-screen';
import { followUntil, startGame, startLesson } from '@test/fixtures/tutorial';
import { expect, test, vi } from 'vitest';
import { EventType, GuideStepId, ItemId, UIName } from '@/game/common/vocabulary';
import { GuideModel } from '@/models/guide/guide-model';
import { TutorialManager } from '@/services/tutorial-manager';
import type { UIResearchWindow } from '@/ui/research/ui-research-window';
import { startTutorial } from '../../../tools/hints';

/** She comes with an early main task. */
const WAITER = 7;
const RESUME_REQUEST = 1003;
/** Posts beyond these are those of barbecue and garden. */
const KITCHEN_POSTS = 9;

const isRunning = () => TutorialManager.getInstance().isRunningTutorial();
/**
 * Asks the guide model whether the lesson counts as done, which is more than isRunning can tell: a
 * lesson may have stopped without that.
 */
const isKnown = (lesson: keyof typeof GuideStepId) =>
  Zorv.modelManager.getModel(GuideModel)!.isGuideDone(GuideStepId[lesson]);

test.each([
  'BUFF_1',
  'BUFF_2',
  'COOKBOOK_STUDY',
  'COOKBOOK_UPGRADE',
  'DINER_FAVOR',
  'HIRE_WAITER',
  'INSPIRATION',
  'RESUME_REFRESH',
] as const)('whoever taps what %s points at gets to its end', async (lesson) => {
  await startLesson(lesson, 8);
  await followUntil(() => !isRunning());
  expect(isKnown(lesson)).toBe(true);
  // What the last tap has opened belongs to this player.
  await game.run(1);
});

test('who invents a dish before the words about it have their turn does not hear them afterwards', async () => {
  await startGame({ level: 8 });
  const { uiManager } = Zorv;
  // Clears both the queue and the screen, so that windows left from the start of the game neither
  // cover nor delay the lesson.
  uiManager.clearWaiting();
  uiManager.closeAll();
  await game.run(1);
  await uiManager.show(UIName.RESEARCH);
  startTutorial('COOKBOOK_STUDY');
  await game.run(1);
  // Makes sure of the situation under test: the words are queued behind the open research window
  // and have not been shown.
  expect(uiManager.isWaiting(UIName.DIALOG)).toBe(true);
  // Installed after the dialogue was queued and before the tap, so the calls it records are those
  // that follow the tap.
  const show = vi.spyOn(uiManager, 'show');
  tapOn((uiManager.get(UIName.RESEARCH) as UIResearchWindow).btnUpgrade.node);
  await followUntil(() => !uiManager.isTop(), 30);
  await game.run(1);
  expect(show.mock.calls.map(([name]) => name)).not.toContain(UIName.DIALOG);
});

test('gems that wait at new dishes do not end the lesson about better ones', async () => {
  await startGame({
    level: 8,
    change: ({ dishes }) => {
      // Leaves the gems of each dish untaken, so the lesson has to get past them before a dish can
      // be upgraded.
      for (const dish of dishes) dish.unlockReward = false;
    },
  });
  Zorv.uiManager.clearWaiting();
  Zorv.uiManager.closeAll();
  await game.run(1);
  startTutorial('COOKBOOK_UPGRADE');
  await followUntil(() => Zorv.uiManager.isOpen(UIName.DISH_UPGRADE_FINISH));
});

test('in the roster, whoever has learnt enough to train others is shown who can be trained, wherever posts are free', async () => {
  await startGame({
    level: 8,
    change: ({ employees }) => {
      // Picks the waiter's record that holds a post, that is, a SlotId above 0; the `!` makes the
      // test fail at once if there is none.
      const waiter = employees.find(({ staffId, SlotId }) => staffId === WAITER && SlotId > 0)!;
      waiter.level = 1;
      // Strictly greater: slot 9 stays filled, while 10 and above are vacated.
      for (const employee of employees) if (employee.SlotId > KITCHEN_POSTS) employee.SlotId = 0;
    },
  });
  Zorv.uiManager.clearWaiting();
  Zorv.uiManager.closeAll();
  await Zorv.uiManager.show(UIName.STAFF_ROSTER);
  await followUntil(() => !isRunning());
  // Both must hold: the lesson is recorded as done, and the training window it leads to is open.
  expect([isKnown('STAFF_UPGRADE'), Zorv.uiManager.isOpen(UIName.STAFF_UPGRADE)]).toEqual([true, true]);
});

test('nobody is shown a training that he cannot pay yet', async () => {
  await startGame({
    level: 8,
    change: ({ employees, bag }) => {
      employees.find(({ staffId, SlotId }) => staffId === WAITER && SlotId > 0)!.level = 1;
      // The waiter at level 1 could be trained as in the case before; the empty purse is what must
      // keep the lesson away.
      bag[ItemId.COIN] = 0;
    },
  });
  Zorv.uiManager.clearWaiting();
  Zorv.uiManager.closeAll();
  await Zorv.uiManager.show(UIName.STAFF_ROSTER);
  await game.run(2);
  expect(isRunning()).toBe(false);
});

test('who has trained everybody already sees no light in the roster', async () => {
  await startGame({
    level: 8,
    change: ({ employees }) => {
      // Raises level 1 to 2 and leaves a 5 at 5, so nobody is left below 2.
      for (const employee of employees) employee.level = Math.max(employee.level, 2);
    },
  });
  Zorv.uiManager.clearWaiting();
  Zorv.uiManager.closeAll();
  await Zorv.uiManager.show(UIName.STAFF_ROSTER);
  // Spied only after the roster is open, so an empty list of calls means that the lesson has
  // opened nothing.
  const show = vi.spyOn(Zorv.uiManager, 'show');
  await game.run(2);
  // The lesson counts as done although it is not running and has shown no window.
  expect([isKnown('STAFF_UPGRADE'), isRunning(), show.mock.calls]).toEqual([true, false, []]);
});

test('a dish whose gems nobody has taken yet needs a second tap, which is pointed at, too', async () => {
  await startGame({
    level: 8,
    change: ({ dishes }) => {
      for (const dish of Object.values(dishes)) dish.unlockReward = false;
    },
  });
  Zorv.uiManager.clearWaiting();
  Zorv.uiManager.closeAll();
  expect(startTutorial('COOKBOOK_UPGRADE')).toBeNull();
  await followUntil(() => Zorv.uiManager.isOpen(UIName.DISH_DETAILS), 20);
});

test.each(['DINER_FAVOR', 'INSPIRATION'] as const)(
  '%s does not speak of a reward that came before it',
  async (lesson) => {
    await startLesson(lesson, 8);
    // These rewards do not come from the lesson, so closing them must not bring on its closing
    // words.
    await Zorv.uiManager.show(UIName.REWARDS, [{ id: ItemId.COIN, nums: 1 }]);
    await game.run(1);
    await Zorv.uiManager.close(UIName.REWARDS);
    await game.run(1);
    expect(Zorv.uiManager.isOpen(UIName.DIALOG)).toBe(false);
  },
);

test('rewards that are closed on the way to the quick scoop do not end its lesson', async () => {
  await startLesson('INSPIRATION', 8);
  const { uiManager } = Zorv;
  await followUntil(() => uiManager.isOpen(UIName.DISH_INSPIRATION));
  await game.run(1);
  uiManager.closeExclude([UIName.RESTAURANT, UIName.DISH_INSPIRATION]);
  await uiManager.show(UIName.REWARDS, [{ id: ItemId.INSPIRATION, nums: 1 }]);
  await uiManager.show(UIName.DISH_INSPIRATION_QUICKRETURNS, () => {});
  // The rewards close while the scoop's window is already open, a moment at which they could be
  // mistaken for its result.
  await uiManager.close(UIName.REWARDS);
  await game.run(1);
  // The mask is still up and no dialogue has come, so the lesson is still pointing.
  expect([UIName.GUIDE_MASK, UIName.DIALOG].map((name) => uiManager.isOpen(name))).toEqual([true, false]);
});

test('the lesson about the hiring board goes on for whoever has used up its free refreshes', async () => {
  await startGame({
    level: 8,
    change: ({ headHunter, sinceMidnight, bag }) => {
      headHunter.level = 1;
      // With the free refreshes used and no requests in the bag, the lesson cannot rely on the
      // free button, which is checked to be gone below.
      sinceMidnight.resumeFree = 3;
      bag[RESUME_REQUEST] = 0;
    },
  });
  Zorv.uiManager.clearWaiting();
  Zorv.uiManager.closeAll();
  await game.run(1);
  startTutorial('RESUME_REFRESH');
  await followUntil(() => Zorv.uiManager.isOpen(UIName.STAFF_RESUME));
  await game.run(0.5);
  expect(viewOf(UIName.STAFF_RESUME).child('btnFreeRefresh')!.node.running).toBe(false);
  await followUntil(() => Zorv.uiManager.isOpen(UIName.STAFF_HR_LVL), 20);
});

test('whose head hunter has learnt enough already is not sent into the question about that', async () => {
  await startLesson('RESUME_REFRESH', 8, ({ headHunter }) => {
    headHunter.level = 1;
    // Enough experience at level 1 that the level window must be reached without a PROMPT on the
    // way.
    headHunter.exp = 1000;
  });
  const show = vi.spyOn(Zorv.uiManager, 'show');
  await followUntil(() => Zorv.uiManager.isOpen(UIName.STAFF_HR_LVL));
  expect(show.mock.calls.map(([name]) => name)).not.toContain(UIName.PROMPT);
});

test('who turns back at the wishing pool and comes again is not told the same twice', async () => {
  await startLesson('INSPIRATION', 8);
  const { uiManager } = Zorv;
  await followUntil(() => uiManager.isOpen(UIName.DISH_INSPIRATION_QUICKRETURNS));
  // By now the words on the way to the quick scoop have been heard; on the second visit the mask
  // must be on top and not a dialogue.
  uiManager.closeAll();
  await uiManager.show(UIName.DISH_INSPIRATION);
  await game.run(1);
  expect(uiManager.getTop()!.uiname).toBe(UIName.GUIDE_MASK);
});

test('the boost that is pointed at runs with one tap', async () => {
  const session = await startLesson('BUFF_1', 8);
  await followUntil(() => session.player.buffs.length > 0);
});

test('an open menu makes way for the boosts that are pointed at', async () => {
  await startLesson('BUFF_2', 8);
  // Opens the menu by hand. The lesson asks main.wayTo for the boost button, and following the
  // hints must still end in the boost window.
  viewOf(UIName.RESTAURANT).controller('MenuCtrl')!.page = 1;
  await followUntil(() => Zorv.uiManager.isOpen(UIName.BUFF), 20);
});

test('who leaves the boosts without buying one hears the last word, and is free', async () => {
  await startLesson('BUFF_1', 8);
  await followUntil(() => Zorv.uiManager.isOpen(UIName.BUFF));
  await game.run(1);
  // Closing is enough for the farewell, bought or not: the close handler locks the screen for
  // three seconds, speaks and finishes.
  await Zorv.uiManager.close(UIName.BUFF);
  await followUntil(() => !isRunning(), 10);
});

test('who closes the cookbook in the middle of its lesson and then does nothing is shown the main task again', async () => {
  await startLesson('COOKBOOK_UPGRADE', 8);
  // Sends the idle signal directly, waits half a second and reads whether the main screen is on
  // the page that shows the main task.
  const isTaskShown = async () => {
    Zorv.eventManager.emit(EventType.PREVENT_STAY, true);
    await game.run(0.5);
    return viewOf(UIName.RESTAURANT).controller('GuideCtrl')!.page === 1;
  };
  await followUntil(() => Zorv.uiManager.isOpen(UIName.DISH));
  await game.run(1);
  await Zorv.uiManager.close(UIName.GUIDE_MASK);
  // The array is evaluated in order, so the mask is read after the idle signal. With the cookbook
  // open, the lesson's mask returns and not the main task.
  expect([await isTaskShown(), Zorv.uiManager.isOpen(UIName.GUIDE_MASK)]).toEqual([false, true]);

  await Zorv.uiManager.close(UIName.GUIDE_MASK);
  await Zorv.uiManager.close(UIName.DISH);
  // Once the cookbook is closed, idling shows the main task although the lesson is still running.
  expect([await isTaskShown(), isRunning()]).toEqual([true, true]);
});
