import type { EnterReply } from '@/game/common/records';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { oneAtATime } from './one-at-a-time';

/** Server time at which the player asked for something whose answer has not come. */
const STORED_AS = 'purchase_asked';
/** Seconds by which the game's idea of the server's time may be ahead. */
const SLACK = 1;

/** Tells whoever waits long. A second purchase is refused before it comes here. */
const once = oneAtATime();

/** Buys what is paid for at once: from the bag, with a video or with vouchers. If its answer is lost, the next start shows what it has brought. */
export async function buy(request: { type: number; id: number; costType: number; rechargeId: number }) {
  Zorv.storage.set(STORED_AS, Zorv.timeSync.getServerTime());
  const reply = await once(() => NetRequest.getInstance().reqShopBuy(request));
  if (!Zorv.netManager.isCutOff) Zorv.storage.delete(STORED_AS);
  return reply ?? null;
}

export async function showUnanswered(last: EnterReply['data']['lastPurchase']) {
  const askedAt = Zorv.storage.get(STORED_AS) as number | undefined;
  Zorv.storage.delete(STORED_AS);
  if (last && askedAt && last.time >= askedAt - SLACK) await Utils.showRewards(last.rewardChangeInfo);
}
