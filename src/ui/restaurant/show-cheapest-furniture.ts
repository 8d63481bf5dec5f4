import { UIName } from '@/game/common/vocabulary';
import { FurnitureModel } from '@/models/furniture/furniture-model';
import { JumpUtil } from '@/ui/common/jump-util';
import { openWindow } from '@/ui/common/open-window';

/** Opens the decoration on the piece that is the cheapest to buy next. */
export function showCheapestFurniture() {
  const [piece, level] = Zorv.modelManager.getModel(FurnitureModel)!.findCheapestFurnitureId();
  if (piece) JumpUtil.jump(`Decoration.jump.${piece.Room}.${piece.ID}.${level}`);
  else void openWindow(UIName.DECORATION);
}
