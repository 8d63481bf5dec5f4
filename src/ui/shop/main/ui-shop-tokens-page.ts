/*
 * Shows three sub-shops behind tabs and remembers which of them the player has already seen.
 * `onShow` and a tap on a tab both end in `showSubShop`, which moves the mark, fills the list that
 * belongs to the shop and reports the switch. Two shops share a list of headings and rows of
 * three, and the collectible shop has a plain list of its own. Row layouts are kept per shop, so
 * goods do not change places while the page lives and their set stays the same.
 */
import type { NodeTouch } from '@engine/touch';
import type { PageController, UIButton, UIList, UIPanel, UIText } from '@uikit';
import { GameSystem } from '@/framework/game-system';
import { uiChild } from '@/framework/ui/binding-markers';
import { playPage } from '@/framework/ui/play-click';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { textOf } from '@/game/common/text-of';
import { FuncId, RedDotNames, ShopType } from '@/game/common/vocabulary';
import type { UIRedDot } from '@/game/red-dots/ui-red-dot';
import { messages } from '@/game/widgets/messages';
import { CollectibleModel } from '@/models/collectibles/collectible-model';
import { FuncModel } from '@/models/functions/func-model';
import type { ShopProxyCoinInfo } from '@/models/shop/shop-token-info';
import { type TokenGoods, type TokenRow, tokenRows } from './token-rows';
import type { ShopTokens } from './ui-shop-controller';
import type { UIShopGoodsItem } from './ui-shop-goods-item';

interface SubShop {
  type: ShopType;
  title: string;
  dot: RedDotNames;
  /** Tells the player why, if it is not. */
  isOpen(): boolean;
}

/**
 * Gives back a function, so `FuncModel` is looked up when a tab is tried and not while the module
 * loads.
 */
const opened = (func: FuncId) => () => GameSystem.get(FuncModel).isUnlockFuncTips(func);

/** Shops in the order of the tabs. */
const subShops: readonly SubShop[] = [
  {
    type: ShopType.CLOVER,
    title: 'KEY_ITEM_NAME_82',
    dot: RedDotNames.SHOP_TOKENS_CLOVER,
    isOpen: opened(FuncId.CLOVER_SHOP),
  },
  {
    type: ShopType.LOVECOIN,
    title: 'KEY_ITEM_NAME_1002',
    dot: RedDotNames.SHOP_TOKENS_LOVE_COIN,
    isOpen: opened(FuncId.LOVE_COIN_SHOP),
  },
  {
    type: ShopType.COLLECTIBLE,
    title: 'KEY_ITEM_NAME_1005',
    dot: RedDotNames.SHOP_TOKENS_COLLECTIBLE_COIN,
    isOpen: hasPerfectCollectible,
  },
];

/** Three small shops, each with a coin of its own. */
export class UIShopTokensPage extends UIBaseSubView {
  @uiChild('TabCtrl') private tabCtrl!: PageController;
  @uiChild({
    name: 'typeList',
    onRender: () => renderTab,
    onClick: (page: UIShopTokensPage) => page.onTabClicked,
  })
  private typeList!: UIList<SubShop>;
  @uiChild({ name: 'commonList', onRender: (page: UIShopTokensPage) => page.renderRow })
  private commonList!: UIList<TokenRow>;
  @uiChild({ name: 'collectibleList', onRender: (page: UIShopTokensPage) => page.renderGoods })
  private collectibleList!: UIList<ShopProxyCoinInfo>;

  private tokens!: ShopTokens;
  private onSwitch!: (index: number) => void;
  /** Sub-shops that the player has seen since the shop was opened. */
  private readonly seen = new Set<ShopType>();
  /** Their goods as they stood then: a second tap shall not buy what has moved under the finger. */
  private readonly rows = new Map<ShopType, readonly TokenRow[]>();
  /**
   * True only while a sub-shop is filled for the first time; `renderGoods` passes it to the cells.
   */
  private isOpening = false;
  private sought = 0;

  override onConstruct() {
    super.onConstruct();
    // A number in the rows is a heading; anything else is a row of goods.
    this.commonList.cellFor = (row) => `ui://UIShop/${typeof row === 'number' ? 'TokenHeading' : 'TokenRow'}`;
    this.typeList.scrollable = false;
    this.typeList.items = subShops;
  }

  /** `onSwitch` hears which sub-shop shows now. What brings the `sought` thing stands first. */
  override onShow(tokens: ShopTokens, index: number, onSwitch: (index: number) => void, sought: number) {
    this.tokens = tokens;
    this.sought = sought;
    this.onSwitch = onSwitch;
    // An index without a shop, or with a closed one, falls back to the first tab, which is then
    // shown without being asked whether it is open. Asking may bring up a message for the player.
    this.showSubShop(subShops[index]?.isOpen() ? index : 0);
  }

  private showSubShop(index: number) {
    const { type, dot } = subShops[index]!;
    // Compared before the page is written, since afterwards the two would always be equal.
    const isSwitch = this.tabCtrl.page !== index;
    this.tabCtrl.page = index;
    this.typeList.selectedIndex = index;
    // Has to be set before `fill`, because the cells read it when they are rendered.
    this.isOpening = !this.seen.has(type);
    this.fill(type);
    // Only a real switch goes back to the top. Showing the same shop again leaves the player where
    // he had scrolled to.
    if (isSwitch) this.collectibleList.scrolled = this.commonList.scrolled = 0;
    this.onSwitch(index);
    // The rest happens once per sub-shop: the flag is dropped so that later renders stay still,
    // and the shop is reported as seen together with its red dot.
    if (!this.isOpening) return;
    this.isOpening = false;
    this.seen.add(type);
    this.notify('sub_shop_seen', type, dot);
  }

  private fill(type: ShopType) {
    const { cloverList, loveCoinList, collectibleCoinList } = this.tokens;
    if (type === ShopType.COLLECTIBLE) this.collectibleList.items = collectibleCoinList;
    else this.commonList.items = this.rowsOf(type, type === ShopType.CLOVER ? cloverList : loveCoinList);
  }

  private rowsOf(type: ShopType, goods: readonly TokenGoods[]) {
    const known = this.rows.get(type);
    // Flattens rows into single goods and drops the headings: `[1, [a, b, c], [d]]` becomes the
    // set of a, b, c and d.
    const placed = new Set(known?.flat().filter((entry) => typeof entry !== 'number'));
    // Goods are compared as objects and their order is ignored. If the list now says b, a where a,
    // b was laid out, the old rows stay; a new object or another count brings a new layout.
    if (known && goods.length === placed.size && goods.every((entry) => placed.has(entry))) return known;
    // `sought` has a say only here, so it does not move goods in a layout that is kept.
    const rows = tokenRows(goods, this.sought);
    this.rows.set(type, rows);
    return rows;
  }

  protected renderRow(row: TokenRow, cell: UIPanel) {
    if (typeof row === 'number') {
      // The same heading number is looked up in a different table for each shop, so the tab's page
      // must be right before the rows are filled.
      const kinds = subShops[this.tabCtrl.page]!.type === ShopType.CLOVER ? 'ShopCloverKind' : 'ShopLovecoinKind';
      cell.child<UIText>('lbTitle')!.text = textOf(Configs.get(kinds, 'Type', row)?.Name);
      return;
    }
    for (let slot = 0; slot < 3; slot++) {
      const place = cell.child<UIShopGoodsItem>(`ItemGoods${slot}`)!;
      const goods: TokenGoods | undefined = row[slot];
      // Cells are used again, so a slot is shown or hidden each time: a row of two goods fills
      // slots 0 and 1 and hides slot 2.
      place.visible = goods !== undefined;
      if (goods) this.renderGoods(goods, place);
    }
  }

  protected renderGoods(goods: TokenGoods | ShopProxyCoinInfo, cell: UIShopGoodsItem) {
    cell.show(goods, this.isOpening);
  }

  /** A sub-shop that is closed gives the mark back. */
  protected onTabClicked(subShop: SubShop, _cell: UIPanel, touch: NodeTouch) {
    touch.stop();
    playPage();
    const index = subShops.indexOf(subShop);
    // The open tab is left alone, without asking again whether its shop is open.
    if (index === this.tabCtrl.page) return;
    if (subShop.isOpen()) this.showSubShop(index);
    else this.typeList.selectedIndex = this.tabCtrl.page;
  }
}

function renderTab({ title, dot }: SubShop, cell: UIButton) {
  cell.title = I18n.t(title);
  cell.child<UIRedDot>('redDot')!.follow(dot);
}

/**
 * Asks and tells in one go, so the message comes on a tap as well as when `onShow` tries this
 * shop. `subShops` can name it farther up because function declarations are hoisted.
 */
function hasPerfectCollectible() {
  const hasOne = GameSystem.get(CollectibleModel).isExistMaxQualityAndMaxLevel();
  if (!hasOne) messages.toast(I18n.t('KEY_SHOP_GrassUnlock'));
  return hasOne;
}
