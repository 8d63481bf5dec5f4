/*
 * Shows a page picked by a number, with two lists of items: the bindings carry three fields of the
 * view model into the controls, and a tap on an item is handled by tellAboutReward. The window has
 * no logic of its own.
 */
import type { PageController, UIList } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import type { Count } from '@/game/common/records';
import { tellAboutReward } from '@/game/items/reward-view';
import { UIMixDetailCell } from './ui-mix-detail-cell';
import { UIMixGamDetailsController } from './ui-mix-gam-details-controller';

export class UIMixGamDetailsWindow extends UIBaseWindow {
  @bindable(UIMixGamDetailsController, 'stateCtrl') @uiChild('StateCtrl') protected stateCtrl!: PageController;
  /**
   * Empty until the view model is opened with state 2.
   */
  @bindable(UIMixGamDetailsController, 'bentoList')
  @uiChild({ name: 'BentoItem.list', classType: UIMixDetailCell, onClick: () => tellAboutReward })
  protected bentoList!: UIList<Count>;
  @bindable(UIMixGamDetailsController, 'luckyList')
  @uiChild({ name: 'LuckyItem.list', classType: UIMixDetailCell, onClick: () => tellAboutReward })
  protected luckyList!: UIList<Count>;

  protected override _assetConfig = { pkgName: 'UIResearch', resName: 'MixGamDetails' };
}
