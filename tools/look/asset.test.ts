/*
 * Opens every listed asset in one fresh game and gathers the failures, so that a single run names
 * them all.
 */
import { game } from '@engine';
import { host } from '@engine/host';
import { expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { assetNames, showAsset } from './asset';

test('everything that the look page lists can be shown', async () => {
  freshGame();
  const names = await assetNames();
  expect(names).toContain('main_unit_bundle/Furniture/Table_2');
  const troubles: string[] = [];
  // Thrown again, a reported error lands in the catch below, beside the asset's name.
  vi.spyOn(host, 'reportError').mockImplementation((error) => {
    throw error;
  });
  for (const name of names) {
    try {
      await showAsset(name, {});
      game.step();
    } catch (error) {
      troubles.push(`${name}: ${error}`);
    }
  }
  expect(troubles).toEqual([]);
  // The misspelt name must bring a suggestion.
  await expect(showAsset('main_unit_bundle/Furniture/Tabel_2', {})).rejects.toThrow(
    'Did you mean main_unit_bundle/Furniture/Table_2',
  );
});
