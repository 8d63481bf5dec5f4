// What an evening of service costs, the game server included: npx vitest bench --run tools/service.bench.ts
import { game } from '@engine/game';
import { bench, describe, vi } from 'vitest';
import { BUSIEST } from '../test/fixtures/furnish';
import { openRestaurant } from '../test/fixtures/restaurant';

const GUESTS = 40;

vi.spyOn(console, 'error').mockImplementation(() => {});
const restaurant = await openRestaurant(BUSIEST);

async function serve(seconds: number) {
  for (let second = 0; second < seconds; second++) {
    while (restaurant.diners.length < GUESTS) await restaurant.invite();
    await game.run(1);
  }
}

// By then the test runner has handed out all files that an evening needs.
await serve(60);

describe(`900 s with six tables, ten employees and always ${GUESTS} guests; aim: under 2 s`, () => {
  bench('nothing drawn', () => serve(900), { iterations: 1, warmupIterations: 0, time: 0, warmupTime: 0 });
});
