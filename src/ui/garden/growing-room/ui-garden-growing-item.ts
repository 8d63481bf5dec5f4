/*
 * Draws one cell of the flower list from the flower and two flags that the window passes in:
 * whether it is the chosen one and whether the pot is free.
 */
import type { PageController, UILoader, UIObject, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { textOf } from '@/game/common/text-of';
import { Utils } from '@/game/items/utils';
import type { GardenGrowingInfo } from '@/models/garden/growing-room/garden-growing-info';

/** A flower that can be grown, now or one day. */
export class UIGardenGrowingItem extends UIBaseSubView {
  @uiChild('Quality') private quality!: PageController;
  @uiChild('ChooseCtrl') private chooseCtrl!: PageController;
  @uiChild('LockCtrl') private lockCtrl!: PageController;
  @uiChild('icon') private icon!: UILoader;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('redDot') private redDot!: UIObject;

  override onShow(flower: GardenGrowingInfo, isChosen: boolean, isPotFree: boolean) {
    const { itemConf } = flower;
    // Quality 1 is page 0; a flower without an item row is drawn as quality 1.
    this.quality.page = (itemConf?.Quality ?? 1) - 1;
    this.icon.url = Utils.iconOf(itemConf?.Icon);
    this.lbName.text = textOf(itemConf?.Name);
    this.chooseCtrl.page = isChosen ? 1 : 0;
    this.lockCtrl.page = flower.isUnlock() ? 0 : 1;
    // The dot calls for starting a flower, so it stays hidden while the pot is taken, even if this
    // flower is unlocked and could be grown.
    this.redDot.visible = isPotFree && flower.isUnlock() && flower.isCanGrow();
  }
}
