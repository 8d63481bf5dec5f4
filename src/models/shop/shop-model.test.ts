/*
 * Drives the shop's model with server replies and passing time, then checks its lists, its red
 * dots and the questions it sends. One helper logs in a player whose functions are open, the other
 * delivers a reply about cards. Tests that need the shop's own first question to be answered let
 * 0.2 seconds pass after the login; the others push the replies they need.
 */
import { logIn, openFunctions, pass, receive, redDot, whileAway } from '@test/fixtures/logged-in';
import { expect, test, vi } from 'vitest';
import { Configs } from '@/game/common/configs';
import { player } from '@/game/common/player';
import type { Vip } from '@/game/common/records';
import { ItemId, NetHttpApi, RedDotNames, ShopType, ShopVipIds } from '@/game/common/vocabulary';
import { calcAdCoins } from '@/game/items/bag-checks';
import { messages } from '@/game/widgets/messages';
import { ShopModel } from './shop-model';
import { VipShowType } from './shop-vip-info';

const shop = () => Zorv.modelManager.getModel(ShopModel)!;
const now = () => Zorv.timeSync.getServerTime();
const { VIP_GARDEN_CARD, VIP_GARDEN_FLOWER_SPEED_CARD, VIP_MONTHLY_CARD, VIP_NEW_MONTHLY_CARD, VIP_NEW_LONG_AD_CARD } =
  ShopVipIds;
const { VIP_XIAOGUANJIA_CARD } = ShopVipIds;

/** Somebody who has come far enough for every shop. */
async function logInFar() {
  // The first login yields the player whose functions are opened, the second enters the game again
  // on the same server with them open.
  const first = await logIn();
  openFunctions(first.player);
  return logIn({ server: first.server });
}

/**
 * Each card named gets its next daily reward 60 seconds ahead, so none is due at once. The free
 * gems count as drawn, which keeps them from lighting the dot, and `more` comes last to override
 * these defaults.
 */
const cards = (ends: Record<number, number>, more: Partial<Vip> = {}) => {
  const items = Object.entries(ends).map(([id, expireTime]) => [
    id,
    { id: Number(id), expireTime, nextDayRewardTime: now() + 60 },
  ]);
  const nothing = {
    isDrawnFreeDiamond: true,
    isDrawnMonthCardCombinationDayReward: false,
    vipIdListOfSell: [],
    vipIdAndIncRewardMap: {},
  };
  return receive(NetHttpApi.SHOP_SYNC, { shop: { vip: { ...nothing, items: Object.fromEntries(items), ...more } } });
};

test('a moment after the player has entered, the whole shop is known, and what is free shows a dot', async () => {
  const { server } = await logInFar();
  expect(shop().vipList.size).toBe(0);
  // The model asks for the shop 0.1 seconds after entering, which is why the list of cards was
  // still empty above.
  await pass(0.2);
  const lists = [shop().vipList, shop().petGoodsList, shop().currencyList, shop().luckyWheelList, shop().cloverList];
  expect(lists.every(({ size }) => size > 0)).toBe(true);
  const dots = [RedDotNames.PRIVILEGE, RedDotNames.SHOP_GOODS, RedDotNames.SHOP_LUCKY_WHEEL];
  expect(dots.map(redDot)).toEqual([true, true, true]);
  // A reply about the currency packs leaves their dot alone, so it has to be updated by hand.
  shop().updateCurrencyRedDot();
  expect(redDot(RedDotNames.SHOP_CURRENCY)).toBe(true);

  // A shop that has just opened tells of itself once.
  expect(redDot(RedDotNames.SHOP_TOKENS_CLOVER)).toBe(true);
  // The first showing stored a key, so from now on this dot would need new goods.
  await logIn({ server });
  await pass(0.2);
  expect(redDot(RedDotNames.SHOP_TOKENS_CLOVER)).toBe(false);
});

test('a card that runs out while the game is open spares no more videos', async () => {
  const { server, player: owner } = await logInFar();
  const expireTime = now() + 3600;
  owner.shop.cards[VIP_NEW_LONG_AD_CARD] = { expireTime, dueSince: owner.day };
  const { net } = await logIn({ server });
  await pass(1);
  expect(player.rewardedVideos.hasCard()).toBe(true);
  whileAway(3600);
  const ask = vi.spyOn(net, 'reqShopSync');
  await pass(120);
  // The timer for the card's end asks for the cards alone. A single call also shows that the
  // expired card did not start that timer again.
  expect([player.rewardedVideos.hasCard(), ask.mock.calls]).toEqual([false, [[ShopType.VIP]]]);
});

test('who has a card of old keeps it, everybody else is offered its successors', async () => {
  await logInFar();
  const known = () =>
    [VIP_GARDEN_CARD, VIP_GARDEN_FLOWER_SPEED_CARD, VIP_MONTHLY_CARD, VIP_NEW_MONTHLY_CARD].filter((id) =>
      shop().getVipCard(id),
    );
  await cards({ [VIP_GARDEN_CARD]: now() + 60 });
  // The owned garden card removes its successors. The monthly card is not owned, so it is removed
  // itself and its successor stays.
  expect(known()).toEqual([VIP_GARDEN_CARD, VIP_NEW_MONTHLY_CARD]);
  const offered = shop().getShowVipListByType(VipShowType.PRIVILEGE);
  expect(offered.map(({ config }) => config.priority)).toEqual(
    [...offered.map(({ config }) => config.priority)].sort((a, b) => a - b),
  );
  expect(offered.map(({ id }) => id)).toContain(VIP_NEW_MONTHLY_CARD);
});

test('the dot of the privileges follows the rewards of the cards', async () => {
  await logInFar();
  await pass(0.2);
  const isDue = () => redDot(RedDotNames.PRIVILEGE);
  await cards({});
  expect(isDue()).toBe(false);
  // An end of -1 counts as owned, yet the dot stays off since the daily reward is still 60 seconds
  // away.
  await cards({ [VIP_NEW_LONG_AD_CARD]: -1 });
  expect([isDue(), player.rewardedVideos.hasCard()]).toEqual([false, true]);
  await pass(61);
  // Passing time alone does not recompute the dot, so the reward that has come due shows after
  // this call.
  shop().updateVipRedDot();
  expect(isDue()).toBe(true);

  const both = { [VIP_NEW_MONTHLY_CARD]: now() + 1e6, [VIP_NEW_LONG_AD_CARD]: -1, [VIP_XIAOGUANJIA_CARD]: -1 };
  await cards(both);
  // Here the dot comes from the combination reward, as no daily reward is due yet. The cards'
  // offline seconds are summed and rounded down to minutes, so 180 means at least 10800 seconds.
  expect([shop().unOperable, isDue(), shop().getAddOfflineTime()]).toEqual([1, true, 180]);
  await cards({});
  expect([shop().unOperable, isDue()]).toEqual([0, false]);
  // The empty reply took the cards away, so they must return before the claim. Once drawn, the
  // combination counts as claimed even though every kind is still owned.
  await cards(both);
  await receive(NetHttpApi.SHOP_VIP_DAY_COMBINATIO9N_DIALOND_REWARD, {});
  expect([shop().unOperable, isDue()]).toEqual([2, false]);
});

test('a card brings its reward for the day, with what the server adds', async () => {
  await logInFar();
  await cards({}, { vipIdAndIncRewardMap: { [VIP_NEW_MONTHLY_CARD]: { items: [{ id: ItemId.GEM, nums: 5 }] } } });
  const daily = (id: number) => shop().getVipCard(id)!.dailyRewards[0]!.nums;
  const inTable = (id: number) => Configs.get('ShopVip', id)!.DayRewards[0]![1];
  expect(daily(VIP_NEW_MONTHLY_CARD)).toBe(inTable(VIP_NEW_MONTHLY_CARD) + 5);
  const { VIP_NEW_DOUBLE_WEEKLY_CARD: coins } = ShopVipIds;
  // This card pays coins, so the table's amount goes through calcAdCoins; the server adds nothing
  // to it here.
  expect(daily(coins)).toBe(calcAdCoins(inTable(coins)));
});

test('when the next free refresh of the goods has come, the player is told, once', async () => {
  const { net } = await logInFar();
  await pass(0.2);
  const toast = vi.spyOn(messages, 'toast').mockReset();
  const ask = vi.spyOn(net, 'reqShopSync');
  const shopItem = {
    ...{ remainTimeOfObtainFree: 60, remainFreeRefreshCountToday: 0, adRefreshCountToday: 0, itemRefreshCountToday: 0 },
    ...{
      obtainedFreeRefreshCountToday: 1,
      items: { 3: { id: 3, buyNum: 0, boughtNumToday: 0 }, 404: { id: 404, buyNum: 0 } },
    },
  };
  await receive(NetHttpApi.SHOP_REFRESH_ITEM, { shopItem });
  // Entry 404 has no row in the table and is skipped.
  expect([[...shop().goodsList.keys()], redDot(RedDotNames.SHOP_GOODS)]).toEqual([[3], false]);
  await pass(10);
  await receive(NetHttpApi.SHOP_REFRESH_ITEM, { shopItem });
  // The second reply does not restart the running wait. It ends 60 seconds after the first reply,
  // within the 61 that have passed; a restarted one would need 70.
  await pass(51);
  expect([ask.mock.calls, toast.mock.calls.length]).toEqual([[[ShopType.GOODS]], 1]);
  await pass(20);
  // After 81 seconds even a wait begun by the second reply would have ended, and there is still
  // one question.
  expect(ask).toHaveBeenCalledOnce();
});

test('the first spin of a day is free, each further one counts as a video', async () => {
  const { net } = await logInFar();
  // Tasks exist once this list has been answered; without it the spins would have no task to
  // update.
  await net.reqShopAdTaskList();
  const status = () => shop().adsTaskList.get(1)!.status;
  const goal = Configs.get('AccumulatedRewards', 1)!.Num;
  for (let spin = 1; spin <= goal; spin++)
    await receive(NetHttpApi.SHOP_GACHA, { shopGacha: { num: spin, refreshTime: 0 } });
  // The reply with num 1 adds no video, so a goal of 5 would stand at 4 after five spins. One more
  // video then completes the task.
  expect([shop().totalNumberOfAds, status()]).toEqual([goal - 1, 0]);
  shop().addTotalNumberOfAds();
  expect(status()).toBe(1);
});
