// The research board without pictures: what do sixty points of stamina bring to a careless, an average and a good player?
import type { BoardCell } from '@/game/common/records';
import {
  ChessPieceId as Id,
  isCovered,
  isIngredient,
  openCell,
  reachOf,
  type SetStatus,
  ChessPieceType as Status,
} from '@/ui/research/board/board';
import { type Chance, mean, seeded } from './chance';

interface Player {
  /** How often somebody opens what is marked, rather than anything. */
  reads: number;
  /** Keeps rockets and bombs until they pay, and leaves a board that has little left. */
  waits: boolean;
}

export const players: Readonly<Record<'careless' | 'average' | 'good', Player>> = {
  careless: { reads: 0, waits: false },
  average: { reads: 0.66, waits: false },
  good: { reads: 1, waits: true },
};

/** Gives a new board, as the server does. */
type Deal = (chance: Chance) => readonly Pick<BoardCell, 'id'>[];

const BLASTS = [Id.H_BOOM, Id.V_BOOM, Id.BOOM];
const isBlast = ({ id }: BoardCell) => BLASTS.includes(id);
/**
 * Writes straight into the cell. `openCell` takes it as a callback, so the board's own rules can
 * run here without any pictures.
 */
const setStatus: SetStatus = (cell, status) => {
  cell.status = status;
};

/** Returns what was collected, and the board as it was left. */
export function play(deal: Deal, player: Player, seed: number, stamina = 60, refund = 5) {
  const chance = seeded(seed);
  const found = { elements: 0, boards: 1, taps: 0, blanks: 0 };
  // Takes only the ids from the deal and makes new cells, numbered by position, so play does not
  // write to what was dealt.
  const newBoard = () => deal(chance).map(({ id }, index) => ({ id, index, status: Status.NONE as number }));
  let board = newBoard();

  const collect = (cell: BoardCell) => {
    setStatus(cell, Status.EMPTY);
    found.elements++;
  };
  const use = (cell: BoardCell) => {
    found.taps++;
    if (isIngredient(cell)) {
      collect(cell);
      return;
    }
    setStatus(cell, Status.EMPTY);
    if (cell.id === Id.STAMINA) stamina += refund;
    for (const other of cell.id === Id.EYE ? reachOf(board, cell).filter(isCovered) : []) {
      setStatus(other, Status.OPACITY);
    }
    // Each cell in reach gets one treatment: a covered one is opened, and an ingredient opened
    // this way is not collected in the same pass.
    for (const other of isBlast(cell) ? reachOf(board, cell) : []) {
      if (isCovered(other)) openCell(board, other, setStatus);
      else if (isIngredient(other)) collect(other);
    }
  };

  // Uses and resets go back to the top without paying, so the lists below are made anew after each
  // change. Stamina falls only when a cell is opened.
  while (stamina > 0) {
    const covered = board.filter(isCovered);
    const ready = board.filter(({ id, status }) => status === Status.PROP && id !== Id.RESET);
    // A player who waits keeps a blast with two covered cells in reach and fires it at three;
    // anything that is no blast pays at once.
    const pays = (cell: BoardCell) =>
      !player.waits || !isBlast(cell) || reachOf(board, cell).filter(isCovered).length >= 3;
    const isGift = (cell: BoardCell) => isIngredient(cell) || cell.id === Id.STAMINA;
    // Gifts and eyes go before blasts, so a blast is judged after what they change on the board.
    const next = ready.find((cell) => isGift(cell) || cell.id === Id.EYE) ?? ready.find(pays);
    if (next) {
      use(next);
      continue;
    }
    // A cell shown by an eye counts only if it holds a gift; a highlighted one counts whatever it
    // holds.
    const marked = covered.filter(
      (cell) => cell.status === Status.HIGHLIGHT || (cell.status === Status.OPACITY && isGift(cell)),
    );
    const reset = board.find(({ id, status }) => id === Id.RESET && status === Status.PROP);
    // The reset piece must be open already. With 10 covered cells and no marks, the good player
    // leaves while the others play on.
    if (reset && (covered.length === 0 || (!marked.length && covered.length < (player.waits ? 14 : 6)))) {
      // Only blasts kept back for a better moment can be left at this point, and a new board would
      // lose them.
      if (ready[0]) {
        use(ready[0]);
        continue;
      }
      board = newBoard();
      found.boards++;
      continue;
    }
    // Stops a board that can neither be opened further nor reset, which would otherwise leave
    // nothing to pick below.
    if (!covered.length) throw new Error('a board without a way on');
    const hidden = covered.filter(({ status }) => status === Status.NONE);
    // The average player takes a marked cell 66 times in 100, and otherwise one without any mark
    // as long as there is one.
    const cell =
      marked.length && chance.random() < player.reads
        ? chance.pick(marked)
        : chance.pick(player.reads && hidden.length ? hidden : covered);
    stamina--;
    found.taps++;
    if (cell.id === Id.EMPTY) found.blanks++;
    openCell(board, cell, setStatus);
  }
  return { ...found, board };
}

export function report(deal: Deal, full = 10, runs = 2000) {
  for (const [name, player] of Object.entries(players)) {
    const results = Array.from({ length: runs }, (_, seed) => play(deal, player, seed + 1));
    const of = (key: 'elements' | 'boards' | 'taps' | 'blanks') => mean(results.map((result) => result[key]));
    // `full` is the number of finds in one ingredient, so 25 finds at 10 make 2.5. Time counts 1.1
    // seconds a tap: 120 taps are 2.2 minutes.
    console.log(
      `${name.padEnd(9)} full stamina: ${of('elements').toFixed(1)} finds = ${(of('elements') / full).toFixed(1)} ingredients, ${of('boards').toFixed(1)} boards, ` +
        `${of('taps').toFixed(0)} taps (${((of('taps') * 1.1) / 60).toFixed(1)} min), ${of('blanks').toFixed(1)} openings found nothing`,
    );
  }
}
