import type { Point } from '@engine/geometry';
import { GameSystem } from '@/framework/game-system';
import { I18n } from '@/game/common/i18n';
import { isQuiet, keepQuiet, Quiet } from '@/game/common/quiet';
import { EventType, FurnitureId, UIName } from '@/game/common/vocabulary';
import { WishingBottleModel } from '@/models/garden/gardening-level/wishing-bottle-model';
import { GardenGrowingModel } from '@/models/garden/growing-room/garden-growing-model';
import type { FarmlandData } from '@/models/garden/planting/farmland-data';
import type { FlowerData } from '@/models/garden/planting/flower-data';
import { SecretGardenModel } from '@/models/garden/planting/secret-garden-model';
import type { SoilblockData } from '@/models/garden/planting/soilblock-data';
import { PromptUtil } from './prompt-util';

/** What the planting window does with a plot. */
export enum PlantingState {
  None = 0,
  Plant = 1,
  Watering = 2,
  Harvest = 3,
}

export interface PlotHit {
  farmland: FarmlandData;
  soilblock: SoilblockData;
}

declare module '@/framework/event-manager' {
  interface EventArguments {
    /** The plot is selected as if the player had tapped it. */
    [EventType.PLANT_FLOWER_JUMP]: [hit: PlotHit, state: PlantingState];
  }
}

/** What the garden's world does for windows. */
export const garden = {
  /** Shows the garden, lights the plot up until it is touched, and tells where it is, as windows count. */
  pointAt: async (_hit: PlotHit): Promise<Point> => ({ x: 0, y: 0 }),
};

/** What to do first: the later ones only count where there is nothing of the earlier. */
const chores: readonly [state: PlantingState, isDue: (plot: SoilblockData) => boolean][] = [
  [PlantingState.Plant, (plot) => !plot.isPlanted()],
  [PlantingState.Harvest, (plot) => plot.isBloom()],
  [PlantingState.Watering, (plot) => plot.isPlanted() && !plot.isBloom()],
];

/**
 * Opens the planting window for the plot that needs the player most. Among equal plots, the one with the flower that is
 * wanted comes first. Returns false if there is nothing to do.
 */
export async function flowersPlanting(flowerItem?: number) {
  const plots = unlockedPlots();
  for (const [state, isDue] of chores) {
    const due = plots.filter(({ soilblock }) => isDue(soilblock));
    const hit = due.find(({ soilblock }) => soilblock.baseCfg?.FlowerRipe === flowerItem) ?? due[0];
    if (!hit) continue;
    const point = await garden.pointAt(hit);
    Zorv.eventManager.emit(EventType.PLANT_FLOWER_JUMP, hit, state);
    await Zorv.uiManager.show(UIName.GARDEN_PLANT, state, point, hit.soilblock);
    return true;
  }
  return false;
}

/** Whether the flower belongs to a lower gardening level than the player's. */
export const isEasy = ({ baseCfg }: FlowerData) =>
  (baseCfg?.AvailableLv ?? 0) < GameSystem.get(WishingBottleModel).getCurrentGardeningLevel();

/** Asks about an easy flower whether it is to be planted all the same. While there is nothing else to plant, nobody is asked why. */
export async function wantsToPlant(flower: FlowerData) {
  if (!isEasy(flower) || !hasHarderFlower() || isQuiet(Quiet.EASY_FLOWER)) return true;
  return PromptUtil.confirm({ content: I18n.t('KEY_FLOWERTIPS_01') }, (isTicked) =>
    keepQuiet(Quiet.EASY_FLOWER, isTicked),
  );
}

function hasHarderFlower() {
  const growing = GameSystem.get(GardenGrowingModel);
  const flowers = GameSystem.get(SecretGardenModel).getFlowers();
  return flowers.some((flower) => growing.isGrowthComplete(flower.id) && !isEasy(flower));
}

/** All open plots, land by land. */
function unlockedPlots(): PlotHit[] {
  const model = GameSystem.get(SecretGardenModel);
  const ids = Array.from(
    { length: FurnitureId.FARMLAND_END - FurnitureId.FARMLAND_BEGIN + 1 },
    (_, index) => FurnitureId.FARMLAND_BEGIN + index,
  );
  const lands = ids.map((id) => model.getFarmlandByBuildingId(id)).filter((land) => land?.isUnlock());
  return lands.flatMap((farmland) =>
    farmland!
      .getSoilblocks()
      .toSorted((a, b) => a.id - b.id)
      .map((soilblock) => ({ farmland: farmland!, soilblock })),
  );
}
