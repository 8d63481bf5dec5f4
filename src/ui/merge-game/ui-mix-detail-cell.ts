/*
 * A list cell that turns the id of a count into a quality page and an icon; the amount is not
 * shown.
 */
import type { PageController, UILoader } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import type { Count } from '@/game/common/records';
import { Utils } from '@/game/items/utils';

export class UIMixDetailCell extends UIBaseSubView {
  @uiChild('QualityCtrl') private qualityCtrl!: PageController;
  @uiChild('icon') private icon!: UILoader;

  override onShow({ id }: Count) {
    // Quality 1 is page 0, so quality 3 turns to page 2.
    this.qualityCtrl.page = Utils.getItemQualityById(id) - 1;
    this.icon.url = Utils.getItemIconById(id);
  }
}
