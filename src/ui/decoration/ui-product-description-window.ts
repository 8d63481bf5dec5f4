/*
 * Shows the furniture of a gift as a list, with a fixed translated text. The list is bound to the
 * controller's itemGift, so the window passes no records itself, and each record is drawn by its
 * own item view.
 */
import type { UIList, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import type { RewardRecord } from '@/game/items/reward-record';
import { UIProductDescriptionController } from './ui-product-description-controller';
import { UIProductDescriptionItem } from './ui-product-description-item';

export class UIProductDescriptionWindow extends UIBaseWindow {
  @bindable(UIProductDescriptionController, 'itemGift')
  @uiChild({ name: 'list', classType: UIProductDescriptionItem })
  protected list!: UIList<RewardRecord>;
  @uiChild('description') private description!: UIText;

  protected override _assetConfig = { pkgName: 'UIDecoration', resName: 'ProductDescription' };

  override onShow() {
    super.onShow();
    // The text does not depend on the item, so it is set here without a binding.
    this.description.text = I18n.t('KEY_Desc_Timelimit_01');
  }
}
