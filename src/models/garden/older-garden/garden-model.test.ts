/*
 * Drives the garden model with server replies and checks what it holds and announces. The cases
 * cover the shop list, the countdown to the opening, and the earlier lands from their creation
 * through planting to locking. Replies go in through receive and simulated time through pass, so
 * the order of the steps matters within each case.
 */
import { heard, logIn, openFunctions, pass, receive } from '@test/fixtures/logged-in';
import { expect, test, vi } from 'vitest';
import { EventType, FurnitureId, NetHttpApi } from '@/game/common/vocabulary';
import { heldModels } from '@/models/held-models';
import { FarmlandState } from './farmland-info';
import { PlantState } from './farmland-plot-info';
import { GardenModel } from './garden-model';

const garden = () => Zorv.modelManager.getModel(GardenModel)!;
const LAND = FurnitureId.FARMLAND_BEGIN;

test('the shop lists its goods by their ids and counts what was bought today', async () => {
  await logIn();
  const told: string[] = [];
  garden().on((property) => told.push(property), told);
  await receive(NetHttpApi.GARDEN_SHOP_INFO, {
    dayWatchAdGetCnt: 2,
    shopList: [3, 1, 2].map((id) => ({ id, DayPayCnt: id })),
  });
  // The reply listed 3, 1, 2; the model sorts by id.
  expect(garden().goodsList.map(({ id, todaySales }) => [id, todaySales])).toEqual([
    [1, 1],
    [2, 2],
    [3, 3],
  ]);
  expect([garden().goodsList[0]!.rewards, garden().shopGiftLeftNums]).toEqual([{ id: 63000, nums: 5 }, 2]);
  await receive(NetHttpApi.GARDEN_SHOP_BUY, {
    shopList: [
      { id: 2, DayPayCnt: 5 },
      { id: 9, DayPayCnt: 1 },
    ],
  });
  // Only goods 2 changes, from 2 to 5. Id 9 is not on the list and is passed over.
  expect(garden().goodsList.map(({ todaySales }) => todaySales)).toEqual([1, 5, 3]);
  expect(told).toEqual(['shopGiftLeftNums', 'goodsList', 'goodsList']);
});

test('once the garden has opened, the server is asked what is in it, once', async () => {
  const game = await logIn();
  openFunctions(game.player);
  await logIn({ server: game.server });
  // Longer than the 0.1 seconds after which a login asks for the opening, so that question is out
  // before the reply below.
  await pass(0.2);
  const entered = heard(EventType.SECRET_GARDEN_ENTER);
  await receive(NetHttpApi.GARDEN_UNLOCK, { status: 1, watchAdCnt: 3, leftTime: 3 });
  expect([garden().status, garden().numberOfAds]).toEqual([1, 3]);
  await pass(2.5);
  // Ticks at 1 and 2 seconds bring 3 down to 1.
  expect([garden().leftTime, entered.length]).toEqual([1, 0]);
  await pass(10);
  // The third tick reaches 0 and asks for the garden. Ten seconds pass but only one entry is
  // heard, because the countdown removes itself.
  expect([garden().leftTime, entered.length]).toEqual([0, 1]);
});

test('the earlier lands are there from the start, and plants wait on them', async () => {
  await logIn();
  // The models are added anew after the listener is in place; otherwise the events of their start
  // would be missed.
  Zorv.modelManager.clear();
  const updates = heard(EventType.FARMLAND_PLOT_UPDATE);
  for (const model of heldModels) Zorv.modelManager.addModel(model);
  expect(updates.flat()).toEqual([50, 51, 52, 53, 54, 55]);

  const plots = [1, 2].map((id) => ({ id, seedId: 0, leftTime: 0, status: PlantState.NONE, fruitNums: 0 }));
  await receive(NetHttpApi.GARDEN_PLANT, {
    landInfos: [{ id: LAND, level: 1, status: FarmlandState.UNLOCKED, plots }],
  });
  const land = garden().getFarmland(LAND)!;
  const plot = garden().addPlantPlotId(LAND, 1, 2)!;
  // Plot 1 is growing with the 600 of its flower's row, while plot 2 is still empty, so the land
  // can be watered and is not full.
  expect([plot.flowerConfig!.ID, plot.leftTime, land.canGrowingUp(), land.isPlantedFull()]).toEqual([
    2,
    600,
    true,
    false,
  ]);
  // The plot is no longer empty, so the second try is refused and the count stays at 1.
  expect([garden().addPlantPlotId(LAND, 1, 2), garden().numberOfPlants]).toEqual([undefined, 1]);
  vi.spyOn(console, 'log').mockImplementation(() => {});
  garden().startPlant(2);
  expect(garden().numberOfPlants).toBe(0);

  plot.status = PlantState.GROWING;
  expect([land.canHarvest(), land.tryGetHarvestByPlotId(1), land.tryGetHarvestByPlotId(2)]).toEqual([
    true,
    plot,
    undefined,
  ]);
  const building = { id: LAND, inUse: true, unlock: true };
  await receive(NetHttpApi.FURNITURE_USE, { rewardChangeInfo: { furnitureList: [{ ...building, level: 0 }] } });
  // Level 0 locks the land whatever the piece's unlock flag says. The plot is still ripe, but a
  // locked land offers no harvest.
  expect([land.status, land.canHarvest()]).toEqual([FarmlandState.LOCKED, false]);
});
