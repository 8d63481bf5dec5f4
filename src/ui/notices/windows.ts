/*
 * Ties the notice window to its controller, loads its class on demand and has it opened without
 * arguments.
 */
import { UIName } from '@/game/common/vocabulary';
import { UINoticeController } from './ui-notice-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.NOTICE]: [];
  }
}

export default {
  [UIName.NOTICE]: [UINoticeController, async () => (await import('./ui-notice-window')).UINoticeWindow],
};
