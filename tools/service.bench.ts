// What an evening of service costs, the game server included: npx vitest bench --run tools/service.bench.ts
import { game } from '@engine/game';
import { host } from '@engine/host';
import { BUSIEST } from '@test/fixtures/furnish';
import { openRestaurant } from '@test/fixtures/restaurant';
import { bench, describe, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { NpcId, RoomType } from '@/game/common/vocabulary';
import { NpcModel } from '@/models/visitors/npc-model';
import { ActorType } from '@/world/actors/actor';
import { ActorManager } from '@/world/actors/actor-manager';

vi.spyOn(console, 'error').mockImplementation(() => {});
const restaurant = await openRestaurant(BUSIEST);

/** Time also goes by while guests are let in. */
async function serve(seconds: number, guests: number, keepCompany = async () => {}) {
  const end = host.clock.now() + seconds * 1000;
  while (host.clock.now() < end) {
    while (restaurant.diners.length < guests) await restaurant.invite();
    await keepCompany();
    await game.run(1);
  }
}

/** Lets a visitor in who strolls about all the time. */
async function letVisitorIn() {
  const actors = GameSystem.get(ActorManager);
  if (actors.getActorsByType(ActorType.Npc).length) return;
  const record = GameSystem.get(NpcModel).getNpcById(NpcId.MAMMON)!;
  record.isCreate = true;
  vi.spyOn(GameSystem.get(NpcModel), 'getCreateNpcList').mockReturnValueOnce([record]);
  await actors.createNpc(RoomType.KITCHEN, 'customers_bundle://Npc/Npc');
}

// Warms up, until the test runner has loaded all files that an evening needs.
await serve(60, 40);

const evening = { iterations: 3, warmupIterations: 1, time: 0, warmupTime: 0 };

describe('900 s with six tables and ten employees; aim: 0.9 s, and less than 1.5 times as much for twice the guests', () => {
  bench('20 guests', () => serve(900, 20), evening);
  bench('40 guests', () => serve(900, 40), evening);
  // It stays to the end.
  bench('a visitor, too', () => serve(900, 40, letVisitorIn), evening);
});
