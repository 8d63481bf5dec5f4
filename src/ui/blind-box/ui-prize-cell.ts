/*
 * Shows the first prize of a console row: two entries of Rewards become item id and amount, and
 * the id is kept for the details that the icon opens.
 */
import type { UILoader, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import type { Tables } from '@/game/common/rows';
import { tellAboutReward } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';

export class UIPrizeCell extends UIBaseSubView {
  @uiChild({ name: 'icon', onClick: (cell: UIPrizeCell) => cell.onIconClicked }) private icon!: UILoader;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbNums') private lbNums!: UIText;
  private itemId = 0;

  /**
   * Missing entries fall back to item 0 and amount 1, so [7] shows item 7 as x1.
   */
  override onShow({ Rewards: [itemId = 0, nums = 1] }: Tables['GameConsole']) {
    this.itemId = itemId;
    this.icon.url = Utils.getItemIconById(itemId);
    this.lbName.text = Utils.getItemNameById(itemId);
    this.lbNums.text = `x${nums}`;
  }

  protected onIconClicked() {
    tellAboutReward({ id: this.itemId, nums: 1 });
  }
}
