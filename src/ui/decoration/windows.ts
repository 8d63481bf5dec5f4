/*
 * Ties window names to their arguments, controllers and window classes. Each name stands twice,
 * once in the type and once in the exported table, and a new window needs both entries.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIBuildingDetailsController } from './ui-building-details-controller';
import { UIBuildingSkinController } from './ui-building-skin-controller';
import { UIDecorationController } from './ui-decoration-controller';
import { UIProductDescriptionController } from './ui-product-description-controller';

/**
 * Merges into the manager's own interface. The arguments are taken from onShow, so a changed
 * parameter there changes the type here too.
 */
declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.DECORATION]: Parameters<UIDecorationController['onShow']>;
    [UIName.BUILDING_DETAILS]: Parameters<UIBuildingDetailsController['onShow']>;
    [UIName.BUILDING_SKIN]: Parameters<UIBuildingSkinController['onShow']>;
    [UIName.FURNITURE_PREVIEW]: Parameters<UIProductDescriptionController['onShow']>;
  }
}

/**
 * Controllers are imported directly, while a window's module is loaded by import() only when its
 * function is called.
 */
export default {
  [UIName.DECORATION]: [
    UIDecorationController,
    async () => (await import('./ui-decoration-window')).UIDecorationWindow,
  ],
  [UIName.BUILDING_DETAILS]: [
    UIBuildingDetailsController,
    async () => (await import('./ui-building-details-window')).UIBuildingDetailsWindow,
  ],
  [UIName.BUILDING_SKIN]: [
    UIBuildingSkinController,
    async () => (await import('./ui-building-skin-window')).UIBuildingSkinWindow,
  ],
  [UIName.FURNITURE_PREVIEW]: [
    UIProductDescriptionController,
    async () => (await import('./ui-product-description-window')).UIProductDescriptionWindow,
  ],
};
