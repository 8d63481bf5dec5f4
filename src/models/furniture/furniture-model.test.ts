/*
 * Drives FurnitureModel through a logged-in session and checks what it keeps, shows and offers.
 * Purchases go out as requests, while receive hands the model a reply directly; both end in the
 * model's private update, which stores each piece and then emits FURNITURE_TO_SCENE for those in
 * use. The locked garden buildings come from the ENTER_GAME reply instead, so that test logs in a
 * second time to the same server.
 */
import { heard, logIn, receive } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { Configs } from '@/game/common/configs';
import { player } from '@/game/common/player';
import { EventType, FurnitureId, ItemId, NetHttpApi, RoomType } from '@/game/common/vocabulary';
import { RestaurantModel } from '@/models/restaurant/restaurant-model';
import { FurnitureModel } from './furniture-model';

const TABLE = FurnitureId.DINING_TABLE_BEGIN;
const furniture = () => Zorv.modelManager.getModel(FurnitureModel)!;
const piece = (level: number, inUse = true) => ({ id: TABLE, level, inUse, unlock: true });

// A bought level gets a record of its own beside the older ones, so level 1 still counts as
// purchased after level 2 has taken its place.
test('a new level of a table takes the place of the old one and keeps its seats', async () => {
  const { net, player: owner } = await logIn();
  owner.level = 2;
  Zorv.modelManager.getModel(RestaurantModel)!.update(2);
  const placed = heard(EventType.FURNITURE_TO_SCENE);
  await net.reqPurchaseOfFurniture([piece(1)]);
  expect(await net.reqPurchaseOfFurniture([piece(2)])).not.toBeNull();

  // The lookup returns the first record in use, and level 1 was stored first. Getting level 2
  // therefore also shows that level 1 went out of use.
  const table = furniture().getInUseFurnitureById(TABLE)!;
  const { Coord, Size, SeatPoints, WorkPoints } = Configs.get('Furniture', TABLE)!;
  expect(table).toMatchObject({ level: 2, room: RoomType.KITCHEN, coord: { x: Coord[0], y: Coord[1] } });
  expect(table.gridSize).toEqual({ width: Size[0], height: Size[1] });
  expect(table.resources).toBe(Configs.get('FurnitureLevel', 2, TABLE)!.Pic);
  expect([furniture().isPurchased(TABLE, 1), furniture().inUse(TABLE, 2)]).toEqual([true, true]);
  expect(placed).toEqual([[[piece(1)]], [[piece(2)]]]);

  // The record of level 2 exists already, so it is updated in place. The variable table still
  // points to it, and its seats must be replaced, not added a second time.
  await receive(NetHttpApi.FURNITURE_USE, { furnitureList: [piece(2)] });
  expect(table.seatPoints).toEqual(SeatPoints.map(([x, y]) => ({ x, y })));
  expect(table.workPoints).toHaveLength(WorkPoints.length);
  // An entry that is not in use is stored but not announced: the two purchases and the reply above
  // make three events, and this one adds none.
  await receive(NetHttpApi.FURNITURE_USE, { furnitureList: [piece(1, false)] });
  expect(placed).toHaveLength(3);
});

test('the garden shows its locked buildings from the start', async () => {
  const { server, player: owner } = await logIn();
  owner.furniture = owner.furniture.filter(({ id }) => id < 50 || id > 61);
  await logIn({ server });
  const locked = furniture().furnitureList.filter(({ unlock }) => !unlock);
  // The order is that of gardenPieces, not of the ids: 50 to 55, then 58 to 60, then the three
  // single buildings 56, 57 and 61.
  expect(locked.map(({ id }) => id)).toEqual([50, 51, 52, 53, 54, 55, 58, 59, 60, 56, 57, 61]);
  expect(locked.every(({ inUse, level }) => inUse && level === 0)).toBe(true);
});

test('a building of the garden is in use as soon as it is bought', async () => {
  const { net, player: owner } = await logIn();
  Object.assign(owner, { level: 9, bag: { [ItemId.COIN]: 1e6 } });
  for (const id of [FurnitureId.FARMLAND_BEGIN + 1, FurnitureId.VASE_BEGIN + 1]) {
    expect(furniture().getInUseFurnitureById(id)!.level).toBe(0);
    await net.reqPurchaseOfFurniture([{ id, level: 1, inUse: true, unlock: true }]);
    // Exactly one record may remain. If the locked one at level 0 stayed, it would be found first
    // as the piece in use.
    expect(furniture().furnitureList.filter((own) => own.id === id)).toMatchObject([{ level: 1, inUse: true }]);
  }
});

test('offers the cheapest piece for coins in the room on the screen; the room itself is no piece', async () => {
  await logIn();
  const { room } = player;
  player.room = () => RoomType.KITCHEN;
  const [offer, level] = furniture().findCheapestFurnitureId();
  const cost = Configs.get('FurnitureLevel', level, offer!.ID)!;
  const open = Configs.list('FurnitureLevel', 'Unlockrank', 1).filter(({ ClassId, Level, Cost, Resource }) => {
    const { Room, CanUpgrade, Unlockcondition } = Configs.get('Furniture', ClassId)!;
    const isOffered = Room === RoomType.KITCHEN && CanUpgrade === 1 && Unlockcondition <= 1 && Cost > 0;
    return isOffered && Resource === 1 && !furniture().isPurchased(ClassId, Level);
  });
  // Costs are compared, not pieces, so two levels at the same lowest price cannot fail the test.
  expect(cost.Cost).toBe(Math.min(...open.map(({ Cost }) => Cost)));

  // Puts the level above the offered one in use. The offered level itself is still not purchased,
  // so it is the comparison of worth that has to keep it out.
  await receive(NetHttpApi.FURNITURE_USE, { furnitureList: [{ ...piece(level + 1), id: offer!.ID }] });
  expect(furniture().findCheapestFurnitureId()[0], 'a piece that would make the yard poorer').not.toBe(offer);

  player.room = () => 9 as RoomType;
  expect(furniture().findCheapestFurnitureId()).toEqual([null, -1]);
  player.room = room;

  expect(furniture().getMapByRoomType(RoomType.BBQ)!.id).toBe(FurnitureId.BARBECUE_MAP);
  expect(
    furniture()
      .getFurnitureByRoom(RoomType.BBQ)
      .map(({ id }) => id),
  ).not.toContain(FurnitureId.BARBECUE_MAP);
});
