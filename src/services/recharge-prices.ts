/*
 * Turns a recharge row into the text a player reads, the amount charged and the amount in
 * vouchers, each picked by the host's runtime. All three go through the same guard first, so a
 * missing row gives an empty string or 0 and a line in the log instead of an exception.
 */
import { host } from '@engine/host';
import { fixedAddresses } from '@uikit';
import type { RechargeRow } from '@/game/common/rows';

export type Recharge = RechargeRow | null | undefined;

/** One yuan in the currency of the ByteDance runtime. */
const COINS_PER_YUAN = 10;

/** Price as the platform writes it. */
export function toPriceString(recharge: Recharge) {
  if (!exists(recharge)) return '';
  if (host.platform.runtime !== 'bytedance') return `${recharge.CnCurrencySymbol}${recharge.PriceCn}`;
  // A DouyinPriceCn of 6 is written as the coin's image followed by 60.
  return `[img]${fixedAddresses.platformCoin}[/img] ${COINS_PER_YUAN * recharge.DouyinPriceCn}`;
}

/** What the platform is asked to charge. */
export function toPrice(recharge: Recharge) {
  if (!exists(recharge)) return 0;
  const prices = { bytedance: recharge.DouyinPriceCn, browser: recharge.Price };
  return Number(
    { wechat: recharge.PriceCn, ios: recharge.PriceCn, android: recharge.PriceCn, ...prices }[host.platform.runtime],
  );
}

/** Price in vouchers. */
export function toCashVoucherPrice(recharge: Recharge) {
  if (!exists(recharge)) return 0;
  const isByteDancePrice = ['bytedance', 'browser'].includes(host.platform.runtime);
  return Number(isByteDancePrice ? recharge.DouyinPriceCn : recharge.PriceCn);
}

export function exists(recharge: Recharge): recharge is RechargeRow {
  if (!recharge) console.log('rechargeCfg is null');
  return Boolean(recharge);
}
