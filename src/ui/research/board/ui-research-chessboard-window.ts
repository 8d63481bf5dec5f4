/*
 * Draws the research board and plays what its finds do. Bound properties of the controller build
 * the pieces and fill the jars and the stamina bar; taps go back as events, often with a callback
 * that the controller runs once it agrees or has its answer. Most finds lock the window
 * themselves, change the cells during their animation and then call clearOperate, after which the
 * controller's canClick opens the board again. The list of pieces is the one source for which
 * cells remain, so whatever clears a cell must also drop its piece from there.
 */
import { Skeleton } from '@engine/skeleton';
import { tween } from '@engine/tween';
import {
  createObject,
  itemAddress,
  setClass,
  type UIButton,
  type UIList,
  type UIPanel,
  type UIProgressBar,
  type UISkeleton,
  type UIText,
} from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playClick } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { GameConfigUtil } from '@/game/common/game-config';
import { I18n } from '@/game/common/i18n';
import type { BoardCell } from '@/game/common/records';
import { UIName } from '@/game/common/vocabulary';
import { PaymentUtility } from '@/services/payment-utility';
import { PromptUtil } from '@/services/prompt-util';
import {
  ChessPieceId,
  ChessPieceType,
  distance,
  isCovered,
  isIngredient,
  isInPlay,
  openCell,
  reachOf,
  type SetStatus,
} from './board';
import { UIChessPieceItem } from './ui-chess-piece-item';
import { UIElemMineItem } from './ui-elem-mine-item';
import { type ClearOperation, UIResearchChessboardController } from './ui-research-chessboard-controller';

/** A rocket takes that long for a cell. */
const ROCKET_SECONDS = 0.1;
/** Seconds until a bomb bursts, and until the light of an eye has reached the lids. */
const FUSE_SECONDS = 0.7;
const TIP = { start: -48, rise: 180 };

export class UIResearchChessboardWindow extends UIBaseWindow {
  @bindable(UIResearchChessboardController, 'canClick') protected _canClick = false;

  @uiChild('list') private _list!: UIList;
  /**
   * A tap is told as 'stamina', the event for which the controller offers the quick shop.
   */
  @uiChild({ name: 'n17', tells: 'stamina' }) private _stamina!: UIProgressBar;
  @uiChild('lbPowerTimer') private _lbPowerTimer!: UIText;
  @uiChild({ name: 'btnHelp', onClick: (window: UIResearchChessboardWindow) => window.onBtnHelpClicked })
  protected _btnHelp!: UIButton;
  @uiChild({ name: 'btnOneKeyClear', onClick: (window: UIResearchChessboardWindow) => window.onBtnOneKeyClearClicked })
  private _btnOneKeyClear!: UIButton;

  protected override _assetConfig = { pkgName: 'UIResearch', resName: 'Chessboard' };
  /** By cell; cleared ones hold none. */
  private _pieceItemList: (UIChessPieceItem | undefined)[] = [];
  private _elemMineItemList: UIElemMineItem[] = [];

  constructor() {
    super();
    // Registered before this class creates any piece, so that createObject returns the item
    // classes whose methods are called below.
    setClass('ui://UIResearch/ItemElem', UIElemMineItem);
    setClass('ui://UIResearch/ItemChessPiece', UIChessPieceItem);
  }

  override onShow() {
    // The panel has four jars, found by name from ItemElem0 to ItemElem3; showJars ignores entries
    // beyond them.
    this._elemMineItemList = [0, 1, 2, 3].map((index) => this.view.child<UIElemMineItem>(`ItemElem${index}`)!);
    this._btnOneKeyClear.visible = !PaymentUtility.isPaymentClosed();
  }

  @bindable(UIResearchChessboardController, 'chessPieceList')
  protected buildBoard({ chessPieceList }: UIResearchChessboardController) {
    for (const piece of this.pieces()) piece.destroy();
    this._pieceItemList = [];
    for (const cell of chessPieceList) {
      // Stored under the cell's index and not pushed, so the list may have holes where cells are
      // EMPTY.
      if (cell.status !== ChessPieceType.EMPTY) this._pieceItemList[cell.index] = this.createPieceItem(cell);
    }
  }

  @bindable(UIResearchChessboardController, 'elemMineList')
  protected showJars({ elemMineList }: UIResearchChessboardController) {
    for (const [index, info] of elemMineList.entries()) this._elemMineItemList[index]?.show(info);
  }

  @bindable(UIResearchChessboardController, 'stamina')
  protected showStamina({ stamina }: UIResearchChessboardController) {
    this._stamina.max = GameConfigUtil.maxStamina;
    // The bar does not go below 0, even if the stamina does.
    this._stamina.moveTo(Math.max(0, stamina), 0.5);
  }

  @bindable(UIResearchChessboardController, 'staminaRecoverElapsed')
  protected showRecovery({ staminaRecoverElapsed: seconds }: UIResearchChessboardController) {
    this._lbPowerTimer.text = seconds > 0 ? Zorv.Utility.secondFormat(seconds) : '';
  }

  private createPieceItem(cell: BoardCell) {
    const piece = createObject<UIChessPieceItem>(itemAddress('UIResearch', 'ItemChessPiece'))!;
    const slot = this._list.cellAt(cell.index)!;
    // The piece is a child of the window's view and not of the list, so the slot's place is
    // converted from global to view coordinates.
    Object.assign(piece, this.view.toLocal(slot.toGlobal()), { pinX: 'center', pinY: 'center' });
    this.view.add(piece);
    piece.show(cell);
    piece.on('tap', () => this.onChessPieceItemClicked(piece));
    return piece;
  }

  private onChessPieceItemClicked(piece: UIChessPieceItem) {
    const cell = piece.chessPieceInfo;
    if (!this._canClick || !isInPlay(cell)) return;
    playClick();
    // The lid is not lifted here: the controller runs the callback after it has taken one stamina,
    // or drops it and offers the shop.
    if (isCovered(cell)) this.notify('open', () => this.open(cell));
    else this.use(piece);
  }

  private open(cell: BoardCell) {
    openCell(this.cells(), cell, this.setStatus);
  }

  /**
   * An arrow function, since openCell receives it without its window. An EMPTY cell loses its
   * entry, so cells() no longer lists it, and a second call for the same index would find no
   * piece.
   */
  private readonly setStatus: SetStatus = ({ index }, status) => {
    this._pieceItemList[index]!.setStatus(status);
    if (status === ChessPieceType.EMPTY) delete this._pieceItemList[index];
  };

  // What finds do

  private use(piece: UIChessPieceItem) {
    if (isIngredient(piece.chessPieceInfo)) {
      // The cell is cleared before the request, so that its new status is among the reported
      // changes; the flight itself waits for the answer.
      const fly = this.takeOff(piece);
      this.clearOperate('elemMine', piece.chessPieceInfo.index, fly);
      return;
    }
    const uses: Partial<Record<number, (piece: UIChessPieceItem) => void>> = {
      [ChessPieceId.STAMINA]: this.refund,
      [ChessPieceId.H_BOOM]: this.fireRocket,
      [ChessPieceId.V_BOOM]: this.fireRocket,
      [ChessPieceId.BOOM]: this.burst,
      [ChessPieceId.RESET]: this.askForNewBoard,
    };
    // The methods come out of the table unbound, hence the call with this. An id that is not in
    // the table is handled as a scout.
    (uses[piece.chessPieceInfo.id] ?? this.scout).call(this, piece);
  }

  /**
   * The tip shows the amount from the config; the stamina itself changes with the server's reply.
   */
  private refund(piece: UIChessPieceItem) {
    this._canClick = false;
    void Zorv.audioManager.playOneShot('mine@fly2');
    const tip = this.createEffect('ItemGetNumsTips', piece);
    tip.controller('StateCtrl')!.page = 1;
    tip.child<UIText>('lbNums')!.text = `+${piece.config?.Rewards[1] ?? 0}`;
    // A tip created at x 100, y 400 starts at x 52, fades in over 0.5 seconds and is destroyed at
    // y 220 after 0.8.
    Object.assign(tip, { x: tip.x + TIP.start, alpha: 0 });
    tween(tip).to(0.5, { alpha: 1 });
    tween(tip)
      .to(0.8, { y: tip.y - TIP.rise })
      .call(() => tip.destroy());
    this.setStatus(piece.chessPieceInfo, ChessPieceType.EMPTY);
    this.clearOperate('stamina', piece.chessPieceInfo.index);
  }

  private askForNewBoard(piece: UIChessPieceItem) {
    PromptUtil.showPrompt(I18n.t('KEY_TIPS_DESC_8'), () => {
      // Asked again, because the window may have closed or the board been locked while the prompt
      // was open.
      if (!this.isValid || !this._canClick) return;
      this._canClick = false;
      void Zorv.audioManager.playOneShot('Mine@Hourglass');
      // The request for the new board starts when the hourglass animation ends.
      this.playEffect('ItemResetEffect', 'cz', piece, () => this.clearOperate('reset'));
      this.clearAtOnce(piece);
    });
  }

  private async fireRocket(piece: UIChessPieceItem) {
    this._canClick = false;
    const start = piece.chessPieceInfo;
    this.clearAtOnce(piece);
    void Zorv.audioManager.playOneShot('Mine@Rocket');
    // Waits for the effect to be loaded and started, not for its end. If it can't be loaded, the
    // cells are still cleared.
    await this.launch(start.id === ChessPieceId.H_BOOM ? 'HRocketEffect' : 'VRocketEffect', piece);
    if (!this.isValid) return;

    const reached = reachOf(this.cells(), start);
    // Taken before any lid opens: an ingredient that the rocket merely uncovers stays on the board
    // and must not be reported as collected.
    const found = findsAmong(reached);
    for (const cell of reached) this.waitAsync(ROCKET_SECONDS * distance(start, cell), () => this.reach(cell));
    // Distances of 1, 2 and 4 are reached after 0.1, 0.2 and 0.4 seconds, and the report is due at
    // 0.4. With nothing in reach it is due after 0.
    const way = Math.max(0, ...reached.map((cell) => distance(start, cell)));
    this.waitAsync(ROCKET_SECONDS * way, () => this.clearOperate('in_same_dir', found));
  }

  private async launch(name: string, { x, y, width, height }: UIChessPieceItem) {
    const rocket = await Zorv.resourceManager.instantiateSync(`common_bundle://Effects/${name}`);
    const skeleton = rocket?.search(Skeleton);
    if (!rocket || !skeleton || !this.isValid) return;
    // Nodes count y upwards and the panel downwards: a piece of 80 by 80 at x 100, y 200 puts the
    // rocket at 140, -240.
    rocket.position = { x: x + width / 2, y: -(y + height / 2) };
    this.view.node.add(rocket);
    skeleton.onComplete = () => rocket.destroy();
    skeleton.play('show', false);
  }

  private burst(piece: UIChessPieceItem) {
    this._canClick = false;
    void Zorv.audioManager.playOneShot('Mine@Booms');
    this.playEffect('ItemBoomEffect', 'baozha', piece);
    this.clearAtOnce(piece);
    this.waitAsync(FUSE_SECONDS, () => {
      const reached = reachOf(this.cells(), piece.chessPieceInfo);
      // Collected before the loop, which changes the very statuses that are tested here.
      const found = findsAmong(reached);
      for (const cell of reached) this.reach(cell);
      this.clearOperate('boom', found);
    });
  }

  private scout(piece: UIChessPieceItem) {
    this._canClick = false;
    void Zorv.audioManager.playOneShot('Mine@Staff');
    this.playEffect('ItemScoutEffect', 'animation', piece);
    this.clearAtOnce(piece);
    this.waitAsync(FUSE_SECONDS, () => {
      // Just the lids that are still closed turn to OPACITY; what lies open keeps its status. The
      // report names the scout's own cell, and the lids travel as changed cells.
      const seen = reachOf(this.cells(), piece.chessPieceInfo).filter(isCovered);
      for (const cell of seen) this.setStatus(cell, ChessPieceType.OPACITY);
      this.clearOperate('scout', piece.chessPieceInfo.index);
    });
  }

  /** What a rocket or bomb does to a cell: lids open, ingredients that lie open are collected. */
  private reach(cell: BoardCell) {
    if (isCovered(cell)) this.open(cell);
    else if (isIngredient(cell)) this.takeOff(this._pieceItemList[cell.index]!)();
  }

  /** Clears the cell of an ingredient; the result lets it fly to its jar. */
  private takeOff(piece: UIChessPieceItem) {
    // The copy is made while the piece still shows its find; it outlives the piece and is
    // destroyed by the jar's flight, or at once if no jar takes this id.
    const find = piece.cloneElem(this.view);
    this.setStatus(piece.chessPieceInfo, ChessPieceType.EMPTY);
    return () => {
      const jar = this.getElemById(piece.chessPieceInfo.id);
      if (jar) jar.fly(find);
      else find.destroy();
    };
  }

  /**
   * Does the same as setStatus with EMPTY, but through the piece's immediate variant.
   */
  private clearAtOnce(piece: UIChessPieceItem) {
    piece.setImmediateStutus(ChessPieceType.EMPTY);
    delete this._pieceItemList[piece.chessPieceInfo.index];
  }

  private clearOperate(operation: ClearOperation, cells?: number | number[], onDone?: () => void) {
    this.notify('clear_operate', operation, cells, onDone);
  }

  private getElemById(id: number) {
    return this._elemMineItemList.find(({ elemInfo }) => elemInfo?.id === id);
  }

  private pieces() {
    // Skips both the holes left by buildBoard and the entries deleted since.
    return this._pieceItemList.filter((piece) => piece !== undefined);
  }

  private cells() {
    return this.pieces().map(({ chessPieceInfo }) => chessPieceInfo);
  }

  private createEffect(name: string, { x, y }: UIChessPieceItem): UIPanel {
    const effect = createObject(itemAddress('UIResearch', name))!;
    Object.assign(effect, { x, y });
    this.view.add(effect);
    return effect;
  }

  private playEffect(name: string, animation: string, piece: UIChessPieceItem, onDone?: () => void) {
    const effect = this.createEffect(name, piece);
    effect.child<UISkeleton>('effect')!.setAnimation(animation, false, () => {
      onDone?.();
      effect.destroy();
    });
  }

  // Beside the board

  protected onBtnOneKeyClearClicked() {
    playClick();
    // The controller asks the first callback for the price and runs the second after payment. Both
    // are arrow functions because they are called without the window.
    if (this._canClick) this.notify('one_key_clear', this.getClearPropNums, this.clearAllProps);
  }

  private readonly getClearPropNums = () => this.cells().filter(isCovered).length;

  private readonly clearAllProps = () => {
    // Each cell is tested when its turn comes, since openCell is handed the whole board and can
    // change further cells.
    for (const cell of this.cells()) if (isCovered(cell)) this.open(cell);
  };

  protected onBtnHelpClicked() {
    playClick();
    this.openUI(UIName.RESEARCH_GUIDE, false, 0);
  }

  /** Nothing that is under way may be lost. */
  override close() {
    if (this._canClick) super.close();
  }
}

/**
 * Indices of ingredients without a lid: open ones at 4 and 9 and a covered one at 5 give 4 and 9.
 */
const findsAmong = (cells: readonly BoardCell[]) =>
  cells.filter((cell) => isIngredient(cell) && !isCovered(cell)).map(({ index }) => index);
