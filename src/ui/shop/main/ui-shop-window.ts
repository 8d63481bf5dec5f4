/*
 * Holds the tabs of the shop and fills each page from the lists of `UIShopController`. The methods
 * marked `bindable` name the property they depend on; each waits until its data is there, fetches
 * its page through `page` and shows it. Actions go the other way as messages such as `tab_changed`
 * or `lucky_wheel`, and the window does not change the data itself. A page is made once and used
 * again on later updates.
 */
import type { NodeTouch } from '@engine/touch';
import { createObject, type PageController, setClass, type UIButton, type UIList, type UIPanel } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playPage } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import { FuncId, RedDotNames, ShopTabType } from '@/game/common/vocabulary';
import type { UIRedDot } from '@/game/red-dots/ui-red-dot';
import { FuncModel } from '@/models/functions/func-model';
import type { ShopVipInfo } from '@/models/shop/shop-vip-info';
import type { SpinToTarget } from '@/ui/widgets/lucky-wheel';
import type { UICounter } from '@/ui/widgets/ui-counter';
import { UIShopController } from './ui-shop-controller';
import { UIShopCurrencyPage } from './ui-shop-currency-page';
import { UIShopGiftPage } from './ui-shop-gift-page';
import { UIShopGoodsPage } from './ui-shop-goods-page';
import { UIShopLuckyWheelPage } from './ui-shop-lucky-wheel-page';
import { UIShopTokensPage } from './ui-shop-tokens-page';

interface Tab {
  tab: ShopTabType;
  title: string;
  dot: RedDotNames;
  /** Opens it. */
  func?: FuncId;
}

/**
 * This is the order on the screen. It need not match the values of `ShopTabType`, which serve as
 * pages of `TabCtrl`.
 */
const tabs: readonly Tab[] = [
  { tab: ShopTabType.Goods, title: 'KEY_SHOPUI_02', dot: RedDotNames.SHOP_GOODS },
  { tab: ShopTabType.Tokens, title: 'KEY_SHOPUI_05', dot: RedDotNames.SHOP_TOKENS, func: FuncId.CLOVER_SHOP },
  {
    tab: ShopTabType.LuckyWheel,
    title: 'KEY_SHOPUI_04',
    dot: RedDotNames.SHOP_LUCKY_WHEEL,
    func: FuncId.SHOP_LUCKY_WHEEL,
  },
  { tab: ShopTabType.Gift, title: 'KEY_UI_004', dot: RedDotNames.SHOP_GIFT },
  { tab: ShopTabType.Currency, title: 'KEY_SHOPUI_01', dot: RedDotNames.SHOP_CURRENCY },
];

export class UIShopWindow extends UIBaseWindow {
  @uiChild('TabCtrl') private tabCtrl!: PageController;
  @bindable(UIShopController, 'currSonShopTabType') @uiChild('TokensCtrl') protected tokensCtrl!: PageController;
  @uiChild({
    name: 'typeList',
    onRender: (window: UIShopWindow) => window.renderTab,
    onClick: (window: UIShopWindow) => window.onTabClicked,
  })
  private typeList!: UIList<Tab>;
  @uiChild('gems') private gems!: UICounter;

  protected override _assetConfig = { pkgName: 'UIShop', resName: 'NewMain' };

  override onShow() {
    super.onShow();
    this.typeList.items = tabs;
  }

  /** Opens without an animation. */
  override doShowAnimation() {}

  @bindable(UIShopController, 'giftList')
  protected showGifts({ giftList, currSonShopTabType }: UIShopController) {
    // The length is checked first because `page` builds the page if there is none yet; without
    // gifts nothing is made. The other lists are handled the same way.
    if (giftList.length) this.page('PageGift', UIShopGiftPage).show(giftList, currSonShopTabType);
  }

  @bindable(UIShopController, 'goodsList')
  protected showGoods({ goodsList }: UIShopController) {
    if (goodsList.length) this.page('PageGoods', UIShopGoodsPage).show(goodsList);
  }

  @bindable(UIShopController, 'currencyList')
  protected showCurrency({ currencyList, shop }: UIShopController) {
    if (currencyList.length) this.page('PageCurrency', UIShopCurrencyPage).show(currencyList, shop.currencyRefreshTime);
  }

  @bindable(UIShopController, 'luckyWheelList')
  protected showLuckyWheel({ luckyWheelList, shop }: UIShopController) {
    if (!luckyWheelList.length) return;
    const spin = (spinToTarget: SpinToTarget) => {
      // The gem counter is told to wait before the message goes out, and is let go when the spin
      // is over.
      this.gems.waits = true;
      // Wraps the page's own function so that the counter is freed before the caller's `onDone`
      // runs. A failed spin frees it too, since `spinToTarget` calls its callback for a negative
      // index as well.
      const spinAndCount: SpinToTarget = (index, onDone) =>
        spinToTarget(index, () => {
          this.gems.waits = false;
          onDone?.();
        });
      this.notify('lucky_wheel', spinAndCount);
    };
    this.page('PageLuckyWheel', UIShopLuckyWheelPage).show(luckyWheelList, shop.luckyWheelNums, spin);
  }

  @bindable(UIShopController, 'doubleWeeklyCard')
  protected showCard({ doubleWeeklyCard }: UIShopController) {
    if (!doubleWeeklyCard) return;
    const claim = (card: ShopVipInfo) => this.notify('get_vip_reward', card);
    // The card sits on the page of the wheel, so this may make that page before the wheel's own
    // list has come. `showLuckyWheel` then finds the same page and fills in the rest.
    this.page('PageLuckyWheel', UIShopLuckyWheelPage).card.show(doubleWeeklyCard, claim);
  }

  @bindable(UIShopController, 'tokens')
  protected showTokens({ tokens, currSonShopTabType, sought }: UIShopController) {
    // One sub-shop with goods is enough to show the page; the others may be empty.
    if (!tokens || !Object.values(tokens).some((list) => list.length)) return;
    const switchShop = (index: number) => this.notify('son_tab_changed', index);
    this.page('PageTokens', UIShopTokensPage).show(tokens, currSonShopTabType, switchShop, sought);
  }

  @bindable(UIShopController, 'currShopTabType')
  protected showTab({ currShopTabType }: UIShopController) {
    if (currShopTabType === ShopTabType.None) return;
    // Set before `refresh`, because `renderTab` compares each tab with this page to mark the
    // chosen one.
    this.tabCtrl.page = currShopTabType;
    this.typeList.refresh();
    // Looks up the place in `tabs`, as the type's value is not a position in the list.
    this.typeList.scrollTo(tabs.findIndex(({ tab }) => tab === currShopTabType));
  }

  /** Made when it is first needed, in the place that the window keeps for it. */
  private page<Page extends UIPanel>(name: string, type: new () => Page): Page {
    const place = this.view.child<UIPanel>(name)!;
    // The place is expected to hold nothing but the page made here, so its first child is taken
    // for that page without checking its class.
    const known = place.children[0];
    if (known) return known as Page;
    const address = `ui://UIShop/${name}`;
    // The class must be registered before the object is created, or the new object would not be of
    // the type that callers get.
    setClass(address, type);
    const page = createObject<Page>(address)!;
    page.width = place.width;
    page.height = place.height;
    page.pinY = 'stretch';
    place.add(page);
    return page;
  }

  protected renderTab({ tab, title, dot, func }: Tab, cell: UIButton) {
    // A tab without `func` is open from the start. Drawing uses the plain check, while a tap uses
    // the one with tips, so a mere refresh does not tell the player anything.
    const isLocked = func !== undefined && !this.getSystem(FuncModel).isUnlockFunc(func);
    cell.title = I18n.t(title);
    cell.child<UIRedDot>('redDot')!.follow(dot);
    cell.controller('LockedCtrl')!.page = isLocked ? 1 : 0;
    cell.controller('SelectCtrl')!.page = tab === this.tabCtrl.page ? 1 : 0;
  }

  protected onTabClicked({ tab, func }: Tab, _cell: UIPanel, touch: NodeTouch) {
    touch.stop();
    playPage();
    // Only sends the wish. The page turns in `showTab`, once `currShopTabType` has changed.
    if (func === undefined || this.getSystem(FuncModel).isUnlockFuncTips(func)) this.notify('tab_changed', tab);
  }
}
