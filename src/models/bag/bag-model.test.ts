/*
 * Feeds server replies to the bag model and compares its items, counts and update events with what
 * should result. A login starts with 1200 coins, 100 gems and 50 inspiration, which the expected
 * numbers build on.
 */
import { heard, logIn, receive } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { EventType, ItemId, type ItemType, NetHttpApi } from '@/game/common/vocabulary';
import { getItemNums } from '@/game/items/bag-checks';
import { BagModel } from './bag-model';

const { COIN, GEM, INSPIRATION, COURT_ORDER_FAVORABILITY } = ItemId;
const bag = () => Zorv.modelManager.getModel(BagModel)!;
/**
 * Flattens the bag to id and count, the shape in which the test server keeps it.
 */
const counts = () => Object.fromEntries([...bag().items].map(([id, { nums }]) => [id, nums]));

test('holds what the server holds, after a purchase and after a reload', async () => {
  const game = await logIn();
  expect(counts()).toEqual(game.player.bag);
  await game.net.reqPurchaseOfFurniture([{ id: 13, level: 1, inUse: true, unlock: true }]);
  expect(counts()).toEqual(game.player.bag);
  expect(getItemNums(COIN)).toBeLessThan(1200);
  await logIn({ server: game.server });
  expect(counts()).toEqual(game.player.bag);
});

const five = (id: number) => ({ id, nums: 5 });

// Each row gives a reply, the counts after it and the number of update events. In the first, the
// single item wins over the list, so gems stay at 100; the reward changes are then applied as a
// second update. An empty list changes no count but still sends an event.
test.each([
  [
    'an item before a list, then the changes',
    { bagItem: five(COIN), bagList: [five(GEM)], rewardChangeInfo: { bagList: [five(INSPIRATION)] } },
    { [COIN]: 5, [GEM]: 100, [INSPIRATION]: 5 },
    2,
  ],
  ['an empty list', { bagList: [] }, { [COIN]: 1200, [GEM]: 100, [INSPIRATION]: 50 }, 1],
  ['nothing', {}, { [COIN]: 1200, [GEM]: 100, [INSPIRATION]: 50 }, 0],
])('takes %s', async (_case, reply, expected, updates) => {
  await logIn();
  const events = heard(EventType.BAG_UPDATE);
  await receive(NetHttpApi.GET_BAG, reply);
  expect(counts()).toMatchObject(expected);
  expect(events).toHaveLength(updates);
});

test('an item that is used up is gone; the favour of the court is an item too', async () => {
  await logIn();
  await receive(NetHttpApi.GET_BAG, { bagList: [{ id: COIN, nums: 0 }] });
  expect([bag().isItemExist(COIN), bag().getItemNumsById(COIN)]).toEqual([false, 0]);

  // The favour comes from the base info, not from the list. The gems in that list are ignored for
  // this reply, so they stay at 100.
  const court = (curFavorability: number) => ({
    bagList: [five(GEM)],
    baseInfo: { courtOrderBaseInfo: { curFavorability, orderList: [] } },
  });
  await receive(NetHttpApi.GET_GARDEN_INFO, court(9));
  expect(counts()).toMatchObject({ [COURT_ORDER_FAVORABILITY]: 9, [GEM]: 100 });
  // A favour of 0 removes the item, as a count of 0 does for others.
  await receive(NetHttpApi.GET_GARDEN_INFO, court(0));
  expect(bag().getItemById(COURT_ORDER_FAVORABILITY)).toBeUndefined();
});

test('answers whether there is enough, and hands out copies of a kind', async () => {
  await logIn();
  expect(bag().checkItemEnough(GEM, 100)).toBe(true);
  expect(
    bag().checkItemEnough([
      { id: GEM, nums: 100 },
      { id: COIN, nums: 1e9 },
    ]),
  ).toBe(false);
  // An empty list counts as not enough, so callers cannot take it for a price of nothing.
  expect(bag().checkItemEnough([])).toBe(false);
  // Unknown ids such as 404 are dropped, and the rest keep the order asked for.
  expect(
    bag()
      .getGroupItems([GEM, 404, COIN])
      .map(({ id }) => id),
  ).toEqual([GEM, COIN]);

  const type = bag().getItemById(GEM)!.conf!.Type as ItemType;
  const copy = bag()
    .getItemsByType(type)
    .find(({ id }) => id === GEM)!;
  // The copy was taken before this reply, so it still says 100 while the bag moves on to 5.
  await receive(NetHttpApi.GET_BAG, { bagItem: five(GEM) });
  expect([copy.nums, bag().getItemNumsById(GEM)]).toEqual([100, 5]);
});
