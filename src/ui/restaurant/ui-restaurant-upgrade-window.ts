/*
 * Shows the level just reached and what it opens. Three bindings draw independently, each from one
 * field of the controller: the level fills the badges, the functions fill a list and choose the
 * page, and the novelties go to a list of their own.
 */
import type { PageController, UIButton, UIList } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import type { FuncConfigRow } from '@/game/common/rows';
import { showLevel, showStill } from '@/game/widgets/show-level';
import { UIMomentWindow } from '@/game/widgets/ui-moment-window';
import { renderNovelty, renderOpenedFunction } from '@/ui/main-screen/opened-functions';
import { UIRestaurantUpgradeController } from './ui-restaurant-upgrade-controller';

export class UIRestaurantUpgradeWindow extends UIMomentWindow {
  @uiChild('shopLv') private shopLv!: UIButton;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild({ name: 'list', onRender: () => renderOpenedFunction }) private list!: UIList<FuncConfigRow>;
  /**
   * The binding sits on the list itself, so no method of this class passes the items on.
   */
  @bindable(UIRestaurantUpgradeController, 'novelties')
  @uiChild({ name: 'novelties', onRender: () => renderNovelty })
  protected novelties!: UIList<string>;

  protected override _assetConfig = { pkgName: 'UIRestaurant', resName: 'Upgrade' };
  /** What the level opens comes after the hero. */
  protected override readonly arrival = 1.2;

  @bindable(UIRestaurantUpgradeController, 'level')
  protected showReachedLevel({ level }: UIRestaurantUpgradeController) {
    showLevel(this.view, level);
    showStill(this.shopLv, level);
  }

  @bindable(UIRestaurantUpgradeController, 'openFuncList')
  protected showFunctions({ openFuncList }: UIRestaurantUpgradeController) {
    // Page 0 is for levels that open functions, page 1 for those that open none.
    this.stateCtrl.page = openFuncList.length ? 0 : 1;
    this.list.items = openFuncList;
  }
}
