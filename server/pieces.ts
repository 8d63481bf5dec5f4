import type { Turn } from './turn';

/** The garden pieces that open a land or a vase. */
const FIRST_LAND = 50;
const FIRST_VASE = 58;

/** Makes the player own this level of a piece and puts it in use in place of the level that stood there. */
export function placePiece(turn: Turn, id: number, level: number): void {
  turn.row('FurnitureLevel', level, id);
  const { furniture, garden } = turn.player;
  if (!furniture.some((piece) => piece.id === id && piece.level === level)) {
    furniture.push({ id, level, inUse: false, unlock: true });
  }
  for (const piece of furniture) if (piece.id === id) piece.inUse = piece.level === level;

  const land = garden.lands[id - FIRST_LAND];
  if (land && level > 0) Object.assign(land, { level, isOpen: true });
  const vase = garden.vases[id - FIRST_VASE];
  if (vase && level > 0) vase.isUnlock = true;
}
