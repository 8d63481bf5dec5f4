import { ShopVipIds } from '@/game/common/vocabulary';
import { Code, demand } from '../refusal';
import { act, type Routes, unused } from '../routes';
import { fields, flag, integer, listOf, whole } from '../shapes';
import type { Turn } from '../turn';
import { isCardRunning } from './cards';
import { config } from './tuning';

interface Cell {
  id: number;
  index: number;
  status: number;
}

const COLUMNS = 6;
const ROWS = 6;

/** What lies under a cell; 3 to 6 are ingredients, 8 to 11 open or show other cells. */
const Kind = {
  EMPTY: 1,
  HINT: 2,
  FIRST_INGREDIENT: 3,
  LAST_INGREDIENT: 6,
  STAMINA: 7,
  ROW_ROCKET: 8,
  COLUMN_ROCKET: 9,
  BOMB: 10,
  RESET: 12,
} as const;
const INGREDIENTS = [3, 4, 5, 6];
const PROPS = [...INGREDIENTS, ...INGREDIENTS, ...INGREDIENTS, 7, 8, 9, 10, 11, Kind.RESET];

const Status = { COVERED: 0, SEEN: 2, OPEN: 3, CLEARED: 8 } as const;

/** So far the client's stamina may be ahead: its clock ticks between two of our seconds. */
const AHEAD = 1;

const cells = listOf(fields({ id: whole, index: whole, status: whole }), COLUMNS * ROWS);

/**
 * The research board. Cells are opened on the client, which reports them later; what they cost and what lies there is decided
 * here, whatever numbers come along.
 */
export const researchRoutes: Routes = {
  '/chessboard/new': act({ refresh: flag, isUseClientStamina: flag, stamina: integer }, (turn, body) => {
    const { research } = turn.player;
    if (body.refresh) leaveBoard(turn, body.isUseClientStamina ? body.stamina : research.stamina);
    if (body.refresh || research.board.length === 0) research.board = deal(turn);
    return { chessboard: boardOf(turn), ...state(turn) };
  }),

  '/chessboard/submitChess': act({ chessboard: cells, stamina: integer, openCnt: whole }, (turn, body) => {
    store(turn, body.chessboard);
    return {};
  }),

  '/chessboard/useChessPiece': act(
    { useChessPieceIdList: listOf(whole), stamina: integer, chessboard: cells },
    (turn, body) => {
      store(turn, body.chessboard);
      for (const index of new Set(body.useChessPieceIdList)) use(turn, index);
      return state(turn);
    },
  ),

  '/chessboard/upgrade': unused,
  '/chessboard/adRecoverStamina': unused,
};

function state({ player, tables }: Turn) {
  const { stamina, since, collected } = player.research;
  const ingredients = tables.list('CookbookResearch').filter(({ ID }) => isIngredient(ID));
  return {
    elemMineList: ingredients.map(({ ID, MaxNums }) => ({ id: ID, progress: Math.min(MaxNums, collected[ID] ?? 0) })),
    stamina,
    staminaRecoverTimer: since,
  };
}

const boardOf = ({ player }: Turn): Cell[] => player.research.board.map((cell, index) => ({ ...cell, index }));

function store(turn: Turn, changed: readonly Cell[]) {
  const { board } = turn.player.research;
  const opened = new Set<number>();
  for (const { id, index, status } of changed) {
    const cell = board[index];
    demand(cell && status <= Status.CLEARED);
    if (cell.status <= Status.SEEN && status >= Status.OPEN) opened.add(index);
    cell.status = status;
    if (id === Kind.RESET) cell.id = id;
  }
  pay(turn, priceOf(turn, opened));
}

/** Each opened cell costs a point, unless a rocket or bomb reached it. Owners of the card open all that is left for a fixed price. */
function priceOf(turn: Turn, opened: ReadonlySet<number>) {
  const board = boardOf(turn);
  const fired = board.filter(({ status }) => status === Status.CLEARED);
  const price = board.filter(
    (cell) => opened.has(cell.index) && !fired.some((blast) => blast !== cell && reaches(blast, cell)),
  ).length;
  const isAllOpen = board.every(({ status }) => status >= Status.OPEN);
  const hasCard = isAllOpen && isCardRunning(turn, ShopVipIds.VIP_CHESSBOARD_CARD);
  return hasCard ? Math.min(price, config(turn, 'OneKeyMineStamina').ParamNum) : price;
}

function reaches(blast: Cell, { index }: Cell) {
  const rows = Math.abs(Math.floor(blast.index / COLUMNS) - Math.floor(index / COLUMNS));
  const columns = Math.abs((blast.index % COLUMNS) - (index % COLUMNS));
  if (blast.id === Kind.ROW_ROCKET) return rows === 0;
  if (blast.id === Kind.COLUMN_ROCKET) return columns === 0;
  return blast.id === Kind.BOMB && Math.max(rows, columns) === 1;
}

function pay(turn: Turn, price: number) {
  const { research } = turn.player;
  demand(price <= research.stamina + AHEAD, Code.STAMINA);
  research.stamina = Math.max(0, research.stamina - price);
  turn.note('research', price);
}

/** What was opened on it last is never reported; the reset piece was, at least. `left` is the client's stamina. */
function leaveBoard(turn: Turn, left: number) {
  const { board, stamina } = turn.player.research;
  const reset = board.findIndex(({ id, status }) => id === Kind.RESET && status <= Status.SEEN);
  const least = priceOf(turn, new Set([reset]));
  pay(turn, Math.max(least, stamina - Math.max(0, left)));
}

/** A prop can be used once: afterwards its cell holds nothing. */
function use(turn: Turn, index: number) {
  const { research } = turn.player;
  const cell = research.board[index];
  demand(cell?.status === Status.CLEARED);
  const row = turn.row('CookbookResearch', cell.id);
  if (cell.id === Kind.STAMINA) research.stamina += row.Rewards[1] ?? 0;
  if (isIngredient(cell.id)) {
    const progress = (research.collected[cell.id] ?? 0) + 1;
    const isFull = progress >= row.MaxNums;
    research.collected[cell.id] = isFull ? progress - row.MaxNums : progress;
    if (isFull) turn.give(row.Rewards[0]!, row.Rewards[1]!);
  }
  Object.assign(cell, { id: Kind.EMPTY, status: Status.CLEARED });
}

/** Hints lie beside props. Where all sides are props, a hint could not say so, and a find takes its place. */
export function deal(chance: Pick<Turn, 'between' | 'pick'>) {
  const places = Array.from({ length: COLUMNS * ROWS }, (_, index) => index);
  const props = new Map(PROPS.map((kind) => [places.splice(chance.between(0, places.length - 1), 1)[0]!, kind]));
  return Array.from({ length: COLUMNS * ROWS }, (_, index) => {
    const beside = neighbours(index).filter((place) => props.has(place)).length;
    const other = beside === 4 ? chance.pick(INGREDIENTS)! : beside > 0 ? Kind.HINT : Kind.EMPTY;
    return { id: props.get(index) ?? other, status: Status.COVERED };
  });
}

function neighbours(index: number) {
  const column = index % COLUMNS;
  return [
    index - COLUMNS,
    index + COLUMNS,
    ...(column > 0 ? [index - 1] : []),
    ...(column < COLUMNS - 1 ? [index + 1] : []),
  ];
}

function isIngredient(kind: number) {
  return kind >= Kind.FIRST_INGREDIENT && kind <= Kind.LAST_INGREDIENT;
}
