import { host } from '@engine/host';
import { scheduler } from '@engine/scheduler';
import { answerRequests, SteppedClock } from '@engine/testing';
import { beforeEach, expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { messages } from '@/game/widgets/messages';
import { oneAtATime } from './one-at-a-time';

let toast: ReturnType<typeof vi.spyOn>;

beforeEach(() => {
  host.clock = new SteppedClock(0);
  freshGame();
  toast = vi.spyOn(messages, 'toast').mockReset();
});

test('who waits for the server is told so after a moment, and whenever he taps again', async () => {
  host.createRequest = answerRequests(() => new Promise(() => {}));
  const once = oneAtATime();
  const buy = () => once(() => Zorv.netManager.request('/shop/buy', {}));
  void buy();
  expect(await buy()).toBeUndefined();
  expect(toast).not.toHaveBeenCalled();
  scheduler.tick(1);
  expect(toast).toHaveBeenCalledTimes(1);
  await buy();
  expect(toast).toHaveBeenCalledTimes(2);
});

test('what takes long for another reason is not said to be on its way', async () => {
  const once = oneAtATime();
  void once(() => new Promise(() => {}));
  scheduler.tick(5);
  await once(async () => {});
  expect(toast).not.toHaveBeenCalled();
});
