/*
 * Looks up tuning values in the GameConfig table and fills in for keys that have no row there, so
 * that callers get a complete record for any key.
 */
import type { GameConfigRow } from '@/game/common/rows';
import type { Turn } from '../turn';

/** Values for keys that the table may leave out. */
const DEFAULTS: Record<string, Partial<GameConfigRow>> = {
  DailyPhoneTask: { ParamNum: 10, ParamNumArr: [1, 3, 20] },
  FlowerUnlock: { ParamNumArr: [0, 3] },
  ManageCost: { ParamNum: 10, ParamNumArr: [5] },
  OfflineIncomeDiamond: { ParamNumArr: [50] },
  Pet01GameCost: { ParamNum: 5, ParamNumArr: [0, 3, 99] },
  Pet02GameCost: { ParamNum: 10, ParamNumArr: [0, 3, 99] },
  Pet03GameCost: { ParamNum: 15, ParamNumArr: [0, 3, 99] },
  Pet01StrokeCost: { ParamNum: 5, ParamNumArr: [0, 3, 99] },
  Pet02StrokeCost: { ParamNum: 10, ParamNumArr: [0, 3, 99] },
  Pet03StrokeCost: { ParamNum: 15, ParamNumArr: [0, 3, 99] },
  ShopRefreshTravelGem: { ParamNum: 10, ParamNumArr: [1, 3, 20] },
  SignConsume: { ParamNum: 20 },
  StoreRefreshPrice: { ParamNum: 10, ParamNumArr: [1, 3, 20] },
};

/** A tuning value by its key. */
export function config(turn: Turn, key: string): GameConfigRow {
  const row = turn.tables.get('GameConfig', key);
  // A row of the table is used whole and never mixed with the defaults. Without one, SignConsume
  // gets ParamNum 20 and empty lists, and a key unknown here gets 0 and empty lists.
  return row ?? { Key: key, ParamNum: 0, ParamNumArr: [], ParamNumArrs: [], ...DEFAULTS[key] };
}
