/*
 * Checks the daily video counts against the test server, and the limits through the hooks that the
 * model installs on `player.rewardedVideos`.
 */
import { logIn, pass, receive } from '@test/fixtures/logged-in';
import { expect, test } from 'vitest';
import { Configs } from '@/game/common/configs';
import { player } from '@/game/common/player';
import { AdConfigId, NetHttpApi } from '@/game/common/vocabulary';
import { AdsModel } from './ads-model';

const ads = () => Zorv.modelManager.getModel(AdsModel)!;

test('the server counts the videos of the day', async () => {
  const { net, server } = await logIn();
  await net.reqAdRewards(AdConfigId.QUICK_SHOP_COIN, 1);
  await logIn({ server });
  // The counts are requested 0.6 s after entering the game, so one second is enough for them to
  // arrive.
  await pass(1);
  expect(ads().todayQuickShopCoinOfAds).toBe(1);
});

test('a place is used up when its count reaches the limit', async () => {
  await logIn();
  const limitOf = (kind: AdConfigId) => Configs.get('AdConfig', kind)!.AdLimite;
  const { COOKBOOK_UPGRADE, ATTRACT_ALOT_OF_CUSTOMER, RICH_REWARD } = AdConfigId;
  await receive(NetHttpApi.GET_TODAY_OF_ADS, {
    todayQuickShopInspirationOfAds: limitOf(COOKBOOK_UPGRADE) - 1,
    TodayAttractALotOfCustomerAds: limitOf(ATTRACT_ALOT_OF_CUSTOMER),
  });
  const { isLimitReached, count } = player.rewardedVideos;
  expect([isLimitReached(COOKBOOK_UPGRADE), isLimitReached(ATTRACT_ALOT_OF_CUSTOMER)]).toEqual([false, true]);
  count(COOKBOOK_UPGRADE);
  // This kind has no counter, so counting it changes nothing and it never reaches a limit.
  for (let times = 0; times < 99; times++) count(RICH_REWARD);
  expect([isLimitReached(COOKBOOK_UPGRADE), isLimitReached(RICH_REWARD)]).toEqual([true, false]);
});
