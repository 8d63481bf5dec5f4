import type { PageController, UIButton, UIList } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import type { ShopQuickInfo } from '@/models/shop/shop-quick-info';
import { UIQuickShopController } from './ui-quick-shop-controller';
import { UIQuickShopItem } from './ui-quick-shop-item';

const OFFER_HEIGHT = 250;
/** More of them scroll. */
const OFFERS_IN_VIEW = 3;

const showCount = (counter: UIButton, count: number) => {
  counter.title = String(count);
};

export class UIQuickShopWindow extends UIBaseWindow {
  @bindable(UIQuickShopController, 'gems', showCount) @uiChild('gems') protected gems!: UIButton;
  @bindable(UIQuickShopController, 'curCoins', showCount) @uiChild('curCoins') protected curCoins!: UIButton;
  @bindable(UIQuickShopController, 'inspirations', showCount)
  @uiChild('inspirations')
  protected inspirations!: UIButton;
  @bindable(UIQuickShopController, 'clovers', showCount) @uiChild('clovers') protected clovers!: UIButton;
  @uiChild('ShopType') private shopType!: PageController;
  @uiChild({ name: 'list', classType: UIQuickShopItem, onRender: (window: UIQuickShopWindow) => window.renderOffer })
  private list!: UIList;

  protected override _assetConfig = { pkgName: 'UIShop', resName: 'QuickShop' };
  private offers: readonly ShopQuickInfo[] = [];

  override onShow() {
    super.onShow();
    Zorv.audioManager.playOneShot('Page@Supply');
  }

  @bindable(UIQuickShopController, 'quickShopType')
  protected showType({ quickShopType }: UIQuickShopController) {
    if (quickShopType > 0) this.shopType.page = quickShopType;
  }

  @bindable(UIQuickShopController, 'items')
  protected showOffers({ items }: UIQuickShopController) {
    this.offers = items;
    this.list.height = OFFER_HEIGHT * Math.min(OFFERS_IN_VIEW, items.length);
    this.list.count = items.length;
  }

  private renderOffer(index: number, cell: UIQuickShopItem) {
    cell.show(this.offers[index]);
  }
}
