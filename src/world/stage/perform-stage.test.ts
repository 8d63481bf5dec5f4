/*
 * Follows shows at the barbecue from the request that starts them until the stage furniture is
 * back, and checks what can be seen, tapped and heard. The helpers open a yard with two
 * performers, enter the barbecue and start two shows in a row. `game.run` then gives the scene
 * time to change, while `serverTimeSync` jumps to a point within or after a show.
 */
import { game } from '@engine/game';
import type { Node } from '@engine/node';
import { Skeleton } from '@engine/skeleton';
import { Sprite } from '@engine/sprite';
import { tapOn } from '@engine/testing';
import { openRestaurant } from '@test/fixtures/restaurant';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { EventType, FurnitureId, RoomType, StaffId, UIName } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { StaffModel } from '@/models/staff/staff-model';
import { PerformModel } from '@/models/stage/perform-model';
import { GameMapManager } from '@/world/map/game-map-manager';
import { PerformStage } from './perform-stage';

const { ACTOR_MENGXIAOLU, ACTOR_XIAOCHOU } = StaffId;

async function openYard() {
  const restaurant = await openRestaurant({
    stage: 2,
    task: 120,
    staff: [
      [ACTOR_XIAOCHOU, 17],
      [ACTOR_MENGXIAOLU, 18],
    ],
  });
  restaurant.isDoorOpen = false;
  return restaurant;
}

async function enterBarbecue(restaurant: Awaited<ReturnType<typeof openYard>>) {
  GameSystem.get(GameMapManager).switch(RoomType.BBQ);
  // The stage can be searched only once it is in the scene, which takes a while after the switch
  // of rooms.
  await restaurant.until(() => game.scene.search(PerformStage));
  const { renderer, actor, light } = game.scene.search(PerformStage)!;
  return {
    furniture: restaurant.furniture(FurnitureId.STAGE),
    skin: renderer.find('Skin')!,
    // A function, so that each call reads the present state. Scene and light give false while they
    // are hidden, otherwise the name of the picture or animation, so one comparison covers both.
    seen: () => ({
      furniture: restaurant.furniture(FurnitureId.STAGE).node.active,
      scene: renderer.find('Skin')!.active && renderer.find('Skin')!.get(Sprite)!.picture?.name,
      actor: actor.node.get(Skeleton)!.data !== null,
      light: light.node.active && light.getAnimation(),
    }),
  };
}

/** The clown first, then the singer. */
async function startShows() {
  // The program ids come back in the names of the scenes: 1 gives scene_1_1 and 102 gives
  // scene_1_102.
  const orders = [ACTOR_XIAOCHOU, ACTOR_MENGXIAOLU].map((id, index) => ({
    id: index + 1,
    actorUniqueId: GameSystem.get(StaffModel).getStaffById(id)!.objectId,
    programId: [1, 102][index]!,
    showTime: 0,
    estimatedRevenueList: [],
  }));
  await NetRequest.getInstance().reqPerformShowTimeV3(orders);
  return GameSystem.get(PerformModel).getPerformingQueue();
}

/** The windows that a tap opens. */
function openedBy(node: Node) {
  const show = vi.spyOn(Zorv.uiManager, 'show').mockResolvedValue();
  // A second call gets the same spy again, with the windows of the first tap still in it. Clearing
  // it leaves only what this tap opens.
  show.mockClear();
  tapOn(node);
  return show.mock.calls.map(([name]) => name);
}

test('performers play one after the other in place of the stage, which comes back after the last', async () => {
  const restaurant = await openYard();
  const { furniture, skin, seen } = await enterBarbecue(restaurant);
  await game.run(1);
  expect(seen()).toEqual({ furniture: true, scene: false, actor: false, light: false });
  expect([openedBy(furniture.node), furniture.bubble !== null]).toEqual([[UIName.PERFORM_DAILY_OPENING], true]);

  const shows = await startShows();
  Zorv.eventManager.emit(EventType.START_PERFORM, shows);
  await game.run(1);
  // One second after the start the change is still under way: the furniture and its bubble are
  // gone, but the light is not on yet.
  expect([seen().furniture, seen().light, furniture.bubble]).toEqual([false, false, null]);
  await game.run(5);
  expect(seen()).toEqual({ furniture: false, scene: 'scene_1_1', actor: true, light: 'action2' });
  expect(openedBy(skin)).toEqual([UIName.PERFORM]);

  const { endTime } = shows[1]!.slotData;
  // Still 100 before the end of the second show, but past the end of the first, so the singer's
  // scene has to replace the clown's.
  Zorv.timeSync.serverTimeSync(endTime - 100);
  await game.run(5);
  expect(seen()).toEqual({ furniture: false, scene: 'scene_1_102', actor: true, light: 'action2' });
  Zorv.timeSync.serverTimeSync(endTime);
  await restaurant.until(() => seen().furniture);
  expect(seen()).toEqual({ furniture: true, scene: false, actor: false, light: false });
});

test('shows that ended while the phone was away are not played after each other', async () => {
  const restaurant = await openYard();
  const shows = await startShows();
  const { seen } = await enterBarbecue(restaurant);
  const sound = vi.spyOn(Zorv.audioManager, 'playOneShot');
  // Forgets the sounds of entering, so that only those after the jump in time are counted.
  sound.mockClear();
  // Both shows end in one jump. The furniture has to be back within a second, and the single sound
  // shows that the second show was not started on the way.
  Zorv.timeSync.serverTimeSync(shows[1]!.slotData.endTime);
  await game.run(1);
  expect([seen().furniture, sound.mock.calls]).toEqual([true, [['Guide@Fixup']]]);
});

test('whoever comes while a show runs finds it under its light, and leaves its music behind', async () => {
  const restaurant = await openYard();
  // The shows start before the barbecue is entered, so the stage meets one that is already
  // running.
  await startShows();
  const begin = vi.spyOn(Zorv.audioManager, 'pushBGM').mockReturnValue();
  const end = vi.spyOn(Zorv.audioManager, 'removeBGM').mockReturnValue();
  const { seen } = await enterBarbecue(restaurant);
  // Half a second is enough for scene, actor and light, where the first test allows six seconds
  // from the start of the show.
  await game.run(0.5);
  expect(seen()).toEqual({ furniture: false, scene: 'scene_1_1', actor: true, light: 'action2' });
  // The music has begun once and not ended. Leaving for the kitchen must end it once, without
  // starting it again.
  expect([begin.mock.calls.length, end.mock.calls.length]).toEqual([1, 0]);
  GameSystem.get(GameMapManager).switch(RoomType.KITCHEN);
  await game.run(4);
  expect([begin.mock.calls.length, end.mock.calls.length]).toEqual([1, 1]);
});
