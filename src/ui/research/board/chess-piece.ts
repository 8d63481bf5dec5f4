import type { BoardCell } from '@/game/common/records';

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

type Place = Pick<BoardCell, 'index'>;

const COLUMNS = 6;

export const rowOf = ({ index }: Place) => Math.floor(index / COLUMNS);
export const columnOf = ({ index }: Place) => index % COLUMNS;

/** In cells, along the longer side. */
export const distance = (a: Place, b: Place) =>
  Math.max(Math.abs(rowOf(a) - rowOf(b)), Math.abs(columnOf(a) - columnOf(b)));

export const isBeside = (a: Place, b: Place) =>
  distance(a, b) === 1 && (rowOf(a) === rowOf(b) || columnOf(a) === columnOf(b));
