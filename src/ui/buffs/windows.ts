/*
 * Registers the buff window, which opens without arguments, and imports its class when it is
 * needed.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIBuffController } from './ui-buff-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.BUFF]: [];
  }
}

export default {
  [UIName.BUFF]: [UIBuffController, async () => (await import('./ui-buff-window')).UIBuffWindow],
};
