/*
 * Runs the monitor in a scene for three seconds without a touch and expects neither a hint event
 * nor a window.
 */
import { game } from '@engine/game';
import { Node } from '@engine/node';
import { Prefab } from '@engine/prefab';
import { heard } from '@test/fixtures/logged-in';
import { expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { EventType } from '@/game/common/vocabulary';
import { GesturesMonitor } from './gestures-monitor';

test('without limits in the tables the game neither hints nor sleeps', async () => {
  freshGame();
  const hints = heard(EventType.PREVENT_STAY);
  const show = vi.spyOn(Zorv.uiManager, 'show');
  const monitor = new Node('GesturesMonitor');
  monitor.attach(GesturesMonitor, { clickEffect: new Prefab({ type: 'node', settings: {}, children: [] }) });
  game.scene.add(monitor);
  // Long enough for the check that runs every second; a limit of 0 must never count as reached.
  await game.run(3);
  expect([hints, show.mock.calls]).toEqual([[], []]);
});
