import { host } from '@engine/host';
import { fixedAddresses } from '@uikit';
import { player } from '@/game/common/player';
import type { RechargeRow } from '@/game/common/rows';

type Recharge = RechargeRow | null | undefined;

/** One yuan in the currency of the ByteDance runtime. */
const COINS_PER_YUAN = 10;

/** Prices in real money, and whether there are any. */
// biome-ignore lint/complexity/noStaticOnlyClass: reached by its class name, like the other helpers
export class PaymentUtility {
  /** The server's wish that no real money is asked for on iOS. Set by the login. */
  static verifyMark = false;

  static isPaymentClosed() {
    return host.platform.system === 'ios' && PaymentUtility.verifyMark;
  }

  /** As the platform writes it. */
  static toPriceString(recharge: Recharge) {
    if (!exists(recharge)) return '';
    if (host.platform.runtime !== 'bytedance') return `${recharge.CnCurrencySymbol}${recharge.PriceCn}`;
    return `[img]${fixedAddresses.platformCoin}[/img] ${COINS_PER_YUAN * recharge.DouyinPriceCn}`;
  }

  /** What the platform is asked to charge. */
  static toPrice(recharge: Recharge) {
    if (!exists(recharge)) return 0;
    const prices = { bytedance: recharge.DouyinPriceCn, browser: recharge.Price };
    return Number(
      { wechat: recharge.PriceCn, ios: recharge.PriceCn, android: recharge.PriceCn, ...prices }[host.platform.runtime],
    );
  }

  /** How many vouchers pay for it. */
  static toCashVoucherPrice(recharge: Recharge) {
    if (!exists(recharge)) return 0;
    const isByteDancePrice = ['bytedance', 'browser'].includes(host.platform.runtime);
    return Number(isByteDancePrice ? recharge.DouyinPriceCn : recharge.PriceCn);
  }
}

player.isPaymentClosed = PaymentUtility.isPaymentClosed;

function exists(recharge: Recharge): recharge is RechargeRow {
  if (!recharge) console.log('rechargeCfg is null');
  return Boolean(recharge);
}
