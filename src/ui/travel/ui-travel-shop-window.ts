/*
 * Shows the goods of the travel shop and the ways to refresh them. The bound methods copy the
 * controller's state into the list, the countdown and the buttons, and taps go back as the
 * messages 'buy' and 'refresh', so the window neither buys nor refreshes by itself. Only the
 * tokens button is handled here: it closes the window and jumps elsewhere.
 */
import type { PageController, UIButton, UIList, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { GameConfigUtil } from '@/game/common/game-config';
import { CELL_DELAY } from '@/game/widgets/first-drawing';
import type { TravelShopItemInfo } from '@/models/travel/travel-shop-item-info';
import { TweenUtil } from '@/services/tween-util';
import { JumpUtil } from '@/ui/jump-util';
import { showPrice } from '@/ui/widgets/show-price';
import { turnButton } from '@/ui/widgets/turn-button';
import { UITravelShopController } from './ui-travel-shop-controller';
import { UITravelShopGoodsItem } from './ui-travel-shop-goods-item';

export class UITravelShopWindow extends UIBaseWindow {
  @uiChild({
    name: 'list',
    classType: UITravelShopGoodsItem,
    // The delay handed to a cell grows with its index: the first gets one CELL_DELAY, the third
    // gets three.
    onRender: (window: UITravelShopWindow) => (goods: TravelShopItemInfo, cell: UITravelShopGoodsItem, index: number) =>
      cell.show(goods, CELL_DELAY * (index + 1), (chosen: TravelShopItemInfo) => window.notify('buy', chosen)),
  })
  private _list!: UIList<TravelShopItemInfo>;
  @uiChild({ name: 'tokens', onClick: (window: UITravelShopWindow) => window.goForTokens }) protected tokens!: UIButton;
  @uiChild('lbLeftNums') private _lbLeftNums!: UIText;
  @uiChild('lbLeftTime') private _lbLeftTime!: UIText;
  @uiChild('RefreshCtrl') private _refreshCtrl!: PageController;
  @uiChild({ name: 'btnRefresh', tells: 'refresh' }) private _btnRefresh!: UIButton;
  @uiChild({ name: 'btnGemRefresh', tells: 'refresh' }) private _btnGemRefresh!: UIButton;

  protected override _assetConfig = { pkgName: 'UITravel', resName: 'TravelShop' };

  @bindable(UITravelShopController, 'items')
  protected onBindableItems({ items }: UITravelShopController) {
    // Missing items empty the list, so no goods from an earlier state stay on show.
    this._list.items = items ?? [];
  }

  @bindable(UITravelShopController, 'leftRefreshTime')
  protected onBindableLeftRefreshTime({ leftRefreshTime }: UITravelShopController) {
    TweenUtil.guiCountdown(this._lbLeftTime, leftRefreshTime);
  }

  /**
   * With free = 1 and ads = 2, for example, 0 used refreshes turn btnRefresh to page 1; 1 and 2
   * turn it to 0 and leave _refreshCtrl on 0; from 3 on _refreshCtrl stands on 1, the paid page,
   * where showPrice guards a player who has just tapped there.
   */
  @bindable(UITravelShopController, 'leftRefreshNums')
  protected onBindableLeftRefreshNums({ leftRefreshNums, usedRefreshNums }: UITravelShopController) {
    const { free, ads, gems } = GameConfigUtil.travelShopRefresh;
    this._lbLeftNums.fill({ count: leftRefreshNums });
    turnButton(this._btnRefresh.controller('StateCtrl')!, usedRefreshNums < free ? 1 : 0, this._btnRefresh);
    showPrice(this._refreshCtrl, usedRefreshNums < free + ads ? 0 : 1, 1, this._btnGemRefresh);
    this._btnGemRefresh.title = String(gems);
    // With nothing left both buttons are disabled, whichever of them the page shows.
    for (const button of [this._btnRefresh, this._btnGemRefresh]) button.enabled = leftRefreshNums > 0;
  }

  /** Love coins are earned in the restaurant, with more guests. */
  private goForTokens() {
    playClick();
    this.close();
    JumpUtil.jump('Buff');
  }
}
