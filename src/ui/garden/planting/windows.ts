/*
 * Pairs the names of the planting windows with their controller and a loader for their window
 * class, and tells the type system which arguments each name takes. The controllers are imported
 * right away, while the window classes wait for their loader to be called.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIGardenFlowerDetailsController } from './ui-garden-flower-details-controller';
import { UIGardenFlowerDragGuideController } from './ui-garden-flower-drag-guide-controller';
import { UIGardenGrowFinishedController } from './ui-garden-grow-finished-controller';
import { UIGardenNewFlowerController } from './ui-garden-new-flower-controller';
import { UIGardenPlantController } from './ui-garden-plant-controller';

declare module '@/framework/ui/ui-manager' {
  // Taken from onShow of the controllers, so a changed signature there changes at once what may be
  // passed when the window is opened.
  interface WindowArguments {
    [UIName.GARDEN_PLANT]: Parameters<UIGardenPlantController['onShow']>;
    [UIName.FLOWER_DRAG_GUIDE]: [];
    [UIName.GARDEN_NEW_FLOWER]: Parameters<UIGardenNewFlowerController['onShow']>;
    [UIName.GARDEN_GROWFINISHED]: Parameters<UIGardenGrowFinishedController['onShow']>;
    [UIName.FLOWER_DETAILS]: Parameters<UIGardenFlowerDetailsController['onShow']>;
  }
}

/**
 * Controller first, loader second. A static import of a window class at the top would load its
 * module together with this table and defeat the loader.
 */
export default {
  [UIName.GARDEN_PLANT]: [
    UIGardenPlantController,
    async () => (await import('./ui-garden-plant-window')).UIGardenPlantWindow,
  ],
  [UIName.FLOWER_DRAG_GUIDE]: [
    UIGardenFlowerDragGuideController,
    async () => (await import('./ui-garden-flower-drag-guide-window')).UIGardenFlowerDragGuideWindow,
  ],
  [UIName.GARDEN_NEW_FLOWER]: [
    UIGardenNewFlowerController,
    async () => (await import('./ui-garden-new-flower-window')).UIGardenNewFlowerWindow,
  ],
  [UIName.GARDEN_GROWFINISHED]: [
    UIGardenGrowFinishedController,
    async () => (await import('./ui-garden-grow-finished-window')).UIGardenGrowFinishedWindow,
  ],
  [UIName.FLOWER_DETAILS]: [
    UIGardenFlowerDetailsController,
    async () => (await import('./ui-garden-flower-details-window')).UIGardenFlowerDetailsWindow,
  ],
};
