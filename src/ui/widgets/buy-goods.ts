import { ReportLogger } from '@/game/channel/report-logger';
import { I18n } from '@/game/common/i18n';
import type { RechargeRow } from '@/game/common/rows';
import { ItemId, ShopBuyType, type ShopType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { messages } from '@/game/widgets/messages';
import { PaymentUtility } from '@/services/payment-utility';
import { endPurchase } from '@/services/purchase';
import { showMoreOf } from '@/services/show-more-of';
import { currencies } from './buy-look';

interface Goods {
  id: number;
  type: ShopBuyType;
  price: number;
  /** Set for goods sold for real money. They arrive once the payment is done; there is no reply. */
  recharge?: RechargeRow | null;
}

/** Buys something for what it costs, and leads whoever cannot pay to where there is more. `report` names the shop in the analytics. */
export async function buyGoods(shop: ShopType, { id, type, price, recharge }: Goods, report: string) {
  if (type === ShopBuyType.Ad) return PaymentUtility.requestRewardedVideo(shop, id, report);
  if (type === ShopBuyType.Free) return PaymentUtility.requestPurchase(shop, id);
  const currency = currencies[type];
  if (recharge) await PaymentUtility.requestGamePayment(shop, id, recharge);
  else if (currency && Utils.checkItemEnough(currency, price)) {
    const reply = await PaymentUtility.requestPurchase(shop, id);
    if (reply) endPurchase();
    if (reply?.shop) ReportLogger.count(report);
    return reply;
  } else if (currency) {
    if (currency !== ItemId.COIN && currency !== ItemId.GEM) messages.toast(I18n.t('KEY_ERRORCODE_108'));
    showMoreOf(currency);
  }
  return null;
}
