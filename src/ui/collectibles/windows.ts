/*
 * Ties the names of the collectible windows to their controllers and views, and gives each name
 * the arguments that its controller's onShow takes. Controllers are imported directly, while the
 * window modules are loaded by import() when their function is called. A new window needs an entry
 * in both the interface and the table.
 */
import { UIName } from '@/game/common/vocabulary';
import { UICollectibleActiveController } from './ui-collectible-active-controller';
import { UICollectibleController } from './ui-collectible-controller';
import { UICollectibleDetailsController } from './ui-collectible-details-controller';
import { UICollectibleAscendController, UICollectibleUpgradeController } from './ui-collectible-growth-controllers';
import { UICollectibleMomentController } from './ui-collectible-moment-controller';
import { UICollectiblePreviewController } from './ui-collectible-preview-controller';

/**
 * Exists for the type checker only and adds to the interface in ui-manager. As the arguments are
 * derived from onShow, a change of its parameters reaches the types here without an edit.
 */
declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    /**
     * The room has a default value in onShow, so it is optional here too.
     */
    [UIName.COLLECTIBLE]: Parameters<UICollectibleController['onShow']>;
    [UIName.COLLECTIBLE_DETAILS]: Parameters<UICollectibleDetailsController['onShow']>;
    [UIName.COLLECTIBLE_PREVIEW]: Parameters<UICollectiblePreviewController['onShow']>;
    [UIName.COLLECTIBLE_ACTIVE]: Parameters<UICollectibleActiveController['onShow']>;
    [UIName.COLLECTIBLE_UPGRADE]: Parameters<UICollectibleUpgradeController['onShow']>;
    [UIName.COLLECTIBLE_ASCEND]: Parameters<UICollectibleAscendController['onShow']>;
    /**
     * This name and the two below share one controller and thus one argument, the collectible;
     * only their windows differ.
     */
    [UIName.COLLECTIBLE_UPGRADE_UP]: Parameters<UICollectibleMomentController['onShow']>;
    [UIName.COLLECTIBLE_ASCEND_UP]: Parameters<UICollectibleMomentController['onShow']>;
    [UIName.COLLECTIBLE_NEW]: Parameters<UICollectibleMomentController['onShow']>;
  }
}

/**
 * Two windows live in this module. A second import() of the same module gives the one already
 * loaded, so opening both does not load it twice.
 */
const growth = () => import('./ui-collectible-growth-windows');
/**
 * The same for the three windows that share UICollectibleMomentController.
 */
const moments = () => import('./ui-collectible-moment-windows');

/**
 * Each entry is a pair: the controller class first, then a function that resolves to the window
 * class. The order within the pair matters to whoever reads the table.
 */
export default {
  [UIName.COLLECTIBLE]: [
    UICollectibleController,
    async () => (await import('./ui-collectible-window')).UICollectibleWindow,
  ],
  [UIName.COLLECTIBLE_DETAILS]: [
    UICollectibleDetailsController,
    async () => (await import('./ui-collectible-details-window')).UICollectibleDetailsWindow,
  ],
  [UIName.COLLECTIBLE_PREVIEW]: [
    UICollectiblePreviewController,
    async () => (await import('./ui-collectible-preview-window')).UICollectiblePreviewWindow,
  ],
  [UIName.COLLECTIBLE_ACTIVE]: [
    UICollectibleActiveController,
    async () => (await import('./ui-collectible-active-window')).UICollectibleActiveWindow,
  ],
  [UIName.COLLECTIBLE_UPGRADE]: [
    UICollectibleUpgradeController,
    async () => (await growth()).UICollectibleUpgradeWindow,
  ],
  [UIName.COLLECTIBLE_ASCEND]: [UICollectibleAscendController, async () => (await growth()).UICollectibleAscendWindow],
  [UIName.COLLECTIBLE_UPGRADE_UP]: [
    UICollectibleMomentController,
    async () => (await moments()).UICollectibleUpgradeUpWindow,
  ],
  [UIName.COLLECTIBLE_ASCEND_UP]: [
    UICollectibleMomentController,
    async () => (await moments()).UICollectibleAscendUpWindow,
  ],
  [UIName.COLLECTIBLE_NEW]: [UICollectibleMomentController, async () => (await moments()).UICollectibleNewWindow],
};
