/*
 * Gives the planting and flower windows fixed flower ids, bare or wrapped in FlowerData. The
 * planting window instead takes a state, a point and the first soil block, so the garden model
 * must hold one.
 */
import { GameSystem } from '@/framework/game-system';
import { UIName } from '@/game/common/vocabulary';
import { FlowerData } from '@/models/garden/planting/flower-data';
import { SecretGardenModel } from '@/models/garden/planting/secret-garden-model';
import { PlantingState } from '@/services/flowers-planting';
import type { Openings } from '../windows';

export default {
  [UIName.GARDEN_PLANT]: () => [
    PlantingState.Plant,
    { x: 540, y: 1100 },
    GameSystem.get(SecretGardenModel).getSoilblocks()[0]!,
  ],
  [UIName.GARDEN_NEW_FLOWER]: () => [new FlowerData(3)],
  [UIName.GARDEN_GROWFINISHED]: () => [new FlowerData(6)],
  /** A flower that has to be bought. */
  [UIName.FLOWER_DETAILS]: () => [9],
} satisfies Openings;
