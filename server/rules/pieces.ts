import { FurnitureId } from '@/game/common/vocabulary';
import { worthOf } from '@/models/furniture/environment';
import type { Turn } from '../turn';
import { additionsFor } from './scores';

/**
 * What is not bought for coins: packs, goods of an event, flower fields opened early. Tasks count it as bought, too. It never takes
 * the place of something finer, but waits among the pieces that the player owns.
 */
export function givePiece(turn: Turn, id: number, level: number): void {
  const pieces = turn.player.furniture.filter((piece) => piece.id === id);
  const inUse = pieces.find((piece) => piece.inUse);
  if (!pieces.some((piece) => piece.level === level)) turn.note('furniture');
  placePiece(turn, id, level);
  if (inUse && isFiner(turn, id, inUse.level, level)) placePiece(turn, id, inUse.level);
}

/** Whether this level of a piece is worth more than another one, by default the one in use. */
export function isFiner({ player, tables }: Turn, id: number, level: number, than?: number): boolean {
  const worth = (n = 0) => worthOf(additionsFor(player.furniture, tables, id, n) ?? []);
  return worth(level) > worth(than ?? player.furniture.find((piece) => piece.id === id && piece.inUse)?.level);
}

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
