/*
 * Follows one garden of two open lands through four calls of flowersPlanting, changing single
 * plots in between so that a more urgent chore appears each time. The windows are compared
 * together at the end, so the order of the changes matters.
 */
import { heard, logIn } from '@test/fixtures/logged-in';
import { expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { EventType, UIName } from '@/game/common/vocabulary';
import { SecretGardenModel } from '@/models/garden/planting/secret-garden-model';
import { flowersPlanting, garden, PlantingState } from './flowers-planting';

test('what is empty is planted first, then what blooms is harvested, then the rest is watered', async () => {
  await logIn({ start: freshGame });
  const model = GameSystem.get(SecretGardenModel);
  const [first, second] = [50, 51].map((building) => model.getFarmlandByBuildingId(building)!);
  // Every plot starts planted with 60 left, so only watering is due and the first plot of the
  // first land is chosen.
  for (const land of [first!, second!]) {
    land.open(1);
    for (const plot of land.getSoilblocks()) Object.assign(plot, { flowerId: 1, leftTime: 60 });
  }
  const point = { x: 3, y: 4 };
  vi.spyOn(garden, 'pointAt').mockResolvedValue(point);
  const show = vi.spyOn(Zorv.uiManager, 'show').mockResolvedValue();
  const selected = heard(EventType.PLANT_FLOWER_JUMP);

  const [growing] = first!.getSoilblocks();
  const [, ripe, empty] = second!.getSoilblocks();
  await flowersPlanting();
  ripe!.leftTime = 0;
  await flowersPlanting();
  // Now two plots bloom. This one comes earlier in the garden but bears flower 2, so asking for
  // the fruit of flower 1 must still pick the ripe plot.
  growing!.update({ id: growing!.id, flowerId: 2, leftTime: 0, outputQuantity: 1 });
  await flowersPlanting(Configs.get('GardenV2Flower', 1)!.FlowerRipe);
  empty!.flowerId = 0;
  await flowersPlanting();
  expect(show.mock.calls).toEqual([
    [UIName.GARDEN_PLANT, PlantingState.Watering, point, growing],
    [UIName.GARDEN_PLANT, PlantingState.Harvest, point, ripe],
    [UIName.GARDEN_PLANT, PlantingState.Harvest, point, ripe],
    [UIName.GARDEN_PLANT, PlantingState.Plant, point, empty],
  ]);
  expect(selected.at(-1)).toEqual([{ farmland: second, soilblock: empty }, PlantingState.Plant]);

  // With every land closed no plot is left to consider, so the count of windows stays at four.
  for (const land of model.getFarmlands()) land.status = 0;
  await flowersPlanting();
  expect(show).toHaveBeenCalledTimes(4);
});
