import { UIName } from '@/game/common/vocabulary';
import { UIBuildingDetailsController } from './ui-building-details-controller';
import { UIBuildingDetailsWindow } from './ui-building-details-window';
import { UIDecorationController } from './ui-decoration-controller';
import { UIDecorationWindow } from './ui-decoration-window';
import { UIProductDescriptionController } from './ui-product-description-controller';
import { UIProductDescriptionWindow } from './ui-product-description-window';

export default {
  [UIName.DECORATION]: [UIDecorationController, UIDecorationWindow],
  [UIName.BUILDING_DETAILS]: [UIBuildingDetailsController, UIBuildingDetailsWindow],
  [UIName.FURNITURE_PREVIEW]: [UIProductDescriptionController, UIProductDescriptionWindow],
};
