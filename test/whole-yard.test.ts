/*
 * One restaurant is run for three minutes of game time, the nodes of the map layer and the
 * scheduler's timers are counted, and after a further service of MINUTES both counts must come
 * back to those marks or below. Each minute of service starts with a change of room and, where
 * possible, a new show, then passes second by second through a helper that also checks how long
 * each diner has stayed. Every service ends with the door shut and the house drained, because
 * seats, orders and coins are compared only then.
 */
import { game } from '@engine/game';
import type { Node } from '@engine/node';
import { scheduler } from '@engine/scheduler';
import { expect, test } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { ItemId, RoomType, StaffType } from '@/game/common/vocabulary';
import { getItemNums } from '@/game/items/bag-checks';
import { NetRequest } from '@/game/net/net-request';
import { StaffModel } from '@/models/staff/staff-model';
import { PerformModel } from '@/models/stage/perform-model';
import { ActorType } from '@/world/actors/actor';
import { ActorManager } from '@/world/actors/actor-manager';
import type { Diner } from '@/world/diners/diner';
import { GameMapManager } from '@/world/map/game-map-manager';
import { openRestaurant } from './fixtures/restaurant';

const { KITCHEN, BBQ, GARDEN } = RoomType;
const TOP_LEVEL = 30;
/** Two hours take some minutes: SERVICE_MINUTES=120 npx vitest run --project unit test/whole-yard.test.ts */
const MINUTES = Number(process.env.SERVICE_MINUTES ?? 6);
/** Seconds. The largest team waits for twelve dishes. */
const LONGEST_STAY = 400;

test('a long service with all there is to be had leaves nothing behind, in whatever room the player is', async () => {
  const restaurant = await openRestaurant({ level: TOP_LEVEL });
  const { board } = restaurant;
  const visitors = () => GameSystem.get(ActorManager).getActorsByType(ActorType.Npc);
  const cameAt = new Map<Diner, number>();
  let second = 0;

  // A diner's stay counts from the second in which it is first seen, so a newcomer starts at 0.
  // Someone who never leaves fails here, which also keeps the wait for an empty house from going
  // on with them forever.
  const pass = async () => {
    await game.run(1);
    second++;
    for (const diner of restaurant.diners) {
      if (!cameAt.has(diner)) cameAt.set(diner, second);
      expect(second - cameAt.get(diner)!).toBeLessThan(LONGEST_STAY);
    }
  };
  const serve = async (minutes: number) => {
    restaurant.isDoorOpen = true;
    for (let minute = 0; minute < minutes; minute++) {
      // Three minutes show each room once and end in the kitchen, as do the default six, so nodes
      // are counted both times with the same room chosen.
      GameSystem.get(GameMapManager).switch([BBQ, GARDEN, KITCHEN][minute % 3]!);
      await keepStageBusy();
      for (let seconds = 0; seconds < 60; seconds++) await pass();
    }
    // The door must shut first, or new guests could keep the next loop going.
    restaurant.isDoorOpen = false;
    while (restaurant.diners.length + visitors().length > 0) await pass();
    await restaurant.until(() => board.getOrders(KITCHEN).length + board.getOrders(BBQ).length === 0);
    const seats = [KITCHEN, BBQ].flatMap((room) => board.getTables(room)).flatMap((table) => table.seats);
    expect(seats.every((seat) => seat.isEmpty())).toBe(true);
    expect(getItemNums(ItemId.COIN)).toBe(restaurant.coins);
  };
  const countAll = () => countNodes(game.scene.find('Canvas/GameMapLayer')!);

  await serve(3);
  await game.run(20);
  // Counted after a full service, so that what is made once and then kept belongs to the mark.
  const [nodes, timers] = [countAll(), scheduler.count];
  await serve(MINUTES);
  // Effects of the last meal, and small talk, run out.
  await restaurant.until(() => countAll() <= nodes && scheduler.count <= timers);
}, 900_000);

/** All performers, again and again. */
async function keepStageBusy() {
  const stage = GameSystem.get(PerformModel);
  const net = NetRequest.getInstance();
  await net.reqPerformListV3();
  // A show that is running is left alone; one that has ended is collected before the next is put
  // on.
  if (stage.isPerforming()) return;
  if (stage.isPerformEnd()) await net.reqPerformCollectV3(0);
  const programs = stage.getUnlockPrograms([]);
  const performers = GameSystem.get(StaffModel)
    .getWorkingStaffs(BBQ)
    .filter(({ baseCfg }) => baseCfg.Class === StaffType.ACTOR);
  // Performers and programs are paired by index, so there must be at least as many unlocked
  // programs as performers.
  const shows = performers.map(({ objectId }, index) => ({
    id: index + 1,
    actorUniqueId: objectId,
    programId: programs[index]!.id,
    showTime: 0,
    estimatedRevenueList: [],
  }));
  expect(await net.reqPerformShowTimeV3(shows)).not.toBeNull();
}

function countNodes(node: Node): number {
  // The node itself counts as 1, so a parent of two leaves gives 3.
  return node.children.reduce((sum, child) => sum + countNodes(child), 1);
}
