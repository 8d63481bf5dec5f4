/*
 * Draws one article of the travel shop and reports a tap on its button through the onBuy callback
 * received in onShow. The article decides by isPurchasable both how the button looks and whether a
 * tap is passed on. Payment is left to whoever gave the callback.
 */
import type { PageController, UIButton, UILoader, UIPanel, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { I18n } from '@/game/common/i18n';
import { ShopBuyType } from '@/game/common/vocabulary';
import { tellAboutReward } from '@/game/items/reward-view';
import { Utils } from '@/game/items/utils';
import { FirstDrawing } from '@/game/widgets/first-drawing';
import type { TravelShopItemInfo } from '@/models/travel/travel-shop-item-info';
import { buyLookOf, currencies } from '@/ui/widgets/buy-look';

export class UITravelShopGoodsItem extends UIBaseSubView {
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbNums') private lbNums!: UIText;
  @uiChild({ name: 'icon', onClick: (item: UITravelShopGoodsItem) => item.tellMore }) private icon!: UILoader;
  @uiChild({ name: 'btnBuy', onClick: (item: UITravelShopGoodsItem) => item.onBuyClicked }) private btnBuy!: UIButton;
  @uiChild('BuyCtrl') private buyCtrl!: PageController;
  @uiChild('QualityCtrl') private qualityCtrl!: PageController;
  @uiChild('redDot') private redDot!: UIPanel;
  private goods!: TravelShopItemInfo;
  private onBuy!: (goods: TravelShopItemInfo) => void;
  private readonly drawing = new FirstDrawing(this);

  override onShow(goods: TravelShopItemInfo, delay: number, onBuy: (goods: TravelShopItemInfo) => void) {
    // Both fields are set before drawing starts, since showGoods takes no arguments and reads the
    // article from this.goods.
    this.goods = goods;
    this.onBuy = onBuy;
    this.drawing.draw(delay, () => this.showGoods());
  }

  private showGoods() {
    const { reward, config } = this.goods;
    this.buyCtrl.page = buyLookOf(config.BuyType, this.goods.isPurchasable());
    this.btnBuy.title = this.priceText;
    // A way of paying that has no entry in currencies falls back to id 0.
    this.btnBuy.icon = Utils.getItemMiniIconById(currencies[config.BuyType as keyof typeof currencies] ?? 0);
    this.lbName.text = Utils.getItemNameById(reward.id);
    this.lbNums.text = `x${reward.nums}`;
    this.icon.url = Utils.getItemIconById(reward.id);
    this.qualityCtrl.page = Utils.getItemQualityById(reward.id);
    this.redDot.visible = false;
  }

  /**
   * Goods paid with a video show their count even when they are used up: 1 of 3 gives "(1/3)".
   * Other goods show the price, and a fixed text once they can no longer be bought.
   */
  private get priceText() {
    const { config, numberOfPurchased } = this.goods;
    const type: ShopBuyType = config.BuyType;
    if (type === ShopBuyType.Ad) return `(${numberOfPurchased}/${config.NumMax})`;
    return this.goods.isPurchasable() ? String(config.Price) : I18n.t('KEY_UI_013');
  }

  private tellMore() {
    tellAboutReward(this.goods.reward);
  }

  private onBuyClicked() {
    playClick();
    // Asked again at the tap, not taken from the last drawing; goods that are used up still click
    // but buy nothing.
    if (this.goods.isPurchasable()) this.onBuy(this.goods);
  }
}
