/*
 * Checks the countdown on a stepped clock, which can jump ahead while the tweens stand still.
 */
import { game } from '@engine';
import { host } from '@engine/host';
import { SteppedClock } from '@engine/testing';
import { UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { initFramework } from '@/framework/init-framework';
import { TweenUtil } from './tween-util';

initFramework();
const clock = new SteppedClock(0);
host.clock = clock;

test('a countdown goes on while the player looks at something else, and ends once', async () => {
  const text = new UIText();
  const onDone = vi.fn();
  TweenUtil.guiCountdown(text, 600, onDone, 'mm:ss');
  await game.run(9.5);
  expect(text.text).toBe('09:50');
  clock.advance(300_000);
  await game.run(1);
  // 10.5 seconds have been played and 300 skipped, which leaves 289.5 of the 600, written as
  // 04:49.
  expect(text.text).toBe('04:49');
  clock.advance(300_000);
  await game.run(10);
  expect([text.text, onDone.mock.calls.length]).toEqual(['00:00', 1]);
});
