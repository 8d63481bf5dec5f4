import { GameSystem } from '@/framework/game-system';
import { FuncId, RoomType } from '@/game/common/vocabulary';
import { FuncModel } from '@/models/functions/func-model';

/** The room in which a pet of that room lives now: the dining car takes in those whose barbecue is still closed. */
export function petHome(room: RoomType): RoomType {
  const isClosed = room === RoomType.BBQ && !GameSystem.get(FuncModel).isUnlockFunc(FuncId.BBQ);
  return isClosed ? RoomType.KITCHEN : room;
}
