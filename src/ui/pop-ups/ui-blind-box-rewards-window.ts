/*
 * Shows the picture and name of one outfit, both looked up from the `blindSkinId` that the view
 * model takes over in `onShow`.
 */
import type { UILoader, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { RewardsTypeItem } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { UIBlindBoxRewardsController } from './ui-blind-box-rewards-controller';

/** Not in use: `UIRewardsWindow` shows outfits. */
export class UIBlindBoxRewardsWindow extends UIBaseWindow {
  @uiChild('ItemBlindBox.icon') private icon!: UILoader;
  @uiChild('ItemBlindBox.blNums') private blNums!: UIText;

  protected override _assetConfig = { pkgName: 'UIRestaurant', resName: 'BlindBoxRewards' };

  /**
   * Bound to the id, so picture and caption are filled together and belong to the same outfit.
   */
  @bindable(UIBlindBoxRewardsController, 'blindSkinId')
  protected showSkin({ blindSkinId }: UIBlindBoxRewardsController) {
    this.icon.url = Utils.getItemIconByType(blindSkinId, RewardsTypeItem.SKIN);
    // The count is fixed text, not a number from the view model: an outfit named Apron reads
    // "Apron x1".
    this.blNums.text = `${Utils.getItemNameByType(blindSkinId, RewardsTypeItem.SKIN)} x1`;
  }
}
