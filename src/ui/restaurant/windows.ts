import { UIName } from '@/game/common/vocabulary';
import { UIBuildingDetailsController } from './ui-building-details-controller';
import { UIBuildingDetailsWindow } from './ui-building-details-window';
import { UIDecorationController } from './ui-decoration-controller';
import { UIDecorationWindow } from './ui-decoration-window';
import { UIRestaurantController } from './ui-restaurant-controller';
import { UIRestaurantWindow } from './ui-restaurant-window';
import { UISettingController } from './ui-setting-controller';
import { UISettingWindow } from './ui-setting-window';

export default {
  [UIName.RESTAURANT]: [UIRestaurantController, UIRestaurantWindow],
  [UIName.DECORATION]: [UIDecorationController, UIDecorationWindow],
  [UIName.BUILDING_DETAILS]: [UIBuildingDetailsController, UIBuildingDetailsWindow],
  [UIName.SETTING]: [UISettingController, UISettingWindow],
};
