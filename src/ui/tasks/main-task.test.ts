/*
 * Follows the main task from an open window to a taken reward. The task is unfinished at first, a
 * purchase made behind the window finishes it, and a double tap must then lead to one request, one
 * flying reward and a closed window.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { type NetHttpApi, UIName } from '@/game/common/vocabulary';
import { EffectManager } from '@/services/effect-manager';

test('a task that is finished while its window is open can be taken there, once', async () => {
  const { net } = await openMainScreen();
  await tap(UIName.RESTAURANT, 'btnTask');
  await game.run(0.6);
  const view = viewOf(UIName.TASK);
  expect([view.controller('StateCtrl')!.page, view.child<UIText>('lbDecs')!.text]).toEqual([
    0,
    expect.stringMatching(/./),
  ]);

  const table = { furnitureList: [{ id: 13, level: 1, inUse: true, unlock: true }] };
  // Nothing touches the window here: the change has to reach it through the task update that its
  // controller listens to.
  await net.post('/furniture/OfPurchase' as NetHttpApi, table as never);
  await game.run(0.1);
  const [claim, fly] = [vi.spyOn(net, 'reqTaskReward'), vi.spyOn(EffectManager.getInstance(), 'itemFlyInMainUI')];
  const get = view.child('btnGet')!.node;
  tapOn(get);
  tapOn(get);
  await game.run(0.3);
  expect([claim.mock.calls.length, fly.mock.calls.length, viewOf(UIName.TASK)]).toEqual([1, 1, undefined]);
});
