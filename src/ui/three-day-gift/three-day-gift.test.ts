/*
 * Plays the two gifts of three days from purchase to the last claim, on the main screen with a
 * server behind it. GiftBagCtrl tells which gift is shown, counted from 0, and StateCtrl its
 * state: 0 can be claimed, 1 can be bought, 2 has to wait. Time is moved by whileAway, and states
 * that would take days to reach are written straight into the server's data.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { grant } from '@server/rules/rewards';
import { redDot, whileAway } from '@test/fixtures/logged-in';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIPanel, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { ItemId, RedDotNames, RewardsTypeItem, ShopType, UIName } from '@/game/common/vocabulary';
import { BagModel } from '@/models/bag/bag-model';
import { StaffUtility } from '@/models/staff/staff-utility';
import { ThreeDayGiftModel } from '@/models/three-day-gift/three-day-gift-model';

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
  // Gift 2 is on page 1 and is still for sale.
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
  // Two taps make one request, for gift 2; it brings 100 gems and closes the window.
  expect([claim.mock.calls, gems() - before, viewOf(GIFT)]).toEqual([[[2]], 100, undefined]);
  expect(Zorv.uiManager.isOpen(UIName.REWARDS)).toBe(true);
  await Zorv.uiManager.close(UIName.REWARDS);

  await openGift();
  // Opened without an id: gift 2 has nothing more for today, so gift 1 is chosen, as it can still
  // be bought.
  expect([page('GiftBagCtrl'), page('StateCtrl')]).toEqual([0, 1]);
  await tap(GIFT, 'btnGiftBag1');
  // The second gift is bought but has to wait, so the tap on its button below sends no request and
  // the count stays at one.
  expect(page('StateCtrl')).toBe(2);
  await tap(GIFT, 'btnGet');
  expect(claim).toHaveBeenCalledOnce();
});

test('its employee does at least the service that it promises', async () => {
  await openMainScreen();
  await openGift(1);
  const { staffId, quality } = GameSystem.get(ThreeDayGiftModel).staffRewardInfos[0]!;
  const least = StaffUtility.getInitServiceScore(staffId, quality);
  // The character before the number must not be a digit; otherwise a 120 would pass for an
  // expected 20.
  expect(viewOf(GIFT).child<UIText>('lbAttribute')!.text).toMatch(new RegExp(`\\D${least}$`));
});

test('its later days open at midnight, in a game that runs on as well', async () => {
  await openMainScreen();
  await openGift(2);
  await tap(GIFT, 'btnBuy');
  await game.run(1);
  const states = [];
  // Added up, these are 11.9, 12.1, 15.1, 35.9 and 36.1 hours. The second day opens between the
  // first two and the third between the last two, so midnights lie 12 and 36 hours after the
  // start.
  for (const hours of [11.9, 0.2, 3, 20.8, 0.2]) {
    whileAway(hours * 3600);
    await game.run(2);
    const days = GameSystem.get(ThreeDayGiftModel).threeDayGiftList.get(2)!.giftRewardsList.values();
    states.push([...days].map(({ status }) => status));
  }
  // 1 is a day that is open, 0 one that is still to come; nothing is claimed in between, so opened
  // days stay at 1.
  expect(states).toEqual([
    [1, 0, 0],
    [1, 1, 0],
    [1, 1, 0],
    [1, 1, 0],
    [1, 1, 1],
  ]);
  expect([page('StateCtrl'), redDot(RedDotNames.THREE_DAY_GIFT)]).toEqual([0, true]);
});

test('whoever has its outfit is shown gems in its place before paying, and gets them', async () => {
  const first = await openMainScreen();
  first.server.change(first.player, (turn) => grant(turn, [[RewardsTypeItem.SKIN, 10902, 1]]));
  // The main screen is opened anew on the same server, so the client starts with the outfit
  // already owned.
  const { net, player, server } = await openMainScreen({ server: first.server });
  await openGift(1);
  // The cell of the third day, whose two rewards both appear as 100 gems.
  const day = viewOf(GIFT).child<UIList>('list')!.cellAt(2)!;
  expect(['first', 'second'].map((name) => day.child<UIText>(`${name}.nums`)!.text)).toEqual(['x100', 'x100']);

  server.change(player, ({ player: { shop }, now }) => {
    // Bought three days ago, with two days taken and the third not, so the claim below brings that
    // day alone: 2 × 100 gems.
    shop.loginGifts[1] = { days: [2, 2, 0], FirstBuyTime: now - 3 * 86_400 };
  });
  const before = player.bag[ItemId.GEM]!;
  await net.reqShopSync(ShopType.LOGIN_GIFT);
  await tap(GIFT, 'btnGet');
  await game.run(0.6);
  expect(gems() - before).toBe(200);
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
  // Opened and closed again without the tap, the window leaves no reminder time behind.
  expect(until()).toBeUndefined();
});
