/*
 * Checks the garden house's capacity against the flowers in the bag, before its level is known, at
 * its first level and after an upgrade. The bag is filled on the server's player first, and a
 * second login to the same server brings it to the models.
 */
import { logIn, openFunctions } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { WarehouseModel } from './warehouse-model';

const warehouse = () => GameSystem.get(WarehouseModel);

test('the garden house holds more with each level', async () => {
  const game = await logIn();
  openFunctions(game.player);
  Object.assign(game.player.bag, { 62001: 10, 62002: 12, 303: 9 });
  const { net } = await logIn({ server: game.server });
  // No garden reply has come yet, so the capacity is infinite and even 999 more flowers fit.
  expect(warehouse().checkCapacityFull(999)).toBe(false);

  await net.reqGetGardenInfo();
  // The bag holds 10 + 12 = 22 flowers. Ten more make exactly 32, which still fits; eleven make
  // 33.
  expect([warehouse().getWarehouseCapacity(), warehouse().checkCapacityFull(10)]).toEqual([32, false]);
  expect(warehouse().checkCapacityFull(11)).toBe(true);
  const { itemConfig, nextConfig } = warehouse().getWarehouseCapacityConfig()!;
  expect([itemConfig!.ID, nextConfig!.BoxHave]).toEqual([303, 48]);
  await net.reqUpgradeGardenHouse();
  expect([warehouse().getWarehouseCapacity(), warehouse().checkCapacityFull(11)]).toEqual([48, false]);
  expect(
    warehouse()
      .getAllPurchaseFlowers()
      .map(({ id }) => id),
  ).toEqual([9, 10, 11]);
});
