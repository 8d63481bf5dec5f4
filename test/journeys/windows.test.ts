/*
 * Opens windows by name for a player who is furnished on entering, and reads what they show.
 */
import { afterAll, beforeAll, expect, inject, test } from 'vitest';
import { openGame, type Player } from '../../tools/player.js';

let player: Player;
beforeAll(async () => {
  player = await openGame({ address: inject('address') });
});
afterAll(() => player?.close());

test('a prepared player opens any window by its name, with what it shows', async () => {
  await player.enter('Ada', { furnished: true, level: 12, language: 'en' });
  await player.open('QUICK_SHOP', ['1']);
  await player.see('QUICK_SHOP.list[2]');
  await player.save('pictures/journey-window.png');
  // Opened alone, the new window must have replaced the shop.
  await player.open('REWARDS', [], { alone: true });
  await player.miss('QUICK_SHOP');
  expect(await player.text('REWARDS.list')).toContain('Gem x30');
  // A misspelt name is refused with a suggestion, and that refusal does not count among the
  // player's errors.
  await expect(player.open('QUICKSHOP')).rejects.toThrow('Did you mean QUICK_SHOP');
  expect(player.errors).toEqual([]);
});
