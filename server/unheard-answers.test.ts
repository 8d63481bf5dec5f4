/*
 * Checks two sides of `answer`: which earlier replies travel along with a new one, and that a
 * number asked again in the same session is told its old reply. Each reply is built to show which
 * request or which run of `work` made it.
 */
import { expect, it, vi } from 'vitest';
import { blankPlayer } from './new-player';
import { UnheardAnswers } from './unheard-answers';

it('brings along what the game still waits for, and never more than a game can', () => {
  const answers = new UnheardAnswers();
  const player = { ...blankPlayer(1, '', 0), session: 'a' };
  const ask = (...open: number[]) => answers.answer(player, open, () => ({ of: open.at(-1) }));
  const earlier = (...open: number[]) => (ask(...open) as { earlier?: { request: number }[] }).earlier ?? [];
  expect(earlier(1, 2)).toEqual([]);
  expect(earlier(1, 2, 3)).toEqual([{ request: 2, reply: { of: 2 } }]);
  expect(earlier(4)).toEqual([]);

  // Counting down keeps the pile growing, since answers with a higher number than the request stay
  // even when they are not open. Request 1000 thus meets 999 of them and brings 100.
  for (let request = 1999; request > 1000; request--) earlier(request);
  expect(earlier(1000).length).toBe(100);
});

it('does once what a browser sends twice', () => {
  const answers = new UnheardAnswers();
  const player = { ...blankPlayer(1, '', 0), session: 'a' };
  const work = vi.fn(() => ({ levels: work.mock.calls.length }));
  const ask = (session: string, ...open: number[]) => answers.answer({ ...player, session }, open, work);
  expect(ask('a', 1)).toEqual({ levels: 1 });
  const second = { levels: 2, earlier: [{ request: 1, reply: { levels: 1 } }] };
  expect([ask('a', 1, 2), ask('a', 1, 2)]).toEqual([second, second]);
  expect(ask('b', 2), 'the game has started anew').toEqual({ levels: 3 });
});
