/*
 * Shows a single offer by turning to the page for its type and handing it to the gift view or the
 * card view, flagged as standing alone.
 */
import type { PageController, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { ShopGiftData } from '@/models/shop/shop-gift-data';
import { DAY } from './card-gains';
import { UIPaiLianController } from './ui-pai-lian-controller';
import type { UIShopGiftItem } from './ui-shop-gift-item';
import type { UIShopVipItem } from './ui-shop-vip-item';
import './ui-shop-gift-item';
import './ui-shop-vip-item';

export class UIPaiLianWindow extends UIBaseWindow {
  @uiChild('TypeCtrl') private typeCtrl!: PageController;
  @uiChild('gift') private gift!: UIShopGiftItem;
  @uiChild('vip') private vip!: UIShopVipItem;
  @uiChild('day') private lbDay!: UIText;

  protected override _assetConfig = { pkgName: 'UIShop', resName: 'PaiLian' };

  @bindable(UIPaiLianController, 'type')
  protected showOffer({ info, type, onBtnGetVipRewardClicked }: UIPaiLianController) {
    // Until an offer has arrived `info` is null, and nothing may be drawn.
    if (!info) return;
    // Pages count from 0 and types from 1: type 1 opens page 0.
    this.typeCtrl.page = type - 1;
    if (info instanceof ShopGiftData) {
      this.gift.show(info, true);
      return;
    }
    this.vip.show(info, onBtnGetVipRewardClicked, true);
    // Whole days, rounded down: 3.5 times DAY shows 3.
    this.lbDay.fill({ nums: Math.floor(info.config.LastTime / DAY) });
  }
}
