/*
 * Tests which gifts pop up, when the model asks the server for a new list, and how gifts and
 * payment rewards read their tables. Most states arrive as made-up replies: one to the bag request
 * acts as a trigger and adds gifts, while one to the shop request replaces the list. Time is moved
 * on by hand to reach the end of a gift.
 */
import { heard, logIn, pass, receive } from '@test/fixtures/logged-in';
import { expect, test, vi } from 'vitest';
import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import { EventType, NetHttpApi, ShopType } from '@/game/common/vocabulary';
import { RewardsForRechargeInfo } from './rewards-for-recharge-info';
import { TimeLimitGiftType } from './time-limit-gift-data';
import { TimeLimitGiftModel } from './time-limit-gift-model';

const model = () => GameSystem.get(TimeLimitGiftModel);

/** Gifts that end in so many seconds, by their ids. */
function gifts(ends: Record<number, number>, lastOpenGiftTime = 0) {
  const time = Zorv.timeSync.getServerTime();
  const entries = Object.entries(ends).map(([id, seconds]) => {
    // The end lies so many seconds after the server's present time; a lastOpenGiftTime of 0 means
    // the window was never opened.
    return [id, { id: Number(id), buyNum: 0, endTime: time + seconds, lastOpenGiftTime, triggerTime: time }];
  });
  return { itemMap: Object.fromEntries(entries) };
}

test('a gift pops up once, until its window has been opened', async () => {
  await logIn();
  await pass(0.2);
  const updates = heard(EventType.TIME_LIMIT_GIFT_UPDATE);
  // The second argument of the latest event holds just the gifts that began to pop up with it.
  const fresh = () => (updates.at(-1)![1] as { id: number }[]).map(({ id }) => id);
  const trigger = (state: object) => receive(NetHttpApi.GET_BAG, { limitTimeGift: state });
  await trigger(gifts({ 1: 600 }));
  expect(fresh()).toEqual([1]);
  // Gift 1 already waits among the pop-ups, so the same trigger again brings nothing fresh.
  await trigger(gifts({ 1: 600 }));
  // Gift 2 has been opened before, at time 5, so it joins the list but not the pop-ups.
  await trigger(gifts({ 2: 600 }, 5));
  expect([fresh(), model().getGiftList().length, model().getPopGiftList().length]).toEqual([[], 2, 1]);
  // This list names gift 2 alone, and gift 1 goes because a shop list replaces what was known.
  await receive(NetHttpApi.SHOP_SYNC, { shop: { limitTimeGift: gifts({ 2: 600 }, 5) } });
  expect(model().getGiftById(1)).toBeNull();
});

test('when a gift has ended the server is asked what is left, and when none is left no more', async () => {
  const { net } = await logIn();
  await pass(0.2);
  const ask = vi.spyOn(net, 'reqShopSync');
  await receive(NetHttpApi.SHOP_SYNC, { shop: { limitTimeGift: gifts({ 1: 120, 2: 600 }) } });
  // The gift that ends first sets the timer: 119 of its 120 seconds have passed, so it is too
  // early to ask.
  await pass(119);
  expect(ask).not.toHaveBeenCalled();
  await pass(2);
  expect(ask.mock.calls).toEqual([[ShopType.LIMIT_TIME_GIFT]]);
  // The reply to that question left no gifts, and with an empty list no timer starts, even past
  // the 600 seconds of gift 2.
  await pass(700);
  expect(ask).toHaveBeenCalledOnce();
});

test('a gift knows its price and its rewards; one of flowers, the flower', async () => {
  await logIn();
  const rows = Configs.get('TimeLimitedGift')!;
  // A single reply triggers a gift for each row of the table, so the loop covers them all.
  await receive(NetHttpApi.GET_BAG, { limitTimeGift: gifts(Object.fromEntries(rows.map(({ ID }) => [ID, 60]))) });
  for (const { config, rechargeCfg, rewards, itemInfos, flowerCfg } of model().getGiftList()) {
    expect([rechargeCfg!.ID, rewards.length]).toEqual([config!.Recharge, itemInfos.length]);
    expect(flowerCfg !== null).toBe(config!.GiftType === TimeLimitGiftType.FLOWER);
  }
});

test('a reward for payments is limited if its table says so', async () => {
  const { net } = await logIn();
  const { taskList, taskIdAndRewardsMap } = (await net.reqGetRechargeRebateTaskPage())!;
  const task = new RewardsForRechargeInfo(taskList.at(-1)!);
  task.setRewards(taskIdAndRewardsMap[task.id]!.items);
  const [reward] = task.rewards;
  // Type, id and number must all match the table, so the same reward with 0 pieces is not limited.
  expect([task.checkLimited(reward!), task.checkLimited({ ...reward!, nums: 0 })]).toEqual([true, false]);
  // Status 1 means finished but not received; the progress has no say in either answer.
  task.update({ progress: 648, status: 1 });
  expect([task.isFinished(), task.isAlreadyReceived()]).toEqual([true, false]);
});
