/*
 * Drives two controllers by events alone and looks at what comes of them: the player's data in the
 * session, and spied calls for camera, message and flying coins. Each test logs in, adds its
 * controller, emits, and lets time pass for the replies.
 */
import { logIn, pass } from '@test/fixtures/logged-in';
import { beforeEach, expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { GameSystem } from '@/framework/game-system';
import { EventType, FurnitureId, ItemId } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { OfflineRevenueModel } from '@/models/offline-revenue/offline-revenue-model';
import { EffectManager } from '@/services/effect-manager';
import { FurnitureSystem } from '@/ui/decoration/furniture-system';
import { CameraUtility } from '@/world/map/camera-utility';
import { RestaurantSystem } from './restaurant-system';

const toast = vi.fn();
beforeEach(() => {
  messages.toast = toast;
});

test('the player is shown what was bought, but not what was refused', async () => {
  const game = await logIn();
  Zorv.controllerManager.addController(FurnitureSystem);
  const toBuilding = vi.spyOn(CameraUtility, 'toBuilding').mockImplementation(() => {});
  const buy = async (level: number) => {
    const piece = { id: FurnitureId.DINING_TABLE_BEGIN, level, unlock: true, inUse: true };
    Zorv.eventManager.emit(EventType.PURCHASE_OF_FURNITURE, [piece]);
    await pass(0.2);
  };
  await buy(1);
  expect(game.player.furniture).toContainEqual(
    expect.objectContaining({ id: FurnitureId.DINING_TABLE_BEGIN, level: 1 }),
  );
  // A level that is refused: the camera has still moved only for the first purchase, and the
  // single message belongs to this one.
  await buy(99);
  expect(toBuilding.mock.calls.map(([ids]) => ids)).toEqual([[FurnitureId.DINING_TABLE_BEGIN]]);
  expect(toast).toHaveBeenCalledOnce();
});

test('the coins earned meanwhile fly to their counter, once', async () => {
  const { player } = await logIn({ start: freshGame });
  player.offline.revenue = 500;
  // The system reads the amount from this model, so it needs the 500 as well as the player's
  // record.
  GameSystem.get(OfflineRevenueModel).update(500, 60);
  Zorv.controllerManager.addController(RestaurantSystem);
  const fly = vi.spyOn(EffectManager.prototype, 'itemFlyInMainUI').mockImplementation(() => {});
  // No time passes between the two events, so the second arrives while the first request is still
  // under way.
  for (let tap = 0; tap < 2; tap++) Zorv.eventManager.emit(EventType.OFFLINE_REVENUE_COLLECT, 0, { x: 1, y: 2 });
  await pass(0.2);
  expect(fly.mock.calls).toEqual([[ItemId.COIN, 500, { x: 1, y: 2 }]]);
});
