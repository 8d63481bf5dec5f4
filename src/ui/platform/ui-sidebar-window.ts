/*
 * Ties the sidebar view model to its layout by declaration: state and type each drive a page
 * controller, and the three rewards go through showReward into their panels. The two buttons send
 * notifications, which the view model answers by leaving or claiming.
 */
import type { PageController, UIButton, UILoader, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import type { Count } from '@/game/common/records';
import { Utils } from '@/game/items/utils';
import { UISidebarController } from './ui-sidebar-controller';

/**
 * Called by the three reward bindings with the panel and the new value; three pieces read x3.
 */
const showReward = (panel: UIPanel, reward: Count) => {
  panel.child<UILoader>('icon')!.url = Utils.getItemIconById(reward.id);
  panel.child<UIText>('title')!.text = `x${reward.nums}`;
};

export class UISidebarWindow extends UIBaseWindow {
  /**
   * State numbers are page indexes here: GO, READY and OVER belong to pages 0, 1 and 2.
   */
  @bindable(UISidebarController, 'state') @uiChild('StateCrtl') protected stateCtrl!: PageController;
  @bindable(UISidebarController, 'tabelCtrl') @uiChild('Type') protected typeCtrl!: PageController;
  @uiChild({ name: 'btnGo', tells: 'go' }) protected btnGo!: UIButton;
  @uiChild({ name: 'btnGet', tells: 'get_rewards' }) protected btnGet!: UIButton;
  @bindable(UISidebarController, 'sidebarRewards', showReward)
  @uiChild('SidebarRewards')
  protected sidebarRewards!: UIPanel;
  @bindable(UISidebarController, 'shortcutRewards', showReward)
  @uiChild('ShortcutRewards')
  protected shortcutRewards!: UIPanel;
  @bindable(UISidebarController, 'feedRewards', showReward) @uiChild('FeedRewards') protected feedRewards!: UIPanel;

  protected override _assetConfig = { pkgName: 'UIRestaurant', resName: 'Sidebar' };
}
