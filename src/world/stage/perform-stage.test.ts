import { game } from '@engine/game';
import { Skeleton } from '@engine/skeleton';
import { Sprite } from '@engine/sprite';
import { tapOn } from '@engine/testing';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { EventType, FurnitureId, RoomType, StaffId, UIName } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { StaffModel } from '@/models/staff/staff-model';
import { PerformModel } from '@/models/stage/perform-model';
import { GameMapManager } from '@/world/map/game-map-manager';
import { openRestaurant } from '../../../test/fixtures/restaurant';
import { PerformStage } from './perform-stage';

const { ACTOR_MENGXIAOLU, ACTOR_XIAOCHOU } = StaffId;

async function enterBarbecue() {
  const restaurant = await openRestaurant({
    stage: 2,
    task: 120,
    staff: [
      [ACTOR_XIAOCHOU, 17],
      [ACTOR_MENGXIAOLU, 18],
    ],
  });
  restaurant.isDoorOpen = false;
  GameSystem.get(GameMapManager).switch(RoomType.BBQ);
  await restaurant.until(() => game.scene.search(PerformStage));
  vi.spyOn(Zorv.uiManager, 'has').mockReturnValue(true);
  const show = vi.spyOn(Zorv.uiManager, 'show').mockResolvedValue();
  const { renderer, actor, light } = game.scene.search(PerformStage)!;
  return {
    restaurant,
    /** The window that a tap opens. */
    opened: (node: Parameters<typeof tapOn>[0]) => {
      show.mockClear();
      tapOn(node);
      return show.mock.calls.map(([name]) => name);
    },
    furniture: restaurant.furniture(FurnitureId.STAGE),
    skin: renderer.find('Skin')!,
    seen: () => ({
      furniture: restaurant.furniture(FurnitureId.STAGE).node.active,
      scene: renderer.find('Skin')!.active && renderer.find('Skin')!.get(Sprite)!.picture?.name,
      actor: actor.node.get(Skeleton)!.data !== null,
      light: light.node.active && light.getAnimation(),
    }),
  };
}

test('performers play one after the other in place of the stage, which comes back after the last', async () => {
  const { restaurant, opened, furniture, skin, seen } = await enterBarbecue();
  const model = GameSystem.get(PerformModel);
  await game.run(1);
  expect(seen()).toEqual({ furniture: true, scene: false, actor: false, light: false });
  expect([opened(furniture.node), furniture.bubble !== null]).toEqual([[UIName.PERFORM_DAILY_OPENING], true]);

  const orders = [ACTOR_XIAOCHOU, ACTOR_MENGXIAOLU].map((id, index) => ({
    id: index + 1,
    actorUniqueId: GameSystem.get(StaffModel).getStaffById(id)!.objectId,
    programId: [1, 102][index]!,
    showTime: 0,
    estimatedRevenueList: [],
  }));
  await NetRequest.getInstance().reqPerformShowTimeV3(orders);
  Zorv.eventManager.emit(EventType.START_PERFORM, model.getPerformingQueue());
  await game.run(1);
  expect([seen().furniture, seen().light, furniture.bubble]).toEqual([false, false, null]);
  await game.run(5);
  expect(seen()).toEqual({ furniture: false, scene: 'scene_1_1', actor: true, light: 'action2' });
  expect(opened(skin)).toEqual([UIName.PERFORM]);

  const [, second] = model.getPerformingQueue();
  Zorv.timeSync.serverTimeSync(second!.slotData.endTime - 100);
  await game.run(5);
  expect(seen()).toEqual({ furniture: false, scene: 'scene_1_102', actor: true, light: 'action2' });
  Zorv.timeSync.serverTimeSync(second!.slotData.endTime);
  await restaurant.until(() => seen().furniture);
  expect(seen()).toEqual({ furniture: true, scene: false, actor: false, light: false });
});
