import { game } from '@engine/game';
import type { Node } from '@engine/node';
import { middleOf } from '@engine/testing';
import { takersAt } from '@engine/touch';
import { expect, test } from 'vitest';
import { FurnitureId } from '@/game/common/vocabulary';
import { DoorFurniture } from '@/world/furniture/door-furniture';
import { openRestaurant } from './fixtures/restaurant';

const { TIP_JAR, GAME_CONSOLE, PARCEL, DAILY_SALE, WISH_POOL } = FurnitureId;

test('the orders of those who sit at the first tables leave the things around them to be tapped', async () => {
  const restaurant = await openRestaurant({ tables: 2, staff: [] });
  restaurant.isDoorOpen = false;
  for (let guests = 0; guests < 8; guests++) await restaurant.invite();
  await restaurant.until(() => restaurant.diners.every(({ bubble }) => bubble?.find('Progress')));
  await game.run(0.5);
  const taker = (thing: Node) => takersAt(game.stage, middleOf(thing)).next().value;
  for (const id of [TIP_JAR, GAME_CONSOLE, PARCEL, DAILY_SALE, WISH_POOL]) {
    const piece = restaurant.furniture(id);
    expect(piece).toBeInstanceOf(DoorFurniture);
    const { node } = piece;
    const thing = node.find('Body') ?? node;
    expect(taker(thing), FurnitureId[id]).toBe(thing);
  }
});
