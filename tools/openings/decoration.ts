/*
 * Reads the arguments of three windows from the config tables, at opening and not on import.
 */
import { Configs } from '@/game/common/configs';
import { FurnitureId, UIName } from '@/game/common/vocabulary';
import type { Openings } from '../windows';

export default {
  [UIName.BUILDING_DETAILS]: () => [Configs.get('FurnitureLevel', 3, FurnitureId.DINING_TABLE_BEGIN)!],
  [UIName.BUILDING_SKIN]: () => [Configs.get('FurnitureTheme', 102)!],
  // An empty ItemGift has length 0 and is passed over.
  [UIName.FURNITURE_PREVIEW]: () => [Configs.get('Item')!.find(({ ItemGift }) => ItemGift.length)!.ID],
} satisfies Openings;
