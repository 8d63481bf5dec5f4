import { UIName } from '@/game/common/vocabulary';
import { UIBuildingDetailsController } from './ui-building-details-controller';
import { UIDecorationController } from './ui-decoration-controller';
import { UIProductDescriptionController } from './ui-product-description-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.DECORATION]: Parameters<UIDecorationController['onShow']>;
    [UIName.BUILDING_DETAILS]: Parameters<UIBuildingDetailsController['onShow']>;
    [UIName.FURNITURE_PREVIEW]: Parameters<UIProductDescriptionController['onShow']>;
  }
}

export default {
  [UIName.DECORATION]: [
    UIDecorationController,
    async () => (await import('./ui-decoration-window')).UIDecorationWindow,
  ],
  [UIName.BUILDING_DETAILS]: [
    UIBuildingDetailsController,
    async () => (await import('./ui-building-details-window')).UIBuildingDetailsWindow,
  ],
  [UIName.FURNITURE_PREVIEW]: [
    UIProductDescriptionController,
    async () => (await import('./ui-product-description-window')).UIProductDescriptionWindow,
  ],
};
