import { UIName } from '@/game/common/vocabulary';
import { UIGardenFlowerDragGuideController } from './ui-garden-flower-drag-guide-controller';
import { UIGardenPlantController } from './ui-garden-plant-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.GARDEN_PLANT]: Parameters<UIGardenPlantController['onShow']>;
    [UIName.FLOWER_DRAG_GUIDE]: [];
  }
}

export default {
  [UIName.GARDEN_PLANT]: [
    UIGardenPlantController,
    async () => (await import('./ui-garden-plant-window')).UIGardenPlantWindow,
  ],
  [UIName.FLOWER_DRAG_GUIDE]: [
    UIGardenFlowerDragGuideController,
    async () => (await import('./ui-garden-flower-drag-guide-window')).UIGardenFlowerDragGuideWindow,
  ],
};
