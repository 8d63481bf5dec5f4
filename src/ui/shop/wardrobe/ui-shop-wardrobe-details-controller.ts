/*
 * Keeps the tab and the rewards that the opener of the details window passes, so that the window
 * can bind to both; without rewards the list is empty.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import type { RewardRecord } from '@/game/items/reward-record';

export enum WardrobePack {
  CLOTHES,
  FURNITURE,
}

/** What is in a pack. */
export class UIShopWardrobeDetailsController extends UIViewModel {
  tabType = WardrobePack.CLOTHES;
  items: readonly RewardRecord[] = [];

  override onShow(tabType: WardrobePack, items: readonly RewardRecord[] = []) {
    this.tabType = tabType;
    this.items = items;
  }
}
