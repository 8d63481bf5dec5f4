import { game } from '@engine/game';
import { host } from '@engine/host';
import { tapOn } from '@engine/testing';
import { expect, test } from 'vitest';
import { TutorialManager } from '@/services/tutorial-manager';
import { followUntil, startGame } from '../../../test/fixtures/tutorial';
import { findHint } from '../../../tools/hints';

const isRunning = () => TutorialManager.getInstance().isRunningTutorial();

test('a newcomer who taps what is pointed at has served the first guest within three minutes', async () => {
  const session = await startGame({ rules: { hasOpening: true } });
  const start = host.clock.now();
  await followUntil(() => !isRunning());
  expect((host.clock.now() - start) / 1000).toBeLessThan(120);
  expect(session.player).toMatchObject({ guideStep: 3, mainTask: { id: 2, status: 1 } });

  await startGame({ server: session.server });
  await game.run(5);
  expect(isRunning(), 'a second time').toBe(false);
});

test('the game can be left at any moment, and goes on where the player was', async () => {
  let session = await startGame({ rules: { hasOpening: true } });
  const left = new Set<string>();
  const leaveOnce = async () => {
    const moment = `${session.player.guideStep} ${Zorv.uiManager.getTop()?.uiname}`;
    if (left.has(moment)) return;
    left.add(moment);
    session = await startGame({ server: session.server });
  };
  while (session.player.mainTask.status === 0 || session.player.mainTask.id === 1) {
    const hint = findHint();
    if (hint) tapOn(hint);
    await game.run(1);
    await leaveOnce();
  }
});
