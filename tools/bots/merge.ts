// The merge game without pictures: what does a full stamina bring, and does the grid ever get stuck?
import type { Tables } from '@/game/common/rows';
import {
  canMerge,
  freeCells,
  type Grid,
  holds,
  merge,
  nextLevel,
  type PropRow,
  put,
  tapsFor,
} from '@/ui/merge-game/grid';
import { PropType } from '@/ui/merge-game/merge-vocabulary';
import { type Chance, mean, seeded, sum } from './chance';

const CELLS = 35;
const KINDS = [PropType.FARM, PropType.FISHER, PropType.VEGETABLE, PropType.ORCHARD];

interface Player {
  /** How often a tap is for a card, rather than for anything. */
  aims: number;
  /** How often somebody keeps what a card asks for, rather than merging it. */
  spares: number;
  /** Works for the card that pays best for what it still needs. */
  reckons?: boolean;
}

export const players: Readonly<Record<'careless' | 'average' | 'good', Player>> = {
  careless: { aims: 0.25, spares: 0 },
  average: { aims: 0.8, spares: 0.75 },
  good: { aims: 1, spares: 1, reckons: true },
};

type Card = Tables['MixGameTask'];
/** The ids of new cards, as the server gives them for a claimed one, or at the start (0). */
type NextCard = (open: readonly number[], claimed: number, chance: Chance) => number[];

export interface MergeGame {
  props: readonly PropRow[];
  cards: readonly Card[];
  nextCard: NextCard;
  gemChance: number;
  gems: readonly number[];
}

export function play(game: MergeGame, player: Player, seed: number, { sessions = 10, stamina = 80 } = {}) {
  const { props, cards, nextCard, gemChance, gems } = game;
  const chance = seeded(seed);
  const rows = new Map(props.map((row) => [row.ID, row]));
  const rowOf = (id: number) => rows.get(id)!;
  const cardOf = new Map(cards.map((row) => [row.ID, row]));
  const card = (id: number) => cardOf.get(id)!;
  const grid: Grid = Array(CELLS).fill(null);
  const open = nextCard([], 0, chance);
  const found = { percent: 0, cards: 0, gems: 0, fullest: 0, stuck: 0, moves: 0 };

  const missing = (id: number) =>
    sum(
      card(id)
        .Condition.filter((need) => !holds(grid, need))
        .map((need) => tapsFor(rowOf(need))),
    );
  const claim = () => {
    for (const id of [...open]) {
      if (missing(id) > 0) continue;
      for (const need of new Set(card(id).Condition)) grid[grid.findIndex((prop) => prop?.id === need)] = null;
      found.percent += card(id).Rewards[1]!;
      found.cards++;
      open.splice(open.indexOf(id), 1);
      open.push(...nextCard(open, id, chance));
    }
  };
  const mergeOne = () => {
    const needed = new Set(open.flatMap((id) => card(id).Condition));
    for (const [index, prop] of grid.entries()) {
      const row = prop && rowOf(prop.id);
      if (!row || row.Type === PropType.GEM || !canMerge(row, row)) continue;
      const [other, third] = grid.flatMap((one, at) => (at > index && one?.id === row.ID ? [at] : []));
      const isSpared = needed.has(row.ID) && chance.random() < player.spares;
      if (other === undefined || (isSpared && third === undefined)) continue;
      merge(grid, index, other, nextLevel(props, row)!);
      found.moves++;
      if (chance.random() < gemChance) found.gems += chance.random() < 0.8 ? gems[0]! : gems[1]!;
      return true;
    }
    return false;
  };

  for (let left = sessions * stamina; left > 0; left--) {
    do claim();
    while (mergeOne());
    claim();
    const [free] = freeCells(grid);
    found.fullest = Math.max(found.fullest, grid.filter(Boolean).length);
    if (free === undefined) {
      found.stuck++;
      break;
    }
    const price = (id: number) => (player.reckons ? missing(id) / card(id).Rewards[1]! : missing(id));
    const goal = [...open].sort((a, b) => price(a) - price(b))[0]!;
    const wish = card(goal).Condition.find((need) => !holds(grid, need));
    const kind = wish && chance.random() < player.aims ? rowOf(wish).Type : chance.pick(KINDS);
    put(grid, props.find((row) => row.Type === kind)!.ID, free);
    found.moves++;
  }
  return found;
}

/** One card of each third of the table is open: a quick one, a longer one and a big one. The first row is the welcome. */
export function byThirds(cards: readonly Card[]): NextCard {
  return (open, claimed, chance) => {
    const [first, ...others] = cards.map(({ ID }) => ID);
    const size = others.length / 3;
    const draw = (third: number) =>
      chance.pick(others.slice(third * size, (third + 1) * size).filter((id) => id !== claimed && !open.includes(id)));
    if (!claimed) return [first!, draw(1), draw(2)];
    return [draw(claimed === first ? 0 : Math.floor(others.indexOf(claimed) / size))];
  };
}

export function report(game: MergeGame, runs = 200, sessions = 10) {
  for (const [name, player] of Object.entries(players)) {
    const results = Array.from({ length: runs }, (_, seed) => play(game, player, seed + 1, { sessions }));
    const of = (key: 'percent' | 'cards' | 'gems' | 'moves') => mean(results.map((result) => result[key])) / sessions;
    console.log(
      `${name.padEnd(9)} full stamina: ${(of('percent') / 100).toFixed(1)} ingredients, ${of('cards').toFixed(1)} cards, ${of('gems').toFixed(1)} gems, ` +
        `${((of('moves') * 1.3) / 60).toFixed(1)} min; fullest grid ${Math.max(...results.map((result) => result.fullest))} of ${CELLS}, stuck ${results.filter((result) => result.stuck).length}`,
    );
  }
}
