/*
 * Shows the shelves of a room under tabs and a sort control, and passes the player's choices to
 * the controller as events. The controller answers by writing its rows, which the window draws as
 * shelves or, for an empty row, as a heading. The red dots on the tabs come from RedDotManager
 * instead and are watched only between onShow and onClose.
 */
import type { NodeTouch } from '@engine/touch';
import { type PageController, setClass, type UIButton, type UIList, type UIObject, type UIPanel } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick, playPage } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { RedDotNames, RoomType, UIName } from '@/game/common/vocabulary';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import type { CollectibleData } from '@/models/collectibles/collectible-data';
import { CollectibleDotType } from '@/models/collectibles/collectible-model';
import { type CollectibleRow, CollectibleSort, UICollectibleController } from './ui-collectible-controller';
import { UICollectibleItem } from './ui-collectible-item';

const HEADING = 'ui://UICollect/CollectionHeading';
const CELL = 'ui://UICollect/CollectionCell';

/**
 * Which tab button carries which red dot. The keys are also the names that are watched and
 * unwatched.
 */
const TABS: Partial<Record<string, string>> = {
  [RedDotNames.COLLECTIBLE_DININGCAR]: 'btnTruck',
  [RedDotNames.COLLECTIBLE_BBQ]: 'btnBarbecue',
  [RedDotNames.COLLECTIBLE_GARDEN]: 'btnGarden',
};

export class UICollectibleWindow extends UIBaseWindow {
  @uiChild({
    name: 'list',
    onRender: (window: UICollectibleWindow) => (row: CollectibleRow, cell: UIPanel) => window.showRow(row, cell),
  })
  list!: UIList<CollectibleRow>;
  /** Place of the first collectible. */
  @uiChild('guideRect') guideRect!: UIObject;
  @uiChild({ name: 'BtnGameTips', onClick: () => showRules }) btnGameTips!: UIButton;
  @uiChild({
    name: 'TabHeaderCtrl',
    onChanged: (window: UICollectibleWindow) => (page: number) => window.onTabChanged(page),
  })
  private tabHeaderCtrl!: PageController;
  @uiChild('FilterCtrl') private filterCtrl!: PageController;
  @uiChild('ContentCtrl') private contentCtrl!: PageController;
  @uiChild({
    name: 'CompSortFunc.SortCtrl',
    onChanged: (window: UICollectibleWindow) => (page: number) => window.onSortChanged(page),
  })
  private sortCtrl!: PageController;

  protected override _assetConfig = { pkgName: 'UICollect', resName: 'Collection' };

  override init() {
    // Ties the cell of the layout to its class, so that showRow can call show on the places with a
    // column and a record.
    setClass(CELL, UICollectibleItem);
  }

  override onShow() {
    super.onShow();
    // Only the heading is a row without places; shelves use the list's usual cell.
    this.list.cellFor = (row) => (row.length ? this.list.cellAddress : HEADING);
    for (const name of Object.keys(TABS)) RedDotManager.getInstance().watch(name, this.showRoomDot);
  }

  override onClose() {
    // Must pass the same function as in onShow, which is why showRoomDot is a field and not made
    // anew.
    for (const name of Object.keys(TABS)) RedDotManager.getInstance().unwatch(name, this.showRoomDot);
    super.onClose();
  }

  @bindable(UICollectibleController, 'defaultTabCtrl')
  protected onBindableDefaultTabCtrl({ defaultTabCtrl }: UICollectibleController) {
    // Pages count from 0, rooms from KITCHEN on; onTabChanged does the sum the other way round.
    this.tabHeaderCtrl.showQuietly(defaultTabCtrl - RoomType.KITCHEN);
  }

  @bindable(UICollectibleController, 'collectibles')
  protected onBindableCollectibles({ collectibles }: UICollectibleController) {
    // New rows start at the top. This also holds after an update of a collectible, as the
    // controller then builds the rows again.
    this.list.scrolled = 0;
    this.list.items = collectibles;
    // An empty list means that nothing is missing only under the MISSING sort; under ALL it leaves
    // page 0.
    const isComplete = this.sortCtrl.page === CollectibleSort.MISSING && !collectibles.length;
    this.contentCtrl.page = isComplete ? 1 : 0;
  }

  private showRow(row: CollectibleRow, cell: UIPanel) {
    // A heading row has no entries, so the loop does not look for places in its cell.
    for (const [column, collectible] of row.entries()) {
      const place = cell.child<UICollectibleItem>(`Collection${column}`)!;
      place.show(column, collectible);
      // A cell may be drawn again with another row. Without this the earlier listener would stay
      // and a tap would also choose the earlier collectible.
      place.offAll(this);
      if (collectible) place.on('tap', (_place, touch) => this.choose(collectible, touch), this);
    }
  }

  private choose(collectible: CollectibleData, touch: NodeTouch) {
    touch.stop();
    playClick();
    this.notify('collectible', collectible);
  }

  private onTabChanged(page: number) {
    playPage();
    // Set before the controller is told, because its new rows lead to onBindableCollectibles,
    // which reads this page.
    this.sortCtrl.page = 0;
    this.filterCtrl.page = 0;
    // The first tab sends KITCHEN itself, the next one KITCHEN + 1.
    this.notify('tab_changed', page + RoomType.KITCHEN);
  }

  private onSortChanged(page: number) {
    playClick();
    this.filterCtrl.page = 0;
    // The page is used as a CollectibleSort without a conversion, so pages and enum must keep the
    // same order.
    this.notify('sort', page);
  }

  /**
   * An arrow function in a field, as RedDotManager calls it without the window and needs the same
   * reference to remove it.
   */
  private readonly showRoomDot = (isOn: boolean, name: string, type: number) => {
    const tab = this.view.child<UIPanel>(TABS[name]!)!;
    // A single type comes in, so at most one of the two dots is on; the other is switched off in
    // the same call.
    show(tab, 'redDot', isOn && type === CollectibleDotType.Activate);
    show(tab, 'redDot2', isOn && type === CollectibleDotType.Upgrade);
  };
}

function show(tab: UIPanel, dot: string, isVisible: boolean) {
  (tab.child(dot) as UIObject).visible = isVisible;
}

function showRules(_button: UIButton, touch: NodeTouch) {
  touch.stop();
  playClick();
  void Zorv.uiManager.show(UIName.PERFORM_INSTRUCTIONS, 'KEY_COLLECTIBLE_INSTRUCTIONS');
}
