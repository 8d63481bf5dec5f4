import { UIName } from '@/game/common/vocabulary';
import { UIBuildingDetailsController } from './ui-building-details-controller';
import { UIBuildingDetailsWindow } from './ui-building-details-window';
import { UIDecorationController } from './ui-decoration-controller';
import { UIDecorationWindow } from './ui-decoration-window';
import { UIProductDescriptionController } from './ui-product-description-controller';
import { UIProductDescriptionWindow } from './ui-product-description-window';
import { UIRestaurantController } from './ui-restaurant-controller';
import { UIRestaurantDetailsController } from './ui-restaurant-details-controller';
import { UIRestaurantDetailsWindow } from './ui-restaurant-details-window';
import { UIRestaurantUpgradeController } from './ui-restaurant-upgrade-controller';
import { UIRestaurantUpgradeWindow } from './ui-restaurant-upgrade-window';
import { UIRestaurantWindow } from './ui-restaurant-window';
import { UISettingController } from './ui-setting-controller';
import { UISettingWindow } from './ui-setting-window';

export default {
  [UIName.RESTAURANT]: [UIRestaurantController, UIRestaurantWindow],
  [UIName.RESTAURANT_DETAILS]: [UIRestaurantDetailsController, UIRestaurantDetailsWindow],
  [UIName.RESTAURANT_UPGRADE]: [UIRestaurantUpgradeController, UIRestaurantUpgradeWindow],
  [UIName.DECORATION]: [UIDecorationController, UIDecorationWindow],
  [UIName.BUILDING_DETAILS]: [UIBuildingDetailsController, UIBuildingDetailsWindow],
  [UIName.SETTING]: [UISettingController, UISettingWindow],
  [UIName.FURNITURE_PREVIEW]: [UIProductDescriptionController, UIProductDescriptionWindow],
};
