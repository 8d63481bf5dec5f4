/*
 * Binds the page controller of the layout to the view model's tableCtrl, so the variant handed to
 * onShow decides which page is drawn.
 */
import type { PageController } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIMomentWindow } from '@/game/widgets/ui-moment-window';
import { UIDouyinFeedController } from './ui-douyin-feed-controller';

export class UIDouyinFeedWindow extends UIMomentWindow {
  @bindable(UIDouyinFeedController, 'tableCtrl') @uiChild('TypeCtrl') protected typeCtrl!: PageController;

  protected override _assetConfig = { pkgName: 'UIPrompt', resName: 'DouyinFeed' };
}
