/*
 * Checks what PaymentUtility.initialize does at the start of the game with orders left from an
 * earlier run. Each case puts an order on the device, as it would have been kept, and then watches
 * the requests for the reward, the windows shown and what remains stored.
 */
import { host } from '@engine/host';
import { expect, test, vi } from 'vitest';
import { UIName } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { logIn, pass } from '../../test/fixtures/logged-in';
import { PaymentUtility } from './payment-utility';
import { PaymentOrderStatus, readLocalOrderId, saveLocalOrderId } from './pending-order';

vi.mock('@/game/widgets/waiting-for-next', () => ({ WaitingForNext: { show: () => {}, close: () => {} } }));

const gems = { rewards: [{ id: 2, nums: 60 }] };
const shown = [['showGroup', [expect.objectContaining({ uiname: UIName.REWARDS })]]];

test('what the server has completed is handed out, and the order on the device forgotten', async () => {
  const { windows } = await logIn();
  // The same start finds a completed order and one on the device. Handing out the first has to
  // clear the record, because initialize looks for a leftover order only afterwards and would ask
  // the server for it.
  saveLocalOrderId({ id: 'a', status: PaymentOrderStatus.PAID });
  PaymentUtility.rspShopOrderRewards = { rewardChangeInfo: gems };
  const ask = vi.spyOn(NetRequest.prototype, 'reqShopOrderReward');
  await PaymentUtility.initialize();
  expect(ask).not.toHaveBeenCalled();
  expect(windows.filter(([operation]) => operation === 'showGroup')).toEqual(shown);
  expect([PaymentUtility.rspShopOrderRewards, readLocalOrderId()]).toEqual([null, null]);
});

test('a paid order is asked for until its reward comes, an unpaid one but twice', async () => {
  const { windows } = await logIn();
  const reply = { code: 0, rewardChangeInfo: gems, shop: {} };
  const ask = vi.spyOn(NetRequest.prototype, 'reqShopOrderReward').mockResolvedValue(null);
  // Two empty replies, then the goods. Any further request would get null again, so a count of
  // three shows that asking stops with the reward.
  ask.mockResolvedValueOnce(null).mockResolvedValueOnce(null).mockResolvedValueOnce(reply);
  saveLocalOrderId({ id: 'b', status: PaymentOrderStatus.PAID });
  void PaymentUtility.initialize();
  await pass(11);
  expect(ask).toHaveBeenCalledTimes(3);
  expect(windows.filter(([operation]) => operation === 'showGroup')).toEqual(shown);

  // Drops the three calls counted so far but keeps the null reply, so order 'c' never gets its
  // goods.
  ask.mockClear();
  saveLocalOrderId({ id: 'c', status: PaymentOrderStatus.PAYING });
  void PaymentUtility.initialize();
  await pass(60);
  expect(ask).toHaveBeenCalledTimes(2);
  expect([PaymentUtility.inPurchase, host.storage.getItem('order_info')]).toEqual([false, null]);
});
