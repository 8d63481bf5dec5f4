import { UIName } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import type { Openings } from '../windows';

/** The garden is known to who has been there. */
async function visited<Args extends unknown[]>(...args: Args) {
  await NetRequest.getInstance().reqGetGardenInfo();
  return args;
}

export default {
  [UIName.GARDEN_GROWING]: () => visited(0),
} satisfies Openings;
