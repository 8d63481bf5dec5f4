/*
 * Loads the listed modules while importing PixiJS throws, so one that pulls it in at load time
 * fails by file name.
 */
import { expect, test, vi } from 'vitest';

vi.mock('pixi.js', () => {
  throw new Error('PixiJS was loaded');
});

test('code that draws nothing needs no renderer', async () => {
  const files = import.meta.glob('./{geometry,emitter,living,scheduler,tween,assets,picture,host,viewport,rank}.ts');
  for (const [file, load] of Object.entries(files)) await expect(load(), file).resolves.toBeDefined();
  // Shows that the mock is in force; otherwise the loop above would prove nothing.
  await expect(import('./node')).rejects.toThrow();
});
