/*
 * The layout of the yard is checked in two ways: by asking which node takes a tap in the middle of
 * each thing while guests wait with their orders, and by measuring, from the tables, how far
 * collectibles lie from furniture of the same room.
 */
import { game } from '@engine/game';
import type { Node } from '@engine/node';
import { middleOf } from '@engine/testing';
import { takersAt } from '@engine/touch';
import { expect, test } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { CoordType, FurnitureId, type RoomType } from '@/game/common/vocabulary';
import { DoorFurniture } from '@/world/furniture/door-furniture';
import { GameMapManager } from '@/world/map/game-map-manager';
import { loadTables } from '../server/tables';
import { openRestaurant } from './fixtures/restaurant';

/** The width of a plinth. */
const ELBOW_ROOM = 100;

const { TIP_JAR, GAME_CONSOLE, PARCEL, DAILY_SALE, WISH_POOL } = FurnitureId;

test('the orders of those who sit at the first tables leave the things around them to be tapped', async () => {
  const restaurant = await openRestaurant({ tables: 2, staff: [] });
  restaurant.isDoorOpen = false;
  for (let guests = 0; guests < 8; guests++) await restaurant.invite();
  // This would hold at once for an empty list, so the guests are invited before the wait.
  await restaurant.until(() => restaurant.diners.every(({ bubble }) => bubble?.find('Progress')));
  await game.run(0.5);
  // Only the first taker counts: a bubble that came before the thing would be returned instead.
  const taker = (thing: Node) => takersAt(game.stage, middleOf(thing)).next().value;
  for (const id of [TIP_JAR, GAME_CONSOLE, PARCEL, DAILY_SALE, WISH_POOL]) {
    const piece = restaurant.furniture(id);
    expect(piece).toBeInstanceOf(DoorFurniture);
    const { node } = piece;
    const thing = node.find('Body') ?? node;
    expect(taker(thing), FurnitureId[id]).toBe(thing);
  }
});

test('collectibles on show stand clear of the furniture', async () => {
  await openRestaurant({ tables: 1, staff: [] });
  const tables = loadTables();
  // Grid coordinates go through the map of their room and others are taken as they are, so that
  // both kinds can be compared. An absent number counts as 0.
  const placeOf = (
    room: RoomType,
    { CoordType: type, Coord: [x = 0, y = 0] }: { CoordType: number; Coord: number[] },
  ) => (type === CoordType.GRID ? GameSystem.get(GameMapManager).gridToWorld(room, { x, y }) : { x, y });
  for (const collectible of tables.list('Collection')) {
    const at = placeOf(collectible.Scen, collectible);
    for (const piece of tables.list('Furniture').filter(({ Room }) => Room === collectible.Scen)) {
      const { x, y } = placeOf(piece.Room, piece);
      // The larger of the two distances decides: 120 across and 30 down is clear, 90 by 90 is not.
      const gap = Math.max(Math.abs(x - at.x), Math.abs(y - at.y));
      expect(gap, `collectible ${collectible.ID} beside furniture ${piece.ID}`).toBeGreaterThan(ELBOW_ROOM);
    }
  }
});
