/*
 * Puts a timed gift, a buff and a customer solicitation under way, lets a day and an hour pass,
 * and then checks which requests the client still makes by itself.
 */
import { triggerTimedGift } from '@server/rules/time-limit-gift';
import { expect, test, vi } from 'vitest';
import { NetHttpApi } from '@/game/common/vocabulary';
import { logIn, openFunctions, pass } from './fixtures/logged-in';

const DAY = 86400;

test('a game that nobody touches asks for nothing but its red dots, once all that was under way has ended', async () => {
  const first = await logIn();
  first.server.change(first.player, (turn) => {
    openFunctions(turn.player);
    triggerTimedGift(turn);
  });
  // A second login to the same server, so that the client learns of the changes made above.
  const { net } = await logIn({ server: first.server });
  await pass(3);
  await net.reqBuyBuff(1, 0);
  await net.reqNewCustomerSolicit();

  await pass(DAY + 3600, 1);
  // Watching starts only after the long wait, so requests made while things ran out do not count.
  const ask = vi.spyOn(Zorv.netManager, 'request');
  await pass(900, 1);
  expect(new Set(ask.mock.calls.map(([path]) => path))).toEqual(
    new Set([NetHttpApi.GET_RED_POINT, NetHttpApi.HEARTBEAT]),
  );
  // Fewer than 50 requests in 900 seconds means more than 18 seconds between them on average.
  expect(ask.mock.calls.length).toBeLessThan(50);
});
