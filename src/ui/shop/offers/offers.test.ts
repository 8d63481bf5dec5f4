import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import type { UIList, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { ItemId, QuickShopType, UIName } from '@/game/common/vocabulary';
import { BagModel } from '@/models/bag/bag-model';
import { PaymentUtility } from '@/services/payment-utility';
import { PromptUtil } from '@/services/prompt-util';
import { openMainScreen, tap, viewOf } from '../../../../test/fixtures/main-screen';

const held = (item: ItemId) => Zorv.modelManager.getModel(BagModel)!.getItemNumsById(item);
const text = (name: UIName, path: string) => viewOf(name).child<UIText>(path)!.text;

test('who has enough vouchers pays with them, or not at all', async () => {
  await openMainScreen({ change: ({ bag }) => Object.assign(bag, { [ItemId.CASH_VOUCHER]: 9 }) });
  await PromptUtil.showQuickShop(QuickShopType.GEM);
  const buyGems = async () => {
    await game.run(0.6);
    tapOn(viewOf(UIName.QUICK_SHOP).child<UIList>('list')!.cellAt(1)!.child('btnPay')!.node);
    await game.run(0.6);
  };
  await buyGems();
  expect([text(UIName.CASH_VOUCHER, 'voucher.Nums'), text(UIName.CASH_VOUCHER, 'lbContent')]).toEqual([
    '9',
    expect.stringContaining('6'),
  ]);
  const gems = held(ItemId.GEM);
  await tap(UIName.CASH_VOUCHER, 'BtnClose');
  await game.run(0.6);
  expect([held(ItemId.CASH_VOUCHER), held(ItemId.GEM)]).toEqual([9, gems]);

  await buyGems();
  await tap(UIName.CASH_VOUCHER, 'btnConfirm');
  expect(viewOf(UIName.CASH_VOUCHER)).toBeUndefined();
  await game.run(0.6);
  expect([held(ItemId.CASH_VOUCHER), held(ItemId.GEM)]).toEqual([3, expect.any(Number)]);
  expect(held(ItemId.GEM)).toBeGreaterThan(gems);

  await Zorv.uiManager.close(UIName.REWARDS);
  const order = vi.spyOn(PaymentUtility, 'requestCashVoucherGamePayment');
  await buyGems();
  expect([held(ItemId.CASH_VOUCHER), order.mock.calls, viewOf(UIName.CASH_VOUCHER)]).toEqual([3, [], undefined]);
});
