/*
 * Plays the quick shop through its window: each test opens the main screen, shows the shop for
 * coins or gems and taps the buttons there. What was bought is read from the bag before and after,
 * and a spy on reqShopBuy counts the requests where the number of purchases matters. In these
 * cases offer 0 is paid with a video and offer 1 with gems or money.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { openMainScreen, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { ItemId, QuickShopType, UIName } from '@/game/common/vocabulary';
import { BagModel } from '@/models/bag/bag-model';
import { PromptUtil } from '@/services/prompt-util';

/**
 * Both helpers look things up anew at each call, so the same call before and after a tap gives two
 * values to compare.
 */
const held = (item: ItemId) => Zorv.modelManager.getModel(BagModel)!.getItemNumsById(item);
const offer = (index: number) => viewOf(UIName.QUICK_SHOP).child<UIList>('list')!.cellAt(index)!;

/**
 * Lets 0.6 s pass on both sides of the tap and closes the rewards window at the end, so that
 * presses can follow one another.
 */
async function press(index: number, button: string) {
  await game.run(0.6);
  tapOn(offer(index).child(button)!.node);
  await game.run(0.6);
  await Zorv.uiManager.close(UIName.REWARDS);
}

test.each([
  ['coins for a video', QuickShopType.COIN, 0, 'btnVideo', ItemId.COIN, 0],
  ['coins for gems', QuickShopType.COIN, 1, 'btnGem', ItemId.COIN, 30],
])('%s', async (_, type, index, button, item, gems) => {
  await openMainScreen();
  await PromptUtil.showQuickShop(type);
  await game.run(0.5);
  const [before, gemsBefore] = [held(item), held(ItemId.GEM)];
  // The offer writes its count with an x in front, as in x60; slice(1) leaves the number.
  const promised = Number(offer(index).child<UIText>('nums')!.text.slice(1));
  await press(index, button);
  expect(held(item) - before).toBe(promised);
  // The video case has 0 here and skips the check; the gem case must cost exactly 30.
  if (gems) expect(gemsBefore - held(ItemId.GEM)).toBe(gems);
});

test('the first gems for money are doubled, as in the large shop, and the offer says so', async () => {
  await openMainScreen();
  await PromptUtil.showQuickShop(QuickShopType.GEM);
  await game.run(0.5);
  const before = held(ItemId.GEM);
  // Page 0 stands for an offer whose first purchase is still to come.
  const isDoubled = () => offer(1).controller('FirstPurchase')!.page === 0;
  expect([isDoubled(), offer(1).child<UIText>('lbFirstPurchase')!.text]).toEqual([
    true,
    expect.stringContaining('120'),
  ]);
  await press(1, 'btnPay');
  expect([held(ItemId.GEM) - before, isDoubled()]).toEqual([120, false]);
  await press(1, 'btnPay');
  // 120 from the first purchase and 60 from the second, counted from the same start.
  expect(held(ItemId.GEM) - before).toBe(180);
});

// Even the quicker pace of 0.45 s must not swallow a tap: three taps, three requests.
test.each([0.45, 0.9])('whoever buys several, one every %d s, gets one for each tap', async (pace) => {
  const { net, server, player } = await openMainScreen();
  server.change(player, (turn) => turn.give(ItemId.GEM, 1000));
  await PromptUtil.showQuickShop(QuickShopType.COIN);
  const buy = vi.spyOn(net, 'reqShopBuy');
  await game.run(0.6);
  for (let time = 0; time < 3; time++) {
    tapOn(offer(1).child('btnGem')!.node);
    await game.run(pace);
  }
  expect(buy).toHaveBeenCalledTimes(3);
});

test('whoever taps on while he pays real money pays once', async () => {
  const { net } = await openMainScreen();
  await PromptUtil.showQuickShop(QuickShopType.GEM);
  const buy = vi.spyOn(net, 'reqShopBuy');
  await game.run(0.6);
  // 14 taps at 0.3 s cover 4.2 s of game time, and all of them together may send one request.
  for (let time = 0; time < 14; time++) {
    tapOn(offer(1).child('btnPay')!.node);
    await game.run(0.3);
  }
  expect(buy).toHaveBeenCalledOnce();
});

test('an offer that is used up says so, and whoever taps on buys once', async () => {
  const { net, server, player } = await openMainScreen();
  server.change(player, (turn) => turn.give(ItemId.GEM, 1000));
  await PromptUtil.showQuickShop(QuickShopType.COIN);
  const buy = vi.spyOn(net, 'reqShopBuy');
  await game.run(0.6);
  // At 0.3 s the taps come faster than in the test for several purchases, and here only one of the
  // four may count.
  for (let time = 0; time < 4; time++) {
    tapOn(offer(1).child('btnGem')!.node);
    await game.run(0.3);
  }
  await game.run(0.6);
  await Zorv.uiManager.close(UIName.REWARDS);
  expect(buy).toHaveBeenCalledOnce();
  for (let video = 0; video < 5; video++) await press(0, 'btnVideo');
  const coins = held(ItemId.COIN);
  // Five videos use the offer up. The sixth press must leave the coins alone and find StateCtrl on
  // page 1, which the item shows when it is not purchasable.
  await press(0, 'btnVideo');
  expect([offer(0).controller('StateCtrl')!.page, held(ItemId.COIN)]).toEqual([1, coins]);
});

test('a gift of the same kind stands above the offers until it is bought', async () => {
  await openMainScreen();
  await PromptUtil.showQuickShop(QuickShopType.GEM);
  await game.run(0.6);
  const view = viewOf(UIName.QUICK_SHOP);
  const gems = held(ItemId.GEM);
  expect(view.controller('StateCtrl')!.page).toBe(0);
  tapOn(view.child('gift.BtnPayment')!.node);
  await game.run(0.6);
  // The gift brings 120 gems, and page 1 tells that there is no gift any more.
  expect([held(ItemId.GEM) - gems, view.controller('StateCtrl')!.page]).toEqual([120, 1]);
});
