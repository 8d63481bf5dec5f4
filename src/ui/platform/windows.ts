/*
 * Lists the windows of this folder: which arguments each takes, and which view model and window
 * class it is made of. The view models are imported at once, the window classes not until their
 * loader runs.
 */
import { UIName } from '@/game/common/vocabulary';
import { UICommunityController } from './ui-community-controller';
import { UIDouyinFeedController } from './ui-douyin-feed-controller';
import { UIGamingCircleController } from './ui-gaming-circle-controller';
import { UIShareToWechatController } from './ui-share-to-wechat-controller';
import { UISidebarController } from './ui-sidebar-controller';
import { UITapTapGamingCircleController } from './ui-taptap-gaming-circle-controller';

/**
 * Adds to the interface of the ui manager by declaration merging. Three entries take their
 * arguments from onShow of the view model, so a changed signature there changes the type here as
 * well; an empty tuple stands for no arguments.
 */
declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.COMMUNITY]: [];
    [UIName.SIDEBAR]: Parameters<UISidebarController['onShow']>;
    [UIName.DOUYIN_FEED]: Parameters<UIDouyinFeedController['onShow']>;
    [UIName.GAMING_CIRCLE]: [];
    [UIName.TAPTAP_GAMING_CIRCLE]: [];
    [UIName.SHARE_TO_WECHAT]: Parameters<UIShareToWechatController['onShow']>;
  }
}

/**
 * Every name pairs a view model class with an async loader of its window class.
 */
export default {
  [UIName.COMMUNITY]: [UICommunityController, async () => (await import('./ui-community-window')).UICommunityWindow],
  [UIName.SIDEBAR]: [UISidebarController, async () => (await import('./ui-sidebar-window')).UISidebarWindow],
  [UIName.DOUYIN_FEED]: [
    UIDouyinFeedController,
    async () => (await import('./ui-douyin-feed-window')).UIDouyinFeedWindow,
  ],
  [UIName.GAMING_CIRCLE]: [
    UIGamingCircleController,
    async () => (await import('./ui-gaming-circle-window')).UIGamingCircleWindow,
  ],
  [UIName.TAPTAP_GAMING_CIRCLE]: [
    UITapTapGamingCircleController,
    async () => (await import('./ui-taptap-gaming-circle-window')).UITapTapGamingCircleWindow,
  ],
  [UIName.SHARE_TO_WECHAT]: [
    UIShareToWechatController,
    async () => (await import('./ui-share-to-wechat-window')).UIShareToWechatWindow,
  ],
};
