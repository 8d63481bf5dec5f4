import { host } from '@engine/host';
import { Configs } from '@/game/common/configs';
import { CostType } from '@/game/common/cost-type';
import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import type { EnterReply } from '@/game/common/records';
import { ItemId, type ShopType, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { WaitingForNext } from '@/game/widgets/waiting-for-next';
import { ShopModel } from '@/models/shop/shop-model';
import { AdsUtility } from './ads-utility';
import { tellIfLong } from './awaited-answer';
import { buy, showUnanswered } from './bag-purchase';
import { oneAtATime } from './one-at-a-time';
import { completePurchase, showGoods } from './purchase';
import {
  callOffUnknown,
  fetchLateGoods,
  finishOrderLeftOver,
  handOutDelivered,
  isOrderPaid,
  orderLeftOver,
  payOrder,
  tryGetOrderReward,
} from './real-money-order';
import { exists, type Recharge, toCashVoucherPrice, toPrice, toPriceString } from './recharge-prices';

const lookUp = oneAtATime();

/** Purchases of every kind, prices in real money, and orders that were paid but not fetched. */
export class PaymentUtility {
  /** The server's wish that no real money is asked for on iOS. Set by the login. */
  static verifyMark = false;
  /** A purchase is under way; there is never more than one. */
  static inPurchase = false;
  /** Orders that the server has completed meanwhile. Set by the login. */
  static rspShopOrderRewards: EnterReply['data']['shopOrderRewardResp'] | null = null;

  /** What was bought last without real money. Set by the login. */
  static lastPurchase: EnterReply['data']['lastPurchase'];

  /** Orders that somebody may be about to pay. Set by the login. */
  static unpaidOrders: readonly string[] = [];

  static tryGetOrderReward = tryGetOrderReward;
  static toPriceString = toPriceString;
  static toPrice = toPrice;
  static toCashVoucherPrice = toCashVoucherPrice;

  /** Hands out what was paid for before this start. */
  static async initialize() {
    callOffUnknown(PaymentUtility.unpaidOrders);
    const delivered = PaymentUtility.rspShopOrderRewards;
    PaymentUtility.rspShopOrderRewards = null;
    if (delivered || orderLeftOver()) {
      PaymentUtility.inPurchase = true;
      void WaitingForNext.show(I18n.t('查询订单中，请稍后...'));
      try {
        if (delivered) await handOutDelivered(delivered);
        const order = orderLeftOver();
        if (order) await finishOrderLeftOver(order);
      } catch (error) {
        host.reportError(error);
      }
      finishPayment();
    }
    await showUnanswered(PaymentUtility.lastPurchase);
    fetchLateGoods();
  }

  /** Paid from the bag, or free. Null when it failed, undefined while another purchase runs. */
  static async requestPurchase(type: ShopType, id: number) {
    if (!begin()) return undefined;
    try {
      const reply = await buy({ type, id, costType: CostType.FREE, rechargeId: 0 });
      if (reply) showGoods(type, reply);
      return reply;
    } finally {
      PaymentUtility.inPurchase = false;
    }
  }

  /** Brings other goods into a shop. Not while a purchase runs: what the player buys would be gone. */
  static async changeGoods(change: () => Promise<void>) {
    if (!begin()) return;
    try {
      await change();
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
      const reply = costType && (await buy({ type, id, costType, rechargeId: 0 }));
      if (!reply) return null;
      messages.toast(I18n.t('购买成功'));
      Zorv.modelManager.getModel(ShopModel)?.addTotalNumberOfAds();
      showGoods(type, reply);
      return reply;
    } finally {
      PaymentUtility.inPurchase = false;
    }
  }

  /** Asks the platform for real money; a player with enough vouchers is asked for those. The goods come once it is paid. */
  static async requestGamePayment(
    type: ShopType,
    id: number,
    recharge: Recharge,
    closePaiLian = false,
    onPaid?: () => void,
  ) {
    if (!exists(recharge)) return;
    const vouchers = PaymentUtility.toCashVoucherPrice(recharge);
    if (Utils.checkItemEnough(ItemId.CASH_VOUCHER, vouchers)) {
      const pay = () => void PaymentUtility.requestCashVoucherGamePayment(type, id, recharge.ID, closePaiLian, onPaid);
      void Zorv.uiManager.show(UIName.CASH_VOUCHER, vouchers, pay);
      return;
    }
    if (!begin()) return;
    void WaitingForNext.show(I18n.t('等待支付中，请等待...'));
    const request = { type, id, costType: CostType.FREE, rechargeId: recharge.ID };
    const order = await tellIfLong(() => NetRequest.getInstance().reqShopBuy(request));
    if (!order?.orderId) {
      finishPayment();
      return;
    }
    const details = {
      orderId: order.orderId,
      amount: PaymentUtility.toPrice(recharge),
      extra: order.payBody ?? '',
      productId: String(recharge.ThirdProductId),
      goodsName: Configs.get('PaymentName', type, id)?.Name_cn ?? '',
    };
    void payOrder({ type, id, closePaiLian, onPaid }, details).finally(finishPayment);
  }

  static async requestCashVoucherGamePayment(
    type: ShopType,
    id: number,
    rechargeId: number,
    closePaiLian = false,
    onPaid?: () => void,
  ) {
    if (!begin()) return;
    try {
      const reply = await buy({ type, id, costType: CostType.VOUCHERS_OR_GEMS, rechargeId });
      if (reply) completePurchase({ type, id, closePaiLian, onPaid }, reply);
      else if (!Zorv.netManager.isCutOff) messages.toast(I18n.t('购买失败'));
    } finally {
      PaymentUtility.inPurchase = false;
    }
  }

  /**
   * Whether the order under way is paid by now, for platforms that do not tell. False says only that it is not known: no payment
   * has failed because of it.
   */
  static async findPaymentOrder(plat: string, retries = 5) {
    return (await lookUp(() => isOrderPaid(plat, retries))) ?? false;
  }

  static isPaymentClosed() {
    return host.platform.system === 'ios' && PaymentUtility.verifyMark;
  }
}

/** Begins a purchase, unless another one is under way. */
function begin() {
  if (PaymentUtility.inPurchase) {
    messages.toast(I18n.t('购买中，请稍后...'));
    return false;
  }
  PaymentUtility.inPurchase = true;
  return true;
}

function finishPayment() {
  PaymentUtility.inPurchase = false;
  WaitingForNext.close();
}

player.isPaymentClosed = PaymentUtility.isPaymentClosed;
