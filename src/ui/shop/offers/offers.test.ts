/*
 * Plays through the shop's offers in the running game: gems for vouchers, privilege cards, gifts,
 * and windows that open under a tapping finger. Each test starts its own main screen, often with a
 * changed player, then taps real nodes and lets game time pass with `game.run`. Results are read
 * from the models, the open windows and spies on requests or payments. Reward windows come one
 * after another and cover what lies below, so most purchases are followed by `closeRewards`.
 */
import { game } from '@engine/game';
import { fingerOn, middleOf, tapOn } from '@engine/testing';
import { placeOrder } from '@server/rules/orders';
import { openFunctions, redDot } from '@test/fixtures/logged-in';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import { UIList, UIPanel, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import {
  FurnitureId,
  ItemId,
  QuickShopType,
  RedDotNames,
  RewardsTypeItem,
  ShopType,
  ShopVipIds,
  UIName,
} from '@/game/common/vocabulary';
import { BagModel } from '@/models/bag/bag-model';
import { ShopGiftModel } from '@/models/shop/shop-gift-model';
import { CombinationReward, ShopModel } from '@/models/shop/shop-model';
import type { ShopVipInfo } from '@/models/shop/shop-vip-info';
import { PaymentUtility } from '@/services/payment-utility';
import { PaiLianType, PromptUtil } from '@/services/prompt-util';

const held = (item: ItemId) => Zorv.modelManager.getModel(BagModel)!.getItemNumsById(item);
const text = (name: UIName, path: string) => viewOf(name).child<UIText>(path)!.text;

test('who has enough vouchers pays with them, or not at all', async () => {
  await openMainScreen({ change: ({ bag }) => Object.assign(bag, { [ItemId.CASH_VOUCHER]: 9 }) });
  await PromptUtil.showQuickShop(QuickShopType.GEM);
  // Waits before the tap so that the window is ready for it, and after it so that what follows can
  // open. It always taps the second offer.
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
  // Noted before the window is closed, to show that backing out costs no voucher and brings no
  // gem.
  const gems = held(ItemId.GEM);
  await tap(UIName.CASH_VOUCHER, 'BtnClose');
  await game.run(0.6);
  expect([held(ItemId.CASH_VOUCHER), held(ItemId.GEM)]).toEqual([9, gems]);

  await buyGems();
  await tap(UIName.CASH_VOUCHER, 'btnConfirm');
  expect(viewOf(UIName.CASH_VOUCHER)).toBeUndefined();
  await game.run(0.6);
  // 9 vouchers less the price of 6 leave 3.
  expect([held(ItemId.CASH_VOUCHER), held(ItemId.GEM)]).toEqual([3, expect.any(Number)]);
  expect(held(ItemId.GEM)).toBeGreaterThan(gems);

  // The rewards of the first purchase have to go before the list can be tapped again.
  await Zorv.uiManager.close(UIName.REWARDS);
  const order = vi.spyOn(PaymentUtility, 'requestCashVoucherGamePayment');
  await buyGems();
  // 3 vouchers do not cover a price of 6, so the voucher window stays away, no order is sent and
  // nothing is taken in part.
  expect([held(ItemId.CASH_VOUCHER), order.mock.calls, viewOf(UIName.CASH_VOUCHER)]).toEqual([3, [], undefined]);
});

const shop = () => Zorv.modelManager.getModel(ShopModel)!;
const card = (id: ShopVipIds) => shop().getVipCard(id)!;
const { VIP_NEW_DOUBLE_WEEKLY_AD_COUNT_CARD: SHORT_AD, VIP_NEW_LONG_AD_CARD: LONG_AD } = ShopVipIds;
const MONTHLY = ShopVipIds.VIP_NEW_MONTHLY_CARD;

/** The reward windows, one after another. */
async function closeRewards() {
  // The number is part of what the tests check: it tells how many rewards one action has brought.
  let windows = 0;
  // Time runs before each look, as the next window may appear only some time after the last one
  // has closed. The loop ends at the first look that finds none.
  for (await game.run(0.8); viewOf(UIName.REWARDS); await game.run(0.8)) {
    await Zorv.uiManager.close(UIName.REWARDS);
    windows++;
  }
  return windows;
}

/**
 * Scrolls to the card before asking for its cell, then looks up the index afresh. With an empty
 * `child` nothing is tapped and the cell is only handed back for a closer look.
 */
async function tapCard(id: ShopVipIds, child: string) {
  const list = viewOf(UIName.PRIVILEGE).child<UIList<ShopVipInfo>>('list')!;
  list.scrollTo(list.items.findIndex((info) => info.id === id));
  await game.run(0.1);
  const cell = list.cellAt(list.items.findIndex((info) => info.id === id))!;
  if (child) tapOn(cell.child(child)!.node);
  return cell;
}

test('cards bring their first day at once, two of them a reward together, and everybody gets gems', async () => {
  const { net } = await openMainScreen({ change: (player) => Object.assign(player, { level: 6 }) });
  await Zorv.uiManager.show(UIName.PRIVILEGE);
  await game.run(1);
  const gems = held(ItemId.GEM);
  const free = vi.spyOn(net, 'reqShopVipDailyFreeDiamondReward');
  // Both taps fall without any game time between them, so the second comes before an answer can
  // have changed the button. One request must be the result.
  for (let taps = 0; taps < 2; taps++) tapOn(viewOf(UIName.PRIVILEGE).child('btnDayReward')!.node);
  // Array entries are evaluated in order, so the count of requests and the page are read after the
  // windows have been closed.
  expect([
    await closeRewards(),
    free.mock.calls.length,
    viewOf(UIName.PRIVILEGE).controller('ReceiveCtrl')!.page,
  ]).toEqual([1, 1, 0]);
  expect(held(ItemId.GEM)).toBeGreaterThan(gems);

  await tapCard(MONTHLY, 'bgIcon');
  // Two windows: one for the purchase and one for the first day, which is why no daily reward is
  // due afterwards.
  expect(await closeRewards()).toBe(2);
  expect([card(MONTHLY).isPurchase, card(MONTHLY).isDayRewardDue]).toEqual([true, false]);
  expect((await tapCard(MONTHLY, '')).child<UIText>('lbLeftTime')!.text).toContain('30');

  const lock = viewOf(UIName.PRIVILEGE).controller('adFreeCard.LockCtrl')!;
  // Still locked with only the first card; the second one opens it and makes the joint reward
  // claimable.
  expect(lock.page).toBe(1);
  await tapCard(LONG_AD, 'btnVipSample');
  await closeRewards();
  expect([lock.page, viewOf(UIName.PRIVILEGE).controller('RewardCtrl')!.page]).toEqual([
    0,
    CombinationReward.CLAIMABLE,
  ]);
  tapOn(viewOf(UIName.PRIVILEGE).child('btnOperable')!.node);
  // The windows are closed first and the state is read afterwards, when the claim has gone
  // through.
  expect([await closeRewards(), shop().unOperable]).toEqual([1, CombinationReward.CLAIMED]);
});

test('whoever taps rewards away buys the next card only if he taps its price', async () => {
  await openMainScreen({ change: (player) => Object.assign(player, { level: 6 }) });
  await Zorv.uiManager.show(UIName.PRIVILEGE);
  await game.run(1);
  await tapCard(MONTHLY, 'bgIcon');
  await game.run(1);
  // The reward window of the first card is still open, so this tap serves to dismiss it. The card
  // beneath must not be bought by it.
  await tapCard(LONG_AD, 'bgIcon');
  await game.run(1);
  expect(viewOf(UIName.REWARDS), 'the reward of the first day').toBeDefined();
  expect(card(LONG_AD).isPurchase).toBe(false);
  // A reward window is still open here as well, but this tap is on the price itself and has to
  // buy.
  await tapCard(LONG_AD, 'btnBuy');
  await game.run(1);
  expect(card(LONG_AD).isPurchase).toBe(true);
});

test('somebody who comes with a card is introduced, says hello, and then shows what else has come', async () => {
  await openMainScreen({ change: (player) => Object.assign(player, { level: 6 }) });
  await Zorv.uiManager.show(UIName.PRIVILEGE);
  await game.run(1);
  await tapCard(ShopVipIds.VIP_XIAOGUANJIA_CARD, 'bgIcon');
  const seen: string[][] = [];
  // The names are in the order in which the windows must come; the two rewards at the end are two
  // separate windows.
  for (const name of [UIName.STAFF_NEW, UIName.DIALOG, UIName.REWARDS, UIName.REWARDS]) {
    await game.run(2);
    // Lists which of the three are open, not just the expected one, so each round also proves that
    // no two of them overlap.
    seen.push([UIName.STAFF_NEW, UIName.DIALOG, UIName.REWARDS].filter((other) => Zorv.uiManager.isOpen(other)));
    await Zorv.uiManager.close(name);
  }
  expect(seen).toEqual([[UIName.STAFF_NEW], [UIName.DIALOG], [UIName.REWARDS], [UIName.REWARDS]]);
});

test('a card that is sold where it helps brings its reward every day, and the dot of the privileges tells of it', async () => {
  const { VIP_LUCKY_BOX_CARD: toys, VIP_CHESSBOARD_CARD: harvest, VIP_XIAOGUANJIA_CARD: butler } = ShopVipIds;
  const { server, player } = await openMainScreen({ change: (player) => Object.assign(player, { level: 6 }) });
  server.change(player, ({ now, player, today }) => {
    // The daily gems are marked as taken, so that only the card can light the dot.
    today.set(1, 'dailyGems');
    // The card is put straight into the player's data on the server, as if it had been bought
    // elsewhere, with a reward due since today.
    player.shop.cards[toys] = { expireTime: now + 1e6, dueSince: player.day };
  });
  // Starts again on the same server, so that the client reads the changed player.
  await openMainScreen({ server });
  const isDue = () => redDot(RedDotNames.PRIVILEGE);
  expect(isDue()).toBe(true);
  await Zorv.uiManager.show(UIName.PRIVILEGE);
  await game.run(1);
  const coins = held(ItemId.LUCKY_COIN);
  await tapCard(toys, 'btnGet');
  await closeRewards();
  // One coin for the day, and the dot goes out with it.
  expect([held(ItemId.LUCKY_COIN) - coins, isDue()]).toEqual([1, false]);
  const { items } = viewOf(UIName.PRIVILEGE).child<UIList<ShopVipInfo>>('list')!;
  const isListed = (card: ShopVipIds) => items.some(({ id }) => id === card);
  expect([isListed(harvest), isListed(butler)], 'offered where it helps; offered nowhere else').toEqual([false, true]);
});

test('the owner of the smaller card against videos pays the difference, and has one card then', async () => {
  await openMainScreen({ change: (player) => Object.assign(player, { level: 6 }) });
  await Zorv.uiManager.show(UIName.PRIVILEGE);
  await game.run(1);
  // Read before anything is bought, while the sample button still offers the smaller card.
  const offer = (await tapCard(LONG_AD, '')).child<UIText>('btnVipSample.lbSample')!;
  expect(offer.text, 'not the gems of the larger card').toContain(String(card(SHORT_AD).rewards[0]!.nums));
  const { x, y } = middleOf(offer.node);
  // A point 50 above the middle of the text, so the area around the label has to react and not
  // only the label.
  const justAbove = { x, y: y + 50 };
  game.press(0, justAbove);
  game.release(0, justAbove);
  expect(await closeRewards()).toBe(2);
  // Spied on only after the smaller card was bought, so the calls counted below belong to the
  // upgrade.
  const pay = vi.spyOn(PaymentUtility, 'requestGamePayment');
  const cell = await tapCard(LONG_AD, 'bgIcon');
  // Read right after the tap, before the purchase has gone through: the smaller card is still
  // owned, and the larger one is on page 1.
  expect([card(SHORT_AD).isPurchase, cell.controller('PurchaseStatus')!.page]).toEqual([true, 1]);
  // The third argument is what gets charged, and it must be the upgrade's own entry.
  expect(pay.mock.lastCall![2]).toBe(card(LONG_AD).upgradeRechargeCfg);
  await closeRewards();
  // An `expireTime` of -1 means that the card does not run out. Page 2 is the look once it is
  // owned.
  expect([card(LONG_AD).expireTime, cell.controller('PurchaseStatus')!.page]).toEqual([-1, 2]);
  expect(card(SHORT_AD).isPurchase).toBe(false);
  await tapCard(LONG_AD, 'bgIcon');
  // Tapping a card that is already owned must not start another payment.
  expect(pay).toHaveBeenCalledOnce();
});

test('an offer closes once it is bought, and another one takes its place; a trial is sold once', async () => {
  await openMainScreen({ change: (player) => Object.assign(player, { level: 6 }) });
  const gift = GameSystem.get(ShopGiftModel).getShowGiftList()[0]!;
  // Shown first so that the card has to replace it in the same window; the gift's node must no
  // longer be running then.
  await Zorv.uiManager.show(UIName.PAILIAN, PaiLianType.GIFT, gift);
  await PromptUtil.showPaiLianVip(ShopVipIds.VIP_FREE_AD_AND_MIX_SAMPLE_CARD);
  expect([text(UIName.PAILIAN, 'day'), viewOf(UIName.PAILIAN).child('gift')!.node.running]).toEqual([
    expect.stringContaining('1'),
    false,
  ]);
  await tap(UIName.PAILIAN, 'vip.bgIcon');
  expect(await closeRewards()).toBe(1);
  expect(viewOf(UIName.PAILIAN)).toBeUndefined();
  expect(card(ShopVipIds.VIP_FREE_AD_AND_MIX_SAMPLE_CARD).isSell).toBe(false);
  await PromptUtil.showPaiLianVip(ShopVipIds.VIP_FREE_AD_AND_MIX_SAMPLE_CARD);
  // The trial may be asked for again, but its buy button must not be there.
  expect(viewOf(UIName.PAILIAN).child('vip.btnBuy')!.node.running).toBe(false);
  await Zorv.uiManager.close(UIName.PAILIAN);

  await Zorv.uiManager.show(UIName.PAILIAN, PaiLianType.GIFT, gift);
  await tap(UIName.PAILIAN, 'gift.BtnPayment');
  await closeRewards();
  // `gift` is the same object as at the start, so it has to learn of its purchase without being
  // fetched again.
  expect([viewOf(UIName.PAILIAN), gift.isPurchasable]).toEqual([undefined, false]);
});

test.each([
  ['a card', ShopType.VIP, MONTHLY, 6],
  ['a gift', ShopType.GIFT, 421, 1],
])('%s that was paid for before the start is offered no longer once it comes', async (_, type, id, rechargeId) => {
  const { net, server, player } = await openMainScreen({ change: (player) => Object.assign(player, { level: 6 }) });
  // The id decides the way: if a gift is found, it is shown as a gift; otherwise the id is taken
  // for a card.
  const offer = GameSystem.get(ShopGiftModel).getGiftById(id);
  if (offer) await Zorv.uiManager.show(UIName.PAILIAN, PaiLianType.GIFT, offer);
  else await PromptUtil.showPaiLianVip(id);
  await game.run(0.6);
  expect(viewOf(UIName.PAILIAN)).toBeDefined();
  // The order is placed on the server alone, without a payment from this client, and fetched
  // afterwards. The open offer must close by itself when the goods arrive.
  const order = server.change(player, (turn) => placeOrder(turn, { type, goods: id, rechargeId }));
  await net.reqShopOrderReward(order);
  await game.run(0.6);
  expect(viewOf(UIName.PAILIAN)).toBeUndefined();
});

test('every gift shows what is in it', async () => {
  await openMainScreen();
  for (const gift of GameSystem.get(ShopGiftModel).getShowGiftList()) {
    await Zorv.uiManager.show(UIName.PAILIAN, PaiLianType.GIFT, gift);
    const shown = textsIn(viewOf(UIName.PAILIAN).child<UIPanel>('gift')!);
    // Catches text keys without a translation, values that were never filled in, and numbers with
    // three or more decimals, such as 0.125.
    expect(shown.join(), String(gift.id)).not.toMatch(/KEY_|NaN|undefined|\.\d{3}/);
    const items = gift.rewards.filter(({ rewardType }) => rewardType === RewardsTypeItem.ITEM);
    // Only item rewards are looked for, each as its count, so 5 must appear as `x5`. Further texts
    // are allowed.
    expect(shown, String(gift.id)).toEqual(expect.arrayContaining(items.map(({ nums }) => `x${nums}`)));
    await Zorv.uiManager.close(UIName.PAILIAN);
  }
});

function textsIn(panel: UIPanel): string[] {
  // Nodes that do not run are left out with everything below them, so a hidden part can't make the
  // test pass.
  const shown = panel.children.filter(({ node }) => node.running);
  return shown.flatMap((child) => {
    if (child instanceof UIText) return child.text;
    // Lists are asked for a cell per item, so each item's texts are read and not just those of the
    // children at hand.
    if (child instanceof UIList) return child.items.flatMap((_, index) => textsIn(child.cellAt(index)!));
    return child instanceof UIPanel ? textsIn(child) : [];
  });
}

test('who would rather own a card than watch a video is led to it, and asked no more once he has it', async () => {
  await openMainScreen({
    change: (player) => {
      player.level = 6;
      // Its gift waits, farther down.
      player.shop.cards[ShopVipIds.VIP_NEW_DOUBLE_WEEKLY_CARD] = { expireTime: -1, dueSince: player.day };
    },
  });
  await PromptUtil.showQuickShop(QuickShopType.COIN);
  const watch = async () => {
    await game.run(0.6);
    tapOn(viewOf(UIName.QUICK_SHOP).child<UIList>('list')!.cellAt(0)!.child('btnVideo')!.node);
    await game.run(0.6);
  };
  await watch();
  await tap(UIName.PROMPT, 'btnBuyCard');
  await game.run(1);
  // The button leads to the cards and nothing more: the prompt is gone, and no purchase has begun.
  expect([viewOf(UIName.PROMPT), PaymentUtility.inPurchase]).toEqual([undefined, false]);
  // The list stays at the top, although the other card has a reward waiting farther down.
  expect(viewOf(UIName.PRIVILEGE).child<UIList>('list')!.scrolled).toBe(0);
  await tapCard(LONG_AD, 'bgIcon');
  await closeRewards();
  await Zorv.uiManager.close(UIName.PRIVILEGE);

  const coins = held(ItemId.COIN);
  await watch();
  // With the card in hand the same tap brings no prompt, and the coins come directly.
  expect(viewOf(UIName.PROMPT)).toBeUndefined();
  expect(held(ItemId.COIN)).toBeGreaterThan(coins);
});

test.each([
  [UIName.PRIVILEGE, 'list', 1],
  [UIName.SHOP_WARDROBE, 'FurnitureList', 0, FurnitureId.PLANTS],
  [UIName.PET_SHOP, 'list'],
  [UIName.TRAVEL_SHOP, 'list'],
  [UIName.GARDEN_SHOP, 'list'],
])(
  'whoever taps twice on what opens %s has not bought what lies under his finger',
  async (name: UIName, path, index = 0, sought?: FurnitureId) => {
    const { net } = await openMainScreen({
      change: (player) => {
        openFunctions(player);
        Object.assign(player.bag, { [ItemId.COIN]: 10_000, [ItemId.GEM]: 1000, [ItemId.GARDEN_CURRENCY]: 1000 });
      },
    });
    // One of these shops buys through a request of its own, so both are watched and the larger
    // count is compared.
    const purchases = [vi.spyOn(net, 'reqShopBuy'), vi.spyOn(net, 'reqGardenShopBuy')];
    await Zorv.uiManager.show(name, sought);
    await game.run(1);
    const cell = viewOf(name).child<UIList>(path)!.cellAt(index) as UIPanel;
    // Takes the spot of the button while the window is open, so that the same spot can be tapped
    // when the window is gone or just coming.
    const tapThere = fingerOn(cell.child('btnBuy')!.node);
    await Zorv.uiManager.close(name);
    await game.run(1);

    // The first tap of the two, made while the window is still closed.
    tapThere();
    await Zorv.uiManager.show(name, sought);
    // The waits add up with the 0.1 after each tap: taps fall after about 0.25, 0.95 and 2.05
    // seconds. The first two must be ignored, and the third has to buy, which shows that the
    // button does wake up.
    for (const [seconds, bought] of [
      [0.25, 0],
      [0.6, 0],
      [1, 1],
    ] as const) {
      await game.run(seconds);
      tapThere();
      await game.run(0.1);
      expect(Math.max(...purchases.map(({ mock }) => mock.calls.length))).toBe(bought);
    }
  },
);
