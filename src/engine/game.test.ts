/*
 * Runs the whole game frame by frame: first the order of phases and what a pause leaves out, then
 * how promises and network answers line up with frames, and last a real scene with a tap. Time
 * advances only through `step` and `run`, so the results do not depend on the machine's speed.
 */
import { Walker } from '@test/fixtures/yard/Guest';
import yard from '@test/fixtures/yard/Yard';
import { beforeEach, expect, test } from 'vitest';
import { Component } from './component';
import { game } from './game';
import { host } from './host';
import { Node } from './node';
import { scheduler } from './scheduler';
import { answerRequests, SteppedClock } from './testing';
import { tween } from './tween';

let log: string[] = [];
const heard = () => log.splice(0).join(' ');

beforeEach(() => {
  game.reset();
  log = [];
});

class Phases extends Component {
  override start() {
    log.push('start');
  }
  override update() {
    log.push('update');
  }
}

test('a frame has its phases; a pause drops those that are left', () => {
  game.scene.attach(Phases);
  scheduler.every(0, () => log.push('timer'));
  tween({}).drive(9, () => log.push('tween'));
  game.on('touchstart', () => log.push('finger'));
  game.on('beforedraw', () => log.push('draw'));
  game.press(1, { x: 0, y: 0 });
  game.step();
  expect(heard()).toBe('finger start update timer tween draw');

  // Pauses from within the timer phase: the repeating timer is still heard, the tween phase is
  // dropped, and `beforedraw` comes regardless.
  scheduler.after(0, () => game.pause());
  game.step();
  expect(heard()).toBe('update timer draw');
  game.press(2, { x: 0, y: 0 });
  game.step();
  expect(heard()).toBe('finger draw');
  game.resume();
  game.step();
  expect(heard()).toBe('update timer tween draw');
});

test('promises, real time and answers keep pace with the frames', async () => {
  const clock = new SteppedClock(1_000_000);
  host.clock = clock;
  host.createRequest = answerRequests(async ({ address, body }) => ({ status: 200, text: `${address} ${body}` }));
  void clock.wait(500).then(() => log.push(`waited ${Math.round(clock.now() - 1_000_000)}`));
  scheduler.after(0.25, () => {
    const request = host.createRequest();
    request.onload = () => log.push(`${request.status} ${request.responseText}`);
    request.open('POST', '/login');
    request.send('{}');
  });
  // Due one frame after the request is sent. `run` waits for the answer before it steps again, so
  // the answer is logged first.
  scheduler.after(0.25 + 1 / 60, () => log.push('next frame'));
  await game.run(1);
  expect(log).toEqual(['200 /login {}', 'next frame', 'waited 500']);
});

test('a guest walks to where the player taps, at the speed the yard gave it', async () => {
  const kept = new Node('Kept');
  game.stage.add(kept);
  const first = game.open(yard);
  const scene = game.open(yard);
  // The second `open` destroys the first scene and takes over its index, so the scene stays at 0,
  // ahead of `kept`.
  expect([first.alive, scene.name, game.stage.children.indexOf(scene)]).toEqual([false, 'Yard', 0]);
  const { node } = scene.search(Walker)!;
  const zoom = 960 / 1300;

  // Fingers are reported in stage units, so the target (300, 400) is scaled down to about (221.5,
  // 295.4).
  game.press(1, { x: 300 * zoom, y: 400 * zoom });
  game.release(1, { x: 300 * zoom, y: 400 * zoom });
  await game.run(1);
  expect([node.x, node.y]).toEqual([expect.closeTo(120), expect.closeTo(160)]);
  expect(node.find('Renderer')!.scaleX).toBe(1);
  // From (120, 160) a distance of 300 remains. Two more seconds must cover it, and the walker must
  // stop there, not overshoot.
  await game.run(2);
  expect(node.position).toEqual({ x: expect.closeTo(300), y: expect.closeTo(400) });
  expect([kept.alive, scene.find('Canvas/Ground/Stools/Seat2')!.x]).toEqual([true, 130]);
});
