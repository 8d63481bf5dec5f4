/*
 * Opens the court order preview with the first task of its table, and the vase window with the
 * vase from StickModel.
 */
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { FurnitureId, UIName } from '@/game/common/vocabulary';
import { StickModel } from '@/models/garden/orders/stick-model';
import type { Openings } from '../windows';

export default {
  [UIName.COURT_ORDER_PREVIEW]: () => [Configs.get('GardenV2CourtOrderTask')![0]!.ID],
  [UIName.GARDEN_VASE]: () => {
    // The model must know the vase already, because its buildingId is read right away.
    const vase = GameSystem.get(StickModel).getStickFlower(FurnitureId.VASE_BEGIN)!;
    return [vase, vase.buildingId, 1];
  },
} satisfies Openings;
