// The merge game without pictures: what does a full stamina bring, and does the grid ever get stuck?
import { mean, seeded, sum } from './chance.js';

const CELLS = 35;
const KINDS = [1, 2, 3, 4];
const GEM = 5;

export const players = {
  /** Taps any generator, merges whatever is equal, and now and then forgets a card. */
  careless: { aims: 0.25, spares: 0 },
  /** Mostly works for a card, but merges what a card needs one time in four. */
  average: { aims: 0.8, spares: 0.75 },
  /** Works for the card that pays best for what it still needs, and never merges what a card asks for. */
  good: { aims: 1, spares: 1, reckons: true },
};

/** `nextCard(open, claimed)` gives the id of a card as the server does. */
export function play({ props, cards, nextCard, gemChance, gems }, player, seed, { sessions = 10, stamina = 80 } = {}) {
  const chance = seeded(seed);
  const prop = new Map(props.map((row) => [row.ID, row]));
  const card = new Map(cards.map((row) => [row.ID, row]));
  const levelUp = (id) =>
    props.find((row) => row.Type === prop.get(id).Type && row.Level === prop.get(id).Level + 1)?.ID;
  const grid = Array(CELLS).fill(0);
  const open = nextCard([], 0, chance);
  const found = { percent: 0, cards: 0, gems: 0, fullest: 0, stuck: 0, moves: 0 };

  const missing = (id) =>
    sum(
      card
        .get(id)
        .Condition.filter((need) => !grid.includes(need))
        .map((need) => 2 ** (prop.get(need).Level - 1)),
    );
  const needed = () => new Set(open.flatMap((id) => card.get(id).Condition));
  const claim = () => {
    for (const id of [...open]) {
      if (missing(id) > 0) continue;
      for (const need of new Set(card.get(id).Condition)) grid[grid.indexOf(need)] = 0;
      found.percent += card.get(id).Rewards[1];
      found.cards++;
      open.splice(open.indexOf(id), 1);
      open.push(...nextCard(open, id, chance));
    }
  };
  const merge = () => {
    const keep = needed();
    for (const [index, id] of grid.entries()) {
      if (!id || prop.get(id).Type === GEM || !levelUp(id)) continue;
      const other = grid.indexOf(id, index + 1);
      const isSpared = keep.has(id) && chance.random() < player.spares;
      if (other < 0 || (isSpared && grid.indexOf(id, other + 1) < 0)) continue;
      grid[index] = 0;
      grid[other] = levelUp(id);
      found.moves++;
      if (chance.random() < gemChance) found.gems += chance.random() < 0.8 ? gems[0] : gems[1];
      return true;
    }
    return false;
  };

  for (let left = sessions * stamina; left > 0; left--) {
    do claim();
    while (merge());
    claim();
    const free = grid.indexOf(0);
    found.fullest = Math.max(found.fullest, grid.filter(Boolean).length);
    if (free < 0) {
      found.stuck++;
      break;
    }
    const price = (id) => (player.reckons ? missing(id) / card.get(id).Rewards[1] : missing(id));
    const goal = [...open].sort((a, b) => price(a) - price(b))[0];
    const wish = card.get(goal).Condition.find((need) => !grid.includes(need));
    const kind = wish && chance.random() < player.aims ? prop.get(wish).Type : chance.pick(KINDS);
    grid[free] = props.find((row) => row.Type === kind).ID;
    found.moves++;
  }
  return found;
}

/** One card of each third of the table is open: a quick one, a longer one and a big one. The first row is the welcome. */
export const byThirds = (cards) => (open, claimed, chance) => {
  const [first, ...others] = cards.map(({ ID }) => ID);
  const size = others.length / 3;
  const draw = (third) =>
    chance.pick(others.slice(third * size, (third + 1) * size).filter((id) => id !== claimed && !open.includes(id)));
  if (!claimed) return [first, draw(1), draw(2)];
  return [draw(claimed === first ? 0 : Math.floor(others.indexOf(claimed) / size))];
};

export function report(game, runs = 200, sessions = 10) {
  for (const [name, player] of Object.entries(players)) {
    const results = Array.from({ length: runs }, (_, seed) => play(game, player, seed + 1, { sessions }));
    const of = (key) => mean(results.map((result) => result[key])) / sessions;
    console.log(
      `${name.padEnd(9)} full stamina: ${(of('percent') / 100).toFixed(1)} ingredients, ${of('cards').toFixed(1)} cards, ${of('gems').toFixed(1)} gems, ` +
        `${((of('moves') * 1.3) / 60).toFixed(1)} min; fullest grid ${Math.max(...results.map((result) => result.fullest))} of ${CELLS}, stuck ${results.filter((result) => result.stuck).length}`,
    );
  }
}
