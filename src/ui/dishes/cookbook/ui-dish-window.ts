/*
 * Shows the controller's data in three lists that share one window: ordinary dishes, mystery
 * dishes and sets. The bindings store new data and call fillList, which picks the list by the
 * pages of menu and tab and empties the others. Nothing is drawn until a short wait after onShow
 * is over. Taps, menu pages and the chosen order go back to the controller as notifications.
 */
import type { NodeTouch } from '@engine/touch';
import type { PageController, UIButton, UIList, UIProgressBar, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { FuncId } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { oneByOne } from '@/game/widgets/first-drawing';
import type { DishData } from '@/models/dishes/dish-data';
import type { DishSetData } from '@/models/dishes/dish-set-data';
import { FuncModel } from '@/models/functions/func-model';
import { showInspiration } from '@/ui/dishes/inspiration-button';
import { CameraUtility } from '@/world/map/camera-utility';
import type { UIDishCell } from './ui-dish-cell';
import { Menu, Tab, UIDishController } from './ui-dish-controller';
import { UIDishItem } from './ui-dish-item';
import { UIMysteryDishItem } from './ui-mystery-dish-item';
import { UIPutItem } from './ui-put-item';

/** The window has grown to its size by then. */
const SECONDS_UNTIL_CELLS = 0.3;

export class UIDishWindow extends UIBaseWindow {
  /**
   * Bound both ways: the controller sets the page, and a page turned by the player is told to it.
   * The tab and quality below work alike.
   */
  @bindable(UIDishController, 'menuCtrl')
  @uiChild({ name: 'MenuCtrl', tells: 'menu_changed' })
  protected menuCtrl!: PageController;
  @bindable(UIDishController, 'tableCtrl')
  @uiChild({ name: 'TabCtrl', tells: 'tab_changed' })
  protected tabCtrl!: PageController;
  @bindable(UIDishController, 'qualityCtrl')
  @uiChild({ name: 'QualityCtrl', tells: 'switchDishQuality' })
  protected qualityCtrl!: PageController;
  @bindable(UIDishController, 'unlockCtrl') @uiChild('UnlockCtrl') protected unlockCtrl!: PageController;
  @bindable(UIDishController, 'unlockTips') @uiChild('lbTips') protected lbTips!: UIText;
  @uiChild('SortCtrl') private sortCtrl!: PageController;
  /**
   * Named through a function, as the decorator runs while the class is defined, before there is a
   * window.
   */
  @uiChild({ name: 'CompSortFunc.SortCtrl', onChanged: (window: UIDishWindow) => window.onSortChanged })
  protected orderCtrl!: PageController;

  @uiChild({
    name: 'cookbookList',
    classType: UIDishItem,
    onRender: oneByOne((window: UIDishWindow) => window.dishList),
    // All dishes go to one handler, whichever of the two lists they are in; the controller tells
    // the cases apart.
    onClick: (window: UIDishWindow) => window.onDishClicked,
  })
  private dishList!: UIList<DishData>;
  @uiChild({
    name: 'mysteryList',
    classType: UIMysteryDishItem,
    onRender: oneByOne((window: UIDishWindow) => window.mysteryList),
    onClick: (window: UIDishWindow) => window.onDishClicked,
  })
  private mysteryList!: UIList<DishData>;
  @uiChild({
    name: 'putList',
    classType: UIPutItem,
    onRender: oneByOne((window: UIDishWindow) => window.putList),
  })
  private putList!: UIList<DishSetData>;

  @uiChild('lbCollectionNums') private lbCollectionNums!: UIText;
  @uiChild('BarCollection') private barCollection!: UIProgressBar;
  @uiChild({ name: 'BtnInspiration', tells: 'inspiration' }) private btnInspiration!: UIButton;
  @uiChild('btnRes') private btnRes!: UIButton;
  @uiChild('btnJinChaZi') private btnJinChaZi!: UIButton;

  protected override _assetConfig = { pkgName: 'UICookbook', resName: 'Main' };
  /**
   * Until this is true, new data is kept in the two fields below and fillList does nothing.
   */
  private _isInit = false;
  private _dishs: readonly DishData[] = [];
  private _dishSetList: readonly DishSetData[] = [];

  override onShow() {
    super.onShow();
    this.showCounters();
    this.waitAsync(SECONDS_UNTIL_CELLS, () => {
      // Set before the call, which would otherwise return at once. Whatever arrived during the
      // wait is drawn here.
      this._isInit = true;
      this.fillList();
    });
  }

  /** Used by the tutorial about improving dishes. */
  getFirstDishItem() {
    return this.dishList.cellAt<UIDishItem>(0);
  }

  /** What the wishing pool and its players collect is counted once the pool is open. */
  private showCounters() {
    const isPoolOpen = this.getSystem(FuncModel).isUnlockFunc(FuncId.INSPIRATION);
    for (const counter of [this.btnRes, this.btnJinChaZi]) counter.visible = isPoolOpen;
  }

  @bindable(UIDishController, 'dishs')
  protected onBindableDishs({ dishs }: UIDishController) {
    this._dishs = dishs;
    this.fillList();
  }

  @bindable(UIDishController, 'dishSetList')
  protected onBindableDishSetList({ dishSetList }: UIDishController) {
    this._dishSetList = dishSetList;
    this.fillList();
  }

  /**
   * Bound to the number that the controller writes last, so the two others are up to date when it
   * is read.
   */
  @bindable(UIDishController, 'currDishNums')
  protected showCollection({ qualityDishNums, canUpgradeNums, currDishNums }: UIDishController) {
    // The text takes the number of dishes open to the player, while the bar sets owned against
    // all: 3 of 20 fills it to 3 with a maximum of 20.
    this.lbCollectionNums.fill({ nums: canUpgradeNums });
    this.barCollection.max = qualityDishNums;
    this.barCollection.value = currDishNums;
  }

  @bindable(UIDishController, 'isInspectionRedDot')
  protected showPool({ isInspectionRedDot }: UIDishController) {
    showInspiration(this.btnInspiration, isInspectionRedDot);
  }

  /** One of the three lists has items, and starts at its top. */
  private fillList() {
    if (!this._isInit) return;
    // Goes by the pages and not by the data. The controller sets menu and tab before it sets
    // dishes or sets, and that order must stay, or dishes would land in the list of the former
    // tab.
    const isBook = this.menuCtrl.page === Menu.BOOK;
    const isMystery = this.tabCtrl.page === Tab.MYSTERY;
    // On the mystery tab this list and putList get an empty array and mysteryList gets the dishes;
    // in the sets menu both dish lists are empty.
    this.dishList.items = isBook && !isMystery ? this._dishs : [];
    this.mysteryList.items = isBook && isMystery ? this._dishs : [];
    this.putList.items = isBook ? [] : this._dishSetList;
    // The lists that were emptied go back to the top as well, so none opens halfway down when its
    // turn comes.
    for (const list of [this.dishList, this.mysteryList, this.putList]) list.scrolled = 0;
  }

  protected onSortChanged(order: number) {
    // The controller sorts and hands over a new dishs array; turning the page to 0 then closes the
    // menu.
    this.notify('sortStatusChanged', order);
    this.sortCtrl.page = 0;
  }

  protected onDishClicked(dish: DishData, { lbNums }: UIDishCell, touch: NodeTouch) {
    touch.stop();
    playClick();
    // The place of the gem number on the tapped cell, from which the gems fly. It is sent with
    // every tap, though the controller uses it just when a reward waits.
    this.notify('dishClicked', dish, CameraUtility.convertToWorld(Utils.toWorldPosition(lbNums)));
  }
}
