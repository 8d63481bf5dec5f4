/*
 * Loads each model with a PixiJS mock that throws, so importing PixiJS fails the test.
 */
import { expect, test, vi } from 'vitest';

vi.mock('pixi.js', () => {
  throw new Error('PixiJS was loaded');
});

test('models need no renderer', async () => {
  const files = import.meta.glob(['./**/*.ts', '!./**/*.test.ts']);
  for (const [file, load] of Object.entries(files)) await expect(load(), file).resolves.toBeDefined();
});
