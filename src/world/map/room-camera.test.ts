import { game } from '@engine/game';
import { viewport } from '@engine/viewport';
import { afterEach, expect, test } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { CameraController } from '@/framework/world/camera-controller';
import { openWorld } from '@/world/testing';

afterEach(() => {
  viewport.aspect = 9 / 16;
});

test.each([16, 19.5, 22])(
  'a phone of 9:%d shows the yard in its whole width between the bars, and its lower edge when asked',
  (tall) => {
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
    expect(free().top.x).toBeCloseTo(731.25);
    expect(free().top.y).toBeCloseTo(-free().bottom.y);

    camera.halfHeight = 700;
    controller.moveTo({ x: 0, y: -5000 });
    expect(free().bottom.y).toBeCloseTo(-1220);
  },
);
