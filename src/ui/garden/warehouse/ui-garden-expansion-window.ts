/*
 * Displays what the expansion controller has worked out. Title and message flow directly into
 * their text fields, while room, cost and gift each have a method that runs when its bound field
 * changes. Some of these methods also read a second field, which the controller has to set before
 * the bound one.
 */
import type { PageController, UIButton, UILoader, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { rewardIcon } from '@/game/items/reward-view';
import type { UIShopGiftItem } from '@/ui/shop/offers/ui-shop-gift-item';
import '@/ui/shop/offers/ui-shop-gift-item';
import { UIGardenExpansionController } from './ui-garden-expansion-controller';

export class UIGardenExpansionWindow extends UIBaseWindow {
  /**
   * Bound without a method: the value of the field becomes the content of the text.
   */
  @bindable(UIGardenExpansionController, 'title') @uiChild('lbTitle') protected lbTitle!: UIText;
  @bindable(UIGardenExpansionController, 'promptMessage') @uiChild('lbContent') protected lbContent!: UIText;
  @uiChild('lbRoom') private lbRoom!: UIText;
  @uiChild('lbNextRoom') private lbNextRoom!: UIText;
  @uiChild('itemIcon') private itemIcon!: UILoader;
  @uiChild('parameter') private parameter!: UIText;
  @uiChild('typeCtrl') private typeCtrl!: PageController;
  @uiChild('GiftCtrl') private giftCtrl!: PageController;
  @uiChild('gift') private gift!: UIShopGiftItem;
  @uiChild({ name: 'BtnConfirm', tells: 'btn_confirm' }) protected btnConfirm!: UIButton;

  protected override _assetConfig = { pkgName: 'UIGarden', resName: 'Expansion' };

  @bindable(UIGardenExpansionController, 'room')
  protected showRoom({ room: [now, then] }: UIGardenExpansionController) {
    this.lbRoom.text = String(now);
    this.lbNextRoom.text = String(then);
  }

  @bindable(UIGardenExpansionController, 'consumeNum')
  protected showCost({ consumeInfo, consumeNum }: UIGardenExpansionController) {
    // consumeNum can be reported before a price is known; icon and page then stay as they are.
    if (!consumeInfo) return;
    this.itemIcon.url = rewardIcon(consumeInfo);
    this.parameter.fill({ nums: consumeNum, num: consumeInfo.nums });
    // Owning exactly the price is enough: 5 of 5 gives page 0, 4 of 5 gives page 1. The button
    // works the same on both pages.
    this.typeCtrl.page = consumeNum >= consumeInfo.nums ? 0 : 1;
  }

  @bindable(UIGardenExpansionController, 'hasGift')
  protected showGift({ gift }: UIGardenExpansionController) {
    this.giftCtrl.page = gift ? 1 : 0;
    // Only a gift that exists is passed on; without one the page alone changes, and the panel
    // keeps its last content.
    if (gift) this.gift.show(gift);
  }
}
