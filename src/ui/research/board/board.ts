import type { BoardCell } from '@/game/common/records';

/* The rules of the research board. The window plays by them, and so do the bots that tune its tables. */

/** What lies under a lid. */
export enum ChessPieceId {
  EMPTY = 1,
  HINT = 2,
  MINE_1 = 3,
  MINE_2 = 4,
  MINE_3 = 5,
  MINE_4 = 6,
  STAMINA = 7,
  H_BOOM = 8,
  V_BOOM = 9,
  BOOM = 10,
  EYE = 11,
  RESET = 12,
}

/** How far a cell has come; also its page. */
export enum ChessPieceType {
  NONE = 0,
  /** A hint beside it means it. */
  HIGHLIGHT = 1,
  /** An eye has seen it. */
  OPACITY = 2,
  PROP = 3,
  /** A hint of `n` is `HTNT_0 + n`. */
  HTNT_0 = 4,
  HTNT_1 = 5,
  HTNT_2 = 6,
  HTNT_3 = 7,
  EMPTY = 8,
}

const COLUMNS = 6;
const BOMB_RADIUS = 1;
const EYE_RADIUS = 2;

const rowOf = ({ index }: BoardCell) => Math.floor(index / COLUMNS);
const columnOf = ({ index }: BoardCell) => index % COLUMNS;

/** In cells, along the longer side. */
export const distance = (a: BoardCell, b: BoardCell) =>
  Math.max(Math.abs(rowOf(a) - rowOf(b)), Math.abs(columnOf(a) - columnOf(b)));

const isBeside = (a: BoardCell, b: BoardCell) =>
  distance(a, b) === 1 && (rowOf(a) === rowOf(b) || columnOf(a) === columnOf(b));

/** Ingredients and helpers such as rockets. */
export const isFind = ({ id }: BoardCell) => id >= ChessPieceId.MINE_1;
export const isIngredient = (cell: BoardCell) => isFind(cell) && cell.id <= ChessPieceId.MINE_4;
export const isCovered = ({ status }: BoardCell) => status <= ChessPieceType.OPACITY;
/** It can be opened or used. */
export const isInPlay = ({ status }: BoardCell) => status <= ChessPieceType.PROP;

const isOpenHint = ({ id, status }: BoardCell) =>
  id === ChessPieceId.HINT && status >= ChessPieceType.HTNT_0 && status < ChessPieceType.EMPTY;

/** Writes how far a cell has come. */
export type SetStatus = (cell: BoardCell, status: ChessPieceType) => void;

/** Takes the lid off a cell. Hints count the finds beside them that are still covered. */
export function openCell(board: readonly BoardCell[], cell: BoardCell, setStatus: SetStatus) {
  if (cell.id === ChessPieceId.HINT) {
    countFinds(board, cell, setStatus);
    return;
  }
  setStatus(cell, isFind(cell) ? ChessPieceType.PROP : ChessPieceType.EMPTY);
  for (const hint of board) if (isOpenHint(hint) && isBeside(hint, cell)) countFinds(board, hint, setStatus);
}

/** A hint that has nothing to tell any more goes. */
function countFinds(board: readonly BoardCell[], hint: BoardCell, setStatus: SetStatus) {
  const finds = board.filter(
    (cell) => isFind(cell) && isCovered(cell) && cell.status !== ChessPieceType.OPACITY && isBeside(cell, hint),
  );
  for (const find of finds) setStatus(find, ChessPieceType.HIGHLIGHT);
  const told = Math.min(ChessPieceType.HTNT_0 + finds.length, ChessPieceType.HTNT_3);
  setStatus(hint, finds.length ? told : ChessPieceType.EMPTY);
}

/** The cells that a rocket, a bomb or an eye acts upon. */
export function reachOf(board: readonly BoardCell[], source: BoardCell) {
  return board.filter((cell) => cell !== source && isInPlay(cell) && reaches(source, cell));
}

function reaches(source: BoardCell, cell: BoardCell) {
  if (source.id === ChessPieceId.H_BOOM) return rowOf(cell) === rowOf(source);
  if (source.id === ChessPieceId.V_BOOM) return columnOf(cell) === columnOf(source);
  return distance(cell, source) <= (source.id === ChessPieceId.BOOM ? BOMB_RADIUS : EYE_RADIUS);
}
