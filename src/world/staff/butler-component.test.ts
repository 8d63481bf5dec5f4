/*
 * Follows one butler through his rounds with the door shut, spying on his walks and animations and
 * listening for the skills he sets off. Two visitors leave during his third walk, and the test
 * checks that he then goes on with his patrol.
 */
import { game } from '@engine/game';
import { openRestaurant } from '@test/fixtures/restaurant';
import { expect, test, vi } from 'vitest';
import { EventType, NpcId } from '@/game/common/vocabulary';
import { SkillCastType } from '@/world/skills/skill-cast';
import type { Npc } from '@/world/visitors/npc';

/**
 * Has just the fields the butler reads; x = 5000 puts the visitor to his right, hence the scale of
 * 1 below.
 */
const visitor = (id: NpcId) => ({ npcData: { id }, node: { toWorld: () => ({ x: 5000, y: 0 }) } }) as unknown as Npc;

test('the butler walks round between his places, and stops on the way to see visitors off', async () => {
  const restaurant = await openRestaurant({ staff: [[9, 9]] });
  restaurant.isDoorOpen = false;
  const butler = restaurant.staff[0]!;
  const { WorkPoints, IdlePoints } = butler.staffData.slotCfg!;
  const goals: number[][] = [];
  const walk = vi.spyOn(butler, 'pathfinding');
  const move = vi.spyOn(butler, 'setAnimation');
  const applied = vi.fn();
  Zorv.eventManager.on(EventType.APPLY_SKILL, applied);
  const walks = async (count: number) => {
    await restaurant.until(() => walk.mock.calls.length === count);
    const { x, y } = walk.mock.calls.at(-1)![0];
    goals.push([x, y]);
  };
  for (let count = 1; count <= 3; count++) await walks(count);
  await game.run(0.5);
  expect(butler.isMoving).toBe(true);

  Zorv.eventManager.emit(EventType.NPC_AUTO_LEAVE, visitor(NpcId.SKUNK));
  expect([butler.isMoving, move.mock.lastCall, butler.node.scaleX]).toEqual([false, ['drive', false], 1]);
  await game.run(1);
  // Comes after 1 of the 2 seconds spent on the first visitor, so he begins anew while the patrol
  // stays the state to return to.
  Zorv.eventManager.emit(EventType.NPC_AUTO_LEAVE, visitor(NpcId.MAMMON));
  expect(move.mock.lastCall).toEqual(['bow', false]);
  expect(applied.mock.calls).toEqual([
    [null, SkillCastType.Dislodge],
    [null, SkillCastType.Dislodge],
  ]);
  await walks(4);
  // The walk that was cut short is not taken up again: entering the patrol state anew takes the
  // next point.
  expect(goals).toEqual([WorkPoints[0], IdlePoints, WorkPoints[1], WorkPoints[2]]);
});
