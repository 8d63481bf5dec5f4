/*
 * Walks through the collection: putting up, stars, qualities, the preview and the filter of the
 * shelf. openShelf() sets the bag and at most one owned collectible before login, then shows the
 * shelf. The helpers look up views and data afresh at each call, so expectations see the state
 * after the last step. After a tap that opens a window or asks the server, game.run() gives the
 * result time to appear.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { openFunctions } from '@test/fixtures/logged-in';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIPanel, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { EventType, ItemId, RoomType, UIName } from '@/game/common/vocabulary';
import { CollectibleModel } from '@/models/collectibles/collectible-model';
import { CollectibleUtility } from '@/models/collectibles/collectible-utility';
import type { GetWay } from '@/ui/pop-ups/ui-item-get-way-controller';
import type { CollectibleRow } from './ui-collectible-controller';
import type { QualityGroup } from './ui-collectible-preview-controller';

const {
  COLLECTIBLE,
  COLLECTIBLE_ACTIVE,
  COLLECTIBLE_DETAILS,
  COLLECTIBLE_UPGRADE,
  COLLECTIBLE_UPGRADE_UP,
  COLLECTIBLE_ASCEND,
  COLLECTIBLE_ASCEND_UP,
  COLLECTIBLE_PREVIEW,
  ITEM_GET_WAY,
} = UIName;
/**
 * Collectible 1 and the bag item that is a copy of it: the model goes by ID, the bag by COPY.
 */
const { ID, ItemId: COPY } = { ID: 1, ItemId: 75001 };
/** Comes from an event only. */
const GIFT = 11;

const shelf = () => viewOf(COLLECTIBLE).child<UIList<CollectibleRow>>('list')!;
const place = (row: number, column: number) => shelf().cellAt<UIPanel>(row)!.child(`Collection${column}`)!;
const own = () => GameSystem.get(CollectibleModel).getCollectibleById(ID)!;

async function openShelf(bag: Record<number, number>, level = 0, quality = 3, id = ID) {
  const session = await openMainScreen({
    change: (player) => {
      openFunctions(player);
      Object.assign(player.bag, bag);
      // Level 0 means that nothing is owned yet; the bag alone then decides what can be put up.
      if (level) player.collectibles = [{ collectionId: id, level, quality }];
    },
  });
  await Zorv.uiManager.show(COLLECTIBLE);
  await game.run(0.6);
  return session;
}

async function tapFirst() {
  tapOn(place(0, 0).node);
  await game.run(0.6);
}

test('a collectible is put up with one tap, and seen in its room as soon as the player has enjoyed it', async () => {
  const { net } = await openShelf({ [COPY]: 1 });
  const activate = vi.spyOn(net, 'collectionActivate');
  // A row has three places, with undefined for the free ones. What can be put up comes first,
  // followed by an empty row.
  expect(
    shelf()
      .items.slice(0, 2)
      .map((row) => row.map((entry) => entry?.id)),
  ).toEqual([[ID, undefined, undefined], []]);
  // Two taps without a frame between them must lead to a single activation.
  tapOn(place(0, 0).node);
  await tapFirst();
  expect([activate.mock.calls, own().isActive]).toEqual([[[ID]], true]);

  // Listens after the activation: the event is due when the window that celebrates it closes, and
  // the shelf must be gone by then too.
  const created = vi.fn();
  Zorv.eventManager.on(EventType.COLLECTIBLE_CREATE, created);
  await tap(COLLECTIBLE_ACTIVE, 'BtnClose');
  await game.run(0.6);
  expect([created.mock.calls, viewOf(COLLECTIBLE)]).toEqual([[[own()]], undefined]);
});

test('stars and qualities are bought, and the page that led there shows the new ones', async () => {
  await openShelf({ [COPY]: 1, [ItemId.COLLECTIBLE_COIN]: 1000 }, 4);
  await tapFirst();
  const button = () => viewOf(COLLECTIBLE_DETAILS).controller('TypeCtrl')!.page;
  const effect = () => viewOf(COLLECTIBLE_DETAILS).child<UIText>('lbEffect')!.text;
  expect(button()).toBe(0);
  await tap(COLLECTIBLE_DETAILS, 'BtnGetway');
  await game.run(0.5);
  await tap(COLLECTIBLE_UPGRADE, 'BtnUpgrade');
  await game.run(0.6);
  // With the fifth star this quality is complete: page 0 of the button offered a star, page 1
  // offers the next quality.
  expect([own().level, viewOf(COLLECTIBLE_UPGRADE), button()]).toEqual([5, undefined, 1]);
  await tap(COLLECTIBLE_UPGRADE_UP, 'BtnClose');

  await tap(COLLECTIBLE_DETAILS, 'BtnQuality');
  await game.run(0.5);
  await tap(COLLECTIBLE_ASCEND, 'BtnUpgrade');
  await game.run(0.6);
  // Ascending from quality 3 to 4 starts again at one star.
  expect([own().quality, own().level]).toEqual([4, 1]);
  expect(viewOf(COLLECTIBLE_ASCEND_UP).child<UIText>('lbDesc')!.text).toBe(I18n.t(own().levelCfg!.Desc));
  expect(effect()).toBe(I18n.t(own().levelCfg!.Desc));
});

test('an answer that comes late closes the window that has asked, not the one of another collectible', async () => {
  const { net } = await openShelf({ [COPY]: 1, [ItemId.COLLECTIBLE_COIN]: 1000 }, 4);
  // Bound before the spy takes its place, so that the delayed call still reaches the real method.
  const upgrade = net.collectionUpgrade.bind(net);
  let arrive = () => {};
  // The executor runs at once, so arrive is the real resolve before it is called below.
  const onItsWay = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  vi.spyOn(net, 'collectionUpgrade').mockImplementationOnce((id) => onItsWay.then(() => upgrade(id)));
  await Zorv.uiManager.show(COLLECTIBLE_UPGRADE, own());
  await tap(COLLECTIBLE_UPGRADE, 'BtnUpgrade');
  await Zorv.uiManager.close(COLLECTIBLE_UPGRADE);
  // The same window name, now for collectible 2: a close by name alone would hit this one.
  await Zorv.uiManager.show(COLLECTIBLE_UPGRADE, CollectibleUtility.createCollectibleData(2));
  arrive();
  await game.run(1);
  expect([own().level, viewOf(COLLECTIBLE_UPGRADE) !== undefined]).toEqual([5, true]);
});

test.each([
  ['sold in the shop', ID],
  ['given in an event', GIFT],
])('who cannot pay for the next star of one %s is led to more, and nothing is asked of the server', async (_, id) => {
  // Takes the first quality listed for this collectible, since the default of 3 need not exist for
  // it. The empty bag makes the star too dear.
  const { net } = await openShelf({}, 1, Configs.list('CollectionLevel', 'ID', id)[0]!.Quali, id);
  const upgrade = vi.spyOn(net, 'collectionUpgrade');
  void Zorv.uiManager.show(COLLECTIBLE_UPGRADE, GameSystem.get(CollectibleModel).getCollectibleById(id)!);
  await game.run(0.5);
  await tap(COLLECTIBLE_UPGRADE, 'BtnUpgrade');
  await game.run(0.5);
  const ways = viewOf(ITEM_GET_WAY)
    .child<UIList<GetWay>>('list')!
    .items.map(([, link]) => link);
  // The shop must be among the ways; others may stand beside it.
  expect([upgrade.mock.calls, ways]).toEqual([[], expect.arrayContaining(['Shop.jump.3.0.1005'])]);
});

test('the preview lists every quality with its stars, and the way to the next one', async () => {
  await openShelf({});
  await Zorv.uiManager.show(COLLECTIBLE_PREVIEW, GameSystem.get(CollectibleModel).getCollectibleList()[0]!);
  await game.run(0.5);
  const groups = viewOf(COLLECTIBLE_PREVIEW).child<UIList<QualityGroup>>('list')!;
  const qualities = new Set(Configs.list('CollectionLevel', 'ID', ID).map(({ Quali }) => Quali));
  // A Set keeps the order of first appearance, so the order of the groups is checked as well.
  expect(groups.items.map(({ level }) => level.Quali)).toEqual([...qualities]);
  const steps = groups.cellAt<UIPanel>(0)!.child<UIList>('list')!;
  // The first four stars show page 0, the fifth page 2, the way to the next quality.
  expect(Array.from({ length: 5 }, (_, step) => steps.cellAt(step)!.controller('StateCtrl')!.page)).toEqual([
    0, 0, 0, 0, 2,
  ]);
});

test('the shelf opens in the room where something waits, and can show only what is missing', async () => {
  const garden = Configs.list('Collection', 'Scen', RoomType.GARDEN)[0]!;
  await openShelf({ [garden.ItemId]: 1 });
  // Rooms count from 1 and tabs from 0.
  expect(viewOf(COLLECTIBLE).controller('TabHeaderCtrl')!.page).toBe(RoomType.GARDEN - 1);
  await tap(COLLECTIBLE, 'btnTruck');
  await game.run(0.3);
  const sort = viewOf(COLLECTIBLE).child<UIPanel>('CompSortFunc')!.controller('SortCtrl')!;
  // Nothing waits in this room, so the first row is empty.
  expect(shelf().items[0]).toEqual([]);
  sort.page = 1;
  expect(
    shelf()
      .items.flat()
      .every((entry) => !entry?.isActive),
  ).toBe(true);
  await tap(COLLECTIBLE, 'btnGarden');
  // Changing the room sets the filter back to page 0.
  expect([sort.page, shelf().items[0]![0]!.id]).toEqual([0, garden.ID]);
});

test('whoever looks only at what is missing goes on doing so when something is put up', async () => {
  const { net } = await openShelf({ [COPY]: 1 });
  viewOf(COLLECTIBLE).child<UIPanel>('CompSortFunc')!.controller('SortCtrl')!.page = 1;
  // Free places drop out, as an empty array adds nothing in flatMap().
  const shown = () => shelf().items.flatMap((row) => row.flatMap((entry) => entry?.id ?? []));
  const missing = shown();
  expect(missing).toContain(ID);
  await net.collectionActivate(ID);
  // The same ids in the same order but for the new one: the filter was kept and the list updated.
  expect(shown()).toEqual(missing.filter((id) => id !== ID));
});

test('a new collectible leads to its own room, whatever waits elsewhere', async () => {
  const inGarden = 3;
  // Copies of collectibles 1 and 3 both wait, so a shelf that went by what waits could open in the
  // wrong room.
  await openShelf({ [COPY]: 1, 75003: 1 });
  await Zorv.uiManager.close(COLLECTIBLE);
  await Zorv.uiManager.show(UIName.COLLECTIBLE_NEW, CollectibleUtility.createCollectibleData(inGarden));
  await game.run(0.6);
  await tap(UIName.COLLECTIBLE_NEW, 'BtnGo');
  await game.run(0.6);
  expect(shelf().items[0]![0]!.id).toBe(inGarden);
});

test('a room where nothing is missing says so', async () => {
  const collectibles = Configs.list('Collection', 'Scen', RoomType.KITCHEN).map(({ ID }) => ({
    collectionId: ID,
    level: 1,
    quality: 3,
  }));
  await openMainScreen({
    change: (player) => {
      openFunctions(player);
      player.collectibles = collectibles;
    },
  });
  await Zorv.uiManager.show(COLLECTIBLE);
  await game.run(0.6);
  const isSaid = () => viewOf(COLLECTIBLE).controller('ContentCtrl')!.page === 1;
  const sort = viewOf(COLLECTIBLE).child<UIPanel>('CompSortFunc')!.controller('SortCtrl')!;
  expect([shelf().items.length > 0, isSaid()]).toEqual([true, false]);
  sort.page = 1;
  // Everything in the kitchen is owned, so the filter leaves no row, not even an empty one, and
  // the message appears.
  expect([shelf().items, isSaid()]).toEqual([[], true]);
  sort.page = 0;
  expect(isSaid()).toBe(false);
});
