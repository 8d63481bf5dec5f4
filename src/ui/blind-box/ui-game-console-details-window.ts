/*
 * Shows the possible prizes in three lists, with no logic of its own. Each field ties a list of
 * the controller to a list in the view: `bindable` names the source, and `uiChild` the target and
 * the class of its cells.
 */
import type { UIList } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { UIGameConsoleDetailsController } from './ui-game-console-details-controller';
import { UIPrizeCell } from './ui-prize-cell';

export class UIGameConsoleDetailsWindow extends UIBaseWindow {
  @bindable(UIGameConsoleDetailsController, 'goldRewardList')
  @uiChild({ name: 'listGoldRewards', classType: UIPrizeCell })
  protected listGoldRewards!: UIList;
  @bindable(UIGameConsoleDetailsController, 'pinkRewardList')
  @uiChild({ name: 'listPinkRewards', classType: UIPrizeCell })
  protected listPinkRewards!: UIList;
  @bindable(UIGameConsoleDetailsController, 'blueRewardList')
  @uiChild({ name: 'listBlueRewards', classType: UIPrizeCell })
  protected listBlueRewards!: UIList;

  protected override _assetConfig = { pkgName: 'UIGameConsole', resName: 'Details' };
}
