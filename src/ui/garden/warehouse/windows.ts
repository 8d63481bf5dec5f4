/*
 * Registers the windows for the garden's store and its expansion. Views are imported dynamically,
 * so their code loads when asked for, and the argument types follow each controller's onShow,
 * which keeps callers in step with it.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIGardenExpansionController } from './ui-garden-expansion-controller';
import { UIGardenWarehouseController } from './ui-garden-warehouse-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.GARDEN_WAREHOUSE]: Parameters<UIGardenWarehouseController['onShow']>;
    [UIName.GARDEN_EXPANSION]: Parameters<UIGardenExpansionController['onShow']>;
  }
}

export default {
  [UIName.GARDEN_WAREHOUSE]: [
    UIGardenWarehouseController,
    async () => (await import('./ui-garden-warehouse-window')).UIGardenWarehouseWindow,
  ],
  [UIName.GARDEN_EXPANSION]: [
    UIGardenExpansionController,
    async () => (await import('./ui-garden-expansion-window')).UIGardenExpansionWindow,
  ],
};
