import { GameSystem } from '@/framework/game-system';
import { FurnitureId, UIName } from '@/game/common/vocabulary';
import { StickModel } from '@/models/garden/orders/stick-model';
import type { Openings } from '../windows';

export default {
  [UIName.GARDEN_VASE]: () => {
    const vase = GameSystem.get(StickModel).getStickFlower(FurnitureId.VASE_BEGIN)!;
    return [vase, vase.buildingId, 1];
  },
} satisfies Openings;
