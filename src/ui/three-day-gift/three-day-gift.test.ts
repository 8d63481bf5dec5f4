import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIPanel } from '@uikit';
import { expect, test, vi } from 'vitest';
import { ItemId, UIName } from '@/game/common/vocabulary';
import { BagModel } from '@/models/bag/bag-model';

const GIFT = UIName.THREE_DAY_GIFT;
const gems = () => Zorv.modelManager.getModel(BagModel)!.getItemNumsById(ItemId.GEM);
const page = (name: string) => viewOf(GIFT).controller(name)!.page;

async function openGift(id?: number) {
  await Zorv.uiManager.show(GIFT, id);
  await game.run(0.6);
}

test('a gift is bought once and brings something on each of three days', async () => {
  const { net } = await openMainScreen();
  await openGift(2);
  expect([page('GiftBagCtrl'), page('StateCtrl')]).toEqual([1, 1]);
  await tap(GIFT, 'btnBuy');
  await game.run(1);
  await Zorv.uiManager.close(UIName.REWARDS);
  expect([page('GiftBagCtrl'), page('StateCtrl')]).toEqual([1, 0]);

  const [before, claim] = [gems(), vi.spyOn(net, 'reqLogin3DayGift')];
  const get = viewOf(GIFT).child<UIPanel>('btnGet')!.node;
  tapOn(get);
  tapOn(get);
  await game.run(0.6);
  expect([claim.mock.calls, gems() - before, viewOf(GIFT)]).toEqual([[[2]], 100, undefined]);
  expect(Zorv.uiManager.isOpen(UIName.REWARDS)).toBe(true);
  await Zorv.uiManager.close(UIName.REWARDS);

  await openGift();
  expect([page('GiftBagCtrl'), page('StateCtrl')]).toEqual([0, 1]);
  await tap(GIFT, 'btnGiftBag1');
  expect(page('StateCtrl')).toBe(2);
  await tap(GIFT, 'btnGet');
  expect(claim).toHaveBeenCalledOnce();
});

test('who wants no reminder today gets none until three in the morning', async () => {
  await openMainScreen();
  const until = () => Zorv.storage.get('3DAY_GIFT');
  await openGift();
  await tap(GIFT, 'compTodayNoTip.btnNoTip');
  await Zorv.uiManager.close(GIFT);
  expect(until()).toBe(Zorv.Utility.getTomorrow3AM().getTime());
  await openGift();
  await Zorv.uiManager.close(GIFT);
  expect(until()).toBeUndefined();
});
