/*
 * Shows an ingredient's name, description and icon from its controller. The first two are text
 * keys, which pass through Utils.bindI18Text on their way to the labels, while the icon's address
 * is bound without a converter.
 */
import type { UILoader, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { Utils } from '@/game/items/utils';
import { UIElemDetailsController } from './ui-elem-details-controller';

export class UIElemDetailsWindow extends UIBaseWindow {
  @bindable(UIElemDetailsController, 'itemName', Utils.bindI18Text) @uiChild('lbName') protected lbName!: UIText;
  @bindable(UIElemDetailsController, 'description', Utils.bindI18Text) @uiChild('lbDecs') protected lbDecs!: UIText;
  @bindable(UIElemDetailsController, 'iconUrl') @uiChild('icon') protected icon!: UILoader;

  protected override _assetConfig = { pkgName: 'UIResearch', resName: 'ElemDetails' };
}
