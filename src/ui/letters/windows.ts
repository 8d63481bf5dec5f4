/*
 * Maps each letter window's name to its controller and to a loader that imports the window's code
 * only when called. The arguments for the detail window follow its controller's `onShow`, so the
 * two cannot drift apart.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIParcelController } from './ui-parcel-controller';
import { UIParcelDetailController } from './ui-parcel-detail-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.PARCEL]: [];
    [UIName.PARCEL_DETAIL]: Parameters<UIParcelDetailController['onShow']>;
  }
}

export default {
  [UIName.PARCEL]: [UIParcelController, async () => (await import('./ui-parcel-window')).UIParcelWindow],
  [UIName.PARCEL_DETAIL]: [
    UIParcelDetailController,
    async () => (await import('./ui-parcel-detail-window')).UIParcelDetailWindow,
  ],
};
