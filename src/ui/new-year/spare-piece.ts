import { Configs } from '@/game/common/configs';
import type { RewardRecord } from '@/game/items/reward-record';
import { Utils } from '@/game/items/utils';

/** A piece of a picture that the player has already: another one is of no use. */
export function isSparePiece({ id }: RewardRecord) {
  return Utils.getItemNums(id) > 0 && (Configs.get('NewEventPic') ?? []).some(({ Fragment }) => Fragment.includes(id));
}
