import type { Turn } from '../turn';
import { scoresOf } from './scores';

/** Note among the deeds of a player who had enough taste for the next level before levels asked for more. */
export const TASTE_OWED = 'tasteOwed';

/** His plainest dishes become better until it is enough again. */
export function payOwedTaste(turn: Turn): void {
  const { player, tables } = turn;
  if (!player.ever[TASTE_OWED]) return;
  delete player.ever[TASTE_OWED];
  const goal = turn.row('Restaurant', player.level).TasteScore;
  const isPerfect = ({ id, level }: (typeof player.dishes)[number]) => level >= turn.row('Cookbook', id).Maxlevel;
  while (scoresOf(player, tables).tasteScore < goal) {
    const [plainest] = player.dishes.filter((dish) => !isPerfect(dish)).sort((a, b) => a.level - b.level);
    if (!plainest) return;
    plainest.level++;
  }
}
