import { host } from '@engine/host';
import { fixedAddresses } from '@uikit';
import { ChannelManager } from '@/game/channel/channel-manager';
import { ReportLogger } from '@/game/channel/report-logger';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import type { Count, RewardChangeInfo, Shop } from '@/game/common/records';
import type { RechargeRow } from '@/game/common/rows';
import { EventType, ShopType, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { WaitingForNext } from '@/game/widgets/waiting-for-next';
import { AdsUtility } from './ads-utility';
import {
  clearLocalOrderId,
  PaymentOrderStatus,
  type PendingOrderRecord,
  readLocalOrderId,
  saveLocalOrderId,
} from './pending-order';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.ADD_STAMINA_NUMS]: [rewards?: Count[]];
  }
}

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

/** Purchases of every kind, prices in real money, and orders that were paid but not fetched. */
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
    if (isOpen) void WaitingForNext.show(I18n.t('查询订单中，请稍后...'));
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

  /** Paid from the bag, or free. Null when it failed, undefined while another purchase runs. */
  static async requestPurchase(type: ShopType, id: number) {
    if (!begin()) return undefined;
    try {
      const reply = await NetRequest.getInstance().reqShopBuy({ type, id, costType: FREE, rechargeId: 0 });
      if (!reply) return null;
      tellStamina(type, reply);
      void Utils.showRewards(reply.rewardChangeInfo);
      return reply;
    } finally {
      PaymentUtility.inPurchase = false;
    }
  }

  /** Paid with a video. Null when there was none, or when the purchase failed. */
  static async requestRewardedVideo(type: ShopType, id: number, reportName: string, adsId?: number) {
    if (!begin()) return null;
    try {
      const fail = (isSilent?: boolean) => {
        if (!isSilent) messages.toast(I18n.t('购买失败'));
      };
      const costType = await AdsUtility.watch({ reportName, adsId, fail });
      const reply = costType && (await NetRequest.getInstance().reqShopBuy({ type, id, costType, rechargeId: 0 }));
      if (!reply) return null;
      messages.toast(I18n.t('购买成功'));
      tellStamina(type, reply);
      void Utils.showRewards(reply.rewardChangeInfo);
      return reply;
    } finally {
      PaymentUtility.inPurchase = false;
    }
  }

  /** Asks the platform for real money. The goods come once it has confirmed the payment. */
  static async requestGamePayment(type: ShopType, id: number, recharge: Recharge, onPaid?: () => void) {
    if (!exists(recharge) || !begin()) return;
    void WaitingForNext.show(I18n.t('等待支付中，请等待...'));
    const order = await NetRequest.getInstance().reqShopBuy({ type, id, costType: FREE, rechargeId: recharge.ID });
    if (!order?.orderId) {
      finishPayment();
      return;
    }
    const { orderId, payBody = '' } = order;
    saveLocalOrderId({ id: orderId, status: PaymentOrderStatus.PAYING });
    const amount = PaymentUtility.toPrice(recharge);
    ChannelManager.instance.requestGamePayment({
      orderId,
      amount,
      extra: payBody,
      productId: String(recharge.ThirdProductId),
      goodsName: Configs.get('PaymentName', type, id)?.Name_cn ?? '',
      onSuccess: () => {
        ReportLogger.pay(100 * amount, 'CNY', orderId, String(id));
        void PaymentUtility.fetchGoods(orderId, type, onPaid).finally(finishPayment);
      },
      onFail: () => {
        finishPayment();
        messages.toast(I18n.t('购买失败'));
      },
    });
  }

  private static async fetchGoods(orderId: string, type: ShopType, onPaid?: () => void) {
    saveLocalOrderId({ id: orderId, status: PaymentOrderStatus.PAID });
    void WaitingForNext.show(I18n.t('查询订单中，请等待...'));
    const reply = await PaymentUtility.tryGetOrderReward(orderId);
    if (!reply) return;
    messages.toast(I18n.t('购买成功'));
    tellStamina(type, reply);
    if (type === ShopType.QUICK && Zorv.uiManager.get(UIName.SHOP)) {
      void NetRequest.getInstance().reqShopSync(ShopType.GEM);
    }
    onPaid?.();
    void Utils.showRewards(reply.rewardChangeInfo);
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

const FREE = 0;
/** Screens with a stamina of their own add what comes from these. */
const staminaShops = [ShopType.QUICK, ShopType.GIFT, ShopType.VIP];

/** One purchase at a time. */
function begin() {
  if (PaymentUtility.inPurchase) {
    messages.toast(I18n.t('购买中，请稍后...'));
    return false;
  }
  PaymentUtility.inPurchase = true;
  return true;
}

function finishPayment() {
  clearLocalOrderId();
  PaymentUtility.inPurchase = false;
  WaitingForNext.close();
}

function tellStamina(type: ShopType, { rewardChangeInfo }: OrderReward) {
  if (staminaShops.includes(type)) Zorv.eventManager.emit(EventType.ADD_STAMINA_NUMS, rewardChangeInfo?.rewards);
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
