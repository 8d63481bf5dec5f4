/*
 * Shows a set of furniture whose pieces can be ticked one by one or all together, with a sum for
 * each currency. Ticks go to the controller as notifications. It keeps the selection and changes
 * the sums, whose bindings then show, hide and line up the prices here. The list shown and the
 * controller's list must have the same order, because a tick is reported by its index.
 */
import type { PageController, UIButton, UIList, UILoader, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import { ItemId } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { JumpUtil } from '@/ui/jump-util';
import { spread } from '@/ui/widgets/line-up';
import { isWithinReach } from './furniture-offer';
import { type SkinLevel, UIBuildingSkinController } from './ui-building-skin-controller';
import { UIBuildingSkinItem } from './ui-building-skin-item';

const WIDEST_COST = 400;
const COST_GAP = 12;
const ROWS_IN_VIEW = 2;

export class UIBuildingSkinWindow extends UIBaseWindow {
  @bindable(UIBuildingSkinController, 'skinName', Utils.bindI18Text)
  @uiChild('n1.title')
  protected lbName!: UIText;
  @bindable(UIBuildingSkinController, 'state') @uiChild('StateCtrl') protected stateCtrl!: PageController;
  @bindable(UIBuildingSkinController, 'canBuyState') @uiChild('BuyStateCtrl') protected buyStateCtrl!: PageController;
  @uiChild({
    name: 'skinList',
    classType: UIBuildingSkinItem,
    onClick: (window: UIBuildingSkinWindow) => window.selectLevel,
  })
  private skinList!: UIList<SkinLevel>;
  @uiChild({ name: 'BtnAllSelect', onClick: (window: UIBuildingSkinWindow) => window.selectAll })
  private btnAllSelect!: UIButton;
  /**
   * The three sums share one way of display, and showSum is given the currency for each.
   */
  @bindable(UIBuildingSkinController, 'totalPrice', showSum(ItemId.COIN))
  @uiChild('ItemCoinCost')
  protected coinCost!: UIPanel;
  @bindable(UIBuildingSkinController, 'totalGemPrice', showSum(ItemId.GEM))
  @uiChild('ItemGemCost')
  protected gemCost!: UIPanel;
  @bindable(UIBuildingSkinController, 'totalGardenCurrencyPrice', showSum(ItemId.GARDEN_CURRENCY))
  @uiChild('ItemGardenCurrencyCost')
  protected gardenCurrencyCost!: UIPanel;
  @uiChild('UnlockRestaurantLv.lbLv') private lbUnlock!: UIText;
  @uiChild({ name: 'BtnBuy', tells: 'buy' }) private btnBuy!: UIButton;
  @uiChild({ name: 'btnUse', tells: 'use' }) protected btnUse!: UIButton;

  protected override _assetConfig = { pkgName: 'UIDecoration', resName: 'BuildingSkin' };

  @bindable(UIBuildingSkinController, 'buildingLvList')
  protected showLevels({ buildingLvList }: UIBuildingSkinController) {
    // The list is filled before its cells are fitted to the number of rows in view.
    this.skinList.items = buildingLvList;
    this.skinList.fitCells(ROWS_IN_VIEW);
  }

  @bindable(UIBuildingSkinController, 'unlockLv')
  protected showUnlockLevel({ unlockLv }: UIBuildingSkinController) {
    this.lbUnlock.fill({ lvl: Utils.getRestaurantStarLevelName(unlockLv) });
  }

  @bindable(UIBuildingSkinController, 'jumpPaths')
  protected showWay({ jumpPaths }: UIBuildingSkinController) {
    // Any path changes the caption, in step with the controller, which follows a path instead of
    // buying when there is one.
    this.btnBuy.title = I18n.t(jumpPaths ? 'KEY_UI_020' : 'KEY_UI_019');
    this.btnBuy.visible = JumpUtil.isOffered(jumpPaths);
  }

  private selectLevel({ level }: SkinLevel, cell: UIBuildingSkinItem) {
    playClick();
    // A change to a single piece ends "all selected". A level out of reach changes nothing in the
    // selection, so there the tick on the button stays.
    if (isWithinReach(level)) this.btnAllSelect.selected = false;
    this.notify('select', cell.selected, this.skinList.indexOf(cell));
  }

  private selectAll() {
    playClick();
    const { selected } = this.btnAllSelect;
    // The controller clears its selection first and then adds the levels within reach, so pieces
    // ticked earlier are not counted twice.
    this.notify('all_select', selected);
    this.skinList.selectAll(selected);
  }

  /** Spreads the visible prices over the available width. */
  arrangeCosts() {
    const costs = [this.coinCost, this.gemCost, this.gardenCurrencyCost];
    const room = this.skinList.width;
    const shown = costs.filter(({ visible }) => visible);
    // Each price gets an equal share less the gap, up to the widest. In a room of 600, two prices
    // get 600 / 2 - 12 = 288 each, while a single one would get 588 and is held to 400. With none
    // shown the loop does not run, so nothing is divided by zero.
    for (const cost of shown) cost.width = Math.min(WIDEST_COST, room / shown.length - COST_GAP);
    spread(costs, room);
  }
}

/** A currency that nothing ticked costs is not shown. */
function showSum(item: ItemId) {
  // A function and not an arrow, because the binding supplies the window as `this`, which
  // arrangeCosts needs.
  return function (this: UIBuildingSkinWindow, view: UIPanel, price: number) {
    // Visibility is set before arrangeCosts, which counts the visible prices to share out the
    // width.
    view.visible = price > 0;
    view.child<UILoader>('Icon')!.url = Utils.getItemMiniIconById(item);
    Utils.setCostNums(view, price, item);
    this.arrangeCosts();
  };
}
