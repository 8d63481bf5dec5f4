// What an evening of service costs, the game server included: npx vitest bench --run tools/service.bench.ts
import { game } from '@engine/game';
import { bench, describe, vi } from 'vitest';
import { BUSIEST } from '../test/fixtures/furnish';
import { openRestaurant } from '../test/fixtures/restaurant';

const GUESTS = 40;

vi.spyOn(console, 'error').mockImplementation(() => {});
const restaurant = await openRestaurant(BUSIEST);

describe(`900 s with six tables, ten employees and always ${GUESTS} guests; aim: under 2 s`, () => {
  bench(
    'nothing drawn',
    async () => {
      for (let second = 0; second < 900; second++) {
        while (restaurant.diners.length < GUESTS) await restaurant.invite();
        await game.run(1);
      }
    },
    { iterations: 1, warmupIterations: 0, time: 0, warmupTime: 0 },
  );
});
