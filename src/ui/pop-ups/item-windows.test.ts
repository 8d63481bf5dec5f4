/*
 * Opens the windows for item details and for ways to get an item, and checks what they show and
 * where their buttons lead. Every test starts from the main screen with a bag that has been given
 * 77 coins and five pieces of 62001. The game is run by hand for a while between opening and
 * tapping, and spies catch the jumps that would lead away.
 */
import { game } from '@engine/game';
import { tapOn } from '@engine/testing';
import { heard } from '@test/fixtures/logged-in';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIPanel, UISlider, UIText } from '@uikit';
import { beforeEach, expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { EventType, ItemGetWayId, ItemId, ItemType, UIName } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { FuncModel } from '@/models/functions/func-model';
import { SecretGardenModel } from '@/models/garden/planting/secret-garden-model';
import { PlantingState } from '@/services/flowers-planting';
import { JumpUtil } from '@/ui/jump-util';

const pageOf = (view: UIPanel, controller: string) => view.controller(controller)!.page;
const text = (view: UIPanel, path: string) => view.child<UIText>(path)!.text;

beforeEach(async () => {
  // 62001 is the flower sold below, and its five pieces are the limit which that test runs into.
  await openMainScreen({ change: (player) => Object.assign(player.bag, { [ItemId.COIN]: 77, 62001: 5 }) });
});

test.each([
  ['an item', ItemId.COIN, ItemType.ITEM, undefined, true],
  ['stamina', ItemId.STAMINA, ItemType.ITEM, undefined, false],
  ['a dish', 56, ItemType.COOKBOOK, undefined, false],
  ['a member of the staff', 1, ItemType.STAFF, undefined, false],
  ['a level of furniture', 13, ItemType.FURNITURE, 2, false],
])('%s explains itself', async (_, id, type, level, isCounted) => {
  await Zorv.uiManager.show(UIName.ITEM_DETAILS, id, type, undefined, level);
  const view = viewOf(UIName.ITEM_DETAILS);
  // Only the coins are expected on page 0 of StockCtrl; the other four rows expect page 1.
  expect([pageOf(view, 'TypeCtrl'), pageOf(view, 'StockCtrl')]).toEqual([1, isCounted ? 0 : 1]);
  // Name and description are joined by a comma, so one pattern finds an untranslated key, an empty
  // name (comma first) and an empty description (comma last).
  expect([text(view, 'lbName'), text(view, 'lbDesc')].join()).not.toMatch(/KEY_|^,|,$/);
});

test('flowers are sold by the piece, never more than there are', async () => {
  const sold = heard(EventType.SELL_FLOWER);
  await Zorv.uiManager.show(UIName.ITEM_DETAILS, 62001, ItemType.FLOWER, undefined, 1, true);
  const view = viewOf(UIName.ITEM_DETAILS);
  // The price read after this tap is taken as that of one piece, so the count must be 1 by now.
  await tap(UIName.ITEM_DETAILS, 'operation.sub');
  const price = Number(text(view, 'lbPrice'));
  // Six taps from 1 would make 7, but the count has to stop at the five in the bag.
  for (let taps = 0; taps < 6; taps++) await tap(UIName.ITEM_DETAILS, 'operation.add');
  expect([text(view, 'operation.lbNums'), text(view, 'lbPrice')]).toEqual(['5', String(price * 5)]);
  const slider = view.child<UISlider>('sldPrice')!;
  // The value is set from code, so the test emits the change itself.
  slider.value = 0.4;
  slider.emit('change');
  expect(text(view, 'operation.lbNums')).toBe('1');
  await tap(UIName.ITEM_DETAILS, 'operation.add');
  await tap(UIName.ITEM_DETAILS, 'btnSell');
  // One sale of two pieces: the slider left 1, and one more tap added the second.
  expect(sold).toEqual([[2]]);
});

test('ways that the player has not reached yet come last, and only tell what opens them', async () => {
  // Every function is reported as locked, yet the first way below stays open, and the three locked
  // ones follow it.
  vi.spyOn(GameSystem.get(FuncModel), 'isUnlockFunc').mockReturnValue(false);
  const told = vi.spyOn(messages, 'toast');
  await Zorv.uiManager.show(UIName.ITEM_GET_WAY, ItemGetWayId.RESEARCH_NOT_ENOUGH);
  await game.run(1);
  const list = viewOf(UIName.ITEM_GET_WAY).child<UIList>('list')!;
  const cells = Array.from({ length: list.count }, (_, index) => list.cellAt(index)!);
  expect(cells.map((cell) => pageOf(cell, 'UnlockCtrl'))).toEqual([0, 1, 1, 1]);
  tapOn(cells[1]!.child('btnGo')!.node);
  await game.run(0.1);
  // The tap on a locked way gives one toast, and the window is still on top, so it led nowhere.
  expect([told.mock.calls.length, Zorv.uiManager.getTop()?.uiname]).toEqual([1, UIName.ITEM_GET_WAY]);
});

test('where to get something: recommended ways first, and each leads there', async () => {
  await Zorv.uiManager.show(UIName.ITEM_GET_WAY, ItemGetWayId.SERVICE_NOT_ENOUGH);
  const list = viewOf(UIName.ITEM_GET_WAY).child<UIList>('list')!;
  const ways = Configs.get('ItemGetWay', ItemGetWayId.SERVICE_NOT_ENOUGH)!.GetWays;
  expect([list.count, pageOf(list.cellAt(0)!, 'TypeCtrl'), pageOf(list.cellAt(1)!, 'TypeCtrl')]).toEqual([
    ways.length,
    0,
    1,
  ]);

  // A way holds its link second and the mark of recommendation third. The first one so marked is
  // expected in the first cell.
  const [, link] = ways.find(([, , isRecommended]) => isRecommended)!;
  const jump = vi.spyOn(JumpUtil, 'jump').mockImplementation(() => {});
  await game.run(1);
  tapOn(list.cellAt(0)!.child('btnGo')!.node);
  expect(jump.mock.calls).toEqual([[link, true]]);
});

test('who lacks a flower is led to a plot where it can grow, or else to the garden', async () => {
  // Opens the window, taps its first way and returns the calls that show received from that tap.
  const go = async () => {
    await Zorv.uiManager.show(UIName.ITEM_GET_WAY, ItemGetWayId.FLOWER_NOT_ENOUGH);
    await game.run(1);
    // Mocked after the window has opened, because a mocked show would open nothing, and restored
    // so that the next round can open it again.
    const show = vi.spyOn(Zorv.uiManager, 'show').mockResolvedValue();
    tapOn(viewOf(UIName.ITEM_GET_WAY).child<UIList>('list')!.cellAt(0)!.child('btnGo')!.node);
    await game.run(2);
    const { calls } = show.mock;
    show.mockRestore();
    return calls;
  };
  const [first, ...others] = GameSystem.get(SecretGardenModel).getFarmlands().reverse();
  // With the others at status 0, the plot can come only from the land that was last before the
  // reversal.
  for (const land of others) land.status = 0;
  const [plot] = first!.getSoilblocks();
  expect(await go()).toEqual([[UIName.GARDEN_PLANT, PlantingState.Plant, expect.anything(), plot]]);
  first!.status = 0;
  const jump = vi.spyOn(JumpUtil, 'jump').mockImplementation(() => {});
  // Elements of an array are evaluated in order, so go has finished before lastCall is read. No
  // land is left now, hence no call of show but a jump to the garden.
  expect([await go(), jump.mock.lastCall]).toEqual([[], ['Garden']]);
});
