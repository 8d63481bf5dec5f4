import type { PageController, UIButton, UIList, UIPanel } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import type { FuncConfigRow } from '@/game/common/rows';
import { centreFewCells } from '@/game/widgets/centre-few-cells';
import { showLevel } from '@/game/widgets/show-level';
import { UIMomentWindow } from '@/game/widgets/ui-moment-window';
import { showOpenedFunction } from '@/ui/main-screen/opened-functions';
import { showStill } from './ui-restaurant-details-window';
import { UIRestaurantUpgradeController } from './ui-restaurant-upgrade-controller';

const COLUMNS = 4;

export class UIRestaurantUpgradeWindow extends UIMomentWindow {
  @uiChild('shopLv') private shopLv!: UIButton;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild({ name: 'list', onRender: (window: UIRestaurantUpgradeWindow) => window.renderFunction })
  private list!: UIList;

  protected override _assetConfig = { pkgName: 'UIRestaurant', resName: 'Upgrade' };
  private functions: readonly FuncConfigRow[] = [];

  @bindable(UIRestaurantUpgradeController, 'level')
  protected showReachedLevel({ level }: UIRestaurantUpgradeController) {
    showLevel(this.view, level);
    showStill(this.shopLv, level);
  }

  @bindable(UIRestaurantUpgradeController, 'openFuncList')
  protected showFunctions({ openFuncList }: UIRestaurantUpgradeController) {
    this.functions = openFuncList;
    this.stateCtrl.page = openFuncList.length ? 0 : 1;
    this.list.count = openFuncList.length;
    centreFewCells(this.list, COLUMNS);
  }

  private renderFunction(index: number, cell: UIPanel) {
    showOpenedFunction(cell, this.functions[index]!);
  }
}
