/*
 * Registers the two wardrobe windows: for each name a controller, loaded at once, and a function
 * that imports the window's code when it is called. The arguments are typed from onShow of the
 * controllers, so a change there is checked wherever a window is opened.
 */
import { UIName } from '@/game/common/vocabulary';
import { UIShopWardrobeController } from './ui-shop-wardrobe-controller';
import { UIShopWardrobeDetailsController } from './ui-shop-wardrobe-details-controller';

declare module '@/framework/ui/ui-manager' {
  interface WindowArguments {
    [UIName.SHOP_WARDROBE]: Parameters<UIShopWardrobeController['onShow']>;
    [UIName.SHOP_WARDROBE_DETAILS]: Parameters<UIShopWardrobeDetailsController['onShow']>;
  }
}

export default {
  [UIName.SHOP_WARDROBE]: [
    UIShopWardrobeController,
    async () => (await import('./ui-shop-wardrobe-window')).UIShopWardrobeWindow,
  ],
  [UIName.SHOP_WARDROBE_DETAILS]: [
    UIShopWardrobeDetailsController,
    async () => (await import('./ui-shop-wardrobe-details-window')).UIShopWardrobeDetailsWindow,
  ],
};
