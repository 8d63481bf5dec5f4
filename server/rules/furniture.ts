/*
 * Sells furniture and puts pieces that a player owns in place. A purchase is first compared with
 * what is already owned, so that a repeated request gets its pieces back without paying; otherwise
 * the pieces are bought one after the other. Buying and using both end in placePiece, once their
 * own checks have passed.
 */
import { FurnitureGetPlace } from '@/game/common/vocabulary';
import { StatType } from '@/models/skills/stat-type';
import { Code, demand } from '../refusal';
import { act, type Routes, unused } from '../routes';
import { fields, listOf, whole } from '../shapes';
import type { Turn } from '../turn';
import { placePiece } from './pieces';
import { throughStat } from './stats';
import { config } from './tuning';

const pieces = listOf(fields({ id: whole, level: whole }), 50);

export const furnitureRoutes: Routes = {
  '/furniture/OfPurchase': act({ furnitureList: pieces }, (turn, { furnitureList }) => {
    demand(furnitureList.length > 0);
    const { furniture, mainTask } = turn.player;
    const owned = furniture.filter((own) =>
      furnitureList.some(({ id, level }) => own.id === id && own.level === level),
    );
    // The answer to the purchase has been lost: nobody pays twice.
    if (owned.length === furnitureList.length) return { furnitureList: owned, taskInfo: mainTask };
    // A list of which a part is owned gets here as well, and buy refuses it with CLAIMED at the
    // owned piece.
    for (const { id, level } of furnitureList) buy(turn, id, level);
    return {};
  }),

  '/furniture/Use': act({ furnitureList: pieces }, (turn, { furnitureList }) => {
    for (const { id, level } of furnitureList) {
      demand(turn.player.furniture.some((piece) => piece.id === id && piece.level === level));
      placePiece(turn, id, level);
    }
    return {};
  }),

  '/furniture/Unlock': unused,
};

function buy(turn: Turn, id: number, level: number) {
  const { player } = turn;
  const piece = turn.row('Furniture', id);
  const row = turn.row('FurnitureLevel', level, id);
  demand(!player.furniture.some((owned) => owned.id === id && owned.level === level), Code.CLAIMED);
  // Both the piece and its level ask for a rank: with 5 for the piece and 8 for the level, the
  // player needs level 8.
  demand(player.level >= Math.max(piece.Unlockcondition, row.Unlockrank), Code.NOT_OPEN);
  if (!isGift(turn, id, level)) {
    demand(row.GetPlace === FurnitureGetPlace.RES && row.Cost > 0);
    // Rounded up after the stat has been applied, so 99.2 costs 100.
    turn.take(row.Resource, Math.ceil(throughStat(turn, StatType.FurniturePrice, row.Cost)));
  }
  turn.note('furniture');
  placePiece(turn, id, level);
}

/** The first pieces are free while the opening tutorial has not begun. */
function isGift(turn: Turn, id: number, level: number) {
  // A gift skips the check of the source and the payment in buy, but not the level asked for.
  if (turn.player.guideStep > 0) return false;
  return config(turn, 'GiftFurnitureLv1').ParamNumArrs.some((gift) => gift[0] === id && gift[1] === level);
}
