/*
 * Opens the game world on a small invented configuration, feeds the player's furniture into
 * FurnitureModel as if the server had replied, and records outgoing requests instead of sending
 * them. The setup before each test fills the bundles, loads the tables and adds the models; after
 * that, enter puts in the furniture and opens the world. Tests that need furnished rooms then
 * await map.initialize themselves. Time moves on through game.run and game.step, so switches and
 * landings can be checked halfway.
 */
import { JsonFile } from '@engine/assets';
import { canvas } from '@engine/canvas';
import { game } from '@engine/game';
import { Node } from '@engine/node';
import { Prefab } from '@engine/prefab';
import { addBundle } from '@engine/testing';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { freshGame } from '@/framework/fresh-game';
import { GameSystem } from '@/framework/game-system';
import { CameraController } from '@/framework/world/camera-controller';
import { Configs } from '@/game/common/configs';
import { CoordType, EntityType, EventType, FurnitureId, NetHttpApi, RoomType } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { FurnitureModel } from '@/models/furniture/furniture-model';
import { GuideModel } from '@/models/guide/guide-model';
import type { Furniture } from '@/world/furniture/furniture';
import { openWorld } from '@/world/testing';
import { CameraUtility } from './camera-utility';
import { GameMapManager } from './game-map-manager';
import type { GameWorldMap } from './game-world-map';
import { Transaction } from './transaction';

const { KITCHEN, BBQ, GARDEN } = RoomType;
const STOVE = FurnitureId.MAIN_STOVE;
const TABLE = FurnitureId.DINING_TABLE_BEGIN;

const thing = () => new Prefab({ type: 'node', settings: {}, children: [] });

let map: GameWorldMap;
let sent: string[];
let rooms: RoomType[];

beforeEach(async () => {
  freshGame();
  const piece = { Room: KITCHEN, ZOrder: 3, Pic: 'main_unit_bundle://Stove' };
  // One piece placed by pixel, one by cell, and a ground for the kitchen. The other two rooms have
  // neither furniture nor scenery.
  addBundle('configs_bundle', {
    Furniture: new JsonFile([
      { ID: STOVE, ...piece, CoordType: CoordType.PIXEL, Coord: [40, 50] },
      { ID: TABLE, ...piece, CoordType: CoordType.GRID, Coord: [6, 30], Size: [2, 2] },
      { ID: FurnitureId.DINING_CAR_MAP, ...piece, Pic: 'main_unit_bundle://Ground', Coord: [0, 0] },
    ]),
    GameConfig: new JsonFile([{ Key: 'Customer_refresh', ParamNumArr: [5, 1], ParamNumArrs: [] }]),
    FurnitureLevel: new JsonFile([{ Level: 2, ClassId: STOVE, Pic: 'main_unit_bundle://Stove2' }]),
  });
  addBundle('main_unit_bundle', { Stove: thing(), Stove2: thing(), Ground: thing() });
  addBundle('common_bundle', { 'Effects/BornEffect': thing() });
  addBundle('resources', {
    'Maps/MainMap': new JsonFile([{ x: 1, y: 1, z: 0 }]),
    'Maps/BBQMap': new JsonFile([]),
    'Maps/GardenMap': new JsonFile([]),
  });
  // The tables come out of the bundles, so those have to be added first.
  await Configs.initialize();
  for (const model of [FurnitureModel, GuideModel]) Zorv.modelManager.addModel(model);

  sent = [];
  // Each request is answered with null, and its path is kept for the tests to compare.
  vi.spyOn(NetRequest.getInstance(), 'post').mockImplementation(async (path: NetHttpApi) => {
    sent.push(path);
    return null;
  });
  rooms = [];
  Zorv.eventManager.on(EventType.CLOUDS_OPEN, (room: RoomType) => rooms.push(room));
});

const owns = (id: FurnitureId, level = 1, inUse = true) => ({ id, level, inUse, unlock: true });
const reply = (path: string, content: object) =>
  Zorv.modelManager.getModel(FurnitureModel)!.onNetworkResponse(path, content as never);
/** Opens the world of a player with this furniture. */
function enter(...furnitureList: object[]) {
  // The furniture must be in the model before the world opens, because the rooms are built from
  // what the model holds.
  reply(NetHttpApi.ENTER_GAME, { data: { furniture: { furnitureList } } });
  map = openWorld();
  game.step();
}
const buy = (...furnitureList: object[]) => reply(NetHttpApi.FURNITURE_OF_PURCHASE, { furnitureList });
const entity = (id: FurnitureId) => Zorv.entityManager.getEntityByTypeAndId(EntityType.FURNITURE, id)!;

describe('furniture', () => {
  test('stands in its layer, blocks its cells, and follows the level the player buys', async () => {
    enter(owns(STOVE), owns(TABLE), owns(FurnitureId.DINING_CAR_MAP));
    await map.initialize();
    expect(map.bgLayers[0]!.children).toHaveLength(1);
    const [stove, table] = [entity(STOVE), entity(TABLE)];
    expect([stove.node.parent, stove.node.position]).toEqual([map.diningCarLayer, { x: 40, y: 50 }]);
    expect([table.node.parent, table.node.position]).toEqual([
      map.entityLayers[0],
      map.pathfinder.gridToWorld(KITCHEN, 6, 30),
    ]);
    // The first four are the footprint of the table: two by two from its lowest cell 6, 30 covers
    // two cells in the middle row 31 and ends at 6, 32. The last one, 1, 1, comes from the map
    // file.
    const blocked = [
      [6, 30],
      [5, 31],
      [6, 31],
      [6, 32],
      [1, 1],
    ].map(([x, y]) => ({ x: x!, y: y! }));
    expect(blocked.every((cell) => map.pathfinder.isOccupied(KITCHEN, cell))).toBe(true);

    const old = stove.node;
    // Level 2 is now in use and level 1 is not. The entity stays the same object and takes a new
    // node in the old place, while the old node is destroyed.
    buy(owns(STOVE, 2), owns(STOVE, 1, false));
    await game.run(1);
    expect([entity(STOVE), stove.level, stove.node.name, old.alive]).toEqual([stove, 2, 'Stove2', false]);
    expect(stove.node.position).toEqual({ x: 40, y: 50 });
  });

  test('bought while its room is being built, it is built once', async () => {
    enter(owns(STOVE));
    const building = map.initialize();
    // Arrives while initialize is still waiting for the ground. The table can now be asked for
    // twice, by the purchase and by the building of the room; whichever comes second in the queue
    // finds the entity at its level and leaves it alone.
    buy(owns(TABLE));
    await building;
    await game.run(0.1);
    expect(
      Zorv.entityManager
        .getEntitiesByType(EntityType.FURNITURE)
        .map(({ id }) => id)
        .sort(),
    ).toEqual([STOVE, TABLE]);
  });

  test('what lands again before it has landed comes to stand in its place', async () => {
    enter(owns(STOVE));
    await map.initialize();
    const stove = entity(STOVE) as Furniture;
    // After 0.05 seconds the first landing is still under way when the second begins. One second
    // is enough for that to finish, and the stove must end at its configured place, not where it
    // was caught in the air.
    for (const seconds of [0.05, 1]) {
      stove.playBornEffect();
      await game.run(seconds);
    }
    expect(stove.node.position).toEqual({ x: 40, y: 50 });
  });
});

describe('rooms', () => {
  test('change behind the clouds, one switch at a time', async () => {
    enter();
    const manager = GameSystem.get(GameMapManager);
    const [shown, refused] = [vi.fn(), vi.fn()];
    // Refused because the kitchen is already shown; the barbecue below is refused because the
    // switch to the garden is still running. Neither callback may be called, not even later.
    manager.switch(KITCHEN, refused);
    manager.switch(GARDEN, shown);
    manager.switch(BBQ, refused);
    // The current room changes at once, but its scenery is shown when the clouds have closed.
    expect([manager.isCurrentMap(GARDEN), map.bgLayers[2]!.active]).toEqual([true, false]);
    // Just past the one second that a switch takes.
    await game.run(1.1);
    expect([shown.mock.calls.length, refused.mock.calls.length]).toEqual([1, 0]);
    expect([rooms, sent]).toEqual([[GARDEN], [NetHttpApi.GET_GARDEN_INFO]]);
    expect(map.bgLayers.map(({ active }) => active)).toEqual([false, false, true]);
    // The garden is room 3, so its centre is the third one, at x -2048.
    expect(CameraController.getInstance()!.camera.node.x).toBe(-2048);
  });

  test('clouds close and open, and do not wait for rooms that are there already', async () => {
    enter();
    await map.initialize();
    // The curtain is added when the world is already open, so it has to put itself away without
    // waiting for another opening.
    const [curtain, leftCloud, rightCloud] = [new Node(), new Node(), new Node()];
    leftCloud.width = rightCloud.width = 1000;
    for (const cloud of [leftCloud, rightCloud]) curtain.add(cloud);
    curtain.attach(Transaction, { leftCloud, rightCloud });
    game.scene.add(curtain);
    await game.run(0.5);
    expect(curtain.active).toBe(false);
    map.switch(GARDEN);
    expect(curtain.active).toBe(true);
    await game.run(0.5);
    // Half a second into the switch both clouds have reached the middle. The room changes at 1
    // second, and at 1.5 seconds each cloud is back outside by its own width of 1000.
    expect([leftCloud.x, rightCloud.x]).toEqual([0, 0]);
    await game.run(1);
    expect([curtain.active, leftCloud.x, rightCloud.x]).toEqual([false, -1000, 1000]);
  });

  test('the camera goes to a building in another room, once that is shown', async () => {
    enter();
    const play = vi.spyOn(Zorv.audioManager, 'playOneShot').mockReturnValue(undefined as never);
    GameSystem.get(GameMapManager).switch(BBQ);
    await game.run(1.1);
    CameraUtility.toBuilding([STOVE, TABLE]);
    // The sound has to wait, since the kitchen is not yet shown: the camera first needs a switch
    // back from the barbecue.
    expect(play).not.toHaveBeenCalled();
    await game.run(1.1);
    // One sound for the two pieces together.
    expect([rooms, play.mock.calls]).toEqual([[BBQ, KITCHEN], [['Buy@Furniture']]]);
    // The height of the stove in the table above.
    expect(CameraController.getInstance()!.camera.node.y).toBe(50);
  });
});

test('what stands lower is drawn in front, but for fixed places', () => {
  const withCanvas = (work: () => void) => {
    // The sorting layer listens for drawing only if a renderer is there at the moment it is
    // enabled. An empty object is enough for that; once it has subscribed, the renderer can go
    // again.
    canvas.renderer = {} as never;
    work();
    canvas.renderer = null;
  };
  withCanvas(enter);
  const layer = map.entityLayers[0]!;
  const place = (name: string, y: number, sortingLayer?: number, height = 0) => {
    const node = new Node(name);
    // With the anchor at the bottom, a node at y 0 with height 120 has its middle at 60.
    Object.assign(node, { y, sortingLayer, height, anchorY: 0 });
    layer.add(node);
    return node;
  };
  place('near', -50);
  place('frontmost', 900, -2);
  place('far', 100);
  place('backmost', -900, -3);
  place('at 5', 800, 5);
  place('by its middle', 0, -1, 120);
  const walker = place('walker', 40);
  const order = () => layer.children.map(({ name }) => name);
  game.step();
  // From the back: -3 is behind everything, then the depths 100, 60, 40, 5 and -50, then -2 in
  // front of everything. The fixed key 5 counts instead of the height 800.
  expect(order()).toEqual(['backmost', 'far', 'by its middle', 'walker', 'at 5', 'near', 'frontmost']);
  Zorv.eventManager.emit(EventType.CLOUDS_OPEN, GARDEN);
  walker.y = 200;
  game.step();
  // The kitchen layer is off while the garden is shown, so the walker keeps index 3 although it
  // now stands at 200.
  expect(order()[3]).toBe('walker');
  // Opening the kitchen enables the layer anew, which again needs a renderer. The walker's 200
  // then puts it behind the node at 100, at index 1.
  withCanvas(() => Zorv.eventManager.emit(EventType.CLOUDS_OPEN, KITCHEN));
  game.step();
  expect(order()[1]).toBe('walker');
});
