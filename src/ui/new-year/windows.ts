/*
 * Links two window names to their controllers and window classes, and types the arguments for
 * opening them. Those types follow `onShow` of each controller, and a window module is imported
 * only when its loader is called.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIGeneralCollectDetailsController } from './ui-general-collect-details-controller';
import { UIGeneralController } from './ui-general-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.NEW_YEAR]: Parameters<UIGeneralController['onShow']>;
    [UIName.XMAS_COLLECT_DETAILS]: Parameters<UIGeneralCollectDetailsController['onShow']>;
  }
}

export default {
  [UIName.NEW_YEAR]: [UIGeneralController, async () => (await import('./ui-general-window')).UIGeneralWindow],
  [UIName.XMAS_COLLECT_DETAILS]: [
    UIGeneralCollectDetailsController,
    async () => (await import('./ui-general-collect-details-window')).UIGeneralCollectDetailsWindow,
  ],
};
