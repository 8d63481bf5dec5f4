/*
 * Judges whether a task of today can still be finished. canStillDo looks up the rule for the deed
 * in LIMITS and hands it the number of times still wanted; a deed without a rule counts as
 * possible. The furniture rule weighs the prices from missingPieces against what a busy day earns.
 */
import type { Tables } from '@/game/common/rows';
import { FuncId, FurnitureGetPlace, ItemId } from '@/game/common/vocabulary';
import type { Turn } from '../turn';
import type { Deed } from './deeds';
import { isOpen } from './functions';
import { advertisingCoins } from './rewards';

/** What a busy day earns, in percent of the level's advertising coins. */
const BUSY_DAY = 2000;

/** Whether a player can still do so often today what comes to an end. There is always somebody new to train. */
const LIMITS: Partial<Record<Deed, (turn: Turn, times: number) => boolean>> = {
  furniture: (turn, times) => {
    const prices = missingPieces(turn).map(({ Cost }) => Cost);
    // Takes the cheapest pieces that would do: with prices 300, 100 and 200 and 2 times wanted,
    // 100 + 200 are added up. Fewer pieces than times means no.
    const cheapest = prices.sort((a, b) => a - b).slice(0, times);
    return cheapest.length === times && sumOf(cheapest) <= advertisingCoins(turn, BUSY_DAY);
  },
  dishUpgrade: ({ player, tables }, times) =>
    sumOf(player.dishes.map(({ id, level }) => (tables.get('Cookbook', id)?.Maxlevel ?? 0) - level)) >= times,
  harvest: (turn) => isOpen(turn, FuncId.GARDEN),
  flowerOrder: (turn) => isOpen(turn, FuncId.GARDEN),
};

export function canStillDo(turn: Turn, deed: Deed, times: number): boolean {
  return times <= 0 || (LIMITS[deed]?.(turn, times) ?? true);
}

function missingPieces({ player, tables }: Turn) {
  const owned = new Set(player.furniture.map(({ id, level }) => `${id} ${level}`));
  // Each level of a piece counts by itself, so owning level 1 leaves level 2 missing. The higher
  // of the two unlock levels decides.
  const isSold = ({ ClassId, Level, GetPlace, Cost, Resource, Unlockrank }: Tables['FurnitureLevel']) =>
    GetPlace === FurnitureGetPlace.RES &&
    Resource === ItemId.COIN &&
    Cost > 0 &&
    player.level >= Math.max(Unlockrank, tables.get('Furniture', ClassId)?.Unlockcondition ?? 0) &&
    !owned.has(`${ClassId} ${Level}`);
  return tables.list('FurnitureLevel').filter(isSold);
}

function sumOf(numbers: readonly number[]) {
  return numbers.reduce((sum, number) => sum + number, 0);
}
