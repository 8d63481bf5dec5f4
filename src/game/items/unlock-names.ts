import { Configs } from '@/game/common/configs';
import { textOf } from '@/game/common/text-of';
import type { FuncId } from '@/game/common/vocabulary';

export const getRestaurantStarLevelName = (level: number) =>
  textOf(Configs.get('Restaurant', 'Level', level)?.StarLvName);
/** Name of the restaurant level that opens the function. */
export const getFuncUnlockName = (id: FuncId) =>
  getRestaurantStarLevelName(Configs.get('FuncConfig', id)?.UnlockLevel ?? 0);
/** Name of the restaurant level from which the piece can be bought. */
export const furnitureUnlockLevelName = (id: number) =>
  getRestaurantStarLevelName(Configs.get('Furniture', id)?.Unlockcondition ?? 0);
