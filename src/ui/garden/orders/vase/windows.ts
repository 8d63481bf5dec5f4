/*
 * Registers the vase window. Its opening arguments are derived from the controller's `onShow`, so
 * a changed signature there reaches every typed caller.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIGardenVaseController } from './ui-garden-vase-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.GARDEN_VASE]: Parameters<UIGardenVaseController['onShow']>;
  }
}

export default {
  [UIName.GARDEN_VASE]: [
    UIGardenVaseController,
    async () => (await import('./ui-garden-vase-window')).UIGardenVaseWindow,
  ],
};
