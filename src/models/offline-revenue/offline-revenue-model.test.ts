import { host } from '@engine/host';
import type { SteppedClock } from '@engine/testing';
import { expect, test } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { EventType } from '@/game/common/vocabulary';
import { heard, logIn, pass } from '../../../test/fixtures/logged-in';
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
  expect(bubbles).toEqual([[true], [false], [false]]);
});
