/*
 * Opens the whole world on phones of several shapes and measures what the camera shows between the
 * bars, in world units. A second test counts frames to see when a temporary look ends.
 */
import { game } from '@engine/game';
import { viewport } from '@engine/viewport';
import { afterEach, expect, test } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { CameraController } from '@/framework/world/camera-controller';
import { openWorld } from '@/world/testing';
import { CameraUtility } from './camera-utility';

afterEach(() => {
  viewport.aspect = 9 / 16;
});

test.each([16, 19.5, 22])(
  'a phone of 9:%d shows the yard in its whole width between the bars, and its lower edge when asked',
  (tall) => {
    // `RoomCamera.start` derives its zoom from `viewport.height`, so the shape must be set before
    // the world opens.
    viewport.aspect = 9 / tall;
    freshGame();
    openWorld();
    game.step();
    const controller = CameraController.getInstance()!;
    const { camera } = controller;
    const bars = { top: 200, bottom: 324 };
    const free = () => ({
      top: camera.toWorld({ x: 540, y: viewport.height / 2 - bars.top }),
      bottom: camera.toWorld({ x: 540, y: bars.bottom - viewport.height / 2 }),
    });
    // Half the width shown is 1300 × 9/16 = 731.25; a taller screen raises the half height in
    // proportion, which leaves the width as it is.
    expect(free().top.x).toBeCloseTo(731.25);
    expect(free().top.y).toBeCloseTo(-free().bottom.y);

    camera.halfHeight = 700;
    controller.moveTo({ x: 0, y: -5000 });
    // The yard's edge stops the move to -5000: 2440 / 2 = 1220 below the middle.
    expect(free().bottom.y).toBeCloseTo(-1220);
  },
);

test('having shown something, the camera comes back to the middle, unless somebody looks elsewhere', () => {
  freshGame();
  openWorld();
  game.step();
  const { camera } = CameraController.getInstance()!;
  const run = (seconds: number) => {
    for (let frame = 0; frame < 60 * seconds; frame++) game.step();
  };
  const look = (y: number) => {
    CameraUtility.to({ x: 0, y });
    CameraUtility.comeBackAfter(2);
  };
  look(200);
  run(1.9);
  expect(camera.node.y).toBe(200);
  run(1);
  expect(camera.node.y).toBe(0);

  look(200);
  run(1);
  // Looking elsewhere after one second cancels the return that was due after two.
  CameraUtility.to({ x: 0, y: -200 });
  run(3);
  expect(camera.node.y).toBe(-200);
});
