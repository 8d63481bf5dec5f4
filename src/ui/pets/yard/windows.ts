/*
 * Registers the pet windows under their names, pairing each controller with a function that loads
 * its window class. Controllers are imported at once, but a window's module is imported when its
 * function is called. The type declaration makes the arguments for showing a window follow from
 * its controller's onShow.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIPetFavorabilityController } from './ui-pet-favorability-controller';
import { UIPetFeedingController } from './ui-pet-feeding-controller';
import { UIPetMainController } from './ui-pet-main-controller';
import { UIPetStrokeController } from './ui-pet-stroke-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    /**
     * Taken from onShow, so a changed parameter there shows up as a type error at the callers.
     */
    [UIName.PET_FAVORABILITY]: Parameters<UIPetFavorabilityController['onShow']>;
    [UIName.PET_FEEDING]: Parameters<UIPetFeedingController['onShow']>;
    /**
     * The yard takes no arguments; its controller reads the pets from the model.
     */
    [UIName.PET_MAIN]: [];
    [UIName.PET_STROKE]: Parameters<UIPetStrokeController['onShow']>;
  }
}

export default {
  [UIName.PET_FAVORABILITY]: [
    UIPetFavorabilityController,
    async () => (await import('./ui-pet-favorability-window')).UIPetFavorabilityWindow,
  ],
  [UIName.PET_FEEDING]: [
    UIPetFeedingController,
    async () => (await import('./ui-pet-feeding-window')).UIPetFeedingWindow,
  ],
  [UIName.PET_MAIN]: [UIPetMainController, async () => (await import('./ui-pet-main-window')).UIPetMainWindow],
  [UIName.PET_STROKE]: [UIPetStrokeController, async () => (await import('./ui-pet-stroke-window')).UIPetStrokeWindow],
};
