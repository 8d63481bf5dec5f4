/*
 * Registers the pet book and the pet details with their controllers and window classes, the latter
 * imported on demand. The details take their arguments from the controller's `onShow`, so the two
 * cannot drift apart.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIPetBookController } from './ui-pet-book-controller';
import { UIPetDetailController } from './ui-pet-detail-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.PET_BOOK]: [];
    [UIName.PET_DETAILS]: Parameters<UIPetDetailController['onShow']>;
  }
}

export default {
  [UIName.PET_BOOK]: [UIPetBookController, async () => (await import('./ui-pet-book-window')).UIPetBookWindow],
  [UIName.PET_DETAILS]: [UIPetDetailController, async () => (await import('./ui-pet-detail-window')).UIPetDetailWindow],
};
