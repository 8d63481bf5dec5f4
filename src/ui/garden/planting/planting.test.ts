/*
 * Checks the planting window, and the window for a new flower, by tapping on the running main
 * screen against a test server. `openSeeds` prepares a gardener, opens the first plot and returns
 * a counter of planting requests; `tapSeed` then picks a flower by its id. Game time moves only as
 * far as a test runs it, so the waits after taps are part of each scenario. Most expectations pair
 * the number of requests with the window that is open or gone.
 */
import { game } from '@engine/game';
import { fingerOn, tapOn } from '@engine/testing';
import { openFunctions } from '@test/fixtures/logged-in';
import { openMainScreen, tap, viewOf } from '@test/fixtures/main-screen';
import type { UIList, UIText } from '@uikit';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { queued } from '@/framework/ui/ui-manager';
import { EventType, ItemId, NetHttpApi, ShopVipIds, UIName } from '@/game/common/vocabulary';
import { FlowerData } from '@/models/garden/planting/flower-data';
import { SecretGardenModel } from '@/models/garden/planting/secret-garden-model';
import { PlantingState } from '@/services/flowers-planting';
import { JumpUtil } from '@/ui/jump-util';

const { GARDEN_PLANT, PROMPT } = UIName;
/** Flowers of gardening levels 1, 1 and 2, and one that has to be bred first. */
const [TULIP, SUNFLOWER, ROSE, DAISY] = [1, 2, 3, 4];
const MOON_LOTUS = 9;
const RIPE_TULIP = 62001;

/** A gardener of level 2 in front of an empty plot. */
async function openSeeds(flowers = [TULIP, SUNFLOWER, ROSE]) {
  // The changes to the player are made before the main screen opens, so the client starts with
  // them.
  const { net, server, player } = await openMainScreen({
    change: (player) => {
      player.level = 8;
      player.mainTask.id = 120;
      player.bag[RIPE_TULIP] = 3;
      Object.assign(player.garden.lands[0]!, { isOpen: true, level: 1 });
      Object.assign(player.garden, { level: 2, flowers, cultivable: [DAISY] });
    },
  });
  // The garden has to be loaded before farmland 1 and its plots are looked up.
  await net.reqGetGardenInfo();
  const farmland = GameSystem.get(SecretGardenModel).getFarmlandById(1)!;
  const open = async (plotId: number) => {
    const soilblock = farmland.getSoilblockById(plotId)!;
    Zorv.eventManager.emit(EventType.PLANT_FLOWER_JUMP, { farmland, soilblock }, PlantingState.Plant);
    await Zorv.uiManager.show(GARDEN_PLANT, PlantingState.Plant, { x: 540, y: 900 }, soilblock);
    await game.run(0.6);
  };
  await open(1);
  // The spy only watches: requests still reach the server. Counts add up over a whole test and are
  // not reset between plots.
  const posts = vi.spyOn(net, 'post');
  const planted = () => posts.mock.calls.filter(([path]) => path === NetHttpApi.GARDEN_PLANT).length;
  return { open, planted, server, player };
}

/**
 * Looked up at each call, since the window closes and opens again within a test.
 */
const seeds = () => viewOf(GARDEN_PLANT).child<UIList<FlowerData>>('Planting.list')!;
const tapSeed = async (id: number) => {
  // The flower must be in the list, as a missing id would give index -1.
  tapOn(seeds().cellAt(seeds().items.findIndex((flower) => flower.id === id))!.node);
  await game.run(0.6);
};

test('what has to be grown comes first, easy flowers last; those are asked about once a day', async () => {
  const { open, planted } = await openSeeds();
  // The daisy still has to be grown, the rose is of level 2, and the other two are of level 1.
  expect(seeds().items.map(({ id }) => id)).toEqual([DAISY, ROSE, SUNFLOWER, TULIP]);

  await tapSeed(TULIP);
  // The tap has closed the seeds and sent nothing yet; the request waits for the answer to the
  // prompt.
  expect([planted(), viewOf(GARDEN_PLANT)]).toEqual([0, undefined]);
  // This tick is what lets the second tulip go through without a prompt.
  tapOn(viewOf(PROMPT).child('compTodayNoTip.btnNoTip')!.node);
  await tap(PROMPT, 'btnConfirm');
  expect(planted()).toBe(1);

  await open(2);
  await tapSeed(TULIP);
  expect([planted(), viewOf(PROMPT)]).toEqual([2, undefined]);

  // Replaced by a function that does nothing, so only the target of the jump is checked and no
  // window opens.
  const jump = vi.spyOn(JumpUtil, 'jump').mockImplementation(() => {});
  await open(3);
  await tapSeed(DAISY);
  // The count stays at 2, because a flower that has to be grown leads away instead of being
  // planted.
  expect([planted(), jump.mock.calls]).toEqual([2, [[`GardenGrowing.jump.${DAISY}`]]]);
});

test('nobody is asked about easy flowers while there is nothing else to plant', async () => {
  // Both seeds are of level 1 although the gardener has reached level 2.
  const { planted } = await openSeeds([TULIP, SUNFLOWER]);
  await tapSeed(TULIP);
  expect([planted(), viewOf(PROMPT)]).toEqual([1, undefined]);
});

test('whoever taps on where the seeds were does not open the main task, which lies behind them', async () => {
  const { planted } = await openSeeds([TULIP, SUNFLOWER]);
  // Both taps aim at the place of the task button. The first one plants, and the second comes
  // after 0.7 of game time, when the seeds have gone.
  const tapThere = fingerOn(viewOf(UIName.RESTAURANT).child('btnTask')!.node);
  for (let time = 0; time < 2; time++) {
    tapThere();
    await game.run(0.7);
  }
  expect([planted(), Zorv.uiManager.getTop()?.uiname]).toEqual([1, undefined]);
});

test('whoever taps twice to pick everything does not open what lies behind the button', async () => {
  const { server, player } = await openSeeds();
  server.change(player, ({ now, player }) => {
    player.shop.cards[ShopVipIds.VIP_GARDEN_FLOWER_SPEED_CARD] = { expireTime: now + 9999, dueSince: 0 };
  });
  // The card is changed on the server only; this request brings it to the client before the window
  // opens for harvesting.
  await Zorv.netManager.request('/shop/sync', { shopType: 0, isOpenPage: false });
  const plot = GameSystem.get(SecretGardenModel).getFarmlandById(1)!.getSoilblockById(1)!;
  await Zorv.uiManager.close(GARDEN_PLANT);
  await Zorv.uiManager.show(GARDEN_PLANT, PlantingState.Harvest, { x: 540, y: 900 }, plot);
  await game.run(1);
  const [panel, button] = ['Harvest', 'Harvest.BtnHarvestMore'].map((name) => viewOf(GARDEN_PLANT).child(name)!);
  const task = viewOf(UIName.RESTAURANT).child('btnTask')!;
  // Moves the panel until its button lies exactly over the task button: with the task at 100 and
  // the button at 340, the panel shifts by -240.
  panel!.x += task.area.x - button!.area.x;
  panel!.y += task.area.y - button!.area.y;
  const tapThere = fingerOn(button!.node);
  for (let time = 0; time < 2; time++) {
    tapThere();
    await game.run(0.5);
  }
  expect([viewOf(GARDEN_PLANT), Zorv.uiManager.getTop()?.uiname]).toEqual([undefined, undefined]);
});

test('a flower that was bought never counts as easy', async () => {
  // The rose is there so that a missing prompt cannot be explained by a lack of other seeds.
  const { planted } = await openSeeds([ROSE, MOON_LOTUS]);
  await tapSeed(MOON_LOTUS);
  expect([planted(), viewOf(PROMPT)]).toEqual([1, undefined]);
});

test('watering cans that come while the player looks at a plot are counted at once', async () => {
  const { server, player } = await openSeeds();
  const cans = () => viewOf(GARDEN_PLANT).child<UIText>('Watering.BtnWateringOne.lbNums')!.text;
  const held = player.bag[ItemId.GROWING_UP]!;
  expect(cans()).toBe(`x${held}`);
  server.change(player, (turn) => turn.give(ItemId.GROWING_UP, 7));
  // Fetching the bag brings the 7 cans to the client, and the label has to follow without
  // reopening the window.
  await Zorv.netManager.request(NetHttpApi.GET_BAG, {});
  expect(cans()).toBe(`x${held + 7}`);
});

test('a flower that is new introduces itself and leads to where it grows, once its rewards are seen', async () => {
  const { GARDEN_NEW_FLOWER, REWARDS, GARDEN_GROWING } = UIName;
  // An earlier test left `JumpUtil.jump` doing nothing, and here a window really has to open.
  vi.restoreAllMocks();
  await openMainScreen({ change: openFunctions });
  const rewards = queued(REWARDS, [{ id: ItemId.GEM, nums: 5 }]);
  await Zorv.uiManager.showGroup([queued(GARDEN_NEW_FLOWER, new FlowerData(ROSE)), rewards]);
  await game.run(2);
  expect(viewOf(GARDEN_NEW_FLOWER).child<UIText>('lbName')!.text).toBe('玫瑰');
  await tap(GARDEN_NEW_FLOWER, 'BtnGrow');
  await game.run(1);
  // The tap on the button must not overtake the queue: the rewards come first, and the growing
  // room only after they are closed.
  expect(Zorv.uiManager.getTop()?.uiname).toBe(REWARDS);
  await Zorv.uiManager.close(REWARDS);
  await game.run(1);
  expect(Zorv.uiManager.getTop()?.uiname).toBe(GARDEN_GROWING);
});
