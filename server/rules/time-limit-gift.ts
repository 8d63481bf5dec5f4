import { RewardsTypeItem } from '@/game/common/vocabulary';
import { DAY } from '../calendar';
import type { Turn } from '../turn';
import { areOfUse, type Prize } from './rewards';

const OFFER_TIME = DAY;

/** Opens the next timed offer that the player has not seen yet and can use, unless one is running. */
export function triggerTimedGift(turn: Turn): void {
  const { shop } = turn.player;
  if (runningGifts(turn).length) return;
  const unseen = turn.tables.list('TimeLimitedGift').filter(({ ID }) => !shop.timedGifts.some(({ id }) => id === ID));
  const next = unseen.find(({ ID }) => areOfUse(turn, contentsOf(turn, ID)));
  if (!next) return;
  const { now } = turn;
  shop.timedGifts.push({ id: next.ID, buyNum: 0, endTime: now + OFFER_TIME, lastOpenGiftTime: 0, triggerTime: now });
}

/** Who gets from elsewhere what is in one is not asked to pay for it any more. */
export function runningGifts(turn: Turn) {
  const running = turn.player.shop.timedGifts.filter(({ endTime, buyNum }) => endTime > turn.now && buyNum === 0);
  return running.filter(({ id }) => areOfUse(turn, contentsOf(turn, id)));
}

/** A pack of furniture is an item that lists its pieces. */
export function contentsOf(turn: Turn, giftId: number): Prize[] {
  return turn.row('TimeLimitedGift', giftId).Rewards.flatMap((prize): Prize[] => {
    const pieces = prize[0] === RewardsTypeItem.ITEM ? turn.tables.get('Item', prize[1])?.ItemGift : undefined;
    return pieces?.length ? pieces : [prize];
  });
}
