import { UIName } from '@/game/common/vocabulary';
import { UIRestaurantDetailsController } from './ui-restaurant-details-controller';
import { UIRestaurantDetailsWindow } from './ui-restaurant-details-window';
import { UIRestaurantUpgradeController } from './ui-restaurant-upgrade-controller';
import { UIRestaurantUpgradeWindow } from './ui-restaurant-upgrade-window';

export default {
  [UIName.RESTAURANT_DETAILS]: [UIRestaurantDetailsController, UIRestaurantDetailsWindow],
  [UIName.RESTAURANT_UPGRADE]: [UIRestaurantUpgradeController, UIRestaurantUpgradeWindow],
};
