/*
 * Takes one performer through a whole show and records each state its node passes through, paired
 * with whether the server clock had reached the end of the show by then.
 */
import { openRestaurant } from '@test/fixtures/restaurant';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { StaffModel } from '@/models/staff/staff-model';
import { PerformModel } from '@/models/stage/perform-model';
import { type PerformSlotData, PerformSlotState } from '@/models/stage/perform-slot-data';
import { ActorManager } from '@/world/actors/actor-manager';
import { PerformerState } from './staff-states';

test('a performer walks on when its show has begun, performs to the end and walks off', async () => {
  const restaurant = await openRestaurant({ staff: [[1013, 17]] });
  restaurant.isDoorOpen = false;
  const endTime = Zorv.timeSync.getServerTime() + 40;
  const slot = { status: PerformSlotState.Showing, endTime } as PerformSlotData;
  // The performer reads its slot on entering Idle, so the slot has to be in place before the actor
  // is created. With the status Showing, Idle leads straight on to GoToWork and is not among the
  // recorded states.
  vi.spyOn(GameSystem.get(PerformModel), 'getSlotByStaffObjectId').mockReturnValue(slot);
  const [employee] = GameSystem.get(StaffModel).getWorkingStaffs(2);
  const { node } = (await GameSystem.get(ActorManager).createStaffOne(employee!))!;

  const states: [state: string | undefined, isOver: boolean][] = [];
  await restaurant.until(() => {
    const state = PerformerState[node.state!];
    // Only a change is recorded, so a state that lasts for many polls appears once.
    if (state !== states.at(-1)?.[0]) states.push([state, Zorv.timeSync.getServerTime() >= endTime]);
    return !node.alive;
  });
  expect(states).toEqual([
    ['GoToWork', false],
    ['Showtime', false],
    ['EndOfShow', true],
  ]);
});
