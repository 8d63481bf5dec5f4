/*
 * Runs a scene on simulated time to check that an animation requested through SafeSpine reports
 * its end exactly once, whatever happens to the room around it. Each test toggles the parent room,
 * not the diner itself, so the component has to react to an inherited change.
 */
import { game } from '@engine/game';
import { Node } from '@engine/node';
import { Skeleton, SkeletonData } from '@engine/skeleton';
import { beforeEach, expect, test } from 'vitest';
import { SafeSpine } from './safe-spine';

let completions: number;
let room: Node;
let spine: SafeSpine;
const eat = () => spine.setAnimation('eat', false, () => completions++);

beforeEach(() => {
  game.reset();
  completions = 0;
  room = new Node('room');
  const diner = new Node('diner');
  room.add(diner);
  // With a length of 2 seconds, a run of 1 stops midway and a run of 5 passes the end.
  diner.attach(Skeleton, { data: new SkeletonData({ motions: { eat: { seconds: 2 } } }) });
  spine = diner.attach(SafeSpine);
  game.scene.add(room);
});

test('an animation asked for in a hidden room plays once the room is shown, and completes once', async () => {
  room.active = false;
  spine.setSkin('summer');
  eat();
  await game.run(5);
  expect(completions).toBe(0);
  room.active = true;
  const skeleton = spine.node.get(Skeleton)!;
  expect([skeleton.motion, skeleton.skin]).toEqual(['eat', 'summer']);
  await game.run(5);
  expect(completions).toBe(1);
});

test.each([
  ['shown again before its end', 0.5],
  ['shown again after its end', 5],
])('a character hidden in the middle and %s completes once', async (_case, hidden) => {
  eat();
  await game.run(1);
  room.active = false;
  await game.run(hidden);
  // Enabling plays the animation again; the callback is cleared when it fires, so a further ending
  // reports nothing.
  room.active = true;
  await game.run(5);
  expect(completions).toBe(1);
});
