/*
 * Registers the dialog and the guide mask, each as a controller with a loader that imports its
 * window only when called, and types the arguments of both windows by their controllers' `onShow`.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIDialogController } from './ui-dialog-controller';
import { UIGuideMaskController } from './ui-guide-mask-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.DIALOG]: Parameters<UIDialogController['onShow']>;
    [UIName.GUIDE_MASK]: Parameters<UIGuideMaskController['onShow']>;
  }
}

export default {
  [UIName.DIALOG]: [UIDialogController, async () => (await import('./ui-dialog-window')).UIDialogWindow],
  [UIName.GUIDE_MASK]: [UIGuideMaskController, async () => (await import('./ui-guide-mask-window')).UIGuideMaskWindow],
};
