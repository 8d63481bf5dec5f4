/*
 * Registers the sign-in window, which opens without arguments and has its code imported on demand.
 */
import { UIName } from '@/game/common/vocabulary';
import { UISignInController } from './ui-sign-in-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.SIGN]: [];
  }
}

export default {
  [UIName.SIGN]: [UISignInController, async () => (await import('./ui-sign-in-window')).UISignInWindow],
};
