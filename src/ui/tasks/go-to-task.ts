import { FurnitureId, RoomType } from '@/game/common/vocabulary';
import { FurnitureModel } from '@/models/furniture/furniture-model';
import { showCheapestFurniture } from '@/ui/decoration/show-cheapest-furniture';
import { JumpUtil } from '@/ui/jump-util';

/** Links to places that depend on what the player owns; all others say where they lead. */
const ways: Partial<Record<string, () => void>> = {
  Decoration: showCheapestFurniture,
  Perform: goToStage,
};

/** Leads to where a task is done. */
export function goToTask(link: string) {
  const go = ways[link];
  if (go) go();
  else JumpUtil.jump(link);
}

/** Whether the player is as far as that. Who is not stays in the window with the task, and is told why. */
export const isTaskInReach = (link: string) => link in ways || JumpUtil.isOpen(link);

/** The stage can be bought before there are shows. */
function goToStage() {
  const hasStage = Zorv.modelManager.getModel(FurnitureModel)!.isPurchased(FurnitureId.STAGE, 1);
  JumpUtil.jump(hasStage ? 'Perform' : `Decoration.jump.${RoomType.BBQ}.${FurnitureId.STAGE}.1`);
}
