/*
 * Fetches the garden from the server before a garden window gets its arguments. visited hands back
 * what it was given, as a tuple.
 */
import { QuickShopType, UIName } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { WarehouseTabType } from '@/ui/garden/warehouse/ui-garden-warehouse-controller';
import type { Openings } from '../windows';

/** The garden is known to who has been there. */
async function visited<Args extends unknown[]>(...args: Args) {
  await NetRequest.getInstance().reqGetGardenInfo();
  return args;
}

export default {
  [UIName.GARDEN_EXPANSION]: () => visited(QuickShopType.EXPANSION, () => {}),
  [UIName.GARDEN_GROWING]: () => visited(0),
  [UIName.GARDEN_WAREHOUSE]: () => visited(WarehouseTabType.FLOWER, true),
  // Takes no arguments, but still has an entry for the sake of the request.
  [UIName.GARDEN_WISH]: () => visited(),
} satisfies Openings;
