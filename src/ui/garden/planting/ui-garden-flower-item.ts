/*
 * Draws one seed cell from a flower's data. Picture, name, count and quality come from the ripe
 * flower, while the lock depends on the seed itself.
 */
import type { PageController, UILoader, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { Utils } from '@/game/items/utils';
import { GardenGrowingModel } from '@/models/garden/growing-room/garden-growing-model';
import type { FlowerData } from '@/models/garden/planting/flower-data';

/**
 * Pages of `LockCtrl`.
 */
const KNOWN = 0;
const TO_BE_GROWN = 1;

/** A seed, and how many of its flowers lie in the warehouse. */
export class UIGardenFlowerItem extends UIBaseSubView {
  @uiChild('icon') private icon!: UILoader;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbNums') private lbNums!: UIText;
  @uiChild('Quality') private quality!: PageController;
  @uiChild('LockCtrl') private lockCtrl!: PageController;

  override onShow({ id, baseCfg }: FlowerData) {
    // A flower without a base row falls back to item id 0.
    const ripe = baseCfg?.FlowerRipe ?? 0;
    this.icon.url = Utils.getItemIconById(ripe);
    this.lbName.text = Utils.getItemNameById(ripe);
    this.lbNums.text = `x${Utils.getItemNums(ripe)}`;
    this.quality.page = Utils.getItemQualityById(ripe) - 1;
    // Growth is recorded under the seed's id, so the ripe id must not be used here.
    this.lockCtrl.page = this.getSystem(GardenGrowingModel).isGrowthComplete(id) ? KNOWN : TO_BE_GROWN;
  }
}
