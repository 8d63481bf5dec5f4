/*
 * Tests the travel model and the goods of its shop. The first test follows a trip from departure
 * through a second login to the claimed reward, changing the player on the test server where
 * waiting would take too long. The next two feed made-up travel replies to the model to check the
 * clock and the reward lists. The last one needs no reply and builds shop goods straight from the
 * table.
 */
import { logIn, openFunctions, pass, receive, redDot, whileAway } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { Configs } from '@/game/common/configs';
import { ItemId, ItemType, NetHttpApi, RedDotNames, RewardsTypeItem } from '@/game/common/vocabulary';
import { TravelModel, TravelStatus } from './travel-model';
import { TravelShopItemInfo } from './travel-shop-item-info';

const travel = () => Zorv.modelManager.getModel(TravelModel)!;

test('a trip counts down, can be sped up, and brings something home', async () => {
  const game = await logIn();
  const { net } = game;
  openFunctions(game.player);
  const food = Configs.get('Item', 'Type', ItemType.FOOD)!.ID;
  // One food for the journey and enough speed-ups; the rest of the bag stays as it was.
  game.player.bag = { ...game.player.bag, [food]: 1, [ItemId.SPEED_UP]: 9 };
  await net.reqStartTravel([food]);
  // Remembered as the starting point, since the later checks compare against it.
  const { leftTime } = travel();
  expect(travel()).toMatchObject({ status: TravelStatus.TRAVELING, destination: game.player.travel!.destination });
  // Slightly over three seconds, so that the third tick has surely happened.
  await pass(3.05);
  expect(travel().leftTime).toBe(leftTime - 3);

  await net.reqTravelSpeed(ItemId.SPEED_UP);
  // One speed-up item takes 1800 seconds off, on top of the 3 that have passed.
  expect(travel().leftTime).toBe(leftTime - 3 - 1800);
  // Moves the arrival so that 5 seconds remain: with 5000 left, it comes 4995 earlier.
  game.player.travel!.arrival -= travel().leftTime - 5;
  game.player.travel!.rewards = [{ type: RewardsTypeItem.ITEM, id: ItemId.LOVE_COIN, nums: 5 }];
  // Logging in to the same server keeps the trip; the model has to learn the new arrival and
  // rewards from it.
  const later = await logIn({ server: game.server });
  await pass(1);
  expect([travel().leftTime, redDot(RedDotNames.TRAVEL)]).toEqual([expect.any(Number), false]);
  // Seven seconds in all since the login, which is past the 5 that were left.
  await pass(6);
  expect([travel().status, redDot(RedDotNames.TRAVEL)]).toEqual([TravelStatus.ARRIVE, true]);
  // The server calls the kind of a reward type, the model rewardType.
  expect(travel().rewards).toEqual(
    game.player.travel!.rewards.map(({ type, id, nums }) => ({ id, nums, rewardType: type })),
  );
  // Neither more time nor an unrelated reply may put out the red dot; only claiming does, further
  // down.
  await pass(31);
  expect(redDot(RedDotNames.TRAVEL)).toBe(true);
  await later.net.reqIllustrationGetInfo();
  expect(redDot(RedDotNames.TRAVEL)).toBe(true);
  await later.net.reqTravelReward();
  await pass(0.1);
  expect([travel().status, travel().rewards, redDot(RedDotNames.TRAVEL)]).toEqual([TravelStatus.NONE, null, false]);
});

test('a trip goes on while the phone shows something else', async () => {
  await logIn();
  await pass(1);
  await receive(NetHttpApi.TRAVEL_GET_INFO, { status: TravelStatus.TRAVELING, leftTime: 7200, destination: 1 });
  whileAway(3600);
  await pass(1.5);
  // 7200 less 3600 away and 1.5 here is 3598.5; a precision of -1 allows a difference of up to 5
  // seconds.
  expect(travel().leftTime).toBeCloseTo(3599, -1);
});

test('both lists of rewards count', async () => {
  await logIn();
  const home = { status: 0, leftTime: 0, destination: 0 };
  const rewardItemsWithType = [{ id: 3, nums: 4, type: RewardsTypeItem.DISH }];
  // Entries of rewardItems have no type and count as plain items; those of the other list bring
  // their own.
  await receive(NetHttpApi.TRAVEL_GET_INFO, { ...home, rewardItems: [{ id: 1, nums: 2 }], rewardItemsWithType });
  expect(travel().rewards).toEqual([
    { id: 1, nums: 2, rewardType: RewardsTypeItem.ITEM },
    { id: 3, nums: 4, rewardType: RewardsTypeItem.DISH },
  ]);
  // A reply with neither list gives null, not an empty list.
  await receive(NetHttpApi.TRAVEL_GET_INFO, home);
  expect(travel().rewards).toBeNull();
});

test('goods of the travel shop sell out', async () => {
  await logIn();
  const { ID, NumMax, Rewards, RewardsType } = Configs.get('TravelShop')![0]!;
  // The tuple holds only id and number; the type stands in a column of its own.
  const [id, nums] = Rewards[0]!;
  // The second argument is how many were bought: one below NumMax still allows a purchase, NumMax
  // itself does not.
  expect(new TravelShopItemInfo(ID, NumMax - 1).isPurchasable()).toBe(true);
  expect(new TravelShopItemInfo(ID, NumMax).isPurchasable()).toBe(false);
  expect(new TravelShopItemInfo(ID, 0).reward).toEqual({ id, nums, rewardType: RewardsType });
});
