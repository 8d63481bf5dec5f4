import { UIName } from '@/game/common/vocabulary';
import { FurnitureModel } from '@/models/furniture/furniture-model';
import { openWindow } from '@/services/open-window';
import { JumpUtil } from '@/ui/jump-util';

/** Opens the decoration on the piece that is the cheapest to buy next. */
export function showCheapestFurniture() {
  const [piece, level] = Zorv.modelManager.getModel(FurnitureModel)!.findCheapestFurnitureId();
  if (piece) JumpUtil.jump(`Decoration.jump.${piece.Room}.${piece.ID}.${level}`);
  else void openWindow(UIName.DECORATION);
}
