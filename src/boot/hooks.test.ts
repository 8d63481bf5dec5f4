import { expect, test } from 'vitest';
import './scripts';
import { startGame } from '@test/fixtures/tutorial';
import { openHooks } from '@/game/common/hooks';

test('whatever the lower layers ask is answered once the game has begun', async () => {
  await startGame({ level: 5 });
  expect(openHooks()).toEqual([]);
});
