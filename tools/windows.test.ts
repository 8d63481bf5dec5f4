/*
 * Runs every opening against one furnished player and gathers the names of those with gaps, so a
 * failure lists them all.
 */
import { furnishPlayer } from '@server/furnished-player';
import { logIn } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { openings } from './windows';

test.each([1, 12])('a furnished player of level %i has what windows are opened with', async (level) => {
  const { server, player } = await logIn();
  server.change(player, (turn) => furnishPlayer(turn, level));
  await logIn({ server });
  const lacking: string[] = [];
  for (const [name, open] of Object.entries(openings)) {
    const args = await open!();
    // Zero, false and empty strings pass, and so does an opening that returns no arguments at all.
    if (args.some((value) => value === undefined || value === null || (Array.isArray(value) && !value.length)))
      lacking.push(name);
  }
  expect(lacking).toEqual([]);
});
