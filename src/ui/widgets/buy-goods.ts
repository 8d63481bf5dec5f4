import { ReportLogger } from '@/game/channel/report-logger';
import type { RechargeRow } from '@/game/common/rows';
import { ShopBuyType, type ShopType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { PaymentUtility } from '@/services/payment-utility';
import { tellLackOf } from '@/services/show-more-of';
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
    if (reply?.shop) ReportLogger.count(report);
    return reply;
  } else if (currency) tellLackOf(currency);
  return null;
}
