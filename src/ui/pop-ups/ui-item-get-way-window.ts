/*
 * Shows a thing at the top and the ways to get it in a list below. The two parts are bound to
 * separate fields of the view model, which clears both when the window closes.
 */
import type { UIList, UILoader, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import { Utils } from '@/game/items/utils';
import { type GetWay, UIItemGetWayController } from './ui-item-get-way-controller';
import { UIItemGetWayItem } from './ui-item-get-way-item';

export class UIItemGetWayWindow extends UIBaseWindow {
  @uiChild('lbTitle') private lbTitle!: UIText;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbDescription') private lbDescription!: UIText;
  @uiChild('icon') private icon!: UILoader;
  @uiChild({ name: 'list', classType: UIItemGetWayItem }) private list!: UIList<GetWay>;

  protected override _assetConfig = { pkgName: 'UIPrompt', resName: 'ItemGetWay' };

  @bindable(UIItemGetWayController, 'itemGetWayConfig')
  protected showSubject({ itemConfig, itemGetWayConfig: way }: UIItemGetWayController) {
    // The config is null once the view model has closed; the old texts then stay.
    if (!way) return;
    this.lbTitle.text = I18n.t(way.Title);
    // Each text falls back by itself: the item's own comes first, and the way's serves when no
    // item was given.
    this.lbName.text = I18n.t(itemConfig?.Name ?? way.ItemName);
    this.lbDescription.text = I18n.t(itemConfig?.Text ?? way.ItemDescription);
    this.icon.url = Utils.getIconURL(itemConfig?.Icon ?? way.ItemIcon);
  }

  @bindable(UIItemGetWayController, 'getWays')
  protected showWays({ getWays }: UIItemGetWayController) {
    // Null, as after closing, empties the list.
    this.list.items = getWays ?? [];
    this.list.fitCells();
  }
}
