import { ItemId } from '@/game/common/vocabulary';
import type { Turn } from '../turn';
import { platformOf } from './platform';
import { canBeOwned, grant, isOwned, type Prize } from './rewards';

/** Platforms whose players see `DouyinPriceCn`. */
const WITH_OWN_PRICE = ['douyin', 'visitor'];

/** A voucher is worth a yuan of the price that holds where the player has logged in. */
export function vouchersFor(turn: Turn, rechargeId: number): number {
  const { PriceCn, DouyinPriceCn } = turn.row('Recharge', rechargeId);
  return WITH_OWN_PRICE.includes(platformOf(turn)) ? DouyinPriceCn : PriceCn;
}

/**
 * Gives what was paid for. What the player has got meanwhile becomes vouchers for its part of the price; when nothing else that can
 * be had once is left, the whole price comes back, and false is returned. `others`: such things beside the prizes, like a card.
 */
export function handOver(turn: Turn, rechargeId: number, prizes: readonly Prize[], others = 0): boolean {
  const fresh = prizes.filter((prize) => !isOwned(turn, prize));
  const owned = prizes.length - fresh.length;
  const all = prizes.filter(canBeOwned).length + others;
  const isAnyLeft = owned === 0 || owned < all;
  if (isAnyLeft) grant(turn, fresh);
  if (owned) refund(turn, rechargeId, owned / all);
  return isAnyLeft;
}

/** Vouchers in place of what the player has already, or can no longer use. */
export function refund(turn: Turn, rechargeId: number, share = 1): void {
  const vouchers = Math.ceil(vouchersFor(turn, rechargeId) * share);
  turn.give(ItemId.CASH_VOUCHER, vouchers);
  turn.refunds.push(vouchers);
}
