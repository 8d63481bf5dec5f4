/*
 * Shows name, greeting and icon of the diner that the controller holds. The details button sends
 * the notification on which that controller closes.
 */
import type { UIButton, UILoader, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { I18n } from '@/game/common/i18n';
import { Utils } from '@/game/items/utils';
import { UISharedMomentWindow } from '@/ui/widgets/ui-shared-moment-window';
import { UINewDinerController } from './ui-new-diner-controller';

export class UINewDinerWindow extends UISharedMomentWindow {
  @uiChild('icon') private icon!: UILoader;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbDes') private lbDes!: UIText;
  @uiChild({ name: 'BtnDetails', tells: 'details' }) protected btnDetails!: UIButton;

  protected override _assetConfig = { pkgName: 'UICustomer', resName: 'NewCustomer' };

  @bindable(UINewDinerController, 'diner')
  protected showNewcomer({ diner }: UINewDinerController) {
    // The field is null until the controller's onShow and again after its onClose; there is
    // nothing to draw then, and the last texts stay.
    if (!diner) return;
    const { Name, AppearSpeak, Icon } = diner.baseCfg;
    this.lbName.text = I18n.t(Name);
    this.lbDes.text = I18n.t(AppearSpeak);
    this.icon.url = Utils.getIconURL(Icon, 'Icons');
  }
}
