/*
 * Fills one row of the material list with stock, need and price. Stock and shortage are read when
 * the row is shown, so it has to be shown again after the bag changes.
 */
import type { PageController, UIButton, UILoader, UIPanel, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import type { Count } from '@/game/common/records';
import { Utils } from '@/game/items/utils';
import { shortageOf, unitPrice } from './materials';

/** A material: how much of it there is and must be, and what the rest costs. */
export class UIGardenGrowingConsumeItem extends UIBaseSubView {
  @uiChild('SatisfyCtrl') private satisfyCtrl!: PageController;
  @uiChild('LockCtrl') private lockCtrl!: PageController;
  @uiChild({ name: 'ItemInfo', tells: 'btn_material' }) private itemInfo!: UIPanel;
  @uiChild({ name: 'Price', tells: 'btn_buy' }) private price!: UIButton;

  override onShow(material: Count, isFlowerLocked: boolean) {
    const { id, nums } = material;
    const shortage = shortageOf(material);
    const { itemInfo } = this;
    // Qualities count from 1 and pages from 0, so quality 3 turns to page 2.
    itemInfo.controller('QualityCtrl')!.page = Utils.getItemQualityById(id) - 1;
    itemInfo.controller('ColorCtrl')!.page = shortage > 0 ? 0 : 1;
    itemInfo.child<UILoader>('icon')!.url = Utils.getItemIconById(id);
    itemInfo.child<UIText>('name')!.text = Utils.getItemNameById(id);
    itemInfo.child<UIText>('lbNeed')!.fill({ num1: Utils.getItemNums(id), num2: nums });
    this.lockCtrl.page = isFlowerLocked ? 1 : 0;
    this.satisfyCtrl.page = shortage > 0 ? 0 : 1;
    // A material with unit price 0 is not sold, so its button stays hidden however much is
    // missing.
    this.price.visible = shortage > 0 && unitPrice(id) > 0;
    // Computed even while the button is hidden; with enough in stock the shortage is 0 or
    // negative.
    this.price.title = String(Math.floor(unitPrice(id) * shortage));
  }
}
