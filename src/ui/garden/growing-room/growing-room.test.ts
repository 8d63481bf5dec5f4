/*
 * Plays through the growing room: starting a flower, finishing it with gems or by waiting, buying
 * materials, and having nothing left to grow. openRoom prepares a player with two flowers to grow
 * and enough material for one, and each test changes that where it needs to. The tests tap real
 * places on the screen, let game time run, and compare the pages, the bag and the requests.
 */
import { game } from '@engine/game';
import { middleOf, tapOn } from '@engine/testing';
import type { Player } from '@server/player';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIButton, UIList, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { ItemId, UIName } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import type { GardenGrowingInfo } from '@/models/garden/growing-room/garden-growing-info';
import { SecretGardenModel } from '@/models/garden/planting/secret-garden-model';
import { GrowingState } from './ui-garden-growing-controller';

const ROOM = UIName.GARDEN_GROWING;
const SOIL = ItemId.SOIL_FOR_CULTIVATION;
const POWDER = ItemId.ROOTING_POWDER;
const page = (name: string) => viewOf(ROOM).controller(name)!.page;
const text = (path: string) => viewOf(ROOM).child<UIText>(path)!.text;
/**
 * The ids of the flowers in the order of the list.
 */
const listed = () =>
  viewOf(ROOM)
    .child<UIList<GardenGrowingInfo>>('list')!
    .items.map(({ id }) => id);
/**
 * Goes from a flower's id to its cell: with 3 and 4 listed, flower 4 is at index 1. The flower has
 * to be listed, since indexOf gives -1 otherwise.
 */
const flower = (id: number) => viewOf(ROOM).child<UIList>('list')!.cellAt(listed().indexOf(id))!;
const material = (index: number) => viewOf(ROOM).child<UIList>('consumelist')!.cellAt(index)!;

/**
 * Opens the room for a player ready to grow a flower; a flowerId of 0 asks for none in particular.
 */
async function openRoom(change: (player: Player) => void = () => {}, flowerId = 0) {
  const session = await openMainScreen({
    change: (player) => {
      Object.assign(player, { level: 12 });
      player.mainTask.id = 100;
      Object.assign(player.garden, { level: 2, cultivable: [3, 4] });
      Object.assign(player.bag, { [SOIL]: 2, [POWDER]: 1, [ItemId.GEM]: 100 });
      // Comes last, so that a test can override what is set above.
      change(player);
    },
  });
  await Zorv.uiManager.show(ROOM, flowerId);
  await game.run(1);
  return session;
}

test('a flower is started, finished with gems, admired, and belongs to the player', async () => {
  const { net } = await openRoom();
  expect([listed(), page('StateCtrl'), page('EnoughCtrl')]).toEqual([[3, 4], GrowingState.IDLE, 1]);
  expect(text('growtime.lbTime')).toBe('00:40:00');

  const start = vi.spyOn(net, 'reqGardenV2CultivateFlowerSeedReq');
  const button = viewOf(ROOM).child('btnStart')!.node;
  // Two taps with no game time between them have to send one request, so the calls below hold a
  // single entry, for flower 3.
  tapOn(button);
  tapOn(button);
  await game.run(0.3);
  // The flower has used both units of soil.
  expect([start.mock.calls, page('StateCtrl'), Utils.getItemNums(SOIL)]).toEqual([[[3]], GrowingState.RUNNING, 0]);
  // Its 40 minutes cost 40 gems, which leaves 60 of the 100 after the tap.
  expect(text('btnDiamondSpeedUp.nums')).toBe('40');

  await tap(ROOM, 'btnDiamondSpeedUp');
  expect([page('StateCtrl'), Utils.getItemNums(ItemId.GEM)]).toEqual([GrowingState.DONE, 60]);
  // The button that ends the admiring isn't there at once; it gets two seconds to appear.
  expect(viewOf(ROOM).child('btnCompleted')!.visible).toBe(false);
  await game.run(2);
  await tap(ROOM, 'btnCompleted');
  await game.run(0.5);
  // Completing closes the room, so it has no view any more, and the flower is unlocked.
  expect([viewOf(ROOM), GameSystem.get(SecretGardenModel).isUnlockFlower(3)]).toEqual([undefined, true]);
});

test('who taps on after he has started a flower does not finish it with gems', async () => {
  await openRoom();
  // Taken before the flower is started and used for each tap, whichever button is there by then.
  // The first tap has to start the flower from this same spot.
  const place = middleOf(viewOf(ROOM).child('btnDiamondSpeedUp')!.node);
  // The taps come at 0, 0.4 and 0.8 seconds. The last two fall where gems would be spent, and all
  // 100 have to be left.
  for (let time = 0; time < 3; time++) {
    game.press(0, place);
    game.release(0, place);
    await game.run(0.4);
  }
  expect([page('StateCtrl'), Utils.getItemNums(ItemId.GEM)]).toEqual([GrowingState.RUNNING, 100]);
});

test('it blooms by itself, and meanwhile the next flower can be prepared', async () => {
  const { server, player } = await openRoom();
  await Zorv.uiManager.close(ROOM);
  server.change(player, ({ player, now }) => {
    // Ready 6 seconds from now: still running after the first second, and done once 8 more have
    // passed.
    player.garden.growing = { flowerId: 4, readyAt: now + 6, videoAt: 0 };
  });
  await Zorv.uiManager.show(ROOM, 3);
  await game.run(1);
  // The room was asked for flower 3, but the one that is growing, 4, comes first.
  expect([page('StateCtrl'), text('flowerpot.lbFlowerName')]).toEqual([GrowingState.RUNNING, '雏菊']);
  tapOn(flower(3).node);
  // Flower 3 can be looked at with its full time while BusyCtrl says that another one is growing.
  expect([page('StateCtrl'), page('BusyCtrl'), text('growtime.lbTime')]).toEqual([GrowingState.IDLE, 1, '00:40:00']);
  tapOn(flower(4).node);
  expect([page('StateCtrl'), page('BusyCtrl')]).toEqual([GrowingState.RUNNING, 0]);
  await game.run(8);
  expect(page('StateCtrl')).toBe(GrowingState.DONE);
});

test('a missing material is bought once, for what is missing, and the day has no second question', async () => {
  const { net } = await openRoom(({ bag }) => {
    // One unit of soil is missing out of two, and the only unit of powder.
    bag[SOIL] = 1;
    bag[POWDER] = 0;
  });
  const buy = vi.spyOn(net, 'reqBagExchangeMaterialReq');
  expect([page('EnoughCtrl'), material(0).child<UIButton>('Price')!.title]).toEqual([0, '3']);
  tapOn(material(0).child('Price')!.node);
  await game.run(0.6);
  // The first tap just asks; nothing is bought before the player confirms.
  expect(buy).not.toHaveBeenCalled();
  await tap(UIName.RES_NOT_ENOUGH, 'btnConfirm');
  await game.run(0.6);
  await Zorv.uiManager.close(UIName.REWARDS);
  // One unit is ordered, the missing one and not the two that the flower needs, and the soil is
  // then at 2.
  expect([buy.mock.calls, Utils.getItemNums(SOIL)]).toEqual([[[SOIL, 1, 0]], 2]);

  await game.run(0.6);
  tapOn(material(1).child('Price')!.node);
  await game.run(0.6);
  // This time no question is confirmed, yet the second purchase is made. The soil took 3 gems of
  // the 100, and the powder the other 4, which leaves 93.
  expect([buy.mock.calls.length, Utils.getItemNums(ItemId.GEM), page('EnoughCtrl')]).toEqual([2, 93, 1]);
});

test('without anything to grow, it shows what the next level brings, and the way there', async () => {
  // The player owns flowers 1 to 4 and may grow none, so the room lists flower 5 as locked.
  const { net, server, player } = await openRoom(({ garden }) => {
    garden.cultivable = [];
    garden.flowers = [1, 2, 3, 4];
  });
  expect([listed(), page('LockCtel')]).toEqual([[5], 1]);
  await Zorv.uiManager.close(ROOM);

  server.change(player, ({ player }) => {
    player.garden.level = 10;
    // With every flower of the config owned there is nothing to promise either, and the list is
    // empty.
    player.garden.flowers = Configs.get('GardenV2Flower')!.map(({ ID }) => ID);
  });
  // The client still has the old garden until it asks for the changed one.
  await net.reqGetGardenInfo();
  await Zorv.uiManager.show(ROOM);
  await game.run(1);
  expect([listed(), page('StateCtrl')]).toEqual([[], GrowingState.NOTHING]);
});
