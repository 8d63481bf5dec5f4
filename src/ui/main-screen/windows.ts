import { UIName } from '@/game/common/vocabulary';
import { UIRestaurantController } from './ui-restaurant-controller';
import { UIRestaurantWindow } from './ui-restaurant-window';

export default {
  [UIName.RESTAURANT]: [UIRestaurantController, UIRestaurantWindow],
};
