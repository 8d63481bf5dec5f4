import { RoomType, UIName } from '@/game/common/vocabulary';
import { FurnitureModel } from '@/models/furniture/furniture-model';
import { JumpUtil } from '@/ui/jump-util';

/** Opens the decoration on what is the cheapest to buy next: in this room, or in the yard once this room lacks nothing. */
export function showCheapestFurniture() {
  const furniture = Zorv.modelManager.getModel(FurnitureModel)!;
  const here = furniture.findCheapestFurnitureId();
  const [piece, level] = here[0] ? here : furniture.findCheapestFurnitureId(RoomType.KITCHEN);
  if (piece) JumpUtil.jump(`Decoration.jump.${piece.Room}.${piece.ID}.${level}`);
  else void Zorv.uiManager.show(UIName.DECORATION);
}
