/*
 * The garden is played through the client's requests against a test server, with a few hand-made
 * replies for cases that are hard to reach. The tests follow plots from planting to harvest and
 * lands from locked to open, and count the events sent on the way. `enterGarden` has to come first
 * in those, as it opens the functions and loads the garden into the model. The last test needs no
 * login and reads flower rows straight from the configuration.
 */
import { heard, logIn, openFunctions, receive } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import type { Land } from '@/game/common/records';
import { EventType, FurnitureId, NetHttpApi } from '@/game/common/vocabulary';
import { FlowerData } from './flower-data';
import { SecretGardenModel } from './secret-garden-model';

const garden = () => GameSystem.get(SecretGardenModel);
/**
 * Two plots of land 1, in the same form that `toServer` gives, so the list serves both as request
 * and as expected result.
 */
const plots = [1, 2].map((plotId) => ({ landId: 1, plotId }));
const SECOND = FurnitureId.FARMLAND_BEGIN + 1;

async function enterGarden() {
  const game = await logIn();
  openFunctions(game.player);
  // The first login only provides a player to change. The second one, on the same server, brings
  // the opened garden to the client.
  const { net } = await logIn({ server: game.server });
  return { game, net };
}

test('flowers are planted, bloom and are harvested', async () => {
  const { game, net } = await enterGarden();
  // Listening starts after entry, so the two updates counted at the end are those of planting and
  // harvesting.
  const updates = heard(EventType.UPDATE_FLOWERS);
  expect([garden().canPlanted(), garden().canHarvestable()]).toEqual([true, false]);

  await net.reqGardenPlant(1, plots);
  expect(
    garden()
      .getWaterableSoilblocks()
      .map((plot) => plot.toServer()),
  ).toEqual(plots);
  const plot = garden().getSoilblockById(2, 1)!;
  expect([plot.objectId, plot.leftTime, plot.baseCfg]).toEqual([1_000_002, 600, Configs.get('GardenV2Flower', 1)]);

  // A negative time is held at 0, and the plot then counts as in bloom. Its neighbour is still
  // growing, so only this one can be harvested.
  plot.setLeftTime(-5);
  expect([plot.leftTime, garden().getHarvestableSoilblocks()]).toEqual([0, [plot]]);
  // The server keeps its own time of bloom, which the change on the client did not touch. Both
  // have to agree before the harvest.
  for (const own of game.player.garden.lands[0]!.plots) own.bloomAt -= 600;
  await net.reqGardenHarvest(plots);
  expect([plot.isPlanted(), plot.isBloom(), plot.baseCfg, garden().canHarvestable()]).toEqual([
    false,
    false,
    null,
    false,
  ]);
  expect(updates).toHaveLength(2);
});

test('a land opens with its first building, or ahead of it for gems', async () => {
  const { game, net } = await enterGarden();
  const unlocked = heard(EventType.GARDEN_FARMLAND_UNLOCK);
  const land = garden().getFarmlandByBuildingId(SECOND)!;
  const soil = (level: number) => Configs.get('FurnitureLevel', level, SECOND);
  expect([land.isUnlockFurniture(), land.canBePlanted(), land.levelCfg]).toEqual([true, false, soil(0)]);

  Object.assign(game.player.bag, { 1: 1e6, 2: 1e3 });
  const building = { id: SECOND, inUse: true, unlock: true };
  await net.reqPurchaseOfFurniture([{ ...building, level: 1 }]);
  await net.reqPurchaseOfFurniture([{ ...building, level: 2 }]);
  // One event with one argument, which is a list of one land. The purchase of level 2 opens
  // nothing new and adds no event.
  expect(unlocked).toEqual([[[land]]]);
  expect([land.isUnlockFurniture(), land.canBePlanted(), land.levelCfg]).toEqual([false, true, soil(2)]);

  // Buying the building leaves the count of purchases ahead alone.
  expect(garden().forwardBuying).toBe(1);
  // Picks the newest land that is locked, can't be had through its building yet, and is allowed at
  // the player's level.
  const ahead = garden()
    .getFarmlands()
    .find((other) => !other.isUnlock() && !other.isUnlockFurniture() && other.isAdvanceUnlock(game.player.level));
  await net.reqGardenUnlockFarmland(1);
  // An unlock ahead hands over the land itself, not a list as a bought building does.
  expect([garden().forwardBuying, unlocked[1]]).toEqual([2, [ahead]]);
});

test('lands are listed with the newest first, and keep what a reply leaves out', async () => {
  await enterGarden();
  const unlocked = heard(EventType.GARDEN_FARMLAND_UNLOCK);
  const landInfo: Land = { id: 9, furnitureId: 59, level: 1, status: 1, plots: [] };
  await receive(NetHttpApi.GARDEN_UNLOCK_LAND, { buyLandIndex: 4, landInfo });
  expect(unlocked).toEqual([[garden().getFarmlandById(9)]]);
  // The entry has no plots, yet land 1 keeps its four.
  await receive(NetHttpApi.GARDEN_GET_LAND, { landInfos: [{ ...landInfo, id: 1 }] });
  expect(garden().getFarmlandById(1)!.getSoilblocks()).toHaveLength(4);
  // Land 9 came last and leads the list. Land 1 was updated just now but stays at the end, since
  // updating doesn't move a land.
  expect(
    garden()
      .getFarmlands()
      .map(({ id }) => id),
  ).toEqual([9, 6, 5, 4, 3, 2, 1]);
  // 0 is taken as no news, so the 4 from the unlock remains.
  await receive(NetHttpApi.UPGRADE_RESTAURANT, { buyLandIndex: 0 });
  expect(garden().forwardBuying).toBe(4);
});

test('a flower knows how it is sold', () => {
  const sold = Configs.get('GardenV2Flower')!.map(({ ID }) => new FlowerData(ID));
  const gifts = sold.filter(({ giftCfg }) => giftCfg);
  expect(gifts.map(({ id }) => id)).toEqual([9]);
  expect(gifts[0]!.rechargeCfg).toBe(Configs.get('Recharge', gifts[0]!.giftCfg!.recharge));
  expect(sold[2]!.relatedCollections).toEqual([{ id: 75003, nums: 1, type: 1 }]);
  // An id without a row gives null or an empty list throughout instead of throwing.
  expect(new FlowerData(404)).toMatchObject({
    baseCfg: null,
    itemCfg: null,
    rechargeCfg: null,
    relatedCollections: [],
  });
});
