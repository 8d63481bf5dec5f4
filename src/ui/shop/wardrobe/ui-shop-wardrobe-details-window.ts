/*
 * Lists the rewards of one pack. The controller's tab type picks the page of a PageController, and
 * its items fill the list, whose cells renderPiece draws with a picture and a name. A click on a
 * cell goes to tellAboutReward.
 */
import type { PageController, UIList, UILoader, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { RewardsTypeItem } from '@/game/common/vocabulary';
import type { RewardRecord } from '@/game/items/reward-record';
import { rewardIcon, tellAboutReward } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import { StaffUtility } from '@/models/staff/staff-utility';
import { UIShopWardrobeDetailsController } from './ui-shop-wardrobe-details-controller';

const ROWS_IN_VIEW = 3;

export class UIShopWardrobeDetailsWindow extends UIBaseWindow {
  @bindable(UIShopWardrobeDetailsController, 'tabType') @uiChild('TypeCtrl') protected typeCtrl!: PageController;
  @uiChild({ name: 'list', onRender: () => renderPiece, onClick: () => tellAboutReward })
  private list!: UIList<RewardRecord>;

  protected override _assetConfig = { pkgName: 'UIShop', resName: 'ClothingDetails' };

  @bindable(UIShopWardrobeDetailsController, 'items')
  protected showItems({ items }: UIShopWardrobeDetailsController) {
    this.list.items = items;
    // Fitted once the list has its items, with three rows as the measure.
    this.list.fitCells(ROWS_IN_VIEW);
  }
}

/** Clothes are shown on who wears them. */
function renderPiece(piece: RewardRecord, cell: UIPanel) {
  const { id, nums, rewardType } = piece;
  const isOutfit = rewardType === RewardsTypeItem.SKIN;
  // An outfit gets its picture by its id through StaffUtility, from 'Icons'; other kinds of reward
  // take what rewardIcon picks from the whole record.
  const picture = isOutfit ? Utils.getIconURL(StaffUtility.getSkinpictureById(id), 'Icons') : rewardIcon(piece);
  cell.child<UILoader>('Icon')!.url = picture;
  cell.child<UIText>('lbName')!.text = Utils.getItemNameByType(id, rewardType, nums);
}
