/*
 * Plays the garden store through its screens and checks both the requests sent and what the window
 * then shows. openStore sets up a player with 3 tulips and 7 sunflowers, adds what the test wants
 * in the bag and opens the chosen tab. The tests then tap, let the game run for a while and look
 * at the result.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIButton, UIList, UIProgressBar, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { EventType, ItemId, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { messages } from '@/game/widgets/messages';
import type { ItemModel } from '@/models/bag/item-model';
import { WarehouseTabType } from './ui-garden-warehouse-controller';

const STORE = UIName.GARDEN_WAREHOUSE;
const PLANK = 303;
const [TULIP, SUNFLOWER] = [62001, 62002];
/**
 * Looked up at each call, since a view kept from before would be outdated once the store is closed
 * and opened again.
 */
const list = (name: string) => viewOf(STORE).child<UIList<ItemModel>>(name)!;
const bar = () => viewOf(STORE).child<UIProgressBar>('ProgressBar')!;

async function openStore(tab?: WarehouseTabType, bag: Record<number, number> = {}) {
  const session = await openMainScreen({
    change: (player) => {
      player.level = 12;
      player.mainTask.id = 100;
      Object.assign(player.bag, { [TULIP]: 3, [SUNFLOWER]: 7, ...bag });
    },
  });
  await Zorv.uiManager.show(STORE, tab);
  await game.run(1);
  return session;
}

test('flowers are sold as often as the player agrees, also after many visits', async () => {
  const { net } = await openStore();
  // Handlers left over from earlier visits would multiply the requests, which the single sale
  // expected below would reveal.
  for (let visit = 0; visit < 3; visit++) {
    await Zorv.uiManager.close(STORE);
    await Zorv.uiManager.show(STORE, WarehouseTabType.FLOWER, true);
    await game.run(1);
  }
  // The bar counts flowers of both kinds, 3 + 7 = 10, in room for 32.
  expect([list('list1').items.map(({ id }) => id), bar().value, bar().max]).toEqual([[SUNFLOWER, TULIP], 10, 32]);

  const sell = vi.spyOn(net, 'reqSellFlower');
  tapOn(list('list1').cellAt(1)!.node);
  await game.run(0.6);
  await tap(UIName.ITEM_DETAILS, 'operation.add');
  await game.run(0.6);
  tapOn(viewOf(UIName.ITEM_DETAILS).child('btnSell')!.node);
  // Comes straight after the tap on the sell button, while that sale is still under way, and must
  // not cause a second request.
  Zorv.eventManager.emit(EventType.SELL_FLOWER, 1);
  await game.run(0.6);
  expect(sell.mock.calls).toEqual([[[{ flowerId: TULIP, sellNum: 2 }]]]);
  // Two of three tulips are sold, so 0 is too few and 4 more than the one left.
  for (const count of [0, 4]) Zorv.eventManager.emit(EventType.SELL_FLOWER, count);
  expect([sell.mock.calls.length, Utils.getItemNums(TULIP)]).toEqual([1, 1]);
  tapOn(list('list1').cellAt(0)!.node);
  expect(Zorv.uiManager.isOpen(UIName.ITEM_DETAILS), 'the next kind').toBe(true);
  await game.run(1);
  expect(bar().value).toBe(8);
});

test('what helps flowers to grow has a shelf of its own', async () => {
  await openStore(WarehouseTabType.ITEM, { [ItemId.SOIL_FOR_CULTIVATION]: 4, [ItemId.GROWING_UP]: 5 });
  const shown = list('list1').items.map(({ id }) => id);
  expect(shown).toEqual(expect.arrayContaining([ItemId.SOIL_FOR_CULTIVATION, ItemId.GROWING_UP]));
  // The tulips are in the bag too, but belong on the other shelf.
  expect(shown).not.toContain(TULIP);
});

test('more room costs what the question says, and needs it', async () => {
  const { net, server, player } = await openStore(WarehouseTabType.FLOWER, { [PLANK]: 1 });
  const [build, complain] = [vi.spyOn(net, 'reqUpgradeGardenHouse'), vi.spyOn(messages, 'toast')];
  const question = (path: string) => viewOf(UIName.GARDEN_EXPANSION).child<UIText>(path)!.text;
  await tap(STORE, 'btnAdd');
  await game.run(0.6);
  // The next size costs two planks and the player has one, hence '1/2'.
  expect(['lbRoom', 'lbNextRoom', 'parameter'].map(question)).toEqual(['32', '48', '1/2']);
  expect(viewOf(UIName.GARDEN_EXPANSION).controller('GiftCtrl')!.page).toBe(1);
  await tap(UIName.GARDEN_EXPANSION, 'BtnConfirm');
  // Agreeing without enough planks brings one message and no request.
  expect([build.mock.calls.length, complain.mock.calls.length]).toEqual([0, 1]);

  server.change(player, (turn) => turn.give(PLANK, 1));
  // The second plank was given on the server, so the client has to fetch the bag before it can
  // count it.
  await net.reqGetBag();
  await tap(STORE, 'btnAdd');
  await tap(UIName.GARDEN_EXPANSION, 'BtnConfirm');
  await game.run(1);
  expect([build.mock.calls.length, Utils.getItemNums(PLANK), bar().max]).toEqual([1, 0, 48]);
});

test('kinds of flowers are bought for the coins of their shop', async () => {
  await openStore(undefined, { [ItemId.GARDEN_CURRENCY]: 700 });
  // The helper types its entries as ItemModel, while this list holds flower kinds, of which only
  // the id is needed.
  const kinds = list('list2') as unknown as UIList<{ id: number }>;
  const cell = (id: number) => kinds.cellAt(kinds.items.findIndex((kind) => kind.id === id))!;
  expect(kinds.items.map(({ id }) => id)).toEqual([9, 10, 11]);
  expect([cell(11).child<UIButton>('BtnUnlock')!.title, cell(9).child('BtnUnlock')!.visible]).toEqual(['700', false]);

  tapOn(cell(10).node);
  await game.run(0.6);
  // The tap on kind 10 opens the ways to get something instead of the question whether to buy.
  expect([Zorv.uiManager.isOpen(UIName.ITEM_GET_WAY), Zorv.uiManager.isOpen(UIName.PROMPT)]).toEqual([true, false]);
  await Zorv.uiManager.close(UIName.ITEM_GET_WAY);
  await game.run(0.6);
  tapOn(cell(11).child('BtnUnlock')!.node);
  await game.run(0.6);
  await tap(UIName.PROMPT, 'btnConfirm');
  await game.run(0.6);
  // Kind 11 costs 700, exactly what the player was given.
  expect(Utils.getItemNums(ItemId.GARDEN_CURRENCY)).toBe(0);
});
