/*
 * Plays an absence against the test server and checks what the model makes of it in two ways: a
 * new log-in, where the revenue comes with the player's data, and a game left open, where a
 * heartbeat after a long silence makes the model ask for it. Both ways end in update, so their
 * results can be compared.
 */
import { host } from '@engine/host';
import type { SteppedClock } from '@engine/testing';
import { heard, logIn, pass, whileAway } from '@test/fixtures/logged-in';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { EventType, NetHttpApi } from '@/game/common/vocabulary';
import { OfflineRevenueModel } from './offline-revenue-model';

test('what was earned meanwhile waits in a bubble until it is collected', async () => {
  const { server } = await logIn();
  await pass(3);
  (host.clock as SteppedClock).advance(3600_000);
  const { net } = await logIn({ server });
  const bubbles = heard(EventType.OFFLINE_REVENUE_BUBBLE_UPDATE);
  expect(GameSystem.get(OfflineRevenueModel).offlineRevenue).toBeGreaterThan(0);
  await pass(2.1);
  expect(bubbles).toEqual([[true]]);
  await net.reqOfflineRevenueCollect(0);
  await pass(2.1);
  // Collecting leads to update(0, 0): the first false goes out at once, the second comes from the
  // delayed showBubble, as no time away is left.
  expect(bubbles).toEqual([[true], [false], [false]]);
});

test.each([
  ['five minutes', 300],
  ['three hours', 3 * 3600],
  ['two days', 48 * 3600],
])('a phone put away for %s earns as much as a game that was closed', async (_, seconds) => {
  const earned = () => {
    const { offlineRevenue, offlineTime } = GameSystem.get(OfflineRevenueModel);
    return [offlineRevenue, offlineTime];
  };
  const closed = await logIn();
  await pass(3);
  whileAway(seconds);
  await logIn({ server: closed.server });
  const [revenue, time] = earned();

  const { server } = await logIn();
  await pass(3);
  whileAway(seconds);
  const ask = vi.spyOn(server, 'answer');
  await pass(1.1);
  expect(earned()).toEqual([revenue, time]);
  await pass(120);
  expect(earned()).toEqual([revenue, time]);
  // The heartbeat that ends the silence also moves seenAt on, so later ones find no long gap.
  expect(ask.mock.calls.filter(([{ path }]) => path === NetHttpApi.GET_OFFLINE_REVENUE_DATA)).toHaveLength(1);
});
