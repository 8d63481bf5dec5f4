// The toy machine without pictures: how long until the golden capsule, and what do the draws bring?
import type { Tables } from '@/game/common/rows';
import { ItemId } from '@/game/common/vocabulary';
import { mean, seeded, sum } from './chance';

const DRAWS_PER_COIN = 10;

interface Player {
  /** Draws at a time. */
  at: number;
  /** Asks for a new pool once the golden capsule is out. */
  leaves: boolean;
}

type Prize = Tables['GameConsole'];

interface Machine {
  prizes: readonly Prize[];
  /** How many of each quality a pool holds. */
  capsules: readonly { quality: number; count: number }[];
}

export const players: Readonly<Record<'careless' | 'average' | 'good', Player>> = {
  /** Five at a time until the pool is empty. */
  careless: { at: 5, leaves: false },
  /** One at a time until the pool is empty. */
  average: { at: 1, leaves: false },
  /** Asks for a new pool once the golden one is out. */
  good: { at: 1, leaves: true },
};

/** `draws` counts what the player can pay for. */
export function play({ prizes, capsules }: Machine, player: Player, seed: number, draws = 100) {
  const chance = seeded(seed);
  const found = { gold: 0, pink: 0, gems: 0, coins: Math.floor(draws / DRAWS_PER_COIN), pools: 0, longest: 0 };
  const deal = () => {
    found.pools++;
    return chance.shuffle(capsules.flatMap(({ quality, count }) => Array.from({ length: count }, () => draw(quality))));
  };
  const draw = (quality: number) => {
    const open = prizes.filter(({ Quality }) => Quality === quality);
    let left = chance.random() * sum(open.map(({ Weight }) => Weight));
    return open.find(({ Weight }) => {
      left -= Weight;
      return left < 0;
    })!;
  };
  let pool = deal();
  let since = 0;
  for (let done = 0; done < draws; done += player.at) {
    for (const { Quality, Rewards } of pool.splice(0, player.at)) {
      since++;
      found.longest = Math.max(found.longest, since);
      if (Quality === 3) since = 0;
      if (Quality === 3) found.gold++;
      if (Quality === 2) found.pink++;
      if (Rewards[0] === ItemId.GEM) found.gems += Rewards[1]!;
    }
    if (!pool.length || (player.leaves && !pool.some(({ Quality }) => Quality === 3))) pool = deal();
  }
  return found;
}

export function report(machine: Machine, runs = 500) {
  for (const [name, player] of Object.entries(players)) {
    const results = Array.from({ length: runs }, (_, seed) => play(machine, player, seed + 1));
    const of = (key: keyof ReturnType<typeof play>) => mean(results.map((result) => result[key]));
    console.log(
      `${name.padEnd(9)} 100 draws: ${of('gold').toFixed(1)} golden, ${of('pink').toFixed(1)} pink, ${of('gems').toFixed(0)} gems and ${of('coins')} lucky coins back, ` +
        `${of('pools').toFixed(1)} pools; longest wait for gold ${Math.max(...results.map((result) => result.longest))} draws`,
    );
  }
}
