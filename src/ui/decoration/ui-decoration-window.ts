/*
 * Shows the furniture shop for one room at a time: a list of sets, and a list of pieces with their
 * levels. The controller picks the room, its access and both lists, and bindings bring them here.
 * Pieces are held back until the window has settled, then handed to the list. A target to lead to
 * may arrive before or after that moment, so it is kept and applied once the rows exist.
 */
import type { PageController, UIButton, UIList, UILoader, UIPanel, UIText } from '@uikit';
import { GameSystem } from '@/framework/game-system';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { GameConfigUtil } from '@/game/common/game-config';
import type { FurnitureRow, FurnitureThemeRow } from '@/game/common/rows';
import { FuncId, ItemId, type RoomType, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { CELL_DELAY } from '@/game/widgets/first-drawing';
import { FuncModel } from '@/models/functions/func-model';
import { TweenUtil } from '@/services/tween-util';
import type { JumpTarget } from './ui-building-item';
import { UIBuildingListItem } from './ui-building-list-item';
import { roomFunctions, UIDecorationController } from './ui-decoration-controller';

/** The window has opened by then, and what fills it can be seen. */
const FILL_AFTER = 0.3;

export class UIDecorationWindow extends UIBaseWindow {
  @uiChild({
    name: 'skinList',
    onRender: (window: UIDecorationWindow) => window.renderTheme,
    onClick: (window: UIDecorationWindow) => window.openTheme,
  })
  readonly furnitureSkinList!: UIList<FurnitureThemeRow>;
  @uiChild({
    name: 'buildingList',
    classType: UIBuildingListItem,
    onRender: (window: UIDecorationWindow) => window.renderPiece,
  })
  private buildingList!: UIList<FurnitureRow>;
  @bindable(UIDecorationController, 'toggleCtrl')
  @uiChild({ name: 'ToggleCtrl', tells: 'table_change' })
  protected toggleCtrl!: PageController;
  @uiChild('UnlockState') private unlockState!: PageController;
  @uiChild('UnlockRestaurantLv.lbLv') private lbUnlock!: UIText;
  @uiChild({ name: 'btnUnlock', tells: 'unlockAds' }) private btnUnlock!: UIButton;
  @uiChild('EarlyCtrl') private earlyCtrl!: PageController;
  @uiChild('lbTime') private lbTime!: UIText;
  @uiChild('currency') private btnCurrency!: UIButton;

  protected override _assetConfig = { pkgName: 'UIDecoration', resName: 'Main' };
  /**
   * The latest pieces from the controller. They may be ahead of what the list shows, until
   * isSettled is true.
   */
  private pieces: readonly FurnitureRow[] = [];
  private isSettled = false;
  /**
   * Kept after the first scroll, because rows that are rendered later still need it to mark the
   * right level.
   */
  private target: JumpTarget | undefined;

  override onShow() {
    super.onShow();
    // Someone who already holds garden currency sees it even while the garden is locked.
    this.btnCurrency.visible =
      Utils.getItemNums(ItemId.GARDEN_CURRENCY) > 0 || GameSystem.get(FuncModel).isUnlockFunc(FuncId.GARDEN);
    this.waitAsync(FILL_AFTER, () => {
      this.isSettled = true;
      // The list is filled before scrolling, as scrollToTarget gives up on a list with too few
      // rows.
      this.buildingList.items = this.pieces;
      if (this.target) this.scrollToTarget(this.target);
    });
  }

  /** Leads to the level of a piece and marks it. Gives the piece's row as soon as there is one. */
  setScrollTo(furnitureId: number, level = 0, _isMarked = true, onScroll?: JumpTarget['onScroll']) {
    this.target = { furnitureId, level, onScroll };
    // What is drawn already must show the mark, too.
    if (this.isSettled) this.buildingList.items = this.pieces;
    // Before the window has settled this may give undefined; the stored target is then used when
    // the list is filled.
    return this.scrollToTarget(this.target);
  }

  private scrollToTarget(target: JumpTarget): UIBuildingListItem | undefined {
    const index = this.pieces.findIndex(({ ID }) => ID === target.furnitureId);
    // The index comes from the pieces held here, while the list may not have received them yet, so
    // both are checked.
    if (index < 0 || this.buildingList.count <= index) return undefined;
    this.buildingList.scrollTo(index);
    // The cell is asked for after scrolling, when the row should be in view; a missing one becomes
    // undefined for the caller.
    const row = this.buildingList.cellAt<UIBuildingListItem>(index) ?? undefined;
    row?.setScrollTo(target);
    return row;
  }

  // Rooms

  @bindable(UIDecorationController, 'unlockState')
  protected showAccess({ unlockState, toggleCtrl }: UIDecorationController) {
    // The RoomAccess number is the page, so the two have to keep the same order.
    this.unlockState.page = unlockState;
    // Tabs count from 0 and rooms from 1. A room without a gate, such as the dining car, leaves
    // the unlock text alone.
    const gate = roomFunctions[(toggleCtrl + 1) as RoomType];
    if (gate) this.lbUnlock.fill({ lvl: Utils.getFuncUnlockName(gate) });
    // The early offer shows only once the player can visit the garden.
    this.earlyCtrl.page = GameSystem.get(FuncModel).isUnlockFunc(FuncId.MAP) ? 1 : 0;
  }

  @bindable(UIDecorationController, 'unlockLeftTime')
  protected showGardenOpening({ unlockLeftTime, numberOfAds, toggleCtrl }: UIDecorationController) {
    // showAccess writes to the same text, so the garden's condition goes in only while the
    // garden's tab is chosen. The reply to a video may arrive when another room is on the screen.
    if (roomFunctions[(toggleCtrl + 1) as RoomType] === FuncId.GARDEN) {
      this.lbUnlock.fill({ lvl: Utils.getFuncUnlockName(FuncId.GARDEN) });
    }
    this.btnUnlock.title = `${numberOfAds}/${GameConfigUtil.gardenUnlockAds}`;
    // With no seconds left the countdown is hidden.
    this.lbTime.visible = unlockLeftTime > 0;
    TweenUtil.guiCountdown(this.lbTime, unlockLeftTime);
  }

  // What is on sale

  @bindable(UIDecorationController, 'furnitureSkinList')
  protected showThemes({ furnitureSkinList }: UIDecorationController) {
    this.furnitureSkinList.items = furnitureSkinList;
    // A change of room brings a new list, which starts from its beginning.
    this.furnitureSkinList.scrolled = 0;
  }

  private renderTheme(theme: FurnitureThemeRow, cell: UIPanel) {
    cell.controller('StateCtrl')!.page = Utils.checkTargetUnlock(theme.LockLevel) ? 1 : 0;
    // Quality counts from 1, pages from 0.
    cell.controller('QualityCtrl')!.page = theme.Quality - 1;
    cell.child<UILoader>('Icon')!.url = Utils.getIconURL(theme.IconName, 'Icons');
  }

  private openTheme(theme: FurnitureThemeRow) {
    playClick();
    void Zorv.uiManager.show(UIName.BUILDING_SKIN, theme);
  }

  @bindable(UIDecorationController, 'furnitureList')
  protected showPieces({ furnitureList }: UIDecorationController) {
    this.pieces = furnitureList;
    // Until the window has settled the pieces are just stored, and the wait in onShow hands them
    // over. Later changes, such as another room, go to the list at once.
    if (!this.isSettled) return;
    this.buildingList.items = this.pieces;
    this.buildingList.scrolled = 0;
  }

  private renderPiece(piece: FurnitureRow, row: UIBuildingListItem, index: number) {
    // The target goes in before show, because a row uses it from its next show on.
    if (this.target?.furnitureId === piece.ID) row.setScrollTo(this.target);
    // Rows appear one after another: the first has no delay, and the one at index 3 waits three
    // times CELL_DELAY.
    row.show(piece, CELL_DELAY * index);
  }

  /** Stands last among what the opening needs: the lists are known by then. */
  @bindable(UIDecorationController, 'jumpLevel')
  protected leadToPiece({ jumpId, jumpLevel }: UIDecorationController) {
    // A jumpId of -1 means there is no piece to lead to. A level missing from a link arrives as
    // NaN, which fails the comparison just as 0 does, so the window then opens without scrolling.
    if (jumpId > 0 && jumpLevel > 0) this.setScrollTo(jumpId, jumpLevel);
  }
}
