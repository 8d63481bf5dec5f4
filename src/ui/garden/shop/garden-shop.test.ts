/*
 * Opens the garden shop in a logged-in session and checks it from outside: what a purchase does to
 * the bag and which windows it opens, and which goods reach the list in which order. Both tests
 * start with openShop, which sets the clover and leaves no GROWING_UP. Time passes only as
 * game.run is told, so each step has to run long enough for the window to catch up.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { openFunctions, receive } from '@test/fixtures/logged-in';
import { openMainScreen, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIPanel } from '@uikit';
import { expect, test, vi } from 'vitest';
import { Configs } from '@/game/common/configs';
import { ItemId, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import type { GardenShopGoodsInfo } from '@/models/garden/older-garden/garden-shop-goods-info';

const { GARDEN_CURRENCY, GROWING_UP } = ItemId;
const goods = () => viewOf(UIName.GARDEN_SHOP).child<UIList<GardenShopGoodsInfo>>('list')!;

async function openShop(clover: number) {
  const session = await openMainScreen({
    change: (player) => {
      openFunctions(player);
      Object.assign(player.bag, { [GARDEN_CURRENCY]: clover, [GROWING_UP]: 0 });
    },
  });
  await Zorv.uiManager.show(UIName.GARDEN_SHOP);
  // Longer than the quarter of a second for which the window holds its goods back; before that the
  // list has no goods to tap.
  await game.run(1);
  return session;
}

async function buyTwice(index: number) {
  const button = goods().cellAt<UIPanel>(index)!.child('btnBuy')!;
  tapOn(button.node);
  // Comes before the game runs on, so a purchase that did not hold back the second tap would be
  // sent twice.
  tapOn(button.node);
  await game.run(0.6);
}

test('clover buys goods once a tap; without enough of it there is a way to more', async () => {
  const { net } = await openShop(5);
  const buy = vi.spyOn(net, 'reqGardenShopBuy');
  await buyTwice(0);
  // One request for goods 1 in spite of two taps: 5 clover become 0, and 0 GROWING_UP become 5.
  expect([buy.mock.calls, Utils.getItemNums(GROWING_UP), Utils.getItemNums(GARDEN_CURRENCY)]).toEqual([[[1]], 5, 0]);
  expect(Zorv.uiManager.isOpen(UIName.REWARDS)).toBe(true);
  await Zorv.uiManager.close(UIName.REWARDS);
  await game.run(0.5);
  // With 0 clover left the controller stops before the request, so the count of calls stays at 1.
  await buyTwice(0);
  expect([buy.mock.calls.length, Zorv.uiManager.isOpen(UIName.QUICK_SHOP)]).toEqual([1, true]);
});

test('the shelf holds what costs clover, in the order of its table', async () => {
  await openShop(0);
  const [first, second, third] = Configs.get('FlowerShop')!;
  const rows = [
    { ...first!, Sort: 9 },
    { ...second!, BuyType: 1 },
    { ...third!, Sort: 9 },
  ];
  // Ignores the name of the table, so it stands only while the reply is taken in.
  vi.spyOn(Configs, 'get').mockImplementation(((_table: string, id: number) =>
    rows.find(({ ID }) => ID === id)) as never);
  await receive('/garden/newGetShopInfo', {
    dayWatchAdGetCnt: 0,
    shopList: [3, 2, 1].map((id) => ({ id, DayPayCnt: 0 })),
  });
  vi.mocked(Configs.get).mockRestore();
  // Goods 2 drop out because of their BuyType. Goods 1 and 3 tie at Sort 9, and a stable sort
  // leaves ties as they are, so their order has to come from the model and not from the reply,
  // which names 3 first.
  expect(goods().items.map(({ id }) => id)).toEqual([1, 3]);
});
