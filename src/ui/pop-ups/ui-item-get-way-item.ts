/*
 * Fills one row of the list from a way's text, link and recommendation, and tells the view model
 * when its button is tapped.
 */
import type { PageController, UIButton, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { I18n } from '@/game/common/i18n';
import { JumpUtil } from '@/ui/jump-util';
import type { GetWay } from './ui-item-get-way-controller';

/** One of the ways to an item. */
export class UIItemGetWayItem extends UIBaseSubView {
  @uiChild('title') private title!: UIText;
  @uiChild('TypeCtrl') private typeCtrl!: PageController;
  @uiChild('UnlockCtrl') private unlockCtrl!: PageController;
  @uiChild({ name: 'btnGo', tells: 'btnGoClick' }) protected btnGo!: UIButton;

  override onShow([text, link, isRecommended]: GetWay) {
    const isOpen = JumpUtil.isOpen(link);
    this.title.text = I18n.t(text);
    this.unlockCtrl.page = isOpen ? 0 : 1;
    // A locked way loses its recommended look, page 0, even if the config recommends it, just as
    // the view model sorts it last.
    this.typeCtrl.page = isOpen && isRecommended ? 0 : 1;
  }
}
