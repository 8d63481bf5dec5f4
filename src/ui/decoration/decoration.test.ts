/*
 * Plays the decoration shop, its details window and the purchases behind them against a test
 * server. `openShop` starts a session and follows a link into the shop; `rows` gives the list of
 * pieces and `levelsOf` the cells within one of them. Tests that follow a purchase through add
 * `FurnitureSystem` themselves, since it turns the events into requests. Ads, camera and effects
 * are replaced where a test has to decide when they end or count them.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIPanel, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { HttpUtility } from '@/framework/net/http-utility';
import { Configs } from '@/game/common/configs';
import { CostType } from '@/game/common/cost-type';
import { I18n } from '@/game/common/i18n';
import type { FurnitureLevelRow } from '@/game/common/rows';
import { EventType, FurnitureId, ItemId, NetHttpApi, QuickShopType, RoomType, UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { AdsUtility } from '@/services/ads-utility';
import { EffectManager } from '@/services/effect-manager';
import { PromptUtil } from '@/services/prompt-util';
import { JumpUtil } from '@/ui/jump-util';
import { CameraUtility } from '@/world/map/camera-utility';
import { GameMapManager } from '@/world/map/game-map-manager';
import { FurnitureSystem } from './furniture-system';
import type { UIBuildingItem } from './ui-building-item';
import type { UIDecorationWindow } from './ui-decoration-window';

const TABLE = FurnitureId.DINING_TABLE_BEGIN;
const owned = (level: number, inUse: boolean) => ({ id: TABLE, level, inUse, unlock: true });

/** A restaurant with the first two levels of the first table. */
const openShop = async (link = `Decoration.jump.1.${TABLE}.3`, level = 3) => {
  // With level 1 owned and level 2 in use, level 3 is the next one to buy, and the default link
  // names it.
  const session = await openMainScreen({
    change: (player) => {
      player.level = level;
      player.furniture.push(owned(1, false), owned(2, true));
      player.bag[ItemId.COIN] = 5000;
    },
  });
  // The parts after `jump` are room, piece and level, in the order in which
  // `showCheapestFurniture` writes them.
  JumpUtil.jump(link);
  await game.run(1);
  return session;
};

/**
 * Each cell of this list is a row for one piece, with a list of its levels inside.
 */
const rows = () => viewOf(UIName.DECORATION).child<UIList>('buildingList')!;
const pageOf = (view: UIPanel, controller: string) => view.controller(controller)!.page;

function levelsOf(row: UIPanel) {
  const list = row.child<UIList>('List')!;
  // Wide enough for all levels to have a cell at once; otherwise `cellAt` could come back empty
  // for those outside the view. The list keeps this width for the rest of the test.
  list.width = 10_000;
  return Array.from({ length: list.count }, (_, index) => list.cellAt(index)!);
}

test('a link leads to the level it names, and levels that can be had come first', async () => {
  await openShop();
  const row = rows().cellAt(0)!;
  const cells = levelsOf(row);
  await game.run(1);
  const shown = cells.map((cell) => [
    ((cell as UIBuildingItem).subject as FurnitureLevelRow).Level,
    pageOf(cell, 'StateCtrl'),
    pageOf(cell, 'ShowCtrl'),
  ]);
  // Each entry is level, state and mark. The states follow `Ownership`: 0 in use, 1 owned, 2
  // missing, 3 locked. Level 8 is missing but within reach, so it stands before the locked level
  // 4, and only level 3 from the link is marked.
  expect(shown.slice(0, 5)).toEqual([
    [1, 1, 0],
    [2, 0, 0],
    [3, 2, 1],
    [8, 2, 0],
    [4, 3, 0],
  ]);
  // Level 8 is not sold here, so `showCost` writes a text in place of a price.
  expect(cells[3]!.child<UIText>('cost')!.text).toBe('活动获取');
});

test('a piece of an event that is still locked says when it opens, and the shop stays', async () => {
  await openShop();
  await Zorv.uiManager.show(UIName.BUILDING_DETAILS, Configs.get('FurnitureLevel', 8, TABLE)!);
  await tap(UIName.BUILDING_DETAILS, 'BtnBuy');
  expect(Zorv.uiManager.getTop()!.uiname).toBe(UIName.BUILDING_DETAILS);
});

test('rooms that are closed say when they open, and sell nothing', async () => {
  await openShop('Decoration.jump.3.50.1');
  const view = viewOf(UIName.DECORATION);
  // Page 2 of `ToggleCtrl` is the garden's tab, and page 0 of `UnlockState` means closed.
  expect([pageOf(view, 'ToggleCtrl'), pageOf(view, 'UnlockState'), rows().count]).toEqual([2, 0, 0]);
  expect(view.child<UIText>('UnlockRestaurantLv.lbLv')!.text).toContain('二星灯火餐车');

  await tap(UIName.DECORATION, 'tabTruck');
  expect([pageOf(view, 'UnlockState'), rows().count > 10]).toEqual([2, true]);
});

test('enough videos or tickets open the garden, one at a time, as soon as there is a way to it', async () => {
  const link = 'Decoration.jump.3.50.1';
  // At level 3 the garden cannot be opened yet, so the button is not on the screen; the session at
  // level 4 below has it.
  await openShop(link);
  expect(viewOf(UIName.DECORATION).child('btnUnlock')!.node.running).toBe(false);

  const session = await openShop(link, 4);
  const post = vi.spyOn(session.net, 'post');
  session.player.bag[ItemId.AD_FREE] = 3;
  // `watch` keeps the `success` of the latest ad, so a video ends only when the test says so. The
  // first is paid with a ticket, the later ones by watching.
  let [watch, videos] = [() => {}, 0];
  vi.spyOn(AdsUtility, 'showRewardedVideoAd').mockImplementation(({ success }) => {
    videos++;
    watch = () => success(videos === 1 ? CostType.TICKET : CostType.VIDEO);
  });
  const needed = Configs.get('GameConfig', 'Key', 'FlowerUnlock')!.ParamNumArr[1]!;
  for (let video = 0; video < needed; video++) {
    await tap(UIName.DECORATION, 'btnUnlock');
    // The second tap comes while the first video still runs and must not start another, or
    // `videos` would exceed `needed`.
    await tap(UIName.DECORATION, 'btnUnlock');
    watch();
    await game.run(0.1);
  }
  // Each video leads to one request, and the single ticket used leaves 2 of 3.
  expect([videos, post.mock.calls.length, session.player.bag[ItemId.AD_FREE]]).toEqual([needed, needed, 2]);
  expect([pageOf(viewOf(UIName.DECORATION), 'UnlockState'), rows().count > 5]).toEqual([2, true]);

  // A new session on the same server shows that the garden stays open there, not just in the
  // window.
  await openMainScreen({ server: session.server });
  for (const name of ['BtnMap_0', 'BtnMap_1']) await tap(UIName.RESTAURANT, `btnMap.${name}`);
  expect(GameSystem.get(GameMapManager).isCurrentMap(RoomType.GARDEN)).toBe(true);
});

// These pages are not numbered like those of the shop's cells: here 0 is locked and 2 is in use,
// while in a cell 0 is in use and 3 is locked.
test.each([
  ['locked', 4, 0, []],
  ['on sale', 3, 1, ['BtnBuy']],
  ['in use', 2, 2, []],
  ['owned', 1, 3, ['BtnUse']],
  ['of an event', 8, 4, ['BtnBuy']],
])('a level that is %s', async (_, level, state, buttons) => {
  await openShop();
  await Zorv.uiManager.show(UIName.BUILDING_DETAILS, Configs.get('FurnitureLevel', level, TABLE)!);
  const view = viewOf(UIName.BUILDING_DETAILS);
  expect(pageOf(view, 'StateCtrl')).toBe(state);
  expect(['BtnBuy', 'BtnUse'].filter((name) => view.child(name)!.node.running)).toEqual(buttons);
});

// An arrow stands only where the level would change the score: level 3 against level 2 in use
// gives 15 → 25, while level 2 itself gives just 15.
test.each([
  [TABLE, 3, '环境 15 → 25'],
  [TABLE, 2, '环境 15'],
  [TABLE + 1, 1, '环境 11'],
])('piece %i at level %i tells what becomes of the yard', async (id, level, text) => {
  await openShop();
  await Zorv.uiManager.show(UIName.BUILDING_DETAILS, Configs.get('FurnitureLevel', level, id)!);
  expect(viewOf(UIName.BUILDING_DETAILS).child<UIText>('n51')!.text).toBe(text);
});

test.each([
  [TABLE, 3],
  [FurnitureId.DINING_CAR_MAP, 3],
])('what piece %i promises in a yard with better grounds flies up afterwards', async (id, level) => {
  const { player, server } = await openShop();
  // The grounds, the level and the coins are changed on the server, so the main screen is opened
  // again below to start from them.
  server.change(player, (turn) => {
    turn.player.furniture.push({ id: FurnitureId.BARBECUE_MAP, level: 4, inUse: true, unlock: true });
    turn.player.level = 20;
    turn.give(ItemId.COIN, 1_000_000);
  });
  await openMainScreen({ server });
  Zorv.controllerManager.addController(FurnitureSystem);
  const fly = vi.spyOn(EffectManager.getInstance(), 'scoreFly').mockImplementation(() => {});
  await Zorv.uiManager.show(UIName.BUILDING_DETAILS, Configs.get('FurnitureLevel', level, id)!);
  // Read before the purchase, so that the promise is compared with what flies up later.
  const promise = viewOf(UIName.BUILDING_DETAILS).child<UIText>('n51')!.text;
  const [, gain] = promise.match(/\(\+(\d+)\)/) ?? [];
  const [, from, to] = promise.match(/(\d+) → (\d+)$/) ?? [];
  await tap(UIName.BUILDING_DETAILS, 'BtnBuy');
  await game.run(3);
  // A gain written as (+N) is taken as it stands; without one it is the difference, so 15 → 25
  // would give 10. The list with one entry also proves that the score flies up once.
  expect(fly.mock.calls.map(([, , , flown]) => flown)).toEqual([Number(gain ?? Number(to) - Number(from))]);
});

test('a piece is paid for once, stands in the yard, and is shown to the player', async () => {
  const { net } = await openShop();
  Zorv.controllerManager.addController(FurnitureSystem);
  const post = vi.spyOn(net, 'post');
  const show = vi.spyOn(CameraUtility, 'toBuilding').mockImplementation(() => {});
  // Picks the cell that the link has marked, which is level 3.
  const [cell] = levelsOf(rows().cellAt(0)!).filter((one) => pageOf(one, 'ShowCtrl') === 1);
  tapOn(cell!.node);
  await tap(UIName.BUILDING_DETAILS, 'BtnBuy');
  expect(Zorv.uiManager.getTop()).toBeNull();
  expect(show).toHaveBeenCalledExactlyOnceWith([TABLE], expect.any(Function));

  const again = [{ ...owned(1, true), id: FurnitureId.DINING_TABLE_BEGIN + 1 }];
  Zorv.eventManager.emit(EventType.PURCHASE_OF_FURNITURE, again);
  // Sent while the first order is still open: `onOrder` already holds this id and level, so the
  // handler returns without a request.
  Zorv.eventManager.emit(EventType.PURCHASE_OF_FURNITURE, again);
  await game.run(0.1);
  const orders = post.mock.calls.filter(([path]) => path === NetHttpApi.FURNITURE_OF_PURCHASE);
  // Two orders for three attempts: level 3 from the window, and the other table once.
  expect(orders.map(([, body]) => body)).toEqual([{ furnitureList: [owned(3, true)] }, { furnitureList: again }]);
});

test.each([
  ['lands again before the player, who comes from another room', RoomType.BBQ, 1],
  ['lands once where he is', RoomType.KITCHEN, 0],
])('a piece %s', async (_, from, times) => {
  await openShop();
  Zorv.controllerManager.addController(FurnitureSystem);
  const playBornEffect = vi.fn();
  // Stands in for whatever piece is asked for, and counts only the landings that `land` repeats.
  // The usual landing is not seen here, hence 0 for a player who stays in his room.
  vi.spyOn(Zorv.entityManager, 'getEntityByTypeAndId').mockReturnValue(
    Object.assign(Object.create(null), { playBornEffect }),
  );
  const room = vi.spyOn(GameMapManager.prototype, 'gameMapType', 'get').mockReturnValue(from);
  // Moves the player to the kitchen before calling back, as the camera would. `showPieces` noted
  // the room earlier, so coming from `BBQ` it finds a different one and plans the second landing,
  // while from `KITCHEN` it does not.
  vi.spyOn(CameraUtility, 'toBuilding').mockImplementation((_, onShown) => {
    room.mockReturnValue(RoomType.KITCHEN);
    onShown?.();
  });
  Zorv.eventManager.emit(EventType.PURCHASE_OF_FURNITURE, [owned(3, true)]);
  // Has to outlast `CLOUD_SECONDS`, after which `land` runs.
  await game.run(1);
  expect(playBornEffect).toHaveBeenCalledTimes(times);
});

test('a piece that is long in coming is said to be on its way', async () => {
  await openShop();
  Zorv.controllerManager.addController(FurnitureSystem);
  const toast = vi.spyOn(messages, 'toast');
  // This request never ends, so `deliver` stays at its `await` and the notice is all that can
  // appear.
  vi.spyOn(HttpUtility, 'post').mockReturnValueOnce(new Promise(() => {}));
  Zorv.eventManager.emit(EventType.PURCHASE_OF_FURNITURE, [owned(3, true)]);
  await game.run(2);
  expect(toast).toHaveBeenCalledWith(I18n.t('KEY_WINDOW_AWAITED'), true);
});

test('who lacks coins is shown where there are more', async () => {
  const { server, player } = await openShop();
  await Zorv.uiManager.show(UIName.BUILDING_DETAILS, Configs.get('FurnitureLevel', 3, TABLE)!);
  const offer = vi.spyOn(PromptUtil, 'showQuickShop').mockResolvedValue();
  const { Cost } = Configs.get('FurnitureLevel', 3, TABLE)!;
  // Leaves the player one coin less than the cost: from 5000 coins, 5000 - Cost + 1 are taken and
  // Cost - 1 remain.
  server.change(player, (turn) => turn.take(ItemId.COIN, player.bag[ItemId.COIN]! - Cost + 1));
  // Asks for the bag so that the open window learns of the smaller sum and changes the color of
  // its price.
  await Zorv.netManager.request(NetHttpApi.GET_BAG, {});
  expect(pageOf(viewOf(UIName.BUILDING_DETAILS), 'n34.Color')).toBe(1);
  await tap(UIName.BUILDING_DETAILS, 'BtnBuy');
  expect(offer).toHaveBeenCalledExactlyOnceWith(QuickShopType.COIN);
  expect(viewOf(UIName.BUILDING_DETAILS)).toBeDefined();
});

test('from a garden that lacks nothing the way leads to a piece for the yard', async () => {
  const field = { ...owned(2, true), id: FurnitureId.FARMLAND_BEGIN };
  // `Object.assign` replaces the whole furniture list, so the field is all that the player owns.
  await openMainScreen({ change: (player) => Object.assign(player, { level: 5, furniture: [field] }) });
  GameSystem.get(GameMapManager).switch(RoomType.GARDEN);
  await game.run(1.5);
  await tap(UIName.RESTAURANT, 'btnDecoration');
  await game.run(1);
  // With nothing left for the garden, the search is made again for the yard; page 0 is its tab,
  // and one level there is marked.
  expect([pageOf(viewOf(UIName.DECORATION), 'ToggleCtrl'), markedIn(rows())]).toEqual([0, 1]);
});

/**
 * Rows without a cell are skipped, so only those that the list has built are counted. The test
 * above may use this constant because its body runs after the whole module has loaded.
 */
const markedIn = (list: UIList) => {
  const cells = Array.from({ length: list.count }, (_, index) => list.cellAt(index)).flatMap((row) =>
    row ? levelsOf(row) : [],
  );
  return cells.filter((cell) => pageOf(cell, 'ShowCtrl') === 1).length;
};

test('a hint hears where the cell stands that it points at', async () => {
  await openMainScreen();
  await Zorv.uiManager.show(UIName.DECORATION);
  const window = Zorv.uiManager.get(UIName.DECORATION) as UIDecorationWindow;
  const places: object[] = [];
  // Nothing is returned while the cell is not in place yet; the callback gets its position and
  // size later, and just once.
  expect(window.setScrollTo(TABLE, 1, false, (place) => places.push(place))).toBeUndefined();
  await game.run(2);
  expect(places).toEqual([expect.objectContaining({ width: 232, height: 304 })]);
  // Now that the list stands at the piece, the row comes back at once and no callback is needed.
  expect(window.setScrollTo(TABLE, 1)).toBe(rows().cellAt(0));
});

test('a gift shows each of its pieces before it is paid for', async () => {
  await openMainScreen();
  // Takes the first item whose gift is not empty. Each entry of `ItemGift` has the piece's id
  // second and its level third.
  const { ID, ItemGift } = Configs.get('Item')!.find((item) => item.ItemGift.length)!;
  await Zorv.uiManager.show(UIName.FURNITURE_PREVIEW, ID);
  await game.run(1);
  const list = viewOf(UIName.FURNITURE_PREVIEW).child<UIList>('list')!;
  const names = ItemGift.map((_, index) => list.cellAt(index)!.child<UIText>('lbName')!.text);
  // The preview must keep the order of the gift, as the names are compared one by one.
  expect(names).toEqual(ItemGift.map(([, id, level]) => I18n.t(Configs.get('FurnitureLevel', level!, id!)!.Name)));
});
