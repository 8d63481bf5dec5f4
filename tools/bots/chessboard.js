// The research board without pictures: what do sixty points of stamina bring to a careless, an average and a good player?
import { mean, seeded } from './chance.js';

const COLUMNS = 6;
/**
 * Ids 3 to 6 have no name here: they are the elements that `isElement` looks for. Everything from
 * 3 up counts as a prop, the reset piece included.
 */
const Kind = { EMPTY: 1, HINT: 2, STAMINA: 7, ROW: 8, COLUMN: 9, BOMB: 10, EYE: 11, RESET: 12 };
const Status = { COVERED: 0, HIGHLIGHT: 1, SEEN: 2, PROP: 3, HINT: 4, CLEARED: 8 };
const isElement = ({ id }) => id >= 3 && id <= 6;
const isProp = ({ id }) => id >= 3;
/**
 * Relies on the order of the numbers: 0 to 2 are the states of a cell that has yet to be opened.
 */
const isCovered = ({ status }) => status <= Status.SEEN;

/**
 * `reads` is the chance of opening a marked cell when there is one; `waits` decides both when a
 * blast pays and how early a board is left.
 */
export const players = {
  /** Opens anything and uses everything at once. */
  careless: { reads: 0, waits: false },
  /** Opens what is marked, two times in three. */
  average: { reads: 0.66, waits: false },
  /** Opens what is marked, keeps rockets and bombs until they pay, and leaves a board that has little left. */
  good: { reads: 1, waits: true },
};

/** `deal` gives a new board, as the server does. Returns what was collected, and the board as it was left. */
export function play(deal, player, seed, stamina = 60, refund = 5) {
  const chance = seeded(seed);
  const found = { elements: 0, boards: 1, taps: 0, blanks: 0 };
  // Replaced after a reset. The helpers below read this variable at each call, so they follow to
  // the new board.
  let board = newBoard(deal, chance);

  const near = ({ index }, radius) =>
    board.filter(
      (cell) =>
        Math.abs(rowOf(cell) - rowOf({ index })) <= radius && Math.abs(columnOf(cell) - columnOf({ index })) <= radius,
    );
  // Exactly one of row and column may match. That leaves up to four side neighbours, as a diagonal
  // cell matches neither and the cell itself both.
  const beside = (cell) =>
    near(cell, 1).filter((other) => (rowOf(other) === rowOf(cell)) !== (columnOf(other) === columnOf(cell)));
  const line = (cell, of) => board.filter((other) => of(other) === of(cell) && other !== cell);

  // Runs again when a neighbour is opened, so a hint clears itself once no covered prop counts
  // beside it. Props that an eye has shown are left out and keep their status.
  const count = (hint) => {
    const props = beside(hint).filter((cell) => isProp(cell) && isCovered(cell) && cell.status !== Status.SEEN);
    for (const cell of props) cell.status = Status.HIGHLIGHT;
    hint.status = props.length ? Status.HINT : Status.CLEARED;
  };
  const reveal = (cell) => {
    if (cell.id === Kind.HINT) {
      count(cell);
      return;
    }
    cell.status = isProp(cell) ? Status.PROP : Status.CLEARED;
    for (const other of beside(cell)) if (other.status === Status.HINT) count(other);
  };
  // A covered prop is only opened by a blast, neither collected nor set off; an element that
  // already lies open is collected.
  const reach = (cells) => {
    for (const cell of cells) {
      if (isCovered(cell)) reveal(cell);
      else if (cell.status === Status.PROP && isElement(cell)) collect(cell);
    }
  };
  const collect = (cell) => {
    cell.status = Status.CLEARED;
    found.elements++;
  };
  const targets = (cell) => {
    if (cell.id === Kind.ROW) return line(cell, rowOf);
    if (cell.id === Kind.COLUMN) return line(cell, columnOf);
    return near(cell, cell.id === Kind.EYE ? 2 : 1).filter((other) => other !== cell);
  };
  const use = (cell) => {
    found.taps++;
    if (isElement(cell)) return collect(cell);
    cell.status = Status.CLEARED;
    // Raises the counter that the loop below runs on, so this find prolongs the game.
    if (cell.id === Kind.STAMINA) stamina += refund;
    else if (cell.id === Kind.EYE) for (const one of targets(cell)) if (isCovered(one)) one.status = Status.SEEN;
    if ([Kind.ROW, Kind.COLUMN, Kind.BOMB].includes(cell.id)) reach(targets(cell));
  };

  // Each round does one thing and starts over, because it may change what is covered, ready or
  // marked. Using a piece is free; only opening a cell costs stamina.
  while (stamina > 0) {
    const covered = board.filter(isCovered);
    const ready = board.filter(({ id, status }) => status === Status.PROP && id !== Kind.RESET);
    const pays = (cell) =>
      !player.waits ||
      ![Kind.ROW, Kind.COLUMN, Kind.BOMB].includes(cell.id) ||
      targets(cell).filter(isCovered).length >= 3;
    const next =
      ready.find((cell) => isElement(cell) || cell.id === Kind.STAMINA || cell.id === Kind.EYE) ?? ready.find(pays);
    if (next) {
      use(next);
      continue;
    }
    const marked = covered.filter(
      (cell) =>
        cell.status === Status.HIGHLIGHT ||
        (cell.status === Status.SEEN && (isElement(cell) || cell.id === Kind.STAMINA)),
    );
    const reset = board.find(({ id, status }) => id === Kind.RESET && status === Status.PROP);
    // With nothing marked, a waiting player leaves at 13 covered cells or fewer, the others at 5
    // or fewer.
    if (reset && (covered.length === 0 || (!marked.length && covered.length < (player.waits ? 14 : 6)))) {
      // What is still ready here can only be blasts that did not pay. They are fired before
      // leaving, one per round, since each may uncover something better.
      if (ready.length) {
        use(ready[0]);
        continue;
      }
      board = newBoard(deal, chance);
      found.boards++;
      continue;
    }
    if (!covered.length) throw new Error('a board without a way on');
    const hidden = covered.filter(({ status }) => status === Status.COVERED);
    // With `reads` at 0 the marks are ignored and any covered cell will do. Other players who pass
    // over the marks prefer cells they know nothing about.
    const cell =
      marked.length && chance.random() < player.reads
        ? chance.pick(marked)
        : chance.pick(player.reads && hidden.length ? hidden : covered);
    stamina--;
    found.taps++;
    if (cell.id === Kind.EMPTY) found.blanks++;
    reveal(cell);
  }
  return { ...found, board };
}

/**
 * Cells lie row by row: index 14 is in row 2 and column 2, both counted from 0.
 */
const rowOf = ({ index }) => Math.floor(index / COLUMNS);
const columnOf = ({ index }) => index % COLUMNS;
const newBoard = (deal, chance) => deal(chance).map(({ id }, index) => ({ id, index, status: Status.COVERED }));

export function report(deal, full = 10, runs = 2000) {
  for (const [name, player] of Object.entries(players)) {
    // Seeds start at 1 and are the same for each player, so the players differ by how they play
    // and not by their luck at the start.
    const results = Array.from({ length: runs }, (_, seed) => play(deal, player, seed + 1));
    const of = (key) => mean(results.map((result) => result[key]));
    console.log(
      `${name.padEnd(9)} full stamina: ${of('elements').toFixed(1)} finds = ${(of('elements') / full).toFixed(1)} ingredients, ${of('boards').toFixed(1)} boards, ` +
        `${of('taps').toFixed(0)} taps (${((of('taps') * 1.1) / 60).toFixed(1)} min), ${of('blanks').toFixed(1)} openings found nothing`,
    );
  }
}
