/*
 * Shows the guest book with its two tabs, one list for general and one for special guests. A
 * change of tab is told to the controller, which regroups the diners and sets its counts; the
 * binding on the total then refills the lists here. Taps on cells go to the controller in the same
 * way.
 */
import type { PageController, UIList, UIPanel, UIProgressBar } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { oneByOne } from '@/game/widgets/first-drawing';
import type { DinerData } from '@/models/diners/diner-data';
import { isFavourDue } from './favour';
import { UIAdvancedDinerItem } from './ui-advanced-diner-item';
import { UIDinerController } from './ui-diner-controller';
import { UIGeneralDinerItem } from './ui-general-diner-item';

export class UIDinerWindow extends UIBaseWindow {
  @uiChild({ name: 'TabCtrl', tells: 'tab_changed' }) private tabCtrl!: PageController;
  @uiChild('unlockBar') private unlockBar!: UIProgressBar;
  @uiChild({
    name: 'ListGeneral',
    classType: UIGeneralDinerItem,
    onRender: oneByOne((window: UIDinerWindow) => window.listGeneral),
    tells: 'diner_detail',
  })
  private listGeneral!: UIList<DinerData>;
  @uiChild({
    name: 'ListAdvanced',
    classType: UIAdvancedDinerItem,
    onRender: oneByOne((window: UIDinerWindow) => window.listAdvanced),
    tells: 'diner_detail',
  })
  private listAdvanced!: UIList<DinerData>;

  protected override _assetConfig = { pkgName: 'UICustomer', resName: 'Main' };

  @bindable(UIDinerController, 'totalNums')
  protected showDiners({ diners, unlockNums, totalNums }: UIDinerController) {
    this.unlockBar.max = totalNums;
    this.unlockBar.value = unlockNums;
    // Page 0 is the general tab. The list of the other tab is given no items, so only one of them
    // holds cells.
    const isGeneral = this.tabCtrl.page === 0;
    this.listGeneral.items = isGeneral ? diners : [];
    this.listAdvanced.items = isGeneral ? [] : diners;
    const list = isGeneral ? this.listGeneral : this.listAdvanced;
    // Brings the first guest who can be raised into view.
    list.scrollTo(diners.findIndex(isFavourDue));
  }

  /** Turns to it as a tap would. */
  @bindable(UIDinerController, 'type')
  protected showTab({ type }: UIDinerController) {
    // Turning the page sends the tab event, and the controller answers by filling the lists for
    // that tab.
    this.tabCtrl.page = type;
  }

  /** Scrolls to the guest's cell and returns it; null if the page does not show the guest. */
  getDinerItemById(id: number): UIPanel | null {
    // Only the general list is searched, so a special guest gives null.
    const index = this.listGeneral.items.findIndex((diner) => diner.id === id);
    if (index < 0) return null;
    // Scrolling comes first, as a cell far out of view may not be there to return.
    this.listGeneral.scrollTo(index);
    return this.listGeneral.cellAt(index);
  }
}
