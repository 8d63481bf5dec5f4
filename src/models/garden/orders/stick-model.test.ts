/*
 * The vases of the garden are tested against a running server and with hand-made replies. Where
 * the model itself asks for new orders, after a purchase or a change of cards, the tests wait for
 * that second exchange before they look. The rest covers rounding of rewards and of flowers asked
 * for, an unknown vase, and the countdown to midnight.
 */
import { host } from '@engine/host';
import type { SteppedClock } from '@engine/testing';
import { furnishPlayer } from '@server/furnished-player';
import { heard, logIn, openFunctions, pass, receive, settled } from '@test/fixtures/logged-in';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { player } from '@/game/common/player';
import { EventType, FurnitureId, NetHttpApi, ShopType, ShopVipIds } from '@/game/common/vocabulary';
import { StickModel } from './stick-model';

const FIRST = FurnitureId.VASE_BEGIN;
/**
 * Looked up anew on each call. The `!` only quiets the type check: an unknown id still gives
 * undefined, which the last test relies on.
 */
const vase = (id = FIRST) => GameSystem.get(StickModel).getStickFlower(id)!;
const extra = { cfgId: 29, index: FIRST, isUnlock: true };

test('a vase bought as furniture is open at once and has an order', async () => {
  const game = await logIn();
  openFunctions(game.player);
  game.player.bag[1] = 1e6;
  // The second login goes to the same server, so the client starts from the opened functions and
  // the filled bag.
  const { net } = await logIn({ server: game.server });
  const second = FIRST + 1;
  // Buying ahead is refused at level 6 and allowed at 7, so the vase's `CostLevel` lies just
  // between: above 6, at most 7.
  expect([vase(second).isUnlockFurniture(), vase(second).isAdvanceUnlock(6), vase(second).isAdvanceUnlock(7)]).toEqual([
    true,
    false,
    true,
  ]);
  await net.reqPurchaseOfFurniture([{ id: second, level: 1, inUse: true, unlock: true }]);
  // The reply to the purchase makes the model send a request of its own, which nobody awaits. The
  // order and its customer are there only after that one is answered.
  await settled();
  expect(vase(second)).toMatchObject({ isUnlock: true, status: 0 });
  expect([vase(second).conf, vase(second).customer, vase(second).canStick()]).toEqual([
    expect.anything(),
    expect.anything(),
    true,
  ]);
  expect([vase(second).isUnlockFurniture(), vase(second).isAdvanceUnlock(99)]).toEqual([false, false]);
});

test('the bonus raises the rewards of an order, but not its extra one', async () => {
  await logIn();
  const paidWith = async (itemAttr47StickFlowerOrderBonus: number) => {
    await receive(NetHttpApi.GARDEN_V2_GET_STICK_FLOWER_DATA, {
      itemAttr47StickFlowerOrderBonus,
      stickFlowers: [extra],
    });
    return vase().rewards.map(({ nums }) => nums);
  };
  // With 50 the factor is 1.5: 15 gives 22.5 and 3 gives 4.5, both rounded down, while the extra 1
  // stays. Unlike with phone orders, a bonus of 0 sets the factor back to 1.
  expect([await paidWith(50), await paidWith(0)]).toEqual([
    [22, 4, 1],
    [15, 3, 1],
  ]);
});

test('an order promises what it pays, also when the card that doubles it begins and ends', async () => {
  const game = await logIn();
  game.server.change(game.player, (turn) => furnishPlayer(turn, 12));
  const { net, player, server } = await logIn({ server: game.server });
  await pass(1);
  const promised = () => vase().rewards.map(({ nums }) => nums);
  const usual = promised();
  const ends = player.seen + 60;
  server.change(player, (turn) => {
    turn.player.shop.cards[ShopVipIds.VIP_GARDEN_DOUBLE_ORDER_CARD] = { expireTime: ends, dueSince: 0 };
  });
  // The card was put on the server behind the client's back. Syncing the shop shows it to the
  // model, which sees a changed set of card ids and asks for the orders again.
  await net.reqShopSync(ShopType.VIP);
  await settled();
  expect(promised()[0]).toBe(2 * usual[0]!);
  // Goes past the 60 that the card lasts. The test asks for nothing itself, so the usual rewards
  // must come back by the model following the cards.
  await pass(61);
  expect(promised()).toEqual(usual);
});

test('collectibles lower what an order asks for, in whole flowers', async () => {
  await logIn();
  await receive(NetHttpApi.GARDEN_V2_STICK_FLOWER, { stickFlower: extra });
  const asked = () =>
    vase()
      .getStickFlowerCondition()
      .map(({ nums }) => nums);
  expect(asked()).toEqual([4, 3, 2]);
  vi.spyOn(player, 'globalStat').mockImplementation((_stat, base) => base / 2);
  // Halving 3 gives 1.5, which is rounded up to 2: an order never asks for part of a flower.
  expect(asked()).toEqual([2, 2, 1]);
  vi.restoreAllMocks();
});

test('a vase that does not exist changes nothing; new orders come at midnight', async () => {
  await logIn();
  const updates = heard(EventType.VASE_UPDATE);
  await receive(NetHttpApi.GARDEN_V2_STICK_FLOWER, { stickFlower: { ...extra, index: 61 } });
  // The unknown index is skipped and no vase is made for it, yet the update event is still sent
  // once.
  expect([updates.length, vase(61)]).toEqual([1, undefined]);
  (host.clock as SteppedClock).advance(11.5 * 3600 * 1000);
  // After 11.5 hours half an hour is left, so the stepped clock stood at noon.
  expect(vase().getLeftRefreshTime()).toBe('00:30:00');
});
