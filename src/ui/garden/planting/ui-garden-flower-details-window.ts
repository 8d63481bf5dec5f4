/*
 * Shows a bought flower with its text and at most one collectible that belongs to it. The view
 * model supplies the flower once; a tap on the picture goes back to it as a notification, while a
 * tap on the collectible is answered here with its details.
 */
import type { PageController, UIList, UILoader, UIObject, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import type { Reward } from '@/game/common/records';
import { tellAboutReward } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import { UIGardenFlowerDetailsController } from './ui-garden-flower-details-controller';

/** A collectible that belongs to the flower. */
class UIRelatedItem extends UIBaseSubView {
  @uiChild('Icon') private icon!: UILoader;
  @uiChild('Quality') private quality!: PageController;

  override onShow({ id }: Reward) {
    this.icon.url = Utils.getItemIconById(id);
    this.quality.page = Utils.getItemQualityById(id) - 1;
  }
}

function showDetails({ id, nums, type }: Reward) {
  // The reward helper expects the kind under `rewardType`, so the record is rebuilt rather than
  // passed on.
  tellAboutReward({ id, nums, rewardType: type });
}

export class UIGardenFlowerDetailsWindow extends UIBaseWindow {
  @uiChild('Quality') private quality!: PageController;
  @uiChild({ name: 'Items', tells: 'showItemGetWay' }) protected items!: UIObject;
  @uiChild('Items.Icon') private icon!: UILoader;
  @uiChild('Items.search') private search!: UIObject;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbDesc.lbText') private lbText!: UIText;
  @uiChild('lbCollectionName') private lbCollectionName!: UIText;
  @uiChild({ name: 'relatedList', classType: UIRelatedItem, onClick: () => showDetails })
  private relatedList!: UIList<Reward>;

  protected override _assetConfig = { pkgName: 'UIGarden', resName: 'FlowerDetails' };

  @bindable(UIGardenFlowerDetailsController, 'flowerData')
  protected showFlower({ flowerData }: UIGardenFlowerDetailsController) {
    const { itemCfg, relatedCollections } = flowerData!;
    if (!itemCfg) return;
    // Pages start at quality 2 here, so quality 4 is page 2, whereas the collectible's pages start
    // at quality 1.
    this.quality.page = itemCfg.Quality - 2;
    this.icon.url = Utils.getItemIconById(itemCfg.ID);
    this.lbName.text = I18n.t(itemCfg.Name);
    this.lbText.text = I18n.t(itemCfg.Text);
    // Only the first is shown, the same one that the controller uses for its hint.
    const related = relatedCollections.slice(0, 1);
    this.relatedList.items = related;
    // With no collectible a tap would lead nowhere, so touch and search sign go together.
    this.items.touchable = related.length > 0;
    this.search.visible = related.length > 0;
    if (related[0]) this.lbCollectionName.text = Utils.getItemNameById(related[0].id);
  }
}
