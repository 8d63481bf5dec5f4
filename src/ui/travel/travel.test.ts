/*
 * Plays whole trips through the real windows: packing, leaving, speeding up, coming home and
 * shopping. Each test logs in with a bag of its own through prepare, taps buttons, lets game time
 * pass with game.run and then looks at the views, the bag or the requests sent. What is changed on
 * the server reaches the client only with a following request, so a change is followed by one
 * before the screen is checked. Spies are set just before the step whose calls are counted.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { openFunctions } from '@test/fixtures/logged-in';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIButton, UIList, UIObject, UIPanel, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { Configs } from '@/game/common/configs';
import { GameConfigUtil } from '@/game/common/game-config';
import { I18n } from '@/game/common/i18n';
import type { Count } from '@/game/common/records';
import { ItemId, NetHttpApi, UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import type { TravelShopItemInfo } from '@/models/travel/travel-shop-item-info';

const { TRAVEL, BE_TRAVELING, TRAVEL_ARRIVE, TRAVEL_SHOP, TASTE_NOT_ENOUGH, ITEM_DETAILS, REWARDS, BUFF } = UIName;
const RICE_BALL = 70010;
const SANDWICH = 70011;
const CLOVER = 70100;
const POSTCARD = 72007;

/**
 * A function and not a constant, so that the view is looked up anew at each use.
 */
const bagList = () => viewOf(TRAVEL).child<UIList<Count>>('bagList')!;
const listed = () => bagList().items.map(({ id, nums }) => [id, nums]);
const isFilled = (slot: string) => viewOf(TRAVEL).child<UIPanel>(slot)!.controller('StateCtrl')!.page === 1;

/**
 * Puts the given counts over those in the player's bag before the main screen opens, then opens
 * the travel window and gives it half a second. The session returned holds the net, the server and
 * the player of this test.
 */
async function prepare(bag: Record<number, number>) {
  const session = await openMainScreen({
    change: (player) => {
      openFunctions(player);
      Object.assign(player.bag, bag);
    },
  });
  await Zorv.uiManager.show(TRAVEL);
  await game.run(0.5);
  return session;
}

/**
 * No frame passes between the two taps, so the second comes before any reply to the first.
 */
function tapTwice({ node }: UIObject) {
  tapOn(node);
  tapOn(node);
}

/** Taps an item of the bag and says yes to what is told about it. */
async function pack(index: number) {
  // The index counts in the list as it is now. An item whose last piece is packed drops out, so
  // pack(0) can mean another item the next time.
  tapOn(bagList().cellAt(index)!.node);
  await game.run(0.6);
  await tap(ITEM_DETAILS, 'btnConfirm');
  await game.run(0.6);
}

test('a bento and two charms are packed; what is packed is no longer in the bag, and comes back', async () => {
  const { net } = await prepare({ [RICE_BALL]: 1, [SANDWICH]: 2, [CLOVER]: 2 });
  await tap(TRAVEL, 'btnSelect0');
  expect(listed()).toEqual([
    [RICE_BALL, 1],
    [SANDWICH, 2],
  ]);
  await pack(0);
  // The only rice ball is packed, 1 − 1 = 0, so its entry is gone, while the sandwiches keep their
  // 2.
  expect([listed(), isFilled('btnSelect0')]).toEqual([[[SANDWICH, 2]], true]);
  await tap(TRAVEL, 'btnSelect3');
  await pack(0);
  await pack(0);
  // Although btnSelect3 was tapped, the first charm goes to the first free place and the second to
  // the other. Both clovers are used, 2 − 2 = 0, which empties the list.
  expect([listed(), isFilled('btnSelect1'), isFilled('btnSelect3')]).toEqual([[], true, true]);
  const isPacked = () => viewOf(TRAVEL).controller('PlacesCtrl')!.page === 1;
  expect(isPacked()).toBe(true);
  // Tapping a filled place takes the charm out again: one clover is back in the list and one stays
  // packed.
  await tap(TRAVEL, 'btnSelect1');
  expect([listed(), isFilled('btnSelect1'), isPacked()]).toEqual([[[CLOVER, 1]], false, false]);

  const start = vi.spyOn(net, 'reqStartTravel');
  await game.run(0.6);
  tapTwice(viewOf(TRAVEL).child('btnStart')!);
  await game.run(0.6);
  // One request for two taps. The bento comes first and the empty charm place is left out, so two
  // ids are sent and not three.
  expect(start.mock.calls).toEqual([[[RICE_BALL, CLOVER]]]);
  expect([viewOf(TRAVEL), viewOf(BE_TRAVELING) !== undefined]).toEqual([undefined, true]);
});

test('what the player buys while he packs can be packed at once', async () => {
  const { server, player } = await prepare({ [RICE_BALL]: 1 });
  const buy = async (id: number) => {
    server.change(player, (turn) => turn.give(id, 1));
    await Zorv.netManager.request(NetHttpApi.GET_BAG, {});
  };
  // No place has been tapped yet, so no kind is chosen and the new clover must not fill the list
  // by itself.
  await buy(CLOVER);
  expect(listed()).toEqual([]);
  await tap(TRAVEL, 'btnSelect0');
  // Now food is the chosen kind, and the change of the bag alone has to renew the list.
  await buy(SANDWICH);
  expect(listed()).toEqual([
    [RICE_BALL, 1],
    [SANDWICH, 1],
  ]);
});

test('nobody leaves without a bento; who has none is told where there are some', async () => {
  await prepare({});
  expect(viewOf(TRAVEL).child('btnStart')!.visible).toBe(false);
  await tap(TRAVEL, 'btnSelect0');
  await game.run(0.5);
  expect(viewOf(TASTE_NOT_ENOUGH)).toBeDefined();
});

test('whoever taps a place for a charm and has none is told so', async () => {
  await prepare({ [RICE_BALL]: 1 });
  await tap(TRAVEL, 'btnSelect0');
  // With a bento packed, the lack of a charm is answered by a toast; without one, the window about
  // missing provisions would open instead.
  await pack(0);
  const toast = vi.spyOn(messages, 'toast');
  await tap(TRAVEL, 'btnSelect1');
  expect(toast).toHaveBeenCalledExactlyOnceWith(I18n.t('KEY_TRAVEL_NO_CHARM'));
});

test('a speed-up runs the clock down before the truck comes home, with a postcard for everybody to see', async () => {
  const session = await prepare({ [RICE_BALL]: 1, [ItemId.SPEED_UP]: 1 });
  await session.net.reqStartTravel([RICE_BALL]);
  session.server.change(session.player, (turn) => {
    // The trip is changed on the server only; the request for TRAVEL_GET_INFO below brings arrival
    // and rewards to the client's model.
    turn.player.travel!.arrival = turn.now + 600;
    turn.player.travel!.rewards = [{ type: 1, id: POSTCARD, nums: 1 }];
  });
  await Zorv.netManager.request(NetHttpApi.TRAVEL_GET_INFO, {});
  await Zorv.uiManager.close(TRAVEL);
  await Zorv.uiManager.show(BE_TRAVELING);
  await game.run(0.5);
  const clock = () => viewOf(BE_TRAVELING).child<UIText>('lbLeftTime')!.text;
  await tap(BE_TRAVELING, 'btnUseSpeedUp');
  // Tapped again while the clock runs down: this must neither start a second run nor ask for
  // another speed-up.
  tapOn(viewOf(BE_TRAVELING).child('btnUseSpeedUp')!.node);
  await game.run(1.5);
  // Halfway through the three seconds, a clock falling from about 600 to 0 shows about 300
  // seconds, so 04 or 05 minutes.
  expect(clock()).toMatch(/00:0[45]:/);
  expect(session.player.bag[ItemId.SPEED_UP] ?? 0).toBe(0);
  // 1.5 + 2.2 seconds are more than the three that the clock needs, so by now it has called back
  // and the arrival is shown.
  await game.run(2.2);
  expect([viewOf(BE_TRAVELING), viewOf(TRAVEL_ARRIVE) !== undefined]).toEqual([undefined, true]);

  // Only the first claim fails; later calls go through to the real method. The window must stay
  // open after the failure so that the second tap can claim again.
  const claim = vi.spyOn(session.net, 'reqTravelReward').mockResolvedValueOnce(null);
  await tap(TRAVEL_ARRIVE, 'btnGet');
  await tap(TRAVEL_ARRIVE, 'btnGet');
  await game.run(0.5);
  expect(viewOf(TRAVEL_ARRIVE).child('illust')).toMatchObject({ visible: true, skin: `icon_item_${POSTCARD}` });
  // The postcard is still arriving, so this third tap must not send a claim: the count below stays
  // at 2.
  tapOn(viewOf(TRAVEL_ARRIVE).child('btnGet')!.node);
  await game.run(2);
  expect([claim.mock.calls.length, viewOf(TRAVEL_ARRIVE), viewOf(REWARDS) !== undefined]).toEqual([2, undefined, true]);
});

test('a trip that ends while the clock still runs down ends with the clock', async () => {
  const session = await prepare({ [RICE_BALL]: 1, [ItemId.SPEED_UP]: 1 });
  await session.net.reqStartTravel([RICE_BALL]);
  session.server.change(session.player, ({ now, player }) => {
    // For the case in the title, what the speed-up leaves of these 1802 seconds has to be shorter
    // than the three seconds for which the clock runs down.
    player.travel!.arrival = now + 1802;
  });
  await Zorv.netManager.request(NetHttpApi.TRAVEL_GET_INFO, {});
  await Zorv.uiManager.close(TRAVEL);
  await Zorv.uiManager.show(BE_TRAVELING);
  await game.run(0.5);
  await tap(BE_TRAVELING, 'btnUseSpeedUp');
  await game.run(5);
  expect([viewOf(BE_TRAVELING), viewOf(TRAVEL_ARRIVE) !== undefined]).toEqual([undefined, true]);
});

test('the travel shop has other goods for nothing, for videos, then for gems, and each is paid once', async () => {
  const session = await prepare({});
  const { net, server } = session;
  await Zorv.uiManager.show(TRAVEL_SHOP);
  await game.run(0.6);
  // Looked up at each use, because the shop is closed and opened again in the middle of the test.
  const view = () => viewOf(TRAVEL_SHOP);
  const goods = () => view().child<UIList<TravelShopItemInfo>>('list')!;
  const refresh = vi.spyOn(net, 'reqShopRefreshTravelItem');
  tapTwice(view().child('btnRefresh')!);
  await game.run(0.5);
  expect(refresh.mock.calls).toEqual([[0]]);

  const { free, ads, gems } = GameConfigUtil.travelShopRefresh;
  // The double tap above spent a single refresh, with cost type 0. This loop sends as many again
  // as `ads` allows, with cost type 1, so that the shop then asks for gems.
  for (let used = free; used < free + ads; used++) await net.reqShopRefreshTravelItem(1);
  const [rolls] = Configs.get('TravelShop')!;
  server.change(session.player, ({ player }) => {
    // The shop is cut down to one article that nobody has bought, and the coins cover its price
    // exactly once. Opening the shop again fetches these goods.
    player.shop.travelGoods = { [rolls!.ID]: 0 };
    player.bag[ItemId.COIN] = rolls!.Price;
  });
  await Zorv.netManager.request(NetHttpApi.GET_BAG, {});
  await Zorv.uiManager.close(TRAVEL_SHOP);
  await Zorv.uiManager.show(TRAVEL_SHOP);
  await game.run(0.6);
  expect([view().controller('RefreshCtrl')!.page, view().child<UIButton>('btnGemRefresh')!.title]).toEqual([
    1,
    `${gems}`,
  ]);

  tapTwice(goods().cellAt<UIPanel>(0)!.child('btnBuy')!);
  await game.run(0.6);
  const [item, nums] = rolls!.Rewards[0]!;
  expect([session.player.bag[ItemId.COIN] ?? 0, session.player.bag[item]]).toEqual([0, nums]);
  expect(goods().items[0]!.numberOfPurchased).toBe(1);

  await Zorv.uiManager.close(REWARDS);
  await tap(TRAVEL_SHOP, 'tokens');
  await game.run(0.5);
  expect([view(), viewOf(BUFF) !== undefined]).toEqual([undefined, true]);
});

test('whoever has left the travel shop does not wait for its next goods', async () => {
  const { net } = await prepare({});
  // The goods are due in two seconds. The three seconds run below go past that moment, so a timer
  // still running after the close would be noticed.
  const travelItem = { items: {}, refreshItemNum: 0, nextRefreshItemTime: Zorv.timeSync.getServerTime() + 2 };
  const ask = vi.spyOn(net, 'reqShopSync').mockResolvedValue({ shop: { travelItem } } as never);
  await Zorv.uiManager.show(TRAVEL_SHOP);
  await game.run(0.6);
  await Zorv.uiManager.close(TRAVEL_SHOP);
  // Forgets the request made on opening, so that only those after the close count.
  ask.mockClear();
  await game.run(3);
  expect(ask).not.toHaveBeenCalled();
});
