import { FurnitureId } from '@/game/common/vocabulary';
import type { Turn } from '../turn';

/** Makes the player own this level of a piece and puts it in use in place of the level that stood there. */
export function placePiece(turn: Turn, id: number, level: number): void {
  turn.row('FurnitureLevel', level, id);
  const { furniture, garden } = turn.player;
  if (!furniture.some((piece) => piece.id === id && piece.level === level)) {
    furniture.push({ id, level, inUse: false, unlock: true });
  }
  for (const piece of furniture) if (piece.id === id) piece.inUse = piece.level === level;

  const land = garden.lands[id - FurnitureId.FARMLAND_BEGIN];
  if (land && level > 0) Object.assign(land, { level, isOpen: true });
  const vase = garden.vases[id - FurnitureId.VASE_BEGIN];
  if (vase && level > 0) vase.isUnlock = true;
}
