import { host } from '@engine/host';
import { fixedAddresses } from '@uikit';
import { player } from '@/game/common/player';
import type { RewardChangeInfo, Shop } from '@/game/common/records';
import type { RechargeRow } from '@/game/common/rows';
import { Utils } from '@/game/common/utils';
import { EventType } from '@/game/common/vocabulary';
import { WaitingForNext } from '@/game/common/waiting-for-next';
import { NetRequest } from '@/game/net/net-request';
import { clearLocalOrderId, PaymentOrderStatus, type PendingOrderRecord, readLocalOrderId } from './pending-order';

type Recharge = RechargeRow | null | undefined;

/** One yuan in the currency of the ByteDance runtime. */
const COINS_PER_YUAN = 10;

interface OrderReward {
  rewardChangeInfo?: RewardChangeInfo;
  shop?: Pick<Shop, 'quick'> | null;
}

const SECONDS_BETWEEN_TRIES = 5;
/** For an order that an earlier run of the game has left. */
const retriesAtStart = { [PaymentOrderStatus.PAYING]: 1, [PaymentOrderStatus.PAID]: 12 };

/** Prices in real money, whether there are any, and orders that were paid but not fetched. */
// biome-ignore lint/complexity/noStaticOnlyClass: reached by its class name, like the other helpers
export class PaymentUtility {
  /** The server's wish that no real money is asked for on iOS. Set by the login. */
  static verifyMark = false;
  /** A purchase is under way; there is never more than one. */
  static inPurchase = false;
  /** Orders that the server has completed meanwhile. Set by the login. */
  static rspShopOrderRewards: OrderReward | null = null;

  /** Hands out what was paid for before this start. */
  static async initialize() {
    const order = readLocalOrderId();
    const isOpen = PaymentUtility.rspShopOrderRewards || order;
    if (isOpen) void WaitingForNext.show('查询订单中，请稍后...');
    try {
      const result = PaymentUtility.rspShopOrderRewards ?? (order && (await PaymentUtility.recover(order)));
      if (result) await handOut(result);
    } catch (error) {
      host.reportError(error);
    }
    PaymentUtility.inPurchase = false;
    PaymentUtility.rspShopOrderRewards = null;
    clearLocalOrderId();
    if (isOpen) WaitingForNext.close();
  }

  /** Null after the last try. */
  static async tryGetOrderReward(orderId: string, retries = 5) {
    for (let left = retries; ; left--) {
      const reply = await NetRequest.getInstance().reqShopOrderReward({ orderId });
      if (reply || left <= 0) return reply;
      await Zorv.Utility.waitSync(SECONDS_BETWEEN_TRIES);
    }
  }

  private static recover({ id, status }: PendingOrderRecord) {
    PaymentUtility.inPurchase = true;
    return PaymentUtility.tryGetOrderReward(id, retriesAtStart[status]);
  }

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

function handOut({ rewardChangeInfo, shop }: OrderReward) {
  if (shop?.quick) Zorv.eventManager.emit(EventType.ADD_STAMINA_NUMS, rewardChangeInfo?.rewards);
  return Utils.showRewards(rewardChangeInfo);
}
