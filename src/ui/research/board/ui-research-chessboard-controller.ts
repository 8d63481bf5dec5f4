/*
 * Holds the cells, jars and stamina of the research board and settles them with the server.
 * Opening lids is paid for here at once and reported later by submit, while used finds go out
 * through useChessPieces, which locks the board until the reply. Both send the cells whose status
 * differs from a snapshot, and a failed request empties that snapshot, so that the next one
 * carries the whole board. Finds that were not confirmed stay in a list and go out again with the
 * next request.
 */
import { GameConfigUtil } from '@/game/common/game-config';
import { I18n } from '@/game/common/i18n';
import type { BoardCell, Progress } from '@/game/common/records';
import { ItemId, QuickShopType, RedDotNames, ShopVipIds } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { ShopModel } from '@/models/shop/shop-model';
import { offerQuickShop } from '@/services/offer-quick-shop';
import { PromptUtil } from '@/services/prompt-util';
import { UIKitchenGameController } from '@/ui/widgets/ui-kitchen-game-controller';
import { ChessPieceId, ChessPieceType } from './board';

export type ClearOperation = 'elemMine' | 'stamina' | 'in_same_dir' | 'boom' | 'scout' | 'reset';

/**
 * The research board. Cells are opened here and reported later; what a find is worth, the server decides. The window shares the
 * cells' records and writes their states.
 */
export class UIResearchChessboardController extends UIKitchenGameController {
  chessPieceList: BoardCell[] = [];
  elemMineList: Progress[] = [];
  /** False while the server decides something. */
  canClick = true;

  protected override readonly staminaItem = ItemId.STAMINA;
  protected override readonly staminaDot = RedDotNames.STUDY_CHESSBOARD;
  /** The board as the server has been told; empty when it may not have heard. */
  private _prevChessPieceList: BoardCell[] = [];
  /** Stamina spent that the server has not heard of. */
  private _numberOfOpenings = 0;
  /** Cells whose find the server has not confirmed. */
  private unconfirmed: number[] = [];

  /**
   * The handlers are passed as plain methods although they use this, so whoever calls them must
   * supply the controller as receiver.
   */
  override listNotificationInterests() {
    return [
      { eventType: 'open', handler: this.onBtnOpenClicked },
      { eventType: 'clear_operate', handler: this.onBtnClearOperateClicked },
      { eventType: 'one_key_clear', handler: this.onOneKeyClearCliked },
      { eventType: 'stamina', handler: this.onBtnStaminaClicked },
    ];
  }

  override onShow() {
    super.onShow();
    this.maxStamina = GameConfigUtil.maxStamina;
    this.staminaInterval = GameConfigUtil.staminaRecoverInterval;
    this.elemMineList = [];
    this.takeBoard([]);
    this._numberOfOpenings = 0;
    return this.fetchBoard(false);
  }

  override onClose() {
    super.onClose();
    this.takeBoard([]);
    this.elemMineList = [];
  }

  /**
   * A null reply counts as a failure and unlocks the board again; undefined ends the method with
   * canClick still false.
   */
  private async fetchBoard(isNew: boolean) {
    this.canClick = false;
    const reply = await this.ask(() => NetRequest.getInstance().reqGetChessboard(isNew, isNew, this.stamina));
    if (reply === undefined) return;
    if (reply) {
      // Must come before takeBoard: the snapshot then already holds the added hourglass, and
      // takeChanges does not report it as a move of the player.
      ensureResetPiece(reply.chessboard);
      this.takeBoard(reply.chessboard);
      this.takeState(reply);
      if (!isNew) this.startClocks();
      this.tellFullStamina();
    } else if (isNew) {
      // The hourglass was used for nothing: it comes back.
      this.chessPieceList = this.chessPieceList.map((cell) =>
        cell.id === ChessPieceId.RESET ? { ...cell, status: ChessPieceType.PROP } : cell,
      );
    }
    this.canClick = true;
  }

  private takeBoard(board: BoardCell[]) {
    this.chessPieceList = board;
    this._prevChessPieceList = copyOf(board);
    this.unconfirmed = [];
  }

  private takeState(reply: { elemMineList: Progress[]; stamina: number; staminaRecoverTimer: number }) {
    this.elemMineList = reply.elemMineList;
    this.stamina = reply.stamina;
    this.staminaSince = reply.staminaRecoverTimer;
  }

  private onBtnOpenClicked(reveal: () => void) {
    if (this.stamina <= 0) {
      // The next lid that he taps may lie anywhere.
      offerQuickShop(QuickShopType.STAMINA, Number.POSITIVE_INFINITY);
      return;
    }
    this.pay(1);
    reveal();
  }

  private onOneKeyClearCliked(countCovered: () => number, clearAll: () => void) {
    const card = Zorv.modelManager.getModel(ShopModel)?.getVipCard(ShopVipIds.VIP_CHESSBOARD_CARD);
    if (card && !card.isPurchase) {
      void PromptUtil.showPaiLianVip(card.id);
      return;
    }
    // One stamina for each lid, up to a ceiling: were that 10, 25 lids would cost 10 and 4 lids 4.
    const price = Math.min(countCovered(), GameConfigUtil.oneKeyMineStamina);
    if (price === 0) messages.toast(I18n.t('KEY_BOARD_CLEARED'));
    else if (this.stamina < price) messages.toast(I18n.t('KEY_ERRORCODE_24'));
    else {
      this.pay(price);
      clearAll();
    }
  }

  private pay(openings: number) {
    this.stamina -= openings;
    this._numberOfOpenings += openings;
  }

  private onBtnStaminaClicked() {
    offerQuickShop(QuickShopType.STAMINA);
  }

  /** Nothing else can be done until the server has answered: the player hears why. */
  private onBtnClearOperateClicked(operation: ClearOperation, cells: number | number[] = [], onDone?: () => void) {
    return this.tellIfLong(() => this.clear(operation, cells, onDone));
  }

  private async clear(operation: ClearOperation, cells: number | number[], onDone?: () => void) {
    if (operation === 'reset') {
      // A new board empties the list of unconfirmed finds, so they are sent while the old board
      // still stands.
      if (this.unconfirmed.length) await this.useChessPieces([]);
      await this.fetchBoard(true);
    } else await this.useChessPieces([cells].flat());
    // Runs after a failed request too, so a find that was taken off still reaches its jar.
    onDone?.();
  }

  /** Finds whose request failed are asked for again with the next ones. */
  private async useChessPieces(cells: readonly number[]) {
    this.canClick = false;
    this.unconfirmed.push(...cells);
    // The list is copied, so finds that are added later do not slip into this request.
    const [used, changes] = [[...this.unconfirmed], this.takeChanges()];
    const reply = await this.ask(() =>
      NetRequest.getInstance().reqChessboardUseChessPiece(used, this.stamina, changes),
    );
    if (reply === undefined) return;
    if (reply) {
      this.takeState(reply);
      this.unconfirmed = [];
    } else this._prevChessPieceList = [];
    this.canClick = true;
  }

  /**
   * With must set, neither a locked board nor an empty list of changes holds the report back.
   * Unconfirmed finds go first, and their request carries the changed cells as well.
   */
  protected override async submit(must: boolean) {
    if (!must && !this.canClick) return;
    if (this.unconfirmed.length) {
      await this.useChessPieces([]);
      return;
    }
    // Everything is read before the wait; takeChanges also moves the snapshot on, so openings made
    // meanwhile belong to the next report.
    const [changes, openings, { stamina }] = [this.takeChanges(), this._numberOfOpenings, this];
    if (!must && !changes.length) return;
    this._numberOfOpenings = 0;
    const reply = await this.ask(() => NetRequest.getInstance().reqChessboardSubmitChess(changes, stamina, openings));
    if (reply !== null) return;
    this._prevChessPieceList = [];
    // Added rather than assigned, because more lids may have been paid for during the request.
    this._numberOfOpenings += openings;
  }

  private takeChanges() {
    const former = this._prevChessPieceList;
    this._prevChessPieceList = copyOf(this.chessPieceList);
    // Compares by position. Former NONE, PROP against PROP, PROP yields the first cell; an empty
    // former list yields both.
    return this._prevChessPieceList.filter(({ status }, at) => status !== former[at]?.status);
  }
}

/**
 * The cells are copied too: the window writes into the shared records, and a snapshot holding the
 * same objects would show no difference.
 */
const copyOf = (board: readonly BoardCell[]) => board.map((cell) => ({ ...cell }));

/** A board that can be used up needs a way to the next one. */
function ensureResetPiece(board: readonly BoardCell[]) {
  // An existing reset cell is revived if it is EMPTY; without one, the first EMPTY cell takes the
  // part. A board with no EMPTY cell stays as it is.
  const reset = board.find(({ id }) => id === ChessPieceId.RESET);
  const cleared = (reset ? [reset] : board).find(({ status }) => status === ChessPieceType.EMPTY);
  if (cleared) Object.assign(cleared, { id: ChessPieceId.RESET, status: ChessPieceType.NONE });
}
