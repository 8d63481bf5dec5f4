import { expect, it } from 'vitest';
import { blankPlayer } from './new-player';
import { UnheardAnswers } from './unheard-answers';

it('brings along what the game still waits for, and never more than a game can', () => {
  const answers = new UnheardAnswers();
  const player = { ...blankPlayer(1, '', 0), session: 'a' };
  const earlier = (...open: number[]) =>
    (answers.addTo({ of: open.at(-1) }, player, open) as { earlier?: { request: number }[] }).earlier ?? [];
  expect(earlier(1, 2)).toEqual([]);
  expect(earlier(1, 2, 3)).toEqual([{ request: 2, reply: { of: 2 } }]);
  expect(earlier(4)).toEqual([]);

  for (let request = 0; request < 1000; request++) earlier(-1);
  expect(earlier(-1).length).toBeLessThanOrEqual(100);
});
