/*
 * Runs small scripts as tutorial steps in a started game and checks when hints appear, vanish,
 * come back and let the script go on. `teach` starts both; the tests then tap, close windows or
 * change rooms, let game time pass with `game.run`, and look at what was heard and what is open.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { startGame } from '@test/fixtures/tutorial';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { UIManager } from '@/framework/ui/ui-manager';
import { EntityType, EventType, FurnitureId, GuideStepId, RoomType, UIName } from '@/game/common/vocabulary';
import type { UIRestaurantWindow } from '@/ui/main-screen/ui-restaurant-window';
import { GameMapManager } from '@/world/map/game-map-manager';
import { findHint } from '../../tools/hints';
import { TutorialStep, type WindowInterest } from './tutorial-step';

const { RESTAURANT, TASK, GUIDE_MASK } = UIName;

/**
 * A step whose script comes from the test. `heard` gets 'tasks' when the task window opens and
 * 'end' once the script is through, so its order shows what came first.
 */
class Lesson extends TutorialStep {
  readonly heard: string[] = [];

  constructor(private readonly script: (lesson: Lesson) => Promise<void>) {
    super(GuideStepId.BUFF_1);
  }

  override listUIEventHandler(): WindowInterest[] {
    return [{ eventType: UIManager.EVENT_SHOW, uiName: TASK, handler: () => this.heard.push('tasks') }];
  }

  async execute() {
    await this.script(this);
    this.heard.push('end');
  }

  /**
   * Arrow functions as fields open the protected methods to the tests and keep `this` when handed
   * on bare, as in `then(lesson.pointAtTask)`.
   */
  pointAtTask = () => this.pointAt(RESTAURANT, (main: UIRestaurantWindow) => main.btnTask, { saves: 'Lesson' });
  pointAtGo = () => this.pointAt(TASK, ({ view }) => view.child('btnGo'));
  pointAtPool = () => this.pointAtWorld(poolNode());
  leaveHandOnPool = () => this.handOn(poolNode);
}

const poolNode = () => Zorv.entityManager.getEntityByTypeAndId(EntityType.FURNITURE, FurnitureId.WISH_POOL)!.node;

async function teach(script: (lesson: Lesson) => Promise<void>) {
  const session = await startGame();
  Zorv.uiManager.closeAll();
  await game.run(1);
  const lesson = new Lesson(script);
  const onComplete = vi.fn();
  lesson.setCompleteListener(onComplete);
  // Comes before `execute`, or the step could miss windows that its script opens.
  lesson.init();
  // Not awaited, because a script may wait for a tap that the test gives only after `teach` has
  // returned.
  void lesson.execute();
  await game.run(1);
  return { lesson, onComplete, session };
}

test('the player does what is pointed at, and the step goes on', async () => {
  const { lesson, session } = await teach((lesson) => lesson.pointAtTask());
  expect(session.player.guideRecords).toContainEqual({ key: 'Lesson', value: GuideStepId.BUFF_1 });
  tapOn(findHint()!);
  await game.run(1);
  // The tap itself lets the script go on; the window that it opens is heard of later.
  expect([lesson.heard, Zorv.uiManager.isOpen(GUIDE_MASK)]).toEqual([['end', 'tasks'], false]);
});

test('what stands in the world can be tapped where the screen shows it', async () => {
  const { lesson } = await teach((lesson) => lesson.pointAtPool());
  tapOn(findHint()!);
  await game.run(0.5);
  expect([lesson.heard, Zorv.uiManager.isOpen(GUIDE_MASK)]).toEqual([['end'], false]);
});

test('what has opened meanwhile is read first', async () => {
  await teach((lesson) => Zorv.uiManager.show(TASK).then(lesson.pointAtTask));
  // The hint for the main screen is queued behind the open task window.
  const isShown = [Zorv.uiManager.isOpen(GUIDE_MASK)];
  await Zorv.uiManager.close(TASK);
  expect([...isShown, Zorv.uiManager.isOpen(GUIDE_MASK)]).toEqual([false, true]);
});

test('a hint that still waits is not given to a player who is further already', async () => {
  const { lesson } = await teach((lesson) => Zorv.uiManager.show(TASK).then(lesson.pointAtTask));
  // Opens its mask at once, as the task window is not the main one, and drops the hint still
  // queued for the main screen.
  void lesson.pointAtGo();
  await game.run(1);
  const isShown = [Zorv.uiManager.isOpen(GUIDE_MASK)];
  await Zorv.uiManager.close(TASK);
  await game.run(1);
  expect([...isShown, Zorv.uiManager.isOpen(GUIDE_MASK)]).toEqual([true, false]);
});

test('who has closed a hint and does nothing gets it again', async () => {
  await teach((lesson) => lesson.pointAtTask());
  await Zorv.uiManager.close(GUIDE_MASK);
  // Stands in for the player's idling, upon which the step shows its present hint again.
  Zorv.eventManager.emit(EventType.PREVENT_STAY, true);
  await game.run(0.5);
  expect(Zorv.uiManager.isOpen(GUIDE_MASK)).toBe(true);
});

test('a step that is over points at nothing, hears nothing and never goes on', async () => {
  const { lesson, onComplete } = await teach((lesson) => lesson.pointAtTask());
  lesson.finish();
  await game.run(0.5);
  expect([findHint(), onComplete.mock.calls.length]).toEqual([null, 1]);
  await Zorv.uiManager.show(TASK);
  await game.run(1);
  // Neither 'tasks' nor 'end': the listeners are gone, and the script's wait never resolves.
  expect(lesson.heard).toEqual([]);
});

test('a hand in another room holds no other lesson up', async () => {
  const { lesson } = await teach((lesson) => lesson.leaveHandOnPool());
  const isLeft = [lesson.isLeft];
  for (const room of [RoomType.GARDEN, RoomType.KITCHEN]) {
    GameSystem.get(GameMapManager).switch(room);
    await game.run(5);
    isLeft.push(lesson.isLeft);
  }
  // The pool's node runs only while the kitchen is shown: in the garden the step counts as left,
  // back in the kitchen it no longer does.
  expect(isLeft).toEqual([false, true, false]);
});

test('a step is left once the player has closed what it led to', async () => {
  const { lesson } = await teach((lesson) => lesson.pointAtTask());
  const isLeft = [lesson.isLeft];
  tapOn(findHint()!);
  await game.run(1);
  isLeft.push(lesson.isLeft);
  await Zorv.uiManager.close(TASK);
  // In turn: the mask is open, the task window is open, neither is.
  expect([...isLeft, lesson.isLeft]).toEqual([false, false, true]);
});
