import { demand } from '../refusal';
import { act, type Routes, unused } from '../routes';
import { fields, flag, integer, listOf, whole } from '../shapes';
import type { Turn } from '../turn';
import { settleStamina } from './stamina';

const COLUMNS = 6;
const ROWS = 6;

/** What lies under a cell; 3 to 6 are ingredients, 8 to 11 clear or show other cells on the client. */
const Kind = { EMPTY: 1, HINT: 2, FIRST_INGREDIENT: 3, LAST_INGREDIENT: 6, STAMINA: 7, RESET: 12 } as const;
const INGREDIENTS = [3, 4, 5, 6];
const PROPS = [...INGREDIENTS, ...INGREDIENTS, ...INGREDIENTS, 7, 8, 9, 10, 11, Kind.RESET];

const Status = { COVERED: 0, CLEARED: 8 } as const;

const cells = listOf(fields({ id: whole, index: whole, status: whole }), COLUMNS * ROWS);

/** The research board: cells are opened on the client, prizes are decided here. */
export const researchRoutes: Routes = {
  '/chessboard/new': act({ refresh: flag, isUseClientStamina: flag, stamina: integer }, (turn, body) => {
    const { research } = turn.player;
    if (body.isUseClientStamina) settleStamina(research, body.stamina);
    if (body.refresh || research.board.length === 0) research.board = deal(turn);
    return { chessboard: research.board.map((cell, index) => ({ ...cell, index })), ...state(turn) };
  }),

  '/chessboard/submitChess': act({ chessboard: cells, stamina: integer, openCnt: whole }, (turn, body) => {
    store(turn, body.chessboard);
    settleStamina(turn.player.research, body.stamina, body.openCnt);
    const openings = Math.min(body.openCnt, COLUMNS * ROWS);
    turn.note('research', openings);
    return {};
  }),

  '/chessboard/useChessPiece': act(
    { useChessPieceIdList: listOf(whole), stamina: integer, chessboard: cells },
    (turn, body) => {
      store(turn, body.chessboard);
      settleStamina(turn.player.research, body.stamina);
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
    elemMineList: ingredients.map(({ ID }) => ({ id: ID, progress: collected[ID] ?? 0 })),
    stamina,
    staminaRecoverTimer: since,
  };
}

function store({ player }: Turn, changed: { id: number; index: number; status: number }[]) {
  for (const { id, index, status } of changed) {
    const cell = player.research.board[index];
    demand(cell && status <= Status.CLEARED);
    cell.status = status;
    if (id === Kind.RESET) cell.id = id;
  }
}

/** A prop can be used once: afterwards its cell holds nothing. */
function use(turn: Turn, index: number) {
  const { research } = turn.player;
  const cell = research.board[index];
  demand(cell);
  const row = turn.row('CookbookResearch', cell.id);
  if (cell.id === Kind.STAMINA) research.stamina += row.Rewards[1] ?? 0;
  if (isIngredient(cell.id)) {
    const progress = (research.collected[cell.id] ?? 0) + 1;
    const isFull = progress >= row.MaxNums;
    research.collected[cell.id] = isFull ? 0 : progress;
    if (isFull) turn.give(row.Rewards[0]!, row.Rewards[1]!);
  }
  Object.assign(cell, { id: Kind.EMPTY, status: Status.CLEARED });
}

/** Hints lie beside props. Where all sides are props, a hint could not say so, and a find takes its place. */
function deal(turn: Turn) {
  const places = Array.from({ length: COLUMNS * ROWS }, (_, index) => index);
  const props = new Map(PROPS.map((kind) => [places.splice(turn.between(0, places.length - 1), 1)[0]!, kind]));
  return Array.from({ length: COLUMNS * ROWS }, (_, index) => {
    const beside = neighbours(index).filter((place) => props.has(place)).length;
    const other = beside === 4 ? turn.pick(INGREDIENTS)! : beside > 0 ? Kind.HINT : Kind.EMPTY;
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
