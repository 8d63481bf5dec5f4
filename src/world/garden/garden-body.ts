import type { Node } from '@engine/node';
import { GameSystem } from '@/framework/game-system';
import { FuncId } from '@/game/common/vocabulary';
import { FuncModel } from '@/models/functions/func-model';

export const isGardenOpen = () => GameSystem.get(FuncModel).isUnlockFunc(FuncId.GARDEN);

/** The buildings of the garden stand there once it is open. */
export function showBody(building: Node) {
  const body = building.find('Body');
  if (body) body.active = isGardenOpen();
}
