import type { Turn } from '../turn';
import { train } from './employees';
import { scoresOf } from './scores';

/** Notes among the deeds of a player who had enough for the next level before levels asked for more. */
export const TASTE_OWED = 'tasteOwed';
export const SERVICE_OWED = 'serviceOwed';

export function payOwedScores(turn: Turn): void {
  const { ever } = turn.player;
  if (ever[TASTE_OWED]) payTaste(turn);
  if (ever[SERVICE_OWED]) payService(turn);
  delete ever[TASTE_OWED];
  delete ever[SERVICE_OWED];
}

/** His plainest dishes become better until it is enough again. */
function payTaste(turn: Turn) {
  const { player, tables } = turn;
  const goal = turn.row('Restaurant', player.level).TasteScore;
  const isPerfect = ({ id, level }: (typeof player.dishes)[number]) => level >= turn.row('Cookbook', id).Maxlevel;
  while (scoresOf(player, tables).tasteScore < goal) {
    const [plainest] = player.dishes.filter((dish) => !isPerfect(dish)).sort((a, b) => a.level - b.level);
    if (!plainest) return;
    plainest.level++;
  }
}

/** Whoever works and knows least is trained until it is enough again. */
function payService(turn: Turn) {
  const { player, tables } = turn;
  const goal = turn.row('Restaurant', player.level).ServiceScore;
  const team = player.employees.filter(({ SlotId }) => SlotId > 0);
  while (scoresOf(player, tables).serviceScore < goal) {
    if (!team.sort((a, b) => a.level - b.level).some((employee) => train(turn, employee))) return;
  }
}
