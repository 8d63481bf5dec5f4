/*
 * Drives `RestaurantModel` through a login, direct calls of `update` and replies of the server.
 * The tests follow the level and the three scores from there to the red dot, the storage, the
 * upgrade window and the upgrade event. Together they pin the rule that a level only rises, and
 * that only a rise is announced.
 */
import { heard, logIn, receive, redDot } from '@test/fixtures/logged-in';
import { expect, test, vi } from 'vitest';
import { ReportLogger } from '@/game/channel/report-logger';
import { Configs } from '@/game/common/configs';
import { player } from '@/game/common/player';
import { EventType, NetHttpApi, RedDotNames, UIName } from '@/game/common/vocabulary';
import { RestaurantModel } from './restaurant-model';

const restaurant = () => Zorv.modelManager.getModel(RestaurantModel)!;

test('mirrors the enter reply and opens the memory of the role', async () => {
  const { entered, server, windows } = await logIn();
  const { user, furniture, newEmployeeFuncBaseData, cookbook } = entered.data;
  expect(restaurant()).toMatchObject({
    userId: entered.roleId,
    registerTime: user.registerTime,
    level: 1,
    environmentScore: furniture.environmentScore,
    serviceScore: newEmployeeFuncBaseData.serviceScore,
    tasteScore: cookbook.tasteScore,
    maxEnvironmentScore: Configs.get('Restaurant', 1)!.EnvironmentScore,
    adCoins: Configs.get('Restaurant', 1)!.AdvertisingCoins,
  });
  // The model's `onInit` put these two functions on `player`; they look the model up at each call.
  expect([player.restaurantLevel(), player.adCoins()]).toEqual([1, restaurant().adCoins]);
  expect([Zorv.storage.get('registerDays'), Zorv.storage.get('restaurantLevel')]).toEqual([1, 1]);
  expect(windows).toContainEqual(['pushFirst', UIName.RESTAURANT_UPGRADE]);

  const before = restaurant();
  await logIn({ server });
  // The second login makes a new model, so the equal score below must have come from the server
  // again.
  expect(restaurant()).not.toBe(before);
  expect(restaurant().environmentScore).toBe(before.environmentScore);
});

test('rises with the scores that the level asks for', async () => {
  const { net, player } = await logIn();
  expect(redDot(RedDotNames.RESTAURANT)).toBe(false);
  const { EnvironmentScore, ServiceScore, TasteScore } = Configs.get('Restaurant', 1)!;
  // Without a level the model stays at 1. Scores that just equal the targets suffice, since they
  // are compared with `>=`.
  restaurant().update(undefined, EnvironmentScore, ServiceScore, TasteScore);
  expect(redDot(RedDotNames.RESTAURANT)).toBe(true);

  // The call above changed only the model, so the player's record gets the same scores before the
  // request.
  player.scores = { environmentScore: EnvironmentScore, serviceScore: ServiceScore, tasteScore: TasteScore };
  const rises = heard(EventType.RESTAURANT_UPGRADE);
  expect(await net.reqUserUpgradeRestaurant()).toMatchObject({ code: 0 });
  expect(rises).toEqual([[2]]);

  // The level is the number of rows, so there is no row for the next one and the dot stays off
  // however high the scores are.
  restaurant().update(Configs.get('Restaurant')!.length, 1e6, 1e6, 1e6);
  expect(redDot(RedDotNames.RESTAURANT)).toBe(false);
});

// Each case starts from level 5 with scores 120, 80 and 60. The first has all four values, so its
// lower scores replace the old ones while level 4 is ignored. The second lacks `tasteScore`, so
// even its level 9 is not taken. In the last, going from 5 to 7 is one event with 7, not one for
// each level.
test.each([
  ['a lower level', { level: 4, environmentScore: 7, serviceScore: 8, tasteScore: 9 }, [5, 7, 8, 9], []],
  ['values without one of the scores', { level: 9, environmentScore: 7, serviceScore: 8 }, [5, 120, 80, 60], []],
  ['a change with nothing above 0', { rewardChangeInfo: { environmentScore: 0 } }, [5, 120, 80, 60], []],
  ['two levels at once', { rewardChangeInfo: { level: 7, tasteScore: 61 } }, [7, 120, 80, 61], [[7]]],
])('takes in %s', async (_case, reply, expected, rises) => {
  await logIn();
  restaurant().update(5, 120, 80, 60);
  // Listening starts only now, because the `update` above is itself a rise to 5 and would be
  // counted.
  const events = heard(EventType.RESTAURANT_UPGRADE);
  const report = vi.spyOn(ReportLogger, 'event');
  await receive(NetHttpApi.GET_BAG, reply);
  const { level, environmentScore, serviceScore, tasteScore } = restaurant();
  expect([level, environmentScore, serviceScore, tasteScore]).toEqual(expected);
  expect(events).toEqual(rises);
  expect(report).toHaveBeenCalledTimes(rises.length);
  report.mockRestore();
});
