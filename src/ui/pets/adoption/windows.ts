/*
 * Pairs the names of the adoption, naming and success windows with their controllers and with
 * views imported on demand.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIPetAdoptionController } from './ui-pet-adoption-controller';
import { UIPetNamedController } from './ui-pet-named-controller';
import { UIPetSuccessController } from './ui-pet-success-controller';

/**
 * The arguments are taken from each controller's onShow, so a change of its parameters reaches the
 * callers' type checks by itself.
 */
declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.PET_ADOPTION]: [];
    [UIName.PET_NAMED]: Parameters<UIPetNamedController['onShow']>;
    [UIName.PET_SUCCESS]: Parameters<UIPetSuccessController['onShow']>;
  }
}

export default {
  [UIName.PET_ADOPTION]: [
    UIPetAdoptionController,
    async () => (await import('./ui-pet-adoption-window')).UIPetAdoptionWindow,
  ],
  [UIName.PET_NAMED]: [UIPetNamedController, async () => (await import('./ui-pet-named-window')).UIPetNamedWindow],
  [UIName.PET_SUCCESS]: [
    UIPetSuccessController,
    async () => (await import('./ui-pet-success-window')).UIPetSuccessWindow,
  ],
};
