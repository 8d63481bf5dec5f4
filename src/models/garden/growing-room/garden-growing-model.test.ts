/*
 * Follows a flower through the growing room: it becomes available with a gardening level, is sown,
 * ripens and is collected, with the red point checked along the way. Time is moved by pass, since
 * the model works with a delayed red point and a growth timer.
 */
import { heard, logIn, openFunctions, pass } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { EventType, ItemId } from '@/game/common/vocabulary';
import { GardenGrowingModel } from './garden-growing-model';

const growing = () => GameSystem.get(GardenGrowingModel);
const idsOf = (flowers: { id: number }[]) => flowers.map(({ id }) => id);

/**
 * The bag is filled on the server's player, so a second login is needed to bring it to the client.
 * Items 306 and 307 are what flower 3 takes.
 */
async function enterGarden() {
  const game = await logIn();
  openFunctions(game.player);
  Object.assign(game.player.bag, { [ItemId.GARDEN_VALUE]: 100, 306: 2, 307: 1 });
  const { net } = await logIn({ server: game.server });
  await net.reqGetGardenInfo();
  return { game, net };
}

test('a higher gardening level brings flowers to grow, which call until the room has been seen', async () => {
  const { net } = await enterGarden();
  expect([growing().getRedPoint(), idsOf(growing().getUnlockFlowerIds())]).toEqual([false, [3, 4]]);

  const dots = heard(EventType.GROWING_FLOWER_UPDATE_RED);
  await net.reqGardenPlantUpgrade();
  // New flowers announce their red point after 0.2 seconds.
  await pass(0.3);
  expect([growing().getCultivableFlowerIds(), dots.at(-1)]).toEqual([[3, 4], [true]]);
  expect(growing().getCultivableFlowerList()[0]).toMatchObject({ id: 3, consumeList: [{ id: 306 }, { id: 307 }] });

  await net.reqGardenV2CultivateFlowerSeedReq(3);
  expect(growing().getRedPoint()).toBe(true);
  // Tag 0 means that the room was opened, which ends the call for unseen flowers.
  await net.reqGardenV2GetCultivationRoomInfoReq(0);
  expect([growing().getRedPoint(), dots.at(-1)]).toEqual([false, [false]]);
});

test('a flower that has grown waits to be collected, also without a word from the server', async () => {
  const { game, net } = await enterGarden();
  await net.reqGardenPlantUpgrade();
  await net.reqGardenV2CultivateFlowerSeedReq(3);
  // Lets the delayed red point of the upgrade go by, so that it is not heard below.
  await pass(0.3);
  game.player.garden.growing.readyAt -= 2398;
  await net.reqGardenV2GetCultivationRoomInfoReq(0);
  const dots = heard(EventType.GROWING_FLOWER_UPDATE_RED);
  await pass(1.5);
  expect(dots).toEqual([]);
  await pass(1);
  // The growth timer alone turned the point on. The flower remains cultivable until it is
  // collected, so its growth does not count as complete yet.
  expect([dots, growing().isGrowthComplete(3)]).toEqual([[[true]], false]);

  await net.reqGardenV2CollectFlowerSeedReq();
  expect([growing().isGrowthComplete(3), growing().getCultivableFlowerIds(), growing().getRedPoint()]).toEqual([
    true,
    [4],
    false,
  ]);
});
