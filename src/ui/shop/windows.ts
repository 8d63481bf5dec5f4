import { UIName } from '@/game/common/vocabulary';
import { UIQuickShopController } from './ui-quick-shop-controller';
import { UIQuickShopWindow } from './ui-quick-shop-window';

export default {
  [UIName.QUICK_SHOP]: [UIQuickShopController, UIQuickShopWindow],
};
