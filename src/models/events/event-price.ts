import { Configs } from '@/game/common/configs';

/** What events ask in real money for one of their goods; null if it is not sold for any. */
export function eventPrice(payId: number) {
  const goods = Configs.get('NewEventPay', payId);
  return goods && Configs.get('Recharge', goods.Recharge);
}
