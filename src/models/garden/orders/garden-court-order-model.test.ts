/*
 * Feeds the court's order model with replies and checks the calls it emits and the orders it
 * keeps. Each test starts from a fresh login with a new recorder of court events. The helpers set
 * one condition each: gardening level, flowers in the bag, court data or the time of the last
 * look. The first test empties the recorder after each step, so every expectation sees only the
 * calls of its own step.
 */
import { heard, logIn, receive } from '@test/fixtures/logged-in';
import { beforeEach, expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import type { Court } from '@/game/common/records';
import { EventType, ItemType, NetHttpApi } from '@/game/common/vocabulary';
import { messages } from '@/game/widgets/messages';
import { GardenCourtOrderInfo } from './garden-court-order-info';
import { GardenCourtOrderModel } from './garden-court-order-model';

const FLOWER = 62002;
const court = () => GameSystem.get(GardenCourtOrderModel);
const order = { orderId: 1, orderUniqueId: 700, status: 0 };
/**
 * Favour 0 with no orders gives no reason to call; each test adds only what it is about.
 */
const nothing: Court = { curFavorability: 0, favorabilityRewardLevel: 1, rewardStageListOfDrawn: [], orderList: [] };
let dots: unknown[][];

/** The function opens with this gardening level. */
const rise = (horticultureLevel: number) => receive(NetHttpApi.GARDEN_V2_UPGRADE_GARDEN, { horticultureLevel });
const hold = (nums: number) => receive(NetHttpApi.GET_BAG, { bagList: [{ id: FLOWER, nums }] });
const take = (changes: Partial<Court>) =>
  receive(NetHttpApi.GARDEN_V2_GET_COURT_ORDERDATA, { courtOrderBaseInfo: { ...nothing, ...changes } });
const look = (time: number) => Zorv.storage.set('courtOrderOpenTime', time);

beforeEach(async () => {
  await logIn();
  dots = heard(EventType.COURTORDER);
});

test('the court calls for orders that can be filled, rewards, and once a day', async () => {
  await hold(0);
  await rise(3);
  // There are no orders yet, but the player has never looked, and that alone is enough to call.
  expect(dots.splice(0)).toEqual([[true]]);
  const now = Zorv.timeSync.getServerTime();
  const isCallingWhen = async (changes: Partial<Court>) => {
    await take(changes);
    return dots.splice(0);
  };
  look(now);
  // Seen today, no flowers and no favour: all three reasons are gone.
  expect(await isCallingWhen({ orderList: [order] })).toEqual([[false]]);
  await hold(3);
  expect(dots.splice(0), 'the flowers have come').toEqual([[true]]);
  expect(await isCallingWhen({ orderList: [{ ...order, status: 1 }] })).toEqual([[false]]);
  // Favour 90 reaches a second reward that has not been taken; once 1 and 2 are both drawn, the
  // call ends.
  expect(await isCallingWhen({ curFavorability: 90, rewardStageListOfDrawn: [1] })).toEqual([[true]]);
  await receive(NetHttpApi.GARDEN_V2_DRAW_FAVORABILITY_REWARD, { rewardStageListOfDrawn: [1, 2] });
  expect(dots.splice(0)).toEqual([[false]]);
  // Thirteen digits are read as milliseconds. Going back 12.1 hours lands on the day before only
  // while the clock shows less than 12.1 hours past midnight.
  look((now - 12.1 * 3600) * 1000);
  expect(await isCallingWhen({}), 'yesterday, in milliseconds').toEqual([[true]]);
});

test('before the function opens nobody calls, but a new level tells when it will', async () => {
  const toast = vi.spyOn(messages, 'toast').mockImplementation(() => {});
  await take({ orderList: [order] });
  await rise(2);
  // Level 2 is too low: no call goes out, and the toast names level 3.
  expect([dots, toast.mock.calls]).toEqual([[], [[I18n.t('KEY_COURT_03', 3)]]]);
});

test('a day has its own orders', async () => {
  const ids = () =>
    court()
      .getCourtOrderInfo()
      .map(({ orderUniqueId }) => orderUniqueId);
  // Both come from the same row, and only the unique id tells them apart.
  await take({ orderList: [order, { ...order, orderUniqueId: 800 }] });
  const [, second] = court().getCourtOrderInfo();
  await receive(NetHttpApi.GARDEN_V2_COMMIT_COURT_ORDER, { curFavorability: 10, order: { ...order, status: 1 } });
  expect([ids(), court().getCourtOrderInfo()[0]!.isCompleted, court().favorability]).toEqual([[700, 800], true, 10]);
  await take({ orderList: [800, 900].map((orderUniqueId) => ({ ...order, orderUniqueId })) });
  // 700 is no longer listed and is dropped, 800 moves to the front and 900 is added behind it.
  expect([ids(), court().getCourtOrderInfo()[0]]).toEqual([[800, 900], second]);
});

test('an order that asks twice for a flower needs both, and one for a collectible shows its item', async () => {
  const twice = new GardenCourtOrderInfo(1);
  // An own property hides the getter of the class, so the check reads these two needs, 3 and 2 of
  // one flower.
  Object.defineProperty(twice, 'needFlower', { value: [3, 2].map((nums) => ({ id: FLOWER, nums })) });
  await hold(4);
  // 4 less 3 leaves 1, too few for the other 2; with 5 the remainder is exactly 0, which is
  // enough.
  expect(twice.isConsumeEnough()).toBe(false);
  await hold(5);
  expect(twice.isConsumeEnough()).toBe(true);

  const row = Configs.get('GardenV2CourtOrderTask')!.find(({ RewardsShow }) => RewardsShow[0] === ItemType.COLLECTION)!;
  const { ItemId } = Configs.get('Collection', row.RewardsShow[1]!)!;
  // The row shows a collectible's id, and the item is found through that collectible's ItemId.
  expect(new GardenCourtOrderInfo(row.ID).itemConf!.ID).toBe(ItemId);
});
