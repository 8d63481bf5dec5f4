/*
 * Ties the two mail windows to their controllers and to loaders that import the window code on
 * demand. Whoever opens the details has to pass what their controller's `onShow` takes: the mail
 * and two callbacks.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIMailController } from './ui-mail-controller';
import { UIMailDetailsController } from './ui-mail-details-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.MAIL]: [];
    [UIName.MAIL_DETAILS]: Parameters<UIMailDetailsController['onShow']>;
  }
}

export default {
  [UIName.MAIL]: [UIMailController, async () => (await import('./ui-mail-window')).UIMailWindow],
  [UIName.MAIL_DETAILS]: [
    UIMailDetailsController,
    async () => (await import('./ui-mail-details-window')).UIMailDetailsWindow,
  ],
};
