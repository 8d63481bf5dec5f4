import { game } from '@engine/game';
import { expect, test } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { ItemId, RoomType } from '@/game/common/vocabulary';
import type { ActorType } from '@/world/actors/actor';
import { ActorManager } from '@/world/actors/actor-manager';
import { PoductionManager } from '@/world/orders/poduction-manager';
import { openRestaurant } from './fixtures/restaurant';

test('explore', async () => {
  const r = await openRestaurant();
  const before = r.player().bag[ItemId.COIN];
  for (let s = 0; s < 90; s++) {
    await game.run(1);
    const actors = GameSystem.get(ActorManager);
    const st = (t: ActorType) =>
      actors
        .getActorsByType(t)
        .map((a) => a.node.state)
        .join(',');
    process.stdout.write(
      `${s} staff ${st(1)} diners ${st(2)} orders ${GameSystem.get(PoductionManager)
        .getOrders(RoomType.KITCHEN)
        .map((o) => o.state)} coins ${r.player().bag[ItemId.COIN]}\n`,
    );
  }
  expect(r.player().bag[ItemId.COIN]).toBeGreaterThan(before!);
});
