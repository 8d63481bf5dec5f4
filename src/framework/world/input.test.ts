/*
 * Plays fingers, frames and events against the drag manager, `GestureTouchController` and
 * `OperationMonitor`. Presses and moves are queued on the game and followed by a step before the
 * result is read. Times are counted in frames, 60 to the second.
 */
import { game } from '@engine/game';
import { Node } from '@engine/node';
import { Prefab } from '@engine/prefab';
import { Skeleton, SkeletonData } from '@engine/skeleton';
import { tapOn } from '@engine/testing';
import { viewport } from '@engine/viewport';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { DragDropEventType } from './drag-drop-manager';
import { GestureTouchController } from './gesture-touch-controller';
import { OperationMonitor } from './operation-monitor';

beforeEach(() => freshGame());

test('a drag is told from start to end, and what lies below still hears the finger', () => {
  const told: unknown[][] = [];
  for (const event of [DragDropEventType.DRAG_START, DragDropEventType.DRAG_MOVE, DragDropEventType.DRAG_END]) {
    // Records how many arguments came and the last one, which is the dragged data in all three
    // events.
    Zorv.dragDropManager.on(event, (...args: unknown[]) => told.push([event, args.length, args.at(-1)]));
  }
  const field = new Node();
  field.width = field.height = 500;
  const moved = vi.fn();
  field.on('touchmove', moved);
  game.scene.add(field);

  game.press(1, { x: 0, y: 0 });
  game.step();
  // A press alone is no drag; nothing is told before `startDrag`.
  expect(told).toEqual([]);
  const agent = new Node('Seed');
  Zorv.dragDropManager.startDrag(agent, '', 'tulip');
  game.move(1, { x: 30, y: 40 });
  game.step();
  expect(agent.position).toEqual({ x: 30, y: 40 });
  game.release(1, { x: 30, y: 40 });
  game.step();
  expect(told).toEqual([
    [DragDropEventType.DRAG_START, 1, 'tulip'],
    [DragDropEventType.DRAG_MOVE, 2, 'tulip'],
    [DragDropEventType.DRAG_END, 2, 'tulip'],
  ]);
  // The end of the drag destroys the agent, and the field below has heard the one movement in
  // spite of the drag.
  expect([agent.alive, moved.mock.calls.length]).toEqual([false, 1]);
});

describe('GestureTouchController', () => {
  function picture() {
    const node = new Node();
    // Leaves 50 units of play to either side and none up or down.
    node.width = viewport.width + 100;
    node.height = viewport.height;
    game.stage.add(node);
    node.attach(GestureTouchController);
    // The controller adds its listeners in `start`, so a frame has to pass before the first touch.
    game.step();
    return node;
  }

  test('pans once the finger has moved enough, and never shows what lies beyond an edge', () => {
    const node = picture();
    game.press(1, { x: 0, y: 0 });
    // A movement of 2 equals `moveOffset` and does not pan yet.
    game.move(1, { x: 2, y: 0 });
    game.step();
    expect(node.x).toBe(0);
    game.move(1, { x: 32, y: 30 });
    game.step();
    // The step is 30 both ways, but the height equals the screen's, so y cannot change.
    expect(node.position).toEqual({ x: 30, y: 0 });
    game.move(1, { x: 62, y: 30 });
    game.step();
    // A further 30 would reach 60, beyond the limit of 50. The whole step is dropped, so x stays
    // at 30 and does not go to 50.
    expect(node.x).toBe(30);
  });

  test('two fingers scale it within its limits', () => {
    const node = picture();
    game.press(1, { x: -100, y: 0 });
    game.press(2, { x: 100, y: 0 });
    game.step();
    game.move(2, { x: 150, y: 0 });
    game.step();
    // The fingers are now 250 apart and moved 50 away from each other: (250 + 50) / 250 = 1.2.
    expect(node.scale).toBeCloseTo(1.2);
    game.move(2, { x: 1000, y: 0 });
    game.step();
    // This spread asks for a scale of about 2.3, above `maxScale`, so the old one stays.
    expect(node.scale).toBeCloseTo(1.2);
  });
});

describe('OperationMonitor', () => {
  function monitor(timeout: number) {
    // The motion lasts 0.2 seconds, which sets how long an effect should stay.
    const flash = new SkeletonData({ motions: { idle_1: { seconds: 0.2 } } });
    const node = new Node();
    node.width = node.height = 100;
    game.stage.add(node);
    node.attach(OperationMonitor, {
      timeout,
      clickEffect: new Prefab({
        type: 'node',
        settings: {},
        children: [{ type: Skeleton, settings: { data: flash }, children: [] }],
      }),
    });
    game.step();
    return node;
  }

  test('opens the sleep window once, after a time without touches', () => {
    const show = vi.spyOn(Zorv.uiManager, 'show').mockResolvedValue(undefined);
    const node = monitor(3);
    for (let i = 0; i < 120; i++) game.step();
    tapOn(node);
    // Four seconds have passed in all, but only two since the tap, which restarted the count
    // towards 3.
    for (let i = 0; i < 120; i++) game.step();
    expect(show).not.toHaveBeenCalled();
    // Ten more seconds would fit the timeout several times, yet the window may be asked for just
    // once.
    for (let i = 0; i < 600; i++) game.step();
    expect(show.mock.calls).toEqual([['UISleepWindow']]);
  });

  test('shows an effect at each touch unless effects are off', () => {
    // The long timeout keeps the sleep window out of this test.
    const node = monitor(100);
    tapOn(node);
    expect(node.children).toHaveLength(1);
    // 20 frames are a third of a second, longer than the motion, so the effect must be gone.
    for (let i = 0; i < 20; i++) game.step();
    expect(node.children).toHaveLength(0);
    Zorv.eventManager.emit(OperationMonitor.CLICK_EFFECT_OFF);
    tapOn(node);
    expect(node.children).toHaveLength(0);
  });
});
