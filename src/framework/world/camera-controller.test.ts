/*
 * Drives a `CameraController` with simulated fingers and wheel notches and checks where the camera
 * ends up. Before each test the stage is built anew, with a camera and a map that carries the
 * controller. Input is queued on `game`, and `game.step()` runs a frame, so glides advance one
 * step at a time.
 */
import { Camera } from '@engine/camera';
import { game } from '@engine/game';
import { Node } from '@engine/node';
import { viewport } from '@engine/viewport';
import { beforeEach, expect, test } from 'vitest';
import { CameraController } from './camera-controller';

let camera: Camera;
let controller: CameraController;

beforeEach(() => {
  game.reset();
  viewport.aspect = 9 / 16;
  const eye = new Node();
  game.stage.add(eye);
  camera = eye.attach(Camera);
  const map = new Node();
  map.width = map.height = 9999;
  map.camera = camera;
  // Comes before the controller is attached, because `onEnable` listens for the wheel on the map's
  // parent.
  game.stage.add(map);
  // `start` raises `minZoom` to min(2048 / 1.125, 1560 / 1.2) = 1300, so the half height can run
  // from 700 to 1300.
  controller = map.attach(CameraController, {
    camera,
    mapSize: { width: 2048, height: 3120 },
    maxZoom: 700,
    defaultZoom: 1300,
  });
  game.step();
});

const unitsPerPixel = () => camera.halfHeight / (viewport.height / 2);

test('the map follows the finger, glides on and stops at its edge', () => {
  game.press(1, { x: 0, y: 0 });
  game.move(1, { x: 10, y: 0 });
  game.step();
  const step = 10 * unitsPerPixel();
  expect(camera.node.x).toBeCloseTo(-step);
  game.release(1, { x: 10, y: 0 });
  game.step();
  // The first frame after the release damps the speed by 0.1 before moving.
  expect(camera.node.x).toBeCloseTo(-step - 0.9 * step);

  for (let i = 0; i < 100; i++) game.step();
  const still = camera.node.x;
  game.step();
  expect(camera.node.x).toBe(still);

  controller.moveTo({ x: 5000, y: 5000 });
  const halfWidth = camera.halfHeight * (viewport.width / viewport.height);
  expect(camera.node.x).toBeCloseTo(1024 - halfWidth);
  expect(camera.node.y).toBeCloseTo(1560 - camera.halfHeight);
});

test('a finger that rests before it is lifted leaves no glide', () => {
  game.press(1, { x: 0, y: 0 });
  game.move(1, { x: 60, y: 0 });
  game.step();
  // Each resting frame keeps 0.6 of the speed; after 20 of them about 0.00004 is left.
  for (let i = 0; i < 20; i++) game.step();
  const rested = camera.node.x;
  game.release(1, { x: 60, y: 0 });
  for (let i = 0; i < 20; i++) game.step();
  expect(camera.node.x).toBeCloseTo(rested, 1);
});

test('two fingers and the wheel zoom within the range, round the point between them', () => {
  game.press(1, { x: -50, y: 100 });
  game.press(2, { x: 50, y: 100 });
  game.step();
  const pivot = { x: 10, y: 100 };
  const before = camera.toWorld(pivot);
  game.move(2, { x: 70, y: 100 });
  game.step();
  expect(camera.halfHeight).toBeCloseTo((1300 * 100) / 120);
  expect(camera.toWorld(pivot).y).toBeCloseTo(before.y);
  // The fingers are now 950 apart, which asks for 1083.3 * 120 / 950, about 137, and is held at
  // 700.
  game.move(2, { x: 900, y: 100 });
  game.step();
  expect(camera.halfHeight).toBe(700);
  game.release(1, pivot);
  game.release(2, pivot);
  game.wheel({ x: 0, y: 0 }, -120);
  game.step();
  expect(camera.halfHeight).toBeCloseTo(770);
  for (let i = 0; i < 20; i++) game.wheel({ x: 0, y: 0 }, -120);
  game.step();
  expect(camera.halfHeight).toBe(1300);
});

test('switched off, it leaves the view alone; a new centre is looked at in the default zoom', () => {
  controller.enabled = false;
  game.press(1, { x: 0, y: 0 });
  game.move(1, { x: 100, y: 0 });
  game.wheel({ x: 0, y: 0 }, 120);
  game.step();
  expect([camera.node.x, camera.halfHeight]).toEqual([0, 1300]);
  camera.halfHeight = 800;
  // `reset` sets the camera directly, so this works while the controller is disabled.
  controller.setCameraCenter({ x: 2048, y: 0 });
  expect([camera.node.x, camera.halfHeight]).toEqual([2048, 1300]);
  expect(CameraController.getInstance()).toBe(controller);
});
