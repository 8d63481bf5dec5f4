/*
 * Drives the toast singleton through a simulated stage: texts go in through `say`, `game.run`
 * advances the clock by seconds, and `read` or `toasts` looks at what hangs under the holder node.
 * Expected values follow from the toast's timings: 0.1 s to grow, at least 1.1 s to stay, 0.5 s to
 * fade.
 */
import { game } from '@engine/game';
import { Label } from '@engine/text';
import { beforeEach, expect, test } from 'vitest';
import { initFramework } from '@/framework/init-framework';
import { forgetSingletons } from '@/framework/singleton';
import { MsgPrompt } from './msg-prompt';

/**
 * The holder is created with the first toast, so before that there is no node and the list is
 * empty.
 */
const toasts = () => game.stage.find('__MsgPrompt__')?.children ?? [];
const read = () => toasts().map((toast) => toast.search(Label)!.text);
const say = (text: string) => MsgPrompt.getInstance().addMsg(text);

// A fresh singleton has no prefab yet, so the first `addMsg` of each test has to wait for loading.
beforeEach(() => {
  game.reset();
  forgetSingletons();
  initFramework();
});

test('a toast grows, stays, rises, fades and is gone', async () => {
  await say('你好');
  await game.run(1);
  expect(toasts()[0]).toMatchObject({ y: 320, scale: 1, opacity: 255 });
  // At 1.35 s the toast is 0.25 s into its 0.5 s fade: halfway from 320 to 768 is 544, and half of
  // 255 is 127.5.
  await game.run(0.35);
  expect(toasts()[0]!.y).toBeCloseTo(544, 0);
  expect(toasts()[0]!.opacity).toBeCloseTo(127.5, 0);
  await game.run(0.3);
  expect(toasts()).toHaveLength(0);
});

test('a text that takes longer to read stays until then', async () => {
  await say('付款还在确认中。付过款，商品会自动送到。没付款，半小时后可以再买。');
  // 33 characters, each as wide as high, take 33 × 0.1 = 3.3 s to read; with the fade the toast is
  // gone after 3.8 s.
  await game.run(3);
  expect(toasts()[0]!.opacity).toBe(255);
  await game.run(1.5);
  expect(toasts()).toHaveLength(0);
});

test('a new toast pushes the last one out; one that is leaving already goes its way', async () => {
  await Promise.all([say('first'), say('second')]);
  await game.run(0.25);
  expect(toasts().map(({ opacity }) => Math.round(opacity))).toEqual([128, 255]);
  await game.run(1);
  expect(read()).toEqual(['second']);
  // The second toast left by itself at 1.1 s and is now at 1.25 s. Calling `leave` again would
  // restart its fade; left alone, it is at 1.45 s after the next run, with 30% opacity.
  await say('third');
  await game.run(0.2);
  expect(toasts()[0]!.opacity).toBeCloseTo(255 * 0.3, 0);
  expect(toasts()[1]!.opacity).toBe(255);
});

test('a toast that is no longer true leaves early, another one stays', async () => {
  await say('soon');
  MsgPrompt.getInstance().endMsg('later');
  await game.run(0.6);
  expect(read()).toEqual(['soon']);
  MsgPrompt.getInstance().endMsg('soon');
  await game.run(0.6);
  expect(read()).toEqual([]);
});

test('what lasts stays until it is ended, and does not come any more once it has been', async () => {
  const prompt = MsgPrompt.getInstance();
  const isComing = prompt.addMsg('soon', true);
  // The prefab is still loading here. `addMsg` compares the lasting text again after the wait and
  // gives up.
  prompt.endMsg('soon');
  await isComing;
  expect(read()).toEqual([]);
  await prompt.addMsg('soon', true);
  await game.run(10);
  expect(read()).toEqual(['soon']);
  await say('meanwhile');
  await game.run(0.6);
  expect(read()).toEqual(['meanwhile']);
  // The passing toast makes room at 1.1 s, which brings the lasting text back, and has faded by
  // 1.6 s; this run ends at 1.8 s.
  await game.run(1.2);
  expect(read()).toEqual(['soon']);
  prompt.endMsg('soon');
  await game.run(0.6);
  expect(read()).toEqual([]);
});

test('passes while the game is paused, and takes no touches', async () => {
  game.pause();
  await say('忙');
  await game.run(0.2);
  expect(toasts()[0]).toMatchObject({ scale: 1, opacity: 255 });
  expect(game.stage.find('__MsgPrompt__')!.touchable).toBe(false);
  await game.run(1.5);
  expect(toasts()).toHaveLength(0);
});
