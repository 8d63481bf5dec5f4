/*
 * Asks whether to dismiss and lists what comes back. The controller's name decides between the
 * question about one employee and the one about several, the refund fills the list, and the button
 * reports the decision to the controller.
 */
import type { PageController, UIButton, UIList, UILoader, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import type { Count } from '@/game/common/records';
import { Utils } from '@/game/items/utils';
import { UIStaffDismissalController } from './ui-staff-dismissal-controller';

export class UIStaffDismissalWindow extends UIBaseWindow {
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('lbContent') private lbContent!: UIText;
  @bindable(UIStaffDismissalController, 'rewards')
  @uiChild({ name: 'List', onRender: () => renderRefund })
  protected list!: UIList<Count>;
  @uiChild({ name: 'BtnDismissal', tells: 'dismissal' }) protected btnDismissal!: UIButton;

  protected override _assetConfig = { pkgName: 'UIEmployee', resName: 'Dismissal' };

  @bindable(UIStaffDismissalController, 'staffName')
  protected showQuestion({ staffName }: UIStaffDismissalController) {
    // An empty name means several employees: page 1 shows and lbContent is left alone.
    this.stateCtrl.page = staffName ? 0 : 1;
    // The placeholder is called count, yet it receives the translated name.
    if (staffName) this.lbContent.fill({ count: I18n.t(staffName) });
  }
}

/**
 * Draws one refund entry; the cell must contain both icon and lbNums.
 */
function renderRefund({ id, nums }: Count, cell: UIPanel) {
  cell.child<UILoader>('icon')!.url = Utils.getItemMiniIconById(id);
  cell.child<UIText>('lbNums')!.text = String(nums);
}
