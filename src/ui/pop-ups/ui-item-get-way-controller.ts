import { UIViewModel } from '@/framework/ui/ui-view-model';
import { Configs } from '@/game/common/configs';
import type { ItemGetWayRow, ItemRow } from '@/game/common/rows';
import { flowersPlanting } from '@/services/flowers-planting';
import { JumpUtil } from '@/ui/jump-util';

export type GetWay = ItemGetWayRow['GetWays'][number];

/** Link that leads from here to a plot. */
const PLANTING = 'GardenPlant';
const GARDEN = 'Garden';

/** Tells where the player gets more of something. */
export class UIItemGetWayController extends UIViewModel {
  /** Its texts and picture take the place of those of the way. */
  itemConfig: ItemRow | null = null;
  itemGetWayConfig: ItemGetWayRow | null = null;
  getWays: readonly GetWay[] | null = null;

  override listNotificationInterests() {
    return [{ eventType: 'btnGoClick', handler: this.onBtnGoClicked }];
  }

  /** Recommended ways come first, but those that are still locked last. */
  override onShow(getWayId: number, itemId = 0) {
    this.itemConfig = itemId > 0 ? Configs.get('Item', itemId) : null;
    const row = Configs.get('ItemGetWay', getWayId);
    if (!row) return;
    this.itemGetWayConfig = row;
    const worth = ([, link, isRecommended]: GetWay) => (JumpUtil.isOpen(link) ? 1 + Number(isRecommended) : 0);
    this.getWays = row.GetWays.filter(([, link]) => JumpUtil.isOffered(link)).toSorted((a, b) => worth(b) - worth(a));
  }

  override onClose() {
    this.itemConfig = null;
    this.itemGetWayConfig = null;
    this.getWays = null;
  }

  /** A player without a plot is led to the garden, or hears why it is closed. Locked ways only tell what opens them. */
  private async onBtnGoClicked([, link]: GetWay) {
    if (link !== PLANTING) {
      JumpUtil.jump(link, true);
      return;
    }
    const item = this.itemConfig?.ID;
    if (JumpUtil.isOpen(GARDEN)) Zorv.uiManager.closeAll();
    if (!(await flowersPlanting(item))) JumpUtil.jump(GARDEN);
  }
}
