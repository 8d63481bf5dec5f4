/*
 * Checks the input lock, the delayed callback and the countdown label by running game time forward
 * in chosen amounts. Each test gets a reset game and a new `Canvas`, under which the lock is
 * looked up by its node name.
 */
import { game } from '@engine/game';
import { Node } from '@engine/node';
import { Label } from '@engine/text';
import { beforeEach, expect, test, vi } from 'vitest';
import { LabelTimer } from './label-timer';
import { Utility } from './utility';

let canvas: Node;
const lock = () => Utility.findNodeByName(canvas, '__LockScreen__');

beforeEach(() => {
  game.reset();
  canvas = new Node('Canvas');
  game.scene.add(canvas);
});

test('the last lock decides when input is free again', async () => {
  Utility.lockScreen(-1);
  Utility.lockScreen(2);
  // 1.9 s is just short of the second lock's 2 s, and 0.2 s more passes it: the endless lock
  // before it no longer counts.
  await game.run(1.9);
  expect(lock()).not.toBeNull();
  await game.run(0.2);
  expect(lock()).toBeNull();
  Utility.lockScreen(1);
  Utility.lockScreen(-1);
  // Outlasts the replaced 1 s lock, whose end must not lift the endless one.
  await game.run(2);
  expect(lock()).not.toBeNull();
  Utility.unlockScreen();
  expect(lock()).toBeNull();
});

test('a lock takes every touch below it', () => {
  const tapped = vi.fn();
  Object.assign(canvas, { width: 100, height: 100 });
  const button = new Node();
  Object.assign(button, { width: 100, height: 100 });
  canvas.add(button);
  button.on('tap', tapped);
  const tap = () => {
    game.press(0, { x: 0, y: 0 });
    game.release(0, { x: 0, y: 0 });
    game.step();
  };
  Utility.lockScreen();
  tap();
  expect(tapped).not.toHaveBeenCalled();
  Utility.unlockScreen();
  // The same tap now arrives, so it was the lock that stopped the first, not a miss.
  tap();
  expect(tapped).toHaveBeenCalledOnce();
});

test('a wait ends with its scene', async () => {
  const [before, after] = [vi.fn(), vi.fn()];
  Utility.waitAsync(1, before);
  Utility.waitAsync(2, after);
  await game.run(1.5);
  // At 1.5 s the first wait has fired and the second has 0.5 s left.
  canvas.destroy();
  await game.run(1);
  expect([before.mock.calls.length, after.mock.calls.length]).toEqual([1, 0]);
});

test('a label counts down to its end', async () => {
  const finished = vi.fn();
  const node = new Node();
  const label = node.attach(Label);
  canvas.add(node);
  node.attach(LabelTimer).setLeftTime(3, finished);
  const texts = [label.text];
  for (let second = 0; second < 4; second++) {
    await game.run(1);
    texts.push(label.text);
  }
  // The first text is there before any time runs; the fourth second shows that the end is reported
  // once.
  expect(texts).toEqual(['00:00:03', '00:00:02', '00:00:01', '00:00', '00:00']);
  expect(finished).toHaveBeenCalledOnce();
});
