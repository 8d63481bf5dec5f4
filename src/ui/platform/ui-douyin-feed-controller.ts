import { GameSystem } from '@/framework/game-system';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { ShopTabType, UIName } from '@/game/common/vocabulary';
import { OfflineRevenueModel } from '@/models/offline-revenue/offline-revenue-model';
import { JumpUtil } from '@/ui/jump-util';

const toKitchen = () => JumpUtil.jump('MixGame');
const nowhere = () => {};

/** Where each card of the feed leads. */
const destinations: readonly (() => void)[] = [
  toKitchen,
  nowhere,
  () => JumpUtil.jump(`Shop.jump.${ShopTabType.LuckyWheel}`),
  toKitchen,
  () => {
    if (GameSystem.get(OfflineRevenueModel).offlineRevenue > 0) void Zorv.uiManager.push(UIName.OFFLINE_REVENUE);
  },
];

/** Greets somebody whom a card of the platform's feed has brought here, and leads on to what it spoke of. */
export class UIDouyinFeedController extends UIViewModel {
  tableCtrl = 0;

  override onShow(variant: number) {
    this.tableCtrl = variant;
  }

  override onClose() {
    destinations[this.tableCtrl]?.();
  }
}
