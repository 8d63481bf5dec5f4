/*
 * Ties the names of the two windows to their controllers and to loaders that import the view when
 * it is first needed.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIIllustrationController } from './ui-illustration-controller';
import { UIIllustrationDetailsController } from './ui-illustration-details-controller';

/**
 * The arguments are taken from `onShow`, so a change of its parameters reaches the callers' types.
 */
declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.ILLUSTRATION]: Parameters<UIIllustrationController['onShow']>;
    [UIName.ILLUSTRATION_DETAILS]: Parameters<UIIllustrationDetailsController['onShow']>;
  }
}

export default {
  [UIName.ILLUSTRATION]: [
    UIIllustrationController,
    async () => (await import('./ui-illustration-window')).UIIllustrationWindow,
  ],
  [UIName.ILLUSTRATION_DETAILS]: [
    UIIllustrationDetailsController,
    async () => (await import('./ui-illustration-details-window')).UIIllustrationDetailsWindow,
  ],
};
