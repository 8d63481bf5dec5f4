/*
 * Rebuilds the rooms from the tables and wall maps, without running the game. For each room, walls
 * and the footprints of grid furniture block cells, and then each listed place needs a path to the
 * room's first exit. A second test converts furniture to world units and holds what can be tapped
 * against `FREE`. The last one compares the largest customer team with the waiting points and
 * seats at the barbecue.
 */
import { expect, test } from 'vitest';
import { type Cell, Pathfinding } from '@/framework/world/pathfinding';
import { footprint } from '@/framework/world/staggered-grid';
import type { GameConfigRow } from '@/game/common/rows';
import { CoordType, RoomType } from '@/game/common/vocabulary';
import { PathfindingManager } from '@/world/map/pathfinding-manager';
import barbecueWalls from '../resources/Maps/BBQMap.json';
import gardenWalls from '../resources/Maps/GardenMap.json';
import truckWalls from '../resources/Maps/MainMap.json';
import Collection from './Collection.json';
import CustomerPools from './CustomerPools.json';
import Furniture from './Furniture.json';
import GameConfig from './GameConfig.json';
import Npc from './Npc.json';
import Pet from './Pet.json';
import StaffSlots from './StaffSlots.json';

/**
 * The `!` hides a missing key from the compiler only: a renamed tuning row throws while `rooms` is
 * being built, before a single test runs.
 */
const tuning = (key: string) => (GameConfig as unknown as GameConfigRow[]).find((row) => row.Key === key)!.ParamNumArrs;
const visitors = (column: 'MainWalkPoint' | 'BBQWalkPoint') => Npc.flatMap((npc) => [...npc.BornPoint, ...npc[column]]);

/** Where somebody walks besides seats and work places, and the ways out that the game has built in. */
const rooms = [
  {
    name: 'dining car',
    room: RoomType.KITCHEN,
    rows: 82,
    walls: truckWalls,
    exits: [
      [19, 25],
      [1, 1],
    ],
    walks: [
      ...tuning('CutomerBornPoints'),
      ...tuning('Line_up_point'),
      ...tuning('CoinDropList'),
      ...visitors('MainWalkPoint'),
    ],
  },
  {
    name: 'barbecue',
    room: RoomType.BBQ,
    rows: 80,
    walls: barbecueWalls,
    exits: [[19, 1]],
    walks: [...tuning('BBQBornPoints'), ...tuning('BBQLine_up_point'), ...visitors('BBQWalkPoint')],
  },
  { name: 'garden', room: RoomType.GARDEN, rows: 80, walls: gardenWalls, exits: [[9, 23]], walks: [] },
];

test.each(rooms)('everybody in the $name reaches every place', ({ room, rows, walls, exits, walks }) => {
  const grid = new Pathfinding();
  grid.init(20, rows);
  for (const cell of walls) grid.addObstacle(cell);

  // Pieces with another coordinate type are left out, because their `Coord` is not a cell; the tap
  // test below uses it as a world position.
  const pieces = Furniture.filter((piece) => piece.Room === room && piece.CoordType === CoordType.GRID);
  for (const { Coord, Size } of pieces) {
    const [width = 0, height = 0] = Size;
    for (const cell of footprint(toCell(Coord), { width, height })) grid.addObstacle(cell);
  }

  const slots = StaffSlots.filter((slot) => slot.Room === room && slot.CoordType === CoordType.GRID);
  // As long as the barbecue is closed, its pet lives in the dining car.
  const pets = Pet.filter((pet) => pet.Room === room || (pet.Room === RoomType.BBQ && room === RoomType.KITCHEN));
  // `IdlePoints` and `BornPoints` go in without a spread: despite their plural names each is a
  // single `[x, y]`, whereas the other columns are lists of points.
  const places = [
    ...walks,
    ...pieces.flatMap((piece) => [...piece.SeatPoints, ...piece.WorkPoints]),
    ...slots.flatMap((slot) => [slot.IdlePoints, ...slot.WorkPoints]),
    ...pets.flatMap((pet) => [pet.BornPoints, ...pet.ScenePoints, ...pet.HidePoints]),
  ];
  // The first exit is the goal of every search. Further exits are checked like ordinary places: in
  // the dining car, `[1, 1]` must reach `[19, 25]`.
  const way = toCell(exits[0]!);
  const unreachable = [...places, ...exits].filter((place) => {
    const cell = toCell(place);
    if (!grid.passable(cell)) return true;
    // An empty path counts as unreachable. The goal itself only has to be passable, since no path
    // is searched from a cell to itself.
    return (cell.x !== way.x || cell.y !== way.y) && !grid.aStarSearch(cell, way).length;
  });
  expect(unreachable).toEqual([]);

  // Collection pieces must not lie on a blocked cell, but no path to them is asked for.
  const hidden = Collection.filter((piece) => piece.Scen === room && !grid.passable(toCell(piece.Coord)));
  expect(hidden.map((piece) => piece.ID)).toEqual([]);
});

/** What answers a tap, besides tables. The flower fields are as wide as four beds. */
const tapped = [11, 24, 26, 64, 69, 29, 30, 31, 34, 39, 45, 56, 57, 58, 59, 60, 61, 68, 85];
/** At the middle of every phone: what the bars above and below and the buttons at both sides leave free. World units. */
const FREE = { x: 530, y: 945 };

test('every phone shows what can be tapped, between its buttons', () => {
  const grids = new PathfindingManager();
  grids.onInitialize();
  for (const { room, rows } of rooms) grids.setGameMapSize(room, 20, rows, []);
  const hidden = Furniture.filter(({ ID, Room, CoordType: type, Coord: [x = 0, y = 0] }) => {
    const place = type === CoordType.GRID ? grids.gridToWorld(Room, x, y) : { x, y };
    // Ids 50 to 55 are judged by their edges, all others by their point alone. With half sizes of
    // 210 and 128, a field's centre may be at most 320 from the middle sideways and 817 up or
    // down.
    const [halfWidth, halfHeight] = ID >= 50 && ID <= 55 ? [210, 128] : [0, 0];
    const isTapped = tapped.includes(ID) || halfWidth > 0 || (ID >= 13 && ID <= 18);
    return isTapped && (Math.abs(place.x) + halfWidth > FREE.x || Math.abs(place.y) + halfHeight > FREE.y);
  });
  expect(hidden.map(({ ID }) => ID)).toEqual([]);
});

test('the largest team finds room at the barbecue', () => {
  const largest = Math.max(...CustomerPools.map(({ CustomerId }) => CustomerId.length));
  const longTable = Furniture.find(({ ID }) => ID === 29)!;
  // The smaller of the two counts decides, as a team needs enough points in the queue and enough
  // seats at piece 29.
  expect(Math.min(tuning('BBQLine_up_point').length, longTable.SeatPoints.length)).toBeGreaterThanOrEqual(largest);
});

const toCell = ([x, y]: readonly number[]): Cell => ({ x: x!, y: y! });
